import { layout } from "../../engine/layout/layout";
import { BaseView } from "../core/BaseView";

/** Something that a page offers beside its own matter. */
interface Offer {
  readonly picture: string;
  readonly isOpen: () => boolean;
  readonly open: () => void;
}

const offers = new Map<number, Offer>();

/** Features put what they offer on the pages of other functions. */
export function offerOn(funcId: number, offer: Offer): void {
  offers.set(funcId, offer);
}

/** Shows what is offered for a function; most of the time there is nothing. */
export class CommonAdWidget extends layout(BaseView, { width: 108, height: 108, visible: false }, [
  { type: "Image", var: "offerImg", width: 108, height: 108, mouseEnabled: true },
]) {
  funcId = 0;

  init(): void {
    this.offerImg.on("click", this, this.open);
    this.updateView();
  }

  updateView(): void {
    const offer = offers.get(this.funcId);
    this.visible = offer?.isOpen() ?? false;
    this.offerImg.skin = offer?.picture ?? "";
  }

  private open(): void {
    offers.get(this.funcId)?.open();
  }
}
