import { BagModel } from "../bag/BagModel";
import { canWear } from "../bag/bestGear";
import type { ItemRecord } from "../player/messages";
import { TipCompGetWay } from "./comp/TipCompGetWay";
import { TipCompWear } from "./comp/TipCompWear";
import { EquipBaseAlert } from "./EquipBaseAlert";

const EQUIPMENT_BAG = 1;

/** Pieces of other players may have the same number as one of the player's own. */
const isOwn = (record: ItemRecord): boolean => BagModel.instance.getItemByBagIdUid(EQUIPMENT_BAG, record[2]) === record;

/** The tip of one piece of equipment; one from the bag can be put on. */
export class EquipWearAlert extends EquipBaseAlert {
  private readonly getWay = TipCompGetWay.create();
  private readonly wear = TipCompWear.create();

  protected override initialize(): void {
    super.initialize();
    this.wear.on("worn", this, this.close);
  }

  protected override setOpenParam(record: ItemRecord | null): void {
    if (record) this.item = record;
  }

  set item(record: ItemRecord) {
    const [id, , , detail] = record;
    this.setBaseInfo(record);
    this.setBaseAttr(record);
    this.setBestAttr(detail);
    this.setStoneTxts(detail);
    this.setXiLian(detail);
    this.setZhuHun(record);
    this.setRank(id);
    this.getWay.setData(id);
    this.wear.setData(record);
    this.wear.visible = isOwn(record) && canWear(record);
    this.show(this.head, [...this.sections, this.getWay], [this.wear]);
  }

  /** Parts that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    this.getWay.destroy();
    this.wear.destroy();
    super.onDestroy();
  }
}
