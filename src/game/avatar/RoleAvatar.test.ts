/*
 * Sets looks, scale, effects and visibility on a model and reads back what its parts, its node and
 * the effect pool made of them. Tests that depend on table rows load their own first.
 */
import { afterAll, expect, test, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { PartType } from "./AvatarConst";
import { RoleAvatar } from "./RoleAvatar";

afterAll(() => useTables({}));

test("the whole body grows, its seat on a mount with it, and parts that come later", () => {
  const avatar = new RoleAvatar();
  const body = avatar.getPartByType(PartType.body, true);
  avatar.resetPartsByPos(10, 60);
  avatar.setScale(2);
  // Created after the scaling, it is still placed at 10 * 2 = 20 and -60 * 2 = -120. The mount's
  // half takes the scale but not the seat, so it stays at 0, 0.
  const weapon = avatar.getPartByType(PartType.weapon, true);
  const mount = avatar.getPartByType(PartType.mount_front, true);
  const places = [body, weapon, mount].map((part) => [part?.x, part?.y, part?.scaleX, part?.scaleY]);
  expect(places).toEqual([
    [20, -120, 2, 2],
    [20, -120, 2, 2],
    [0, 0, 2, 2],
  ]);
  expect([avatar.scaleX, avatar.effectRoot.scaleX, avatar.title.y]).toEqual([1, 1, -130]);
});

test("who has become a spirit shows nothing else, whatever he puts on; a tattoo changes nobody's size", async () => {
  await useTables({
    exterior: [
      { id: 11, path: "role/11", modelScale: 1.5 },
      { id: 12, path: "role/12", modelScale: 1.2 },
      { id: 13, path: "tattoo/13" },
      { id: 14, path: "spirit/14", modelScale: 2 },
    ],
  });
  const avatar = new RoleAvatar();
  avatar.clothes = 11;
  avatar.wenshen = 13;
  const body = avatar.getPartByType(PartType.body);
  expect(body?.scaleX).toBe(1.5);
  avatar.tongling = 14;
  // Put on while the spirit shows, the new part starts hidden. Clothes 12 are remembered, but the
  // size stays the spirit's 2 until tongling is 0 again.
  avatar.weapon = 101;
  avatar.clothes = 12;
  const weapon = avatar.getPartByType(PartType.weapon);
  expect([weapon?.visible, body?.scaleX]).toEqual([false, 2]);
  avatar.tongling = 0;
  expect([weapon?.visible, body?.scaleX]).toEqual([true, 1.2]);
});

test("effects that go on end with their model", async () => {
  await useTables({ effect2d: [{ id: 5, path: "buff", loop: 1 }] });
  const avatar = new RoleAvatar();
  const ids: number[] = [];
  const load = vi.spyOn(ParticlePool2D.instance, "loadParticle");
  avatar.showFrontEffectByID(5);
  avatar.showFrontEffectByID(6, true);
  // Showing an effect returns nothing, so the guids come from the spied pool. Effect 5 loops by
  // its row, 6 by the argument.
  for (const { value } of load.mock.results) ids.push(value.guid);
  const kept = (): boolean[] => ids.map((id) => ParticlePool2D.instance.getEffByGUID(id) !== null);
  expect(kept()).toEqual([true, true]);
  avatar.destroy();
  expect(kept()).toEqual([false, false]);
  load.mockRestore();
});

test("shows only while both its role and the scene want it to", () => {
  const avatar = new RoleAvatar();
  // Each change builds on the state that the one before left: in the third step the scene agrees
  // again, but the role's own false still hides the model.
  const seen = [
    () => avatar.showModel(false),
    () => (avatar.visible = false),
    () => avatar.showModel(true),
    () => (avatar.visible = true),
  ].map((change) => {
    change();
    return [avatar.visible, avatar.isVisible, avatar._view.visible];
  });
  expect(seen).toEqual([
    [true, false, false],
    [false, false, false],
    [false, false, false],
    [true, true, true],
  ]);
});
