/*
 * Keeps a row of buttons that come and go with events, and a countdown for the packs on sale. Each
 * button has an update method that works out whether it is due and passes the answer to
 * setBtnVisible, where the visible ones close up. enterScene runs these methods together, because
 * being on the field decides over several of them. The packs keep more state, namely their end,
 * whether new ones came away from the field and whether they have been opened, which
 * limitPackUpdateHandler, loopHandler and showLimitPacks share.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { limitPackFacts } from "../limit_pack/facts";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { resBackFacts } from "../resBack/facts";
import { teamBattleFacts } from "../teamBattle/facts";
import { MainCtrl } from "./MainCtrl";
import type { RoundButton } from "./RoundButton";
import { TimedButtonsUI } from "./ui/TimedButtonsUI";

const STEP = 87;
const TEAM_COPIES = 43;
const [OWN_TEAM, INVITATIONS] = [2652, 2655];
const RED_PACKETS = 80000;
const RETRIEVAL = 243;
const MAIL = 901755;
const LIMITED_PACKS = 357;
const SECOND = 1000;
const NOD_MS = 500;

/** What is there for a while only: invitations, red packets, packs on sale, rewards to fetch back, new mail. */
export class TimedButtons extends TimedButtonsUI {
  /** When the packs on sale are gone; 0 without any. */
  private _endTimeLimitPack = 0;
  /** New packs have come while the player was elsewhere. */
  private _limitPackNewOpenFlag = false;
  private _hasEnterLimitPack = false;
  private nodding: Tween<Image> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SCENE_ENTER", this, this.enterScene);
    this.addAutoListener(dispatcher, "FUNC_OPEN_UPDATE", this, this.enterScene);
    this.addAutoListener(dispatcher, "TEAM_COPY_ASK_LIST_UPDATE", this, this.updateTeamInviteBtn);
    this.addAutoListener(dispatcher, "RES_BACK_UPDATE", this, this.updateResBack);
    this.addAutoListener(dispatcher, "LIMIT_PACK_UPDATE", this, this.limitPackUpdateHandler);
    this.addAutoListener(dispatcher, "RED_POINT", this, this.updateRedBag);
    this.addAutoListener(dispatcher, "RED_POINT", this, this.freshEmail);
    this.addAutoListener(this.resback, "click", this, openFunction, [RETRIEVAL]);
    this.addAutoListener(dispatcher, "TEAM_BATTLE_MATCH_UPDATE", this, this.updateTeamWaitBtnShow);
    this.addAutoListener(this.teamInviteBtn, "click", this, () => WindowManager.instance.openPanel(INVITATIONS));
    this.addAutoListener(this.teamWaitBtn, "click", this, () => WindowManager.instance.openPanel(OWN_TEAM));
    this.addAutoListener(this.redBagBtn, "click", this, openFunction, [RED_PACKETS]);
    this.addAutoListener(this.emailNotice, "click", this, openFunction, [MAIL]);
    this.addAutoListener(this.limitPackBtn, "click", this, this.showLimitPacks);
  }

  override onOpened(): void {
    super.onOpened();
    this.enterScene();
    this.timerLoop(SECOND, this, this.loopHandler);
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.clearTimer(this, this.loopHandler);
    this.showLimitTween(false);
  }

  private get isOnField(): boolean {
    return MainCtrl.instance.sceneType === 0;
  }

  private enterScene(): void {
    this.updateTeamInviteBtn();
    this.updateTeamWaitBtnShow();
    this.updateRedBag();
    this.updateResBack();
    this.freshEmail();
    // Packs that came during another scene open by themselves on return to the field. This goes
    // before the handler below, which then finds them looked at and does not start the beckoning.
    if (this._limitPackNewOpenFlag && this.isOnField) this.showLimitPacks();
    this.limitPackUpdateHandler();
  }

  /** From right to left. */
  private get _btnLayoutList(): readonly RoundButton[] {
    return [this.limitPackBtn, this.redBagBtn, this.teamInviteBtn, this.teamWaitBtn, this.resback, this.emailNotice];
  }

  private setBtnVisible(button: RoundButton, isVisible: boolean): void {
    button.visible = isVisible && !DeviceInfoManager.isSn_shenhe();
    // The visible buttons are all placed again, since one that comes or goes moves those after it:
    // with red packets and mail alone, x is 0 and -87.
    for (const [i, shown] of this._btnLayoutList.filter(({ visible }) => visible).entries()) shown.x = 0 - STEP * i;
  }

  private updateTeamInviteBtn(): void {
    const isInvited = FuncOpenModel.instance.getFuncNeedShow(TEAM_COPIES) && teamBattleFacts.invitations() > 0;
    this.setBtnVisible(this.teamInviteBtn, isInvited);
    // The button ignores a value it already has, so repeated updates do not jerk the swing.
    this.teamInviteBtn.swings = isInvited;
  }

  /** The way back to the team that the player waits in. */
  private updateTeamWaitBtnShow(): void {
    this.setBtnVisible(this.teamWaitBtn, teamBattleFacts.isWaiting() && this.isOnField);
  }

  /** Away from the field its place stays free. */
  private updateRedBag(): void {
    const isThere =
      FuncOpenModel.instance.getFuncIsOpen(RED_PACKETS) &&
      (["redBagRp", "redBagFactionRp"] as const).some((name) => RedPointCtrl.instance.getRPProperty(name));
    this.setBtnVisible(this.redBagBtn, isThere);
    this.redBagBtn.swings = isThere;
    // For the layout the button stays visible, or the others would close the gap; alpha hides it,
    // and the mouse is switched off so that the unseen button takes no clicks.
    this.redBagBtn.alpha = this.isOnField ? 1 : 0;
    this.redBagBtn.mouseEnabled = this.isOnField;
  }

  private freshEmail(): void {
    const hasNews = FuncOpenModel.instance.getFuncIsOpen(MAIL) && RedPointCtrl.instance.getRPProperty("emailRP");
    this.setBtnVisible(this.emailNotice, hasNews && this.isOnField);
  }

  private updateResBack(): void {
    const hasRest = FuncOpenModel.instance.getFuncIsOpen(RETRIEVAL) && resBackFacts.hasBackRes();
    this.setBtnVisible(this.resback, hasRest && this.isOnField);
  }

  // ---- limited packs

  private limitPackUpdateHandler(): void {
    const end = limitPackFacts.end();
    // Compared before the next line overwrites the old end: 0 there means that no packs were
    // known, so an end that appears now is a new offer.
    if (end !== null && this._endTimeLimitPack === 0 && !this.isOnField) this._limitPackNewOpenFlag = true;
    this._endTimeLimitPack = end ?? 0;
    const isShown = end !== null && this.isOnField && WindowManager.instance.canOpen(LIMITED_PACKS);
    // Placed before showLimitTween, which takes the tip's x from the button.
    this.setBtnVisible(this.limitPackBtn, isShown);
    this.loopHandler();
    this.showLimitTween(isShown && !this._hasEnterLimitPack);
  }

  private loopHandler(): void {
    const end = this._endTimeLimitPack;
    this.limitPackBtn.timeTxt.text = end > 0 ? timeStampToHHMMSS(end) : "";
    // The packs last while end is later than the server's time; at the very millisecond they are
    // over. The 0 set below makes later rounds stop here until an update brings another end.
    if (end === 0 || end > GlobalData.serverTime) return;
    this._endTimeLimitPack = 0;
    this.setBtnVisible(this.limitPackBtn, false);
    this.showLimitTween(false);
  }

  private showLimitPacks(): void {
    this._limitPackNewOpenFlag = false;
    this._hasEnterLimitPack = true;
    this.showLimitTween(false);
    WindowManager.instance.open(LIMITED_PACKS);
  }

  /** The packs beckon until the player has looked at them. */
  private showLimitTween(beckons: boolean): void {
    this.limitPackTip.visible = beckons;
    // Whatever ran before is removed first, so repeated updates do not pile up tweens or effects.
    this.nodding?.stop();
    this.nodding = null;
    this.removeEffect("limitPack");
    if (!beckons) return;
    // With its mouse off, the effect lets clicks through to the button it lies on.
    this.addEffect("limitPack", "activityEnter", this.limitPackBtn).pos(-11, -8).mouseEnabled = false;
    this.limitPackTip.x = this.limitPackBtn.x - this.limitPackTip.width + 50;
    // Back to -110 first, as a stopped nod may have left the tip lower; it then moves between -110
    // and -100.
    this.limitPackTip.y = -110;
    const nod = new Tween<Image>(this.limitPackTip).to({ y: -100 }, NOD_MS);
    this.nodding = nod.repeat(Number.POSITIVE_INFINITY).yoyo().start();
  }
}

/**
 * Declared after the class that uses it, which works because addListeners reads it at run time,
 * when the module has been evaluated to its end.
 */
const openFunction = (funcId: number): void => WindowManager.instance.openByActionId(funcId);
