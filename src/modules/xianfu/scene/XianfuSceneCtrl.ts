/*
 * Registers a handler for building NPCs that finds the building behind an NPC id and opens its
 * window, provided the player has that building.
 */
import { npcDeeds } from "../../../game/npc/npcDeeds";
import { BaseCtrl } from "../../common/BaseCtrl";
import { DataCfg } from "../../config/DataCfg";
import { WindowManager } from "../../core/WindowManager";
import { SystemNoticeManager } from "../../notice/SystemNoticeManager";
import { APOTHECARY } from "../buildings";
import { XianfuCtrl } from "../XianfuCtrl";
import { XianfuModel } from "../XianfuModel";

const BUILDING = 21;
const [ACCOUNT, FURNACE] = [901626, 901623];

/** Buildings of the estate open for whoever walks up to them. */
export class XianfuSceneCtrl extends BaseCtrl {
  static get instance(): XianfuSceneCtrl {
    return BaseCtrl.single(XianfuSceneCtrl);
  }

  override setup(): void {
    npcDeeds.set(BUILDING, enterBuilding);
  }
}

function enterBuilding(npcId: number): void {
  // Producing buildings are looked up first. The ?? matters: type 0 is a valid find, and || would
  // pass it over.
  const type =
    DataCfg.rows("xianfu").find(({ npc }) => npc === npcId)?.building ??
    DataCfg.rows("xianfu_build").find(({ npc }) => npc === npcId)?.type ??
    0;
  const model = XianfuModel.instance;
  if (!model.getBuildInfo(type)) {
    SystemNoticeManager.instance.addNotice("仙府等级不足", true);
    return;
  }
  // The window is opened without an argument, so the choice is handed on through the model and has
  // to be set first.
  model.buildType = type;
  XianfuCtrl.instance.getBuildingInfo([type]);
  WindowManager.instance.open(type < APOTHECARY ? ACCOUNT : FURNACE);
}
