import { expect, test } from 'vitest';
import { stageOf } from './stage';

/** A picture of 100 by 50. Under the mouse another lies beside it, which is no part of the hit area. */
function setUp() {
  const { stage, root } = stageOf({
    root: {
      layers: [
        { part: '_wall', at: [0, 0, 4, 4] },
        { name: 'button', part: 'button' },
      ],
    },
    button: {
      frames: 4,
      button: true,
      stops: 0,
      layers: [{ part: '_face' }, { part: '_glitter', at: [100, 0], on: 1 }],
    },
  });
  const button = root.part('button');
  stage.tick();
  return { stage, root, button };
}

test('a button shows where the mouse is, and whether it is pressed', () => {
  const { stage, button } = setUp();
  const after = (act: () => void) => {
    act();
    stage.tick();
    return button.currentFrame;
  };
  expect(after(() => {})).toBe(0);
  expect(after(() => stage.move(50, 25))).toBe(1);
  expect(after(() => stage.press(50, 25))).toBe(2);
  expect(after(() => stage.move(60, 25))).toBe(2);
  expect(after(() => stage.release(60, 25))).toBe(1);
  expect(after(() => stage.move(150, 25))).toBe(0);
  expect(after(() => stage.press(50, 25))).toBe(2);
  expect(after(() => stage.release(150, 25))).toBe(0);
  expect(after(() => stage.move(50, 25))).toBe(1);
  expect(after(() => stage.leave())).toBe(0);
});

test('what it shows beyond its hit area lets the pointer through', () => {
  const { stage, root, button } = setUp();
  stage.move(50, 25);
  expect(stage.targetAt(99, 25)).toBe(button);
  expect(stage.targetAt(101, 25)).toBe(root);
});

test('a button that is closed to the pointer rests', () => {
  const { stage, button } = setUp();
  stage.move(50, 25);
  button.mouseEnabled = false;
  stage.tick();
  expect(button.currentFrame).toBe(0);
  stage.move(51, 25);
  expect(stage).toMatchObject({ isOnButton: false });
});

test('a button that goes with its screen is forgotten, wherever the mouse is', () => {
  const { stage, root, button } = setUp();
  stage.move(50, 25);
  root.remove(button);
  stage.tick();
  expect(stage.isOnButton).toBe(false);
  stage.move(51, 25);
  expect(stage.targetAt(51, 25)).toBe(root);
});
