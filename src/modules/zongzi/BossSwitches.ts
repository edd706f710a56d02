/*
 * Runs four buttons on a page that shows a boss: follow, automatic fight, its settings and the
 * privilege. The page supplies the buttons and a function that names the current boss, which is
 * asked afresh on each use. Clicks change a button at once and send a request, while update events
 * and show() set the buttons again from the models. The page must call addListeners() itself, and
 * show() whenever its boss changes.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Component } from "../../engine/ui/Component";
import { MonsterCfg } from "../config/MonsterCfg";
import type { BaseView } from "../core/BaseView";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { ZhizunModel } from "../shangyehua/ZhizunModel";
import { bossGroups } from "./bossGroups";

const SUPREME = 351;
const SETTINGS = 901205;

interface Page extends BaseView {
  readonly followBtn: Component & { selected: boolean };
  readonly autoKill: Component & { selected: boolean };
  readonly autoSetBtn: Component;
  readonly aiBtn: Component;
}

/** With these the player follows a boss, and has all of its kind fought by themselves. */
export class BossSwitches {
  constructor(
    private readonly page: Page,
    /** The boss that is meant; 0 for none. */
    private readonly bossId: () => number,
  ) {}

  /**
   * The listeners are registered through the page, with this object as the caller.
   */
  addListeners(): void {
    const { page } = this;
    const { dispatcher } = GlobalData;
    page.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.followsUpdateHandler);
    page.addAutoListener(dispatcher, "BOSS_AUTO_FIGHT_UPDATE", this, this.autoFightUpdatehandler);
    page.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.aiFresh);
    page.addAutoListener(page.followBtn, "click", this, this.followHandler);
    page.addAutoListener(page.autoKill, "click", this, this.autoKillClick);
    page.addAutoListener(page.autoSetBtn, "click", this, this.openSettings);
    page.addAutoListener(page.aiBtn, "click", this, () => WindowManager.instance.openDialog(SUPREME));
  }

  /** Begins with the bosses of the page's kind. */
  private openSettings(): void {
    // A boss that is in no group opens the settings with 0.
    const group = bossGroups().find(({ bossIds }) => bossIds.includes(this.bossId()));
    WindowManager.instance.openDialog(SETTINGS, group?.funcId ?? 0);
  }

  /** Another boss is meant now. */
  show(): void {
    this.followsUpdateHandler();
    this.autoFightUpdatehandler();
    this.aiFresh();
  }

  /**
   * Automatic fighting is kept for each type of boss, not for each boss. Without a config row the
   * type is 0.
   */
  private get bossType(): number {
    return MonsterCfg.instance.getCfgById(this.bossId())?.bossType ?? 0;
  }

  private followsUpdateHandler(): void {
    this.page.followBtn.selected = DungeonModel.instance.bosses.isFollowed(this.bossId());
  }

  private autoFightUpdatehandler(): void {
    // The second entry of the record is the switch; no record means off.
    this.page.autoKill.selected = DungeonModel.instance.bosses.getAutoBossById(this.bossType)?.[1] ?? false;
  }

  private aiFresh(): void {
    // Only grays the button; its click still opens the privilege dialog.
    this.page.aiBtn.gray = ZhizunModel.instance.state !== 1;
  }

  private followHandler(): void {
    const { followBtn } = this.page;
    // Without a boss nothing may be toggled or sent.
    if (this.bossId() === 0) return;
    // Turned before the request, so that the new value is both shown and sent. The next follows
    // update overwrites it with what the model holds.
    followBtn.selected = !followBtn.selected;
    DungeonCtrl.instance.setFollowBoss(this.bossId(), followBtn.selected);
  }

  /** Only who has the privilege has anything done by itself. */
  private autoKillClick(): void {
    const { autoKill } = this.page;
    // Tested before the boss, so a player with no time left is led to the privilege dialog even
    // when no boss is meant. The switch stays as it was.
    if (ZhizunModel.instance.leftTime <= 0) {
      WindowManager.instance.openDialog(SUPREME);
      return;
    }
    if (this.bossId() === 0) return;
    autoKill.selected = !autoKill.selected;
    DungeonCtrl.instance.setAutoFightBoss(this.bossType, autoKill.selected);
  }
}
