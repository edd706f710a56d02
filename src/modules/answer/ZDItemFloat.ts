/*
 * Lets won items rise as short lines of icon and count. Each reward event hands its items to a
 * RisingGains, which makes lines through the factory given here and fills them through the gain
 * setter. The view borrows a layout made for another purpose and hides the parts it has no use
 * for. Its height above the bottom follows AnswerModel, on opening and whenever the quiz panels
 * announce a change.
 */
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { Box } from "../../engine/ui/Box";
import { Image } from "../../engine/ui/Image";
import { getIconById } from "../common/items";
import { RisingGains } from "../widgets/RisingGains";
import { CoinRBViewUI } from "../widgets/ui/CoinRBViewUI";
import { AnswerModel } from "./AnswerModel";

type Gain = readonly [itemId: number, count: number];

const OVER_THE_WORLD = 3;
const BOTTOM = 250;
const ICON_SCALE = 0.4;

/**
 * One rising line: an item's icon, scaled down, with the count to its right.
 */
class GainLine extends Box {
  private readonly icon = new Image();
  private readonly text = new Text();

  constructor() {
    super();
    this.icon.scale(ICON_SCALE, ICON_SCALE);
    Object.assign(this.text, { x: 42, y: 8, fontSize: 28, color: "#44ff63", stroke: 4, strokeColor: "#000000" });
    this.addChild(this.icon);
    this.addChild(this.text);
  }

  /**
   * Replaces both icon and text, so a line can be filled again without traces of its former gain.
   */
  set gain([itemId, count]: Gain) {
    this.icon.skin = getIconById(itemId);
    // Fractions are rounded up: a count of 2.3 reads +3.
    this.text.text = `+${Math.ceil(count)}`;
  }
}

/** What the player wins in the quiz rises at the right edge. */
export class ZDItemFloat extends CoinRBViewUI {
  /**
   * Created in initialize, so nothing may use it before that has run.
   */
  private gains!: RisingGains<Gain, GainLine>;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.right = 0;
    // A first value; place overwrites it when the view opens.
    this.bottom = BOTTOM;
    this.guwuTipsNode.visible = this.inspireBtn.visible = this.inspireTxt.visible = false;
    this.gains = new RisingGains({
      holder: this.coinCon,
      make: () => new GainLine(),
      from: [292, 316] as const,
      everyMs: 240,
      ms: [800, 400] as const,
      // The assignment runs the setter of GainLine, which does the drawing.
      fill: (line, gain) => {
        line.gain = gain;
      },
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ZD_ANSWER_PANEL_OPEN", this, this.place);
    this.addAutoListener(GlobalData.dispatcher, "ZD_ITEM_REWARD", this, (items: readonly Gain[]) =>
      this.gains.add(items),
    );
  }

  override onOpened(): void {
    super.onOpened();
    this.place();
  }

  protected override onCloseed(): void {
    // Ends the rising before the base class goes on with closing; the object itself is kept until
    // onDestroy.
    this.gains.stop();
    super.onCloseed();
  }

  protected override onDestroy(): void {
    this.gains.destroy();
    super.onDestroy();
  }

  private place(): void {
    this.bottom = AnswerModel.instance.getBottmStartValue;
  }
}
