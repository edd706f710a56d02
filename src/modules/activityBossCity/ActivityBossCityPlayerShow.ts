/*
 * Fills a dialog from one ranking row. Name, waves, bonus and head are written straight away,
 * while the title has to wait until the figure reports its card.
 */
import type { RankRow } from "../rankingList/messages";
import { showFirst, showTitle } from "./showFirst";
import { ActivityBossCityPlayerShowUI } from "./ui/ActivityBossCityPlayerShowUI";

/** Who leads the wave challenge today, with all who go with him. */
export class ActivityBossCityPlayerShow extends ActivityBossCityPlayerShowUI {
  protected override initialize(): void {
    super.initialize();
    this.compPlayer.PosPet = [-50, 160];
    this.compPlayer.PosPartners = [
      [-380, 180],
      [-280, 180],
      [50, 180],
    ];
    this.compPlayer.on("change", this, () => showTitle(this.imgFirstTitle, this.compPlayer.figure.card));
  }

  protected override setOpenParam(row: RankRow | null): void {
    if (!row) return;
    showFirst(this, row);
    showTitle(this.imgFirstTitle, null);
    // Comes last because a card already at hand raises "change" inside this setter; clearing the
    // title afterwards would wipe it.
    this.compPlayer.playerId = row[0];
  }
}
