import { PlayerModel } from "../player/PlayerModel";
import type { LineModel } from "./LineModel";
import { BinghunIconUI } from "./ui/BinghunIconUI";

/** One of the four souls, with its level and how far it can rise now. */
export class BinghunItem extends BinghunIconUI {
  show(model: LineModel, kind: number, isChosen: boolean): void {
    const { line, cfg } = model;
    const level = model.soulLevel(kind);
    this.icon.skin = `${line.soulIcon}${kind + 1}.png`;
    this.nameTxt.text = line.soulNames[kind] ?? "";
    this.ratioTxt.text = `${level}/${cfg.getMaxFuhunLvByTypeAndLev(kind, level, PlayerModel.instance.level)}`;
    this.dotImg.visible = model.isSoulReady(kind);
    this.frameImg.visible = isChosen;
  }
}
