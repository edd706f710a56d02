import { ElevenWarehouseCfg } from "../config/ElevenWarehouseCfg";
import { CustomList } from "../widgets/CustomList";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { ElevenWarehouseRewardItem } from "./ElevenWarehouseRewardItem";
import { FINISHED } from "./messages";
import { ElevenWarehouseRewardAlertUI } from "./ui/ElevenWarehouseRewardAlertUI";

const GAP = 12;
/** Claimed levels come after all others. */
const BEHIND = 10_000;

/** What the levels of a set bring. */
export class ElevenWarehouseRewardAlert extends ElevenWarehouseRewardAlertUI {
  private readonly list = CustomList.create<CustomList<number>>("v", 0, 0, 592, 516, ElevenWarehouseRewardItem, GAP);

  protected override initialize(): void {
    super.initialize();
    this.itemPanel.addChild(this.list);
    this.quitBtn.on("click", this, this.close);
  }

  protected override setOpenParam(setId: number | null): void {
    const placeOf = (keyId: number): number =>
      keyId + (ElevenWarehouseModel.instance.getRewardState(keyId) === FINISHED ? BEHIND : 0);
    const keys = ElevenWarehouseCfg.instance.getCfgByID(setId ?? 0).map(({ keyId }) => keyId);
    this.list.datas = keys.sort((a, b) => placeOf(a) - placeOf(b));
  }

  protected override onDestroy(): void {
    this.list.destroy();
    super.onDestroy();
  }
}
