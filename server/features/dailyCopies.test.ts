/*
 * Plays the daily copies as a visitor, with fake timers so that waves, boss skills and stars
 * follow the test's clock. The first test goes to the last wave of several copies to check what is
 * special about each lord; the second follows stars, rewards and attempts from a victory to a
 * sweep.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import copyRows from "../../content/rows/dailyCopies";
import skills from "../../content/rows/skills";
import { transmitted } from "../../src/game/scene/messages";
import { copyEnded, starsLeft, sweep, swept, times } from "../../src/modules/dungeon/messages";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { hit } from "../scene/fight";
import { doneToday } from "./deeds";
import { growth } from "./player";
import { visitOf } from "./scene";
import "./dailyCopies";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [FIELD, MOUNT, WEAPON, BACK, OUTFIT, EYE, TATTOO] = [1001, 2071, 2301, 2311, 2321, 2331, 2341];
const WAVE_MS = 1300;
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers();
  const { scene, monster, monster_res, blend, shilian, action_open } = copyRows;
  // Empties the opening conditions, so that they can't keep the visitor out.
  const open = action_open.map(({ id }) => ({ id, openCond: [] }));
  const rows = { scene: [{ id: FIELD }, ...scene], monster, monster_res, blend, shilian, action_open: open };
  await useTables(rows, attributes, skills, bagRows);
  visitor = new Visitor(30);
});
afterEach(() => void vi.useRealTimers());

function killAll(): void {
  for (const beast of visitor.alive) visitor.kill(beast);
  // The next wave needs this time to appear before it can be killed.
  vi.advanceTimersByTime(WAVE_MS);
}

/** Into a copy, up to its last wave. */
function meetLord(mapId: number) {
  visitor.enter(mapId);
  // Two waves fall here, and the third brings the lord.
  killAll();
  killAll();
  const { lord } = visitor;
  return { lord, guards: visitor.alive.filter((beast) => beast !== lord) };
}

it("makes every lord a fight of its own", () => {
  const general = meetLord(WEAPON);
  vi.advanceTimersByTime(200);
  const shielded = general.lord.defence;
  for (const guard of general.guards) visitor.kill(guard);
  vi.advanceTimersByTime(200);
  // While his guards live, his defence is more than a thousand times what it is without them.
  expect(shielded).toBeGreaterThan(1000 * general.lord.defence);

  const totems = meetLord(TATTOO);
  vi.advanceTimersByTime(200);
  const raging = totems.lord.attack;
  const room = visitOf(visitor.player)?.room;
  // The strongest blow takes only a layer of his life.
  if (room) hit(room, totems.lord, 0, 1e9, [totems.lord]);
  // One of twelve layers is gone, although the blow was far stronger than that.
  expect(totems.lord.life / totems.lord.maxLife).toBeCloseTo(11 / 12, 2);
  visitor.kill(totems.guards[0]);
  vi.advanceTimersByTime(200);
  // One totem less already weakens his attack.
  expect(totems.lord.attack).toBeLessThan(raging);

  const weaver = meetLord(OUTFIT);
  weaver.lord.life /= 2;
  vi.advanceTimersByTime(200);
  // At half his life the lord is no longer alone: three are alive.
  expect(visitor.alive).toHaveLength(3);

  const moth = meetLord(EYE);
  moth.lord.life /= 2;
  vi.advanceTimersByTime(200);
  // At half his life this lord changes his place.
  expect(visitor.last(transmitted)[0]).toBe(moth.lord.id);
});

it("gives fewer stars the longer a fight takes, and sweeps what is passed for the price on the list", () => {
  visitor.enter(MOUNT);
  expect(visitor.last(starsLeft)[0]).toBe(3);
  // Just past the 40 seconds that three stars allow.
  vi.advanceTimersByTime(41_000);
  expect(visitor.last(starsLeft)[0]).toBe(2);
  for (let wave = 0; wave < 3; wave++) killAll();
  expect(visitor.last(copyEnded)).toEqual([
    true,
    [
      [11140001, 12],
      [90330001, 16_000],
    ],
    [2],
  ]);
  const row = () => visitor.last(times)[0].find(([id]) => id === MOUNT);
  // In order: 2 stars, 1 challenge, 2 attempts left, 2 sweeps a day, 2 sweeps possible, passed.
  expect(row()?.slice(4, 10)).toEqual([2, 1, 2, 2, 2, true]);
  const before = growth(visitor.player).boundIngot;
  visitor.ask(sweep, [MOUNT]);
  // The sweep costs 20 bound ingots and takes the attempts left from 2 to 1.
  expect([visitor.last(swept), before - growth(visitor.player).boundIngot, row()?.[6]]).toEqual([[0], 20, 1]);
  visitor.ask(sweep, [BACK]);
  // Won and swept; what is refused isn't done.
  expect(doneToday(visitor.player, "copy")).toBe(2);
  // The second difficulty isn't the one that this copy stands at for him.
  expect(visitor.enter(BACK, 2)).toBe(11045);
});
