/*
 * Draws one row of the guild ranking from a slot of rank, guild and reward; a slot without a guild
 * shows a placeholder and the points needed.
 */
import { fillSlots } from "../item/fillSlots";
import { showRankPlace } from "../widgets/showRankPlace";
import type { GuildSlot } from "./guildSlots";
import type { GuildPoints } from "./messages";
import { BossCityRankItemUI } from "./ui/BossCityRankItemUI";

/** A place of the guilds: who holds it, or what it takes. */
export class BossCityRankItem extends BossCityRankItemUI {
  override setData(data: GuildSlot<GuildPoints> | null): void {
    super.setData(data);
    if (!data) return;
    const [rank, guild, reward] = data;
    showRankPlace(rank, this.rankImg, this.rankTxt);
    this.nameTxt.text = guild?.[2] ?? "虚位以待";
    // A condition of 0 is shown as 1 point.
    this.pointsTxt.text = guild ? `积分：${guild[1]}` : `积分达到${Math.max(1, reward.rankCondition)}可上榜`;
    fillSlots([this.item1, this.item2, this.item3], reward.rewards);
  }
}
