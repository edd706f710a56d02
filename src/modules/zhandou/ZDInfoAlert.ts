/*
 * Shows a rich text centred in a fixed area, with buttons chosen by the type given on opening.
 */
import { ZDInformationViewUI } from "./ui/ZDInformationViewUI";

const TEXT = 1;
const [TOP, WIDTH, HEIGHT] = [132, 672, 208];

/** Tells something about a boss scene, in rich text. */
export class ZDInfoAlert extends ZDInformationViewUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.infoHtmlTxt.style, { fontSize: 24, color: "#b8bfc9", leading: 10 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.ensureBTN, "click", this, () => this.close());
  }

  protected override setOpenParam(param: readonly [type: number, content: string] | null): void {
    const [type, content] = param ?? [TEXT, ""];
    // TEXT has only the confirm button; another type shows the other two instead.
    this.cancelBTN.visible = this.useBTN.visible = type !== TEXT;
    this.ensureBTN.visible = type === TEXT;
    this.infoHtmlTxt.innerHTML = content;
    // Measured only after the text is set. 400 by 100 gives x 136 and y 186; text higher than
    // HEIGHT starts at TOP.
    const { contextWidth, contextHeight } = this.infoHtmlTxt;
    this.infoHtmlTxt.x = Math.floor((WIDTH - contextWidth) / 2);
    this.infoHtmlTxt.y = TOP + Math.max(0, Math.floor((HEIGHT - contextHeight) / 2));
  }
}
