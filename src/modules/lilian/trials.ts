import { indexBy } from "../../utils/collections/indexes";
import { COPPER, SKILL_CURRENCY, STAR_GLOW } from "../player/currencies";

/** Who waits in a trial has a larger model for its page, so many ids behind that of the world. */
export const SHOWN = 500;

/** What sets the trials apart, beside what all daily copies say of themselves. */
export interface Trial {
  readonly mapId: number;
  readonly title: string;
  /** What one fights for. */
  readonly currency: number;
  /** The parameters that name who waits there, and what there is to win. */
  readonly showcase: number;
  readonly awards: number;
  readonly offer: number;
  readonly advert: string;
  /** How the halo knows it. */
  readonly joins: number;
  /** What is said of a row of successes while one fights. */
  readonly goesOn: (step: number) => string;
}

const rows: readonly Trial[] = [
  {
    mapId: 2051,
    title: "聚宝试炼",
    currency: COPPER,
    showcase: 64002,
    awards: 64004,
    offer: 198102,
    advert: "lilian/img_lilian_guanggaoci1.png",
    joins: 5,
    goesOn: (step) => (step > 0 ? `再抓${step}只，金蟾现身` : "金蟾现身，打它掉钱！"),
  },
  {
    mapId: 2061,
    title: "八门遁甲",
    currency: SKILL_CURRENCY,
    showcase: 64005,
    awards: 64007,
    offer: 198103,
    advert: "lilian/img_lilian_guanggaoci2.png",
    joins: 371,
    goesOn: (step) => (step > 0 ? `连破${step}门` : "门将关闭，速破守灵！"),
  },
  {
    mapId: 2391,
    title: "陵脉探魂",
    currency: STAR_GLOW,
    showcase: 64006,
    awards: 64008,
    offer: 198104,
    advert: "lilian/img_lilian_guanggaoci3.png",
    joins: 35,
    goesOn: (step) => `血魄第${step}重`,
  },
];

/** By map. */
export const trials: ReadonlyMap<number, Trial> = indexBy(rows, ({ mapId }) => mapId);
