import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { BaseCtrl } from "../common/BaseCtrl";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { isFrontCard, setFieldCard } from "../core/fieldCards";
import { hasDialog, isCovered } from "../core/isCovered";
import type { BossRow } from "../dungeon/messages";
import { LayerManager } from "../layer/LayerManager";
import { BossRevivePanel } from "./BossRevivePanel";

const [HIDDEN, SHOWN, RISES_MS] = [-304, 200, 150];

/** Tells of followed bosses that are about to come back, one after the other: the largest id first. */
export class BossReviveManager extends BaseCtrl {
  static get instance(): BossReviveManager {
    return BaseCtrl.single(BossReviveManager);
  }

  /** Made for the first boss: its pictures aren't there before the main screen. */
  private card: BossRevivePanel | null = null;
  private isVisible = true;
  private _bossIds: readonly number[] = [];

  constructor() {
    super();
    GlobalData.dispatcher.on("DUNGEON_BOSS_REVIVE_TIP", this, this.addBoss);
    GlobalData.dispatcher.on("DUNGEON_BOSS_DEAD_REVIVE", this, this.deadHandler);
    // It would lie over what the player reads and taps there.
    for (const event of ["PANEL_OPEN", "PANEL_CLOSE", "FIELD_CARDS_CHANGE"] as const) {
      GlobalData.dispatcher.on(event, this, this.place);
    }
  }

  /** What one account is reminded of is nothing to the next. */
  override dispose(): void {
    this.passAll();
  }

  private get _panel(): BossRevivePanel {
    if (!this.card) {
      this.card = BossRevivePanel.create();
      this.place();
    }
    return this.card;
  }

  addBoss(bossId: number): void {
    if (!MonsterResCfg.instance.getCfgById(bossId) || this._bossIds.includes(bossId)) return;
    this._bossIds = [...this._bossIds, bossId].sort((a, b) => a - b);
    this.check();
  }

  /** Shows the last one that waits. Only a card that wasn't there rises from below. */
  check(): void {
    const last = this._bossIds.at(-1);
    if (last === undefined) {
      this.card?.removeSelf();
      setFieldCard("boss", false);
      return;
    }
    const { _panel } = this;
    _panel.setBoss(last);
    if (_panel.parent || this._bossIds.length === 0) return;
    LayerManager.instance.addToNoticeLayer(_panel);
    setFieldCard("boss", true);
    _panel.bottom = HIDDEN;
    new Tween<BossRevivePanel>(_panel).to({ bottom: SHOWN }, RISES_MS).start();
  }

  deadHandler(rows: readonly BossRow[]): void {
    for (const [bossId, , [isDead]] of rows) {
      if (!isDead) continue;
      if (bossId === this._bossIds.at(-1)) this.passOne();
      else this._bossIds = this._bossIds.filter((id) => id !== bossId);
    }
  }

  passOne(): void {
    this._bossIds = this._bossIds.slice(0, -1);
    this.check();
  }

  passAll(): void {
    this._bossIds = [];
    this.check();
  }

  show(): void {
    this.setVisible(true);
  }

  hide(): void {
    this.setVisible(false);
  }

  private setVisible(isVisible: boolean): void {
    this.isVisible = isVisible;
    this.place();
  }

  private place(): void {
    if (this.card) this.card.visible = this.isVisible && isFrontCard("boss") && !isCovered() && !hasDialog();
  }
}
