/*
 * Serves the estate's tables, one class for each area such as furnaces, lessons or decorations.
 * Single rows come from DataCfg by one or two keys. Lists by level, tab or type come from
 * groupings made once with the instance. Decorations and handbook entries have rows for several
 * levels, so their groupings hold only those of level 0, and a caller takes an id from there
 * before asking for a certain level.
 */
import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { getSkillPureIdById } from "../common/itemIds";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** The levels of the estate and of what it produces. */
export class XianfuCfg {
  static get instance(): XianfuCfg {
    return accessor(XianfuCfg);
  }

  /**
   * A level has several rows, one for each building.
   */
  private readonly byLevel = groupBy(DataCfg.rows("xianfu"), ({ level }) => level);
  /** The spirit animal that comes with a level. */
  readonly PetOpenLv: ReadonlyMap<number, number> = new Map(
    DataCfg.rows("xianfu_animal").map(({ level, id }) => [level, id]),
  );

  getCfgByLv(level: number): readonly RowOf<"xianfu">[] | undefined {
    return this.byLevel.get(level);
  }

  getCfgByBuildIdAndLv(building: number, level: number): RowOf<"xianfu"> | null {
    // The table's keys run level first, then building, the reverse of this method's parameters.
    return DataCfg.getCfgByKeys("xianfu", level, building);
  }
}

/** The furnaces. */
export class XianfuBuildCfg {
  static get instance(): XianfuBuildCfg {
    return accessor(XianfuBuildCfg);
  }

  getCfgByIdAndLv(type: number, level: number): RowOf<"xianfu_build"> | null {
    return DataCfg.getCfgByKeys("xianfu_build", type, level);
  }

  /** The level of the furnace that can make the product at this place of its list; 0 when none can. */
  getOpenLvByTypeAndIndex(type: number, index: number): number {
    // Takes the first match in table order, which is the lowest level only as long as a type's
    // rows ascend. For index 2 the list must hold at least three products.
    const row = DataCfg.rows("xianfu_build").find((each) => each.type === type && index < each.products.length);
    return row?.level ?? 0;
  }
}

type Lesson = RowOf<"xianfu_skill">;

/** What the estate teaches. */
export class XianfuSkillCfg {
  static get instance(): XianfuSkillCfg {
    return accessor(XianfuSkillCfg);
  }

  /**
   * A copy is sorted, so the shared rows keep their order. firstLv and getNextSkillCfgByLv depend
   * on ascending levels.
   */
  private readonly lessons = [...DataCfg.rows("xianfu_skill")].sort((a, b) => a.level - b.level);
  readonly firstLv: number = this.lessons[0]?.level ?? 0;
  /**
   * Skills of different levels can share a pure id; the Set keeps it once, at its first place in
   * the table.
   */
  readonly pureIds: readonly number[] = [
    ...new Set(DataCfg.rows("xianfu_skill").map(({ skillId }) => getSkillPureIdById(skillId))),
  ];

  getCfgBySkillId(skillId: number): Lesson | null {
    return DataCfg.getCfgById("xianfu_skill", skillId);
  }

  /** The first lesson that a higher level opens. */
  getNextSkillCfgByLv(level: number): Lesson | undefined {
    // A lesson at exactly this level counts as open already and is passed over.
    return this.lessons.find((row) => row.level > level);
  }
}

export class XianfuAnimalCfg {
  static get instance(): XianfuAnimalCfg {
    return accessor(XianfuAnimalCfg);
  }

  readonly ids: readonly number[] = DataCfg.rows("xianfu_animal").map(({ id }) => id);

  getCfgById(id: number): RowOf<"xianfu_animal"> | null {
    return DataCfg.getCfgById("xianfu_animal", id);
  }
}

export class XianfuTravelCfg {
  static get instance(): XianfuTravelCfg {
    return accessor(XianfuTravelCfg);
  }

  readonly ids: readonly number[] = DataCfg.rows("xianfu_travel").map(({ id }) => id);

  getCfgById(id: number): RowOf<"xianfu_travel"> | null {
    return DataCfg.getCfgById("xianfu_travel", id);
  }
}

/** A decoration's id is slot × 100 + level. */
export class XianfuDecorateCfg {
  static get instance(): XianfuDecorateCfg {
    return accessor(XianfuDecorateCfg);
  }

  /**
   * Keeps level 0 only: 300 is slot 3 before anything is put up, while 301 is left out. Without
   * this, a slot would be listed once for each level.
   */
  private readonly byTab = groupBy(
    DataCfg.rows("xianfu_decorate").filter(({ id }) => id % 100 === 0),
    ({ tab }) => tab,
  );

  getCfgById(id: number): RowOf<"xianfu_decorate"> | null {
    return DataCfg.getCfgById("xianfu_decorate", id);
  }

  /** The decorations of a tab as they are before they are put up. */
  getIdsByBigType(tab: number): number[] {
    return (this.byTab.get(tab) ?? []).map(({ id }) => id);
  }
}

export class XianfuFengShuiCfg {
  static get instance(): XianfuFengShuiCfg {
    return accessor(XianfuFengShuiCfg);
  }

  getCfgById(level: number): RowOf<"xianfu_fengshui"> | null {
    return DataCfg.getCfgById("xianfu_fengshui", level);
  }
}

export class XianfuHandBookCfg {
  static get instance(): XianfuHandBookCfg {
    return accessor(XianfuHandBookCfg);
  }

  /**
   * An entry has a row for each level; taking level 0 lists its id once.
   */
  private readonly byType = groupBy(
    DataCfg.rows("xianfu_handbook").filter(({ level }) => level === 0),
    ({ type }) => type,
  );
  /**
   * The leading 0 keeps an empty table from giving -Infinity.
   */
  readonly maxLv: number = Math.max(0, ...DataCfg.rows("xianfu_handbook").map(({ level }) => level));

  getIdsByType(type: number): number[] {
    return (this.byType.get(type) ?? []).map(({ id }) => id);
  }

  getCfgByIdAndLv(id: number, level: number): RowOf<"xianfu_handbook"> | null {
    return DataCfg.getCfgByKeys("xianfu_handbook", id, level);
  }
}

/** What happens on the estate. */
export class SceneHomesteadCfg {
  static get instance(): SceneHomesteadCfg {
    return accessor(SceneHomesteadCfg);
  }

  /**
   * Both keys are needed: the feng shui level and the wheel together pick the row.
   */
  getCfgByLvAndWheel(fengShuiLevel: number, wheel: number): RowOf<"scene_homestead"> | null {
    return DataCfg.getCfgByKeys("scene_homestead", fengShuiLevel, wheel);
  }
}
