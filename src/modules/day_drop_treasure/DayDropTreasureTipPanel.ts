/*
 * Shows a short hint that closes itself after four seconds. A default text is set once in
 * initialize, and a text passed on opening replaces it.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { DayDropTreasureTipUI } from "./ui/DayDropTreasureTipUI";

const BELOW_TOP = 450;
const SHOWN_MS = 4000;
const kind = (name: string): string => `<span style="color:#EA8706">${name}</span>`;

/** Tells how coffins are opened. */
export class DayDropTreasureTipPanel extends DayDropTreasureTipUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = 9;
    // Opening other windows should leave the hint up, as its own timer ends it.
    this.closeByOthers = false;
    this.centerX = 0;
    Object.assign(this.html.style, { fontSize: 24, color: "#ffffff", align: "center" });
    this.html.innerHTML = `点击下方${kind("伙伴金棺")}或${kind("宠物玉椁")}自动采集`;
  }

  protected override setOpenParam(html: string | null): void {
    if (html) this.html.innerHTML = html;
  }

  override onOpened(): void {
    super.onOpened();
    // Measured from the device's safe area: a safe value of 40 puts the hint at 490.
    this.top = DeviceInfoManager.getTopSafeValue() + BELOW_TOP;
    this.timerOnce(SHOWN_MS, this, this.close);
  }

  protected override removeListeners(): void {
    // Cancels the pending close if the hint goes early, so it cannot fall into a later opening.
    this.clearTimer(this, this.close);
    super.removeListeners();
  }
}
