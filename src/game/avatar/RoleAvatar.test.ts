import { expect, test } from "vitest";
import "../../../test/views";
import { PartType } from "./AvatarConst";
import { RoleAvatar } from "./RoleAvatar";

test("the whole body grows, its seat on a mount with it, and parts that come later", () => {
  const avatar = new RoleAvatar();
  const body = avatar.getPartByType(PartType.body, true);
  avatar.resetPartsByPos(10, 60);
  avatar.setScale(2);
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

test("shows only while both its role and the scene want it to", () => {
  const avatar = new RoleAvatar();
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
