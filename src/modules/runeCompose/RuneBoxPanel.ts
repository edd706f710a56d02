/*
 * Shows the five places of the box, its stage and the attributes of this stage and the next. What
 * is drawn comes from RuneComposeModel and is redrawn on RUNE_BOX_UPDATE. Taps only send requests
 * through RuneComposeCtrl or open a dialog; nothing here changes the model. RUNE_STAGE_UPDATE
 * merely plays the effect.
 */
import { GlobalData } from "../../base/GlobalData";
import { alert, ruleHelp } from "../common/alerts";
import { getIconById, getNameById } from "../common/items";
import { SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { worthOf } from "../common/worth";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { LEVEL_ROSE } from "../growthLine/successPictures";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { BOX_PLACES } from "./forging";
import { RuneComposeCtrl } from "./RuneComposeCtrl";
import { RuneComposeModel } from "./RuneComposeModel";
import { RuneBoxViewUI } from "./ui/RuneBoxViewUI";

const CHOICE = 901312;
const RULE = 20089;

/** The box for forged runes: five fill it, and melting them raises it. */
export class RuneBoxPanel extends RuneBoxViewUI {
  protected override initialize(): void {
    super.initialize();
    this.compPower.setShowBtnAtt(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "RUNE_BOX_UPDATE", this, this.show);
    this.addAutoListener(dispatcher, "RUNE_STAGE_UPDATE", this, () => SuccessEffectCtrl.instance.play(LEVEL_ROSE));
    this.addAutoListener(this.riseBtn, "click", this, this.rise);
    this.addAutoListener(this.desBtn, "click", this, () => ruleHelp(RULE));
    // Places count from 1, as the keys of the model's map do, so the index is raised by one here
    // and in show().
    for (const [i, place] of this.places.entries()) this.addAutoListener(place, "click", this, this.touched, [i + 1]);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private get places() {
    return [this.place1, this.place2, this.place3, this.place4, this.place5];
  }

  private show(): void {
    const model = RuneComposeModel.instance;
    for (const [i, place] of this.places.entries()) {
      // An empty place has no entry in the map; 0 stands for it and switches the icon and name off
      // and the plus on.
      const rune = model.places.get(i + 1) ?? 0;
      place.lockImg.visible = false;
      place.addBtn.visible = rune === 0;
      place.iconImg.visible = place.lvBox.visible = rune > 0;
      if (rune > 0) place.iconImg.skin = getIconById(rune, false);
      place.lvTxt.text = getNameById(rune);
    }
    const now = DataCfg.getCfgById("rune_box", model.stage);
    // Nothing is found above the highest stage; the next attributes are then empty and the tip
    // says that the top is reached.
    const next = DataCfg.getCfgById("rune_box", model.stage + 1);
    this.attrLines.setRows({ 0: now?.attrs ?? [] }, { 0: next?.attrs ?? [] }, 0);
    this.stageTxt.text = `宝匣 ${model.stage}阶`;
    this.compPower.setValue(worthOf(now?.attrs));
    this.tipTxt.text = next ? `已放入${model.places.size}/${BOX_PLACES}枚打造灵宝，放满后可升阶` : "宝匣已达最高阶";
    // Grey is only a look: the button keeps its listener, and rise() tells the player why it can't
    // be done.
    this.riseBtn.gray = !model.canRise();
  }

  private touched(place: number): void {
    const rune = RuneComposeModel.instance.places.get(place);
    // An empty place opens the choice of runes with its number; a filled one asks before the rune
    // is taken out.
    if (!rune) WindowManager.instance.openDialog(CHOICE, place);
    else {
      const takeOut = (): void => RuneComposeCtrl.instance.RuneStageDismant([place]);
      alert("提示", `取出${getNameById(rune)}？`, [takeOut, "取出"], [null, "取消"]);
    }
  }

  private rise(): void {
    const model = RuneComposeModel.instance;
    // Rising uses up the five runes, hence the question first. If the box is full and still can't
    // rise, there is no further stage, which is how the notice is chosen.
    if (model.canRise()) {
      const riseUp = (): void => RuneComposeCtrl.instance.RuneRiseUp();
      alert("提示", "五枚灵宝将融入宝匣，不再返还，是否升阶？", [riseUp, "升阶"], [null, "取消"]);
    } else SystemNoticeManager.instance.addNotice(model.isFull ? "宝匣已达最高阶" : "需放满五枚打造灵宝", true);
  }
}
