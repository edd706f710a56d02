/*
 * Shows one of five paths at a time, with its units, rewards and daily counters, and starts the
 * journey to the chosen unit. The chosen path and unit live in the actions object; updateView
 * reads the path from there and sets everything else to match. A page reports its choice through
 * selectHandler, which fills in name, rewards and model. Server news arrives by events: copy info
 * redraws the whole view, while boss and follow news touch just the dots and the choices.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Text } from "../../engine/text/Text";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { hasSupreme, UnitActions } from "../bossMaps/UnitActions";
import { ruleHelp } from "../common/alerts";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneCopySixKarmaCfg, type Unit } from "../config/SceneCopySixKarmaCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { getSceneLimitTimeInfo } from "../jiumentidu/sceneLimitTime";
import { showRewards } from "../lilian/showRewards";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BossStage } from "../zongzi/BossStage";
import { entrancePage } from "./entrancePage";
import { sixkarmaFacts } from "./facts";
import { MONSTER, TIMED_MAPS, TIMED_SCENE } from "./places";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";
import { GATHER, LOCAL, NORTH, type Progress, SIX_PATHS, SixKarmaCopyModel, SOUTH, TIMED } from "./SixKarmaCopyModel";
import type { SixKarmaPage } from "./SixKarmaPage";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";
import { SixKarmaEntrancePanelUI } from "./ui/SixKarmaEntrancePanelUI";

const SECOND = 1000;
const [SUPREME, SETTINGS, LOGS] = [351, 901205, 2817];
const [CHEER, SUMMARY, MAPS] = [2950, 2952, 26008];
/**
 * Automatic deliveries are kept under this id among the bosses that are fought automatically.
 */
const DELIVERIES = 999;
const PALACE_RULE = 20949;
const [LEFT, HIDDEN] = ["#6bda8a", "#ec7171"];

/**
 * How the view is arranged for one path. The names mislead a little: top is an x, while center and
 * reward are y positions.
 */
interface Look {
  readonly rule: number;
  readonly bg: string;
  readonly center: number;
  readonly top: number;
  readonly reward: number;
}
const wheel = "liudaolunhui/bj_ldlh_bg2.png";
const palace = "shanggushenmu/bg_sgsm_dibg.png";
/**
 * A path without an entry here isn't drawn: updateView returns before it changes anything.
 */
const looks = new Map<number, Look>([
  [LOCAL, { rule: 20938, bg: wheel, center: 700, top: 130, reward: 566 }],
  [GATHER, { rule: 20937, bg: "liudaolunhui/bg_ldlh_bg.png", center: 785, top: 130, reward: 566 }],
  [NORTH, { rule: 20940, bg: palace, center: 730, top: 160, reward: 566 }],
  [SOUTH, { rule: 20939, bg: palace, center: 730, top: 160, reward: 566 }],
  [TIMED, { rule: 20941, bg: palace, center: 685, top: 160, reward: 520 }],
]);
/** Where the frame with all that the player can do ends. */
const FRAME_END = 1016;

/** The way to the six paths: whom one meets on each of them, and what can still be won there today. */
export class SixKarmaEntrance extends SixKarmaEntrancePanelUI {
  private readonly actions = new UnitActions<Unit>(this, () => [this.autoKill, this.autoCollect], sixkarmaFacts, LOCAL);
  /**
   * True on the timed path, where the top shows a countdown instead of the active level.
   */
  private _showTime = false;
  private _targetTime = 0;
  private stage: BossStage | null = null;
  private buttons: readonly Button[] = [];
  private dots: readonly Image[] = [];

  private get model(): SixKarmaCopyModel {
    return SixKarmaCopyModel.instance;
  }

  private get pages(): readonly SixKarmaPage[] {
    return [this.page1, this.page2, this.page3, this.page4];
  }

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    for (const page of this.pages) {
      page.root = this;
      page.selectHandler = (unit) => this.onUnitSelect(unit);
      // The pages start off the display list; showCurrentPage brings in the one that is needed.
      page.removeSelf();
    }
    // Button and dot i stand for entry i of the model's funcIdList, so all three must keep the
    // same order.
    this.buttons = [this.m_btn1, this.m_btn2, this.m_btn3, this.m_btn4, this.m_btn5];
    this.dots = [this.m_btnR1, this.m_btnR2, this.m_btnR3, this.m_btnR4, this.m_btnR5];
    this.stage = new BossStage(this, this.avatarBox);
  }

  /** A boss, to be shown at once. */
  protected override setOpenParam(occ: number | null): void {
    const unit = SceneCopySixKarmaCfg.instance.getCfgByOccId(occ ?? 0);
    if (unit) {
      this.actions.funcId = this.model.getFuncIdByMapId(unit.mapId);
      // Three pages are told of the wanted unit, though just the one that fits the path will be
      // shown.
      for (const page of [this.page1, this.page3, this.page4]) page.wanted = unit.occ;
    } else this.actions.funcId = entrancePage.take() || this.firstOpen();
    // A window already on the stage is redrawn at once; otherwise onOpened does it.
    if (this.displayedInStage) this.updateView();
  }

  /** The last one that has opened is news. */
  private firstOpen(): number {
    const open = this.model.funcIdList.filter((funcId) => FuncOpenModel.instance.getFuncIsOpen(funcId));
    // A path with a red point wins over one that is merely open. If GATHER and NORTH are open and
    // only NORTH is lit, NORTH is taken; with nothing open it is LOCAL.
    return open.find((funcId) => this.model.checkFuncRed(funcId)) ?? open[0] ?? LOCAL;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    const windows = WindowManager.instance;
    this.addAutoListener(dispatcher, "SIXKARMA_COPYINFO", this, this.updateView);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.checkUpdateRedPoint);
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.checkUpdateRedPoint);
    this.addAutoListener(dispatcher, "ZHIZUN_UPDATE", this, this.showChoices);
    this.addAutoListener(dispatcher, "BOSS_AUTO_FIGHT_UPDATE", this, this.showChoices);
    // The handlers are closures, so the rule, the logs and the unit are those of the moment of the
    // click.
    const taps: readonly (readonly [Button | typeof this.btnFollow, () => void])[] = [
      [this.btnRule, () => ruleHelp(looks.get(this.actions.funcId)?.rule ?? 0)],
      [this.btnRule2, () => ruleHelp(PALACE_RULE)],
      [this.btnFollow, () => this.actions.follow()],
      [this.autoKill, () => this.actions.fightAlone()],
      [this.autoCollect, () => this.actions.fightAlone()],
      [this.autoNpc, () => this.deliverAlone()],
      [this.aiBtn, () => windows.openDialog(SUPREME)],
      [this.btnChallenge, () => this.challenge()],
      [this.btnGlove, () => windows.openDialog(CHEER)],
      [this.btnRank, () => windows.openDialog(SUMMARY)],
      [this.btnLogToday, () => windows.openDialog(LOGS, this.model.getLogInfo())],
      [this.btnDrop, () => windows.openDialog(LOGS, this.model.getDropInfo())],
      [this.btnViewMap, () => windows.openDialog(MAPS)],
      [this.autoSetBtn, () => windows.openDialog(SETTINGS, SIX_PATHS)],
    ];
    for (const [button, tapped] of taps) this.addAutoListener(button, "click", this, tapped);
    for (const [i, button] of this.buttons.entries()) {
      this.addAutoListener(button, "click", this, () => {
        // A path that is still closed can be looked at too; its button is merely gray, and
        // challenge does the check.
        this.actions.funcId = this.model.funcIdList[i] ?? LOCAL;
        this.updateView();
      });
    }
    // Drives the rest times and the countdown; removeListeners stops it again.
    this.timerLoop(SECOND, this, this.update);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.update);
    super.removeListeners();
  }

  /** What isn't shown at the moment belongs to nobody else. */
  protected override onDestroy(): void {
    for (const part of [...this.pages, this.btnRule2]) part.destroy();
    super.onDestroy();
  }

  override onOpened(): void {
    super.onOpened();
    // Draws what is already known, so the window isn't blank while the answers to the two requests
    // are on their way.
    this.updateView();
    SixKarmaCopyCtl.instance.GetSixKarmaCopyInfo();
    DungeonCtrl.instance.getBoss();
  }

  // ---- what is shown

  updateView(): void {
    const funcId = this.actions.funcId;
    const look = looks.get(funcId);
    if (!look) return;
    this.updateBtns();
    this.bg.skin = look.bg;
    const mapId = this.model.getMapIdByFuncId(funcId);
    this.imgLand.skin = `resources/batch_image/path_${mapId}.jpg`;
    const [isLocal, isGather, isPalace] = [funcId === LOCAL, funcId === GATHER, funcId === NORTH || funcId === SOUTH];
    this.goTopTargetCon.visible = this.goSoul.visible = this.btnViewMap.visible = !isLocal;
    this.bossCon.visible = !isLocal && !isGather;
    if (!this.bossCon.visible) this.sayBox.visible = false;
    this.autoKill.visible = !isGather;
    this.autoCollect.visible = this.autoNpc.visible = isGather;
    // The button is put in at index 0, behind the other children. On other paths it is taken off
    // but not destroyed, so it can come back.
    if (isPalace) this.goTopTargetCon.addChildAt(this.btnRule2.pos(0, 0), 0);
    else this.btnRule2.removeSelf();
    this.goCenter.y = look.center;
    this.goTopTarget.x = look.top;
    this.goRewardBoss.y = look.reward;
    this._showTime = funcId === TIMED;
    // Has to follow the lines above, as it measures from goCenter.y and counts the rows that are
    // visible.
    this.arrange();
    // Comes after the backgrounds and bossCon are set: a unit chosen by the page reads the one
    // and, on a timed map, replaces the land picture.
    this.showCurrentPage();
    this.updateTop();
    this.updateBottom();
    this.updateRedPoint();
  }

  /** The rows of the frame share out the room that it has. */
  private arrange(): void {
    // The frame fills what is left down to 1016: a center of 700 gives a height of 316, one of 785
    // gives 231.
    const height = FRAME_END - this.goCenter.y;
    this.goCenter.height = this.frame.height = height;
    this.goAction.y = height - this.goAction.height - 6;
    this.txtUnit.visible = this.actions.funcId !== GATHER;
    const rows = [this.txtUnit, this.goSoul, this.goCost].filter(({ visible }) => visible);
    const step = (this.goAction.y - 8) / rows.length;
    // Each visible row gets an equal share and is centred in it as if 34 high. With goAction.y at
    // 188 and three rows the step is 60, and the rows stand at 23, 83 and 143.
    for (const [i, row] of rows.entries()) row.y = 10 + step * i + (step - 34) / 2;
  }

  private updateBtns(): void {
    for (const [i, button] of this.buttons.entries()) {
      const funcId = this.model.funcIdList[i] ?? 0;
      button.gray = !FuncOpenModel.instance.getFuncIsOpen(funcId);
      if (funcId === this.actions.funcId) this.imgChosen.x = button.x;
    }
  }

  showCurrentPage(): void {
    const funcId = this.actions.funcId;
    const shown = new Map<number, SixKarmaPage>([
      [LOCAL, this.page1],
      [GATHER, this.page2],
      [TIMED, this.page4],
    ]);
    // Both palaces share page3, so it is told its map below before it is shown.
    const page = shown.get(funcId) ?? this.page3;
    for (const other of this.pages) if (other !== page) other.setVisible(false, this.goGroup);
    if (page === this.page3) page.mapId = this.model.getMapIdByFuncId(funcId);
    page.setVisible(true, this.goGroup);
  }

  updateTop(): void {
    if (!this._showTime) {
      this.txtLblTargetLabel.text = "当前活跃等级:";
      this.txtLblTargetValue.text = `${this.model.getActiveLevel()}`;
      return;
    }
    const [start, end] = getSceneLimitTimeInfo(TIMED_SCENE);
    const isOpen = GlobalData.serverTime > start && GlobalData.serverTime < end;
    this.txtLblTargetLabel.text = isOpen ? "结束倒计时:" : "开启倒计时:";
    this._targetTime = isOpen ? end : start;
    this.update();
  }

  private update(): void {
    // Rest times are shown on every path; what follows is for the timed one alone.
    this.actions.showRest();
    if (!this._showTime) return;
    if (this._targetTime > 0 && this._targetTime <= GlobalData.serverTime) {
      this._targetTime = 0;
      this.updateTop();
    } else this.txtLblTargetValue.text = timeStampToHHMMSS(this._targetTime);
  }

  updateBottom(): void {
    const [might, most] = this.model.getSoulProgressInfo();
    this.txtSoulProgress.text = `${might}/${most}`;
    // The bar never outgrows its ground: 120 of 100 fills it just once. A limit of 0 gives an
    // empty bar instead of a division by zero.
    this.imgBarSoulBar.width = this.imgBarSoulBarBg.width * Math.min(1, most > 0 ? might / most : 0);
    showLeft(this.txtCostValue1, this.model.getBossProgressInfo());
    showLeft(this.txtCostValue3, this.model.getSoulRewardProgressInfo());
  }

  updateRedPoint(): void {
    for (const [i, dot] of this.dots.entries()) dot.visible = this.model.checkFuncRed(this.model.funcIdList[i] ?? 0);
    this.gloveDot.visible = this.model.isRewardWaiting;
    // Keeps the common red point in step with the dots that have just been set.
    this.model.updateRedDot();
  }

  private checkUpdateRedPoint(): void {
    this.updateRedPoint();
    this.showChoices();
  }

  // ---- the chosen unit

  private onUnitSelect(unit: Unit): void {
    // Compared before the new unit is stored. The choices are refreshed even for the same unit,
    // while texts, rewards and model are rebuilt only for another one.
    const isNew = unit !== this.actions.unit;
    this.actions.unit = unit;
    this.showChoices();
    if (!isNew) return;
    // What is gathered has no entry as a monster, so the name stays empty and the rewards get the
    // other heading.
    const look = unit.objType === MONSTER ? MonsterResCfg.instance.getCfgById(unit.occ) : null;
    this.txtUnit.text = look ? `${look.name}  Lv.${look.level}` : "";
    this.txtReward.text = look ? "击败奖励" : "采集奖励";
    showRewards(this.rewardBox, [...unit.rewards, ...unit.firstReward], 12);
    if (this.bossCon.visible) this.stage?.selectShowModel(unit.occ);
    // The timed path covers several maps, so the picture follows the chosen unit.
    if (TIMED_MAPS.includes(unit.mapId)) this.imgLand.skin = `resources/batch_image/path_${unit.mapId}.jpg`;
  }

  private showChoices(): void {
    this.actions.showChoices();
    // No entry for deliveries means that they are switched off.
    this.autoNpc.selected = DungeonModel.instance.bosses.getAutoBossById(DELIVERIES)?.[1] ?? false;
  }

  // ---- what the player does

  private deliverAlone(): void {
    if (!hasSupreme()) return;
    // The box flips before the server has answered; BOSS_AUTO_FIGHT_UPDATE later sets it again
    // from what is stored.
    this.autoNpc.selected = !this.autoNpc.selected;
    DungeonCtrl.instance.setAutoFightBoss(DELIVERIES, this.autoNpc.selected);
  }

  private challenge(): void {
    const unit = this.actions.unit;
    if (!unit || !this.actions.isOpen()) return;
    // Timed maps have hours of their own, so being open to the player is not enough here.
    if (TIMED_MAPS.includes(unit.mapId) && !this.model.isCity4Opening()) {
      SystemNoticeManager.instance.addNotice("神将尚未降临，无需前往地宫", true);
      return;
    }
    SixKarmaSceneModel.instance.visit(unit);
    this.close();
  }
}

/**
 * The first figure is what is left: 2/5 is shown in green, 0/5 in red.
 */
function showLeft(text: Text, [current, most]: Progress): void {
  text.text = `${current}/${most}`;
  text.color = current > 0 ? LEFT : HIDDEN;
}
