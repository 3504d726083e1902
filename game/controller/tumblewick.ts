/** The root of everything on the stage. It draws nothing: the controller puts screens and scenes on it. */
import { clip } from '../craft/symbol';

export const tumblewick = clip({ bounds: null, layers: [] });
