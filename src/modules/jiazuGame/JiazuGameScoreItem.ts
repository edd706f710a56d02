/*
 * Shows one row of the score ranking: place, guild name and points.
 */
import { JiazuModel } from "../jiazu/JiazuModel";
import { showRankPlace } from "../widgets/showRankPlace";
import { JiazuGameModel } from "./JiazuGameModel";
import { JiazuGameScoreItemUI } from "./ui/JiazuGameScoreItemUI";

/** How many points a guild has. */
export class JiazuGameScoreItem extends JiazuGameScoreItemUI {
  override setData(row: typeof this.data): void {
    super.setData(row);
    if (!row) return;
    const [place, id, name, serverId, points] = row;
    showRankPlace(place, this.rankImg, this.rankTxt);
    // The guild is matched by id, not by name. Both branches set a colour, since a reused cell may
    // have shown the player's own guild before.
    Object.assign(this.nameTex.style, {
      fontSize: 24,
      color: id === JiazuModel.instance.myJiazuId ? "#ffd592" : "#ffffff",
    });
    this.nameTex.innerHTML = JiazuGameModel.instance.getName(name, serverId);
    this.scoreTxt.text = `${points}分`;
  }
}
