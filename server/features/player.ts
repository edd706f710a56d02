import type { BaseTuple } from "../../src/modules/login/messages";
import { type Player, rolePart } from "../game/Player";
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
