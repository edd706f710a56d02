import { ExteriorCfg } from "../config/ExteriorCfg";
import { AvatarClip } from "../widgets/AvatarClip";
import { CardFigureUI } from "./ui/CardFigureUI";

/** Seven of them share the page. */
const SCALE = 0.6;

/** Somebody or something that accompanies another player, by its looks. */
export class CardFigure extends CardFigureUI {
  private readonly model = AvatarClip.create();

  protected override initialize(): void {
    super.initialize();
    this.modelBox.scale(SCALE, SCALE);
    this.modelBox.addChild(this.model);
  }

  /** `modelId`: what is drawn, where that isn't the look itself. */
  show(kind: string, showId: number, modelId = showId): void {
    this.nameTxt.text = `${kind} ${ExteriorCfg.instance.getCfgById(showId)?.name ?? "无"}`;
    this.model.visible = showId > 0;
    if (showId > 0) this.model.reset(modelId);
  }
}
