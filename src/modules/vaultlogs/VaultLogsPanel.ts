/*
 * Draws the main window of the tomb from VaultLogsModel, MissionModel and the level table: the
 * flags of the chapter, the waves still to kill, rewards, events, the last helper and the first of
 * the ranking. Opening it draws everything through updateLayerInfo, and dispatcher events later
 * redraw single parts with the same methods. Clicks open other windows or send requests, whose
 * results come back through those events. Apart from its widgets and effects the panel keeps just
 * the level of the claimable big reward.
 */
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { creatEff } from "../common/creatEff";
import { formatItemData } from "../common/items";
import { SceneCopyLanyuanChuangguanCfg } from "../config/SceneCopyLanyuanChuangguanCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { isOffered } from "../main/entries";
import { MissionCtrl } from "../mission/MissionCtrl";
import { MissionModel } from "../mission/MissionModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { placesBetween } from "./flagPlaces";
import { JUMP_SETTING } from "./jumping";
import { VaultLogsViewUI } from "./ui/VaultLogsViewUI";
import { VaultLogsModel } from "./VaultLogsModel";

/**
 * Window ids, which must match the ones registered in feature.ts.
 */
const [MAP, NOTES, INFO, HELPERS] = [901112, 1281, 1284, 901114];
const [RANKINGS, HELP] = [901756, 1072];
const [NOTES_FUNCTION, JUMPING, SWEEPING] = [18200, 522, 107];
/** The pass of the tomb, and those beside it: who has something to claim is led there. */
const PASS = 422;
/**
 * The order is a priority: openPass takes the first entry whose red point is lit.
 */
const PASSES = [
  ["passcheck_lanyuanRP", PASS],
  ["passcheck_ticketRP", 18800],
  ["passcheck_levelRP", 18500],
  ["passcheck_huoyueRP", 18600],
] as const;
const TOP_OF_THE_TOMB = 16777216;
const THIS_SERVER = 0;
const ESTATE = 15;
const BIG_REWARD = 1;
const FLAGS = 10;
const MOST_REWARDS = 6;
const SLOT = 109;
const LAST_LIGHT = 15;
const LAST_SHINE = 11;

/** The way down: what comes next in the tomb, what it brings, and what has happened on the way. */
export class VaultLogsPanel extends VaultLogsViewUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);
  private readonly shine = creatEff(null, "DaodouPieces", LAST_SHINE);
  private _rankProCtrl: ProgressBarCtrl | null = null;
  /** The level whose big reward can be claimed now; -1 for none. */
  private _awardLv = -1;

  /**
   * Ordered along the way down, since updateQizhiState gives the flag at index i the level at i *
   * step. The order must also agree with placesBetween.
   */
  private get _qzarr() {
    return [
      this.spr_qizhi0,
      this.spr_qizh1,
      this.spr_qizh2,
      this.spr_qizh3,
      this.spr_qizh4,
      this.spr_qizh5,
      this.spr_qizh6,
      this.spr_qizh7,
      this.spr_qizh8,
      this.spr_qizh9,
    ];
  }

  /**
   * The index of a button is the index of its event in eventList, both when it is drawn and when
   * it is clicked.
   */
  private get _qiwenArr() {
    return [this.btnQiyu1, this.btnQiyu2, this.btnQiyu3, this.btnQiyu4];
  }

  protected override initialize(): void {
    super.initialize();
    this._rankProCtrl = ProgressBarCtrl.createProgressBar(this.progressBar, this.progressBar.width, this.progressTxt);
    this.light.pos(-7, -9).scale(1.1, 1.1);
    // The light is a child of the button and takes no mouse events itself.
    this.light.mouseEnabled = false;
    this.btn_xiamu.addChild(this.light);
    this.effectBox.addChild(this.shine.pos(-90, -90));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this.btn_xiamu, "click", this, this.goDown);
    this.addAutoListener(this.img_awardshow, "click", this, () => WindowManager.instance.open(MAP));
    this.addAutoListener(this.btn_juance, "click", this, () => WindowManager.instance.open(NOTES));
    this.addAutoListener(this.btn_saodang, "click", this, () => WindowManager.instance.openByActionId(SWEEPING));
    this.addAutoListener(this.btn_tongxingzheng, "click", this, this.openPass);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_AUTO", this, this.showAuto);
    for (const way of [this.bntHelp, this.boxPlayer]) {
      this.addAutoListener(way, "click", this, () => WindowManager.instance.openDialog(HELPERS));
    }
    this.addAutoListener(this.box_rank, "click", this, () => WindowManager.instance.openByActionId(RANKINGS));
    this.addAutoListener(dispatcher, "VaultLogsHelperInfoUpdate", this, this.refreshHelperInfo);
    this.addAutoListener(this.btnJumpLevel, "click", this, this.onClickJumpLevel);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.updateJumpLevelSetting);
    this.addAutoListener(this.itemBigReward, "click", this, this.awardClickHandler);
    for (const [i, button] of this._qiwenArr.entries()) {
      this.addAutoListener(button, "click", this, () => this.showInfoHanlder(i));
    }
    this.addAutoListener(dispatcher, "VAULTLOGS_EVENT_UPDATE", this, this.updateLayerInfo);
    this.addAutoListener(dispatcher, "ADVENTURE_EVENT_UPDATE", this, this.showEvents);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_WARE", this, this.showWaves);
    this.addAutoListener(dispatcher, "MISSION_UPDATE_AWARD_LV", this, this.updateAwardLv);
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateRank);
    this.addAutoRegisteRedPoint(this.imgRedSaodang, ["lineClearOut"]);
    // The dot watches the same names that openPass searches, so a lit dot and the pass that opens
    // belong together.
    this.addAutoRegisteRedPoint(
      this.dotimg_txz,
      PASSES.map(([name]) => name),
    );
    this.addAutoRegisteRedPoint(this.dotimg_rank, [`rankGod0_${TOP_OF_THE_TOMB}`]);
    this.addAutoRegisteRedPoint(this.dotimg_map, ["vaultlogsMapRP"]);
    this.addAutoRegisteRedPoint(this.dotimg_juance, ["adventureRP", "vaultlogsYsRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateLayerInfo();
    this.updateJumpLevelSetting();
    // The answer arrives later as RANK_UPDATE. Until then updateRank shows what PlayerRankingModel
    // already holds, or hides the box.
    PlayerRankingCtrl.instance.getRank(TOP_OF_THE_TOMB, THIS_SERVER);
    this.updateRank();
  }

  /**
   * Redraws all that depends on the current level, and what depends on opened functions besides.
   * It runs on opening and on VAULTLOGS_EVENT_UPDATE.
   */
  private updateLayerInfo(): void {
    const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(VaultLogsModel.instance.currentLayer);
    const rewards = formatItemData(row?.rewards ?? []);
    const shown = Math.min(MOST_REWARDS, rewards.length);
    this.list_reward.width = shown * SLOT;
    // Centres the list by its shown slots, counting the row 10 narrower than its width. Three
    // rewards give a width of 327 and an x of (panel width - 317) / 2. More than six rewards don't
    // widen the list further, though all are put into it.
    this.list_reward.x = (this.width - shown * SLOT + SLOT - 99) / 2;
    this.list_reward.array = rewards;
    this.showLayer();
    // Has to come before showWaves, which reads the visibility of box_nolayer set here to decide
    // whether the bar is shown.
    this.updateQizhiState();
    this.showEvents();
    this.showWaves();
    this.updateAwardLv();
    this.refreshHelperInfo();
    this.btn_juance.visible = this.txt_juance.visible = FuncOpenModel.instance.getFuncIsOpen(NOTES_FUNCTION);
    this.btn_saodang.visible = this.txt_saodang.visible = FuncOpenModel.instance.getFuncIsOpen(SWEEPING);
    this.btn_tongxingzheng.visible = isOffered(PASS) && FuncOpenModel.instance.getFuncIsOpen(PASS);
    this.showAuto();
  }

  /** Who goes down by himself stops that on the main screen. */
  private showAuto(): void {
    const canStart = this.btn_qlmjAuto.isOffered && !MissionModel.instance.auto;
    this.btn_qlmjAuto.visible = canStart && SceneUtil.currScene !== ESTATE;
  }

  private openPass(): void {
    // If the ticket and the level pass both wait, 18800 wins, being earlier in PASSES. With
    // nothing waiting, or when the pass found isn't open yet, the pass of the tomb is opened
    // instead.
    const waits = PASSES.find(([name]) => RedPointCtrl.instance.getRPProperty(name))?.[1] ?? PASS;
    WindowManager.instance.openByActionId(FuncOpenModel.instance.getFuncIsOpen(waits) ? waits : PASS);
  }

  private get isAtTheEnd(): boolean {
    return VaultLogsModel.instance.passedLevel >= SceneCopyLanyuanChuangguanCfg.instance.maxLevel;
  }

  private showLayer(): void {
    const { maxLevel } = SceneCopyLanyuanChuangguanCfg.instance;
    const model = VaultLogsModel.instance;
    const last = model.getLastchapterData(model.currentChapter);
    this.txt_chapter.text = `第${model.currentChapter}章 ${last?.chapterName ?? ""}`;
    // Once the highest level is passed, both labels show that level, as there is no further one to
    // go to.
    this.txt_currentgk1.text = `${this.isAtTheEnd ? maxLevel : model.currentLayer}号墓`;
    this.txt_currentgk2.text = `${this.isAtTheEnd ? maxLevel : last?.level}号墓`;
  }

  // ---- the way through the chapter

  private updateQizhiState(): void {
    const { currentChapLayerList: all, currentLayer } = VaultLogsModel.instance;
    // With no levels listed, or none left to pass, this box takes the place of the rewards and
    // their title.
    this.box_nolayer.visible = all.length === 0 || this.isAtTheEnd;
    this.list_reward.visible = this.txt_rewards.visible = !this.box_nolayer.visible;
    // An odd last level is left out, so 21 levels are spread over the flags as 20.
    const levels = all.slice(0, all.length - (all.length % 2));
    // With 20 levels the step is 2, and the flags stand for the levels at 0, 2, 4 and so on up to
    // 18. The lower bound of 1 matters for short chapters: four levels would give 0.4, and a
    // fractional index finds no row.
    const step = Math.max(1, levels.length / FLAGS);
    for (const [i, flag] of this._qzarr.entries()) {
      const level = levels[i * step]?.level ?? 0;
      const [image, text] = [flag.getChildByName("img_1"), flag.getChildByName("txt_1")];
      if (text instanceof Text) text.text = `${level}`;
      if (!(image instanceof Image)) continue;
      const isPassed = level < currentLayer;
      image.skin = `lanyuan/${isPassed ? "img_lanyuan_yitongguan" : level === currentLayer ? "img_vq_qizhi02" : "img_vq_qizhi03"}.png`;
      // The passed picture sits at an offset inside its flag. The position is set back to 0 for
      // the others because the same image is reused when the level or chapter changes.
      image.pos(isPassed ? 27 : 0, isPassed ? 31 : 0);
    }
    // Counts the levels between the start of the chapter and the current one. In a chapter of 20
    // levels from 21 on, level 24 gives 3; with a step of 2 that leaves a remainder, and
    // Math.floor(1.5) picks placesBetween[1], between the second and third flags. Level 25 gives 4
    // and stands on a flag itself, so the marker is hidden. Beyond the last flag the index is 9,
    // for which there is no place, and the marker is hidden as well.
    const passed = currentLayer - (levels[0]?.level ?? 0);
    const place = passed % step === 0 ? undefined : placesBetween[Math.floor(passed / step)];
    this.img_doingstate.visible = place !== undefined;
    if (place) this.img_doingstate.pos(...place);
    [, this.txt_tishi.text] = VaultLogsModel.instance.getDaoDouMainTipInfo();
  }

  private showWaves(): void {
    const cfg = SceneCopyLanyuanChuangguanCfg.instance;
    // The level is capped at the highest one, so that the last row is still used when the current
    // level lies beyond it.
    const row = cfg.getCfgByLv(Math.min(VaultLogsModel.instance.currentLayer, cfg.maxLevel));
    const [killed, needed] = [MissionModel.instance.curWare, row?.waves ?? 0];
    // Without a row needed is 0, and the way counts as open at once. Otherwise 3 of 5 waves keep
    // the bar, and the fifth swaps it for the button with its light.
    const isOpen = killed >= needed;
    this._rankProCtrl?.setProgress(killed, needed);
    this.progressTip.text = `还需击杀${needed - killed}波怪物，才能开启下墓`;
    this.goBar.visible = !isOpen && !this.box_nolayer.visible;
    this.btn_xiamu.visible = isOpen;
    this.btnJumpLevel.visible = isOpen && FuncOpenModel.instance.getFuncIsOpen(JUMPING);
    this.light.visible = isOpen;
    if (isOpen) this.light.play();
    else this.light.stop();
  }

  private onClickJumpLevel(): void {
    const isOn = RenameModel.instance.getSettingInfoByID(JUMP_SETTING) === 1;
    // Asks for the opposite of the stored value and stores nothing here. The button is set from
    // the model again on SETTING_RES.
    RenameCtrl.instance.getSettingSetReq(JUMP_SETTING, isOn ? 0 : 1);
  }

  private updateJumpLevelSetting(): void {
    this.btnJumpLevel.selected = RenameModel.instance.getSettingInfoByID(JUMP_SETTING) === 1;
  }

  private goDown(): void {
    // Being at the end isn't enough for the notice: with a gate in MissionModel the challenge is
    // still tried.
    if (this.isAtTheEnd && !MissionModel.instance.gate) SystemNoticeManager.instance.addNotice("暂无可下斗古墓");
    else {
      this.close();
      MissionCtrl.instance.tryChallenge();
    }
  }

  // ---- what the player meets and gets

  private showEvents(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(NOTES_FUNCTION);
    // While the function is closed the list is taken as empty, which hides all four buttons; both
    // texts are hidden too. Events after the fourth have no button.
    const events = isOpen ? VaultLogsModel.instance.eventList : [];
    for (const [i, button] of this._qiwenArr.entries()) {
      const event = events[i];
      button.visible = event !== undefined;
      if (event) button.data = event;
    }
    this.txt_qiwen.visible = isOpen;
    this.txt_noqiwen.visible = isOpen && events.length === 0;
  }

  private showInfoHanlder(index: number): void {
    // The event is looked up at the click, since the list may have changed after the listener was
    // added; one that is gone opens nothing.
    const event = VaultLogsModel.instance.eventList[index];
    if (event) WindowManager.instance.openDialog(INFO, [event, "qiwen"]);
  }

  /** The first big reward that waits, or else the next one on the way. */
  private updateAwardLv(): void {
    const cfg = SceneCopyLanyuanChuangguanCfg.instance;
    const { currentLayer } = VaultLogsModel.instance;
    // With awardLvs [30, 40] the row of level 30 is shown, _awardLv becomes 30 and the item can be
    // claimed. With an empty list the row comes from getSpeCfgByLv, _awardLv is -1 and the text
    // names the level that brings the reward.
    const [waiting] = MissionModel.instance.awardLvs;
    const row = waiting === undefined ? cfg.getSpeCfgByLv(currentLayer) : cfg.getCfgByLv(waiting);
    this.goBigReward.visible = row !== null;
    this._awardLv = waiting !== undefined && row ? waiting : -1;
    const isReady = this._awardLv > 0;
    const [item] = row?.bigReward ?? [];
    if (item) this.itemBigReward.data = [...item, 0, null];
    // The item gives its tip only while nothing can be claimed, because a click then belongs to
    // awardClickHandler.
    this.itemBigReward.needTip = !isReady;
    this.txtBigReward.text = isReady ? "点击领取" : `${row?.level}号墓可得`;
    this.txtBigReward.color = isReady ? "#2be45c" : "#ffffff";
    this.rpBigReward.visible = this.imgCanReward.visible = this.effectBox.visible = isReady;
    if (isReady) this.shine.play();
    else this.shine.stop();
  }

  private awardClickHandler(): void {
    // The item can be clicked at any time. Nothing is sent as long as the table has no row for -1,
    // the value that stands for no claim.
    const row = SceneCopyLanyuanChuangguanCfg.instance.getCfgByLv(this._awardLv);
    if (row) DungeonCtrl.instance.getCopyAward(row.mapId, row.level, BIG_REWARD);
  }

  /** The last one who has lent a hand today, or the way to ask for it. */
  private refreshHelperInfo(): void {
    // helpersInfo is [today, log]: this takes the last helper of today and his card, the fourth
    // field. No answer yet or nobody today both give undefined.
    const card = VaultLogsModel.instance.helpersInfo?.[0].at(-1)?.[3];
    this.boxPlayer.visible = card !== undefined;
    this.bntHelp.visible = !card && FuncOpenModel.instance.getFuncIsOpen(HELP);
    if (!card) return;
    // The card has svip before vip, while setVip takes vip first.
    const [, name, occ, icon, frame, svip, vip] = card;
    this.labName.text = name;
    this.head.setHeadIcon(icon, occ);
    this.head.setHeadBg(frame);
    this.head.setVip(vip, svip);
  }

  private updateRank(): void {
    // Takes the first of the ranking, if one is known. Its fields are read by position, with the
    // two between vip and freeVip skipped, so they must follow the layout of the ranking rows.
    const first = PlayerRankingModel.instance.getRanksByType(TOP_OF_THE_TOMB, THIS_SERVER)?.[0];
    this.box_rank.visible = first !== undefined;
    if (!first) return;
    const [, occ, name, vip, , , freeVip, frame, icon] = first;
    this.nameTxt.text = name;
    this.rankHead.setHeadIcon(icon, occ);
    this.rankHead.setHeadBg(frame);
    this.rankHead.setVip(freeVip, vip);
  }
}
