import { ModulesUtil } from "../../modules/common/ModulesUtil";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import { GameCenter } from "../GameCenter";
import { MapUtils } from "../map/MapUtils";
import type { Npc } from "./messages";
import { SceneCtrl } from "./SceneCtrl";
import { SceneUtil } from "./SceneUtil";

/** NPCs that only this client knows: it places them itself, in the way of the server's. */
export class ClientUnitModel {
  static get instance(): ClientUnitModel {
    return ModulesUtil.getInstance(ClientUnitModel);
  }

  /** Ids of those that the present map has brought. */
  private placed: readonly number[] = [];

  getNpcUnit(unitId: number, npcId: number, [x = 0, y = 0]: readonly number[]): Npc {
    return [unitId, npcId, 1, 0, [x, y], 0];
  }

  /** Those of the map that has just been loaded. Of one beside it, from which the player has come, they go. */
  createClientUnit(): void {
    const units = SceneUtil.getClientSpawnList().map(({ npcId, pos }, i) =>
      this.getNpcUnit(i + 1, npcId, pos[0] ?? []),
    );
    this.removeNpcUnit(this.placed);
    this.placed = units.map(([id]) => id);
    this.enter(units);
    this.createNpcUnit(SceneCfg.instance.getGroupMapByID(MapUtils.currentID)?.npc ?? []);
  }

  createNpcUnit(npcIds: readonly number[]): void {
    const missing = npcIds.filter((id) => !GameCenter.instance.getRole(id));
    this.enter(
      missing.flatMap((id) => {
        const row = NpcCfg.instance.getCfgById(id);
        return row ? [this.getNpcUnit(id, id, row.cell)] : [];
      }),
    );
  }

  createUnitAt(npcId: number, cell: readonly number[]): void {
    this.enter([this.getNpcUnit(npcId, npcId, cell)]);
  }

  removeNpcUnit(npcIds: readonly number[]): void {
    if (npcIds.length > 0) SceneCtrl.instance.units.broadcastLeaveScreen([npcIds]);
  }

  private enter(units: readonly Npc[]): void {
    if (units.length > 0) SceneCtrl.instance.units.broadcastEnterScreen([0, [], [], units, [], []]);
  }
}
