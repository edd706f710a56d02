/*
 * Draws one leader as zone, server and name, and opens the player's details on a click. Unlike
 * GutongjingBattleAreaRankItem it shows no place, so its rows end after the two zone ids.
 */
import { GuTongJingModel } from "./GuTongJingModel";
import type { ZonePlayer } from "./messages";
import { GutongjingBattleAreaRankItem2UI } from "./ui/GutongjingBattleAreaRankItem2UI";
import { isOfOwnServer, viewPlayer } from "./viewPlayer";

type LeaderRow = readonly [player: ZonePlayer, crossId: number, ownCrossId: number];

/** Who leads a server of a zone. */
export class GutongjingBattleAreaRankItem2 extends GutongjingBattleAreaRankItem2UI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnView, "click", this, () => {
      const [player, crossId, ownCrossId] = (this.data ?? []) as Partial<LeaderRow>;
      if (player) viewPlayer(player, crossId === ownCrossId);
    });
  }

  override setData(row: LeaderRow | null): void {
    super.setData(row);
    // Stops for a missing row and also for a player whose full name is empty.
    if (!row?.[0][0]) return;
    const [player, crossId] = row;
    // The full name carries the server in front: "S1.Bob" gives "S1" and "Bob". Without a dot the
    // whole text counts as the server and the name stays empty.
    const [server = "", name = ""] = player[0].split(".");
    this.txtServer.text = `${GuTongJingModel.instance.getCrossNameByCrossID(crossId)}战区.${server}`;
    this.txtPlayer.text = name;
    this.objCurServer.visible = isOfOwnServer(player);
  }
}
