import { getItemTypeById, getPartById, getStageById, getStarById, qualityDigitOf } from "../common/itemIds";
import type { ComposeRow } from "../config/ComposeCfg";
import type { ItemRecord } from "../player/messages";

/** What recipes say of their materials. Client and server read them alike. */

type Recipe = Pick<ComposeRow, "itemId" | "topClass" | "materials">;

const EQUIPMENT = 5;
export const ELEMENT = 6;
export const BEAST_GEAR = 8;
const LAST_PLAIN_PART = 8;
/** Material ids that end so stand for any plain piece of their quality, star and stage. */
const ANY_PIECE = 990;

export const EQUIPMENT_CLASS = 1;
export const ITEM_CLASS = 4;

/** The parts of the body that the part digits of a material stand for when equipment is composed. */
const PARTS_OF_CODE: Readonly<Record<number, readonly [first: number, last: number]>> = {
  99: [1, 6],
  0: [1, 10],
  77: [7, 8],
  66: [1, 8],
  88: [9, 10],
};

export const topClassOf = (row: Pick<ComposeRow, "topClass">): number => Number(row.topClass[0]);
export const subClassOf = (row: Pick<ComposeRow, "subClass">): number => Number(row.subClass[0]);

/** Spirit tools rise where they are worn. */
export const isSpiritTool = (row: Pick<ComposeRow, "topClass">): boolean =>
  topClassOf(row) >= 5 && topClassOf(row) <= 10;

export const isAnyPiece = (itemId: number): boolean => itemId % 1000 === ANY_PIECE;

const isSameSort = (a: number, b: number): boolean =>
  getItemTypeById(a) === getItemTypeById(b) &&
  qualityDigitOf(a) === qualityDigitOf(b) &&
  getStarById(a) === getStarById(b);

const powerOf = ([, , , detail]: ItemRecord): number => detail?.[6] ?? 0;

/** What is worth least is put in first. */
export const plainestFirst = (records: readonly ItemRecord[]): ItemRecord[] =>
  [...records].sort((a, b) => powerOf(a) - powerOf(b));

/** Whether a piece is one of those that a material of composed equipment stands for. */
export function standsFor(materialId: number, itemId: number): boolean {
  const [first, last] = PARTS_OF_CODE[getPartById(materialId)] ?? [1, 0];
  const part = getPartById(itemId);
  const isSameBase = Math.floor(itemId / 1000) === Math.floor(materialId / 1000);
  return isSameBase && itemId % 10 > 0 && part >= first && part <= last;
}

/** Whether an item can be put in for the main material of a recipe. */
export function isFit(recipe: Recipe, itemId: number): boolean {
  const [id, needed] = recipe.materials[0] ?? [0, 0];
  switch (getItemTypeById(id)) {
    case ELEMENT:
      // One piece of another element turns into the wanted one.
      return isSameSort(id, itemId) && !(needed === 1 && itemId % 10 === recipe.itemId % 10);
    case BEAST_GEAR:
      return isSameSort(id, itemId) && getStageById(id) === getStageById(itemId);
    case EQUIPMENT: {
      if (topClassOf(recipe) === EQUIPMENT_CLASS) return standsFor(id, itemId);
      if (!isAnyPiece(id)) return id === itemId;
      const part = getPartById(itemId);
      const isPlain = part > 0 && part <= LAST_PLAIN_PART;
      return isSameSort(id, itemId) && getStageById(id) === getStageById(itemId) && isPlain;
    }
    default:
      return id === itemId;
  }
}
