/*
 * Draws one row for a home boss: portrait, layer number, level, name, and either a countdown to
 * its return or a red dot. setData fills the fixed parts from the monster config, then showState
 * reads the live boss record. showState runs again on boss and follow events and when the
 * countdown ends.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { fitLine } from "../common/fitLine";
import { getMonsterIconByID } from "../common/heads";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { Countdown } from "../zongzi/Countdown";
import { BossHomeModel } from "./BossHomeModel";
import { BossHomeItemUI } from "./ui/BossHomeItemUI";

/**
 * Matches the width of the name field in BossHomeItemUI, so the two have to change together.
 */
const ROOM = 178;

/** A boss in the classic list of those at home. */
export class BossHomeItem extends BossHomeItemUI {
  private readonly revive = new Countdown(
    this,
    (end) => {
      this.timeToRevive.text = timeStampToHHMMSS(end);
    },
    () => this.showState(),
  );

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BOSS_UPDATE", this, this.showState);
    this.addAutoListener(GlobalData.dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.showState);
  }

  protected override removeListeners(): void {
    this.revive.stop();
    super.removeListeners();
  }

  override setData(row: RowOf<"scene_home_boss"> | null): void {
    super.setData(row);
    const look = row && BossHomeModel.instance.getCfgByid(row.occ);
    if (!look) return;
    this.bossIconImg.skin = getMonsterIconByID(look.icon);
    this.stageNum.value = `${row.level}`;
    this.bossLevel.text = `Lv.${look.level}`;
    fitLine(this.bossName, look.name, ROOM, 20);
    this.showState();
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectBtn.visible = on;
    this.unselectBtn.visible = !on;
  }

  private showState(): void {
    const occ = this.data?.occ ?? 0;
    // Without a live record the boss counts as dead with a revive time of 0.
    const [isDead, , revives] = BossHomeModel.instance.getBossSeversInfoById(occ)?.[2] ?? [true, 0, 0];
    this.revive.stop();
    // The countdown is started only for a dead boss, and the result of start decides both whether
    // the time shows and whether the portrait is grey.
    this.timeToRevive.visible = this.bossIconImg.gray = isDead && this.revive.start(revives);
    this.rpImg.visible = !isDead && BossHomeModel.instance.checkIsFollowBoss(occ);
  }
}
