import { DEMON_TICKET, MOST_TICKETS, SNATCH_TICKET } from "../../src/modules/jiumen_zhenyao/demons";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { countOf, give } from "./bag";
import { clans } from "./faction";

const EACH_MS = 10 * 60_000;
const [SILENT, WELCOME] = [1, 10];

/** Since when the next ticket of each kind is on its way. */
const kept = rolePart("clanTickets", () => ({ since: {} as Record<number, number> }));

/** Members of a clan have a ticket of each kind in ten minutes, as many as they can hold. Answers when the next one comes. */
export function ripenTickets(player: Player): number {
  if (!clans.of(player)) return 0;
  const { since } = kept(player);
  const now = clock.now();
  for (const id of [DEMON_TICKET, SNATCH_TICKET]) {
    const room = Math.max(0, MOST_TICKETS - countOf(player, id));
    const start = since[id] ?? now - WELCOME * EACH_MS;
    const ripe = Math.floor((now - start) / EACH_MS);
    const count = Math.min(room, ripe);
    if (count > 0) give(player, [[id, count]], SILENT);
    since[id] = count < room ? start + ripe * EACH_MS : now;
  }
  return countOf(player, SNATCH_TICKET) < MOST_TICKETS ? (since[SNATCH_TICKET] ?? now) + EACH_MS : 0;
}
