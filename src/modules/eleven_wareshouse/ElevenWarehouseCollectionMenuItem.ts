/*
 * Shows one set in the side menu: its name, how many members are lit and a red dot. The item holds
 * only the set's id, so each update from the server makes it read the current level again.
 */
import { GlobalData } from "../../base/GlobalData";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { LIT, READY } from "./messages";
import { ElevenWarehouseCollectionMenuItemUI } from "./ui/ElevenWarehouseCollectionMenuItemUI";

export class ElevenWarehouseCollectionMenuItem extends ElevenWarehouseCollectionMenuItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.refresh);
  }

  override setData(setId: number | null): void {
    super.setData(setId);
    this.refresh();
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.itemBtn.skin = `common/btn_common_${value ? "huang" : "lv"}.png`;
  }

  private refresh(): void {
    const model = ElevenWarehouseModel.instance;
    const setId = this.data ?? 0;
    const row = model.getCurrentRow(setId);
    if (!row) return;
    this.itemBtn.label = row.groupname;
    this.countTxt.text = `(${model.getActiveprogress(row.keyId)}/${row.targetNum})`;
    const [, state, , , members = []] = model._AllDate.get(setId) ?? [];
    // Both must hold: the record is in the ready state and each member in it is lit. An empty
    // member list passes the second test.
    const isReady = state === READY && members.every(([, [lit]]) => lit === LIT);
    // One of the three reasons is enough for the dot.
    this.activeRP.visible = model.checkCangpinRp(row) || isReady || model.gekRewredCountbyid(setId) > 0;
  }
}
