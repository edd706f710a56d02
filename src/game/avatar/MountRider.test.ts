/*
 * Takes a role on and off its mounts through its rider, and looks at the action, the heights of
 * name and body, the depths of the parts and the atlases asked for. The table rows decide what
 * counts as a moto or a hero's suit. Each test builds its own role, which starts on foot with the
 * moto as its mount.
 */
import { afterAll, beforeAll, expect, test, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { timer } from "../../engine/time/Timer";
import { Avatar2D } from "./Avatar2D";
import { AvatarConst, JUMP_UP, PartType, RIDE, RUN, SKILL1, STAND } from "./AvatarConst";
import { RoleAvatar } from "./RoleAvatar";

const [SUIT, MOTO, HORSE, SPLIT] = [7, 50001, 50002, 50055];
const [SOUTH, EAST] = [2, 6];

beforeAll(() =>
  useTables({
    exterior: [
      { id: MOTO, path: "vehicle/1", isMoto: 1 },
      { id: HORSE, path: "vehicle/2" },
      { id: SPLIT, path: "vehicle/3" },
    ],
    appearance_skin: [{ system: 175, showId: SUIT, suitType: 2 }],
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

/**
 * Both count up from the ground, while nodes count down. The added 0 turns -0 into 0, which
 * toEqual tells apart.
 */
const heights = (avatar: RoleAvatar): readonly number[] => [
  -avatar.title.y,
  -(avatar.getPartByType(PartType.body)?.y ?? 0) + 0,
];

test("jumps on, rides, and comes down when it does something else, also in the middle of the jump", () => {
  const avatar = rider();
  avatar.rider.playMountUp();
  // The rider is lifted as soon as the jump starts, so 200 and the moto's 60 hold before any time
  // has passed.
  expect([avatar.action, ...heights(avatar)]).toEqual([JUMP_UP, 200, 60]);
  avatar.playAction(SKILL1);
  expect(heights(avatar)).toEqual([130, 0]);

  avatar.rider.playMountUp();
  // Fourteen steps make 700 ms, past the 600 that an action lasts when the body has no duration.
  for (let ms = 0; ms < 700; ms += 50) timer.advance(50);
  expect([avatar.action, ...heights(avatar)]).toEqual([RIDE, 200, 60]);
  avatar.playAction(STAND);
  expect(heights(avatar)).toEqual([130, 0]);
});

test("who loses his mount while he rides goes on on foot, and sits as the next one wants it", () => {
  const avatar = rider();
  const body = avatar.getPartByType(PartType.body);
  const files = vi.spyOn(body as Avatar2D, "loadAtlas");
  avatar.rider.playMountUp(false);
  expect(files.mock.calls.at(-1)?.[0]).toContain("/ridemotorun_");
  avatar.mount = 0;
  expect([avatar.action, avatar.getRunAction(), ...heights(avatar)]).toEqual([RUN, RUN, 130, 0]);
  avatar.mount = HORSE;
  avatar.rider.playMountUp(false);
  expect(files.mock.calls.at(-1)?.[0]).toContain("/riderun_");
});

test("a rider's parts come in the order of riders each time that he gets on", () => {
  const { mount_back, body, mount_front } = PartType;
  const order = vi.spyOn(AvatarConst, "getDirSortIndex").mockImplementation((_, part, mount) => {
    return (mount > 0 ? [mount_back, body, mount_front] : [mount_front, mount_back, body]).indexOf(part as 1);
  });
  const avatar = rider();
  // The first round creates the halves, and creating a part sorts too. In the second they exist
  // already, left in the order on foot, so the sort on getting on has to put them right.
  const seen = [1, 2].map(() => {
    avatar.rider.playMountUp(false);
    const depths = [mount_back, body, mount_front].map((part) => avatar.getPartByType(part)?.z);
    avatar.playAction(STAND);
    return depths;
  });
  order.mockRestore();
  expect(seen).toEqual([
    [0, 1, 2],
    [0, 1, 2],
  ]);
});

test.each([
  [SPLIT, SOUTH, [PartType.mount_back]],
  [SPLIT, EAST, [PartType.mount_front]],
  [HORSE, SOUTH, [PartType.mount_back, PartType.mount_front]],
])("mount %i, looking to %i, shows the halves that have pictures there", (mount, dir, halves) => {
  const avatar = rider();
  avatar.mount = mount;
  avatar.rider.playMountUp(false);
  // Setting the direction that it already has does nothing. From 8, the turn to 2 or 6 is a real
  // change, and the spy sees the loads of that turn alone.
  avatar.directionD8 = 8;
  const files = vi.spyOn(Avatar2D.prototype, "loadAtlas");
  avatar.directionD8 = dir;
  const shown = files.mock.contexts.map((part) => (part as Avatar2D).partType);
  files.mockRestore();
  expect([PartType.mount_back, PartType.mount_front].filter((half) => shown.includes(half))).toEqual(halves);
});

test("heroes get on without a jump", () => {
  const avatar = rider(SUIT);
  avatar.rider.playMountUp();
  // The suit is asked before the wheels: 150, though the moto alone would give 60.
  expect([avatar.action, ...heights(avatar)]).toEqual([RIDE, 200, 150]);
});
