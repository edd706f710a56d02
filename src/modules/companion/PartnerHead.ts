import type { RedPoint } from "../../base/GameEvents";
import { setHeadIconMask } from "../common/heads";
import { getBgByQuality } from "../common/qualityPictures";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { PartnerHeadUI } from "./ui/PartnerHeadUI";

/** What the head of a position shows. */
export interface HeadVO {
  /** Who stands there or could be called; else the sign of the position. */
  readonly head: string;
  /** Somebody waits to be called to the empty place. */
  readonly canActivate?: boolean;
  readonly typeIcon?: string;
  readonly level?: string;
  readonly status?: string;
  readonly quality?: number;
  readonly redPoints: readonly RedPoint[];
}

const MIDDLE = 48;

/** One of the three positions, with who stands there. */
export class PartnerHead extends PartnerHeadUI {
  private redPoints: readonly RedPoint[] = [];

  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.headImg, MIDDLE, MIDDLE, MIDDLE - 1);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoRegisteRedPoint(this.dotImg, this.redPoints);
  }

  show({ head, canActivate = false, typeIcon = "", level = "", status = "", quality = 0, redPoints }: HeadVO): void {
    this.headImg.skin = head;
    this.headImg.gray = canActivate;
    this.frameImg.skin = getBgByQuality(quality);
    this.typeImg.skin = typeIcon;
    this.levelTxt.text = level;
    this.levelBg.visible = level !== "";
    this.statusTxt.text = status;
    this.redPoints = redPoints;
    RedPointCtrl.instance.registeRedPoint(this.dotImg, redPoints);
  }

  set selected(value: boolean) {
    this.selectImg.visible = value;
  }
}
