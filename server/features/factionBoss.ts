/*
 * Runs the fight of a clan against its boss, where each member spends a daily allowance of time
 * and gathers damage. The handlers share one record per player and day, `today`, with damage, used
 * and added time, inspirations and claimed steps. A run comes in through `rules`: mayEnter checks
 * clan and time, BossFight writes time and damage into the record at each tick, and won turns the
 * length of the run into contribution. Claims read the same record against the thresholds for the
 * clan's level, so damage from several runs of a day adds up.
 */
import { copyMonsterId } from "../../content/copyMonster";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { FactionBossAwardCfg } from "../../src/modules/config/FactionCfg";
import * as messages from "../../src/modules/faction/messages";
import { CLAN_COPY, COPPER_INSPIRES, COPY_TIME, INGOT_INSPIRES } from "../../src/modules/faction/rules";
import { CLAN_CONTRIBUTION, COPPER, INGOT } from "../../src/modules/player/currencies";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED, TOO_FEW, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { hasRoom, spend } from "./bag";
import { type Course, copy, type Run, runOf } from "./copies";
import { clans, levelOf, reward } from "./faction";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { pay } from "./purse";
import { sendsUnclaimed } from "./unclaimed";

// The boss of the clan never falls: what counts is what its members deal to it in the time that each day gives them.

const COPY_TYPE = 182;
const CLAN = 158;
const MINUTE = 60_000;
const A_DAY_MS = 5 * MINUTE;
const ADDED_MS = 5 * MINUTE;
/** Longer than anybody can add to his time. */
const LONGEST_MS = 60 * MINUTE;
const TELL_MS = 1000;
const CONTRIBUTION_A_MINUTE = 10;
/** What the levels of the clan, and the inspirations of all its members, add to the attack. */
const [PER_LEVEL, PER_INSPIRATION, MOST_BY_ALL] = [0.01, 0.005, 0.3];

const today = dayPart("clanBoss", () => ({
  dealt: 0,
  usedMs: 0,
  addedMs: 0,
  copper: 0,
  ingots: 0,
  claimed: [] as number[],
}));

/**
 * A tick can overshoot the allowance, hence the floor at zero. With 2 minutes used and one item of
 * time added, 5 + 5 - 2 = 8 minutes are left.
 */
const leftOf = (player: Player): number => Math.max(0, A_DAY_MS + today(player).addedMs - today(player).usedMs);

function tellDamage(player: Player): void {
  const clan = clans.of(player);
  const { dealt, claimed } = today(player);
  player.send(messages.damage, [dealt, clan ? levelOf(clan) : 0, claimed]);
}

const tellTime = (player: Player): void => player.send(messages.copyTime, [leftOf(player)]);

// ---- inspiration

const numbersOf = (parameter: number) => {
  // A missing parameter yields zeros, and a `most` of 0 makes the inspire handler refuse, since 0
  // < 0 is false.
  const [price = 0, share = 0, most = 0] = BlendCfg.instance.getIntParam(parameter) ?? [];
  return { price, share, most };
};

function sharesOf(player: Player): readonly [byLevel: number, byAll: number] {
  const clan = clans.of(player);
  if (!clan) return [0, 0];
  // The inspirations of all members count, online or not. At 0.005 each, 10 of them give 0.05, and
  // the cap of 0.3 is reached at 60.
  const times = clans.membersOf(clan).reduce((sum, one) => sum + today(one).copper + today(one).ingots, 0);
  return [levelOf(clan) * PER_LEVEL, Math.min(MOST_BY_ALL, times * PER_INSPIRATION)];
}

/**
 * The player's own inspirations count twice: once within the sum of the clan, and once at the
 * share set for their currency, which the cap doesn't touch.
 */
function shareOf(player: Player): number {
  const [byLevel, byAll] = sharesOf(player);
  const { copper, ingots } = today(player);
  return byLevel + byAll + copper * numbersOf(COPPER_INSPIRES).share + ingots * numbersOf(INGOT_INSPIRES).share;
}

/** Whoever of the clan fights now is as strong as all of them make him. */
function tellInspired(player: Player): void {
  const { copper, ingots } = today(player);
  player.send(messages.inspirations, [sharesOf(player), copper, ingots]);
  // Comparing with the `rules` object keeps runs of other copies from getting this bonus. Writing
  // to the fighter carries an inspiration bought in mid-fight into the running fight.
  const fighter = runOf(player)?.rules === rules ? runOf(player)?.room.fighters.get(player.id) : undefined;
  if (fighter) fighter.inspired = shareOf(player);
}

const WAYS = [
  { parameter: COPPER_INSPIRES, currency: COPPER, counted: "copper" },
  { parameter: INGOT_INSPIRES, currency: INGOT, counted: "ingots" },
] as const;

answer(messages.inspire, (player, [kind]) => {
  // An index outside WAYS gives undefined, which makes isLeft false, so the request is refused
  // before pay is called.
  const way = WAYS[kind];
  const clan = clans.of(player);
  const { price, most } = numbersOf(way?.parameter ?? 0);
  const isLeft = way !== undefined && clan !== null && today(player)[way.counted] < most;
  const code = !isLeft ? REFUSED : pay(player, [[way.currency, price]]) ? 0 : TOO_POOR;
  if (way && clan && code === 0) {
    today(player)[way.counted]++;
    // One purchase raises the share of the whole clan, so each member with a session gets new
    // numbers, not just the buyer.
    for (const member of clans.membersOf(clan)) if (member.session) tellInspired(member);
  }
  player.send(messages.inspired, [code]);
});

// ---- the fight

class BossFight implements Course {
  /**
   * The damage of each player as it stood at the last tick, by player id.
   */
  private known = new Map<number, number>();
  private last = clock.now();
  private told = 0;

  constructor(private readonly run: Run) {
    this.send();
  }

  /** Should somebody manage it all the same, it rises again. */
  killed(): void {
    this.send();
  }

  tick(now: number): void {
    const passed = now - this.last;
    this.last = now;
    for (const { player, dealt } of this.run.room.fighters.values()) {
      const day = today(player);
      day.usedMs += passed;
      // The fighter's `dealt` is a running total, so just its growth is added: with 300 known and
      // 450 now, the day gains 150. Adding the total itself would count old hits again at each
      // tick.
      day.dealt += dealt - (this.known.get(player.id) ?? 0);
      this.known.set(player.id, dealt);
      if (now - this.told >= TELL_MS) tellDamage(player);
      // Checked after the time of this tick is charged. One fighter with no time left is enough to
      // break off the run.
      if (leftOf(player) <= 0) this.run.breakOff();
    }
    // Moved on after the loop, so that all fighters are told in the same tick; inside it, those
    // after the first would get no news.
    if (now - this.told >= TELL_MS) this.told = now;
  }

  private send(): void {
    const { grid } = this.run.room;
    this.run.spawn(copyMonsterId(CLAN_COPY, 1, true), grid.nearestFree(grid.shifted(grid.start, 0, -160)));
  }
}

/**
 * Also the mark by which tellInspired knows a run of this boss, so it has to stay one shared
 * object.
 */
const rules = {
  ms: LONGEST_MS,
  isTrial: true,
  mayEnter(player: Player): number {
    if (!clans.of(player) || !isFunctionOpen(player, CLAN)) return NOT_OPEN;
    return leftOf(player) > 0 ? 0 : NOTHING_LEFT;
  },
  course: (run: Run) => new BossFight(run),
  begins(player: Player): void {
    tellTime(player);
    tellDamage(player);
    tellInspired(player);
  },
  won(player: Player, run: Run) {
    tellDamage(player);
    // Ten a minute, rounded up: 90 seconds give 15, and 61 seconds give 10.17, so 11. The clan's
    // exp grows by the same amount.
    const contribution = Math.ceil((run.passedMs / MINUTE) * CONTRIBUTION_A_MINUTE);
    const clan = clans.of(player);
    if (clan) clan.exp += contribution;
    return { rewards: [[CLAN_CONTRIBUTION, contribution] as const] };
  },
};
copy([COPY_TYPE], rules);

// ---- what the damage of a day brings

answer(messages.askCopy, tellTime);
answer(messages.askDamage, tellDamage);
keepsTold((player) => {
  tellDamage(player);
  tellTime(player);
  tellInspired(player);
});

answer(messages.claimDamage, (player, [place]) => {
  player.send(messages.damageClaimed, [claim(player, place)]);
  tellDamage(player);
});

/** What the player's damage has earned him and he hasn't taken, by its place. */
function dueOf(player: Player) {
  const clan = clans.of(player);
  const { thresholds = [], awards = [] } = (clan && FactionBossAwardCfg.instance.getCfgBylv(levelOf(clan))) ?? {};
  const { dealt, claimed } = today(player);
  // The index of a threshold is its `place`, and awards is read at the same index, so both lists
  // have to stay parallel. With thresholds 0 and 100 and 40 dealt, place 0 alone is due. Without a
  // clan both lists are empty.
  return thresholds.flatMap((threshold, place) => {
    const award = (awards[place] ?? []).map(([id = 0, count = 0]) => [id, count] as const);
    return dealt >= threshold && !claimed.includes(place) ? [{ place, award }] : [];
  });
}

function claim(player: Player, wanted: number): number {
  // Searching what is due covers three refusals at once: an unknown place, a threshold not reached
  // and a step already claimed.
  const due = dueOf(player).find(({ place }) => place === wanted);
  if (!due) return REFUSED;
  if (!hasRoom(player, due.award)) return NO_ROOM;
  // Noted after the check for room, so that a full bag doesn't use up the claim.
  today(player).claimed.push(wanted);
  reward(player, due.award, TOLD);
  return 0;
}

sendsUnclaimed(days(), "诛仙", (player) => summed(dueOf(player).flatMap(({ award }) => award)));

answer(messages.addCopyTime, (player, [itemId, count]) => {
  // The first number of the parameter names the one item accepted. A count of zero or less is
  // refused here, before spend sees it.
  const isMeant = itemId === BlendCfg.instance.getIntParam(COPY_TIME)?.[0] && count > 0 && clans.of(player) !== null;
  const code = !isMeant ? REFUSED : spend(player, [[itemId, count]]) ? 0 : TOO_FEW;
  if (code === 0) {
    // Runs once the items are spent. Three of them add 15 minutes.
    today(player).addedMs += ADDED_MS * count;
    tellTime(player);
  }
  player.send(messages.copyTimeAdded, [code]);
});

/** Two thresholds are behind him, and one of them is claimed. */
veteran((player) => {
  if (player.role.account === BACHELOR) return;
  Object.assign(today(player), { dealt: 240_000, usedMs: 2 * MINUTE, copper: 2, ingots: 1, claimed: [0] });
});
