/*
 * Runs the page that towers share: the floor on show, the leader of the ranking and the buttons to
 * fight or to crush. Subclasses describe their tower through getters, which the page reads afresh
 * at each redraw, so changed data needs only an event that calls update or updateRank. Both
 * buttons end in challenge, which checks the fight and enters the scene; a crush must first pass
 * checkCanJoinTimes and checkCanMiaosha.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import { canAddItemsByBagIdCount } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { alert } from "../common/alerts";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { pownerNumToString } from "../common/numbers";
import { setFunBtnShow } from "../common/windowButtons";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { guanghuanFacts } from "../guanghuan/facts";
import { LilianModel } from "../lilian/LilianModel";
import { showRewards } from "../lilian/showRewards";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { markChallengeTabs } from "./markChallengeTabs";
import { ChallengeUI } from "./ui/ChallengeUI";

type Items = readonly (readonly [itemId: number, count: number])[];

/** The floor on show: the next one, or the last when all are passed. */
export interface ShownFloor {
  readonly mapId: number;
  readonly level: number;
  /**
   * Advice, not a bar in itself: it colours the number, lights the glow and is handed to
   * checkFight before entering.
   */
  readonly recommended: number;
  /**
   * Fight must be above this for a crush; being equal is not enough.
   */
  readonly crushAt: number;
  /**
   * Shown on the page, and measured against the room in the bag before a crush.
   */
  readonly rewards: Items;
}

/** What sets a tower apart from the others. */
export interface Tower {
  /** As the crush and the banner of its floors know it. */
  readonly kind: 0 | 1;
  readonly name: string;
  readonly ground: string;
  readonly rankType: number;
  /** As the halo knows it. */
  readonly halo: number;
}

const LAST_LIGHT = 15;
const [MERGING, JUMPING] = [431, 522];
const JUMP_SETTING = 25;
const [HALO, FLOOR_UP, RANKINGS] = [2606, 14000, 117];
/**
 * Places on the x axis: the middle of the row of buttons, and how far a button moves aside when
 * there are two.
 */
const [MIDDLE, ASIDE] = [260, 150];

/** The page of a tower: how far it is climbed, who is the highest, and the ways to the next floor. */
export class ChallengePanel extends ChallengeUI {
  protected readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  /**
   * Must be overridden: initialize already reads the name and the ground, so a subclass without it
   * fails as it is built.
   */
  protected get tower(): Tower {
    throw new Error("no tower is set");
  }
  protected get floor(): ShownFloor | null {
    return null;
  }
  protected get isFinished(): boolean {
    return false;
  }
  protected get fightBtn(): Button {
    return this.miaoshaBtn;
  }
  protected get climberTxt(): Text {
    return this.recordTxt;
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.titleTxt.text = this.tower.name;
    this.bgImg.skin = this.tower.ground;
    // The glow lies over a button and would otherwise take its presses.
    this.light.mouseEnabled = false;
    this.addChild(this.light);
    markChallengeTabs([this.m_btnR1, this.m_btnRP2, this.m_btnRP3]);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateRank);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.updateJumpLevelSetting);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_FIGHT", this, this.update);
    // Wrapped so that nothing the event passes along can end up as isCrushing.
    this.addAutoListener(this.fightBtn, "click", this, () => this.challenge());
    this.addAutoListener(this.miaoshaBtn, "click", this, this.btnMiaoshaHandler);
    this.addAutoListener(this.rankBox, "click", this, this.rankHandler);
    this.addAutoListener(this.btnJumpLevel, "click", this, this.onClickJumpLevel);
    this.addAutoListener(this.imgZhenlong, "click", this, () => openIfBuilt(HALO));
  }

  override onOpened(): void {
    super.onOpened();
    // The tabs are counted from 0 and the first belongs to neither kind, so kind 0 selects the
    // second tab and kind 1 the third.
    for (const [i, tab] of [this.m_btn1, this.m_btn2, this.m_btn3].entries()) tab.selected = i === this.tower.kind + 1;
    setFunBtnShow([this.m_btn1, this.m_btn2, this.m_btn3], LilianModel.instance.tiaozhanWindowIdList, this.btnFuncCon);
    this.update();
    // Asks for a fresh ranking while the next line draws the one at hand; RANK_UPDATE draws it
    // again.
    PlayerRankingCtrl.instance.getRank(this.tower.rankType, 0);
    this.updateRank();
    this.updateJumpLevelSetting();
  }

  protected update(): void {
    const { floor } = this;
    if (!floor) return;
    const { fight } = PlayerModel.instance;
    this.recomFightingtxt.text = pownerNumToString(floor.recommended);
    // Red only while the fight falls short; an equal fight is green, in line with the >= that
    // lights the glow.
    this.recomFightingtxt.color = floor.recommended > fight ? "#f5424f" : "#2be45e";
    this.myFightText.text = pownerNumToString(fight);
    showRewards(this.m_spAward, floor.rewards);
    this.updateBtnLayout();
  }

  /** The glow lies on what the player should press. */
  protected updateBtnLayout(): void {
    // With crushing open, the buttons stand at 260 - 150 = 110 and 260 + 150 = 410, with the
    // halo's picture at 316 between them; without it, the fight button stands alone at 260. Once
    // the tower is finished, both buttons and the glow are gone.
    const { isFinished, light, fightBtn, miaoshaBtn, imgZhenlong } = this;
    const hasCrush = FuncOpenModel.instance.getFuncIsOpen(MERGING) && !isFinished;
    const canCrush = hasCrush && this.checkCanMiaosha();
    fightBtn.visible = !isFinished;
    miaoshaBtn.visible = hasCrush;
    imgZhenlong.visible = hasCrush && WindowManager.instance.canOpen(HALO);
    fightBtn.x = MIDDLE + (hasCrush ? ASIDE : 0);
    miaoshaBtn.x = MIDDLE - ASIDE;
    imgZhenlong.x = MIDDLE + 56;
    miaoshaBtn.gray = imgZhenlong.gray = !canCrush;
    // A single glow serves both buttons, and crushing has the first claim on it.
    const target = canCrush ? miaoshaBtn : fightBtn;
    light.pos(target.x - 2, target.y - 9);
    light.visible = !isFinished && (canCrush || PlayerModel.instance.fight >= (this.floor?.recommended ?? 0));
    if (light.visible) light.play();
    else light.stop();
  }

  protected updateRank(): void {
    const { rankType } = this.tower;
    // The record is read by position: the name at 2 and the floor reached at 5. Without a leader
    // the head is hidden and the text says that the place is free.
    const first = PlayerRankingModel.instance.getRankFirstByType(rankType, 0);
    this.compHead.visible = first !== undefined;
    this.climberTxt.text = first?.[2] ?? "虚位以待";
    this.recordTxt.text = first ? `第${first[5]}层` : "";
    if (!first) return;
    const [, occ, , svip, , , vip, frame, icon] = first;
    this.compHead.setHeadBg(frame);
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setVip(vip, svip);
    this.compHead.showVip(true);
  }

  private rankHandler(): void {
    if (!WindowManager.instance.canOpen(RANKINGS)) return;
    // Set before the tab opens, so that the choice is in place when the ranking page comes up.
    LilianModel.instance.setRankType(false, this.tower.rankType, 0);
    BottomTabCtrl.instance.openTabByPanel(RANKINGS);
  }

  // ---- the ways up

  protected challenge(isCrushing = false): void {
    const { floor, isFinished } = this;
    // A finished tower still has its last floor on show, so testing the floor alone would let it
    // be fought again.
    if (!floor || isFinished) return;
    // Taken out before checkFight, so the callback enters the floor that was checked even if the
    // getter has moved on by then.
    const { mapId, level, recommended, rewards } = floor;
    LilianModel.instance.checkFight(recommended, () => {
      if (!isCrushing) {
        void DungeonCtrl.instance.reqEnterScene(mapId, level);
        return;
      }
      // Nothing is crushed for a full bag.
      if (!canAddItemsByBagIdCount(formatItemData(rewards))) return;
      // Only a crush opens the banner here, with the tower's kind to choose its number and
      // picture.
      WindowManager.instance.openDialog(FLOOR_UP, this.tower.kind);
      void DungeonCtrl.instance.reqEnterScene(mapId, level, [0]);
    });
  }

  protected checkCanMiaosha(): boolean {
    // A missing floor counts as infinitely strong and gives false. With crushAt at 5000 and the
    // flag set, 5000 fails and 5001 passes.
    return guanghuanFacts.flag() && PlayerModel.instance.fight > (this.floor?.crushAt ?? Number.POSITIVE_INFINITY);
  }

  protected btnMiaoshaHandler(): void {
    guanghuanFacts.checkCanJoinTimes(this.tower.halo, () => {
      // The layout only greys the button, so a press can come from a player who is too weak; that
      // player is offered the normal fight instead.
      if (this.checkCanMiaosha()) this.challenge(true);
      else alert("温馨提示", "您当前战力不足以碾压，是否要正常挑战？", [() => this.challenge()]);
    });
  }

  // ---- jumping over floors

  private onClickJumpLevel(): void {
    const isOn = RenameModel.instance.getSettingInfoByID(JUMP_SETTING) === 1;
    // Sends the opposite of the stored setting and leaves the box as it is; SETTING_RES brings it
    // up to date.
    RenameCtrl.instance.getSettingSetReq(JUMP_SETTING, isOn ? 0 : 1);
  }

  private updateJumpLevelSetting(): void {
    this.btnJumpLevel.visible = FuncOpenModel.instance.getFuncIsOpen(JUMPING);
    this.btnJumpLevel.selected = RenameModel.instance.getSettingInfoByID(JUMP_SETTING) === 1;
  }
}
