/*
 * Draws a life bar as a background with a fill whose width follows the share of life left. The
 * pictures come from an atlas, so the fill is built once that has loaded. setValue may come
 * earlier: it keeps the share, and build shows it. The colour is picked in build and not changed
 * afterwards.
 */
import { loader } from "../../engine/loader/LoaderManager";
import { Image } from "../../engine/ui/Image";
import { marriageFacts } from "../../modules/marriage/facts";
import { PlayerModel } from "../../modules/player/PlayerModel";
import type { PropertyBag } from "../entity/PropertyBag";
import { GameCenter } from "../GameCenter";
import { SceneModel } from "../scene/SceneModel";

const ATLAS = "res/atlas/zhujiemian.atlas";
const WIDTH = 118;
const HEIGHT = 10;
const EDGE = 1;
/** Here strangers have a bar of another colour. */
const MAP_OF_STRANGERS = 2411;

/** The life bar over a role. */
export class BloodHp extends Image {
  private fill: Image | null = null;
  private share = 1;

  constructor(private readonly property: PropertyBag) {
    super();
    this.size(WIDTH, HEIGHT);
    loader.load(ATLAS, () => this.build());
  }

  setValue(value: number, maximum: number): void {
    // A maximum of 0 is taken as 1 to avoid dividing by zero, and the result is held between 0 and
    // 1: 30 of 80 gives 0.375.
    this.share = Math.max(0, Math.min(1, value / (maximum || 1)));
    this.showShare();
  }

  /** Whether the role is the player, the player's spouse, or belongs to either. */
  checkOwn(): boolean {
    const owner = GameCenter.instance.getRole(this.property.get("own") ?? 0);
    const names = [this.property.get("name"), owner?.property.get("name")];
    const spouse = marriageFacts.spouseName();
    return names.includes(PlayerModel.instance.roleName) || (spouse !== "" && names.includes(spouse));
  }

  private build(): void {
    // The bar may be gone before the atlas arrives.
    if (this.destroyed) return;
    this.skin = "zhujiemian/pro_dl_jdtduanbg.png";
    const isStranger = SceneModel.instance.enterScene?.[0] === MAP_OF_STRANGERS && !this.checkOwn();
    this.fill = this.addChild(new Image());
    this.fill.pos(EDGE, EDGE);
    this.fill.height = HEIGHT - EDGE * 2;
    this.fill.skin = isStranger ? "zhujiemian/pro_zhandou_xuetiao0.png" : "zhujiemian/pro_zhandou_xuetiaolv.png";
    this.showShare();
  }

  private showShare(): void {
    if (!this.fill) return;
    this.fill.visible = this.share > 0;
    // A full bar is 116 wide and a share of 0.375 gives 44. A tiny share still shows one pixel; at
    // 0 the fill is hidden.
    this.fill.width = Math.max(1, Math.round((WIDTH - EDGE * 2) * this.share));
  }
}
