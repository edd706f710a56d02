/*
 * Shows a boss's head and, while the boss is dead, greys it and counts down to its return. The row
 * gives the occ by which both the picture and the boss's record are found. New data, a
 * DUNGEON_BOSS_UPDATE and the end of the countdown lead to the same method, which decides the
 * whole look anew.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getMonsterIconByID } from "../common/heads";
import { timeStampToMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { Countdown } from "../zongzi/Countdown";
import { ShengYuBossInfoItemUI } from "./ui/ShengYuBossInfoItemUI";

/** The head of a boss, and when it comes back. */
export class ShengYuBossInfoItem extends ShengYuBossInfoItemUI {
  private readonly revive = new Countdown(
    this,
    (end) => {
      this.fuHuoTimeText.text = timeStampToMMSS(end);
    },
    () => this.showState(),
  );

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_UPDATE", this, this.showState);
  }

  /**
   * The countdown isn't one of the auto listeners, so it has to be stopped by hand, or it could go
   * on writing to an item that is no longer in use.
   */
  protected override removeListeners(): void {
    this.revive.stop();
    super.removeListeners();
  }

  override setData(row: RowOf<"scene_temple_boss"> | null): void {
    super.setData(row);
    this.bossHead.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(row?.occ ?? 0)?.icon ?? 0);
    this.showState();
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectedImg.visible = on;
  }

  private showState(): void {
    // Without a record the boss counts as alive.
    const [isDead = false, , revives = 0] =
      DungeonModel.instance.bosses.getBossInfoById(this.data?.occ ?? 0)?.[2] ?? [];
    // For a living boss the countdown isn't started at all. For a dead one its result decides
    // whether the head is shown as away.
    const isAway = isDead && this.revive.start(revives);
    if (!isAway) this.revive.stop();
    this.fuHuoTimeBgImg.visible = this.fuHuoTimeText.visible = this.bossHead.gray = isAway;
  }
}
