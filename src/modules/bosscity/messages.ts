import { none, reply, request } from "../../net/message";
import type { DropRecord, FightRecord } from "../sixkarmacopy/messages";

export type CityData = readonly [
  /** The bosses of the first city that lie there. */
  locals: readonly (readonly [areaId: number, revives: number])[],
  unused: number,
  drops: readonly DropRecord[],
  fights: readonly FightRecord[],
];
/** How many kills, crystals and dragon crystals still bring something today. */
export type Left = readonly [kills: number, crystals: number, dragonCrystals: number];
export type Limits = readonly [
  openEnergy: number,
  usedOpenEnergy: number,
  gatherEnergy: number,
  left: Left,
  /** 1: there are dragon crystals at this opening. */
  hasCrystals: number,
];
export type GuildPoints = readonly [guildId: string, points: number, name: string, leader: string];

export const askCity = request(2123008, none);
export const city = reply<CityData>(16806657);
export const askGuilds = request(8389204, none);
export const guilds = reply<readonly [rows: readonly GuildPoints[]]>(16806658);
export const askLimits = request(8389205, none);
export const limits = reply<Limits>(16806659);
export const guildPoints = reply<readonly [points: number]>(16806660);
export const leftChanged = reply<readonly [left: Left]>(16806661);
