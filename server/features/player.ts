import type { BaseTuple } from "../../src/modules/login/messages";
import {
  askEquips,
  askServerDay,
  type ItemRecord,
  serverDay,
  type WornPart,
  wornEquips,
} from "../../src/modules/player/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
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
}));

export function baseTuple(player: Player): BaseTuple {
  const { role } = player;
  const { level, exp, ingot, boundIngot, copper, skillCurrency, ladderHonour, starGlow } = growth(player);
  const serverName = servers.find((server) => server.server_id === role.serverId)?.name ?? "";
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
    serverName,
    starGlow,
    0,
    0,
  ];
}

/** What the role wears, by part of the body. */
export const worn = rolePart("worn", (): Record<number, ItemRecord> => ({}));

answer(askEquips, (player) => {
  const parts = Object.entries(worn(player)).map(([part, record]): WornPart => [Number(part), record]);
  player.send(wornEquips, [parts]);
});

const DAY = 86_400_000;

/** The day of a server's opening is its first. */
answer(askServerDay, (player) => {
  const opened = servers.find((server) => server.server_id === player.role.serverId)?.open_time ?? 0;
  const midnight = new Date(opened * 1000).setHours(0, 0, 0, 0);
  player.send(serverDay, [Math.floor((Date.now() - midnight) / DAY) + 1, 0]);
});
