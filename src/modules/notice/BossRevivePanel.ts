/*
 * Shows one reviving boss and offers the way to it. The manager owns the queue and calls setBoss
 * with the id in front; the two buttons report back to the manager, which then picks the next boss
 * or removes the card.
 */
import { mapsOfUnit } from "../bossMaps/allBossMaps";
import { fitLine } from "../common/fitLine";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { SceneCrossBossCfg, SceneMultiBossCfg } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { WindowManager } from "../core/WindowManager";
import { BossReviveManager } from "./BossReviveManager";
import { BossReviveUI } from "./ui/BossReviveUI";

const [FIELD, CROSS, HOME] = [40, 75, 80];
const [ROOM, SIZE] = [212, 24];
const [HEAD, INSIDE_FRAME] = [50, 48];

/** The card of a boss that is about to come back. */
export class BossRevivePanel extends BossReviveUI {
  private _bossId = 0;

  protected override initialize(): void {
    super.initialize();
    this.right = 20;
    // The manager's rise ends at the same 200, so the two values belong together.
    this.bottom = 200;
    setHeadIconMask(this.headImg, HEAD, HEAD, INSIDE_FRAME);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.gotoBtn, "click", this, this.gotoHandler);
    this.addAutoListener(this.closeBtn1, "click", this, this.closeHandler);
  }

  setBoss(bossId: number): void {
    this._bossId = bossId;
    const row = MonsterResCfg.instance.getCfgById(bossId);
    // Passing on drops this id from the queue, and the manager then calls setBoss again for the
    // next one, if there is one.
    if (!row) {
      console.error("monsterCfg is null ", bossId);
      this.closeHandler();
      return;
    }
    this.headImg.skin = getMonsterIconByID(row.icon);
    fitLine(this.nameTxt, `Lv.${row.level} ${row.name}`, ROOM, SIZE);
    this.decTxt.text = row.note;
  }

  /** Who goes to one boss has no time for the others. */
  private gotoHandler(): void {
    const { _bossId: id } = this;
    if (!id) return;
    // The first table that knows the boss decides: multi, cross, home, and otherwise its map. The
    // cross window counts from 0, so a boss of level 3 opens it with 2.
    const cross = SceneCrossBossCfg.instance.getCfgByBossId(id);
    const { instance: windows } = WindowManager;
    if (SceneMultiBossCfg.instance.getCfgByBossId(id)) windows.open(FIELD, id);
    else if (cross) windows.open(CROSS, [cross.level - 1, id]);
    else if (SceneHomeBossCfg.instance.getCfgByBossId(id)) windows.open(HOME);
    else mapsOfUnit(id)?.show(id);
    BossReviveManager.instance.passAll();
  }

  /**
   * Closing goes through the manager, because removing the card here would leave the boss in the
   * queue.
   */
  private closeHandler(): void {
    BossReviveManager.instance.passOne();
  }
}
