/*
 * Learns skills through the dispatcher with two skills in the table, one of them behind a function
 * that is not open. It checks the answer codes, the notice of the new skill and what is left of
 * the books.
 */
import { expect, it, vi } from "vitest";
import { learnSkill, skillChange, skillLearnt } from "../../src/modules/skill/messages";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { countOf } from "./bag";
import { skillsOf } from "./skills";
import "./teaching";

const BOOK = 14740001;

it("teaches a skill once, for its price, when its function is open", async () => {
  await useTables({
    item_material: [{ id: BOOK, stack: 99 }],
    action_open: [{ id: 45 }, { id: 46, openCond: [[[1, 50]]] }],
    skill_active: [
      { id: 14110001, funcId: 45, cost: [BOOK, 10] },
      { id: 14120001, funcId: 46, cost: [BOOK, 1] },
    ],
  });
  const player = World.open(null).take(
    World.instance.store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }),
  );
  // One stack of 15 books, enough for a single lesson at 10.
  player.role.parts.bag = { nextUid: 20, items: { 0: [[BOOK, 15, 11, null]] }, waiting: {} };
  const send = vi.spyOn(player, "send");
  const learn = (skill: number): unknown => {
    dispatch({ player } as Session, learnSkill, [skill]);
    const [id, body] = send.mock.lastCall ?? [];
    return id === skillLearnt && body;
  };
  // 1412 waits for function 46, 1413 has no row, 1411 is learnt, and asking for it again is
  // refused because the role has it already.
  expect([1412, 1413, 1411, 1411].map(learn)).toEqual([[10001], [10001], [0], [10001]]);
  expect(send).toHaveBeenCalledWith(skillChange, [1411, 1]);
  // The refusals cost nothing: 15 books less 10 leaves 5.
  expect([countOf(player, BOOK), skillsOf(player).at(-1)]).toEqual([5, [1411, 1]]);
});
