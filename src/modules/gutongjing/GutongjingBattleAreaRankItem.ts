/*
 * Draws one ranked player and opens that player's details on a click. setData unpacks the row and
 * leaves medal, number and ground to showPlace, which GutongjingBattleAreaRankItem3 reuses for
 * rows without a player.
 */
import { pownerNumToString } from "../common/numbers";
import type { ZonePlayer } from "./messages";
import { GutongjingBattleAreaRankItemUI } from "./ui/GutongjingBattleAreaRankItemUI";
import { isOfOwnServer, viewPlayer } from "./viewPlayer";

type ZoneRow = readonly [player: ZonePlayer | null, crossId: number, ownCrossId: number, place: number];

const GROUNDS = ["diyiming", "dierming", "disanming"];
const [UPPER, MIDDLE] = [22, 40];

/** One of the strongest of a zone. */
export class GutongjingBattleAreaRankItem extends GutongjingBattleAreaRankItemUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.StatementHTML.style, { color: "#b8bfc9", fontSize: 20 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnView, "click", this, () => {
      // The row is read at the time of the click, because one item can be given other rows later.
      // An item without a player ignores the click.
      const [player, crossId, ownCrossId] = (this.data ?? []) as Partial<ZoneRow>;
      if (player) viewPlayer(player, crossId === ownCrossId);
    });
  }

  override setData(row: ZoneRow | null): void {
    super.setData(row);
    const [player, , , place] = row ?? [null, 0, 0, 0];
    // An empty row leaves the texts as they were.
    if (!player) return;
    const [name, frame, icon, occ, power, , , svip, vip] = player;
    const isOwn = isOfOwnServer(player);
    this.showPlace(place, false);
    this.playername.text = name;
    // The power line is shown just for players of the own server. The name moves up to 22 to make
    // room for it and sits at 40 when alone.
    this.playername.y = isOwn ? UPPER : MIDDLE;
    this.StatementHTML.visible = this.curImg.visible = isOwn;
    this.StatementHTML.innerHTML = `战力：${pownerNumToString(power)}`;
    this.compHead.setHeadIcon(icon, occ);
    this.compHead.setHeadBg(frame);
    this.compHead.setVip(vip, svip);
  }

  /** Only the first has a ground of his own, unless all three medals have. */
  protected showPlace(place: number, hasThreeGrounds: boolean): void {
    for (const [i, medal] of [this.oneImage, this.twoImage, this.threeImg].entries()) medal.visible = place === i + 1;
    // Places 1 to 3 have a medal, and from 4 on the box with the number takes over.
    this.otherBox.visible = place > GROUNDS.length;
    this.afterthired.text = `${place}`;
    // Place 2 gets "mingci" without three grounds and "dierming" with them. Place 4 lies past the
    // list and falls back to "mingci" either way.
    const ground = place === 1 || hasThreeGrounds ? (GROUNDS[place - 1] ?? "mingci") : "mingci";
    this.bg.skin = `qilingpaihang/floor_ph_${ground}.png`;
  }
}
