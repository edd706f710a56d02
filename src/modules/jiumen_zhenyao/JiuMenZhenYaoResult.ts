/*
 * Shows the outcome of one blow: the demon, its life before and after, the player's remaining life
 * and the gains. setOpenParam fills the texts, puts the bar at the old life and lets a tween
 * shrink it to the new one. The tween is created once in initialize, before any parameters are
 * used, and is started again for each blow shown.
 */
import { layout } from "../../engine/layout/layout";
import { Tween } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { getNameById } from "../common/items";
import { dialogHint } from "../common/ui/dialogParts";
import { DataCfg } from "../config/DataCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { BaseDialog } from "../core/BaseDialog";
import type { Demon } from "./messages";
import { outlined } from "./ui/clanParts";

const [FULL, FALL_MS, SHOWN_SECONDS] = [400, 900, 6];
const bar = { type: "Image", x: 160, y: 314, width: FULL, height: 26, sizeGrid: "10,14,10,14" } as const;
const middle = { ...outlined, width: 720, align: "center" } as const;

/** What a blow has taken from a demon, and what it has cost. */
export class JiuMenZhenYaoResult extends layout(BaseDialog, { width: 720, height: 487 }, [
  { type: "Image", skin: "common/img_common_huode01.png", width: 720, height: 487, mouseEnabled: true },
  { ...middle, var: "titleTxt", y: 118, height: 44, fontSize: 38, color: "#ffe9b8" },
  { type: "Image", skin: "common/icon_common_headquality.png", x: 310, y: 176, width: 100, height: 100 },
  { type: "Image", var: "icon", x: 318, y: 184, width: 84, height: 84 },
  { ...middle, var: "nameTxt", y: 278 },
  { ...bar, skin: "zhujiemian/pro_zhandou_bg.png" },
  { ...bar, var: "lifeImg", skin: "zhujiemian/pro_zhandou_xuetiao1.png" },
  { ...middle, var: "lifeTxt", y: 342, color: "#ffd592" },
  { ...middle, var: "ownTxt", y: 370, color: "#2be45e" },
  { ...middle, var: "gainTxt", y: 398, fontSize: 22 },
  { ...dialogHint, x: 160, y: 430, width: 400 },
]) {
  private fall!: Tween<Image>;

  protected override initialize(): void {
    super.initialize();
    // Sets the dialog to close by itself after this many seconds, well after the bar has finished
    // its fall of 900 milliseconds.
    this.autoCloseTime = SHOWN_SECONDS;
    this.fall = new Tween(this.lifeImg);
    setHeadIconMask(this.icon, 42, 42, 41);
  }

  /**
   * Takes the values in the order in which the controller passes them; the demon is already in its
   * state after the blow, so the life before has to come separately.
   */
  protected override setOpenParam([own, demon, before]: readonly [own: number, demon: Demon, before: number]): void {
    const [, , , level, kind, life] = demon;
    const look = DataCfg.getCfgById("ninedoor_demon", kind);
    this.titleTxt.text = life > 0 ? "镇压" : "镇压成功";
    this.icon.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(look?.monster ?? 0)?.icon ?? 0);
    this.nameTxt.text = `Lv.${level} ${look?.name ?? ""}`;
    this.lifeTxt.text = `妖力 ${before}% → ${life}%`;
    this.ownTxt.text = `自身剩余气血 ${own}%`;
    // The gains come from the config row of the demon's kind and not from the server's reply.
    // Without a row the list is empty.
    const gains = (look?.blow ?? []).map(([id, count]) => `${getNameById(id)}×${count}`);
    this.gainTxt.text = `获得 ${gains.join("、")}`;
    // The starting width has to be set before the tween starts. A fall from 80 to 65 percent
    // begins at 320 pixels and ends at 260; the width stays at 1 or more even for a dead demon.
    this.lifeImg.width = Math.max(1, (FULL * before) / 100);
    this.fall.to({ width: Math.max(1, (FULL * life) / 100) }, FALL_MS).start();
  }

  override onClosed(type?: string): void {
    // Stops a fall that is still running, so that it does not go on changing the bar of a closed
    // dialog.
    this.fall.stop();
    super.onClosed(type);
  }
}
