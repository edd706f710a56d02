/*
 * Shows who holds a record and opens the matching ranking on a click. Callers fill it through
 * setData, which also remembers where the button leads; updateName replaces the holder alone and
 * keeps that target.
 */
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { LilianModel } from "./LilianModel";
import { RankBoxViewUI } from "./ui/RankBoxViewUI";

/** Who holds a record, and the way to its ranking. */
export class RankBox extends RankBoxViewUI {
  private ranking: readonly [windowId: number, type: number, parameter: number] | null = null;

  protected override initialize(): void {
    super.initialize();
    this.rankBtn.on("click", this, this.openRanking);
  }

  setData(
    windowId: number,
    playerName: string,
    serverName: string,
    record: string,
    rankType: number,
    parameter: number,
  ): void {
    this.ranking = [windowId, rankType, parameter];
    this.topRecord.text = record;
    this.updateName(playerName, serverName);
  }

  updateName(playerName: string, serverName: string): void {
    this.playerName.text = playerName;
    this.playerServer.text = serverName;
    // An empty name means that nobody holds the record, so the placeholder fills the middle; any
    // other name clears it.
    this.txtMiddle.text = playerName ? "" : "虚位以待";
  }

  private openRanking(): void {
    // Clicks before the first setData have no target and do nothing.
    if (!this.ranking) return;
    const [windowId, type, parameter] = this.ranking;
    LilianModel.instance.setRankType(true, type, parameter);
    BottomTabCtrl.instance.openTabByPanel(windowId);
  }
}
