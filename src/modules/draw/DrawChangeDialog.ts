/*
 * Lets the player pick one of several pools. The opener passes the pool ids with the function they
 * belong to, the list marks the current one, and choose writes the choice to the device and to
 * DrawModel before it closes. A row previews its pool with up to four rewards.
 */
import { deviceStorage } from "../../base/deviceStorage";
import { DrawPoolCfg, DrawUnitCfg } from "../config/drawTables";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CustomList } from "../widgets/CustomList";
import { DrawModel, keyOf } from "./DrawModel";
import { DrawChangeDialogUI, DrawChangeItemUI } from "./ui/choiceDialogsUI";

class DrawChangeItem extends DrawChangeItemUI {
  /**
   * Takes the first reward of the pool's first four units. A slot without a unit or reward is
   * hidden, which matters as rows may be filled again with a shorter pool.
   */
  override setData(poolId: number | null): void {
    super.setData(poolId);
    const pool = DrawPoolCfg.instance.getConfig(poolId ?? 0);
    this.nameTxt.text = pool?.name ?? "";
    for (const [i, slot] of [this.item1, this.item2, this.item3, this.item4].entries()) {
      const [reward] = DrawUnitCfg.instance.getConfig(pool?.units[i] ?? 0)?.rewards ?? [];
      slot.visible = reward !== undefined;
      slot.nameVisible = false;
      if (reward) slot.dataSource = [reward[0], reward[1], 0, null];
    }
  }

  override setSelected(value: boolean): void {
    super.setSelected(value);
    this.selectImg.visible = value;
  }
}

/** Chooses the pool from which a page draws; the device remembers it. */
export class DrawChangeDialog extends DrawChangeDialogUI {
  private readonly list = CustomList.create("v", 0, 0, 560, 560, DrawChangeItem, 4) as CustomList<number>;
  private funcId = 0;

  protected override initialize(): void {
    super.initialize();
    this.list.selectEnable = true;
    this.listBox.addChild(this.list);
    this.goBtn.on("click", this, this.choose);
  }

  protected override setOpenParam(param: readonly [pools: readonly number[], funcId: number] | null): void {
    if (!param) return;
    const [pools, funcId] = param;
    // Kept for choose, which needs it for the storage key.
    this.funcId = funcId;
    this.list.datas = pools;
    // A current pool that is not in the list gives -1, so nothing is selected.
    this.list.selectedIndex = pools.indexOf(DrawModel.instance.poolId);
  }

  private choose(): void {
    const { selectedIndex, datas } = this.list;
    const poolId = datas[selectedIndex];
    // With nothing selected the index finds no pool. The notice then tells an empty list from a
    // choice not yet made, and the dialog stays open.
    if (poolId === undefined) {
      SystemNoticeManager.instance.addNotice(datas.length > 0 ? "请先选择卡池" : "无可选卡池", true);
      return;
    }
    // The device keeps the position in the list as text, not the pool id, and keeps it per
    // function. Whoever reads it must apply it to the same order of pools: for pools [7, 9] a
    // choice of 9 is stored as "1".
    deviceStorage.set(keyOf(this.funcId), `${selectedIndex}`);
    DrawModel.instance.poolId = poolId;
    this.close();
  }
}
