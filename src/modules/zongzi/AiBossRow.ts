/*
 * Draws one boss with its head, level, state and follow button. What is fixed comes in through
 * setData, while showState reads the changing part from the dungeon model, once a second and
 * whenever the follows change.
 */
import { GlobalData } from "../../base/GlobalData";
import { getMonsterIconByID } from "../common/heads";
import { timeStampToMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { AiBossRowUI } from "./ui/AiBossRowUI";

const SECOND = 1000;

/** A boss that the player may follow. */
export class AiBossRow extends AiBossRowUI {
  protected override initialize(): void {
    super.initialize();
    // Asks for the opposite of what is shown. The button itself turns only when showState next
    // reads the model.
    this.autoBtn.on("click", this, () => DungeonCtrl.instance.setFollowBoss(this.data ?? 0, !this.autoBtn.selected));
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.showState);
    this.timerLoop(SECOND, this, this.showState);
  }

  protected override removeListeners(): void {
    // Must name the same caller and method as the loop begun in addListeners.
    this.clearTimer(this, this.showState);
    super.removeListeners();
  }

  override setData(bossId: number | null): void {
    super.setData(bossId);
    const look = MonsterResCfg.instance.getCfgById(bossId ?? 0);
    if (!look) return;
    this.head.skin = getMonsterIconByID(look.icon);
    this.nameTxt.text = look.name;
    this.levelTxt.text = `Lv.${look.level}`;
    this.showState();
  }

  private showState(): void {
    const { bosses } = DungeonModel.instance;
    // A boss without a record counts as alive.
    const [isDead, , revives] = bosses.getBossInfoById(this.data ?? 0)?.[2] ?? [false, 1, 0];
    // Dead but past its time counts as back: with revives at 1000 it is away at 999 and present at
    // 1000.
    const isAway = isDead && revives > GlobalData.serverTime;
    this.stateTxt.text = isAway ? `${timeStampToMMSS(revives)}后复活` : "已出现";
    this.stateTxt.color = isAway ? "#ef432c" : "#2be45c";
    this.head.gray = isAway;
    this.autoBtn.selected = bosses.isFollowed(this.data ?? 0);
  }
}
