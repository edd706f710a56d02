/*
 * Lists the damage done to a boss, with the player's own place and damage below. The opening
 * parameters choose between the recorded last fight, which is requested from the server, and the
 * current one, read from the dungeon model. Whichever it is, rows brings the data into one shape
 * and update draws it. Update runs once on opening and again with each of the two ranking events.
 */
import { GlobalData } from "../../base/GlobalData";
import { bigNumToString } from "../common/numbers";
import { DungeonModel } from "../dungeon/DungeonModel";
import { PlayerModel } from "../player/PlayerModel";
import { CustomList } from "../widgets/CustomList";
import { ThreeWorldsCtrl } from "./ThreeWorldsCtrl";
import { ThreeWorldsModel } from "./ThreeWorldsModel";
import { ThreeWorldsRankItem } from "./ThreeWorldsRankItem";
import type { RankRow } from "./ui/ThreeWorldsRankItemsUI";
import { ThreeWorldsRankUI } from "./ui/ThreeWorldsRankUI";

const LAST_FIGHT = 1;

/** Who has done how much damage to a boss: when it fell the last time, or in the fight that goes on. */
export class ThreeWorldsRankPanel extends ThreeWorldsRankUI {
  /**
   * Held on the class, so one value is shared by all instances; setOpenParam overwrites it for
   * each opening.
   */
  static type = LAST_FIGHT;

  private readonly list = CustomList.create<CustomList<RankRow>>("v", 0, 0, 580, 344, ThreeWorldsRankItem, 4);
  private bossId = 0;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
    this.okBtn.on("click", this, this.close);
  }

  /**
   * Has to run before onOpened, which uses both values to decide what to request and draw.
   */
  protected override setOpenParam([bossId, type]: readonly [bossId: number, type: number]): void {
    this.bossId = bossId;
    ThreeWorldsRankPanel.type = type;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "THREE_WORLDS_UPDATE_BOSS_RANK_RECORD", this, this.update);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_RANKS_UPDATENEW", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    // The current fight needs no request here. For the last one, the update below draws what is
    // already held and the reply's event draws again.
    if (ThreeWorldsRankPanel.type === LAST_FIGHT) ThreeWorldsCtrl.instance.getBossRankRecord(this.bossId);
    this.update();
  }

  private get rows(): readonly RankRow[] {
    if (ThreeWorldsRankPanel.type !== LAST_FIGHT) {
      // The place comes from the position, so ranksNew has to be sorted already: index 0 becomes
      // rank 1. Rewards are left out, which makes the row renderer look them up.
      return DungeonModel.instance.ranking.ranksNew.map(([id, name, damage], i) => [[id, name, i + 1], damage]);
    }
    const [bossId, entries = []] = ThreeWorldsModel.instance.bossRankRecord ?? [0];
    // The model keeps one record for all bosses, so one that belongs to another boss counts as
    // empty until the right reply arrives.
    return bossId === this.bossId ? entries : [];
  }

  private update(): void {
    // The getter builds its result anew, so it is read once and the list and the player's own row
    // share it.
    const { rows } = this;
    const own = rows.find(([[id]]) => id === PlayerModel.instance.actorId);
    this.list.datas = rows;
    this.titleTxt.text = ThreeWorldsRankPanel.type === LAST_FIGHT ? "上期排名奖励" : "本次排名奖励";
    this.myRankTxt.text = `我的排名：${own?.[0][2] ?? "未上榜"}`;
    // Without an own row the damage is 0, and the final || 0 puts a plain 0 wherever the formatter
    // returns an empty text.
    this.myDamageTxt.text = `我的伤害：${bigNumToString(own?.[1] ?? 0) || 0}`;
  }
}
