/*
 * Shows the pairings of one or two matches and lets the player guess on the one whose time has
 * come. Opening picks the match first, then derives the tabs from it, and draw() fills the window
 * for the selected tab. Tab changes and JIAZU_GAME_ATKED lead back to draw(), which asks for a
 * past log if none is there.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Button } from "../../engine/ui/Button";
import { getIconById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { BtnGroup } from "../widgets/BtnGroup";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import { FINAL, FIRST_FINAL, NO_LEAGUE, P } from "./params";
import { weekdayOf } from "./schedule";
import { GUESS_TIMES } from "./times";
import { JiazuGameGuessDialogUI } from "./ui/JiazuGameGuessDialogUI";

/**
 * Both lists are indexed by match number, 0 to 6.
 */
const NAMES = ["积分赛第一场", "积分赛第二场", "积分赛第三场", "积分赛第四场", "决赛圈", "决赛圈", "决赛圈"];
const TABS = ["第一场", "第二场", "第三场", "第四场", "八进四", "四进二", "决赛"];
/** The first matches of their evenings: before that day the last match of the day before stays on show. */
const FIRST_OF_DAY = [2, 4, 6];

/** Whom the player thinks to win. */
export class JiazuGameGuessDialog extends JiazuGameGuessDialogUI {
  private readonly tabs = new BtnGroup<Button>();
  private _guess = false;
  private _gameNum = 0;
  private _gameNums: readonly number[] = [];

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.btn1, this.btn2);
    this.tabs.on("change", this, this.draw);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "JIAZU_GAME_ATKED", this, this.draw);
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  override onOpened(): void {
    super.onOpened();
    // Lets logs that came back empty be asked for once more in this opening; it has to precede
    // draw().
    JiazuGameModel.instance.askedLogs.clear();
    this.chooseMatch();
    const isScore = this._gameNum < FIRST_FINAL;
    // Score matches are shown in pairs: match 3 gives first = 3 - 1 = 2, hence tabs for 2 and 3. A
    // final stands alone under the first tab.
    const first = this._gameNum - (this._gameNum % 2);
    this._gameNums = isScore ? [first, first + 1] : [this._gameNum];
    this.btn1.label = TABS[this._gameNums[0] ?? 0] ?? "";
    this.btn2.label = TABS[this._gameNums[1] ?? 0] ?? "";
    this.btn2.visible = isScore;
    this.showPrice();
    // litTab searches _gameNums, so the tabs must be settled before this.
    this.tabs.selectedIndex = isScore && this.litTab === 1 ? 1 : 0;
    this.draw();
  }

  private chooseMatch(): void {
    const model = JiazuGameModel.instance;
    // When the week has no guessing time left, the final is shown, closed.
    const [isOpen, index] = model.getGuess() ?? [false, FINAL];
    const weekday = model.allTime[index]?.[0] ?? 0;
    const isLater = FIRST_OF_DAY.includes(index) && weekday > weekdayOf(GlobalData.serverTime);
    this._guess = isOpen;
    // If match 2 is next but its weekday is still to come, match 1 stays on show. Once guessing
    // has opened, the next match is taken regardless of the day.
    this._gameNum = !isOpen && isLater ? index - 1 : index;
  }

  private showPrice(): void {
    for (const [id, image, text] of [
      [P.guessCost, this.costImg, this.costTex],
      [P.guessReward, this.awardImg, this.awardTex],
    ] as const) {
      const [item = 0, count = 0] = BlendCfg.instance.getIntParam(id) ?? [];
      image.skin = getIconById(item, true);
      text.text = `${count}`;
    }
  }

  /** Which tab has a match that one can still guess on; -1 for none. */
  private get litTab(): number {
    const model = JiazuGameModel.instance;
    const [isOpen, index] = model.getGuess() ?? [false, -1];
    // The match must also be the server's current one, since the guesses and pairings in the model
    // belong to that.
    return isOpen && model.guessesLeft > 0 && index === model._curNum ? this._gameNums.indexOf(index) : -1;
  }

  private draw(): void {
    const model = JiazuGameModel.instance;
    const { litTab } = this;
    const match = this._gameNums[this.tabs.selectedIndex] ?? this._gameNum;
    this.rp1.visible = litTab === 0;
    this.rp2.visible = litTab === 1;
    this.nameTex.text = NAMES[match] ?? "";
    this.timeTex.text = GUESS_TIMES[match] ?? "";
    const allowed = BlendCfg.instance.getIntParam(P.guesses)?.[0] ?? 0;
    this.numTex.text = `${model.guessesLeft}/${allowed}`;
    this.numTex.color = model.guessesLeft > 0 ? "#ffffff" : "#ef432c";
    const isCurrent = match === model._curNum;
    // Live pairings for the current match, stored logs for the others; undefined means that no log
    // has come yet.
    const pairings = model._curNum === NO_LEAGUE ? [] : isCurrent ? model._curData : model._historyData.get(match);
    const isOver = match < model._curNum && model._curNum !== NO_LEAGUE;
    if (!pairings?.length && isOver) JiazuGameCtrl.instance.askLogOnce(match);
    // _guess was fixed at opening and holds for _gameNum alone, so the other tab gets rows without
    // support buttons.
    const isOpen = this._guess && match === this._gameNum;
    this.list.array = (pairings ?? []).map((pairing) => ({ pairing, isOpen }));
    this.noImg.visible = !pairings?.length;
  }
}
