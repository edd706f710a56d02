/*
 * Turns a team's boss kill into rows sorted by damage and a line with time and boss name, then
 * closes itself after a short countdown. Target selection is suspended on opening and set again on
 * closing, whichever way the dialog closes.
 */
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { MonsterCfg } from "../config/MonsterCfg";
import type { MvpWin } from "../dungeon/messages";
import { PlayerModel } from "../player/PlayerModel";
import type { MvpShare } from "./MvpRow";
import { MvpWinDialogUI } from "./ui/MvpWinDialogUI";

const SECOND = 1000;
const STAYS = 5;
/** Monsters and bosses. */
const FIGHTS = 1;

/** A team has killed a boss: what each has done to it, for a few seconds. Nobody chooses a new target meanwhile. */
export class MvpWinAlert extends MvpWinDialogUI {
  private seconds = STAYS;

  protected override initialize(): void {
    super.initialize();
    this.desTex.color = "#ffffff";
    this.desTex.style.fontSize = 24;
    this.desTex.style.align = "center";
  }

  protected override setOpenParam(param: MvpWin | null): void {
    if (!param) {
      this.close();
      return;
    }
    const [ms, members, bossId] = param;
    PlayerModel.instance.selectTargetType = null;
    // Sorts a copy, as the message's own list is readonly. The first row becomes the MVP.
    const best = [...members].sort((a, b) => b[7] - a[7]);
    const sum = best.reduce((all, [, , , , , , , damage]) => all + damage, 0);
    // Damages of 300 and 100 give shares of 75 and 25. When nobody did damage the shares are 0, as
    // dividing by 0 would give NaN.
    this.list.array = best.map(
      (member, i): MvpShare => ({ member, share: sum > 0 ? (member[7] / sum) * 100 : 0, isMvp: i === 0 }),
    );
    // Begun seconds are dropped: 65900 ms reads 65秒.
    const time = formatHtmlStrByColor("#ffd592", `${Math.floor(ms / SECOND)}秒`);
    const boss = formatHtmlStrByColor("#2be45e", MonsterCfg.instance.getCfgById(bossId)?.name ?? "");
    this.desTex.innerHTML = `恭喜您的队伍${time}击败${boss}`;
    this.seconds = STAYS;
    this.timeTex.text = `${STAYS}`;
    this.timerLoop(SECOND, this, this.count);
  }

  override onClosed(type?: string): void {
    this.clearTimer(this, this.count);
    // Sets a fixed value and not the one found on opening.
    PlayerModel.instance.selectTargetType = FIGHTS;
    super.onClosed(type);
  }

  private count(): void {
    this.seconds--;
    // The 0 is still shown for a second, so the dialog closes on the sixth tick after starting at
    // 5.
    if (this.seconds < 0) this.close();
    else this.timeTex.text = `${this.seconds}`;
  }
}
