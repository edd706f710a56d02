/*
 * Feeds BuffModel with changes for the own role, for another one in view and for one that isn't
 * there, then checks the kept list, the effects and the number of UPDATE_BUFF_LIST events. watch
 * puts recorders in place of the avatar's effect methods, so that effects and tips end up in one
 * ordered log per role.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { addPlayer, enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import { GlobalData } from "../../base/GlobalData";
import type { RoleAvatar } from "../../game/avatar/RoleAvatar";
import type { Role } from "../../game/entity/Role";
import { BuffModel } from "./BuffModel";

const [GUARD, RAGE, UNKNOWN] = [3201001, 3201002, 9];
const [OTHER, FAR] = [7, 8];
/**
 * The effect is the last digit of the id, 1 for GUARD and 2 for RAGE; UNKNOWN gets no row.
 */
const tables = { effect: [GUARD, RAGE].map((id) => ({ id, res: id % 10 })) };
const changed = vi.fn();

beforeEach(() => void GlobalData.dispatcher.on("UPDATE_BUFF_LIST", null, changed));
afterEach(() => {
  GlobalData.dispatcher.off("UPDATE_BUFF_LIST", null, changed);
  changed.mockClear();
  leaveWorld();
});

function watch(role: Role): unknown[] {
  const seen: unknown[] = [];
  const avatar = role.property.get("avatar") as RoleAvatar;
  vi.spyOn(avatar, "showFrontEffectByID").mockImplementation((id) => void seen.push(["shows", id]));
  vi.spyOn(avatar, "removeFrontEffectByID").mockImplementation((id) => void seen.push(["ends", id]));
  role.on("bufftip", null, (id: number) => seen.push(["says", id]));
  return seen;
}

it("keeps what lasts on the own role, and shows it on everybody in view", async () => {
  const model = BuffModel.instance;
  const own = watch(await enterWorld([10, 10], { tables }));
  const other = watch(addPlayer(OTHER, [12, 10]));
  model.updateBuffList([
    [
      [
        1,
        [
          [1, GUARD],
          [2, RAGE],
          [3, UNKNOWN],
        ],
        OWN_ID,
      ],
      [1, [[4, GUARD]], OTHER],
      [1, [[5, GUARD]], FAR],
    ],
  ]);
  // UNKNOWN counts among the three though it shows nothing. Three changes in one update fire a
  // single event.
  expect([model.buffs.length, changed.mock.calls.length]).toEqual([3, 1]);
  expect(own.splice(0)).toEqual([
    ["shows", 1],
    ["says", GUARD],
    ["shows", 2],
    ["says", RAGE],
  ]);
  expect(other.splice(0)).toEqual([
    ["shows", 1],
    ["says", GUARD],
  ]);
  model.updateBuffList([[[2, [[4, GUARD]], OTHER]]]);
  // A change on another role alone fires no event, so the count stays at 1.
  expect([other, changed.mock.calls.length]).toEqual([[["ends", 1]], 1]);
  model.updateBuffList([
    [
      [
        2,
        [
          [1, GUARD],
          [1, GUARD],
        ],
        OWN_ID,
      ],
    ],
  ]);
  // Instance 1 is removed twice in one message; the second time finds nothing and must not take
  // another entry along.
  expect([model.buffs.map(([, id]) => id), own.splice(0, 1)]).toEqual([[RAGE, UNKNOWN], [["ends", 1]]]);
  own.length = 0;
  model.updateBuffList([[[1, [], OWN_ID]]]);
  // An empty list wipes everything although its kind is 1. RAGE ends first, with effect 2.
  expect([model.buffs, own[0]]).toEqual([[], ["ends", 2]]);
});
