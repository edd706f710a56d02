/*
 * Checks through a visitor's request how the cross-server ranking gives out places when these ask
 * for a least value.
 */
import { beforeEach, expect, it, vi } from "vitest";
import * as messages from "../../src/modules/activity_cizhou/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { people } from "../game/people";
import "./crossRanks";
import { rankings } from "./rankedBy";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const TYPE = 77;
const tier = (first: number, last: number, rankCondition: number) => ({
  rankType: TYPE,
  rankRange: [first, last],
  rankCondition,
});

beforeEach(async () => {
  await useTables({ scene: [{ id: 1001 }], rank_email: [tier(1, 1, 100), tier(2, 3, 50), tier(4, 9999, 10)] });
});

it("places those who reach what a place asks for; who misses it stands behind", () => {
  // Takes people from servers 1 and 2 in turn, so the list has to mix both.
  const worth = new Map([60, 55, 52, 20, 5].map((value, i) => [people(1 + (i % 2))[i]?.id, value]));
  rankings.set(TYPE, ({ id }) => worth.get(id) ?? 0);
  const visitor = new Visitor(60);
  visitor.ask(messages.askCrossRank, [TYPE]);
  const [[, rows], own] = visitor.last(messages.crossRank);
  // 60 misses the 100 of the first place and stands second. 52 would do for third, but that is
  // taken, so it comes fourth; 5 misses even the 10 and isn't listed.
  expect(rows.map((row) => [row[4], row[5]])).toEqual([
    [2, 60],
    [3, 55],
    [4, 52],
    [5, 20],
  ]);
  expect(own).toBe(0);
});
