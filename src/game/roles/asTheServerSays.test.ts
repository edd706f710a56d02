/*
 * Feeds server messages through a GameLine to SceneUnits and checks what the roles then show:
 * where they stand, which action they play and whether they throw a shadow. Time passes only by
 * timer.advance, so each expectation belongs to an exact moment. The shadows set is filled from
 * the world's "castShadow" events.
 */
import { afterEach, beforeEach, expect, it } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { addMonster, addPlayer, cellOf, enterWorld, leaveWorld, OWN_ID } from "../../../test/world";
import type { Sprite } from "../../engine/display/Sprite";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { DIE, STAND } from "../avatar/AvatarConst";
import type { Role } from "../entity/Role";
import { GameCenter } from "../GameCenter";
import * as messages from "../scene/messages";
import { SceneUnits } from "../scene/SceneUnits";
import type { ShadowRecord } from "../world/ShadowComponent";
import { CommonBrainComponent } from "./CommonBrainComponent";
import { IDLE } from "./status";

const [RIVAL, BEAST] = [20, 8];
const NORMAL = 9001;
let own: Role;
let line: GameLine;
let shadows: Set<ShadowRecord>;

const actionOf = (role: Role): number | undefined => role.property.get("avatar")?.action;
/**
 * Finds the shadow by identity: the record in the role's property must be the very object that was
 * published.
 */
const hasShadow = (role: Role): boolean => shadows.has(role.property.get("shadow") as ShadowRecord);
const strikes = (caster: number, target: number): void =>
  line.say(messages.cast, [caster, NORMAL, target, 0, 0, 0, 0, NORMAL * 10_000 + 1]);
const dies = (id: number, killer: number, killerKind: number): void =>
  line.say(messages.died, [id, killer, killerKind, "", 1, 0, NORMAL]);

beforeEach(async () => {
  own = await enterWorld([10, 10], { tables: { blend: [{ id: 94001, numbers: [4, 4, 4, 4, 4] }] } });
  line = new GameLine();
  new SceneUnits().subscribe();
  shadows = new Set();
  // Registered after enterWorld, so a shadow cast while that runs isn't in the set.
  GameCenter.instance.world.on("castShadow", null, (add: boolean, record: ShadowRecord) => {
    if (add) shadows.add(record);
    else shadows.delete(record);
  });
});
afterEach(() => {
  leaveWorld();
  Channel.instance.close();
});

it("a role walks to where the server sends it, and stops there at its word", () => {
  const beast = addMonster(BEAST, [20, 20], { status: IDLE });
  line.say(messages.moved, [BEAST, 320, [20, 20], [30, 20], 0, 0, 0]);
  timer.advance(500);
  // Five of the ten cells in 500 ms, at the speed of 320 from the message.
  expect(cellOf(beast)).toEqual([25, 20]);
  // Start and goal are the same cell here, and the last number is 1 instead of 0.
  line.say(messages.moved, [BEAST, 320, [25, 20], [25, 20], 0, 0, 1]);
  timer.advance(100);
  expect([cellOf(beast), actionOf(beast)]).toEqual([[25, 20], STAND]);
});

it("the killed falls when the blow lands, not before, and at once when the killer is gone", () => {
  const [first, second] = [addMonster(BEAST, [20, 20]), addMonster(9, [21, 20])];
  addPlayer(RIVAL, [22, 20], { status: IDLE });
  strikes(RIVAL, BEAST);
  // The death is told right after the strike, yet the fall has to wait for the blow, which lands
  // between 200 and 500 ms later.
  dies(BEAST, RIVAL, 1);
  timer.advance(200);
  expect(actionOf(first)).not.toBe(DIE);
  timer.advance(300);
  expect(actionOf(first)).toBe(DIE);
  timer.advance(600);
  strikes(RIVAL, 9);
  dies(9, RIVAL, 1);
  expect(actionOf(second)).not.toBe(DIE);
  // No time passes after the second strike, so only the killer's leaving can cause this fall.
  line.say(messages.leaveView, [[RIVAL]]);
  expect(actionOf(second)).toBe(DIE);
});

it("a cast that can't be shown doesn't hold a player up", () => {
  const rival = addPlayer(RIVAL, [22, 20], { status: IDLE });
  // The rival is both caster and target.
  strikes(RIVAL, RIVAL);
  expect(rival.getComponent(CommonBrainComponent)?.state).toBe(IDLE);
});

// With no lead time the mark stays for the 300 ms of STRIKES_NOW_MS, and otherwise as long as the
// lead time. An endless one is never removed, so the count stops at the loop's limit of 5000.
it.each([
  [0, 300],
  [2000, 2000],
  [Number.POSITIVE_INFINITY, 5000],
])("a skill that comes in %i ms marks the ground for %i ms", (leadTime, stays) => {
  const beast = addMonster(BEAST, [20, 20]);
  const marks: Sprite[] = [];
  GameCenter.instance.world.on("addToLayer", null, (_layer: number, mark: Sprite) => marks.push(mark));
  beast.publish("readySkill", NORMAL * 10_000 + 1, leadTime);
  let seen = 0;
  // Without a mark the loop ends at 0, which fails each case. Steps of 20 ms are the reason for
  // the tolerance of 50.
  for (; marks[0]?.destroyed === false && seen < 5000; seen += 20) timer.advance(20);
  expect(Math.abs(seen - stays)).toBeLessThan(50);
});

it("players lie where they fell, and rise with their shadows", () => {
  const rival = addPlayer(RIVAL, [22, 20], { status: IDLE });
  for (const role of [own, rival]) {
    // This test adds no beast, so the fall has no blow of a present killer to wait for.
    dies(role.id, BEAST, 2);
    timer.advance(3000);
    expect([actionOf(role), hasShadow(role)]).toEqual([DIE, false]);
    // Dead or hidden, there is nothing that could throw one.
    role.publish("modelVisible", true);
    expect(hasShadow(role)).toBe(false);
    // The own role is told of its revival by a message of its own first; the rival rises by the
    // general one alone.
    if (role.id === OWN_ID) line.say(messages.revived, [0]);
    line.say(messages.someoneRevived, [role.id]);
    timer.advance(100);
    expect([actionOf(role), hasShadow(role)]).toEqual([STAND, true]);
  }
});
