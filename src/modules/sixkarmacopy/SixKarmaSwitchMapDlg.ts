/*
 * Offers six areas and three further maps and takes the player to the one that is tapped, through
 * SixKarmaSceneModel. The two tabs change only the description, the side picture and their own
 * marks; where a box leads follows from its position alone. A tap on a box closes the dialog
 * whatever comes of it, while a tap on a map closes it only when gotoMap answers true.
 */
import { Text } from "../../engine/text/Text";
import { SceneModel } from "../../game/scene/SceneModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { HUB, NORTH_PALACE, NORTH_TEMPLE, SOUTH_PALACE, SOUTH_PIT } from "./places";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";
import { SixKarmaSwitchMapUI } from "./ui/SixKarmaSwitchMapUI";

const SOUTHERN_AREAS = 3;
const HIDDEN = ["txtNotOpen", "txtNameNum", "txtNum"];

/** Leads on from one of the linked maps to the others, or straight to the general of a sect. */
export class SixKarmaSwitchMapDlg extends SixKarmaSwitchMapUI {
  private _selectLineMapId = NORTH_TEMPLE;

  protected override addListeners(): void {
    super.addListeners();
    // Boxes count from 0 and areas from 1, so box4 leads to area 4; the order in the boxes getter
    // is binding.
    for (const [i, box] of this.boxes.entries()) this.addAutoListener(box, "click", this, () => this.toArea(i + 1));
    this.addAutoListener(this.tabNorth, "click", this, () => this.showSide(NORTH_TEMPLE));
    this.addAutoListener(this.tabSouth, "click", this, () => this.showSide(SOUTH_PIT));
    this.addAutoListener(this.mapBoss1, "click", this, () => this.toMap(NORTH_PALACE));
    this.addAutoListener(this.mapBoss2, "click", this, () => this.toMap(SOUTH_PALACE));
    this.addAutoListener(this.mapBossCollect, "click", this, () => this.toMap(HUB));
  }

  override onOpened(): void {
    super.onOpened();
    this.showSide(NORTH_TEMPLE);
  }

  private get boxes() {
    return [this.box1, this.box2, this.box3, this.box4, this.box5, this.box6];
  }

  private showSide(mapId: number): void {
    this._selectLineMapId = mapId;
    this.txtDescChoose.text = `请选择要前往的${SceneUtil.sceneCfg?.name ?? ""}区域:`;
    this.tabNorth.selected = this._selectLineMapId === NORTH_TEMPLE;
    this.tabSouth.selected = this._selectLineMapId === SOUTH_PIT;
    this.imgSide.skin = `liudaolunhui/img_ldlh_side${mapId}.png`;
    for (const box of this.boxes) {
      for (const name of HIDDEN) {
        const text = box.getChildByName(name);
        if (text instanceof Text) text.visible = false;
      }
    }
  }

  private toMap(mapId: number): void {
    if (SixKarmaSceneModel.instance.gotoMap(mapId)) this.close();
  }

  private toArea(areaId: number): void {
    // The area number alone gives the map: 3 leads to 6004, 4 to 6005.
    const mapId = areaId <= SOUTHERN_AREAS ? SOUTH_PIT : NORTH_TEMPLE;
    const unit = SceneCopySixKarmaCfg.instance.getCfgByMapIdAndAreaid(mapId, areaId);
    const scene = SixKarmaSceneModel.instance;
    // Passes the current level, so that going on doesn't change it. If gotoMap answers false, as
    // it does when the player already stands there, the general is attacked at once; otherwise he
    // is kept as the target for the arrival.
    if (scene.gotoMap(mapId, SceneModel.instance.currentLevelID)) scene.chooseUnitCfg = unit;
    else if (unit) scene.attackUnit(unit.occ);
    this.close();
  }
}
