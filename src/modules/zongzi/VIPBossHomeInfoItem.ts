/*
 * Draws a boss of the home with its lock, level, badge and follow mark, and counts down to its
 * return while it is dead. Fixed parts are set with the row; the rest is read again by showState
 * on each boss or follow update and when the countdown ends.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { BossHomeModel } from "../bossHome/BossHomeModel";
import { timeStampToHHMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { PlayerModel } from "../player/PlayerModel";
import { Countdown } from "./Countdown";
import { LairCell } from "./LairCell";

/** A boss at home. */
export class VIPBossHomeInfoItem extends LairCell {
  private readonly revive = new Countdown(
    this,
    (end) => {
      this.sjTxt.text = timeStampToHHMMSS(end);
    },
    () => this.showState(),
  );

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.showState);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.showState);
  }

  protected override removeListeners(): void {
    // The countdown runs on this cell's timer, so it must stop when the cell stops listening.
    this.revive.stop();
    super.removeListeners();
  }

  override setData(row: RowOf<"scene_home_boss"> | null): void {
    super.setData(row);
    if (!row) return;
    this.setOpen(PlayerModel.instance.bornLev >= row.bornLev);
    // Has to come after the base class's setData, which hides this mark again.
    this.lvImg.visible = BossHomeModel.instance.checkPlayerLevelHeigh(row.occ);
    this.zhuanjie_num.text = row.lockText;
    this.csTxt.text = `Lv${MonsterResCfg.instance.getCfgById(row.occ)?.level ?? ""}`;
    this.zbImg.visible = row.badge !== "";
    this.lvTex.text = row.badge;
    this.showState();
  }

  private showState(): void {
    // An update may arrive while the cell holds no row.
    if (!this.data) return;
    const { occ } = this.data;
    const [isDead, , revives] = BossHomeModel.instance.getBossSeversInfoById(occ)?.[2] ?? [false, 1, 0];
    this.gzImg.visible = BossHomeModel.instance.checkIsFollowBoss(occ);
    // Stops the clock of the boss shown before. For a living boss start() is never reached, so the
    // old one would go on ticking.
    this.revive.stop();
    // The clock and the gray head appear only if the boss is dead and its return lies ahead. For a
    // dead boss whose time has passed start() returns false, and it is drawn as alive.
    this.img_sj_bg.visible = this.iconImg.gray = isDead && this.revive.start(revives);
  }
}
