/*
 * Shows one boss of the field as a list cell. Its picture, level and name are set once per row in
 * setData. The part that changes is left to showState, which reads the stored row again on each
 * boss or follow event and once a second.
 */
import { GlobalData } from "../../base/GlobalData";
import { fitLine } from "../common/fitLine";
import { getMonsterIconByID } from "../common/heads";
import { timeStampToMMSS } from "../common/timeFormats";
import type { FieldBoss } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { PlayerModel } from "../player/PlayerModel";
import { ShijieBossInfoItemUI } from "./ui/ShijieBossInfoItemUI";

const SECOND = 1000;

/** A boss of the field: whether it lives, and whether the player follows it. */
export class ShijieBossInfoItem extends ShijieBossInfoItemUI {
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["DUNGEON_BOSS_UPDATE", "MULTI_BOSS_FOLLOWS_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.showState);
    }
    // The loop makes the countdown move and ends it on time, since no event marks a passing
    // second.
    this.timerLoop(SECOND, this, this.showState);
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.showState);
    super.removeListeners();
  }

  override setData(row: FieldBoss | null): void {
    super.setData(row);
    const look = row && MonsterResCfg.instance.getCfgById(row.occ);
    if (!look) return;
    this.headImg.skin = getMonsterIconByID(look.icon);
    this.lvTxt.text = `${look.level}`;
    fitLine(this.nameTxt, look.name, 130, 20);
    this.showState();
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.selectedImg.visible = on;
  }

  private showState(): void {
    if (!this.data) return;
    const { occ, eraLevel } = this.data;
    const { bosses } = DungeonModel.instance;
    // A boss that the model doesn't know counts as alive, with a revival time of 0.
    const [isDead, , revives] = bosses.getBossInfoById(occ)?.[2] ?? [false, 1, 0];
    // With a revival at 5000 the boss is away at 4999 and back at 5000, even if isDead is still
    // set.
    const isAway = isDead && revives > GlobalData.serverTime;
    const isLocked = PlayerModel.instance.bornLev < eraLevel;
    this.headImg.gray = isAway || isLocked;
    this.followImg.visible = bosses.isFollowed(occ);
    // The lock goes first: below the era's level the countdown stays hidden even for a dead boss.
    this.stateTxt.text = isLocked ? "未解锁" : isAway ? timeStampToMMSS(revives) : "";
  }
}
