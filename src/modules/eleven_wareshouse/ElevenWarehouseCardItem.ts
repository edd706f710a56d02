import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { openBagItemTip } from "../bag/BagUtil";
import { CardItem, type CardVO } from "../widgets/CardItem";
import { ElevenWarehouseCtrl } from "./ElevenWarehouseCtrl";

/** What a tap on a member does: it is lit if it can be, else its item tells where it comes from. */
export interface MemberTap {
  readonly keyid: number;
  readonly paramid: number;
  readonly canLight: boolean;
  readonly itemId: number;
}

export class ElevenWarehouseCardItem extends CardItem {
  private tap: MemberTap | null = null;

  protected override initialize(): void {
    super.initialize();
    const lock = new Image();
    lock.skin = "common/icon_common_zjmsuo.png";
    lock.pos(56, 70).size(44, 44);
    const text = new Text();
    Object.assign(text, {
      text: "未激活",
      fontSize: 24,
      bold: true,
      color: "#ffffff",
      align: "center",
      width: 156,
      y: 122,
    });
    this.maskImg.addChildren(lock, text);
    // Nothing may stand out of the list that the cards lie in.
    this.dotImg.pos(126, 2);
  }

  override setData(card: CardVO<MemberTap> | null): void {
    super.setData(card);
    this.tap = card?.data ?? null;
  }

  /** Cards are tapped, not chosen. */
  override setSelected(value: boolean): void {
    if (!value || !this.tap) return;
    const { keyid, paramid, canLight, itemId } = this.tap;
    if (canLight) ElevenWarehouseCtrl.instance.ReqActiveElevenWarehouseParam(keyid, paramid);
    else if (itemId > 0) openBagItemTip([itemId, 0, 0, null]);
  }
}
