/*
 * Presents a new appearance as a model, or a thing without a model as a picture, with its name,
 * quality and worth. The id and kind are resolved to a showcase, which decides between the two
 * ways to fill the dialog. Once open, the model floats up and down, and closing by tap is held
 * back for a second. Closing undoes what opening started.
 */
import { Tween } from "../../engine/time/Tween";
import { AttrUtil } from "../common/AttrUtil";
import { getIconBGByQuality, getIconGradeByQuality } from "../common/qualityPictures";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { type Showcase, showcaseOf } from "./showcases";
import { ExteriorActiveAlertUI } from "./ui/ExteriorActiveAlertUI";

/**
 * Id of the attribute whose value is shown as the worth.
 */
const WORTH = 184;
const COOL_DOWN_MS = 1000;
const FLOAT_MS = 1000;
const FLOAT = 20;
/** Where the model stands; some kinds have their middle elsewhere. */
const PLACE = [360, 650] as const;
/**
 * Keyed by kind, not by id; a kind that isn't listed stands at PLACE.
 */
const PLACES: Readonly<Record<number, readonly [x: number, y: number]>> = {
  50: [380, 730],
  51: [390, 740],
  52: [400, 700],
  53: [360, 600],
  54: [353, 790],
};
/** Models stand on their place. */
const FEET = 220;

/** Celebrates something new that can be looked at. */
export class ExteriorActiveAlert extends ExteriorActiveAlertUI {
  private readonly model = AvatarClip.create();
  private floating: Tween<AvatarClip> | null = null;

  protected override initialize(): void {
    super.initialize();
    // Taps beside the dialog must not close it, since letGo decides from when a tap counts.
    this.closeOnSide = false;
    this.modelBox.y = FEET;
    this.modelBox.addChild(this.model);
  }

  protected override setOpenParam(param: readonly [id: number, kind: number] | null): void {
    // A null parameter or a source that knows no showcase ends here and leaves the dialog's
    // contents untouched.
    const showcase = param && showcaseOf(...param);
    if (!showcase) return;
    const { exterior, attrs, thing } = showcase;
    this.modelBox.visible = !thing;
    this.imgShenqiBg.visible = !!thing;
    this.imgTypeIcon.visible = false;
    const worth = AttrUtil.getAttrValueByType(WORTH, attrs);
    // Without attributes, or with a worth of 0, the display hides.
    this.compSHenjia.visible = worth > 0;
    this.compSHenjia.setValue(worth);
    if (thing) this.showShenqi(thing);
    else this.updateModel(exterior);
    // Has to happen before onOpened, which takes the model's y as the start of the floating: 650
    // floats to 630 and back. An offset added later would be overwritten by the tween.
    this.model.pos(...(PLACES[param[1]] ?? PLACE));
  }

  override onOpened(): void {
    super.onOpened();
    this.tipTxt.visible = this.closeBtn.visible = false;
    this.timerOnce(COOL_DOWN_MS, this, this.letGo);
    this.floating = new Tween(this.model)
      .to({ y: this.model.y - FLOAT }, FLOAT_MS)
      .yoyo()
      .repeat(Number.POSITIVE_INFINITY)
      .start();
  }

  override onClosed(type?: string): void {
    // The tween repeats without end, so it has to be stopped here. The click listener goes too, or
    // the next opening would accept taps before its second is over.
    this.floating?.stop();
    this.off("click", this, this.close);
    super.onClosed(type);
  }

  /** Nobody taps the moment away by mistake. */
  private letGo(): void {
    this.tipTxt.visible = this.closeBtn.visible = true;
    this.on("click", this, this.close);
  }

  private updateModel(id: number): void {
    const { instance } = ExteriorCfg;
    const own = instance.getCfgById(id);
    // For a female player the row named by femaleRes wins; if there is none, the appearance's own
    // row serves. With id 1 pointing to 2, she sees the name and quality of row 2.
    const row = (PlayerModel.instance.isFemale() && instance.getCfgById(own?.femaleRes ?? 0)) || own;
    if (!row) return;
    this.titleImage.skin = "immortal/tittle_hd_huode.png";
    this.nameTXt.text = row.name;
    this.imgQualityBG.skin = getIconBGByQuality(row.quality);
    this.imgQualityIcon.skin = getIconGradeByQuality(row.quality);
    this.model.reset(row.showID || id);
  }

  /**
   * Sets the same title, name and quality nodes as updateModel, so neither way keeps pictures of
   * the other.
   */
  private showShenqi({ name, icon }: NonNullable<Showcase["thing"]>): void {
    this.titleImage.skin = "jiesuan/font_bt_huodexinjuance.png";
    this.nameTXt.text = name;
    this.imgQualityBG.skin = "qiyuanchi/img_zongzi_mingzi.png";
    this.imgQualityIcon.skin = "";
    this.imgShenqiIcon.skin = icon;
  }
}
