/*
 * Fills a row by its place alone: the guild is looked up in jiazuFacts, and the row shows either
 * its name and score or the vacant text.
 */
import { showCard } from "../chat/showCard";
import { pownerNumToString } from "../common/numbers";
import { jiazuFacts } from "../jiazu/facts";
import { showRankPlace } from "../widgets/showRankPlace";
import { groundOf } from "./rankDisplay";
import { FamilyRankingItemUI } from "./ui/FamilyRankingItemUI";

/** One place of the ranking of guilds. */
export class FamilyRankingItem extends FamilyRankingItemUI {
  private leaderId = 0;

  protected override initialize(): void {
    super.initialize();
    // Reads leaderId at the click, since the listener is attached once while the row may get new
    // data.
    this.nameTxt.on("click", this, () => showCard(this.leaderId));
  }

  override setData(data: typeof this.data): void {
    super.setData(data);
    if (!data) return;
    const [place] = data;
    this.groundImg.skin = groundOf(place);
    showRankPlace(place, this.medalImg, this.placeTxt);
    // If `ranked` isn't provided, the place counts as vacant too.
    const guild = jiazuFacts.ranked?.().find((known) => known.place === place);
    this.leaderId = guild?.leaderId ?? 0;
    this.vacantTxt.visible = !guild;
    this.nameTxt.visible = this.powerBox.visible = !!guild;
    if (!guild) return;
    this.nameTxt.text = guild.name;
    this.powerTxt.text = pownerNumToString(guild.score);
  }
}
