/*
 * Draws one piece in the list of heads and frames. It redraws when it is given a piece and at each
 * PLAYER_HEAD_UPDATE, reading the record from the model both times.
 */
import { GlobalData } from "../../base/GlobalData";
import { State } from "./messages";
import { PlayerHeadModel } from "./PlayerHeadModel";
import { pictureOf } from "./pictureOf";
import type { Piece } from "./pieces";
import { PlayerHeadItemUI } from "./ui/PlayerHeadItemUI";

/**
 * Indexed by state. State 3 has no word here, so `draw` shows the level instead, such as 5级.
 */
const WORDS = ["", "未拥有", "可激活", "", "使用中"];

export class PlayerHeadItem extends PlayerHeadItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "PLAYER_HEAD_UPDATE", this, this.draw);
  }

  override setData(piece: Piece | null): void {
    super.setData(piece);
    this.draw();
  }

  override setSelected(on: boolean): void {
    super.setSelected(on);
    this.chosenImg.visible = on;
  }

  private draw(): void {
    // The update event also reaches rows that hold no piece at the moment.
    if (!this.data) return;
    const model = PlayerHeadModel.instance;
    const record = model.getShowDatabyid(this.data.id);
    const [, state, level, kind] = record;
    this.pieceImg.skin = pictureOf(kind, this.data);
    this.pieceImg.gray = state < State.owned;
    this.stateTxt.text = WORDS[state] || `${level}级`;
    this.stateTxt.color = state === State.locked ? "#b8bfc9" : "#2be45c";
    this.dotImg.visible = model.checkRed(record);
  }
}
