import { GlobalData } from "../../base/GlobalData";
import { SceneCfg } from "../config/SceneCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { DailyDungeonItem2 } from "./DailyDungeonItem2";
import { dailyCopies } from "./dailyCopies";
import type { CopyOfDay } from "./ui/DailyDungeonItem1UI";
import { DailyDungeonUI } from "./ui/DailyDungeonUI";

/** The copies that bring material, one below the other. */
export class DailyDungeonPanel extends DailyDungeonUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = DailyDungeonItem2;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FUNC_OPEN_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    const shown = [...dailyCopies.values()].filter(
      ({ mapId, funcId, material }) =>
        material && SceneCfg.instance.getCfgById(mapId) && FuncOpenModel.instance.getFuncNeedShow(funcId),
    );
    this.list.array = shown.map(({ mapId, funcId }): CopyOfDay => [mapId, funcId]);
  }
}
