/*
 * Answers price and purchase-count questions about the levels of a discount series, and finds rows
 * of a second table by type. Each series query filters the rows by type anew and then looks for a
 * level by id. Neighbouring levels are the entries beside it in table order, so the order of rows
 * decides which level comes next.
 */
import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type Level = RowOf<"discount_gift">;
type Prices = readonly [full: number, sale: number, discount: number];

const WHOLE = 10;

/** The bundles that become cheaper with each level of a series. */
export class DiscountGiftCfg {
  static get instance(): DiscountGiftCfg {
    return accessor(DiscountGiftCfg);
  }

  getName(type: number): string {
    return this.levelsOf(type)[0]?.name ?? "";
  }

  getGifts(type: number, id: number): Level["gifts"] {
    return this.levelOf(type, id)?.gifts ?? [];
  }

  /** The discounts of all levels. */
  getZhekou(type: number): readonly number[] {
    return this.levelsOf(type).map(({ discount }) => discount);
  }

  /** With how many purchases each level begins, without the first. */
  getZhekouQujian(type: number): readonly number[] {
    // With lastCount values 5, 10 and 20 this gives 5 and 10, where the second and third levels
    // begin.
    return this.levelsOf(type)
      .slice(0, -1)
      .map(({ lastCount }) => lastCount);
  }

  getThisMaxBuyNum(type: number, id: number): number {
    return this.levelOf(type, id)?.lastCount ?? 0;
  }

  getTypeMaxBuyNum(type: number): number {
    // The leading 0 keeps a type without levels from giving -Infinity.
    return Math.max(0, ...this.levelsOf(type).map(({ lastCount }) => lastCount));
  }

  getOriAndRealPrice(type: number, id: number): Prices | readonly [] {
    const level = this.levelOf(type, id);
    if (!level) return [];
    // The discount counts tenths: price 200 at discount 7 gives 1400 / 10 = 140.
    return [level.price, Math.round((level.price * level.discount) / WHOLE), level.discount];
  }

  getNextOriAndRealPrice(type: number, id: number): Prices | readonly [] {
    const next = this.nextOf(type, id);
    return next ? this.getOriAndRealPrice(type, next.id) : [];
  }

  getNextMaxCanBuy(type: number, id: number): number {
    return this.nextOf(type, id)?.lastCount ?? -1;
  }

  /** How many were bought when the level began. */
  getIndexBuyNum(type: number, id: number): number {
    const levels = this.levelsOf(type);
    // The first level asks for entry -1, which an array does not have, so it begins at 0.
    return levels[levels.findIndex((level) => level.id === id) - 1]?.lastCount ?? 0;
  }

  levelsOf(type: number): readonly Level[] {
    return DataCfg.rows("discount_gift").filter((row) => row.type === type);
  }

  private levelOf(type: number, id: number): Level | undefined {
    return this.levelsOf(type).find((row) => row.id === id);
  }

  private nextOf(type: number, id: number): Level | undefined {
    const levels = this.levelsOf(type);
    // Undefined after the last level; an id that is not found has index -1 and so leads to the
    // first level.
    return levels[levels.findIndex((level) => level.id === id) + 1];
  }
}

/** What is offered to who has raised a system. */
export class DiscountGiftKfCfg {
  static get instance(): DiscountGiftKfCfg {
    return accessor(DiscountGiftKfCfg);
  }

  getGiftGameByType(type: number): RowOf<"discount_gift_kf"> | undefined {
    return DataCfg.rows("discount_gift_kf").find((row) => row.type === type);
  }
}
