/*
 * Checks the atlas numbers for places that overlap or leave the picture, then plays blows on a
 * role and reads back which glyphs are on the layer. The second test replaces the loaded picture
 * by an empty texture, catches the layer when it is published to the HUD, and moves time by hand.
 * Its steps build on each other, so their order matters.
 */
import { TextureSource } from "pixi.js";
import { expect, it, vi } from "vitest";
import { battleNumbers } from "../../../content/battleNumbers";
import { createWorld } from "../world/createWorld";
import "../../../test/views";
import { EngineTexture2D } from "../../base/assets/EngineTexture2D";
import { Sprite } from "../../engine/display/Sprite";
import { Bitmap } from "../../engine/resource/Bitmap";
import { Texture } from "../../engine/resource/Texture";
import type { SceneQuad } from "../../engine/scene/SceneQuad";
import { timer } from "../../engine/time/Timer";
import { RoleAvatar } from "../avatar/RoleAvatar";
import { Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import { HurtComponent } from "./HurtComponent";

it("holds every word and digit in a place of its own", () => {
  const [, [width, height], words, fonts, digits] = battleNumbers;
  // A font counts as one strip, as wide as all its digits together.
  const places = [
    ...words.map(({ rect }) => rect),
    ...fonts.map(({ rect: [x, y, wide, high] }) => [x, y, wide * digits.length, high] as const),
  ];
  // Each pair is compared once, and the strict signs let places touch: one that ends at x 29
  // doesn't cross one that starts there.
  const crossing = places.flatMap(([x, y, wide, high], i) =>
    places.slice(i + 1).filter(([x2, y2, w2, h2]) => x < x2 + w2 && x2 < x + wide && y < y2 + h2 && y2 < y + high),
  );
  expect(crossing).toEqual([]);
  expect(places.filter(([x, y, wide, high]) => x + wide > width || y + high > height)).toEqual([]);
});

it("writes what a blow took over the role, until it has faded or the scene ends", () => {
  const texture = new Texture(new Bitmap(new TextureSource({ width: 719, height: 713 })));
  // Answers at once, so the glyphs are already cut when the component's constructor returns.
  const once = (_: string, caller: object, told: () => void): void => told.call(caller);
  vi.spyOn(EngineTexture2D, "load").mockReturnValue({ texture, once } as unknown as EngineTexture2D);
  createWorld();
  const { world } = GameCenter.instance;
  let layer = new Sprite();
  world.on("addToHUD", null, (node: Sprite) => {
    layer = node;
  });
  const role = new Role(1);
  const avatar = new RoleAvatar();
  role.property.set("avatar", avatar);
  role.property.set("transform", avatar.transform);
  role.addComponent(HurtComponent);
  role.enter();

  /** The places of all glyphs in the picture, number by number. */
  const written = (): (readonly (string | undefined)[])[] =>
    Array.from({ length: layer.numChildren }, (_, i) => {
      const number = layer.getChildAt(i);
      const quads = Array.from({ length: number?.numChildren ?? 0 }, (__, j) => number?.getChildAt(j) as SceneQuad);
      // A glyph is known by its corner in the picture, which works because no two places overlap.
      // Hidden quads don't count as written.
      return quads.filter((quad) => quad.visible).map(({ texture: cut }) => `${cut?.x},${cut?.y}`);
    });

  role.publish("hurt", 7, 0, 90, 1);
  role.publish("hurt", 7, 0, 1, 3);
  // The digits lie in the order 9, 0, 1 ... behind each other.
  expect(written()).toEqual([
    ["399,41", "428,41"],
    ["355,569", "84,98"],
  ]);
  // Advancing the timer only moves the clock; the world's update then lets the component take away
  // what has run out. The first number is gone by then, the second still flies.
  timer.advance(950);
  world.update();
  expect(written()).toEqual([["355,569", "84,98"]]);
  role.publish("hurt", 7, 0, 5, 64);
  expect(written()).toEqual([["355,569", "84,98"], ["167,569"]]);
  world.publish("leaveScene");
  expect(written()).toEqual([]);
  // The layer is hidden from here on, so the next blow must leave no trace on it.
  world.publish("setFightTipsLayerVisible", false);
  role.publish("hurt", 7, 0, 5, 0);
  expect(written()).toEqual([]);
});
