/*
 * Runs the four ladders, maps whose floors are passed strictly one after another, from one list of
 * descriptions. A loop hooks each ladder into the copies and their awards, and a door placed
 * before the others lets a floor be passed without a fight. A won fight and a crush both go
 * through climb, which moves the role's record on, notes the awards that now wait and tells the
 * player; claim later takes them off the list. The rune tower adds a daily award and a dial, whose
 * spins are earned through the hook that pass calls for each level.
 */
import { runeTowerBrings } from "../../content/rows/ladders";
import { PARTNER_TRIAL, RUNE_TOWER, TEN_DEMONS, TOWER } from "../../src/modules/bigTower/ladderMaps";
import { askTower, tower } from "../../src/modules/bigTower/messages";
import { isRuneClass } from "../../src/modules/common/itemIds";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { entryRefused } from "../../src/modules/dungeon/messages";
import { askPartnerTrial, claimPartnerAward, partnerTrial } from "../../src/modules/lilian/messages";
import * as rune from "../../src/modules/rune_copy/messages";
import * as demon from "../../src/modules/TenDemon/messages";
import { summed } from "../../src/utils/summed";
import { ladderFights } from "../fights/ladderFights";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days } from "../game/periods";
import { NO_ROOM, NOT_OPEN, NOTHING_LEFT, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { fightAttributes } from "./attributes";
import { give, hasRoom } from "./bag";
import { type Copy, copy, fightsIn, STILL_FIGHTING } from "./copies";
import { copyAwards } from "./copyAwards";
import { isFunctionOpen } from "./functions";
import { HELD_BACK, TOLD } from "./gains";
import { haloRights } from "./mergedFights";
import { rankings } from "./rankedBy";
import { doors, type Entry } from "./scene";
import { settingOf } from "./settings";

type Items = readonly (readonly [itemId: number, count: number])[];

/** A level of any ladder. */
interface Floor {
  readonly rewards: Items;
  /**
   * Measure for jumping: with 1000 here, a power of 2000 or more lets the floor be left out.
   */
  readonly recommended: number;
  /**
   * A crush needs more power than this; an equal amount is refused.
   */
  readonly crushAt: number;
  /** What waits to be claimed once it is passed, by kind. */
  readonly awards: Readonly<Record<number, Items>>;
}

/**
 * What the shared code needs to know of one ladder. The mapId is also the key of its record, of
 * its entry in byMap and of its awards.
 */
interface Ladder {
  readonly mapId: number;
  readonly sceneType: number;
  readonly funcId: number;
  readonly fight: NonNullable<Copy["course"]>;
  /**
   * A function, so that the table is read when it is needed and not while the module loads. The
   * floor of level n must stand at index n - 1.
   */
  readonly floors: () => readonly Floor[];
  readonly tell: (player: Player) => void;
}

/**
 * The two kinds of award. They are keys in both awards and waiting, and a claim names its kind by
 * the same numbers.
 */
const [BIG, SMALL] = [1, 2];
/**
 * Jumping needs the function open, the setting at 1 and power of at least ratio times what the
 * next floor recommends. The other two ladders never jump.
 */
const JUMPING = { setting: 25, funcId: 522, ratio: 2, maps: [TOWER, RUNE_TOWER] };
const CRUSH = 0;
const FIGHT_MS = 90_000;
/**
 * No power exceeds this, so crush turns everybody away from such a floor.
 */
const CANT_CRUSH = Number.POSITIVE_INFINITY;

const NOT_YET = 11047;

/**
 * Makes new lists on each call; shared ones would mix the waiting levels of different roles and
 * ladders.
 */
const fresh = () => ({ passed: 0, waiting: { [BIG]: [], [SMALL]: [] } as Record<number, number[]>, last: [] as Items });
const progress = rolePart("ladders", (): Record<number, ReturnType<typeof fresh>> => ({}));
/**
 * The record is stored when it is first asked for, so changes to what this returns are kept.
 */
const on = (player: Player, mapId: number): ReturnType<typeof fresh> => (progress(player)[mapId] ??= fresh());
const powerOf = (player: Player): number => fightAttributes(player).convertFight();

/** Hears of every level that is passed. */
const passed = new Map<number, (player: Player, level: number) => void>();

/**
 * Moves the record on by one floor and returns that floor's rewards without giving them. The count
 * of passed floors is also the index of the next one: with 4 passed, floors()[4] is level 5. At
 * the top nothing changes and the list is empty.
 */
function pass({ mapId, floors }: Ladder, player: Player): Items {
  const record = on(player, mapId);
  const floor = floors()[record.passed];
  if (!floor) return [];
  const level = ++record.passed;
  for (const [kind, items] of Object.entries(floor.awards)) {
    // A level without items of this kind must not wait, or the player would be shown an award with
    // nothing in it.
    if (items.length > 0) record.waiting[Number(kind)]?.push(level);
  }
  passed.get(mapId)?.(player, level);
  return floor.rewards;
}

/** Whoever is far too strong for the next floor may leave it out. */
function jumps({ mapId, floors }: Ladder, player: Player): boolean {
  // Undefined at the top of the ladder, where there is nothing left to jump.
  const next = floors()[on(player, mapId).passed];
  if (!JUMPING.maps.includes(mapId)) return false;
  const isAllowed = isFunctionOpen(player, JUMPING.funcId) && settingOf(player, JUMPING.setting) === 1;
  return isAllowed && next !== undefined && powerOf(player) >= JUMPING.ratio * next.recommended;
}

/**
 * Passes one floor, or two with a jump, and returns the rewards of both as one sum. Whether to
 * jump is judged after the first pass: who wins floor 5 is measured against floor 6. The jump is
 * not repeated, so floor 7 has to be entered.
 */
function climb(ladder: Ladder, player: Player, mayJump: boolean): Items {
  const rewards = [...pass(ladder, player)];
  if (mayJump && jumps(ladder, player)) rewards.push(...pass(ladder, player));
  const sum = summed(rewards);
  // Must be set before tell, since the partner trial sends it along.
  on(player, ladder.mapId).last = sum;
  ladder.tell(player);
  return sum;
}

/** Passes a floor without a fight; answers with the code of what is in the way. */
function crush(ladder: Ladder, player: Player): number {
  const floor = ladder.floors()[on(player, ladder.mapId).passed];
  // A fight under way on this map would pass a floor of its own when won, so the crush has to
  // wait.
  if (fightsIn(player, ladder.mapId)) return STILL_FIGHTING;
  if (!floor || !haloRights.isActive(player) || powerOf(player) <= floor.crushAt) return REFUSED;
  // Room is checked before climb, because climb can't be taken back. Jumping stays off there, so
  // that the rewards are exactly those checked here.
  if (!hasRoom(player, floor.rewards)) return NO_ROOM;
  give(player, climb(ladder, player, false), HELD_BACK);
  return 0;
}

/**
 * Hands out one waiting award and returns a code, 0 for success. An unknown level or kind has no
 * items and is refused like one that was claimed before.
 */
function claim(ladder: Ladder, player: Player, level: number, kind: number): number {
  const { waiting } = on(player, ladder.mapId);
  const items = ladder.floors()[level - 1]?.awards[kind];
  if (!items || !waiting[kind]?.includes(level)) return REFUSED;
  if (!hasRoom(player, items)) return NO_ROOM;
  // The level leaves the list before the items are given, so a repeated claim finds nothing.
  // Filtering makes a new list, which claimPartnerAward relies on while it walks the old one.
  waiting[kind] = waiting[kind].filter((other) => other !== level);
  give(player, items, TOLD);
  ladder.tell(player);
  return 0;
}

const ladders: readonly Ladder[] = [
  {
    mapId: TOWER,
    sceneType: 2,
    funcId: 59,
    fight: ladderFights.tower,
    floors: () =>
      DataCfg.rows("scene_copy_dahuang").map(({ bigReward, floorReward, ...floor }) => ({
        ...floor,
        awards: { [BIG]: bigReward, [SMALL]: floorReward },
      })),
    tell(player) {
      const { passed, waiting } = on(player, TOWER);
      // The small awards come before the big ones here, against the order of their numbers.
      player.send(tower, [[passed, waiting[SMALL] ?? [], waiting[BIG] ?? []]]);
    },
  },
  {
    mapId: RUNE_TOWER,
    sceneType: 13,
    funcId: 21,
    fight: ladderFights.rune,
    floors: () =>
      DataCfg.rows("scene_copy_rune").map(({ bigReward, ...floor }) => ({
        ...floor,
        // A class of runes opens by itself.
        awards: { [BIG]: bigReward.filter(([id]) => !isRuneClass(id)) },
      })),
    tell: (player) => player.send(rune.copyChanged, runeState(player)),
  },
  {
    mapId: PARTNER_TRIAL,
    sceneType: 34,
    funcId: 20220,
    fight: ladderFights.partner,
    floors: () =>
      DataCfg.rows("scene_copy_partner_boss").map(({ rewards, bigAward, recommendFighting }) => ({
        rewards,
        recommended: recommendFighting,
        crushAt: CANT_CRUSH,
        awards: { [BIG]: bigAward },
      })),
    tell(player) {
      const { passed, waiting, last } = on(player, PARTNER_TRIAL);
      // The last slot carries the rewards of the latest climb, jumped floor included.
      player.send(partnerTrial, [[passed, 0, waiting[BIG] ?? [], last]]);
    },
  },
  {
    mapId: TEN_DEMONS,
    sceneType: 36,
    funcId: 901152,
    fight: ladderFights.demons,
    floors: () =>
      DataCfg.rows("scene_copy_ten_demon")
        .filter(({ edition }) => edition === 0)
        .map((stage) => ({ ...stage, crushAt: CANT_CRUSH, awards: { [BIG]: stage.award } })),
    tell: (player) => player.send(demon.demons, demonState(player)),
  },
];
const byMap = new Map(ladders.map((ladder) => [ladder.mapId, ladder]));

for (const ladder of ladders) {
  const { mapId, sceneType, funcId, fight, floors } = ladder;
  // Worked out on each call, since the record moves on with every win.
  const next = (player: Player): number => on(player, mapId).passed + 1;
  copy([sceneType], {
    ms: FIGHT_MS,
    mayEnter(player, { level }) {
      if (!isFunctionOpen(player, funcId)) return NOT_OPEN;
      // Exactly one level is open at a time. With 4 passed it is 5; both 4 and 6 answer NOT_YET,
      // and so does any level once the top is reached.
      return level === next(player) && level <= floors().length ? 0 : NOT_YET;
    },
    course: fight,
    // The rewards are handed back to the copy and not given here, unlike those of a crush.
    won: (player) => ({ rewards: climb(ladder, player, true) }),
    // Counts from the record and not from the level just fought, so a jumped floor is skipped here
    // too. Null means the top is reached.
    next: (player) => (next(player) <= floors().length ? { mapId, level: next(player) } : null),
  });
  copyAwards.set(mapId, (player, level, kind) => claim(ladder, player, level, kind));
}

// Put in front of the doors registered so far. It takes an entry only when the map is a ladder and
// the first parameter asks for a crush, and it answers true after a refusal as well, since the
// matter is settled then.
doors.unshift((player: Player, { mapId, params }: Entry) => {
  const ladder = byMap.get(mapId);
  if (!ladder || params[0] !== CRUSH) return false;
  const refusal = crush(ladder, player);
  // Success needs no message of its own: climb has already told the new state.
  if (refusal > 0) player.send(entryRefused, [refusal]);
  return true;
});

// Both rankings go by the count of passed floors, jumped and crushed ones included.
rankings.set(2097152, (player) => on(player, TOWER).passed);
rankings.set(3145728, (player) => on(player, RUNE_TOWER).passed);

answer(askTower, (player) => byMap.get(TOWER)?.tell(player));
answer(askPartnerTrial, (player) => byMap.get(PARTNER_TRIAL)?.tell(player));
// One request claims the whole group of the named level, as far as its levels are waiting. Each is
// claimed by itself with its own check for room, so a bag that fills up leaves the rest waiting.
answer(claimPartnerAward, (player, [level]) => {
  const group = (of: number): number | undefined => DataCfg.rows("scene_copy_partner_boss")[of - 1]?.group;
  for (const ready of on(player, PARTNER_TRIAL).waiting[BIG] ?? []) {
    if (group(ready) === group(level)) copyAwards.get(PARTNER_TRIAL)?.(player, ready, BIG);
  }
});

// ---- the ten demons

function demonState(player: Player): demon.DemonState {
  const { passed, waiting } = on(player, TEN_DEMONS);
  const stages = Array.from({ length: passed }, (_, i) => i + 1);
  return [passed, stages.filter((stage) => !waiting[BIG]?.includes(stage))];
}

answer(demon.askDemons, (player) => player.send(demon.demons, demonState(player)));
answer(demon.claimDemons, (player, [stage]) => {
  // The claim itself sends the new state, so on success that arrives before this code.
  player.send(demon.demonsClaimed, [copyAwards.get(TEN_DEMONS)?.(player, stage, BIG) ?? REFUSED]);
});
/** No such activity runs here. */
answer(demon.askActivityDemons, (player) => player.send(demon.activityDemons, [0, []]));
answer(demon.claimActivityDemons, (player) => player.send(demon.activityDemonsClaimed, [REFUSED]));

// ---- what the rune tower has besides: an award for every day, and a dial

const FLOORS_PER_SPIN = 5;
/**
 * The name of the day last claimed, the spins left, the round of the dial and the ids already
 * drawn in that round.
 */
const extras = rolePart("runeTower", () => ({ day: "", spins: 0, round: 1, drawn: [] as number[] }));

export const runeFloors = (player: Player): number => on(player, RUNE_TOWER).passed;

// Called for jumped levels too, so a jump over floor 5 or 10 still earns its spin.
passed.set(RUNE_TOWER, (player, level) => {
  if (level % FLOORS_PER_SPIN !== 0) return;
  extras(player).spins++;
  player.send(rune.dialChanged, dialState(player));
});

function runeState(player: Player): rune.RuneCopy {
  const { passed, waiting } = on(player, RUNE_TOWER);
  // The last number is 0 once today's award is claimed, and 1 until then.
  return [[passed, 0, waiting[BIG] ?? []], extras(player).day === days().name ? 0 : 1];
}

function dialState(player: Player): rune.Dial {
  const { drawn, spins, round } = extras(player);
  return [drawn, spins, round];
}

answer(rune.askCopy, (player) => player.send(rune.copy, runeState(player)));
keepsTold((player) => player.send(rune.copyChanged, runeState(player)));
answer(rune.claimDay, (player) => {
  const award = runeTowerBrings.day(runeFloors(player));
  const canClaim = runeFloors(player) > 0 && extras(player).day !== days().name;
  const code = !canClaim ? REFUSED : hasRoom(player, award) ? 0 : NO_ROOM;
  if (code === 0) {
    // Noted before the state is sent, because runeState reads it for its flag.
    extras(player).day = days().name;
    give(player, award, TOLD);
    player.send(rune.copyChanged, runeState(player));
  }
  player.send(rune.dayClaimed, [code]);
});

answer(rune.askDial, (player) => player.send(rune.dial, dialState(player)));
answer(rune.spinDial, (player) => {
  const dial = extras(player);
  // Only prizes of the current round that haven't come up yet take part, each with the same
  // chance.
  const left = DataCfg.rows("rune_dial").filter(({ round, id }) => round === dial.round && !dial.drawn.includes(id));
  // An empty list gives index 0 and so undefined, which ends as NOTHING_LEFT below.
  const won = left[Math.floor(Math.random() * left.length)];
  // A prize without room for it is refused before anything changes, so the spin is kept and the
  // prize stays on the dial.
  const code = dial.spins <= 0 || !won ? NOTHING_LEFT : hasRoom(player, won.prize) ? 0 : NO_ROOM;
  if (!won || code > 0) {
    player.send(rune.dialSpun, [0, code]);
    return;
  }
  dial.spins--;
  dial.drawn.push(won.id);
  // The list dates from before this draw, so a length of 1 means the round is now empty. After the
  // last round the same one starts again. The step is one, so rounds must be numbered without
  // gaps, or the dial would find no prizes.
  if (left.length === 1) {
    const hasNext = DataCfg.rows("rune_dial").some(({ round }) => round > dial.round);
    Object.assign(dial, { round: dial.round + (hasNext ? 1 : 0), drawn: [] });
  }
  give(player, won.prize, HELD_BACK);
  player.send(rune.dialSpun, [won.id, 0]);
  player.send(rune.dialChanged, dialState(player));
});

/** On every ladder something waits to be claimed, and there is more to climb. */
veteran((player) => {
  const waiting = (...levels: number[]) => ({ [BIG]: levels, [SMALL]: [] as number[] });
  // Assigning into the record leaves its other fields, such as last, as they are.
  Object.assign(on(player, TOWER), { passed: 37, waiting: { [BIG]: [30], [SMALL]: [35] } });
  Object.assign(on(player, RUNE_TOWER), { passed: 24, waiting: waiting(20) });
  Object.assign(on(player, PARTNER_TRIAL), { passed: 20, waiting: waiting(20) });
  Object.assign(on(player, TEN_DEMONS), { passed: 3, waiting: waiting(2, 3) });
  Object.assign(extras(player), { spins: 3, drawn: [2, 5] });
});

// The further down the place, the fewer floors, with a lower bound: in the tower place 20 has 58 -
// 40 = 18, and place 30 would be at -2 and gets 3.
eachPerson((person, place) => {
  on(person, TOWER).passed = Math.max(3, 58 - 2 * place);
  on(person, RUNE_TOWER).passed = Math.max(1, 41 - 2 * place);
});
