/*
 * Plays one run through the realm and then the raising of the seals, through the messages that a
 * client would send and receive. The table opens the needed functions without conditions, and
 * faked time drives gathering, the way between floors and the end of the run.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import realmRows from "../../content/rows/fivewalk";
import skills from "../../content/rows/skills";
import { gather } from "../../src/game/scene/messages";
import { FiveElementsRankLevelCfg } from "../../src/modules/config/fiveElementsTables";
import { fightBegins } from "../../src/modules/dungeon/messages";
import * as messages from "../../src/modules/fivewalk/messages";
import { ELEMENT_NAMES, masteredBy, SEAL_DUST } from "../../src/modules/fivewalk/realm";
import { FIVE_ELEMENTS } from "../../src/modules/teamBattle/targets";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import "./gates";
import { give } from "./bag";
import { realmOfDay } from "./fivewalk";
import "./fivewalkGrowth";
import { visitOf } from "./scene";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [SILENT, STILL_SEALED] = [0, 50199];
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  const open = [92004, 901950].map((id) => ({ id, openCond: [] }));
  const rows = { ...realmRows, scene: [{ id: 1001 }, ...realmRows.scene], action_open: open };
  await useTables(rows, attributes, skills, bagRows);
  visitor = new Visitor(70);
});
afterEach(() => void vi.useRealTimers());

/**
 * Finds a token by the element of its npc, puts the fighter on its cell and lets enough time pass
 * for the gathering to end. A missing token throws, so that the test doesn't go on with nothing
 * gathered.
 */
function pick(element: number): void {
  const [tokens] = visitor.last(messages.tokens);
  const token = tokens.find(([, npcId]) => realmRows.npc.find(({ id }) => id === npcId)?.element === element);
  const fighter = visitOf(visitor.player)?.fighter;
  if (!token || !fighter) throw new Error(`there is no token of ${ELEMENT_NAMES[element - 1]}`);
  const [id, , [x, y]] = token;
  fighter.cell = { x, y };
  visitor.ask(gather, [id, 0]);
  vi.advanceTimersByTime(2200);
}

it("lets tokens move the lord, leads who is fast further up, and counts the floors of the week", () => {
  const element = realmOfDay();
  visitor.enter(FIVE_ELEMENTS);
  expect(visitor.last(fightBegins)).toEqual([90_000]);
  vi.advanceTimersByTime(200);
  pick(element);
  // A token of the day's own element raises the lord's frailty to 1.5.
  expect([visitor.last(messages.resonance)[0], visitor.lord.frailty, visitor.lord.rage]).toEqual([1, 1.5, 1]);
  pick(masteredBy(element));
  // One of the element that it masters takes the frailty back to 1 and raises the rage instead.
  expect([visitor.last(messages.resonance)[0], visitor.lord.frailty, visitor.lord.rage]).toEqual([2, 1, 1.5]);
  expect(visitor.last(messages.tokens)[0]).toHaveLength(6);
  visitor.kill(visitor.lord);
  // The quick kill on floor 1 leads straight to floor 3.
  expect(visitor.last(messages.floorOver).slice(1, 3)).toEqual([1, 3]);
  vi.advanceTimersByTime(3200);
  expect(visitor.last(messages.tokens)[1]?.[3]).toBe(3);
  // Longer than the 90 seconds of a fight, with the lord left alive, so the run ends by itself.
  vi.advanceTimersByTime(91_000);
  expect(visitor.last(messages.runOver).slice(1)).toEqual([2, element, 1]);
  expect(visitor.last(messages.floorOver).slice(1, 3)).toEqual([2, 0]);
  const [runs, best, lords] = visitor.last(messages.targets);
  // Two floors count as passed though a single lord has fallen, because the skipped floor counts
  // too.
  expect([runs, best, lords, visitor.last(messages.realm)[3]]).toEqual([1, 2, [[element, 1]], 1]);
});

it("raises the seals in turn, and opens a place of the array with each tier", () => {
  const raise = (): number => {
    visitor.ask(messages.raiseSeal, null);
    return visitor.last(messages.sealRaised)[0];
  };
  const places = (): number => visitor.last(messages.arrays)[0][0]?.[1][0].length ?? 0;
  // Far more dust than needed, so that no raise fails for want of it.
  give(visitor.player, [[SEAL_DUST, 9999]], SILENT);
  expect(raise()).toBe(STILL_SEALED);
  visitor.ask(messages.unseal, null);
  visitor.ask(messages.askCultivation, [0]);
  const [bound] = FiveElementsRankLevelCfg.instance.getNext(1, 1);
  // Raises bound - 2 times, which leaves the seal one step short of the next tier; the single
  // raise below crosses it and opens the second place.
  for (let level = 1; level < bound - 1; level++) raise();
  expect([visitor.last(messages.seals)[0], places()]).toEqual([1, 1]);
  raise();
  expect([visitor.last(messages.seals)[0], places()]).toEqual([2, 2]);
});
