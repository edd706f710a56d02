/*
 * Shows up to four reward items and one button whose label and glow follow the verification
 * status. Opening the window and each status event both lead to showStatus, so a change made while
 * the window was closed is still picked up. A click reads the same status again and either starts
 * the host's check or asks for the reward.
 */
import { GlobalData } from "../../base/GlobalData";
import { CustomClip } from "../common/CustomClip";
import { BlendCfg } from "../config/BlendCfg";
import { OnceRewardModel } from "../onceReward/OnceRewardModel";
import { REAL_NAME_REWARD, RealNameCtrl } from "./RealNameCtrl";
import { RealNameModel, VERIFIED } from "./RealNameModel";
import { RealNameUI } from "./ui/RealNameUI";

const SLOT = 106;
const GAP = 8;
const ROW_CENTRE = 444;

/** Offers a reward for proving a real name, then hands it out. */
export class RealNameAlert extends RealNameUI {
  private readonly glow = CustomClip.createClip("btnLight", null, false);

  protected override initialize(): void {
    super.initialize();
    this.showRewards();
    this.addChild(this.glow.pos(342, 826));
    this.glow.visible = false;
    this.glow.mouseEnabled = false;
    this.getBtn.on("click", this, this.goOn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "REAL_NAME_STATUS_CHANGE", this, this.showStatus);
  }

  override onOpened(): void {
    super.onOpened();
    this.showStatus();
  }

  override onClosed(type?: string): void {
    this.light(false);
    super.onClosed(type);
  }

  private showRewards(): void {
    const flat = BlendCfg.instance.getIntParam(REAL_NAME_REWARD) ?? [];
    // The parameter is a flat list of item and count in turn. A last number without a partner gets
    // no slot, and pairs beyond the fourth are not shown.
    const slots = [this.item1, this.item2, this.item3, this.item4].slice(0, flat.length / 2);
    // Centres the row: two slots take 2 × 106 + 8 = 220, so they start at 444 - 110 = 334 and the
    // second stands at 448.
    const left = ROW_CENTRE - (slots.length * SLOT + (slots.length - 1) * GAP) / 2;
    for (const [i, slot] of slots.entries()) {
      slot.data = [flat[i * 2] ?? 0, flat[i * 2 + 1] ?? 0, 0, null];
      slot.x = left + i * (SLOT + GAP);
      slot.visible = true;
    }
  }

  private showStatus(): void {
    const isVerified = RealNameModel.instance.status === VERIFIED;
    this.getBtn.label = isVerified ? "领取奖励" : "我要领取";
    this.light(isVerified);
  }

  private light(on: boolean): void {
    this.glow.visible = on;
    if (on) this.glow.play();
    else this.glow.stop();
  }

  private goOn(): void {
    const { gotAwardIds } = OnceRewardModel.instance;
    // Once the name is verified, a click does nothing while gotAwardIds is unset or already lists
    // the reward.
    if (RealNameModel.instance.status !== VERIFIED) RealNameCtrl.instance.realName();
    else if (gotAwardIds && !gotAwardIds.includes(REAL_NAME_REWARD)) RealNameCtrl.instance.getAward();
  }
}
