/*
 * Shows somebody else's escort with its owner, the help it has had, the reward for helping and a
 * clock that runs each second. A click sends the request for help unless the owner is in the
 * player's own guild. The reward grows with the escort's luck, which FairyModel turns into a
 * percentage.
 */
import { COLOR_GREEN, COLOR_RED, getColorByQuality } from "../common/colours";
import { timeStampToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { FairyCfg } from "../config/FairyCfg";
import { jiazuFacts } from "../jiazu/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { FairyCtrl } from "./FairyCtrl";
import { FairyModel } from "./FairyModel";
import type { Escort } from "./messages";
import { ASSISTS_EACH } from "./rules";
import { FairyRobCellUI } from "./ui/FairyRobCellUI";

const SECOND = 1000;

/** An escort of somebody else, with what helping brings. */
export class FairyRobCell extends FairyRobCellUI {
  protected override initialize(): void {
    super.initialize();
    this.btnActive.on("click", this, this.assist);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.timerLoop(SECOND, this, this.showTime);
  }

  protected override removeListeners(): void {
    // Ends the loop started in addListeners; both calls need the same caller and method to match.
    this.clearTimer(this, this.showTime);
    super.removeListeners();
  }

  override setData(escort: Escort | null): void {
    super.setData(escort);
    if (!escort) return;
    const [kind, , luck, , owner, assisted] = escort;
    const row = FairyCfg.instance.getCfgById(kind);
    // A missing parameter counts as 0, which shows the count in red.
    const most = BlendCfg.instance.getIntParam(ASSISTS_EACH)?.[0] ?? 0;
    const { instance: model } = FairyModel;
    this.txtPlayerName.text = owner;
    this.txtName.text = row?.name ?? "";
    this.txtName.color = getColorByQuality(row?.quality ?? 0);
    this.txtRemainedCount.text = `${assisted}/${most}`;
    // With a limit of 3, 2/3 is green and 3/3 red.
    this.txtRemainedCount.color = assisted >= most ? COLOR_RED : COLOR_GREEN;
    // false asks for the helper's share and not the owner's.
    this.list.array = model.getFairyRewardShow(kind, model.calcPer(luck)[0], false);
    // Fills the clock at once, so that a cell given a new escort doesn't show the old time until
    // the next tick.
    this.showTime();
  }

  private showTime(): void {
    this.txtTime.text = timeStampToMMSS(this.data?.[3] ?? 0);
  }

  private assist(): void {
    // Read by position from the tuple, with defaults for a cell that has no escort.
    const [, id = 0, , , owner = "", , , guildId = ""] = this.data ?? [];
    // The first test keeps two players without a guild from counting as members of the same one.
    if (guildId !== "" && guildId === jiazuFacts.guildId()) {
      SystemNoticeManager.instance.addNotice("同帮会玩家不可协助", true);
      return;
    }
    FairyCtrl.instance.interceptFairy([id]);
    // Kept in the model because the reply to the request brings a code and no name.
    FairyModel.instance.targetRobPlayerName = owner;
  }
}
