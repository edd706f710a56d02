/*
 * Shows switches for reminders, push messages and appearance, and asks the server to store what
 * the player changes. A tap sends a request, and SETTING_RES redraws the switches from
 * RenameModel. Push switches take another path, because consent has to be asked for within the
 * touch: initState fetches the host's state ahead, and onTouchEndHandler decides from it at once.
 * Appearance switches are bound to rows of the settings table in initialize, before onOpened fits
 * the height and sets their states.
 */
import { GlobalData } from "../../base/GlobalData";
import { miniGameHost, type PagePoint } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { Platform } from "../../engine/platform/Platform";
import { alert } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { isLiftedOn, sendsReminders } from "./hostTouch";
import { RenameCtrl } from "./RenameCtrl";
import { RenameModel } from "./RenameModel";
import type { SwitchRow } from "./SwitchRow";
import { LOOKS, Setting } from "./settings";
import { ReminderAlertUI } from "./ui/ReminderAlertUI";

const [SETTINGS, REMINDERS] = [1302, 1301];
const [TIMED_ACTIVITY, SIGN_IN] = [142, 7];
const LOOKS_OPEN = 523;

const REMINDER = {
  m_jingji_switch1: 8,
  m_jingji_switch2: 9,
  m_pankou_switch1: 10,
  m_pankou_switch2: 11,
  m_zongzifuben_switch1: 13,
  m_guaji_switch1: 14,
} as const;
/**
 * Kept apart from REMINDER, since a change here may need the host's consent before the server is
 * asked.
 */
const PUSH = { m_xianshihuodong_switch1: Setting.timedActivity, m_sign_switch2: Setting.signIn } as const;
const namesOf = <T extends object>(group: T): (keyof T)[] => Object.keys(group) as (keyof T)[];

/** What the host answers of its messages. */
const [ALLOWED, ALL_OFF] = [1, 2];
const SWITCH_SIZE = [50, 50] as const;

const [SLOTS, LINE, ABOVE, BELOW, GAP, BUTTON] = [6, 56, 46, 12, 12, 108];

/** What the player wants to be reminded of, and what others don't see of him. */
export class ReminderAlert extends ReminderAlertUI {
  /**
   * Setting id to the slot that shows it, for the slots that got a row.
   */
  private readonly skins = new Map<number, SwitchRow>();
  /**
   * The host's last answer by setting id; missing until initState has it, which the touch handler
   * reads as 0.
   */
  private readonly pushStates = new Map<number, number>();

  protected override initialize(): void {
    super.initialize();
    // The model filters into a new array, so sorting in place leaves the table's order alone.
    const rows = RenameModel.instance.getSettingCfgListByGroup(LOOKS).sort((a, b) => a.settingId - b.settingId);
    // The cast lends the type of the first slot to all six names, so they must stay of one type.
    const slots = [1, 2, 3, 4, 5, 6].map((slot) => this[`m_switchSkin${slot}` as "m_switchSkin1"]);
    for (const [i, slot] of slots.entries()) {
      const row = rows[i];
      // A slot without a row is hidden, and rows past the sixth get no slot.
      slot.visible = !!row;
      if (!row) continue;
      slot.label = row.name;
      slot.on("click", this, this.onSkinSetting, [slot, row.settingId]);
      this.skins.set(row.settingId, slot);
    }
    this.group6.visible = rows.length > 0;
    // Two slots to a line: five rows make three lines, 46 + 12 + 56 * 3 = 226, and so do seven,
    // since no more than six count.
    this.group6Img.height = ABOVE + BELOW + LINE * Math.ceil(Math.min(SLOTS, rows.length) / 2);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SETTING_RES", this, this.updateSettings);
    for (const name of namesOf(REMINDER)) this.addAutoListener(this[name], "click", this, this.toggle, [name]);
    for (const name of namesOf(PUSH)) this.addAutoListener(this[name], "click", this, this.pushTapped);
    this.addAutoListener(this.btn_1, "click", this, this.goBack);
    this.addAutoListener(this.close_btn, "click", this, this.closeBoth);
    if (sendsReminders()) miniGameHost.onTouchEnd?.(this.onTouchEndHandler);
  }

  protected override removeListeners(): void {
    if (sendsReminders()) miniGameHost.offTouchEnd?.(this.onTouchEndHandler);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    if (sendsReminders()) {
      const isOpen = (funcId: number): boolean => FuncOpenModel.instance.getFuncIsOpen(funcId);
      this.m_xianshihuodong_switch1.visible = isOpen(TIMED_ACTIVITY);
      this.m_sign_switch2.visible = isOpen(SIGN_IN);
      this.bg_3.visible = isOpen(TIMED_ACTIVITY) || isOpen(SIGN_IN);
    }
    // Comes after bg_3 is shown or hidden, since the height depends on it.
    this.fit();
    this.updateSettings();
  }

  /** As high as what this host and the table bring. */
  private fit(): void {
    // With the appearance box hidden, bg_3 moves up into its place.
    let bottom = this.group6.y;
    if (this.group6.visible) bottom += this.group6Img.height + GAP;
    this.bg_3.y = bottom;
    if (this.bg_3.visible) bottom += this.bg_3.height + GAP;
    this.height = bottom + BUTTON;
  }

  private updateSettings(): void {
    const groups = { ...REMINDER, ...PUSH };
    for (const [id, value] of RenameModel.instance.getSettingData) {
      const name = namesOf(groups).find((known) => groups[known] === id);
      if (name) this[name].isOn = value === 1;
    }
    void this.initState();
    this.updateSkinSettngState();
  }

  private updateSkinSettngState(): void {
    // An id the server never stored reads as 0 and so shows as off.
    for (const [id, slot] of this.skins) slot.isOn = RenameModel.instance.getSettingInfoByID(id) === 1;
  }

  /** The host may have changed its mind as well. */
  private async initState(): Promise<void> {
    if (!sendsReminders()) return;
    for (const id of Object.values(PUSH)) {
      this.pushStates.set(id, await PlatParams.getPushState(RenameCtrl.instance.getPushTemplateId(id)));
    }
  }

  private toggle(name: keyof typeof REMINDER): void {
    // Sends the opposite of what is shown: a switch that is off for id 8 asks for [8, 1].
    RenameCtrl.instance.getSettingSetReq(REMINDER[name], this[name].isOn ? 0 : 1);
  }

  private onSkinSetting(slot: SwitchRow, settingId: number): void {
    if (FuncOpenModel.instance.getFuncIsOpen(LOOKS_OPEN)) {
      RenameCtrl.instance.getSettingSetReq(settingId, slot.isOn ? 0 : 1);
    } else SystemNoticeManager.instance.addNotice("开服七天后开启");
  }

  private pushTapped(): void {
    // The switching itself happens in onTouchEndHandler, not on the click.
    if (!Platform.isWeChat) SystemNoticeManager.instance.addNotice("仅微信平台支持推送");
  }

  /** The host asks for the player's consent only within the touch itself. */
  private readonly onTouchEndHandler = (point: PagePoint): void => {
    const name = namesOf(PUSH).find((known) => isLiftedOn(this[known], point, ...SWITCH_SIZE));
    if (!name) return;
    const id = PUSH[name];
    const { isOn } = this[name];
    const ask = (opensSettings: boolean): void =>
      PlatParams.requestSubscribeMessage([RenameCtrl.instance.getPushTemplateId(id)], [id], opensSettings);
    const state = this.pushStates.get(id) ?? 0;
    // Douyin is asked at every such touch. Elsewhere the order matters: a host with messages off
    // leads to its settings even if the switch is on. After that, a switch that is on is turned
    // off, or one with consent is turned on, through the server alone. What is left needs consent
    // first.
    if (Platform.isDouyin) ask(true);
    else if (state === ALL_OFF) {
      alert("温馨提示", "订阅权限未开启，请点击右上角三个点，进入设置，打开订阅权限", [() => PlatParams.openSetting()]);
    } else if (isOn || state === ALLOWED) RenameCtrl.instance.getSettingSetReq(id, isOn ? 0 : 1);
    else ask(false);
  };

  private goBack(): void {
    this.close();
    WindowManager.instance.open(SETTINGS);
  }

  private closeBoth(): void {
    WindowManager.instance.close(SETTINGS);
    WindowManager.instance.close(REMINDERS);
  }
}
