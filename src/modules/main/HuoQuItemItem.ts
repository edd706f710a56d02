import { GlobalData } from "../../base/GlobalData";
import { getNameById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { dayPayFacts } from "../day_pay/facts";
import { PlayerModel } from "../player/PlayerModel";
import { tipDateCtrl } from "./tipDateCtrl";
import { HuoQuItemUI } from "./ui/HuoQuItemUI";

const DAY_PAY = 145;
/** The pages on which it stands; they would lie over the payments. */
const PAGES = [124, 126];
const STARS_OF_TIER = 10;

/** Points whoever raises mounts or magic pets to what the payments of this day bring for them. */
export class HuoQuItemItem extends HuoQuItemUI {
  private _date: readonly number[] = [];
  /** Who was offered something last. */
  private raised: readonly [part: number, star: number] = [0, 0];

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.huoQuBtn, "click", this, this.huoQuBtnHandler);
    this.addAutoListener(GlobalData.dispatcher, "DAY_PAY_UPDATE", this, () => this.offer(...this.raised));
  }

  /** Part 1 for mounts, 2 for magic pets. */
  offer(part: number, star: number): void {
    this.raised = [part, star];
    const tier = Math.floor(Math.max(0, star - 1) / STARS_OF_TIER) + 1;
    const group = tipDateCtrl.instance.getDateByPartAndLevel(part, tier) ?? [];
    const [, day = 0, payment = 0] = group;
    const isToday = day > 0 && day === PlayerModel.instance.openDay;
    this.visible = isToday && dayPayFacts.offer().isOnOffer && !dayPayFacts.isReached(payment - 1);
    if (this.visible) this.setOpenParam(group);
  }

  protected override setOpenParam(group: readonly number[]): void {
    const [, , , itemId = 0] = group;
    if (itemId === 0) return;
    this._date = group;
    this.item1.dataSource = [itemId, 1, 0, null];
    this.nameText.text = getNameById(itemId);
  }

  private huoQuBtnHandler(): void {
    if (!dayPayFacts.offer().isOnOffer) return;
    const [, , payment = 1] = this._date;
    WindowManager.instance.open(DAY_PAY, payment - 1);
    for (const page of PAGES) WindowManager.instance.close(page);
  }
}
