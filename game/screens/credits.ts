/** The credits. All that they say stands in their picture. */
import { clip } from '../craft/symbol';
import { linkBar } from './link-bar';

export const CreditScreen = clip({
  bounds: [-8, -4.8, 816, 489.6],
  layers: [
    { part: 'credit_screen800X480', at: [-8, -4.8, 1.02, 1.02] },
    { name: 'quilloURL', part: 'rubhitcopy', at: [404.8, 240.7, 2.218, 0.705, 0, 0, 0, 0.3, 0.3] },
    ...linkBar,
    { name: 'BtnBack', part: 'Symbol29copy', at: [754.3, 431.4, 1, 1, 0, 0, 180] },
  ],
});
