import { escapeHtml } from "../../engine/html/escapeHtml";
import { formatItemData } from "../common/items";
import { bigNumToString } from "../common/numbers";
import type { RankRow } from "../common/ui/CommonRankAlertUI";
import { PlayerModel } from "../player/PlayerModel";
import { JiuMenTiduModel } from "./JiuMenTiduModel";

const LEAST = 10;

/** Who has struck the guardian hardest, and what the places bring. Free ones are listed, too. */
export function damageRows(): RankRow[] {
  const { instance: model } = JiuMenTiduModel;
  const { ranks } = model;
  return Array.from({ length: Math.max(LEAST, ranks.length) }, (_, i) => {
    const row = ranks[i];
    return {
      rank: i + 1,
      name: row ? escapeHtml(row[2]) : '<span style="color:#b8bfc9">虚位以待</span>',
      score: row ? bigNumToString(row[6]) : "",
      rewardList: formatItemData(model.getRankReward(i + 1)).slice(0, 1),
      isOwn: row?.[0] === PlayerModel.instance.actorId,
    };
  });
}

/** The player's own line: his place and his damage. */
export function ownDamage(): readonly [place: string, damage: string] {
  const own = JiuMenTiduModel.instance.ranks.find(([id]) => id === PlayerModel.instance.actorId);
  return [`我的排名：${own?.[4] ?? "未上榜"}`, `总伤害：${bigNumToString(own?.[6] ?? 0)}`];
}
