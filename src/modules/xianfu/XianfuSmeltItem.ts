import { BagItem } from "../bag/BagItem";
import { XianfuBuildCfg } from "../config/estateTables";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { XianfuModel } from "./XianfuModel";

/** What the chosen furnace makes, or will make once it has grown; the place in the list tells which recipe it is. */
export class XianfuSmeltItem extends BagItem {
  override setData(item: ItemRecord | null): void {
    super.setData(item);
    this.needTip = false;
    this.isbtnClipIsPlayer = false;
    const [, level = 0] = XianfuModel.instance.getBuildInfo(this.buildType) ?? [];
    this.selectEnable = this.openLevel <= level;
    this._qualityBg.gray = this._icon.gray = !this.selectEnable;
  }

  override clickHandler(): void {
    super.clickHandler();
    if (!this.selectEnable) SystemNoticeManager.instance.addNotice(`丹炉达到${this.openLevel}级解锁`, true);
  }

  private get buildType(): number {
    return XianfuModel.instance.buildType;
  }

  private get openLevel(): number {
    return XianfuBuildCfg.instance.getOpenLvByTypeAndIndex(this.buildType, this.index);
  }
}
