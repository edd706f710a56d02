import type { RowOf } from "../../../content/table";
import { groupBy } from "../../utils/collections/indexes";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

export type SealRow = RowOf<"five_elements_rank_level">;
export type ArrayRow = RowOf<"five_elements_position_count">;
export type PlaceRow = RowOf<"five_elements_position_level">;
export type SkinRow = RowOf<"five_elements_skin">;
export type TargetRow = RowOf<"five_elements_target">;

/** What players can achieve in the realm of the five elements. */
export const FiveElementsTargetCfg = accessorOf(
  class {
    private readonly groups = groupBy(DataCfg.rows("five_elements_target"), ({ group }) => group);

    getGroup(): ReadonlyMap<number, readonly TargetRow[]> {
      return this.groups;
    }
  },
);

/** The seals, level by level; several levels make a tier. */
export const FiveElementsRankLevelCfg = accessorOf(
  class {
    private readonly seals = groupBy(DataCfg.rows("five_elements_rank_level"), ({ seal }) => seal);

    getCfg(seal: number, level: number): SealRow | null {
      return DataCfg.getCfgByKeys("five_elements_rank_level", seal, level);
    }

    /** The tier of a level, whether it is the seal's last one, and where it ends: there at the top, else before the bound. */
    getNext(seal: number, level: number): readonly [bound: number, tier: number, isTop: boolean] {
      const rows = this.seals.get(seal) ?? [];
      const tier = this.getCfg(seal, level)?.tier ?? 0;
      const next = rows.find((row) => row.tier > tier);
      return [next?.level ?? rows.at(-1)?.level ?? 0, tier, next === undefined];
    }
  },
);

/** The places of the arrays. */
export const FiveElementsPositionCountCfg = accessorOf(
  class {
    readonly most = Math.max(0, ...DataCfg.rows("five_elements_position_count").map(({ count }) => count));

    getCfg(element: number, count: number): ArrayRow | null {
      return DataCfg.getCfgByKeys("five_elements_position_count", element, count);
    }
  },
);

/** The steps of the places: row k leads to level k + 1. */
export const FiveElementsPositionLevelCfg = accessorOf(
  class {
    getCfg(element: number, index: number): PlaceRow | null {
      return DataCfg.getCfgByKeys("five_elements_position_level", element, index);
    }
  },
);

/** The spirit beasts by group and place there. */
export const FiveElementsSkinCfg = accessorOf(
  class {
    private readonly groups = groupBy(DataCfg.rows("five_elements_skin"), ({ group }) => group);
    private readonly shows = DataCfg.rows("five_elements_skin").filter(({ level }) => level === 0);

    /** One row for each of them. */
    getShows(): readonly SkinRow[] {
      return this.shows;
    }

    /** The levels, the one before it is awake first. */
    getCfg(group: number, sort: number): readonly SkinRow[] {
      return (this.groups.get(group) ?? []).filter((row) => row.sort === sort);
    }

    getSort(group: number): readonly number[] {
      return this.shows.filter((row) => row.group === group).map(({ sort }) => sort);
    }
  },
);
