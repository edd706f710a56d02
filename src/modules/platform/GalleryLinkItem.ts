/*
 * Shows one post as a list row and lays an invisible button of the host over goBtn, which opens
 * the post's link. setData has to come before showButton, since the link is read from the row's
 * data when the button is made.
 */
import type { HostButton } from "../../base/platform/MiniGameHost";
import { layout } from "../../engine/layout/layout";
import { jadeButton } from "../common/ui/dialogParts";
import { ItemRender } from "../core/ItemRender";
import { askForPermission } from "./askForPermission";
import { clubButtonOver } from "./clubButton";
import { WXGalleryModel } from "./WXGalleryModel";

/** A post that the host opens by itself. */
export type GalleryLink = readonly [name: string, head: string, ground: string, link: string];

const [WIDTH, HEIGHT] = [660, 180];

export class GalleryLinkItem extends layout(ItemRender<GalleryLink>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", var: "bgImg", width: WIDTH, height: HEIGHT },
  { type: "Image", var: "headImg", x: 24, y: 40, width: 100, height: 100 },
  {
    type: "Text",
    var: "nameTex",
    x: 148,
    y: 72,
    width: 320,
    fontSize: 28,
    bold: true,
    color: "#fff3d6",
    stroke: 3,
    strokeColor: "#14100c",
  },
  { ...jadeButton, var: "goBtn", label: "前往", x: 484, y: 56, width: 150, height: 66 },
]) {
  /**
   * Made at the first showing and then reused; it stays null where the host can't make one.
   */
  private button: HostButton | null = null;

  protected override initialize(): void {
    super.initialize();
    // Touches reach goBtn itself when no host button covers it, as after a refused permission; the
    // click then explains how to grant it.
    this.goBtn.on("click", this, askForPermission);
  }

  override setData(link: GalleryLink | null): void {
    super.setData(link);
    if (!link) return;
    const [name, head, ground] = link;
    this.nameTex.text = name;
    this.headImg.skin = `resources/icon/wxquan/${head}.png`;
    this.bgImg.skin = `resources/icon/wxquan/${ground}.png`;
  }

  /** The host's button lies over every window: it shows only while this one does. */
  showButton(isShown: boolean): void {
    // A refusal hides the button even on a visible row, which uncovers goBtn.
    if (!isShown || WXGalleryModel.instance.isUseForbiden()) {
      this.button?.hide();
      return;
    }
    this.button ??= clubButtonOver(this.goBtn, this.data?.[3]);
    this.button?.show();
  }

  protected override onDestroy(): void {
    // The host's button is no child of this row, so it has to be destroyed separately.
    this.button?.destroy?.();
    super.onDestroy();
  }
}
