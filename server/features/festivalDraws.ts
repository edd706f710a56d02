import { summed } from "../../src/utils/summed";
import type { Player } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_FEW } from "../game/refusals";
import { give, hasRoom, spend } from "./bag";
import { deed } from "./deeds";
import { LISTED } from "./gains";
import { type Guarantee, pickWith, won } from "./lottery";

type Prize = readonly [itemId: number, count: number, weight: number];
type Items = readonly (readonly [itemId: number, count: number])[];

/** The deeds that the festival's draws count as; rewards for draws know them by their places. */
export const DRAWS = ["festivalEgg", "festivalWish", "festivalGod"] as const;
const counted = new Map(DRAWS.map((name) => [name, deed(name)]));

/** Hears of draws, whatever was drawn. */
export const onFestivalDraw: ((player: Player, times: number) => void)[] = [];

interface Draw {
  readonly kind: (typeof DRAWS)[number];
  readonly row: { readonly cost: Items; readonly bigaward: readonly Prize[]; readonly pool: readonly Prize[] };
  readonly times: number;
  /** How full the player's luck is, and when it brings one of the best. */
  readonly luck?: readonly [now: number, full: number];
}

/** Once, or as many as the buttons offer. */
const OFFERED = [1, 10, 50, 100];

/** Draws for what a draw costs. Without room or tickets nothing happens, and the luck stays as it was. */
export function festivalDraw(
  player: Player,
  { kind, row, times, luck = [0, Number.POSITIVE_INFINITY] }: Draw,
): { readonly code: number; readonly rewards: Items; readonly luck: number } {
  const refused = (code: number) => ({ code, rewards: [], luck: luck[0] });
  if (!OFFERED.includes(times)) return refused(REFUSED);
  const [ticket = 0, price = 0] = row.cost[0] ?? [];
  const prizes = [...row.bigaward, ...row.pool].map(([id, count, weight]) => ({ id, count, weight }));
  const best = row.bigaward.map(([id]) => id);
  const guarantee: Guarantee<(typeof prizes)[number]> = { full: luck[1], isBest: ({ id }) => best.includes(id) };
  const [drawn, after] = pickWith(prizes, times, luck[0], guarantee);
  const rewards = summed(drawn.map(({ id, count }) => [id, count]));
  if (!hasRoom(player, rewards)) return refused(NO_ROOM);
  if (!spend(player, [[ticket, price * times]])) return refused(TOO_FEW);
  give(player, rewards, LISTED);
  won(player, kind, best, rewards);
  counted.get(kind)?.(player, times);
  for (const hear of onFestivalDraw) hear(player, times);
  return { code: 0, rewards, luck: after };
}
