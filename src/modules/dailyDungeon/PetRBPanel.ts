/*
 * Names the copy with its difficulty and shows the wave count. The name is set once on opening,
 * from the scene's id and level, while the count is read from DungeonModel on opening and again at
 * each wave broadcast.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { dailyCopies } from "./dailyCopies";
import { PetRBViewUI } from "./ui/PetRBViewUI";

const DIFFICULTIES = 10333;

/** In a copy that brings material: which one it is, and how many waves are still to come. */
export class PetRBPanel extends PetRBViewUI {
  /**
   * Read once for each panel, when it is built, and then indexed by level.
   */
  private readonly difficulties = BlendCfg.instance.getStringParam(DIFFICULTIES) ?? [];

  protected override initialize(): void {
    super.initialize();
    this.mouseEnabled = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BROADCAST_COPY_MONSTER_WARE", this, this.showWaves);
  }

  override onOpened(): void {
    super.onOpened();
    const name = dailyCopies.get(SceneUtil.currSceneId)?.material?.nameInside;
    // Levels start at 1 and the list at 0, so level 1 takes entry 0. A level past the end of the
    // list leaves the brackets empty.
    if (name) this.nameTxt.text = `${name}(${this.difficulties[SceneUtil.currSceneLevel - 1] ?? ""})`;
    // showWaves writes nothing while there is no broadcast, so the count of an earlier opening has
    // to be wiped here.
    this.wareNumTxt.text = "";
    this.showWaves();
  }

  private showWaves(): void {
    const [waves] = DungeonModel.instance.broadcastCopyMonsterWare ?? [];
    if (waves) this.wareNumTxt.text = `${waves[0] - waves[1] + 1}/${waves[0]}`;
  }
}
