/** What the page runs, in this order: first what shows the title, then the clips of the levels, which take a while. */
import './main';
import '../game/library';
