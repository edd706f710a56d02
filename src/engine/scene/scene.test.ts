/*
 * Checks the drawing order of nodes under one parent and the whole-pixel shift of a camera, on
 * plain sprites without a renderer.
 */
import { expect, test } from "vitest";
import { Sprite } from "../display/Sprite";
import { Camera } from "./Camera";
import { SceneNode } from "./SceneNode";

test("nodes lie by depth, then layer, then in the order of their making, however they came", () => {
  const world = new Sprite();
  const [a, b, c, d] = ["a", "b", "c", "d"].map((name) => Object.assign(new SceneNode(), { name }));
  if (!a || !b || !c || !d) throw new Error();
  d.layer = 9;
  c.layer = 5;
  // Added as d, b, c, a, so that the order of adding can't pass for the right one.
  for (const node of [d, b, c, a]) world.addChild(node);
  const order = (): string => Array.from({ length: 4 }, (_, i) => world.getChildAt(i)?.name).join("");
  expect(order()).toBe("abcd");
  a.z = 4000;
  b.z = -4000;
  expect(order()).toBe("bcda");
  a.z = b.z = 0;
  expect(order()).toBe("abcd");
});

test("the camera moves all its views by the same whole pixels", () => {
  const [world, hud] = [new Sprite(), new Sprite()];
  const camera = new Camera(720, 1280);
  camera.attach(world, hud);
  camera.lookAt(1000.4, 700.4);
  // 360 - 1000.4 = -640.4 and 640 - 700.4 = -60.4 are rounded, so the middle shows exactly 1000,
  // 700.
  expect([world.x, world.y, hud.x, hud.y]).toEqual([-640, -60, -640, -60]);
  expect(camera.toWorld(360, 640)).toEqual({ x: 1000, y: 700 });
  expect(camera.toStage(1000, 700)).toEqual({ x: 360, y: 640 });
  camera.lookAt(1000, 700, 2);
  // At zoom 2 the shift down is 640 - 1400 = -760, and (642 + 760) / 2 = 701.
  expect([world.x, world.scaleX, camera.toWorld(360, 642), camera.toStage(1000, 701)]).toEqual([
    -1640,
    2,
    { x: 1000, y: 701 },
    { x: 360, y: 642 },
  ]);
});
