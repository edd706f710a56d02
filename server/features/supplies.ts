import { supply, supplyShare } from "../../content/plan/economy";
import type { RowOf } from "../../content/table";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { type Player, rolePart } from "../game/Player";
import { veteran } from "../game/veteran";
import { onAttributes } from "./attributes";
import { give } from "./bag";
import { isFunctionOpen } from "./functions";
import { gateGifts, onGate, passedGates } from "./gates";

type Item = readonly [itemId: number, count: number];
type Supply = RowOf<"gate_supply">;

const SILENT = 0;

/** By system and item: for how many steps the role has got it, and at which gate the last time. */
const supplied = rolePart("supplies", (): Record<string, { steps: number; gate: number }> => ({}));
const keyOf = ({ funcId, itemId }: Supply): string => `${funcId}_${itemId}`;

/** For how many steps the role has got the price so far. */
export const suppliedSteps = (player: Player): [key: string, steps: number][] =>
  Object.entries(supplied(player)).map(([key, { steps }]) => [key, steps]);

/** The price of the next steps, from now on counted as given. */
function next(player: Player, row: Supply, count: number, gate: number): Item {
  const part = supplied(player);
  const from = part[keyOf(row)]?.steps ?? 0;
  part[keyOf(row)] = { steps: from + count, gate };
  return [row.itemId, row.steps.slice(from, from + count).reduce((sum, cost) => sum + cost, 0)];
}

/** Whoever finds a system open finds what its first steps cost. */
function welcome(player: Player): void {
  const opened = DataCfg.rows("gate_supply").filter(
    (row) => !supplied(player)[keyOf(row)] && isFunctionOpen(player, row.funcId),
  );
  const items = opened.map((row) => next(player, row, supply.firstSteps, passedGates(player)));
  if (items.length > 0) give(player, items, SILENT);
}
onAttributes.push(welcome);
onGate.push(welcome);
veteran(welcome);

/** What a gate brings for the systems of a role: those that have waited longest come first, and get all that they missed. */
gateGifts.push((player, gate) => {
  const due = DataCfg.rows("gate_supply").flatMap((row) => {
    const last = supplied(player)[keyOf(row)];
    const steps = last ? Math.floor((gate - last.gate) / supply.gatesPerStep) : 0;
    return steps > 0 && last && last.steps < row.steps.length ? [{ row, steps, since: last.gate }] : [];
  });
  return due
    .sort((a, b) => a.since - b.since)
    .slice(0, Math.max(supply.systemsPerGate, Math.ceil(due.length * supplyShare)))
    .map(({ row, steps }) => next(player, row, steps, gate));
});
