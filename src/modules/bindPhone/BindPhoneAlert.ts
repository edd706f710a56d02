/*
 * Runs the dialog that ties a phone to the account. The host's SDK sends the code and judges it;
 * this class checks what was typed, counts down until another code may be asked for, and passes a
 * success on to BindPhoneModel. The model's event then leads back to showStatus, which derives the
 * buttons from the model and the countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlatParams } from "../../base/platform/PlatParams";
import { formatItemData } from "../common/items";
import { DataCfg } from "../config/DataCfg";
import { MainCtrl } from "../main/MainCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BIND_PHONE, BindPhoneModel } from "./BindPhoneModel";
import { BindPhoneUI } from "./ui/BindPhoneUI";

/**
 * Eleven digits beginning with 1; ten digits or a leading 2 are refused.
 */
const PHONE = /^1\d{10}$/;
const NEXT_CODE_S = 60;

const notice = (text: string, isError = false): void => SystemNoticeManager.instance.addNotice(text, isError);

/** Binds a phone to the account: the host sends a code to it, and the player types the code. */
export class BindPhoneAlert extends BindPhoneUI {
  private wait = 0;

  protected override initialize(): void {
    super.initialize();
    const rewards = DataCfg.getCfgById("action_login_reward", BIND_PHONE)?.tipsAward ?? [];
    this.list.array = formatItemData(rewards);
    this.list.visible = this.rewardTxt.visible = rewards.length > 0;
    this.btnCode.on("click", this, this.askCode);
    this.btnBind.on("click", this, this.bind);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "UPDATE_BIND_PHONE_STATUS", this, this.showStatus);
  }

  override onOpened(): void {
    super.onOpened();
    this.showStatus();
  }

  private showStatus(): void {
    const isBound = BindPhoneModel.instance.hasBindPhone();
    this.imgGot.visible = isBound;
    this.btnBind.disabled = isBound;
    this.btnCode.disabled = isBound || this.wait > 0;
  }

  private askCode(): void {
    const phone = this.typedPhone();
    if (!phone) return;
    // The wait starts before the host answers, so a second click can't send another code in the
    // meantime.
    this.wait = NEXT_CODE_S;
    this.countDown();
    PlatParams.sdk?.sendPhoneCode(phone, (status) => {
      if (status === 0) notice("验证码已发送");
      else {
        notice("验证码发送失败，请稍后重试", true);
        // The pending tick finds 0, puts the label back and enables the button, so no timer has to
        // be cancelled here.
        this.wait = 0;
      }
    });
  }

  private countDown(): void {
    if (this.destroyed) return;
    this.btnCode.label = this.wait > 0 ? `${this.wait}秒` : "获取验证码";
    this.showStatus();
    // Tests before it subtracts: 60 is shown first and 1 last, and the tick at 0 leaves -1, which
    // the else puts back to 0.
    if (this.wait-- > 0) this.timerOnce(1000, this, this.countDown);
    else this.wait = 0;
  }

  private bind(): void {
    const phone = this.typedPhone();
    const code = this.txtInputCode.text;
    if (!phone) return;
    if (!code) {
      notice("请输入验证码", true);
      return;
    }
    PlatParams.sdk?.bindPhone(phone, code, (status) => {
      if (status !== 0) {
        notice("验证码错误或已失效", true);
        return;
      }
      notice("绑定成功");
      // Asks for the reward if it is still to be had; bindStatusTold then fires the event that
      // refreshes this dialog and has the entry judged again.
      if (BindPhoneModel.instance.hasReward()) MainCtrl.instance.getActionLoginReward(BIND_PHONE);
      BindPhoneModel.instance.bindStatusTold(true);
    });
  }

  /** Empty, after a word to the player, when it can't be a phone's number. */
  private typedPhone(): string {
    const phone = this.txtInputPhoneNum.text;
    if (PHONE.test(phone)) return phone;
    notice("请输入正确的手机号", true);
    return "";
  }
}
