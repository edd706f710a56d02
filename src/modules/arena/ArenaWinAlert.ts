import { INGOT } from "../player/currencies";
import { JiuMenArenaWinAlert } from "./JiuMenArenaWinAlert";

/** The plain skin of the result of a duel. */
export class ArenaWinAlert extends JiuMenArenaWinAlert {
  protected override initialize(): void {
    super.initialize();
    this.changeTxt.text = "你挑战的对象名次有变动，已取最新名次";
    this.bonusTxt.text = "历史最高排名提升有大量元宝奖励哦~";
  }

  protected override bonusItem(): number {
    return INGOT;
  }
}
