/*
 * Shows the next wave's boss and rewards, the week's scores and the tries left, and lets the
 * player back a zone. Opening asks for the mirror's state and the skills, and draws the stored
 * state meanwhile. Replies reach it through GUTONGJING_BOSS, which GuTongJingCtrl fires for mirror
 * and selection alike, so show always redraws both halves. Clicks send requests or open windows
 * and leave the display to the next reply.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { ruleHelp } from "../common/alerts";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { showBoss } from "../lilian/showBoss";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { AvatarClip } from "../widgets/AvatarClip";
import { GuTongJingCtrl } from "./GuTongJingCtrl";
import { GuTongJingModel } from "./GuTongJingModel";
import { MIRROR_MAP, SKILL_ALERT } from "./mirror";
import { GutongjingViewUI } from "./ui/GutongjingViewUI";

const RULE = 901230;

/** The way into the mirror, and the zone that the player backs today. */
export class GutongjingPanel extends GutongjingViewUI {
  private readonly boss = AvatarClip.create(1024, 1024, 1024);

  protected override initialize(): void {
    super.initialize();
    this.conAvatar.addChild(this.boss);
  }

  protected override addListeners(): void {
    super.addListeners();
    const ctrl = GuTongJingCtrl.instance;
    this.addAutoListener(GlobalData.dispatcher, "GUTONGJING_BOSS", this, this.show);
    this.addAutoListener(this.tipsBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.skillBtn, "click", this, () => WindowManager.instance.openDialog(SKILL_ALERT));
    this.addAutoListener(this.claimBtn, "click", this, () => ctrl.claimChoice());
    this.addAutoListener(this.goBtn, "click", this, this.enter);
    for (const [i, button] of this.zones.entries()) {
      // Buttons count from 0 and zones from 1, so the first button chooses zone 1.
      this.addAutoListener(button, "click", this, () => ctrl.choose(i + 1));
    }
    this.addAutoRegisteRedPoint(this.claimRp, ["gutongjingChatRp"]);
    this.addAutoRegisteRedPoint(this.goRp, ["gutongjingBossRp"]);
  }

  override onOpened(): void {
    super.onOpened();
    GuTongJingCtrl.instance.askMirror();
    GuTongJingCtrl.instance.ReqSkillInfo();
    this.show();
  }

  /**
   * The order matters, because both the click handlers and the labels derive the zone's id from
   * the index.
   */
  private get zones(): readonly Button[] {
    return [this.zone1, this.zone2, this.zone3, this.zone4];
  }

  private show(): void {
    const model = GuTongJingModel.instance;
    // Before the first reply all five are 0: the panel says that the player has not entered yet
    // and shows no tries.
    const [best = 0, pass = 0, waves = 0, weapons = 0, left = 0] = model.reqGutongjingBossReply ?? [];
    // The wave after the best one, but no further than the last: a best of 7 out of 30 shows wave
    // 8, a best of 30 stays at 30.
    const next = DataCfg.getCfgById("scene_copy_gutongjing", Math.min(best + 1, waves));
    showBoss(this.boss, next?.monsters[0] ?? 0);
    this.bestTxt.text = best > 0 ? `本周最高 ${best}/${waves}波` : "尚未入镜";
    this.scoreTxt.text = `通关积分 ${pass}　武器积分 ${weapons}`;
    this.triesTxt.text = `今日剩余 ${left}次`;
    this.triesTxt.color = left > 0 ? "#2be45c" : "#ef432c";
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4].entries()) {
      // A wave with fewer than four rewards leaves the other slots with id 0, which hides them.
      const [id, count] = next?.awardTips[i] ?? [0, 0];
      slot.visible = id > 0;
      if (id > 0) slot.dataSource = [id, count, 0, null];
    }
    this.showChoice();
  }

  private showChoice(): void {
    const model = GuTongJingModel.instance;
    const [choice = 0, , isPaid = 0, time = 0] = model.selectData ?? [];
    // The same condition lights gutongjingChatRp in checkRP; the two must change together, or the
    // red point and the claim button disagree.
    const isReady = choice > 0 && isPaid !== 1 && GlobalData.serverTime >= time;
    this.claimBtn.visible = isReady;
    for (const [i, button] of this.zones.entries()) {
      // The buttons are there only while no zone is chosen; afterwards the text names the choice.
      button.visible = choice === 0;
      button.label = model.getCrossName(i + 1);
    }
    const name = `${model.getCrossName(choice)}战区`;
    // Three states: nothing chosen yet, reward ready to claim, or chosen with nothing to claim
    // now.
    this.choiceTxt.text =
      choice === 0 ? "今日为哪个战区助威？次日可得奖励" : isReady ? `你为${name}助威，奖励已到` : `今日已为${name}助威`;
    // While zone buttons or the claim button are visible the text stands at 922; without them it
    // moves down to 970.
    this.choiceTxt.y = choice === 0 || isReady ? 922 : 970;
  }

  private enter(): void {
    const [, , , , left = 0] = GuTongJingModel.instance.reqGutongjingBossReply ?? [];
    // Without tries no request is sent and a notice appears instead. The result of entering is not
    // waited for here.
    if (left > 0) void DungeonCtrl.instance.reqEnterScene(MIRROR_MAP);
    else SystemNoticeManager.instance.addNotice("今日次数已用完", true);
  }
}
