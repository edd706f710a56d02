/*
 * Keeps the floor, score and lives in view at the right edge. Score and lives come from NineModel
 * and the floor from the scene entered, so update runs on the events of both and once on opening.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneCopyNineCfg } from "../config/SceneCopyNineCfg";
import { WindowManager } from "../core/WindowManager";
import { NineModel } from "./NineModel";
import { IN_VIEW } from "./nineWindows";
import { XZLLCengshuWidgetUI } from "./ui/XZLLCengshuWidgetUI";

/** On which floor the player is, his score there, and his lives. A tap shows who else is there. */
export class NineBottomPanel extends XZLLCengshuWidgetUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = 3;
    // Stays up when other windows open.
    this.closeByOthers = false;
    this.right = 0;
    this.top = 410;
    this.mouseEnabled = true;
    this.on("click", this, () => WindowManager.instance.openDialog(IN_VIEW));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    for (const event of ["SCENE_ENTER", "NINE_SCORE_UPDATE", "NINE_COPY_INFO_UPDATE"] as const) {
      this.addAutoListener(dispatcher, event, this, this.update);
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    const { score, nineCopy } = NineModel.instance;
    // Before a scene is entered, the floor counts as 1.
    const floor = SceneModel.instance.enterScene?.[3] ?? 1;
    // A floor without a row needs 0 and so shows the bare score; with a need of 100, a score of 30
    // reads 30/100.
    const need = SceneCopyNineCfg.instance.getCfgByLevel(floor)?.score ?? 0;
    this.dangqiancengshu.text = `第${floor}层`;
    // Nothing is needed on top.
    if (score) this.bencengjifen.text = need > 0 ? `${score[0]}/${need}` : `${score[0]}`;
    // Until the server has told of the climb, the text from the layout stays.
    if (nineCopy) this.shengyushengming.text = `${nineCopy[0]}/${nineCopy[1]}`;
  }
}
