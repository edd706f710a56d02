/*
 * Shows the damage ranking as a full page, with a header, a scrolling list and the player's own
 * rank and damage below it. On opening it draws from the data at hand, then requests the current
 * state, and JIUMEN_TIDU_PNL_UPDATE leads back into the same `update`.
 */
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { CommonRankAlertItem } from "../common/CommonRankAlertItem";
import type { RankRow } from "../common/ui/CommonRankAlertUI";
import { panelGround } from "../common/ui/panelParts";
import { BaseView } from "../core/BaseView";
import { pageTitle } from "../ride/ui/pageParts";
import { CustomList } from "../widgets/CustomList";
import { damageRows, ownDamage } from "./damageRows";
import { JiuMenTiduCtrl } from "./JiuMenTiduCtrl";
import { line, plate } from "./ui/tiduParts";

const head = { ...line, y: 134, align: "center", color: "#ffd592" } as const;

/** The same ranking as a page. */
export class JiuMenTiduRankPanel extends layout(BaseView, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  panelGround,
  { ...pageTitle, text: "伤害排行" },
  { ...plate, x: 38, y: 124, width: 644, height: 54 },
  { ...head, text: "排名", x: 44, width: 120 },
  { ...head, text: "玩家", x: 182, width: 155 },
  { ...head, text: "总伤害", x: 345, width: 130 },
  { ...head, text: "奖励", x: 500, width: 170 },
  { ...plate, x: 38, y: 1056, width: 644, height: 62 },
  { ...line, var: "myRankTxt", x: 66, y: 1070, width: 280, color: "#2be45e" },
  { ...line, var: "myDamageTxt", x: 360, y: 1070, width: 296, align: "right", color: "#2be45e" },
]) {
  /**
   * The list runs from y 188 to 188 + 856 = 1044. That fits between the header plate, which ends
   * at 178, and the plate of the own line, which begins at 1056, so none of the three can be moved
   * or stretched alone.
   */
  private readonly list = CustomList.create("v", 38, 188, 644, 856, CommonRankAlertItem, 4) as CustomList<RankRow>;

  protected override initialize(): void {
    super.initialize();
    this.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIUMEN_TIDU_PNL_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
    JiuMenTiduCtrl.instance.reqNineDoorINfo();
  }

  private update(): void {
    this.list.datas = damageRows();
    // `ownDamage` gives the place first and the damage second; the two targets must keep that
    // order.
    [this.myRankTxt.text, this.myDamageTxt.text] = ownDamage();
  }
}
