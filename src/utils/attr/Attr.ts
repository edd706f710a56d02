/*
 * Holds a dense array of numbers for ids 0 to 402 and a map for larger ids. Access to single ids
 * goes through `getAttrValue` and `set`, which choose between the two, while `change` rewrites the
 * array in place, so scaling, rounding, adding whole vectors and `toMsg` leave the larger ids out.
 * `getFightAttr` derives a separate map and leaves the vector as it is.
 */
import { BlendCfg } from "../../modules/config/BlendCfg";
import {
  type AttrPair,
  GROUPS,
  GROWTH,
  MODULE_PERCENT,
  MODULE_PERCENT_OF_ALL,
  MULTIPLIED,
  PERCENT_OF,
  PERCENTS,
  SCHOOLS,
  SPEED,
  WHOLE,
} from "./attributes";
import { convertScore } from "./convertScore";

const SLOTS = 403;
/**
 * Values closer to zero than this are left out by `toMsg` and refused as divisors by `divPer`.
 */
const EPSILON = 0.000001;
const DECIMALS = 100_000;
const DEVELOP_RATIO = 61003;
const LEVELS_PER_GROWTH = 3;

type Maybe<T> = T | null | undefined;

/** One number per attribute id, and the arithmetic that totals them. */
export class Attr {
  private readonly slots = new Float64Array(SLOTS);
  /** Attributes beyond the slots; what is done to the whole vector passes them by. */
  private readonly others = new Map<number, number>();

  /** Later pairs of one id win. */
  static parserConfigAttr(pairs: Maybe<readonly Maybe<AttrPair>[]>): Attr {
    return new Attr().fromMsg((pairs ?? []).filter((pair): pair is AttrPair => !!pair));
  }

  clear(): void {
    this.slots.fill(0);
    this.others.clear();
  }

  getAttrValue(attrType: number): number {
    return (attrType < SLOTS ? this.slots[attrType] : this.others.get(attrType)) ?? 0;
  }

  addAttrValue(type: number, value: number): void {
    this.set(type, this.getAttrValue(type) + value);
  }

  addAttr(attr: Maybe<Attr>): void {
    this.addAttrFix(attr, 1);
  }

  addRideAttr(attr: Maybe<Attr>, isSpeed: boolean): void {
    // The old speed is kept aside and put back after the sum: 300 + 5 ends as 300 unless `isSpeed`
    // is set.
    const speed = this.getAttrValue(SPEED);
    this.addAttr(attr);
    if (!isSpeed) this.set(SPEED, speed);
  }

  addAttrFix(attr: Maybe<Attr>, fix: number): void {
    if (attr) this.change((value, i) => value + attr.getAttrValue(i) * fix);
  }

  addAttrPer(attr: Maybe<Attr>): void {
    if (attr) for (const id of PERCENTS) this.addAttrValue(id, attr.getAttrValue(id));
  }

  getAttrDevelopRatio(): number {
    // Without the parameter the ratio is 0, and `addRatioAttr` adds nothing.
    return BlendCfg.instance.getIntParam(DEVELOP_RATIO)?.[0] ?? 0;
  }

  /** What a level that is under way already gives: a share of what the next one has more. Nothing at the top level. */
  addRatioAttr(attr: Maybe<Attr>, nextAttr: Maybe<Attr>, count: number, maxCount: number): void {
    if (!attr || !nextAttr || maxCount === 0) return;
    const ratio = this.getAttrDevelopRatio();
    this.change((value, i) => {
      const current = attr.getAttrValue(i);
      const next = nextAttr.getAttrValue(i);
      // The ratio is in ten-thousandths: from 100 to 200 at ratio 5000 with 3 of 10 done, 100 ×
      // 5000 × 3 / 10 / 10,000 adds 15. An attribute that falls or stays gets nothing.
      return next > 0 && next > current ? value + ((next - current) * ratio * count) / maxCount / 10_000 : value;
    });
  }

  basePerAddition(attr: Maybe<Attr>, basePer: Maybe<Attr>): void {
    if (!attr || !basePer) return;
    for (const [base, percent] of PERCENT_OF) {
      this.addAttrValue(base, attr.getAttrValue(base) * basePer.getAttrValue(percent));
    }
  }

  petPerAddition(attr: Maybe<Attr>, basePer: Maybe<Attr>, modulePer: Maybe<Attr>): void {
    if (!attr || !basePer || !modulePer) return;
    const ofAll = modulePer.getAttrValue(MODULE_PERCENT_OF_ALL);
    for (const [base, percent] of PERCENT_OF) {
      // The three percentages are summed before multiplying: 100 × (0.25 + 0.5 + 0.25) adds 100.
      const bonus = modulePer.getAttrValue(MODULE_PERCENT + base) + basePer.getAttrValue(percent) + ofAll;
      this.addAttrValue(base, attr.getAttrValue(base) * bonus);
    }
  }

  multiPer(per: number): void {
    this.change((value) => value * per);
  }

  divPer(per: number): void {
    if (Math.abs(per) >= EPSILON) this.change((value) => value / per);
  }

  /** Five decimals at most; amounts become whole numbers. */
  round(): this {
    this.change((value) => Math.round(value * DECIMALS) / DECIMALS);
    for (const id of WHOLE) this.set(id, Math.round(this.getAttrValue(id)));
    return this;
  }

  toMsg(): AttrPair[] {
    // The index is the id, so the pairs come out in ascending order.
    return Array.from(this.slots, (value, i): AttrPair => [i, value]).filter(([, value]) => Math.abs(value) >= EPSILON);
  }

  /** Sets, over what is there. */
  fromMsg(list: readonly AttrPair[]): this {
    for (const [id, value] of list) this.set(id, value);
    return this;
  }

  /** The attributes as a role of a level fights with them. */
  getFightAttr(level: number): Map<number, number> {
    // Reads the untouched vector while the steps below write to `result`, so a bonus works on the
    // original value.
    const own = (id: number): number => this.getAttrValue(id);
    const result = new Map(Array.from(this.slots, (value, i) => [i, value]));
    for (const [id, value] of [...this.others].sort(([a], [b]) => a - b)) result.set(id, value);
    // Rounded, not floored: level 4 gives 1 step and level 5 gives 2.
    const growths = Math.round(level / LEVELS_PER_GROWTH);
    for (const [base, percent, growth] of GROWTH) {
      result.set(base, own(base) + own(base) * own(percent) + own(growth) * growths);
    }
    for (const [base, multiplier] of MULTIPLIED) result.set(base, own(base) * (1 + own(multiplier)));
    for (const [multiplier, first, last] of GROUPS) {
      if (own(multiplier) <= 0) continue;
      for (let id = first; id <= last; id++) if (own(id) > 0) result.set(id, own(id) * (1 + own(multiplier)));
    }
    for (const [id, general, percent] of SCHOOLS) {
      // Read from `result` and not through `own`, because attack and defence must already include
      // their growth; this loop has to run after that one. With attack raised from 100 to 120, 50
      // in id 200 and 0.2 in 258 give 170 × 1.2 = 204.
      const contained = result.get(general) ?? 0;
      if (contained > 0) result.set(id, (own(id) + contained) * (1 + own(percent)));
    }
    return result;
  }

  convertFight(): number {
    return convertScore(this);
  }

  private set(id: number, value: number): void {
    if (id < SLOTS) this.slots[id] = value;
    else this.others.set(id, value);
  }

  /**
   * A slot is read before it is written, so a vector can also be added to itself.
   */
  private change(to: (value: number, slot: number) => number): void {
    for (let i = 0; i < SLOTS; i++) this.slots[i] = to(this.slots[i] ?? 0, i);
  }
}

/**
 * Works detached from the class because it names `Attr` and doesn't use `this`.
 */
export const { parserConfigAttr } = Attr;
