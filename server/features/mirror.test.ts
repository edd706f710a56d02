import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import mirrorRows from "../../content/rows/mirror";
import skills from "../../content/rows/skills";
import { cast } from "../../src/game/scene/messages";
import * as messages from "../../src/modules/gutongjing/messages";
import { MIRROR_IRON, MIRROR_MAP } from "../../src/modules/gutongjing/mirror";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { give } from "./bag";
import { visitOf } from "./scene";
import "./gates";
import "./mirror";

vi.mock("../scene/maps", () => import("../../test/openGround"));

let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2026, 5, 3, 12) });
  const { action_open: _, ...rows } = mirrorRows;
  const open = [{ id: 81000, openCond: [] }];
  const scene = [{ id: 1001 }, ...rows.scene];
  await useTables({ ...rows, scene, skill: [...rows.skill, ...skills.skill], action_open: open }, attributes, bagRows, {
    skill_effect: skills.skill_effect,
  });
  visitor = new Visitor(60);
});
afterEach(() => void vi.useRealTimers());

it("counts the waves that were passed, whose rewards come at the end", () => {
  visitor.enter(MIRROR_MAP);
  vi.advanceTimersByTime(500);
  for (const wave of [1, 2]) {
    while (visitor.heard(messages.wave).length < wave) visitor.kill();
    expect(visitor.last(messages.wave)).toEqual([wave, true, 10, 0]);
    vi.advanceTimersByTime(4500);
  }
  vi.advanceTimersByTime(10 * 60_000);
  expect(visitor.last(messages.wave)).toEqual([3, false, 10, 2000]);
  expect(visitor.last(messages.mirror)).toEqual([2, 2000, 10, 0, 1]);
});

it("weapons take iron, add to the score, and strike by themselves", () => {
  visitor.ask(messages.raiseSkill, [2601]);
  expect(visitor.last(messages.skillRaised)).toEqual([10001]);
  give(visitor.player, [[MIRROR_IRON, 5]], 0);
  visitor.ask(messages.raiseSkill, [2601]);
  visitor.ask(messages.raiseSkill, [2601]);
  expect([visitor.last(messages.skillRaised), visitor.last(messages.mirror)[3]]).toEqual([[10001], 200]);
  visitor.enter(MIRROR_MAP);
  const { fighter } = visitOf(visitor.player) ?? {};
  if (fighter) fighter.cell = visitor.lord.cell;
  vi.advanceTimersByTime(500);
  expect(visitor.heard(cast).map(([, skill]) => skill)).toContain(2601);
});

it("pays for the zone that was backed, the day after and once", () => {
  visitor.ask(messages.claimChoice, null as never);
  visitor.ask(messages.choose, [2]);
  visitor.ask(messages.choose, [3]);
  expect(visitor.last(messages.selection)[0]).toBe(2);
  const claim = (): number => {
    visitor.ask(messages.claimChoice, null as never);
    return visitor.last(messages.choiceClaimed)[0];
  };
  expect(claim()).toBe(10001);
  vi.setSystemTime(new Date(2026, 5, 4, 0, 1));
  expect([claim(), claim(), visitor.last(messages.selection)[0]]).toEqual([0, 10001, 0]);
});
