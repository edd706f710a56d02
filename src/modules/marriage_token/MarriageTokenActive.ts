/*
 * Offers the paid row of a pass: it shows the awards the player would gain for the levels already
 * reached, and the price in ingots. The pass comes from face, so a subclass can sell another one
 * with the same code. Opening refreshes what depends on the player; activating goes through a
 * currency confirmation.
 */
import { useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { BaseItem } from "../item/BaseItem";
import { faces, type PassFace } from "../pass_token/faces";
import { PassTokenCtrl } from "../pass_token/PassTokenCtrl";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import { INGOT } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { MarriageTokenActiveUI } from "./ui/MarriageTokenActiveUI";

const PRICE = 901712;

/** Opens the second row of awards for this month. */
export class MarriageTokenActive extends MarriageTokenActiveUI {
  /** The twin of the couples' pass has its own. */
  protected readonly face: PassFace = faces.marriage;
  private readonly list = CustomList.create<CustomList<ItemRecord>>("v", 0, 0, 536, 212, BaseItem, 9, 5);

  /**
   * Needs face and list to be set already; what is filled here doesn't change between openings.
   */
  protected override initialize(): void {
    super.initialize();
    this.boxList.addChild(this.list);
    this.titleTxt.text = `激活${this.face.pass.name}`;
    this.pictureImg.skin = this.face.picture;
    this.iconCost.skin = getIconById(INGOT, true);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnActive, "click", this, this.activate);
  }

  /**
   * A pass without data counts as full price.
   */
  private get isHalfPrice(): boolean {
    return PassTokenModel.instance.levelDataOf(this.face.pass.id)?.[10] ?? false;
  }

  /**
   * Half of an odd price is rounded up, so 25 becomes 13. Without the parameter the price is 0.
   */
  private get price(): number {
    const [price = 0] = BlendCfg.instance.getIntParam(PRICE) ?? [];
    return this.isHalfPrice ? Math.ceil(price / 2) : price;
  }

  /**
   * Takes the second of the two reward lists, from 0 up to the current level, or level 1 when the
   * pass has no data.
   */
  override onOpened(): void {
    super.onOpened();
    const model = PassTokenModel.instance;
    const level = model.levelDataOf(this.face.pass.id)?.[1] ?? 1;
    [, this.list.datas] = model.getTokenLevelRewards(0, level, this.face.pass.id);
    this.txtCost.text = `${this.price}`;
    this.txtHalf.visible = this.isHalfPrice;
  }

  private activate(): void {
    useCurrencyConfirm(INGOT, this.price, () => {
      PassTokenCtrl.instance.activate(this.face.pass.id);
      this.close();
    });
  }
}
