import { GlobalData } from "../../../base/GlobalData";
import { GameCenter } from "../../../game/GameCenter";
import { MapUtils } from "../../../game/map/MapUtils";
import { LocomotorComponent } from "../../../game/roles/LocomotorComponent";
import { WindowManager } from "../../core/WindowManager";
import { PlayerModel } from "../../player/PlayerModel";
import { XianfuModel } from "../XianfuModel";

/** The parts of the estate: the yard before the house, the garden, and where the animals live. */
export const [YARD, GARDEN, ANIMALS] = [0, 1, 2];

const [BANNER, NOTHING] = [901628, 0];
/** The path nodes in their midst. */
const NODES = [4, 2, 1];

/** Shows a part of the estate. The banner hears of it, so it has to be there first. */
export function chooseArea(area: number): void {
  XianfuModel.instance.panelType = area;
  WindowManager.instance.open(BANNER);
  GlobalData.dispatcher.event("SELECT_XIANFU_AREA");
  GlobalData.dispatcher.event("XIANFU_AREA_UPTATE");
}

/** Sends the player's role there. What goes on elsewhere doesn't call it back. */
export function walkTo(area: number): void {
  PlayerModel.instance.selectTarget(NOTHING);
  const cell = MapUtils.getPathNode(NODES[area] ?? 0);
  if (cell) GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.moveToCoordinate(cell);
}
