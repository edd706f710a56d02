import type { BaseTuple } from "../../src/modules/login/messages";
import { dayNumber } from "../../src/modules/player/dayNumber";
import {
  askServerDay,
  loginDays,
  loginRewardOnce,
  serverDay,
  serverDayPush,
  spiritEnergy,
} from "../../src/modules/player/messages";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { days } from "../game/periods";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { servers } from "../servers";

/** Level, purse and the like of a role. */
export const growth = rolePart("player", () => ({
  level: 1,
  exp: 0,
  ingot: 0,
  boundIngot: 100,
  copper: 10_000,
  skillCurrency: 0,
  ladderHonour: 0,
  starGlow: 0,
  /** Stage × 100 + step. */
  rebirth: 0,
}));

veteran((player) => {
  const purse = { ingot: 88_888, boundIngot: 66_666, copper: 80_000_000, skillCurrency: 500_000, starGlow: 20_000 };
  Object.assign(growth(player), { level: 70, exp: 30_000, ladderHonour: 20_000, ...purse });
  Object.assign(daysPlayed(player), { count: 60, rewarded: 30 });
});

eachPerson((person, place) => Object.assign(growth(person), { level: 70 - 2 * place }));

/** How the game begins for new players: 0 tells them its story; a number that no game has begins at once. */
export const opening = { kind: 0 };

/** Accounts that begin with these words begin with a game: behind the bronze gate, or against the dead. */
const openings = [
  ["gate", 1],
  ["zombie", 2],
] as const;
const openingOf = ({ role }: Player): number =>
  openings.find(([word]) => role.account.startsWith(word))?.[1] ?? opening.kind;

export function baseTuple(player: Player): BaseTuple {
  const { role } = player;
  const { level, exp, ingot, boundIngot, copper, skillCurrency, ladderHonour, starGlow } = growth(player);
  return [
    role.name,
    role.sex,
    0,
    0,
    level,
    exp,
    ingot,
    boundIngot,
    copper,
    skillCurrency,
    ladderHonour,
    role.serverId,
    role.serverId,
    role.createdAt,
    0,
    0,
    serverOf(player)?.name ?? "",
    starGlow,
    0,
    openingOf(player),
  ];
}

const serverOf = ({ role }: Player) => servers.find((server) => server.server_id === role.serverId);

/** On which day of its server the player is, or was at that time. */
export const openDay = (player: Player, time = clock.now()): number =>
  dayNumber((serverOf(player)?.open_time ?? 0) * 1000, time);

answer(askServerDay, (player) => player.send(serverDay, [openDay(player), 0]));

/** The days on which the role has played, and for how many of them it has taken its reward. */
export const daysPlayed = rolePart("daysPlayed", () => ({ count: 0, rewarded: 0, latest: "" }));

export function tellDaysPlayed(player: Player): void {
  const played = daysPlayed(player);
  if (played.latest !== days().name) played.count++;
  played.latest = days().name;
  player.send(loginDays, [played.count, 0, played.rewarded]);
}

export const FULL_ENERGY = 100;
const spirit = rolePart("spirit", () => ({ energy: 0 }));
export const spiritEnergyOf = (player: Player): number => spirit(player).energy;

/** Kills charge the spirit companion; its transformation takes all. */
export function changeSpiritEnergy(player: Player, by: number): void {
  const part = spirit(player);
  part.energy = Math.max(0, Math.min(FULL_ENERGY, part.energy + by));
  player.send(spiritEnergy, [part.energy, FULL_ENERGY]);
}

onEntry((player) => {
  player.send(loginRewardOnce, [false]);
  changeSpiritEnergy(player, 0);
});

keepsTold((player) => {
  player.send(serverDayPush, [openDay(player)]);
  tellDaysPlayed(player);
});
