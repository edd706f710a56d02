import { INGOT } from "../../src/modules/player/currencies";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { deed } from "./deeds";
import { onSpent } from "./purse";

const DAY_MS = 86_400_000;
/** No event counts longer than this. */
const KEPT_DAYS = 60;

/** The ingots that a role has spent on each of the last days, by the moment at which the day began. */
const spent = rolePart("spending", () => ({ days: [] as [begun: number, ingots: number][] }));
const spentIngots = deed("spend");

onSpent.push((player, costs) => {
  const ingots = costs.reduce((sum, [currency, amount]) => (currency === INGOT ? sum + amount : sum), 0);
  if (ingots <= 0) return;
  const today = days().begin;
  const part = spent(player);
  const latest = part.days.at(-1);
  if (latest?.[0] === today) latest[1] += ingots;
  else part.days = [...part.days.filter(([begun]) => begun > today - KEPT_DAYS * DAY_MS), [today, ingots]];
  spentIngots(player, ingots);
});

/** Ingots spent between two midnights. */
export const spentSince = (player: Player, since: number, until = Number.POSITIVE_INFINITY): number =>
  spent(player).days.reduce((sum, [begun, ingots]) => (begun >= since && begun < until ? sum + ingots : sum), 0);
