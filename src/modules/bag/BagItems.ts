import { GlobalData } from "../../base/GlobalData";
import {
  getItemSubTypeById,
  getItemTypeById,
  getPartById,
  getSixItemClassById,
  getSixItemTypeById,
  getStageById,
  getStarById,
} from "../common/itemIds";
import { getBagIdById, getItemQualityById } from "../common/items";
import type { ItemRecord } from "../player/messages";

const FIRST_BAGS = [0, 1, 2, 3];
const ELEMENTS = 10;
const SIX_SECTS = 11;
const ANY = -1;

type Uids = readonly number[];

const isAny = (wanted: number, value: number): boolean => wanted === ANY || wanted === value;

/** What lies in the player's bags, as the server tells it, and what others pick from it. */
export class BagItems {
  /** True when the bags that the game can't do without have come. */
  bagInited = false;
  /** By bag, then by unique id, in the order in which they came. */
  protected readonly _bagIdToUidItems = new Map<number, Map<number, ItemRecord>>();

  /** Takes a bag's whole content. */
  addItemsByBagId(bagId: number, records: readonly ItemRecord[]): void {
    this._bagIdToUidItems.set(bagId, new Map(records.map((record) => [record[2], record])));
    if (!FIRST_BAGS.every((id) => this._bagIdToUidItems.has(id))) return;
    this.bagInited = true;
    GlobalData.dispatcher.event("BAG_DATA_GOT");
  }

  /** Stores a record with its new total, or takes it out at 0. Answers what was there before. */
  changeItem(bagId: number, record: ItemRecord): ItemRecord | null {
    const bag = this._bagIdToUidItems.get(bagId) ?? new Map<number, ItemRecord>();
    this._bagIdToUidItems.set(bagId, bag);
    const [, count, uid] = record;
    const before = bag.get(uid) ?? null;
    if (count > 0) bag.set(uid, record);
    else bag.delete(uid);
    return before;
  }

  /** Null until the bag has come. */
  getItemsByBagId(bagId: number): ItemRecord[] | null {
    const bag = this._bagIdToUidItems.get(bagId);
    return bag ? [...bag.values()] : null;
  }

  getItemByBagIdUid(bagId: number, uid: number): ItemRecord | null {
    return this._bagIdToUidItems.get(bagId)?.get(uid) ?? null;
  }

  /** What he can use: things that still wait in a warehouse don't count. */
  getItemCountById(itemId: number): number {
    const records = this.getItemsByBagId(getBagIdById(itemId)) ?? [];
    return records.reduce((sum, [id, count]) => (id === itemId ? sum + count : sum), 0);
  }

  getItemsById(itemId: number): ItemRecord[] {
    return [...this._bagIdToUidItems.values()].flatMap((bag) => [...bag.values()].filter(([id]) => id === itemId));
  }

  hasItemByID(itemId: number, count: number): boolean {
    return this.getItemCountById(itemId) >= count;
  }

  /** Equipment of one kind; parts from the bound on don't count. */
  getItemsByStar(
    bagId: number,
    quality: number,
    star: number,
    stage: number,
    except: Uids = [],
    partBound = 9,
  ): ItemRecord[] {
    return this.pick(
      bagId,
      except,
      (id) =>
        getItemQualityById(id) === quality &&
        getStarById(id) === star &&
        getStageById(id) === stage &&
        getPartById(id) > 0 &&
        getPartById(id) < partBound,
    );
  }

  getBeastItemsBy(bagId: number, stage: number, quality: number, star: number, except: Uids = []): ItemRecord[] {
    return this.pick(
      bagId,
      except,
      (id) => getStageById(id) === stage && getItemQualityById(id) === quality && getStarById(id) === star,
    );
  }

  /** Five-element items that are not of the kind. */
  getFivewalkItemsBy(quality: number, star: number, except: Uids = [], kind = ANY): ItemRecord[] {
    return this.pick(
      ELEMENTS,
      except,
      (id) => getItemQualityById(id) === quality && getStarById(id) === star && id % 10 !== kind,
    );
  }

  getSixItemsBy(quality = ANY, star = ANY, showClass = ANY, kind = ANY): ItemRecord[] {
    return this.pick(
      SIX_SECTS,
      [],
      (id) =>
        isAny(quality, getItemQualityById(id)) &&
        isAny(star, getStarById(id)) &&
        isAny(showClass, getSixItemClassById(id)) &&
        isAny(kind, getSixItemTypeById(id)),
    );
  }

  /** An id for each unit, without those that are reserved. Whole records are taken until there are enough. */
  getSixItemsById(
    quality: number,
    star: number,
    showClass: number,
    reserved: readonly [itemId: number, count: number] | null,
    count: number,
  ): number[] {
    const units: number[] = [];
    for (const [id, held] of this.getSixItemsBy(quality, star, showClass)) {
      const free = held - (reserved?.[0] === id ? reserved[1] : 0);
      for (let i = 0; i < free; i++) units.push(id);
      if (units.length >= count) break;
    }
    return units;
  }

  getItemsByType(type: number, subType: number, bagId = 0, star = ANY, stage = ANY, except: Uids = []): ItemRecord[] {
    return this.pick(
      bagId,
      except,
      (id) =>
        getItemTypeById(id) === type &&
        getItemSubTypeById(id) === subType &&
        isAny(star, getStarById(id)) &&
        isAny(stage, getStageById(id)),
    );
  }

  private pick(bagId: number, except: Uids, fits: (itemId: number) => boolean): ItemRecord[] {
    return (this.getItemsByBagId(bagId) ?? []).filter(([id, , uid]) => !except.includes(uid) && fits(id));
  }
}
