/*
 * Shows one part of a suit under a veil that carries either the call to light it or a hint where
 * to find the piece. The owner sets data first, then equipsuitid, then state, since each step
 * reads what the one before has stored. A tap uses the last state and the suit selected in
 * EquipSuitModel.
 */
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import { BagItem } from "../bag/BagItem";
import { getPartById } from "../common/itemIds";
import { EquipSuitCfg } from "../config/EquipSuitCfg";
import { WindowManager } from "../core/WindowManager";
import { EquipSuitCtrl } from "./EquipSuitCtrl";
import { EquipSuitModel } from "./EquipSuitModel";

export const LightState = { canLight: 0, notMet: 1, lit: 2 } as const;
/**
 * Gives the union 0 | 1 | 2 under the same name as the object, so a new entry above widens it.
 */
type LightState = (typeof LightState)[keyof typeof LightState];

/** One part of a suit: lit, ready to be lit by a tap, or with a way to the piece that is missing. */
export class EquipLightItem extends BagItem {
  private readonly veil = new Image();
  private readonly label = new Text();
  private hint = "";
  private funcId = 0;
  private _state: LightState = LightState.notMet;

  protected override initialize(): void {
    super.initialize();
    this.needTip = false;
    this.veil.skin = "common/mask_shenzhuang_bg.png";
    this.veil.sizeGrid = "4,4,4,4";
    this.veil.size(100, 100);
    this.label.pos(5, 68).width = 90;
    this.label.align = "center";
    this.label.fontSize = 20;
    this.label.underline = true;
    this.veil.addChild(this.label);
    this.addChild(this.veil);
    this.on("click", this, this.lightOrGo);
  }

  /** Where a missing piece of this part comes from. */
  set equipsuitid(suitId: number) {
    // The part comes from the item's id, so data has to be set before the suit.
    const part = getPartById(this.itemData?.[0] ?? 0);
    // Parts count from 1 and ways from 0: part 3 reads ways[2]. Without an entry the hint is empty
    // and funcId 0, which opens no window.
    [, this.hint, this.funcId] = EquipSuitCfg.instance.getCfgById(suitId)?.ways[part - 1] ?? [0, "", 0];
  }

  get state(): LightState {
    return this._state;
  }

  set state(state: LightState) {
    this._state = state;
    this.veil.visible = state !== LightState.lit;
    // Copies the hint as it is now; setting equipsuitid later would not change the label.
    this.label.text = state === LightState.canLight ? "点击激活" : this.hint;
    this.label.color = state === LightState.canLight ? "#2be45e" : "#fffbcd";
    this._nameTxt.text = "";
  }

  private lightOrGo(): void {
    const model = EquipSuitModel.instance;
    const part = getPartById(this.itemData?.[0] ?? 0);
    if (this._state === LightState.lit) return;
    if (this._state === LightState.notMet && this.funcId > 0) WindowManager.instance.openByActionId(this.funcId);
    else {
      // Set before the request goes out, so the model already names the part that was tapped.
      model.selectPart = [part];
      EquipSuitCtrl.instance.lightenUp([model.selectId, part]);
    }
  }
}
