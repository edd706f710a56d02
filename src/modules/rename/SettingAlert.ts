/*
 * Shows the player's name, ids and guild, and turns taps into stored settings, agreements and
 * other windows. Settings flow in a circle: RenameCtrl sends a request, the server's list lands in
 * RenameModel, and SETTING_RES brings it to updateSettings. The volumes are the exception, since
 * slider and switch move at once and are stored afterwards. Two things belong to the host: the
 * club button, which is shown and hidden as windows open and close, and Douyin's touch event. Both
 * are let go in removeListeners.
 */
import { GlobalData } from "../../base/GlobalData";
import { AppConfig } from "../../base/platform/AppConfig";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { type HostButton, miniGameHost, type PagePoint } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { Stage } from "../../engine/stage/Stage";
import type { Slider } from "../../engine/ui/Slider";
import { alert, ruleAlert } from "../common/alerts";
import { CopyText } from "../common/clipboard";
import { ModulesUtil } from "../common/ModulesUtil";
import { openAlert } from "../commonAlert/openAlert";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { playerHeadFacts } from "../player_head/facts";
import { SoundCtrl } from "../sound/SoundCtrl";
import { isLiftedOn, isWeChatProper, pagePlace } from "./hostTouch";
import { RENAMING_PRICE } from "./messages";
import { RenameCtrl } from "./RenameCtrl";
import { RenameModel } from "./RenameModel";
import { NEWS, Setting } from "./settings";
import { SettingAlertUI } from "./ui/SettingAlertUI";

const [SETTINGS, REMINDERS, TARGET_HEAD] = [1302, 1301, 45];
/** Asks for a line of text. */
const RENAMING = 900817;
const LONGEST_NAME = 6;
const CONTACT = 900813;
const SUGGESTIONS = 901721;
const [ANNOUNCEMENTS, OFFICIAL_ACCOUNT, SIGN_IN, TIMED_ACTIVITY] = [225, 229, 6, 144];

const SWITCHES = {
  m_gjsz_switch1: 3,
  m_gjsz_switch2: 4,
  m_gjsz_switch3: 21,
  m_gjsz_switch4: 6,
  m_gjsz_switch5: 7,
  m_gjsz_switch6: 35,
} as const;
const switches = Object.entries(SWITCHES) as [keyof typeof SWITCHES, number][];

const [USER_AGREEMENT, PRIVACY] = [99, 100];
const ASK_AGAIN_MS = 2000;
const APP_NOTICES = 15;
const SERVICE_SIZE = [90, 60] as const;
/** A row of buttons that this host doesn't need. */
const HOST_ROW = 76;

/** Who the player is, how loud the game is, what it does by itself, and the ways to its makers. */
export class SettingAlert extends SettingAlertUI {
  /**
   * Set from the press on a slider until the finger lifts; null means that a lift has nothing to
   * store.
   */
  private dragged: Slider | null = null;
  /** When an agreement was asked for that hasn't come yet. */
  private readonly asked = new Map<number, number>();
  private clubButton: HostButton | null = null;
  /**
   * Never set back, so one dialog asks once however often it is opened.
   */
  private hasAskedForPush = false;

  protected override initialize(): void {
    super.initialize();
    RenameCtrl.instance.getSettingReq();
    const { isApp, isDouyin, isHuawei } = Platform;
    this.goApp.visible = isApp;
    this.goWx.visible = isWeChatProper();
    this.goTT.visible = isDouyin;
    this.outBtn.visible = isHuawei;
    this.kefu_btn.visible = !isApp;
    this.gonggao_btn.visible = !DeviceInfoManager.onOHos();
    // The same four conditions as above: with none of the host's parts visible their row is empty,
    // so the links move up by 76 and the dialog loses as much.
    if (!isApp && !isDouyin && !isHuawei && !isWeChatProper()) {
      this.linkBox.y -= HOST_ROW;
      this.height -= HOST_ROW;
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.updateSettings);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_NAME", this, this.updateName);
    this.addAutoListener(dispatcher, "PANEL_OPEN", this, this.onOpenDialog);
    this.addAutoListener(dispatcher, "PANEL_CLOSE", this, this.onCloseDialog);
    this.addAutoListener(Stage.instance, "mouseup", this, this.setStageOUT);
    for (const slider of [this.m_music_slider, this.m_sound_slider]) {
      this.addAutoListener(slider, "mousedown", this, this.setHmedicineOUT, [slider]);
      this.addAutoListener(slider, "change", this, this.hear);
    }
    this.addAutoListener(this.m_music_switch, "click", this, this.m_music_switchHandler);
    this.addAutoListener(this.m_sound_switch, "click", this, this.m_sound_switchHandler);
    for (const [name, id] of switches) this.addAutoListener(this[name], "click", this, this.toggle, [name, id]);
    for (const node of [this.m_user_img, this.m_user_txt]) {
      this.addAutoListener(node, "click", this, this.m_user_txtHandler);
    }
    for (const node of [this.ysImg, this.ysTex]) this.addAutoListener(node, "click", this, this.m_txtHandler);
    this.addAutoRegisteRedPoint(this.newsRp, NEWS);
    this.addButtons();
    if (Platform.isDouyin) miniGameHost.onTouchEnd?.(this.onTouchEndHandler);
  }

  protected override removeListeners(): void {
    if (Platform.isDouyin) miniGameHost.offTouchEnd?.(this.onTouchEndHandler);
    // The host draws this button itself, so it would stay on the screen after the dialog has gone.
    this.clubButton?.hide();
    super.removeListeners();
  }

  private addButtons(): void {
    const windows = WindowManager.instance;
    const tapped = (button: typeof this.btn_2, run: () => void): void =>
      this.addAutoListener(button, "click", this, run);
    tapped(this.btn_2, () => {
      this.close();
      windows.open(REMINDERS);
    });
    this.addAutoListener(this.close_btn, "click", this, this.close);
    this.addAutoListener(this.m_rename_btn, "click", this, this.askForName);
    this.addAutoListener(this.copyBtn, "click", this, () => CopyText(`${PlayerModel.instance.actorId}`));
    tapped(this.gonggao_btn, () => {
      this.close();
      windows.openByActionId(ANNOUNCEMENTS);
    });
    tapped(this.gongzonghao_btn, () => windows.openByActionId(OFFICIAL_ACCOUNT));
    tapped(this.kefu_btn, () => {
      // WeChat and QQ open their service chat from a click; elsewhere the suggestions window takes
      // its place. Douyin's own button is kefu_btnTT, handled in onTouchEndHandler.
      if (isWeChatProper() || Platform.isQQ) PlatParams.sdk?.openCustomerServiceChat();
      else windows.open(SUGGESTIONS);
    });
    tapped(this.outBtn, () => miniGameHost.exit?.());
    tapped(this.btnTurnLogin, () => ModulesUtil.turnToLogin());
    tapped(this.btnFree, () => windows.open(CONTACT));
  }

  override onOpened(): void {
    super.onOpened();
    const player = PlayerModel.instance;
    this.updateName();
    this.uuidTxt.text = `UUID:${player.actorId}`;
    this.serverTxt.text = `服务器:${player.serverName}`;
    const guild = jiazuFacts.guildName();
    // Takes what stands after the first dot: "S1.Wolves" gives "Wolves", a name without a dot
    // stays whole, and an empty one is replaced by the word for none.
    this.guildTxt.text = `帮会:${(guild.split(".")[1] ?? guild) || "无"}`;
    this.versionTxt.text = `版本:${DeviceInfoManager.getAppInfo()}`;
    this.compHead.clearData();
    this.compHead.setHeadIcon(playerHeadFacts.icon(), player.occ);
    this.compHead.setHeadBg(playerHeadFacts.frame());
    this.compHead.showVip(false);
    this.copyBtn.visible = !DeviceInfoManager.isSn_shenhe();
    this.updateSettings();
    if (isWeChatProper()) this.showClubButton();
  }

  private askForName(): void {
    const prompt = `首次免费，之后消耗${RENAMING_PRICE}元宝`;
    openAlert(RENAMING, ["更改名字", prompt, (name) => RenameCtrl.instance.rename(name.trim()), LONGEST_NAME]);
  }

  private updateName(): void {
    this.nameTxt.text = PlayerModel.instance.roleName;
  }

  // ---- settings

  private updateSettings(): void {
    for (const [id, value] of RenameModel.instance.getSettingData) {
      if (id === Setting.music) showVolume(this.m_music_slider, this.m_music_switch, value);
      if (id === Setting.effects) showVolume(this.m_sound_slider, this.m_sound_switch, value);
      // An id with no switch here is passed over, and a setting missing from the list leaves its
      // switch as it was.
      const [name] = switches.find(([, known]) => known === id) ?? [];
      if (name) this[name].isOn = value === 1;
    }
    // Comes after the loop, once both switches have their new state.
    this.m_music_slider.disabled = !this.m_music_switch.isOn;
    this.m_sound_slider.disabled = !this.m_sound_switch.isOn;
  }

  private toggle(name: keyof typeof SWITCHES, id: number): void {
    RenameCtrl.instance.getSettingSetReq(id, this[name].isOn ? 0 : 1);
  }

  private m_music_switchHandler(): void {
    this.switchVolume(this.m_music_slider, this.m_music_switch, Setting.music);
  }

  private m_sound_switchHandler(): void {
    this.switchVolume(this.m_sound_slider, this.m_sound_switch, Setting.effects);
  }

  private switchVolume(slider: Slider, control: typeof this.m_music_switch, id: number): void {
    // Turning it off means 0 and on means 100; the volume from before isn't remembered. The switch
    // has already changed by the time the next line reads it.
    showVolume(slider, control, control.isOn ? 0 : 100);
    slider.disabled = !control.isOn;
    RenameCtrl.instance.getSettingSetReq(id, slider.value);
  }

  private setHmedicineOUT(slider: Slider): void {
    this.dragged = slider;
  }

  /** Nobody hears a volume before it changes; it is stored when the finger lifts, wherever that is. */
  private setStageOUT(): void {
    const slider = this.dragged;
    if (!slider) return;
    // Cleared before sending, so the next lift that follows no press on a slider stores nothing.
    this.dragged = null;
    RenameCtrl.instance.getSettingSetReq(
      slider === this.m_music_slider ? Setting.music : Setting.effects,
      slider.value,
    );
  }

  private hear(): void {
    SoundCtrl.instance.setVolumes(this.m_music_slider.value, this.m_sound_slider.value);
  }

  // ---- agreements

  private m_user_txtHandler(): void {
    void this.showAgreement("用户协议", USER_AGREEMENT);
  }

  private m_txtHandler(): void {
    void this.showAgreement("隐私协议", PRIVACY);
  }

  private async showAgreement(title: string, level: number): Promise<void> {
    const now = GlobalData.serverTime;
    // A request made at 10000 blocks a tap at 11500 but not one at 12000. The mark is removed once
    // an answer or failure is in, so after that a tap asks again at once.
    if (now - (this.asked.get(level) ?? 0) < ASK_AGAIN_MS) return;
    this.asked.set(level, now);
    const host = Platform.isApp ? APP_NOTICES : DeviceInfoManager.os();
    const failed = `${title}拉取失败`;
    try {
      const path = `/gameNotice/getGameAllNotices?level=${level}&opgameId=${host}`;
      const answer = await fetch(`${AppConfig.noticeRoot}${path}`);
      // fetch rejects when the line fails, but not for a status such as 404, so that is turned
      // into an error by hand.
      if (!answer.ok) throw new Error(`${answer.status}`);
      const { code, data } = JSON.parse(await answer.text()) as NoticeAnswer;
      // An answer without any text shows the failure message in the same window; another code
      // shows nothing.
      if (code === 0) ruleAlert(title, data?.list?.[0]?.text ?? failed);
    } catch (error) {
      console.error(failed, error);
      alert("提示", failed);
    }
    this.asked.delete(level);
  }

  // ---- the host

  /** The host draws its button over the game, and above every dialog. */
  private showClubButton(): void {
    const { width, height } = this.yoixiquan_btn;
    const { x, y } = pagePlace(this.yoixiquan_btn);
    // The lower right corner. The button's size is the difference of two corners, so end is
    // converted before the upper left one is subtracted.
    const end = this.yoixiquan_btn.localToGlobal({ x: width, y: height });
    DeviceInfoManager.getWXDevicePos(end);
    this.clubButton ??= miniGameHost.createGameClubButton?.("res/youxiquan.png", x, y, end.x - x, end.y - y) ?? null;
    this.clubButton?.show();
    // Hides the game's own picture if the host's button lies there, and keeps it if the host can't
    // make one.
    this.yoixiquan_btn.visible = !this.clubButton;
  }

  private onOpenDialog(windowId: number): void {
    // Another window would lie beneath the host's button, so the button has to go.
    if (windowId !== SETTINGS && windowId !== TARGET_HEAD) this.clubButton?.hide();
  }

  private onCloseDialog(windowId: number): void {
    if (windowId === TARGET_HEAD || windowId === SETTINGS) return;
    const { instance } = WindowManager;
    const others = [...instance.getDialogDic().keys()].filter((id) => id !== TARGET_HEAD && id !== SETTINGS);
    // With two windows over this one, closing the first leaves the button hidden and closing the
    // second brings it back. After the renaming window it returns without regard to the others.
    if (windowId === RENAMING || !others.some((id) => instance.isOpened(id))) this.clubButton?.show();
  }

  /** Douyin opens its service and asks for consent only within the touch itself. */
  private readonly onTouchEndHandler = (point: PagePoint): void => {
    if (this.goTT.visible) {
      // The reminder window has a touch handler of its own for the same event.
      if (WindowManager.instance.isOpened(REMINDERS)) return;
      if (isLiftedOn(this.kefu_btnTT, point, ...SERVICE_SIZE)) {
        PlatParams.sdk?.openCustomerServiceChat();
        return;
      }
    }
    const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
    const ids = [
      ...(isOpen(SIGN_IN) ? [Setting.signIn] : []),
      ...(isOpen(TIMED_ACTIVITY) ? [Setting.timedActivity] : []),
    ];
    // Touches anywhere come here, so the first one that misses the service button can lead to the
    // request. The sign-in setting alone decides whether asking is needed, for both kinds.
    if (ids.length === 0 || this.hasAskedForPush || !PlatParams.checkNeedPush(Setting.signIn)) return;
    // Both arrays come from ids, so a template and its setting stand at the same position.
    PlatParams.requestSubscribeMessage(
      ids.map((id) => RenameCtrl.instance.getPushTemplateId(id)),
      ids,
    );
    this.hasAskedForPush = true;
  };
}

interface NoticeAnswer {
  readonly code: number;
  /**
   * JSON.parse is merely cast to this type, so the parts are optional and read through ?. down to
   * the text.
   */
  readonly data?: { readonly list?: readonly { readonly text: string }[] };
}

/**
 * One number drives both parts: 0 is off, anything from 1 up is on.
 */
function showVolume(slider: Slider, control: { isOn: boolean }, value: number): void {
  control.isOn = value >= 1;
  slider.value = value;
}
