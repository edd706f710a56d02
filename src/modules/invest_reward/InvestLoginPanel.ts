/*
 * Shows one of three investment plans, told apart by the id of the window it is opened as: a list
 * of returns to claim, and a foot that sells the plan. It fills in the getters of the page it
 * extends, and reads the model anew each time they are asked. Purchases and claims go out through
 * the controller, and the page changes once the model announces its new state.
 */
import type { RowOf } from "../../../content/table";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import { Image } from "../../engine/ui/Image";
import { alert } from "../common/alerts";
import { useCurrencyConfirm } from "../common/costs";
import { getNameById } from "../common/items";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { firstPayFacts } from "../firstPay/facts";
import { vipFacts } from "../vip/facts";
import type { Claimable } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { InvestRewardCtrl } from "./InvestRewardCtrl";
import { InvestRewardModel, PLANS } from "./InvestRewardModel";

/**
 * Stands in the order of `PLANS`, as both are read with the same index.
 */
const TITLES = ["登录投资", "闯关投资", "成长投资"];
const WEEKDAYS = "一二三四五六日";
const [FIRST_PAY, RECHARGE] = [118, 111];
const SLOGANS_Y = [144, 204];
/**
 * Days count from 1, so 1 gives "一" and 7 gives "日"; any other number gives an empty text.
 */
const weekday = (n: number): string => WEEKDAYS[n - 1] ?? "";
/** What a return waits for, and what is said to who wants it too early, by its kind. */
const conditions: readonly (readonly [text: (value: number) => string, early: (value: number) => string])[] = [
  [(n) => `累计登录${n}天`, () => "未到达登录天数！"],
  [(n) => `通过第${n}关`, () => "当前通过的天关数不足！"],
  [(n) => `达到${n}级`, () => "当前等级不足！"],
  [(n) => `开服第${n}天`, () => "开服天数不足！"],
  [(n) => `合服第${n}天`, () => "合服天数不足！"],
  [(n) => `每周${weekday(n)}`, (n) => `周${weekday(n)}可领取！`],
];

/** Pays once, and brings many times as much bit by bit. Each of three windows shows a plan. */
export class InvestLoginPanel extends ClaimPage {
  protected readonly changes = ["INVEST_REWARD_UPDATE", "VIP_UPDATE"] as const;
  private readonly slogans = [new Image(), new Image()];

  /**
   * The place of this window in `PLANS`: window 175 is plan 1. An unknown window gives -1, which
   * leaves the title empty and the multiple at 0.
   */
  private get plan(): number {
    return PLANS.findIndex(([panelId]) => panelId === this.panelId);
  }

  protected get title(): string {
    return TITLES[this.plan] ?? "";
  }

  protected get about(): string {
    return `${PLANS[this.plan]?.[3] ?? 0}倍返利`;
  }

  protected override initialize(): void {
    super.initialize();
    for (const slogan of this.slogans) this.addChild(slogan);
    this.aboutTxt.pos(54, 250);
    this.aboutTxt.height = 36;
  }

  override onOpened(): void {
    // The pictures depend on the window id, so they are set on opening: window 175 takes the pair
    // ending in 175_1 and 175_2.
    for (const [i, slogan] of this.slogans.entries()) {
      slogan.skin = `shangyehua/img_shangyehua_fanliwenzi_${this.panelId}_${i + 1}.png`;
      slogan.pos(54, SLOGANS_Y[i] ?? 0);
    }
    super.onOpened();
  }

  protected override refresh(): void {
    super.refresh();
    // The promised multiple only serves to sell the plan, so it goes once the plan is bought.
    this.aboutTxt.visible = !InvestRewardModel.instance.isInvested(this.plan);
  }

  protected get rows(): readonly Claimable[] {
    const model = InvestRewardModel.instance;
    // Decides what holds a return back: before the investment each row is locked, afterwards it
    // carries the message for claiming too early.
    const isInvested = model.isInvested(this.plan);
    return model.rowsOf(this.plan).map(({ id, condition: [kind = 0, value = 0], rewards }): Claimable => {
      // The kind picks the pair of texts and the value fills them: a condition of 1 and 20 reads
      // "通过第20关". A kind outside the list gives empty texts.
      const [text, missing] = conditions[kind] ?? [];
      return {
        id,
        text: text?.(value) ?? "",
        rewards,
        state: model.stateOf(id),
        ...(isInvested ? { early: missing?.(value) ?? "" } : { lock: "投资后领取" }),
        claim: () => InvestRewardCtrl.instance.getInvestReward(id),
      };
    });
  }

  protected override get foot(): ClaimFoot {
    const model = InvestRewardModel.instance;
    const { plan } = this;
    // The price is read from the plan's last row, the same one that the model uses for the red
    // point.
    const row = model.rowsOf(plan).at(-1);
    if (!row || model.isInvested(plan)) return { text: "已投资" };
    const svip = model.svipOf(plan);
    const text = `SVIP${svip}可投资`;
    // A row without a price in game currency is paid with real money through its recharge id; the
    // others go through `invest`.
    if (row.price <= 0) {
      if (DeviceInfoManager.isIOSShenhe()) return { text };
      const price = RechargeCfg.instance.getRecharCfgByIndex(row.rechargeId)?.price;
      return {
        text,
        button: [price === undefined ? `${row.rechargeId}error` : `${price}元`, () => PlatParams.pay(row.rechargeId)],
      };
    }
    return {
      text: `${text}，需${row.price}${getNameById(row.currency)}`,
      button: ["立即投资", () => this.invest(svip, row)],
      isDue: model.getIsTouZhi(plan),
    };
  }

  /**
   * The SVIP level is checked before any currency is asked for. A player below it is offered the
   * first payment window while that gift's state is 0, and the recharge window otherwise. The
   * request leaves only from the callback of the currency check.
   */
  private invest(svip: number, { plan, currency, price }: RowOf<"invest_reward">): void {
    if (vipFacts.vipLevel() < svip) {
      const way = firstPayFacts.giveState() === 0 ? FIRST_PAY : RECHARGE;
      alert("温馨提示", `立即投资需要SVIP${svip},是否前往提升？`, [() => WindowManager.instance.open(way)]);
    } else useCurrencyConfirm(currency, price, () => InvestRewardCtrl.instance.getBuyInvestReward(plan));
  }
}
