import { itemIcon } from "../pictures/items";
import type { Content } from "../table";
import { priceOf } from "./economy";
import type { FunctionId } from "./openings";

export interface Material {
  readonly id: number;
  readonly name: string;
  readonly icon: Parameters<typeof itemIcon>[0];
  /** It is drawn for itself, under its own number. */
  readonly isUnique?: boolean;
  readonly desc: string;
  /** The systems that eat it: by function, what their steps cost one after the other. Gates bring it for them. */
  readonly eatenBy?: { readonly [Id in FunctionId]?: readonly number[] };
  /** Where its tip leads to: to the first system that eats it, if nothing is said. */
  readonly leadsTo?: FunctionId;
  /** Where the shop's price isn't the usual one of its quality. Null: the shop doesn't have it. */
  readonly ware?: Partial<ReturnType<typeof priceOf>> | null;
  readonly getWays?: readonly number[];
}

const FROM_GATES = 1;
const FROM_EVENTS = 500;
const STACK = 9999;
const DAILY = 1;
const GEM = 4;

export const qualityOf = (itemId: number): number => Math.floor(itemId / 10_000) % 10;

/**
 * Items that systems eat, with all ways to them: from the gates, as many as the systems need, and from the shop.
 * A feature puts them among its rows: `...materials([{ id: 11140001, name: "御兽草", eatenBy: { 45: costs }, ... }])`.
 */
export const materials = (list: readonly Material[]) =>
  ({
    item_material: list.map(
      ({ id, name, icon, isUnique, desc, ware, eatenBy = {}, leadsTo, getWays = [FROM_GATES, FROM_EVENTS] }) => ({
        id,
        name,
        desc,
        stack: STACK,
        icon: isUnique ? `${id}` : itemIcon(icon),
        quality: qualityOf(id),
        getWays,
        mallId: ware === null ? 0 : id,
        funcId: leadsTo ?? Number(Object.keys(eatenBy)[0] ?? 0),
      }),
    ),
    mall: list.flatMap(({ id, ware }) => (ware === null ? [] : [sold(id, ware)])),
    gate_supply: list.flatMap(({ id, eatenBy = {} }) =>
      Object.entries(eatenBy).map(([funcId, steps]) => ({ funcId: Number(funcId), itemId: id, steps })),
    ),
  }) satisfies Content;

/** The tabs of the shop. */
export const shopTab = { limited: 0, materials: 1, looks: 2, gems: 3 } as const;

/** A ware of the shop; it has the id of the item that it sells. */
export function sold(itemId: number, own: Material["ware"] = {}) {
  const { price, daily = 0, isLook = false } = { ...priceOf(qualityOf(itemId)), ...own };
  const rest = daily > 0 ? shopTab.limited : shopTab.materials;
  const child = Math.floor(itemId / 10_000_000) === GEM ? shopTab.gems : isLook ? shopTab.looks : rest;
  return { id: itemId, itemId, count: 1, type: 0, child, price, limit: daily > 0 ? [DAILY, daily] : [0, 0] };
}
