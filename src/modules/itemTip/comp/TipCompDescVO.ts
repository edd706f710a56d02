import type { Align } from "../../../engine/text/Text";

/** One block of text in a tip or a result. */
export class TipCompDescVO {
  align: Align = "center";
  color = "#ffffff";
  size = 28;

  constructor(
    readonly text: string,
    public showTitle = false,
    /** Free space below. */
    public gap = 20,
  ) {}

  static create(text: string, showTitle = false, gap = 20): TipCompDescVO {
    return new TipCompDescVO(text, showTitle, gap);
  }
}
