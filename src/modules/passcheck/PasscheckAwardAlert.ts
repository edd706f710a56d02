/*
 * Shows the awards of a claim and, to a player without the gold token, those that it would add,
 * with a button to buy it. The awards come with the opening parameter, worked out before the claim
 * was sent, while the token is looked up in PassCheckModel at opening. PasscheckCtrl opens it
 * without a condition, so a tap on the button then pays at once.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { PlatParams } from "../../base/platform/PlatParams";
import type { List } from "../../engine/ui/List";
import { RechargeCfg } from "../config/RechargeCfg";
import type { ItemRecord } from "../player/messages";
import { inAwardOrder, PassCheckModel } from "./PassCheckModel";
import { PassChcekAwardAlertUI } from "./ui/PassChcekAwardAlertUI";

type Param = readonly [
  passId: number,
  normal: readonly ItemRecord[],
  extra: readonly ItemRecord[],
  /** Decides whether the payment goes on. */
  condition?: (pay: () => void) => void,
];
const [SLOT, GAP, MOST, WIDTH] = [100, 10, 5, 720];

/** What a claim has brought, and what the gold token adds to it. */
export class PasscheckAwardAlert extends PassChcekAwardAlertUI {
  private passId = 0;
  private condition: Param[3];

  protected override initialize(): void {
    super.initialize();
    this.closeOnSide = true;
    this.btn_buy.on("click", this, this.buy);
  }

  protected override setOpenParam(param: Param | null): void {
    if (!param) return;
    const [passId, normal, extra, condition] = param;
    const hasToken = PassCheckModel.instance.isOpenEx[passId] ?? false;
    this.passId = passId;
    this.condition = condition;
    // Who has the token has got both.
    show(this.list_reward1, hasToken ? [...normal, ...extra] : normal);
    show(this.list_reward2, hasToken ? [] : extra);
    this.lb_tishi.visible = !hasToken && extra.length > 0;
    this.lb_tishi.text = "购买霁川金令后可获得额外奖励";
    this.btn_buy.visible = !hasToken && !DeviceInfoManager.isIOSShenhe();
    this.btn_buy.label = `${RechargeCfg.instance.getRecharCfgByIndex(passId)?.price ?? 0}元解锁`;
  }

  private buy(): void {
    // Both are taken out of the fields first: condition may call pay later, when the window might
    // already show another pass.
    const { passId, condition } = this;
    const pay = (): void => PlatParams.pay(passId);
    if (condition) condition(pay);
    else pay();
    this.close();
  }
}

/** A single line in the middle; what doesn't fit is scrolled. */
function show(list: List, items: readonly ItemRecord[]): void {
  // Three items make a list 3 * 110 - 10 = 320 wide at x = 200; five or more stay at 540 and x =
  // 90.
  const shown = Math.min(MOST, items.length);
  list.width = shown * (SLOT + GAP) - GAP;
  list.x = (WIDTH - list.width) / 2;
  list.array = inAwardOrder(items);
}
