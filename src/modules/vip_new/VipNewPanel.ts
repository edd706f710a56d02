/*
 * Adapts the shared VIP level page to the free levels, by answering the hooks that VipLevelPage
 * declares. What it shows comes from VipNewModel through getters, so each read gives the model's
 * present state and nothing is cached here. A claim takes the other way, out through VipNewCtrl.
 */
import type { RowOf } from "../../../content/table";
import { RechargeModel } from "../recharge/RechargeModel";
import { VipLevelPage, type VipSeries } from "../vip/VipLevelPage";
import { VipNewCtrl } from "./VipNewCtrl";
import { FREE_SERIES, VipNewModel } from "./VipNewModel";

/**
 * The same id is registered in feature.ts for the VipNewAlert dialog.
 */
const POWERS = 902122;

/** The levels that payments and opened tombs bring. */
export class VipNewPanel extends VipLevelPage {
  protected readonly badge = ["top/btn_zjm_vip.png", ["VIPF_UPDATE", "VIPF_GET_REWARD"], POWERS] as const;
  protected readonly prefix = "VIP";
  protected readonly offset = FREE_SERIES;

  protected get series(): VipSeries {
    return VipNewModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    // The paid levels alone have a gift each day, and are hidden from others.
    this.meiRiBox.visible = this.checkHideVip.visible = false;
  }

  protected get firstShown(): number {
    return VipNewModel.instance.getCanGetAward();
  }

  protected get lastShown(): number {
    return VipNewModel.instance.maxVipLevel;
  }

  protected hintOf({ tomb }: RowOf<"privilege">): string {
    // The flag in RechargeModel picks the wording: either VIP is a gift for reaching the tomb, or
    // the level can be claimed at it.
    return RechargeModel.instance._ischouzhi ? `达到倒斗${tomb}号墓送VIP` : `倒斗${tomb}号墓即可领取`;
  }

  protected claim(level: number): void {
    VipNewCtrl.instance.GetVipFReward(level);
  }
}
