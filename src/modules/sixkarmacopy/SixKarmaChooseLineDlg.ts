/*
 * Lists the lines of one map with the players on each. The map id comes in through setOpenParam;
 * opening asks the server for the lines, and SIXKARMA_LINES redraws the list once the model has
 * them.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneCfg } from "../config/SceneCfg";
import { SixKarmaCopyCtl } from "./SixKarmaCopyCtl";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import type { Line } from "./SixKarmaLineItem";
import { SixKarmaChooseLineUI } from "./ui/SixKarmaChooseLineUI";

/** A gate leads to several lines of the same map. */
export class SixKarmaChooseLineDlg extends SixKarmaChooseLineUI {
  private mapId = 0;

  protected override setOpenParam(mapId: number): void {
    this.mapId = mapId;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIXKARMA_LINES", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "SCENE_LEAVE", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    this.txtMap.text = SceneCfg.instance.getCfgById(this.mapId)?.name ?? "";
    SixKarmaCopyCtl.instance.askLines(this.mapId);
    // Shows the last known list, or an empty one, until the reply arrives.
    this.updateView();
  }

  private updateView(): void {
    // News about another map also leads here, so the lines are read by this dialog's own map.
    const lines = SixKarmaCopyModel.instance.getLines(this.mapId);
    this.list.array = lines.map(([line, players]): Line => [this.mapId, line, players]);
  }
}
