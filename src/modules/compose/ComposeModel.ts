import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { BornModel } from "../born/BornModel";
import { getPropCountById } from "../common/costs";
import { getItemTypeById, getPartById } from "../common/itemIds";
import { getBagIdById } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import type { ComposeRow } from "../config/ComposeCfg";
import { DataCfg } from "../config/DataCfg";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ELEMENT, isFit, isSpiritTool, plainestFirst, standsFor, subClassOf, topClassOf } from "./recipes";

type Material = readonly [itemId: number, count: number];
/** By top class, then by sub class, what the player can make now. Empty classes have no entry. */
export type RedData = Readonly<Record<number, Readonly<Record<number, readonly number[]>>>>;

/** The first and last top class of what each red point tells. */
const POINTS = [
  ["forgeEquipRP", 11, 20],
  ["redEquipComposeRP", 5, 10],
  ["forgeGreatBeastRP", 50, 51],
  ["fivewalkEquipRP", 52, 54],
] as const;

/** What can be made of what the player has, and what the server said last. */
export class ComposeModel {
  static get instance(): ComposeModel {
    return ModulesUtil.getInstance(ComposeModel);
  }

  /** The item that was made last. */
  ComposeId = 0;
  /** What lies in the five pits of composed equipment. */
  currEquipId: (ItemRecord | null)[] = [];
  /** The pit that is being filled. */
  currEquipPic = 0;
  _redData: RedData = {};
  private _composeReply = 0;
  private _resolveReply = 0;

  get ComposeReply(): number {
    return this._composeReply;
  }

  set ComposeReply(code: number) {
    this._composeReply = code;
    GlobalData.dispatcher.event("COMPOSE_REPLY");
  }

  get ResolveReply(): number {
    return this._resolveReply;
  }

  set ResolveReply(code: number) {
    this._resolveReply = code;
    GlobalData.dispatcher.event("RESOLVE_REPLY");
  }

  setNum(itemId: number): number {
    return BagModel.instance.getItemCountById(itemId);
  }

  /** Pieces for a material that stands for several parts of the body; kind 0 leaves out those in the pits. */
  getEquip(row: ComposeRow | Material, kind = 0): ItemRecord[] {
    const id = kind === 0 ? ((row as ComposeRow).materials[0]?.[0] ?? 0) : (row as Material)[0];
    const pieces = (BagModel.instance.getItemsByBagId(getBagIdById(id)) ?? [])
      .filter(([itemId, count]) => count > 0 && standsFor(id, itemId))
      .sort(([a], [b]) => a - b);
    return kind === 0 ? pieces.filter((record) => !this.currEquipId.includes(record)) : pieces;
  }

  /** All of the bag that can be put in for the main material of a recipe, the plainest first. */
  candidatesFor(row: ComposeRow): ItemRecord[] {
    const bagId = getBagIdById(row.materials[0]?.[0] ?? 0);
    return plainestFirst((BagModel.instance.getItemsByBagId(bagId) ?? []).filter(([id]) => isFit(row, id)));
  }

  canMake(row: ComposeRow): boolean {
    return this.canMakeWith(row, (recipe) => sum(this.candidatesFor(recipe)));
  }

  setDotDic(): void {
    const redData: Record<number, Record<number, number[]>> = {};
    // Many recipes share their main material.
    const counted = new Map<number, number>();
    const held = (row: ComposeRow): number => {
      const id = row.materials[0]?.[0] ?? 0;
      if (getItemTypeById(id) === ELEMENT) return sum(this.candidatesFor(row));
      const count = counted.get(id) ?? sum(this.candidatesFor(row));
      counted.set(id, count);
      return count;
    };
    for (const row of DataCfg.rows("compose")) {
      if (this.canMakeWith(row, held)) ((redData[topClassOf(row)] ??= {})[subClassOf(row)] ??= []).push(row.id);
    }
    this._redData = redData;
    const lit = Object.keys(redData).map(Number);
    for (const [name, first, last] of POINTS) {
      RedPointCtrl.instance.setRPProperty(
        name,
        lit.some((top) => top >= first && top <= last),
      );
    }
  }

  private canMakeWith(row: ComposeRow, held: (row: ComposeRow) => number): boolean {
    const [main] = row.materials;
    if (!main || row.rebirth > BornModel.instance.lv) return false;
    const hasMain = isSpiritTool(row) ? isWorn(main[0]) : held(row) >= main[1];
    return hasMain && row.extras.every(([id, count]) => getPropCountById(id) >= count);
  }

  // Lists of flags, one for each group of classes.
}

const sum = (records: readonly ItemRecord[]): number => records.reduce((total, [, count]) => total + count, 0);

/** Whether the player wears this very item. */
export const isWorn = (itemId: number): boolean =>
  PlayerModel.instance.getEquipByPart(getPartById(itemId))?.[0] === itemId;
