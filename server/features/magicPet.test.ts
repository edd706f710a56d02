/*
 * Plays the pet's requests through the server with the content rows and checks the replies, the
 * records and the looks. Each test starts with a new role of level 70 and reaches into `growth`
 * and the bag to set up wealth or shortage. The helpers `ask` and `record` send a request and read
 * what came back by message id.
 */
import { beforeEach, expect, it } from "vitest";
import petRows from "../../content/rows/magicPet";
import { SHOWN } from "../../src/game/scene/messages";
import { illusionRaised, illusionShown, raiseIllusion, showIllusion } from "../../src/modules/illusion/messages";
import * as messages from "../../src/modules/magicPet/messages";
import type { Body } from "../../src/net/codec";
import type { MessageId, Replied } from "../../src/net/message";
import { ask as askServer, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { showRecord } from "../scene/showRecord";
import { countOf, give } from "./bag";
import { reached } from "./functions";
import "./magicPet";
import { growth } from "./player";

const [FRUIT, DEW, DUST, EARRING] = [17630001, 17630002, 17630011, 17730001];
const [SHORT, REFUSED, NO_INGOTS] = [12020, 10001, 12012];
/** A kind of condition that opens functions. */
const GATES = 2;
let player: Player;

beforeEach(async () => {
  await useTables(petRows);
  player = newRole();
  growth(player).level = 70;
  reached.set(GATES, () => 70);
});

const ask = <T extends Body>(id: MessageId<T>, body: T): Map<number, Body> => askServer(player, id, body);
const record = (): Replied<typeof messages.petRecord> =>
  ask(messages.askPet, null).get(messages.petRecord) as Replied<typeof messages.petRecord>;

it("feeds the pet as far as the fruit reaches, and keeps what is too much for the next level", () => {
  expect(ask(messages.feed, null).get(messages.fed)).toEqual([SHORT]);
  give(player, [[FRUIT, 4]], 0);
  ask(messages.feed, null);
  // Four fruits gave 40 experience, so each is worth 10.
  expect(record()[0].slice(0, 2)).toEqual([1, 40]);
  // Level 1 takes 60 experience: of these five fruits two fill the missing 20, and three stay in
  // the bag.
  give(player, [[FRUIT, 5]], 0);
  const told = ask(messages.feed, null);
  // The record has to come before the answer, as `finish` sends it.
  expect([...told.keys()].slice(-2)).toEqual([messages.petRecord, messages.fed]);
  const [[level, experience, skills]] = record();
  expect([level, experience, countOf(player, FRUIT)]).toEqual([2, 0, 3]);
  // The second level teaches the first skill, which waits for the player.
  expect(skills?.[0]).toEqual([16010001, 0, 1]);
  expect(ask(messages.raisePetSkill, [1601]).get(messages.petSkillRaised)).toEqual([0, 1601]);
  // The pet's level has taught only one step of this skill, so a second is refused.
  expect(ask(messages.raisePetSkill, [1601]).get(messages.petSkillRaised)).toEqual([REFUSED, 1601]);
});

it("buys missing dew only for who wants it and can pay, and shows each new rank on the pet", () => {
  const advance = (buys: number): unknown => ask(messages.advance, [buys]).get(messages.advanced);
  const shown = (): unknown => showRecord(player)[SHOWN.pet];
  expect([advance(0), advance(1)]).toEqual([[SHORT], [0]]);
  expect(record()[1].slice(0, 2)).toEqual([0, 10]);
  Object.assign(growth(player), { ingot: 0, boundIngot: 0, copper: 0 });
  expect(advance(1)).toEqual([NO_INGOTS]);
  give(player, [[DEW, 500]], 0);
  // Each press brings at most one star, so eleven presses end at star 11, which begins the second
  // rank and changes the look.
  const looks = Array.from({ length: 11 }, () => {
    advance(0);
    return shown();
  });
  expect([record()[1][0], looks[9], looks[10]]).toEqual([11, 602001, 602002]);
  // The third look needs more than 20 stars; the refusal names the look still worn.
  expect(ask(showIllusion, [2003]).get(illusionShown)).toEqual([REFUSED, 2002]);
  expect(ask(showIllusion, [2001]).get(illusionShown)).toEqual([0, 2001]);
});

it("refines a root until the player's own level holds it back, and activates illusions for their items", () => {
  give(
    player,
    [
      [DUST, 999],
      [EARRING, 1],
    ],
    0,
  );
  growth(player).level = 48;
  // With dust in plenty, what stops the fourth try is the role's level of 48.
  const codes = Array.from({ length: 4 }, () => ask(messages.refine, [0]).get(messages.refined));
  expect(codes).toEqual([[0], [0], [0], [REFUSED]]);
  expect(ask(raiseIllusion, [2101]).get(illusionRaised)).toEqual([0]);
  // The only earring went into the first star.
  expect(ask(raiseIllusion, [2101]).get(illusionRaised)).toEqual([SHORT]);
  expect(record()[2][0]).toEqual([[2101, 1]]);
});
