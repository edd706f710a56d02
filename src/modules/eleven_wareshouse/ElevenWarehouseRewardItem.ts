/*
 * Shows one level: its title with the progress, its awards, and either the claim button or a
 * picture of its state. `setData` hands the level's id to the base class, and `refresh` reads it
 * back from `data`, both then and after each update event. Claiming goes through the model, which
 * checks the state itself.
 */
import { GlobalData } from "../../base/GlobalData";
import { formatItemData } from "../common/items";
import { ElevenWarehouseCfg } from "../config/ElevenWarehouseCfg";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { FINISHED, REWARD_WAITS } from "./messages";
import { ElevenWarehouseRewardItemUI } from "./ui/ElevenWarehouseRewardItemUI";

/** What a level brings. */
export class ElevenWarehouseRewardItem extends ElevenWarehouseRewardItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.nameTxt.style, { color: "#ffd592", fontSize: 24, bold: true });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.refresh);
    // The id is read at the click, so an item that was given another level claims the one it shows
    // now.
    this.addAutoListener(this.rewardBtn, "click", this, () => {
      ElevenWarehouseModel.instance.net_Rewared(this.data ?? 0);
    });
  }

  override setData(keyId: number | null): void {
    super.setData(keyId);
    this.refresh();
  }

  private refresh(): void {
    const row = ElevenWarehouseCfg.instance.getCfgByKeyId(this.data ?? 0);
    // Without a row the item keeps what it showed before.
    if (!row) return;
    const model = ElevenWarehouseModel.instance;
    const state = model.getRewardState(row.keyId);
    const reached = model.getActiveprogress(row.keyId);
    const title = row.text.replace("星可升", "").replace("阶", "阶可领取");
    // With a target of 3, a count of 2 gives a red (2/3) and 3 a green one. Claimed and claimable
    // levels report the full target.
    const colour = reached >= row.targetNum ? "#6bda8d" : "#ef432c";
    this.nameTxt.innerHTML = `${title} <span style="color:${colour}">(${reached}/${row.targetNum})</span>`;
    this.list.array = formatItemData(row.awards);
    this.rewardBtn.visible = state === REWARD_WAITS;
    // Button and picture exclude each other.
    this.stateImg.visible = !this.rewardBtn.visible;
    this.stateImg.skin = state === FINISHED ? "common/img_common_yilingqu.png" : "common/img_common_weidacheng.png";
  }
}
