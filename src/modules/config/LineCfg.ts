import type { RowOf } from "../../../content/table";
import { groupBy, indexBy, nestBy } from "../../utils/collections/indexes";
import { getSkillPureIdById } from "../common/itemIds";
import { accessorOf } from "./accessor";
import { BlendCfg } from "./BlendCfg";
import { DataCfg } from "./DataCfg";
import { IllusionCfg } from "./IllusionCfg";

export type LineLevel = RowOf<"line_level">;
export type LineSoul = RowOf<"line_soul">;

const FASHION_ATTRS = 22012;
const BEAD_ATTRS = 22014;

const idsOf = (rows: readonly { readonly attrs: LineLevel["attrs"] }[]): number[] => [
  ...new Set(rows.flatMap(({ attrs }) => attrs.map(([id]) => id))),
];

/** The tables of one growth line: its levels with their skills, its looks and its souls. */
export class LineCfg extends IllusionCfg {
  /** The classes of the line's skills, in the order in which they are learnt. */
  readonly skillIds: readonly number[];
  readonly fuhunAttrIndices: readonly number[];
  private readonly stills: ReadonlyMap<number, number>;
  private readonly steps: ReadonlyMap<number, LineLevel>;
  private readonly lessons: readonly LineLevel[];
  private readonly souls: ReadonlyMap<number, ReadonlyMap<number, LineSoul>>;

  constructor(line: string, lookAttrs: number | null = null) {
    const isOwn = (row: { readonly line: string }): boolean => row.line === line;
    const looks = DataCfg.rows("line_look").filter(isOwn);
    super(looks, (lookAttrs && BlendCfg.instance.getIntParam(lookAttrs)) || idsOf(looks));
    this.stills = new Map(looks.map(({ id, modelId }) => [id, modelId]));
    const levels = DataCfg.rows("line_level").filter(isOwn);
    this.steps = indexBy(levels, ({ level }) => level);
    this.lessons = levels.filter(({ skill }) => skill.length > 0);
    this.skillIds = [...groupBy(this.lessons, ({ skill: [id = 0] }) => getSkillPureIdById(id)).keys()];
    const souls = DataCfg.rows("line_soul").filter(isOwn);
    this.fuhunAttrIndices = idsOf(souls);
    this.souls = nestBy(
      souls,
      ({ type }) => type,
      ({ level }) => level,
    );
  }

  /** The model that stands for a look in windows; 0 for the look itself. */
  stillOf(showId: number): number {
    return this.stills.get(showId) ?? 0;
  }

  getShengjiCfgByLv(level: number): LineLevel | null {
    return this.steps.get(level) ?? null;
  }

  /** The next level that teaches or raises a skill. */
  getShengjiSkillCfgByLev(level: number): LineLevel | null {
    return this.lessons.find((row) => row.level > level) ?? null;
  }

  /** The level that teaches a skill. */
  lessonOf(skillClass: number): number {
    return this.lessons.find(({ skill: [id = 0] }) => getSkillPureIdById(id) === skillClass)?.level ?? 0;
  }

  /** What the levels have taught so far: the highest level of each skill. */
  skillsAt(level: number): (readonly [skillId: number, level: number])[] {
    const learnt = this.lessons
      .filter((row) => row.level <= level)
      .map(({ skill: [id = 0, rank = 0] }) => [id, rank] as const);
    return [...indexBy(learnt, ([id]) => getSkillPureIdById(id)).values()];
  }

  getFuhunCfgByTypeAndLev(type: number, level: number): LineSoul | null {
    return this.souls.get(type)?.get(level) ?? null;
  }

  /** How far a soul can rise before the player has to. */
  getMaxFuhunLvByTypeAndLev(type: number, level: number, playerLevel: number): number {
    let highest = level;
    while (
      this.getFuhunCfgByTypeAndLev(type, highest + 1) &&
      (this.getFuhunCfgByTypeAndLev(type, highest)?.needLevel ?? 0) <= playerLevel
    )
      highest++;
    return highest;
  }
}

const cfgOf = (line: string, lookAttrs: number | null = null) =>
  accessorOf(
    class extends LineCfg {
      constructor() {
        super(line, lookAttrs);
      }
    },
  );

export const ImmortalsCfg = cfgOf("immortals");
export const WingCfg = cfgOf("wing");
export const TianZhuCfg = cfgOf("tianZhu", BEAD_ATTRS);
export const FashionCfg = cfgOf("fashion", FASHION_ATTRS);
