/*
 * Plays the spirit companion through its messages, from the claimed tasks to skins, talents,
 * souls, artefacts and the transformation in a scene. Each test gets a new visitor and fake
 * timers, writes the state it needs straight into the records, then asks the server and compares
 * answers and what is left in the bag. Three modules are imported for their effects alone, without
 * a name that the tests use.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import attributes from "../../content/rows/attributes";
import bagRows from "../../content/rows/bag";
import itemRows from "../../content/rows/items";
import skillRows from "../../content/rows/skills";
import spiritRows from "../../content/rows/spirits";
import { TRANSFORMATION } from "../../content/spirits";
import { castAnswered, looksChanged, SHOWN, useSkill } from "../../src/game/scene/messages";
import { ScenePsychicArtifactCfg } from "../../src/modules/config/psychicTables";
import * as messages from "../../src/modules/tongling/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId, Replied } from "../../src/net/message";
import { ask as askServer } from "../../test/serverAnswers";
import { Visitor } from "../../test/Visitor";
import { useTables } from "../../tools/tables/useTables";
import { tellAttributes } from "./attributes";
import { countOf, give } from "./bag";
import { reached } from "./functions";
import { changeSpiritEnergy, daysPlayed, growth } from "./player";
import { visitOf } from "./scene";
import { skillsOf, taught } from "./skills";
import { spiritOf } from "./spirit";
import "./spiritArtefacts";
import "./spiritGrowth";
import "./transformation";

vi.mock("../scene/maps", () => import("../../test/openGround"));

const [KUN, FOX, BELL] = [6001, 6002, 6101];
const [REFUSED, SHORT] = [10001, 12020];
const [SOUL, ORIGIN, ESSENCE] = [16740021, 16750022, 16750031];
const [PLAIN_FRAGMENT, RARE_FRAGMENT] = [16430091, 16440092];
/** A kind of condition that opens functions. */
const GATES = 2;
let visitor: Visitor;

beforeEach(async () => {
  vi.useFakeTimers();
  const { scene, ...rows } = spiritRows;
  // A scene row is put before the others in a new array, so the imported rows stay unchanged for
  // the next test.
  await useTables({ ...rows, scene: [{ id: 1001 }, ...scene] }, attributes, skillRows, bagRows, itemRows);
  visitor = new Visitor(70);
  reached.set(GATES, () => 70);
  daysPlayed(visitor.player).count = 1;
});
afterEach(() => void vi.useRealTimers());

const ask = <T extends Body>(id: MessageId<T>, body: T): Map<number, Body> => askServer(visitor.player, id, body);
const info = (): Replied<typeof messages.psychicInfo> =>
  ask(messages.askPsychic, null).get(messages.psychicInfo) as Replied<typeof messages.psychicInfo>;
/** The beginning of an answer. */
const told = <T extends Body>(id: MessageId<T>, body: T, reply: MessageId, length: number): unknown =>
  (ask(id, body).get(reply) as readonly unknown[]).slice(0, length);
/**
 * Fills in the claims without asking for them, so neither awards nor the hooks of onSpirit run. A
 * test that needs their results has to set them itself.
 */
const wake = (): void => void (spiritOf(visitor.player).claimed = [1, 2, 3, 4]);

it("comes when all its tasks are claimed, and teaches its role to become it", () => {
  const claim = (id: number): unknown => ask(messages.claimTask, [id]).get(messages.taskClaimed);
  // Given before the first attempt, so that its refusal comes from the absent companion and not
  // from an empty bag.
  give(visitor.player, [[16740001, 99]], 0);
  const rank = (): unknown => ask(messages.rankUp, [0, 0]).get(messages.rankedUp);
  expect(rank()).toEqual([REFUSED, [0, 0, []]]);
  // The second claim of task 1 is refused, and the later tasks still go through.
  expect([1, 1, 2, 3].map(claim)).toEqual([[0, 1], [REFUSED, 1], [0, 2], [0, 3]]); // biome-ignore format: one a line
  const last = ask(messages.claimTask, [4]);
  // The full state has to arrive before the answer to the claim that completes the set.
  expect([...last.keys()].slice(-2)).toEqual([messages.psychicInfo, messages.taskClaimed]);
  expect(skillsOf(visitor.player)).toContainEqual([TRANSFORMATION.skill, 1]);
  expect(rank()).toEqual([0, [0, 10, []]]);
});

it("wakes a skin only for all the fragments that it takes, from the named items in their order", () => {
  wake();
  spiritOf(visitor.player).skins[KUN] = { star: 5, refines: {} };
  const awaken = (...ids: number[]): unknown => told(messages.addSkin, [KUN, ids], messages.skinAdded, 1);
  give(visitor.player, [[PLAIN_FRAGMENT, 9], [RARE_FRAGMENT, 1]], 0); // biome-ignore format: one a line
  expect([awaken(), awaken(PLAIN_FRAGMENT, RARE_FRAGMENT)]).toEqual([[SHORT], [SHORT]]);
  // The failed attempts must not have taken a part of the price.
  expect(countOf(visitor.player, PLAIN_FRAGMENT)).toBe(9);
  // A spirit's own item has a quality, too.
  give(visitor.player, [[16440001, 3]], 0);
  // The rare fragment is named first and used up, then one of the three own items fills the gap,
  // and four of the nine plain ones go.
  expect(awaken(RARE_FRAGMENT, 16440001, PLAIN_FRAGMENT)).toEqual([0]);
  expect(spiritOf(visitor.player).skins[KUN]?.star).toBe(6);
  expect([PLAIN_FRAGMENT, RARE_FRAGMENT, 16440001].map((id) => countOf(visitor.player, id))).toEqual([5, 0, 2]);
});

it("lets talents be learnt in their order for the points of stars, and gives all back for a price", () => {
  wake();
  spiritOf(visitor.player).skins[KUN] = { star: 2, refines: {} };
  const learn = (slot: number): unknown => told(messages.raiseTalent, [slot], messages.talentRaised, 4);
  // Two stars give 4 points. Slot 2 is refused until slot 1 is learnt; then the steps cost 1, 1
  // and 2, which leaves nothing for slot 3.
  expect([2, 1, 2, 1, 3].map(learn)).toEqual([
    [REFUSED, 2, 0, 4],
    [0, 1, 1, 3],
    [0, 2, 1, 2],
    [0, 1, 2, 0],
    [SHORT, 3, 0, 0],
  ]);
  growth(visitor.player).boundIngot = 250;
  const reset = (): unknown => ask(messages.resetTalents, [1]).get(messages.talentsReset);
  // The reset takes 200 of the 250 and returns all 4 points. The second finds nothing learnt and
  // must not charge again.
  expect([reset(), reset()]).toEqual([[0, 1, 4], [REFUSED, 1, 4]]); // biome-ignore format: one a line
  expect(growth(visitor.player).boundIngot).toBe(50);
});

it("feeds the souls of owned skins; an origin waits for the lowest around it", () => {
  wake();
  spiritOf(visitor.player).skins[KUN] = { star: 1, refines: {} };
  const feed = (skin: number, slot: number): unknown =>
    ask(messages.raiseGodSoul, [skin, slot]).get(messages.godSoulRaised);
  // Eight first levels take four souls each, 32 of the 34; the two left over appear below as the
  // count of slot 1.
  give(visitor.player, [[SOUL, 34], [ORIGIN, 9]], 0); // biome-ignore format: one a line
  expect([feed(FOX, 1), feed(KUN, 0)]).toEqual([
    [REFUSED, FOX, 1, 0, 0],
    [REFUSED, KUN, 0, 0, 0],
  ]);
  expect([1, 2, 3, 4, 5, 6, 7, 8].map((slot) => feed(KUN, slot))).toEqual(
    [1, 2, 3, 4, 5, 6, 7, 8].map((slot) => [0, KUN, slot, 1, 0]),
  );
  // With all eight slots at level 1 the origin may reach 1 as well, but not pass them.
  expect([feed(KUN, 1), feed(KUN, 0), feed(KUN, 0)]).toEqual([
    [0, KUN, 1, 1, 2],
    [0, KUN, 0, 1, 0],
    [REFUSED, KUN, 0, 1, 0],
  ]);
});

it("raises an artefact no further than its skin's stars and its trials", () => {
  wake();
  spiritOf(visitor.player).skins[KUN] = { star: 1, refines: {} };
  give(visitor.player, [[ESSENCE, 99]], 0);
  const raise = (): unknown => told(messages.raiseArtefact, [BELL], messages.artefactRaised, 1);
  const [first, second] = ScenePsychicArtifactCfg.instance.getType(KUN) ?? [];
  expect(raise()).toEqual([REFUSED]);
  // The second trial stays closed until the first is won.
  expect(visitor.enter(second?.mapId ?? 0, 2)).toBe(11045);
  visitor.enter(first?.mapId ?? 0, 1);
  visitor.kill();
  // Index 9 of the full state holds the artefacts. Winning trial 1 moves the tier to 2, the trial
  // that waits, while the level is still 0.
  expect(info()[9]).toEqual([[BELL, 2, 0, 0]]);
  expect([raise(), raise()]).toEqual([[0], [REFUSED]]);
});

it("becomes its companion for all its energy, fights harder for a while, and is itself again", () => {
  wake();
  const { player } = visitor;
  spiritOf(player).skins[FOX] = { star: 3, refines: {} };
  ask(messages.showSkin, [FOX]);
  // Set by hand, because wake() does not teach the skill.
  taught(player)[TRANSFORMATION.skill] = 1;
  const attack = (): number => visitOf(player)?.fighter.attack ?? 0;
  const cast = (): number => {
    visitor.ask(useSkill, [TRANSFORMATION.skill, 0]);
    return visitor.last(castAnswered)[0];
  };
  // The skin was written directly into the record, so the fighter needs new attributes before its
  // attack is taken as the measure.
  tellAttributes(player);
  const before = attack();
  expect(cast()).not.toBe(0);
  changeSpiritEnergy(player, 100);
  expect(cast()).toBe(0);
  expect(visitor.last(looksChanged)[0][SHOWN.psychicId]).toBe(FOX);
  expect(attack() / before).toBeCloseTo(1.55);
  // One millisecond past 15 seconds, when look and attack must both be back.
  vi.advanceTimersByTime(15_001);
  expect([visitor.last(looksChanged)[0][SHOWN.psychicId], attack()]).toEqual([0, before]);
});
