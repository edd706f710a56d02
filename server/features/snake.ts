/*
 * Runs a ten-minute contest for crystals among the guilds of a server. The lasting state is a Mine
 * for each server, reached through mineOf, which also puts a new contest in place of the old one;
 * the room and the queue of what comes back are held only in memory. Room events change the miners
 * through win and plunder, and the tick brings creatures back and sends the ranking. At the end
 * settle pays the places once, and players still inside get their crystals' worth directly. Daily
 * awards follow the day's best total and are claimed separately.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { RankEmailCfg } from "../../src/modules/config/RankEmailCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { SceneCopySnakeCfg } from "../../src/modules/config/SceneCopySnakeCfg";
import { type BossRow, bosses, copyEnded, fightBegins } from "../../src/modules/dungeon/messages";
import { BOUND_INGOT, COPPER, INGOT } from "../../src/modules/player/currencies";
import * as messages from "../../src/modules/snake/messages";
import { CRYSTAL, PLAYER_RANKS } from "../../src/modules/snake/rules";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { eachSecond, keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { people, personOf } from "../game/people";
import { dayPart, days, renew } from "../game/periods";
import { NO_ROOM, NOT_OPEN, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { World, worldPart } from "../game/World";
import { boosts } from "../scene/boosts";
import { CAMPS, fightOn } from "../scene/enemies";
import type { Human } from "../scene/Human";
import { Room } from "../scene/Room";
import { looks } from "../scene/showRecord";
import { give, hasRoom } from "./bag";
import { isFunctionOpen } from "./functions";
import { LISTED, TOLD } from "./gains";
import { guildOf, guilds } from "./guilds";
import { sendMail } from "./mail";
import { growth } from "./player";
import { pay } from "./purse";
import { ground, visitOf } from "./scene";
import { eachHalfHour, isOpen, leadOut, timedScene } from "./timedScenes";
import { sendsUnclaimed } from "./unclaimed";

const [FUNCTION, SCENE_TYPE] = [11901, 48];
const MINUTE = 60_000;
const LASTS_MS = 10 * MINUTE;
const BOSSES_MS = 6 * MINUTE;
const hours = eachHalfHour(25, LASTS_MS);
const [COST, MOST_INSPIRED] = [130010, 130012];
/** What is won from a beetle, a boss, and somebody who had nothing. */
const [FROM_BEETLE, FROM_BOSS, FROM_POOR] = [4, 80, 5];
/** A kill takes this share of the other one's crystals. */
const PLUNDERED = 0.1;
const MOST_BLESSINGS = 10;
const [PER_BLESSING, PER_INSPIRATION] = [0.1, 0.2];
const [RIVALS, BEETLES] = [6, 8];
const COMES_BACK_MS = 12_000;
const TELL_MS = 1500;
const LOG_KEPT = 30;
/** Crystals of a contest become things that are kept. */
const KEPT_SHARE = 0.2;

/** What is counted of each until the next contest begins. */
interface Miner {
  crystals: number;
  /** What he had of them when the day began, and which day that is. */
  earlier: number;
  day: string;
  /**
   * Kills of people since he last fell; plunder sets them back to 0.
   */
  kills: number;
  victim: string;
  /**
   * Falls since he last killed somebody, ten at most, each adding to his boost.
   */
  blessings: number;
  /**
   * Newest first, cut to LOG_KEPT entries.
   */
  log: messages.Plunder[];
}

/** The contest of a server; one that ends meanwhile goes on where it was. */
interface Mine {
  readonly serverId: number;
  readonly start: number;
  isPaid: boolean;
  /** By their ids. */
  readonly miners: Record<number, Miner>;
  /** By guild. */
  readonly inspired: Record<string, number>;
  /**
   * Set by the tick after six minutes; from then on a killed boss doesn't return in this contest.
   */
  areBossesGone: boolean;
}
const mines = worldPart("snakeMines", (): Record<number, Mine> => ({}));

/** Where the people of a server fight for it now. */
interface Field {
  readonly room: Room;
  /** What comes back, and when. */
  readonly due: { at: number; come(room: Room): void }[];
  /**
   * When the ranking was last sent; 0 makes the first tick send it at once.
   */
  toldAt: number;
}
/**
 * Not part of the world's data: after a restart it is empty, and the first player to enter has the
 * room filled again.
 */
const fields = new Map<number, Field>();

/**
 * Within a day best only rises, so crystals lost to somebody else don't take back an award already
 * reached.
 */
const today = dayPart("snake", () => ({ best: 0, claimed: [] as number[] }));
/** What his crystals have earned a player today and he hasn't taken. */
function dueOf(player: Player) {
  const { best, claimed } = today(player);
  return DataCfg.rows("snake_award").filter(({ id, score }) => score <= best && !claimed.includes(id));
}
const isMine = (sceneId: number): boolean => SceneCfg.instance.getSceneType(sceneId) === SCENE_TYPE;
const isIn = (player: Player): boolean => isMine(visitOf(player)?.room.sceneId ?? 0);
const campOf = (person: Player): number => Number(guildOf(person)?.id ?? 0);

/** The contest that is held, or the last one: its ranks can be read until the next begins. */
function mineOf(serverId: number): Mine {
  const all = mines();
  const last = all[serverId];
  // A contest is known by its start. While none is open the last start is used again, so the same
  // Mine is returned; if there has been none, the start is 0.
  const start = isOpen(SCENE_TYPE) ? hours(clock.now())[0] : (last?.start ?? 0);
  if (last?.start === start) return last;
  // The old contest is paid before it is overwritten, because its miners are gone afterwards.
  if (last) settle(last);
  // With a start of 0 there was no contest, so it counts as paid and settle passes over it.
  return (all[serverId] = { serverId, start, isPaid: start === 0, miners: {}, inspired: {}, areBossesGone: false });
}

const minerOf = (mine: Mine, { id }: Player): Miner =>
  (mine.miners[id] ??= { crystals: 0, earlier: 0, day: "", kills: 0, victim: "", blessings: 0, log: [] });

/** The last contest of a day ends on the next one: its crystals count for the awards of the day that brought them. */
function wonToday(miner: Miner): number {
  // The first call of a new day makes the present crystals the baseline: 50 held over and 4 won
  // since give 4. Losses may bring him below the baseline, and that counts as 0.
  const { earlier } = renew(miner, "day", days(), { earlier: miner.crystals });
  return Math.max(0, miner.crystals - earlier);
}

/**
 * Finds players as well as people whom the server leads in the room.
 */
function isThere({ id, role }: Player): boolean {
  const room = fields.get(role.serverId)?.room;
  return room !== undefined && (room.fighters.has(id) || room.led.has(id));
}

fightOn([SCENE_TYPE], CAMPS);
looks.push((player) => (player.session && isIn(player) ? { camp: campOf(player) } : {}));
// Three blessings and two inspirations of his guild give 3 * 0.1 + 2 * 0.2 = 0.7; outside the room
// both count for nothing.
boosts.push((person) => {
  if (!isThere(person)) return 0;
  const { miners, inspired } = mineOf(person.role.serverId);
  const blessings = miners[person.id]?.blessings ?? 0;
  return blessings * PER_BLESSING + (inspired[guildOf(person)?.id ?? ""] ?? 0) * PER_INSPIRATION;
});

// ---- what is told

/** Who has most crystals comes first. */
const sorted = ({ miners }: Mine): (readonly [person: Player, miner: Miner])[] =>
  Object.entries(miners)
    .flatMap(([id, miner]) => {
      const person = personOf(Number(id));
      // An id that no longer leads to a person is left out of the ranking.
      return person ? [[person, miner] as const] : [];
    })
    .sort(([, a], [, b]) => b.crystals - a.crystals);

function tellMine(player: Player): void {
  const mine = mineOf(player.role.serverId);
  const ranked = sorted(mine);
  const rows = ranked.map(([person, { crystals }]): messages.Miner => {
    return [person.id, person.role.name, crystals, null, isThere(person), campOf(person), false];
  });
  const sums = new Map<string, number>();
  for (const [person, { crystals }] of ranked) {
    const name = guildOf(person)?.name ?? "";
    if (name) sums.set(name, (sums.get(name) ?? 0) + crystals);
  }
  const miner = mine.miners[player.id];
  const won = miner ? wonToday(miner) : 0;
  // The goal is the first row above the day's best, which relies on the table being sorted by
  // score. With 120 won and the next award at 200 the client gets 120 and 200; after the last
  // award both numbers are what was won.
  const next = DataCfg.rows("snake_award").find(({ score }) => score > today(player).best);
  player.send(messages.miners, [
    rows,
    [...sums].sort((a, b) => b[1] - a[1]),
    [miner?.crystals ?? 0, Math.min(won, next?.score ?? won), next?.score ?? won],
    mine.areBossesGone,
  ]);
}

function tellOwn(player: Player): void {
  const mine = mineOf(player.role.serverId);
  const { kills = 0, victim = "", blessings = 0 } = mine.miners[player.id] ?? {};
  const inspired = mine.inspired[guildOf(player)?.id ?? ""] ?? 0;
  player.send(messages.ownMine, [
    kills,
    victim,
    blessings,
    inspired,
    dueOf(player).map(({ id }) => id),
    today(player).claimed,
  ]);
}

keepsTold((player) => {
  if (!isFunctionOpen(player, FUNCTION)) return;
  tellOwn(player);
  tellMine(player);
});

// ---- crystals

function win(mine: Mine, winner: Human, crystals: number): void {
  const miner = minerOf(mine, winner.person);
  // Fixes the day's baseline before crystals are added. Done afterwards, the first win of a day
  // would become part of the baseline and not count as won today.
  wonToday(miner);
  miner.crystals += crystals;
  World.instance.store.changed();
  // Somebody led by the server has no daily award to track and no client to tell.
  if (!winner.player) return;
  const day = today(winner.player);
  day.best = Math.max(day.best, wonToday(miner));
  tellOwn(winner.player);
}

function plunder(mine: Mine, winner: Human, loser: Human): void {
  const [taker, giver] = [minerOf(mine, winner.person), minerOf(mine, loser.person)];
  // Rounded down: of 57 crystals 5 are taken, so the loser keeps 52 and the winner gets 5 + 5 =
  // 10. Somebody with fewer than 10 loses nothing and still brings the winner 5.
  const taken = Math.floor(giver.crystals * PLUNDERED);
  giver.crystals -= taken;
  // Has to come before win, which sends the winner these numbers.
  Object.assign(taker, { kills: taker.kills + 1, victim: loser.name, blessings: 0 });
  Object.assign(giver, { kills: 0, blessings: Math.min(MOST_BLESSINGS, giver.blessings + 1) });
  const won = taken + FROM_POOR;
  taker.log = [[0, loser.name, won] as const, ...taker.log].slice(0, LOG_KEPT);
  giver.log = [[1, winner.name, taken] as const, ...giver.log].slice(0, LOG_KEPT);
  win(mine, winner, won);
  if (loser.player) tellOwn(loser.player);
}

// ---- who is there

const [NEAR, FAR] = [300, 900];

/** Sample people of other guilds, as strong as who has come first. */
function bringRival(mine: Mine, room: Room): void {
  const [first] = room.fighters.values();
  // Without a player inside there is neither a server nor a level to choose rivals by.
  if (!first) return;
  const { level } = growth(first.player);
  // Candidates belong to a guild, aren't led in the room yet and are at most three levels above
  // the first player.
  const free = people(first.player.role.serverId).filter(
    (person) => guildOf(person) && !room.led.has(person.id) && growth(person).level <= level + 3,
  );
  const person = free[Math.floor(Math.random() * free.length)];
  if (person) room.lead(person, campOf(person), room.grid.around(room.grid.start, NEAR, FAR));
  // Gives him an entry at once, so he is ranked even before he wins a crystal.
  if (person) minerOf(mine, person);
}

function bringMonster(room: Room, occ: number): void {
  room.spawn(occ, room.grid.around(room.grid.start, NEAR, FAR));
}

const beetles = (): number[] =>
  DataCfg.rows("scene_copy_snake")
    .filter(({ isBoss }) => isBoss !== 1)
    .map(({ occ }) => occ);

function fill(mine: Mine, room: Room): void {
  fields.set(mine.serverId, { room, due: [], toldAt: 0 });
  for (let i = 0; i < RIVALS; i++) bringRival(mine, room);
  const kinds = beetles();
  // Goes round the kinds in turn, so the eight beetles are spread over them as evenly as their
  // number allows.
  for (let i = 0; i < BEETLES; i++) bringMonster(room, kinds[i % kinds.length] ?? 0);
  if (!mine.areBossesGone) for (const boss of SceneCopySnakeCfg.instance.getBoss()) bringMonster(room, boss);
}

const isBoss = (occ: number): boolean => SceneCopySnakeCfg.instance.getBoss().includes(occ);

/** The client leads the role only to bosses whose place it knows. */
function placesOfBosses(room: Room): BossRow[] {
  return [...room.beasts.values()]
    .filter(({ row }) => isBoss(row.id))
    .map(({ row, cell, life, maxLife }) => {
      return [row.id, ["", 0, 0, 0], [false, life / maxLife, 0, 0, 0, 1], [cell.x, cell.y], 0];
    });
}

Room.guests.push({
  entered(room, { player }) {
    if (!isMine(room.sceneId)) return;
    const mine = mineOf(player.role.serverId);
    // Makes the newcomer's entry before tellMine, so the ranking he receives already contains him.
    minerOf(mine, player);
    // Fills the room only if it is a new one or nobody is led in it; otherwise each entrant would
    // add another set of rivals and monsters.
    if (fields.get(mine.serverId)?.room !== room || room.led.size === 0) fill(mine, room);
    player.send(fightBegins, [hours(clock.now())[1] - clock.now()]);
    player.send(bosses, [placesOfBosses(room)]);
    tellMine(player);
    tellOwn(player);
  },
  killed(room, beast, killer) {
    if (!isMine(room.sceneId)) return;
    const mine = mineOf(killer.person.role.serverId);
    const occ = beast.row.id;
    win(mine, killer, isBoss(occ) ? FROM_BOSS : FROM_BEETLE);
    const come = (there: Room): void => {
      // Asked when the time has come and not at the kill: a boss killed at 5:30 is due at 6:30,
      // when the bosses have left, and stays away.
      if (!isBoss(occ) || !mine.areBossesGone) bringMonster(there, occ);
    };
    fields.get(mine.serverId)?.due.push({ at: clock.now() + COMES_BACK_MS * (isBoss(occ) ? 5 : 1), come });
  },
  fell(room, dead, killer) {
    if (!isMine(room.sceneId)) return;
    const mine = mineOf(dead.person.role.serverId);
    if ("person" in killer) plunder(mine, killer as Human, dead);
    const come = (there: Room): void => bringRival(mine, there);
    // Only led people are queued, since players return by themselves. The one who comes may be
    // somebody else, as bringRival draws again.
    if (!dead.player) fields.get(mine.serverId)?.due.push({ at: clock.now() + COMES_BACK_MS, come });
  },
  tick(room) {
    if (!isMine(room.sceneId)) return;
    const [first] = room.fighters.values();
    if (!first) return;
    const mine = mineOf(first.player.role.serverId);
    const field = fields.get(mine.serverId);
    if (!field) return;
    const now = clock.now();
    // The loop runs over a filtered copy, so taking entries out of due skips none of them. Each is
    // removed before it comes and therefore comes once.
    for (const next of field.due.filter(({ at }) => at <= now)) {
      field.due.splice(field.due.indexOf(next), 1);
      next.come(room);
    }
    // Follows the returns above, so that a boss brought back in this same tick is removed as well.
    if (!mine.areBossesGone && now - hours(now)[0] >= BOSSES_MS) {
      mine.areBossesGone = true;
      room.remove([...room.beasts.values()].filter(({ row }) => isBoss(row.id)));
    }
    // Holds back only the messages, to one round in 1.5 seconds; returns and the bosses' leaving
    // are handled before it.
    if (now - field.toldAt < TELL_MS) return;
    field.toldAt = now;
    for (const { player } of room.fighters.values()) {
      tellMine(player);
      player.send(bosses, [placesOfBosses(room)]);
    }
  },
});

ground([SCENE_TYPE], {
  shared: "server",
  mayEnter: (player) =>
    isOpen(SCENE_TYPE) && isFunctionOpen(player, FUNCTION) && guildOf(player) !== null ? 0 : NOT_OPEN,
});

// ---- its end

const keptOf = (crystals: number) => (crystals > 0 ? [[CRYSTAL, Math.ceil(crystals * KEPT_SHARE)] as const] : []);

/** Pays each his place, once; who isn't there any more finds what is left of his crystals beside it. */
function settle(mine: Mine, inside: readonly Player[] = []): void {
  if (mine.isPaid) return;
  mine.isPaid = true;
  for (const [i, [person, { crystals }]] of sorted(mine).entries()) {
    // Those passed over still use up their place, so nobody behind them moves up.
    if (person.role.account === "" || crystals === 0) continue;
    const place = RankEmailCfg.instance.getRankItem(PLAYER_RANKS, i + 1);
    // Players inside are given the share for their crystals by over, so mailing it too would pay
    // it twice.
    const rewards = [...place, ...(inside.includes(person) ? [] : keptOf(crystals))];
    const text = `你在蛇矿争夺中获得第${i + 1}名，请收下奖励。`;
    if (rewards.length > 0) sendMail(person, "蛇矿争夺", text, rewards);
  }
  World.instance.store.changed();
}

timedScene(SCENE_TYPE, {
  hours,
  awaits: true,
  over(inside) {
    for (const mine of Object.values(mines())) settle(mine, inside);
    for (const player of inside) {
      // A fifth, rounded up: 57 crystals become 12, a single one becomes 1, and none gives an
      // empty list.
      const rewards = keptOf(mineOf(player.role.serverId).miners[player.id]?.crystals ?? 0);
      give(player, rewards, LISTED);
      player.send(copyEnded, [true, rewards, []]);
    }
    leadOut(SCENE_TYPE, inside);
    // Forgets the rooms, so that the next contest fills its own with fresh rivals and bosses.
    fields.clear();
  },
});
// A server that was away at the end pays when it is back.
eachSecond.push(() => {
  // Asking again each second pays nothing twice, because settle stops at a contest already paid.
  for (const mine of Object.values(mines())) if (clock.now() >= mine.start + LASTS_MS) settle(mine);
});

// ---- what players ask

sendsUnclaimed(days(), "蛇矿争夺", (player) => summed(dueOf(player).flatMap(({ award }) => award)));

answer(messages.askPlunders, (player) => {
  player.send(messages.plunders, [mineOf(player.role.serverId).miners[player.id]?.log ?? []]);
});

answer(messages.claimAward, (player, [id]) => {
  // Searches only what is earned and not yet taken today, so an unknown, unearned or already
  // claimed id is refused alike.
  const due = dueOf(player).find((row) => row.id === id);
  const code = !due ? REFUSED : hasRoom(player, due.award) ? 0 : NO_ROOM;
  if (due && code === 0) {
    today(player).claimed.push(id);
    give(player, due.award, TOLD);
  }
  player.send(messages.awardClaimed, [code]);
  tellOwn(player);
});

const CURRENCIES: Readonly<Record<number, number>> = { 0: COPPER, 1: INGOT };

answer(messages.inspireGuild, (player) => {
  const guild = guildOf(player);
  const mine = mineOf(player.role.serverId);
  const [kind = 0, amount = 0] = BlendCfg.instance.getIntParam(COST) ?? [];
  const used = mine.inspired[guild?.id ?? ""] ?? 0;
  const mayInspire = guild && isIn(player) && used < (BlendCfg.instance.getIntParam(MOST_INSPIRED)?.[0] ?? 0);
  // Payment is tried last, so a request that is refused costs nothing.
  const code = !mayInspire ? REFUSED : pay(player, [[CURRENCIES[kind] ?? BOUND_INGOT, amount]]) ? 0 : TOO_POOR;
  if (guild && code === 0) {
    mine.inspired[guild.id] = used + 1;
    // The inspiration strengthens the whole guild, so its members who are online get the new
    // number too.
    for (const member of guilds.membersOf(guild)) if (member.session) tellOwn(member);
  }
  player.send(messages.guildInspired, [code]);
});
