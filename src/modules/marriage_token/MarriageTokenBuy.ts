/*
 * Lets the player choose how many levels of a pass to buy and previews the price and the awards.
 * Opening and both step buttons go through change, which bounds the count and then redraws
 * everything that depends on it. Buying sends the chosen count after a currency confirmation.
 */
import { summed } from "../../utils/summed";
import { useCurrencyConfirm } from "../common/costs";
import { formatItemData, getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { BaseItem } from "../item/BaseItem";
import { faces, type PassFace } from "../pass_token/faces";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { INGOT } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { MarriageTokenBuyUI } from "./ui/MarriageTokenBuyUI";

const PRICE_OF_LEVEL = 901713;
/**
 * How many levels are offered on opening, before the bounds apply.
 */
const USUAL = 5;

/** Sells levels of the couples' pass, and shows what they bring. */
export class MarriageTokenBuy extends MarriageTokenBuyUI {
  /** The twin of the couples' pass has its own. */
  protected readonly face: PassFace = faces.marriage;
  private readonly list = CustomList.create<CustomList<ItemRecord>>("v", 0, 0, 536, 212, BaseItem, 9, 5);
  private count = USUAL;

  protected override initialize(): void {
    super.initialize();
    this.boxList.addChild(this.list);
    this.iconCost.skin = getIconById(INGOT, true);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnLess, "click", this, this.change, [-1]);
    this.addAutoListener(this.btnMore, "click", this, this.change, [1]);
    this.addAutoListener(this.btnBuy, "click", this, this.buy);
  }

  /**
   * Resets the count from an earlier opening, then changes it by 0 just to bound it and draw the
   * page.
   */
  override onOpened(): void {
    super.onOpened();
    this.count = USUAL;
    this.change(0);
  }

  private get level(): number {
    return PassTokenModel.instance.levelDataOf(this.face.pass.id)?.[1] ?? 1;
  }

  /**
   * Follows count, so it must be read after count has been bounded.
   */
  private get price(): number {
    return this.count * (BlendCfg.instance.getIntParam(PRICE_OF_LEVEL)?.[0] ?? 0);
  }

  /**
   * Bounds the count between 1 and the levels left. At level 10 with a highest level of 13, the
   * usual 5 becomes 3 and the text reads 10 to 13. The awards cover that same span; once the paid
   * row is activated, its awards are added in front of the normal ones before they are summed.
   */
  private change(by: number): void {
    const most = PassTokenCtrl.instance.getMaxBuyPassLevel(this.face.pass.id) - this.level;
    this.count = Math.max(1, Math.min(most, this.count + by));
    const reached = this.level + this.count;
    this.txtLevel.text = `${this.level}级 → ${reached}级`;
    this.txtCount.text = `${this.count}级`;
    this.txtCost.text = `${this.price}`;
    const model = PassTokenModel.instance;
    const [normal, extra] = model.getTokenLevelRewards(this.level, reached, this.face.pass.id, false);
    const isActivated = model.levelDataOf(this.face.pass.id)?.[3] ?? false;
    this.list.datas = formatItemData(summed(isActivated ? [...extra, ...normal] : normal));
  }

  /**
   * The order is sent and the dialog closed inside the callback, so the dialog stays open until
   * that runs.
   */
  private buy(): void {
    useCurrencyConfirm(INGOT, this.price, () => {
      PassTokenCtrl.instance.buyLevels(this.face.pass.id, this.count);
      this.close();
    });
  }
}
