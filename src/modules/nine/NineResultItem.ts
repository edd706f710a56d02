/*
 * Fills one row of the result list from a place: rank badge, first award for that rank, name, and
 * a highlight for the player's own row.
 */
import { SceneCopyNineCfg } from "../config/SceneCopyNineCfg";
import { showRankPlace } from "../widgets/showRankPlace";
import type { Place } from "./messages";
import { NineModel } from "./NineModel";
import { NineResultItemUI } from "./ui/NineResultItemUI";

/** A place of the climb, and what it brings first of all. */
export class NineResultItem extends NineResultItemUI {
  protected override initialize(): void {
    super.initialize();
    this.item_ITEM.nameVisible = false;
  }

  override setData(place: Place | null): void {
    super.setData(place);
    // Without a place nothing below runs, so picture, name and colours stay as they were.
    if (!place) return;
    const [, name, , , rank] = place;
    showRankPlace(rank, this.rankImg, this.no_TXT);
    const [reward] = SceneCopyNineCfg.instance.getRankAwards(rank);
    this.item_ITEM.visible = reward !== undefined;
    if (reward) this.item_ITEM.dataSource = reward;
    // The own row is found by rank, not by id or name; both colours are set either way, so a row
    // that gets another place loses its highlight.
    const isOwn = rank === NineModel.instance.jiesuanMyRank;
    this.selfFlag.visible = isOwn;
    this.nameTxt.text = name;
    this.nameTxt.color = isOwn ? "#fffbcd" : "#c4c4d8";
    this.no_TXT.color = isOwn ? "#fffbcd" : "#ffffff";
  }
}
