import type { RowOf } from "../../../content/table";
import { groupBy, indexBy } from "../../utils/collections/indexes";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

type ForLife = RowOf<"marriage_all_task">;
export type RingRefineRow = RowOf<"marriage_ring_refine">;

/** What couples do every day. */
export const MarriageTaskCfg = accessorOf(
  class {
    getCfgs(): readonly RowOf<"marriage_task">[] {
      return DataCfg.rows("marriage_task");
    }

    getCfgById(taskId: number): RowOf<"marriage_task"> | null {
      return DataCfg.getCfgById("marriage_task", taskId);
    }
  },
);

/** What couples do once in a marriage, in groups of steps. */
export const MarriageAllTaskCfg = accessorOf(
  class {
    private readonly groups = groupBy(DataCfg.rows("marriage_all_task"), (row) => row.group);

    getGroupKeyArr(): number[] {
      return [...this.groups.keys()];
    }

    getTasksByGroup(group: number): readonly ForLife[] {
      return this.groups.get(group) ?? [];
    }

    getCfgById(taskId: number): ForLife | null {
      return DataCfg.getCfgById("marriage_all_task", taskId);
    }
  },
);

const keyOf = (showId: number, type: number): string => `${showId}_${type}`;

/** How the looks of the ring are refined. Levels count from 0, where nothing has been done yet. */
export const MarrigeRingRefineCfg = accessorOf(
  class {
    private readonly lines = groupBy(DataCfg.rows("marriage_ring_refine"), (row) => keyOf(row.showId, row.type));
    private readonly levels = new Map(
      [...this.lines].map(([key, line]) => [key, indexBy(line, ({ level }) => level)] as const),
    );

    getCfgByTypeAndLv(showId: number, type: number, level: number): RingRefineRow | null {
      return this.levels.get(keyOf(showId, type))?.get(level) ?? null;
    }

    /** The next cap above a blessing; neither level nor ring changes it. */
    getMaxLvByLv(showId: number, type: number, _level: number, _ringLevel: number, blessing: number): number {
      const line = this.lines.get(keyOf(showId, type)) ?? [];
      return (line.find((row) => row.blessing > blessing) ?? line.at(-1))?.blessing ?? 0;
    }
  },
);
