import { showJudgedRanks } from "./judgedViews";
import { JiuMenArenaWinComponentUI } from "./ui/JiuMenArenaWinComponentUI";

/** What a duel has changed in the player's ranks; part of its result. */
export class JiuMenArenaWinComponent extends JiuMenArenaWinComponentUI {
  show(): void {
    showJudgedRanks(this);
  }
}
