import { INGOT } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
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
  const today = new Date(clock.now()).setHours(0, 0, 0, 0);
  const part = spent(player);
  const latest = part.days.at(-1);
  if (latest?.[0] === today) latest[1] += ingots;
  else part.days = [...part.days.filter(([begun]) => begun > today - KEPT_DAYS * DAY_MS), [today, ingots]];
  spentIngots(player, ingots);
});

/** Ingots spent since a midnight. */
export const spentSince = (player: Player, midnight: number): number =>
  spent(player).days.reduce((sum, [begun, ingots]) => (begun >= midnight ? sum + ingots : sum), 0);
