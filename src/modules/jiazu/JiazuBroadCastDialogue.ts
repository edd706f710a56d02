/*
 * Shows which sect the player's guild stands by, or when that function opens. Opening, guild news
 * and a one-second loop all lead to the same redraw, which reads everything afresh from the
 * models. If the function is open but the guild has no sect yet, the leader's client picks one by
 * itself.
 */
import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { SixKarmaCopyModel } from "../sixkarmacopy/SixKarmaCopyModel";
import { SixSectsModel } from "../sixsects/SixSectsModel";
import { JiazuCtrl } from "./JiazuCtrl";
import { JiazuModel } from "./JiazuModel";
import { JiazuBroadCastUI } from "./ui/JiazuBroadCastUI";

const SECTS = 93210;
const CHOICE = 3052;
const SECOND = 1000;
const FIRST_CHOICE = 4;

/** What a guild does together, and which sect it stands by. */
export class JiazuBroadCastDialogue extends JiazuBroadCastUI {
  /** Whether a guild without a sect has been given one: it is asked for once, until the answer comes. */
  private isAsked = false;

  protected override initialize(): void {
    super.initialize();
    this.goSixChoose.on("click", this, this.choose);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_HURT_RES", this, this.guildCame);
    this.addAutoRegisteRedPoint(this.rp, ["jiazu_six_karma"]);
    // The loop keeps the opening time current and swaps to the open view without needing an event.
    this.timerLoop(SECOND, this, this.showSect);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showSect);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.isAsked = false;
    this.showSect();
  }

  private guildCame(): void {
    // Guild news counts as the answer; if the guild is still without a sect, the redraw may ask
    // again.
    this.isAsked = false;
    this.showSect();
  }

  private showSect(): void {
    const open = FuncOpenModel.instance;
    const { sixKarma } = JiazuModel.instance;
    const isOpen = open.getFuncIsOpen(SECTS);
    this.goSixChoose.visible = isOpen;
    this.goSixChooseEmpty.visible = !isOpen;
    if (!isOpen) {
      const time = open.getFuncOpenCondition(SECTS);
      this.txtCd.text = time ? `${time}后开启` : open.getFuncOpenTipById(SECTS);
    } else if (sixKarma > 0) {
      const texts = SceneCopySixKarmaCfg.instance.getNpcBlendIdByAreaId(sixKarma);
      this.txtSixName.text = BlendCfg.instance.getStringParam(texts)?.[0] ?? "";
      SixKarmaCopyModel.instance.setGlolveSkin(this.imgSixIcon, sixKarma);
    } else this.askForSect();
  }

  private askForSect(): void {
    const { setFightValue, setAutoApplyValue, setApplyLimitValue } = JiazuModel.instance;
    // The flag stops the loop from sending a request every second, even when the server refuses
    // and no guild news follows. Members who don't lead return before it is set, so one who
    // becomes leader later can still ask.
    if (this.isAsked || !JiazuModel.instance.isSelfZuZhang()) return;
    this.isAsked = true;
    const sect = SixSectsModel.instance.equipPos[FIRST_CHOICE] ?? 1;
    // The message carries all settings at once, so the current ones go along unchanged beside the
    // sect.
    JiazuCtrl.instance.familySetReq(setFightValue, setAutoApplyValue, setApplyLimitValue, sect);
  }

  private choose(): void {
    if (JiazuModel.instance.isSelfZuZhang()) WindowManager.instance.openDialog(CHOICE);
    else SystemNoticeManager.instance.addNotice("不是族长不能操作", true);
  }
}
