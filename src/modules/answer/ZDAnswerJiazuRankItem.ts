/*
 * Fills one row of the guild ranking with place, name and points, and sets the player's own guild
 * apart by colour.
 */
import { jiazuFacts } from "../jiazu/facts";
import type { GuildRank } from "../rankingList/messages";
import { ZDAnswerJiazuRankItemUI } from "./ui/ZDAnswerJiazuRankItemUI";

const [OWN, OTHER] = ["#ffd592", "#ffffff"];

/** A guild in the ranking of the quiz. */
export class ZDAnswerJiazuRankItem extends ZDAnswerJiazuRankItemUI {
  override setData(guild: GuildRank | null): void {
    super.setData(guild);
    if (!guild) return;
    const [id, name, points] = guild;
    // The index counts from 0, so the row with index 0 reads "1." before the name.
    this.nameTex.text = `${this.index + 1}.${name}`;
    this.proTex.text = `${points}`;
    // Both colours are set for either case, so a row that gets another guild does not keep the old
    // highlight.
    this.nameTex.color = this.proTex.color = id === jiazuFacts.guildId() ? OWN : OTHER;
  }
}
