/*
 * Shows the gifts of one system at a time, with two tabs to switch and a big prize on top. `type`
 * holds the chosen system; opening or tapping a tab sets it, and `updateView` redraws everything
 * from it and the model. It also runs on both events, as a purchase changes the list and progress
 * changes which gifts can be bought.
 */
import { GlobalData } from "../../base/GlobalData";
import { openBagItemTip } from "../bag/BagUtil";
import { DiscountGiftKfCfg } from "../config/DiscountGiftCfg";
import { DiscountGiftKFModel } from "./DiscountGiftKFModel";
import { DiscountGiftKfViewUI } from "./ui/DiscountGiftKfViewUI";

const [MOUNT, SKY_EYE] = [12, 177];
/**
 * Has to exceed every `order` in a series, or bought gifts would mix with the others.
 */
const BEHIND = 1000;

/** Gifts for who raises a system star by star. */
export class DiscountGiftKfPanel extends DiscountGiftKfViewUI {
  private type = MOUNT;

  protected override initialize(): void {
    super.initialize();
    this.btnBigPrize.on("click", this, () => {
      // Looked up when tapped, so it follows the tab chosen by then.
      const [prize] = DiscountGiftKfCfg.instance.getGiftGameByType(this.type)?.biggiftshow ?? [];
      if (prize) openBagItemTip([prize[0], prize[1], 0, null]);
    });
    this.tab12.on("click", this, this.showSeries, [MOUNT]);
    this.tab177.on("click", this, this.showSeries, [SKY_EYE]);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DISCOUNT_GIFT_KF_UPDATE", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "MAGIC_WEAPON_UPDATE", this, this.updateView);
  }

  protected override setOpenParam(param: readonly number[] | null): void {
    // `||` skips 0 as well as nothing: [177] opens that system, while null with `openFuncd` at 0
    // ends at 12.
    this.type = param?.[0] || DiscountGiftKFModel.instance.openFuncd || MOUNT;
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private showSeries(type: number): void {
    this.type = type;
    this.updateView();
    // Only a change of tab goes back to the top. `updateView` doesn't ask for it, as it also runs
    // while the player is reading the list.
    this.list.scrollTo(0);
  }

  private updateView(): void {
    const { type } = this;
    const model = DiscountGiftKFModel.instance;
    const isOpen = model.isOpen(type);
    this.tab12.selected = type === MOUNT;
    this.tab177.selected = type === SKY_EYE;
    this.list.visible = isOpen;
    this.goFinish.visible = !isOpen;
    // Bought gifts go last and keep their order among themselves: order 3 becomes 1003 once bought
    // and falls behind an unbought 20.
    const placeOf = ([gift, isBought]: ReturnType<typeof model.getCfgListByType>[number]): number =>
      gift.order + (isBought ? BEHIND : 0);
    this.list.array = [...model.getCfgListByType(type)].sort((a, b) => placeOf(a) - placeOf(b));
    const [prize] = DiscountGiftKfCfg.instance.getGiftGameByType(type)?.biggiftshow ?? [];
    if (prize) this.itemBigPrize.dataSource = [prize[0], prize[1], 0, null];
  }
}
