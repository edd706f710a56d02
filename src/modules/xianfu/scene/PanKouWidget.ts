/*
 * Puts a column of six buttons at the right edge of the estate's screen. Three of them send the
 * player's role to a building through walkTo; the others open a window or the rules. walkTo looks
 * the building up in XianfuModel, leaves its type there as buildType, asks the server for its
 * state and then selects the NPC that stands for it.
 */
import { layout } from "../../../engine/layout/layout";
import { ruleHelp } from "../../common/alerts";
import { XianfuBuildCfg, XianfuCfg } from "../../config/estateTables";
import { BaseView } from "../../core/BaseView";
import { WindowManager } from "../../core/WindowManager";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { PlayerModel } from "../../player/PlayerModel";
import { XianfuCtrl } from "../XianfuCtrl";
import { XianfuModel } from "../XianfuModel";

const [HUD_LAYER, NPCS, RULE, RIGHT, TOP] = [3, 3, 20045, 8, 150];
const [OVERVIEW, ESTATE, PET_HOUSE] = [208, 170, 5];
/**
 * Building types as the server counts them, not the areas of areas.ts: there 2 is where the
 * animals live, here it is the first furnace.
 */
const [YARD, GARDEN, APOTHECARY] = [0, 1, 2];

const entry = { type: "Button", skin: "common/btn_common_duan.png", width: 116, height: 44, labelSize: 20 } as const;
const look = { ...entry, labelBold: true, labelColors: "#2f2519" } as const;

/** Short ways through the estate. */
export class PanKouWidget extends layout(BaseView, { width: 116, height: 300, mouseThrough: true }, [
  { ...look, var: "pankouzonglan", label: "盘口总览" },
  { ...look, var: "baicaopu", label: "百草圃", y: 50 },
  { ...look, var: "zaoshenguo", label: "造神锅", y: 100 },
  { ...look, var: "yaotaishuxing", label: "药台", y: 150 },
  { ...look, var: "mengchongwu", label: "萌宠屋", y: 200 },
  { ...look, var: "btnRule", label: "规则", y: 250 },
]) {
  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = HUD_LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.right = RIGHT;
    this.top = TOP;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { instance: windows } = WindowManager;
    this.addAutoListener(this.pankouzonglan, "click", this, () => windows.openDialog(OVERVIEW));
    this.addAutoListener(this.baicaopu, "click", this, () => this.walkTo(GARDEN));
    this.addAutoListener(this.zaoshenguo, "click", this, () => this.walkTo(YARD));
    this.addAutoListener(this.yaotaishuxing, "click", this, () => this.walkTo(APOTHECARY));
    // The argument picks the page of the estate window; XianfuRightBottomPanel passes the same 5
    // for its reminders about animals.
    this.addAutoListener(this.mengchongwu, "click", this, () => windows.open(ESTATE, [PET_HOUSE]));
    this.addAutoListener(this.btnRule, "click", this, () => ruleHelp(RULE));
  }

  private walkTo(type: number): void {
    const { instance: model } = XianfuModel;
    // The empty array only keeps the destructuring from failing when there is no such building;
    // the check below then turns the player away.
    const [, level = 0] = model.getBuildInfo(type) ?? [];
    if (!model.getBuildInfo(type)) {
      SystemNoticeManager.instance.addNotice("仙府等级不足", true);
      return;
    }
    // Furnaces and producing buildings have separate tables. Both are read by type and level, so
    // the NPC is that of the present level: a garden at level 3 looks up 1 and 3 in XianfuCfg.
    const row =
      type === APOTHECARY
        ? XianfuBuildCfg.instance.getCfgByIdAndLv(type, level)
        : XianfuCfg.instance.getCfgByBuildIdAndLv(type, level);
    model.buildType = type;
    XianfuCtrl.instance.getBuildingInfo([type]);
    // Without a row the role stays where it is, though buildType is set and the request has gone
    // out by then.
    if (row) PlayerModel.instance.selectTarget(NPCS, row.npc);
  }
}
