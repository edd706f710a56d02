import type { RowOf } from "../../../content/table";
import { accessorOf } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What so many hunts of a day bring. */
export const JzHuntTimesCfg = accessorOf(
  class {
    readonly getIds: readonly number[] = DataCfg.rows("jz_hunt_times").map(({ times }) => times);

    getConfig(times: number): RowOf<"jz_hunt_times"> | null {
      return DataCfg.getCfgById("jz_hunt_times", times);
    }
  },
);

/** What the damage that a guild has dealt brings each member. */
export const JzHuntHitCfg = accessorOf(
  class {
    readonly getIds: readonly number[] = DataCfg.rows("jz_hunt_hit").map(({ id }) => id);

    getConfig(id: number): RowOf<"jz_hunt_hit"> | null {
      return DataCfg.getCfgById("jz_hunt_hit", id);
    }
  },
);

/** Whom guilds hunt, by the levels of their hunt. */
export const FamilyHuntCfg = accessorOf(
  class {
    private readonly rows = DataCfg.rows("scene_copy_family_hunt");
    readonly lowest = Math.min(1, ...this.rows.map(({ level }) => level));
    readonly highest = Math.max(1, ...this.rows.map(({ level }) => level));

    getConfig(mapId: number, level: number): RowOf<"scene_copy_family_hunt"> | null {
      return this.rows.find((row) => row.mapId === mapId && row.level === level) ?? null;
    }

    /** What the guild's points are counted against: [keeps, raises, raises by two]. */
    get thresholds(): readonly [number, number, number] {
      const of = (id: number): number => DataCfg.getCfgById("family_hunt", id)?.point[0] ?? 0;
      return [of(2), of(3), of(4)];
    }
  },
);
