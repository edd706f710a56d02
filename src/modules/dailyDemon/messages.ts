/*
 * Defines the four messages of the demon module, a request and a reply each for the figures and
 * for a claim.
 */
import { int, none, reply, request, tuple } from "../../net/message";

/**
 * Read by position in saveData: the labels are mere documentation, so a changed order has to be
 * changed there too.
 */
export type DemonInfo = readonly [
  kills: number,
  bossKills: number,
  claims: number,
  bossClaims: number,
  mostClaims: number,
  mostBossClaims: number,
  eraLevel: number,
];

export const askDemons = request(2100052, none);
export const demons = reply<DemonInfo>(16818348);
/** 0 for minor monsters, 1 for bosses. */
export const claimDemons = request(2138285, tuple(int));
export const demonsClaimed = reply<readonly [code: number]>(16818349);
