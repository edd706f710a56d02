/*
 * Draws both sides of a pairing with the same code and sends a guess when a support button is
 * clicked. Each side is found by its index, which is also the team's place in the pairing. The row
 * says whether guessing is open; the model supplies the player's guesses and the limits.
 */
import { JiazuModel } from "../jiazu/JiazuModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import { Result, type Team } from "./messages";
import { stampOf } from "./stamps";
import { type GuessRow, JiazuGameGuessItemUI } from "./ui/JiazuGameGuessItemUI";

const green = (value: number): string => `<span style="color:#2be45e">${value}</span>`;

/** Two guilds of which the player can support one. */
export class JiazuGameGuessItem extends JiazuGameGuessItemUI {
  /**
   * The order within these tuples matters: initialize() and showSide() unpack them by position.
   */
  private get sides() {
    return [
      [this.name1, this.score1, this.piao1, this.win1, this.guess1, this.gueImg1, this.imgMyJiazu1],
      [this.name2, this.score2, this.piao2, this.win2, this.guess2, this.gueImg2, this.imgMyJiazu2],
    ] as const;
  }

  protected override initialize(): void {
    super.initialize();
    for (const [i, [name, score, votes, , , button]] of this.sides.entries()) {
      const align = i === 0 ? "right" : "left";
      for (const text of [name, score, votes]) Object.assign(text.style, { fontSize: 22, color: "#b8bfc9", align });
      button.on("click", this, this.support, [i]);
    }
  }

  override setData(row: GuessRow | null): void {
    super.setData(row);
    // A null row or a vacant place passes null, which clears what a reused item showed before.
    for (const i of this.sides.keys()) this.showSide(i, row?.pairing[1][i] ?? null);
  }

  private showSide(i: number, team: Team | null): void {
    const side = this.sides[i];
    if (!side) return;
    const [name, score, votes, win, guess, button, mine] = side;
    const model = JiazuGameModel.instance;
    const isOwn = team !== null && team[0] === JiazuModel.instance.myJiazuId;
    mine.visible = isOwn;
    win.skin = stampOf(team);
    const colour = isOwn ? "#ffd592" : "#ffffff";
    name.innerHTML = team ? `<span style="color:${colour}">${model.getName(team[1], team[8])}</span>` : "";
    score.innerHTML = team ? `当前积分:${green(team[6])}` : "虚位以待";
    votes.innerHTML = team ? `得票:${green(team[5])}` : "";
    // Guesses are matched by guild id; a vacant place finds none and counts 0.
    const own = model._curVote.find(([id]) => id === team?.[0])?.[1] ?? 0;
    guess.text = own > 0 ? `已支持:${own}` : "";
    // Needs both an undecided team and an open row, so a vacant place never offers the button.
    button.visible = team?.[7] === Result.open && this.data?.isOpen === true;
  }

  private support(i: number): void {
    const team = this.data?.pairing[1][i];
    const model = JiazuGameModel.instance;
    if (!team) return;
    // Supporting the same guild again is allowed; only a guess on its opponent blocks.
    if (!model.canVote(team[0])) SystemNoticeManager.instance.addNotice("不能同时支持双方", true);
    else if (model.guessesLeft > 0) JiazuGameCtrl.instance.FamilyMatchVoteReq(team[0], 1);
    else SystemNoticeManager.instance.addNotice("竞猜次数不足", true);
  }
}
