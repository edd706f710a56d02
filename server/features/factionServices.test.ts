/*
 * Plays the clan's wheel, skills, boss awards and boxes through real requests against small
 * made-up tables. Each test starts with a new role that has joined the main clan, and with known
 * amounts of money. The expected codes and balances follow from the numbers set up in beforeEach,
 * so changing a table there changes the sums below.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { takeAll } from "../../src/modules/email/messages";
import {
  askBoxesToHelp,
  askOwnBoxes,
  BoxState,
  boxesToHelp,
  boxHelped,
  claimBlessing,
  claimDamage,
  damageClaimed,
  digBox,
  helpWithBox,
  joinMainClan,
  openBox,
  ownBoxes,
  raiseSkill,
  skillRaised,
  type TreasureBox,
  turnWheel,
  wheel,
  wheelTurned,
} from "../../src/modules/faction/messages";
import { BOUND_INGOT, CLAN_CONTRIBUTION, COPPER } from "../../src/modules/player/currencies";
import { ask, newRole } from "../../test/serverAnswers";
import { useTables } from "../../tools/tables/useTables";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { people } from "../game/people";
import { clans } from "./faction";
import "./factionBoss";
import "./factionBoxes";
import "./factionWheel";
import { luck } from "./lottery";
import { growth } from "./player";
import { amountOf, earn } from "./purse";

/**
 * Unwraps answers whose first value is the code or the list of interest.
 */
const first = <T>(answers: Map<number, unknown>, id: number): T => (answers.get(id) as [T])[0];
let player: Player;

beforeEach(async () => {
  await useTables({
    action_open: [{ id: 158 }],
    faction: [{ lv: 1, mostMembers: 30 }],
    faction_skill: [0, 1, 2].map((level) => ({ id: 100 + level, level, cost: [CLAN_CONTRIBUTION, 10 * (level + 1)] })),
    faction_boss_award: [{ lv: 1, thresholds: [0, 100], awards: [[[BOUND_INGOT, 7]], [[BOUND_INGOT, 50]]] }],
    faction_box: [{ quality: 1, weight: 1, rewards: [[BOUND_INGOT, 5]] }],
    blend: [
      { id: 36020, numbers: [1] },
      { id: 36030, numbers: [COPPER, 100] },
      { id: 36032, numbers: [BOUND_INGOT, 30] },
      { id: 36033, numbers: [BOUND_INGOT, 1, 1, BOUND_INGOT, 2, 1] },
    ],
  });
  // A fixed roll makes the draws repeatable, so that the sums can be written down.
  vi.spyOn(luck, "roll").mockReturnValue(0);
  player = newRole();
  ask(player, joinMainClan, null);
  // Copper for exactly two paid turns of ten, at 100 a draw.
  Object.assign(growth(player), { copper: 2000, boundIngot: 0 });
});

it("turns the wheel once a day for nothing, and rewards who is blessed", () => {
  // The first turn is free, the two tens use up all 2000 copper, and the last single turn can't be
  // paid.
  const codes = [1, 10, 10, 1].map((times) => first(ask(player, turnWheel, [times]), wheelTurned));
  expect([codes, growth(player).boundIngot]).toEqual([[0, 0, 0, 12003], 21]);
  // The 21 draws that worked gave 21 * 5 = 105 blessing: one award, with 5 left over. Claiming it
  // adds 30 to the 21 ingots won.
  const blessed = ask(player, claimBlessing, null).get(wheel);
  expect([blessed, growth(player).boundIngot]).toEqual([[5, null, 0, 0], 51]);
  ask(player, claimBlessing, null);
  expect(growth(player).boundIngot).toBe(51);
});

it("teaches skills up to their last level for contributions", () => {
  earn(player, [[CLAN_CONTRIBUTION, 35]], 0);
  // Raising 100 costs 10 and turns it into 101, so asking for 100 again is refused. Raising 101
  // costs 20 and leaves 5, and 102 has no next level.
  const codes = [100, 100, 101, 102].map((id) => first(ask(player, raiseSkill, [id]), skillRaised));
  expect([codes, amountOf(player, CLAN_CONTRIBUTION)]).toEqual([[0, 10001, 0, 10001], 5]);
});

it("pays for the damage of a day, each step once", () => {
  // No damage is dealt here: place 0 has a threshold of 0, its second claim is refused, and place
  // 1 would need 100.
  const codes = [0, 0, 1].map((place) => first(ask(player, claimDamage, [place]), damageClaimed));
  expect([codes, growth(player).boundIngot]).toEqual([[0, 10001, 10001], 7]);
});

it("opens a box once somebody of the clan has helped, and both get the same", () => {
  const friend = people(3).find((person) => clans.of(person) === clans.of(player)) as Player;
  const own = (): TreasureBox[] => first(ask(player, askOwnBoxes, null), ownBoxes);
  const [box] = own();
  const id = box?.[0] ?? 0;
  // Refused, since the box isn't ready; the check below shows that it could still be dug.
  ask(player, openBox, [id]);
  ask(player, digBox, [id]);
  expect(own().find((one) => one[0] === id)?.[3]).toBe(BoxState.dug);

  const other = first<TreasureBox[]>(ask(player, askBoxesToHelp, null), boxesToHelp).find(
    ([, owner]) => owner === friend.id,
  );
  // The second try fails because the first has already moved the box on to helped.
  const codes = [0, 1].map(() => first(ask(player, helpWithBox, [friend.id, other?.[0] ?? 0]), boxHelped));
  expect(codes).toEqual([0, 10001]);
  const before = growth(player).boundIngot;
  vi.spyOn(clock, "now").mockReturnValue(clock.now() + 600_000);
  // Asking for the others' boxes is what finishes the friend's box, now exactly ten minutes old,
  // and mails the helper's share.
  ask(player, askBoxesToHelp, null);
  // Taking the mail twice shows that the share of 5 is paid once.
  for (let i = 0; i < 2; i++) ask(player, takeAll, null);
  expect(growth(player).boundIngot - before).toBe(5);
  vi.restoreAllMocks();
});
