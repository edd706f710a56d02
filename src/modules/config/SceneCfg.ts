import type { RowOf } from "../../../content/table";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

const GATE = 1;

/** The maps, and which of them lie side by side. */
export class SceneCfg {
  static get instance(): SceneCfg {
    return accessor(SceneCfg);
  }

  getCfgById(mapId: number): RowOf<"scene"> | null {
    return DataCfg.getCfgById("scene", mapId);
  }

  getSceneType(mapId: number): number {
    return this.getCfgById(mapId)?.type ?? 0;
  }

  /** Whether the arrival of a boss is news there. Gates announce theirs themselves. */
  showBossCome(type: number): boolean {
    return type > GATE;
  }

  /** The first map of a type, 0 without one. */
  getSceneIdByType(type: number): number {
    return DataCfg.rows("scene").find((row) => row.type === type)?.id ?? 0;
  }

  /** 0 for a map that stands alone. */
  belongGroup(mapId: number): number {
    return this.getGroupMapByID(mapId)?.groupId ?? 0;
  }

  getGroupMapByID(mapId: number): RowOf<"scene_group"> | null {
    return DataCfg.getCfgById("scene_group", mapId);
  }

  getGroupMaps(groupId: number): readonly RowOf<"scene_group">[] {
    return groupId === 0 ? [] : DataCfg.rows("scene_group").filter((row) => row.groupId === groupId);
  }

  /** The maps from one to another of its group, both with them; empty when no way leads there. */
  findGroupPath(from: number, to: number): readonly number[] {
    const ways: (readonly number[])[] = [[from]];
    const known = new Set([from]);
    for (const way of ways) {
      const last = way.at(-1) ?? 0;
      if (last === to) return way;
      for (const next of this.getGroupMapByID(last)?.neighbours ?? []) {
        if (!known.has(next)) ways.push([...way, next]);
        known.add(next);
      }
    }
    return [];
  }

  getUnlockMapIdByNpc(npcId: number): number {
    return npcId === 0 ? 0 : (DataCfg.rows("scene_group").find(({ unlockNpc }) => unlockNpc === npcId)?.mapId ?? 0);
  }
}
