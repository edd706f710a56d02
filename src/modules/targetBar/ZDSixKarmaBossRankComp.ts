/*
 * Shows the three leading players by damage to a boss, the player's own place and the reward for
 * the first one. Setting bossOcc picks the reward and redraws; later the ranking event calls
 * update alone, which reads the ranks afresh from DungeonModel.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { SceneCopySixKarmaCfg } from "../config/SceneCopySixKarmaCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { PlayerModel } from "../player/PlayerModel";
import { ZDRankRewardListUI } from "./ui/ZDRankRewardListUI";
import type { Ranked } from "./ZDRankRewardItem";

const SHOWN = 3;

/** Stands below the life of a general on the six paths. */
export class ZDSixKarmaBossRankComp extends ZDRankRewardListUI {
  private occ = 0;

  protected override initialize(): void {
    super.initialize();
    this.itemReward.nameVisible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_RANKS_UPDATENEW", this, this.update);
  }

  /** Whoever brings nothing to the first one has no ranking. */
  set bossOcc(occ: number) {
    this.occ = occ;
    // A boss without a row, or with an empty reward list, leaves reward undefined, and the whole
    // content is hidden.
    const [reward] = SceneCopySixKarmaCfg.instance.getCfgByOccId(occ)?.firstReward ?? [];
    this.goContent.visible = reward !== undefined;
    this.itemReward.dataSource = reward ? [...reward, 0, null] : null;
    this.update();
  }

  get bossOcc(): number {
    return this.occ;
  }

  private update(): void {
    const ranks = DungeonModel.instance.ranking.ranksNew;
    // Searched in the full list, not in the three shown, so a player in seventh place has index 6
    // and reads 7; -1 means he isn't ranked.
    const place = ranks.findIndex(([id]) => id === PlayerModel.instance.actorId);
    this.list.array = ranks.slice(0, SHOWN).map((damage, i): Ranked => [i + 1, damage]);
    this.txtValueMyRank.text = place >= 0 ? `${place + 1}` : "未上榜";
    this.txtMyDamage.text = place >= 0 ? bigNumToString(ranks[place]?.[2] ?? 0) : "";
  }
}
