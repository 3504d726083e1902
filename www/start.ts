/**
 * What the page runs, in this order: what asks for the title's pictures, what shows the title, then the clips of the levels,
 * which take a while. They wait for the title only in the built game, where all is one script. `import()` would have them
 * wait on the development server, too, but adds 17 kB to what the title itself waits for.
 */
import './early';
import './main';
import '../game/library';
