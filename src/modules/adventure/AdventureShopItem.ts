/*
 * Shows one exchange in the shop's list, buys it on a tap and lets the player tick it as one to be
 * reminded of. setData fills in what is fixed for the row and then calls update, which sets
 * whatever depends on the player's points and hint list. update also runs on either adventure
 * event, so a tap on the tick box changes no picture by itself.
 */
import { GlobalData } from "../../base/GlobalData";
import { creatEff } from "../common/creatEff";
import { getColorById, getNameById, setItemIcon } from "../common/items";
import { AdventureCtrl } from "./AdventureCtrl";
import { AdventureModel } from "./AdventureModel";
import { type Exchange, TreasureChangeItemUI } from "./ui/TreasureChangeItemUI";

const POINTS = 92740001;
const [PRICE_X, PRICE_WIDTH, ICON] = [130, 166, 34];
const [PAYABLE, SHORT] = ["#b8bfc9", "#ff3e3e"];
const LAST_LIGHT = 15;

/** Something that adventure points are exchanged for. */
export class AdventureShopItem extends TreasureChangeItemUI {
  private readonly light = creatEff(null, "btnLight", LAST_LIGHT);

  protected override initialize(): void {
    super.initialize();
    setItemIcon(this.currencyIcon, POINTS);
    this.light.pos(-5, -7).scale(0.76, 0.76);
    // Hidden until update finds a reason to light it, and deaf to the mouse because it lies on the
    // button.
    this.light.mouseEnabled = this.light.visible = false;
    this.puchaseBtn.addChild(this.light);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.puchaseBtn, "click", this, this.buy);
    this.addAutoListener(this.trigger, "click", this, this.toggleHint);
    for (const event of ["ADVENTURE_HINT_LIST_UPDATE", "ADVENTURE_POINT_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.update);
    }
  }

  override setData(value: Exchange | null): void {
    super.setData(value);
    if (!value) return;
    const [, [itemId = 0, count = 0], [, price = 0]] = value;
    this.item.data = [itemId, count, 0, null];
    this.itemName.text = getNameById(itemId);
    this.itemName.color = getColorById(itemId);
    this.priceTxt.text = `${price}`;
    // Icon and price are centred as one block, so the text must be set before it is measured. A
    // price 60 wide puts the icon at 130 + (166 - 60 - 34) / 2 = 166 and the text at 200.
    this.currencyIcon.x = PRICE_X + (PRICE_WIDTH - this.priceTxt.textWidth - ICON) / 2;
    this.priceTxt.x = this.currencyIcon.x + ICON;
    this.update();
  }

  private update(): void {
    // The events can arrive while the cell holds no exchange.
    if (!this.data) return;
    const [id, , [, price = 0]] = this.data;
    const { hintList, point } = AdventureModel.instance;
    const isHinted = hintList.includes(id);
    // Only the ticked picture is switched, since it covers the unticked one.
    this.triggerT.visible = isHinted;
    this.priceTxt.color = point >= price ? PAYABLE : SHORT;
    this.light.visible = isHinted && point >= price;
    if (this.light.visible) this.light.play();
    else this.light.stop();
  }

  private buy(): void {
    if (this.data) AdventureCtrl.instance.adventureExchange(this.data[0]);
  }

  private toggleHint(): void {
    if (!this.data) return;
    const [id] = this.data;
    const model = AdventureModel.instance;
    const { hintList } = model;
    // Builds a new array and leaves the model's own untouched: with [3, 5], a tap on 5 gives [3]
    // and a tap on 7 gives [3, 5, 7].
    const ids = hintList.includes(id) ? hintList.filter((other) => other !== id) : [...hintList, id];
    AdventureCtrl.instance.setAdventureHint(ids);
    model.hintList = ids;
  }
}
