/*
 * Shows the ranking and the figure of its first player. The list is stored before NineCtrl opens
 * the window, so onOpened draws it, and the event covers lists that come later.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlayerFigure } from "../widgets/PlayerFigure";
import { NineModel } from "./NineModel";
import { XZLLPaihangbangViewUI } from "./ui/XZLLPaihangbangViewUI";

/** Who has climbed highest, with the first of them as he looks. */
export class NineRankPanel extends XZLLPaihangbangViewUI {
  private readonly figure = PlayerFigure.create();

  protected override initialize(): void {
    super.initialize();
    this.figure.avatarScale = 0.8;
    this.figureBox.addChild(this.figure);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "NINE_RANKS_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    const { ranks } = NineModel.instance;
    this.list.array = ranks;
    this.imgNone.visible = ranks.length === 0;
    this.stageImg.visible = ranks.length > 0;
    // The first row is taken as the leader, so the list must come sorted; an empty one sets the id
    // to 0.
    this.figure.playerId = ranks[0]?.[0] ?? 0;
  }
}
