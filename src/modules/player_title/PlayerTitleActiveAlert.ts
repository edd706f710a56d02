/*
 * Announces a title, head or frame together with the attributes it gives. The opening parameter
 * decides the path: a title is looked up in the config by its id, while the other types bring the
 * name of their picture in src. Both paths end in showAttrTexts, which fills the names and values.
 */
import { CustomClip } from "../common/CustomClip";
import { sexHeadIcon } from "../common/heads";
import { DesignationCfg } from "../config/DesignationCfg";
import { PlayerTitleModel } from "./PlayerTitleModel";
import { showAttrTexts } from "./showAttrTexts";
import { PlayerTitleActiveAlertUI } from "./ui/PlayerTitleActiveAlertUI";

/**
 * For a title src isn't read, and PlayerTitleCtrl passes it empty; for the other types id isn't
 * read here.
 */
export interface Obtained {
  readonly type: "title" | "head_icon" | "head_shot" | "chat_icon";
  readonly id: number;
  readonly src: string;
  /** Names and values in turn. */
  readonly attrdatas: readonly string[];
}

const GAP = 8;
const [TITLE_HAD, TITLE_RAISED] = [
  "player_title/img_chenghao_huode.png",
  "resources/icon/title/font_shengjichenggong.png",
];

/** A title, head or frame that the player has just got or raised. */
export class PlayerTitleActiveAlert extends PlayerTitleActiveAlertUI {
  private effect: CustomClip | null = null;

  protected override setOpenParam(param: Obtained | null): void {
    if (!param) return;
    const { type, id, src, attrdatas } = param;
    if (type === "title") this.showTitle(id);
    else {
      const isIcon = type === "head_icon";
      this.titleImg.skin = `resources/icon/showinfo/${isIcon ? sexHeadIcon(src) : src}.png`;
      this.headImg.skin = isIcon ? "common/img_common_touxiang.png" : "common/img_common_touxiangkuang.png";
    }
    showAttrTexts(this, attrdatas, GAP);
  }

  private showTitle(id: number): void {
    const row = DesignationCfg.instance.getCfgById(id);
    if (!row) {
      console.error("称号没传id.");
      return;
    }
    // Level 1 counts as just got, level 2 and above as raised. The level comes from the model, not
    // from the parameter.
    this.headImg.skin = PlayerTitleModel.instance.getLevelByID(id) > 1 ? TITLE_RAISED : TITLE_HAD;
    this.titleImg.skin = row.picture ? `resources/icon/designation/${row.picture}.png` : "";
    // The clip of the title shown before has to go first, or it would stay on titleImg beside the
    // new one.
    this.effect?.destroy();
    this.effect = row.clip ? CustomClip.createClip(row.clip, this.titleImg) : null;
    const [x = 0, y = 0] = row.offset;
    this.effect?.pos(x, y);
  }
}
