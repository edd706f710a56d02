import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import type { Dead } from "../../game/scene/messages";
import { SceneCtrl } from "../../game/scene/SceneCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { SceneCfg } from "../config/SceneCfg";
import { PlayerModel } from "../player/PlayerModel";
import type { BossMapsScene } from "./BossMapsScene";
import type { BossUnit } from "./unitTypes";

const PLAYERS = 2;

/** Hears what happens to the player on boss maps. */
export abstract class BossMapsCtrl<Unit extends BossUnit> extends BaseCtrl {
  protected abstract readonly scene: BossMapsScene<Unit>;
  protected abstract readonly sceneTypes: readonly number[];

  protected watchScenes(): void {
    if (!SceneCtrl.guests.includes(this)) SceneCtrl.guests.push(this);
    for (const type of this.sceneTypes) targetChoosers.set(type, (id, isUnit) => this.choose(id, isUnit));
    GlobalData.dispatcher.on("DUNGEON_BOSS_DEAD_REVIVE", this, () => this.scene.unitsChanged());
  }

  /** Who taps a boss or a player leads the role himself from now on. */
  private choose(id: number, isUnit: boolean): void {
    if (!isUnit) {
      PlayerModel.instance.selectTarget(PLAYERS, id);
      return;
    }
    this.scene.isAuto = false;
    this.scene.attackUnit(id);
  }

  /** The role sets out for a unit that the player follows, and goes on there by itself. */
  protected setOut(unit: Unit | null): boolean {
    if (!unit || !this.scene.isUnitLiveAndFollow(unit)) return false;
    this.scene.visit(unit);
    this.scene.isAuto = true;
    return true;
  }

  enterScene(): void {
    if (this.scene.isInside) this.scene.onEnterScene();
  }

  leaveScene(mapId: number): void {
    if (this.sceneTypes.includes(SceneCfg.instance.getSceneType(mapId))) this.scene.onLeaveScene(mapId);
  }

  died(record: Dead): void {
    if (this.scene.isInside) this.scene.onUnitDie(record);
  }

  finished(occ: number): void {
    if (this.scene.isInside) this.scene.onUnitDieBySelf(occ);
  }

  targetLeft(): void {
    if (this.scene.isInside) this.scene.checkAttackLastUnit();
  }
}
