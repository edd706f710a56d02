/*
 * Plays partners and pets through their messages on a new role and checks the answers and what is
 * left in the bag. Both kinds understand the same companion messages, so the tests differ mainly
 * in the set of messages and the ids they use. `ask` sends a request and returns the answers by
 * message id; `codeOf` picks the leading code, where 0 is success, 10001 a refusal and 12003 too
 * few items. Steps within a test build on each other, as stars, places and payments stay on the
 * role.
 */
import { beforeEach, expect, it, vi } from "vitest";
import partnerRows from "../../content/rows/partners";
import petRows from "../../content/rows/pets";
import * as partnerSays from "../../src/modules/partner/messages";
import { partners } from "../../src/modules/partner/partners";
import * as petSays from "../../src/modules/pet/messages";
import { pets } from "../../src/modules/pet/pets";
import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import { ask as askServer, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import type { Player } from "../game/Player";
import { countOf, give } from "./bag";
import { reached } from "./functions";
import "./pets";
import { growth } from "./player";

const [THIEF, GENERAL] = [4101, 4102];
const [THIEF_TOKEN, GENERAL_TOKEN, FOOD] = [15130001, 15150002, 17130001];
const FOX = 4201;
/** A kind of condition that opens functions. */
const GATES = 2;
const says = partners.messages;
let player: Player;

beforeEach(async () => {
  const room = [10000, 10001].map((id) => ({ id, numbers: [99] }));
  await useTables({ blend: [...room, { id: 900301, numbers: [51, 61] }] }, partnerRows, petRows);
  // Above the 0.1 below which a payment counts twice, so gains are predictable.
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  player = newRole();
  growth(player).level = 70;
  // `reached` is shared by the module, so this answer replaces whatever stood there for all
  // players.
  reached.set(GATES, () => 70);
});

const ask = <T extends Body>(id: MessageId<T>, body: T): Map<number, Body> => askServer(player, id, body);
/**
 * Throws if the expected answer wasn't sent at all, which fails the test as well.
 */
const codeOf = <T extends Body>(id: MessageId<T>, body: T, answer: number): unknown =>
  (ask(id, body).get(answer) as readonly unknown[])[0];

it("activates a partner for an item, and lets only the strongest ties awaken", () => {
  // The function is open but the bag is empty, so the code is 12003 and not a refusal.
  expect(codeOf(says.raiseStar, [THIEF, null], says.starRaised)).toBe(12003);
  give(player, [[THIEF_TOKEN, 4]], 0);
  const stars = [1, 2, 3].map(() => ask(says.raiseStar, [THIEF, null]).get(says.starRaised));
  expect(stars).toEqual([1, 2, 3].map((star) => [0, THIEF, star]));
  // The fourth star takes two pieces of the fourth quality, whoever's they are.
  give(
    player,
    [
      [15140003, 1],
      [15140005, 1],
      [GENERAL_TOKEN, 1],
    ],
    0,
  );
  const awaken = (...ticked: number[]) => codeOf(says.raiseStar, [THIEF, ticked], says.starRaised);
  // Nothing ticked, one piece too few, a piece that doesn't fit, and the same piece twice while
  // the bag has one of it.
  expect([awaken(), awaken(15140003), awaken(15140003, GENERAL_TOKEN), awaken(15140003, 15140003)]).toEqual(
    Array(4).fill(12003),
  );
  // The awakening takes the ticked pieces and leaves the general's token, which the failed tries
  // didn't take either.
  expect([awaken(15140003, 15140005), countOf(player, 15140003), countOf(player, GENERAL_TOKEN)]).toEqual([0, 0, 1]);
  const [, points] = ask(says.askTalents, []).get(says.talents) as readonly [unknown, readonly (readonly number[])[]];
  // Four stars at two points each.
  expect(points[0]).toEqual([94650001, 8]);
});

it("raises a position only under somebody, as far as the bag reaches", () => {
  give(
    player,
    [
      [THIEF_TOKEN, 1],
      [FOOD, 4],
    ],
    0,
  );
  ask(says.raiseStar, [THIEF, null]);
  // Nobody stands there yet, so the food isn't touched.
  expect(codeOf(says.raisePosition, [1, 1], says.positionRaised)).toBe(10001);
  // The general isn't owned and can't be placed.
  expect(codeOf(partnerSays.deployPartner, [GENERAL], says.deployed)).toBe(10001);
  expect(codeOf(partnerSays.deployPartner, [THIEF], says.deployed)).toBe(0);
  // The 1 asks for as many payments as the level needs: three of 10 fill it exactly, which is why
  // the experience is 0 at level 2 below.
  expect(ask(says.raisePosition, [1, 1]).get(says.positionRaised)).toEqual([0, [10, 10, 10]]);
  const [positions] = ask(says.askPositions, null).get(says.positions) as readonly [readonly (readonly unknown[])[]];
  expect(positions.map(([type, level, , exp, member]) => [type, level, exp, member])).toEqual([
    [1, 2, 0, THIEF],
    [2, 1, 0, 0],
    [3, 1, 0, 0],
  ]);
  // The count is read first; the second entry then spends that last piece of food, and the next
  // try finds none.
  expect([countOf(player, FOOD), codeOf(says.raisePosition, [1, 1], says.positionRaised)]).toEqual([1, 0]);
  expect(codeOf(says.raisePosition, [1, 0], says.positionRaised)).toBe(12003);
});

it("takes what the bag has toward an equipment's star, and gives talents back", () => {
  give(
    player,
    [
      [THIEF_TOKEN, 1],
      [17230001, 8],
    ],
    0,
  );
  // Equipment needs its partner to be activated first, whatever the bag has.
  expect(codeOf(says.raiseEquip, [THIEF, 0], says.equipRaised)).toBe(10001);
  ask(says.raiseStar, [THIEF, null]);
  // Slot 0 stands for all slots. The first ask completes a level of slot 1 with no rest, the
  // second pays in the three pieces left, and the third finds none but still reports where the
  // slot stands.
  const fed = [0, 1, 1].map((slot) => ask(says.raiseEquip, [THIEF, slot]).get(says.equipRaised));
  expect(fed).toEqual([
    [0, THIEF, 1, 1, 0],
    [0, THIEF, 1, 1, 3],
    [12003, THIEF, 1, 1, 3],
  ]);
  const talent = (slot: number) => codeOf(says.raiseTalent, [slot], says.talentRaised);
  // The second talent depends on the first one. A further level of the first costs more than the
  // star's points have left, but the second is still affordable.
  expect([talent(102), talent(101), talent(101), talent(102)]).toEqual([10001, 0, 12003, 0]);
  give(player, [[90240001, 100]], 0);
  expect(codeOf(says.resetTalents, [1], says.talentsReset)).toBe(0);
  // Both points from the single star are back.
  expect(countOf(player, 94650001)).toBe(2);
});

it("keeps pets in their egg until it may hatch; the first comes out of it", () => {
  give(player, [[16130001, 3]], 0);
  const activate = () => codeOf(pets.messages.raiseStar, [FOX, null], pets.messages.starRaised);
  // The items are there, but before hatching the answer is a refusal.
  expect(activate()).toBe(10001);
  const hatched = ask(petSays.hatchEgg, null);
  // Hatching answers twice: for the egg, and for the first star of the pet that came out.
  expect([hatched.get(petSays.eggHatched), hatched.get(pets.messages.starRaised)]).toEqual([[0], [0, FOX, 1]]);
  // The egg hatches once; afterwards the same items do raise the star.
  expect([codeOf(petSays.hatchEgg, null, petSays.eggHatched), activate()]).toEqual([10001, 0]);
  // One pet has one place.
  for (const type of [1, 2]) ask(petSays.deployPet, [FOX, type]);
  const [positions] = ask(pets.messages.askPositions, null).get(pets.messages.positions) as readonly [number[][]];
  // The second deployment has emptied the first place.
  expect(positions.map(([, , , , member]) => member)).toEqual([0, FOX, 0]);
});

it("rolls skills around the locked ones, and waits for the player's choice", () => {
  ask(petSays.hatchEgg, null);
  const skills = () => {
    const [[record]] = ask(pets.messages.askMembers, null).get(pets.messages.members) as [petSays.PetRecord[]];
    // The skills in use and the rolled ones that await a decision.
    return [record?.[6], record?.[8]];
  };
  const [before] = skills();
  give(
    player,
    [
      [17030001, 2],
      [17030002, 1],
    ],
    0,
  );
  const roll = (locked: number[]) => codeOf(petSays.rollSkills, [FOX, locked, 0], petSays.skillsRolled);
  // Another value than at the hatching, so that places which aren't locked get different skills.
  vi.mocked(Math.random).mockReturnValue(0.1);
  // The second result takes the place of the first.
  expect([roll([1, 2, 3, 4]), roll([]), roll([1])]).toEqual([10001, 0, 0]);
  const [, rolled] = skills();
  // The first place was locked and keeps its skill, while the second has changed.
  expect([rolled?.length, rolled?.[0], rolled?.[1] === before?.[1]]).toEqual([4, before?.[0], false]);
  expect(codeOf(petSays.keepRolled, [FOX], petSays.rolledKept)).toBe(0);
  expect(skills()).toEqual([rolled, []]);
  // Keeping has used up the rolled skills, so there is nothing left to drop.
  expect(codeOf(petSays.dropRolled, [FOX], petSays.rolledDropped)).toBe(10001);
});
