/*
 * Shows one slot of the line-up. The model tells whether a skin is on duty there and which record
 * to draw, and the mask, the plus sign and the two boxes follow from that flag.
 */
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import type { SkinFunc } from "./places";
import { percent } from "./showFirst";
import { BuffFightItemUI } from "./ui/ActivityBossCityBuffFightDlgUI";

const PLUS = "common/icon_lyy_jiahao.png";

/** The skin of a system that is on duty, or the place for one. */
export class BuffFightItem extends BuffFightItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item.needTip = this.item.nameVisible = false;
  }

  override setData(data: SkinFunc | null): void {
    super.setData(data);
    if (!data) return;
    const model = ActivityBossCityModel.instance;
    const [isOnDuty, record, skinId] = model.getFightInfoByFuncId(data.funcId);
    this.txtFuncName.text = `【${data.name}】`;
    this.item.dataSource = record;
    const { maskImg, select } = this.item;
    maskImg.visible = select.visible = !isOnDuty;
    // These settings outlast a later change to on duty, but select is hidden then.
    if (!isOnDuty) {
      select.skin = PLUS;
      select.pos(51, 46);
    }
    this.goAdd.visible = isOnDuty;
    this.goEmpty.visible = !isOnDuty;
    this.txtAddRed.text = "";
    // A ratio of 0.05 reads +5% here, without decimals. The empty string removes what an earlier
    // row wrote.
    this.txtAddGreen.text = isOnDuty ? percent(model.getFightRatioByFuncIdAndSkinId(data.funcId, skinId), 0) : "";
  }
}
