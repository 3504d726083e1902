import { expect, test } from 'vitest';
import { sizes } from '../../game/craft/pictures';
import { library } from '../../game/library/before-levels';

test('the title shows no clip of a level: the page knows none of them yet', () => {
  const shown = new Set(['Welcome']);
  for (const part of shown) for (const layer of library[part]?.layers ?? []) if (layer.part) shown.add(layer.part);
  expect([...shown].filter((part) => !library[part] && !sizes[part])).toEqual([]);
});
