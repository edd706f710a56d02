/*
 * Shows the first ten of the damage ranking, and a single line for the player when folded. Both
 * are filled from the same ranks at each refresh, so folding only switches what is visible.
 */
import { GlobalData } from "../../base/GlobalData";
import { DungeonModel } from "../dungeon/DungeonModel";
import { PlayerModel } from "../player/PlayerModel";
import { FoldingList } from "./FoldingList";
import type { RankedRow } from "./ui/ZDRoleInfoItemUI";
import { ZDHurtInfoItem } from "./ZDHurtInfoItem";

const MOST = 10;
const BELOW_HEAD = 36;

/** Who has done most damage to the boss. Folded, it says only how the player himself stands. */
export class ZDHurtInfoView extends FoldingList<RankedRow> {
  protected override readonly row = ZDHurtInfoItem;
  private own!: ZDHurtInfoItem;

  protected override initialize(): void {
    super.initialize();
    this.own = ZDHurtInfoItem.create();
    this.own.y = BELOW_HEAD;
    // Added to the view itself, not to listBox, which fold hides.
    this.addChild(this.own);
    this.decTex.text = "伤害排名";
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_RANKS_UPDATE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.left = 312;
    this.bottom = 239;
    this.refresh();
  }

  protected override fold(isExpand: boolean): void {
    // The own line is visible exactly when the list isn't.
    this.own.visible = !isExpand;
    super.fold(isExpand);
  }

  private refresh(): void {
    const { ranks } = DungeonModel.instance.ranking;
    this.list.datas = ranks.slice(0, MOST);
    // Searched in all ranks, not just the ten listed, so a player in place 37 still sees it.
    this.own.showOwn(ranks.find(([[id]]) => id === PlayerModel.instance.actorId));
  }
}
