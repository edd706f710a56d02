import type { RedPoint } from "../../base/GameEvents";
import { indexBy } from "../../utils/collections/indexes";

/** A copy that can be entered, and swept, a few times a day. */
export interface DailyCopy {
  readonly mapId: number;
  readonly funcId: number;
  readonly sceneType: number;
  /** The privilege that sells more entries. */
  readonly buys: number;
  /** Gives one more entry. */
  readonly ticket?: number;
  readonly rule?: number;
  /** The parameter that lists what each sweep of a day costs. */
  readonly fees?: number;
  readonly redPoint?: RedPoint;
  /** How the tutorial finds its button in the list. */
  readonly guideCompId?: number;
  /** The one whose rewards grow with its difficulty. */
  readonly material?: Material;
}

interface Material {
  readonly name: string;
  /** What it is called once one is in. */
  readonly nameInside: string;
  readonly reward: "mount" | "pet" | "weapon" | "back" | "fashion" | "skyEye" | "tattoo" | "spirit";
  /** The parameter that describes it. */
  readonly description?: number;
}

const DAILY = "DailyDungeonRP";

const material = (
  name: string,
  reward: Material["reward"],
  description?: number,
  nameInside = name,
): { readonly material: Material } => ({ material: { name, nameInside, reward, description } });

const rows: readonly DailyCopy[] = [
  {
    mapId: 2051,
    funcId: 370,
    sceneType: 5,
    buys: 61,
    ticket: 20730005,
    rule: 20008,
    fees: 10311,
    redPoint: "goldDupRP",
    guideCompId: 48,
  },
  {
    mapId: 2061,
    funcId: 371,
    sceneType: 6,
    buys: 62,
    ticket: 20730006,
    rule: 20009,
    fees: 10312,
    redPoint: "zhenqiDupRP",
    guideCompId: 49,
  },
  { mapId: 2391, funcId: 372, sceneType: 35, buys: 96, ticket: 20730011, rule: 20067, redPoint: "xueqingDupRP" },
  {
    mapId: 2071,
    funcId: 25,
    sceneType: 7,
    buys: 64,
    ticket: 20730007,
    rule: 20010,
    fees: 10314,
    redPoint: DAILY,
    ...material("座驾副本", "mount", 10316, "坐骑副本"),
  },
  {
    mapId: 2081,
    funcId: 24,
    sceneType: 8,
    buys: 63,
    ticket: 20730008,
    rule: 20011,
    fees: 10313,
    ...material("灵宠副本", "pet", 10317),
  },
  {
    mapId: 2301,
    funcId: 219,
    sceneType: 25,
    buys: 74,
    rule: 20057,
    fees: 10319,
    redPoint: DAILY,
    ...material("神武副本", "weapon", 10324),
  },
  {
    mapId: 2311,
    funcId: 220,
    sceneType: 26,
    buys: 75,
    rule: 20058,
    fees: 10320,
    redPoint: DAILY,
    ...material("背饰副本", "back", 10325),
  },
  {
    mapId: 2321,
    funcId: 221,
    sceneType: 27,
    buys: 76,
    rule: 20059,
    fees: 10321,
    redPoint: DAILY,
    ...material("时装副本", "fashion", 10326),
  },
  {
    mapId: 2331,
    funcId: 20350,
    sceneType: 28,
    buys: 77,
    rule: 20060,
    fees: 10322,
    redPoint: DAILY,
    ...material("天眼副本", "skyEye", 10327),
  },
  {
    mapId: 2341,
    funcId: 20340,
    sceneType: 29,
    buys: 78,
    rule: 20061,
    fees: 10323,
    redPoint: DAILY,
    ...material("纹身副本", "tattoo", 10328),
  },
  { mapId: 2421, funcId: 223, sceneType: 30, buys: 97, fees: 10322, ...material("通灵副本", "spirit") },
];

/** By map. */
export const dailyCopies: ReadonlyMap<number, DailyCopy> = indexBy(rows, ({ mapId }) => mapId);
