/*
 * Shows a worth as short text and dresses it by the first row of shenjia_display whose range holds
 * it. setValue picks the row, hands its effect to showEffect and swaps the background; the running
 * clip is kept between calls.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { bigNumToStringShenjia } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { CompShenJiaUI } from "./ui/CompShenJiaUI";

const LAST_PICTURE = 9;

/** What something is worth. The more, the richer its frame. */
export class CompShenJia extends CompShenJiaUI {
  private effect: CustomClip | null = null;

  protected override initialize(): void {
    super.initialize();
    if (DeviceInfoManager.isIOSShenhe()) this.visible = false;
  }

  setValue(worth: number): void {
    this.txtShenjia.value = bigNumToStringShenjia(worth);
    const tiers = DataCfg.rows("shenjia_display");
    // Both ends of a range count. A worth that no range holds takes the last row, so the order of
    // the table matters.
    const tier = tiers.find(({ range: [from = 0, to = 0] }) => worth >= from && worth <= to) ?? tiers.at(-1);
    if (!tier) return;
    this.showEffect(tier.effect, tier.pos);
    if (tier.bg) this.bg.skin = tier.bg;
  }

  private showEffect(name: string, [x = 0, y = 0]: readonly number[]): void {
    // The clip is replaced, and placed, only when the name changes; an empty name just ends the
    // old one.
    if (name !== (this.effect?.name ?? "")) {
      this.effect?.destroy();
      this.effect = name ? creatEff(this.effectCon, name, LAST_PICTURE) : null;
      this.effect?.pos(x, y);
    }
    this.effect?.play();
  }
}
