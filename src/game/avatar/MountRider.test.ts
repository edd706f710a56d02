import { afterAll, beforeAll, expect, test } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { timer } from "../../engine/time/Timer";
import { JUMP_UP, PartType, RIDE, SKILL1, STAND } from "./AvatarConst";
import { RoleAvatar } from "./RoleAvatar";

const [SUIT, MOTO] = [7, 50001];

beforeAll(() =>
  useTables({
    exterior: [{ id: MOTO, path: "vehicle/1", isMoto: 1 }],
    outfit_skin: [{ id: SUIT, level: 0, suitType: 2 }],
  }),
);
afterAll(() => useTables({}));

function rider(clothes = 1): RoleAvatar {
  const avatar = new RoleAvatar();
  avatar.clothes = clothes;
  avatar.mount = MOTO;
  avatar.playAction(STAND);
  return avatar;
}

const heights = (avatar: RoleAvatar): readonly number[] => [
  -avatar.title.y,
  -(avatar.getPartByType(PartType.body)?.y ?? 0) + 0,
];

test("jumps on, rides, and comes down when it does something else, also in the middle of the jump", () => {
  const avatar = rider();
  avatar.rider.playMountUp();
  expect([avatar.action, ...heights(avatar)]).toEqual([JUMP_UP, 200, 60]);
  avatar.playAction(SKILL1);
  expect(heights(avatar)).toEqual([130, 0]);

  avatar.rider.playMountUp();
  for (let ms = 0; ms < 700; ms += 50) timer.advance(50);
  expect([avatar.action, ...heights(avatar)]).toEqual([RIDE, 200, 60]);
  avatar.playAction(STAND);
  expect(heights(avatar)).toEqual([130, 0]);
});

test("heroes get on without a jump", () => {
  const avatar = rider(SUIT);
  avatar.rider.playMountUp();
  expect([avatar.action, ...heights(avatar)]).toEqual([RIDE, 200, 150]);
});
