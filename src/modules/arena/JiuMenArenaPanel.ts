/*
 * The main page of the arena: five opponents to challenge, the player's own standing, the attempts
 * and the waiting time. Opening it requests fresh data and at once draws what ArenaModel holds;
 * the replies then redraw their part through events. Taps end in ArenaCtrl or in another window.
 * The five slots follow the order of the model's sorted list, so a slot number is also the index
 * of the opponent.
 */
import { GlobalData } from "../../base/GlobalData";
import type { FontClip } from "../../engine/text/FontClip";
import type { Text } from "../../engine/text/Text";
import type { Box } from "../../engine/ui/Box";
import { alert } from "../common/alerts";
import { useCurrencyConfirm } from "../common/costs";
import { getIconById, setCurrencyIconSmall } from "../common/items";
import { pownerNumToString } from "../common/numbers";
import { msToHHMMSS } from "../common/timeFormats";
import { ArenaCfg } from "../config/ArenaCfg";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { BOUND_INGOT, INGOT } from "../player/currencies";
import { PlayerModel } from "../player/PlayerModel";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { ArenaCtrl } from "./ArenaCtrl";
import { ArenaModel } from "./ArenaModel";
import { P } from "./places";
import { showOpponent } from "./showOpponent";
import { JiuMenArenaViewUI } from "./ui/JiuMenArenaViewUI";

const SECOND = 1000;
/**
 * The number of the setting that decides whether a tap challenges at once or opens a window first.
 */
const QUICK = 17;
const ATTEMPTS = 73;
const FIGURE_SCALE = 0.8;
const [FIGURE_X, FIGURE_Y] = [110, 286];
const [CHOSEN, RANKS, RECORDS, MORE_TIMES, HONOUR_SHOP, LOULAN] = [298, 290, 291, 59, 235, 158];

/** Five players whose ranks can be fought for. */
export class JiuMenArenaPanel extends JiuMenArenaViewUI {
  private figures: readonly AvatarClip[] = [];

  /**
   * Slots count from 0 here and the layout's names from 1, so "fightBox" and 0 give fightBox1.
   */
  private at<T>(name: string, slot: number): T {
    return (this as unknown as Readonly<Record<string, T>>)[`${name}${slot + 1}`] as T;
  }

  protected override initialize(): void {
    super.initialize();
    this.figures = [0, 1, 2, 3, 4].map((slot) => {
      const clip = AvatarClip.create();
      clip.avatarScale = FIGURE_SCALE;
      clip.pos(FIGURE_X, FIGURE_Y);
      // Put at index 0 so that the figure stands behind what the box already contains.
      this.at<Box>("fightBox", slot).addChildAt(clip, 0);
      return clip;
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "ARENA_TIMES_UPDATE", this, this.updateTimes);
    this.addAutoListener(dispatcher, "ARENA_OBJS_UPDATE", this, this.updateObjs);
    this.addAutoListener(dispatcher, "ARENA_RANKS_UPDATE", this, this.updateTop);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_FIGHT", this, this.updateFight);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.updateQuick);
    const windows = WindowManager.instance;
    for (const slot of [0, 1, 2, 3, 4]) {
      this.addAutoListener(this.at<Box>("fightBox", slot), "click", this, () => this.challenge(slot));
    }
    this.addAutoListener(this.refreshBtn, "click", this, this.refresh);
    this.addAutoListener(this.resetCDBtn, "click", this, this.resetCoolDown);
    this.addAutoListener(this.addBtn, "click", this, () => windows.openDialog(MORE_TIMES, ATTEMPTS));
    this.addAutoListener(this.rankBtn, "click", this, () => windows.open(RANKS));
    this.addAutoListener(this.recordsBtn, "click", this, () => windows.open(RECORDS));
    this.addAutoListener(this.honorBtn, "click", this, () => windows.open(HONOUR_SHOP));
    this.addAutoListener(this.btnLoulan, "click", this, () => windows.open(LOULAN));
    // Sends the opposite of the current setting. The button itself changes when SETTING_RES
    // arrives, not on the tap.
    this.addAutoListener(this.btnMiaosha, "click", this, () =>
      RenameCtrl.instance.getSettingSetReq(QUICK, isQuick() ? 0 : 1),
    );
    this.addAutoRegisteRedPoint(this.jingjiRP, ["arenaRP"]);
    this.addAutoRegisteRedPointByFuncID(this.loulanRP, 120);
  }

  protected override removeListeners(): void {
    // The one-second loop is started outside the automatic listeners and has to be ended by hand.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // The answers come later, so the update calls below work with what is in the model and must
    // cope with missing data.
    ArenaCtrl.instance.getArena();
    ArenaCtrl.instance.getArenaRank();
    this.btnLoulan.visible = WindowManager.instance.canOpen(LOULAN);
    setCurrencyIconSmall(this.refreshImg, BOUND_INGOT);
    this.txtRefreshCost.text = `${priceOf(P.refreshPrice)}`;
    this.updateTimes();
    this.updateObjs();
    this.updateFight();
    this.updateTop();
    this.updateQuick();
    for (const slot of [0, 1, 2, 3, 4]) {
      // The slot is part of the name, which gives the five effects distinct names.
      this.addEffect(`fight${slot}`, "fighteffect", this.at<Box>("fightBox", slot)).pos(30, 50);
    }
  }

  /**
   * Runs on opening and on each change of the times. The old loop is cleared before another is
   * started, and tick is called directly, so that the display is right at once and not a second
   * later.
   */
  private updateTimes(): void {
    const [left, total] = ArenaModel.instance.getTimeInfo();
    this.timesTxt.text = `${left}/${total}`;
    this.timesTxt.color = left > 0 ? "#ffffff" : "#ff3e3e";
    const { arenaTimes } = ArenaModel.instance;
    // The text is left alone until the times have come.
    if (arenaTimes) this.maxRankTxt.text = rankText(arenaTimes[4]);
    this.clearTimer(this, this.tick);
    if (this.coolDown > 0) this.timerLoop(SECOND, this, this.tick);
    this.tick();
  }

  /**
   * Milliseconds until the next duel is free. Entry 0 is the moment it ends, so the result is zero
   * or negative once that has passed, and negative too while no times are known.
   */
  private get coolDown(): number {
    return (ArenaModel.instance.arenaTimes?.[0] ?? 0) - GlobalData.serverTime;
  }

  /** Others can be asked for while no time has to pass. */
  private tick(): void {
    const isWaiting = this.coolDown > 0;
    // Waiting time and refresh button take turns: one group is hidden while the other is shown.
    this.coolDownBox.visible = this.cdTxt.visible = this.resetCDBtn.visible = isWaiting;
    this.refreshBox.visible = this.refreshBtn.visible = !isWaiting;
    if (isWaiting) this.cdTxt.text = msToHHMMSS(this.coolDown);
    else this.clearTimer(this, this.tick);
  }

  private updateObjs(): void {
    const { objs, ownRow } = ArenaModel.instance;
    if (!objs) return;
    if (ownRow) {
      this.curRankTxt.text = rankText(ownRow[4]);
      // A rank without a configuration row counts as having no daily rewards, which brings up
      // unpaidTxt.
      const rewards = ArenaCfg.instance.getCfgByRank(ownRow[4])?.day ?? [];
      fillSlots([this.item1, this.item2], rewards);
      this.unpaidTxt.visible = rewards.length === 0;
    }
    // The slice drops the sixth row, the player's own, which has no figure on the page.
    for (const [slot, row] of objs.slice(0, this.figures.length).entries()) {
      const [, , name, fight, rank] = row;
      const figure = this.figures[slot];
      if (figure) showOpponent(figure, row);
      this.at<Text>("nameTxt", slot).text = name;
      this.at<Text>("rank", slot).text = `第${rank}名`;
      this.at<FontClip>("fightClip", slot).value = pownerNumToString(fight);
    }
  }

  private updateFight(): void {
    this.myFightTxt.value = PlayerModel.instance.fightString;
  }

  private updateTop(): void {
    const { arenaObj } = ArenaModel.instance;
    // The leader arrives in a reply of its own, so the name stays as it is until then.
    if (arenaObj) this.top_name.text = arenaObj[2];
  }

  private updateQuick(): void {
    this.btnMiaosha.selected = isQuick();
  }

  private challenge(slot: number): void {
    const row = ArenaModel.instance.objs?.[slot];
    if (!row) return;
    // Must come before challengeArena, which finds the second fighter through this index. It is
    // set for the other way as well, where the window gets the row itself.
    ArenaModel.instance.selectIndex = slot;
    if (isQuick()) ArenaCtrl.instance.challengeArena(row[0]);
    else WindowManager.instance.open(CHOSEN, row);
  }

  private resetCoolDown(): void {
    // Without the times there is no waiting time to put a price on.
    if (!ArenaModel.instance.arenaTimes) return;
    // Priced by the started second: 90500 ms left count as 91, so a unit price of 2 makes 182. The
    // lower bound of 0 covers a wait that has run out. The figure is fixed when the question
    // appears and does not fall while it stays open.
    const price = priceOf(P.coolDownPrice) * Math.max(0, Math.ceil(this.coolDown / SECOND));
    const icon = `<img src="${getIconById(INGOT, true)}" style="width:40px;height:40px"/>`;
    alert("提示", `消除CD需要消耗${icon}${price}，是否消除？`, [() => ArenaCtrl.instance.resetEnterCD()], []);
  }

  private refresh(): void {
    // The request goes into the callback, so it is up to the confirmation whether it is sent.
    useCurrencyConfirm(BOUND_INGOT, priceOf(P.refreshPrice), () => ArenaCtrl.instance.flushArena());
  }
}

/**
 * These helpers are constants below the class and do not exist until the module has run to its
 * end. Methods may use them, a static initialiser of the class could not.
 */
const isQuick = (): boolean => RenameModel.instance.getSettingInfoByID(QUICK) > 0;
/**
 * A missing parameter counts as a price of 0.
 */
const priceOf = (parameter: number): number => BlendCfg.instance.getIntParam(parameter)?.[0] ?? 0;
/**
 * A rank is shown as a number if the configuration has a row for it, otherwise as not ranked.
 */
const rankText = (rank: number): string => (ArenaCfg.instance.getCfgByRank(rank) ? `${rank}` : "未上榜");
