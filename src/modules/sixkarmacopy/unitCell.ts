/*
 * Fills the cards of units. `showUnit` sets what stays the same for a unit and ends with
 * `showState`, which sets what changes with time: dead or present, and followed or not.
 * `showState` can therefore be called alone to refresh a card that is already filled.
 */
import { GlobalData } from "../../base/GlobalData";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { timeStampToMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import type { Unit } from "../config/SceneCopySixKarmaCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { SixKarmaCopyUnitModel } from "./SixKarmaCopyUnitModel";
import type { SixKarmaLordItemUI, SixKarmaUnitItemUI } from "./ui/SixKarmaUnitCellsUI";

/**
 * Only members that both cards have can be used through this type.
 */
type Cell = SixKarmaLordItemUI | SixKarmaUnitItemUI;

/** Who stands on the card; its ground is that of his way. */
export function showUnit(cell: Cell, unit: Unit, ground: string): void {
  const look = MonsterResCfg.instance.getCfgById(unit.occ);
  cell.bgImg.skin = ground;
  // Half the width serves as centre and radius, so the circle just fills a square icon: 55 for the
  // large card, 40 for the small.
  const radius = cell.iconImg.width / 2;
  setHeadIconMask(cell.iconImg, radius, radius, radius);
  // A unit without a config row gets icon 0 and an empty name instead of an error.
  cell.iconImg.skin = getMonsterIconByID(look?.icon ?? 0);
  cell.nameTxt.text = look?.name ?? "";
  showState(cell, unit);
}

export function showState(cell: Cell, unit: Unit): void {
  const [isDead, revives] = SixKarmaCopyUnitModel.instance.getBossStatus(unit.mapId, unit);
  // A dead unit whose time to revive has passed counts as present, even if the status still calls
  // it dead. The card learns of this only at the next call.
  const isAway = isDead && revives > GlobalData.serverTime;
  cell.stateTxt.text = isAway ? `${timeStampToMMSS(revives)}后复活` : "已出现";
  cell.stateTxt.color = isAway ? "#ff7a5c" : "#2be45c";
  cell.iconImg.gray = isAway;
  // Following goes by `occ`, so units that share one also share the mark.
  cell.followImg.visible = DungeonModel.instance.bosses.isFollowed(unit.occ);
}
