/*
 * Announces who struck a boss last and who owns the loot, or who gathered something, in a small
 * window that blocks nothing and goes away by itself. The id decides which: one found among the
 * monsters is a kill, any other is treated as collected. In one scene the window stays longer, and
 * its end also leads out.
 */
import { CommonConfig } from "../../base/CommonConfig";
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { isInBossCity } from "../dungeon/DungeonUtil";
import { SingleWinViewUI } from "./ui/SingleWinViewUI";

/**
 * Either name may be null; its line is then hidden.
 */
type Killed = readonly [
  bossId: number,
  name: string,
  unused: unknown,
  lastHit: string | null,
  unused2: unknown,
  owner: string | null,
];

const TOP = 253;
const STAYS_MS = 2000;
/** The holy domain leads out with the news. */
const HOLY_DOMAIN = 44;
const STAYS_THERE_MS = 3000;

const pictureOf = (icon: number): string => `resources/icon/monster/${icon}.png`;

/** Who has killed a boss, or collected what stood there, and who owns what it leaves. */
export class SingleWinAlert extends SingleWinViewUI {
  protected override initialize(): void {
    super.initialize();
    this.popupCenter = false;
    // The player can go on acting behind the news.
    this.isModal = false;
    this.closeOnSide = false;
    for (const line of [this.des1, this.des2]) {
      line.color = "#ffd592";
      line.style.fontSize = 20;
    }
  }

  protected override setOpenParam(param: Killed | null): void {
    if (!param) {
      this.close();
      return;
    }
    const [id, name, , lastHit, , owner] = param;
    const monster = MonsterResCfg.instance.getCfgById(id);
    // The configured name and level win over the name in the message, which serves only for ids
    // that aren't monsters.
    this.nameTex.text = monster ? `${monster.name} Lv.${monster.level}` : name;
    // Tries the monster's icon, then the NPC's, and falls back to picture 0.
    this.iconImg.skin = pictureOf(monster?.icon ?? NpcCfg.instance.getCfgById(id)?.icon ?? 0);
    this.imgKillType.skin = monster ? "common/img_common_yijisha.png" : "common/img_common_yishouji.png";
    tell(this.des1, "最后一击：", lastHit);
    tell(this.des2, "归属者：", owner);
    // Has to follow `tell`, which shows the line again whenever there is a name.
    if (isInBossCity()) this.des1.visible = false;
    const isHoly = SceneUtil.currScene === HOLY_DOMAIN;
    // News that arrives while the window is open starts its time afresh instead of being cut off
    // by the earlier timer.
    this.clearTimer(this, this.end);
    this.timerOnce(isHoly ? STAYS_THERE_MS : STAYS_MS, this, this.end, [isHoly]);
  }

  override onOpened(): void {
    super.onOpened();
    // Centred by hand across the view, at a fixed height, because `popupCenter` is off.
    this.pos(Math.floor((CommonConfig.viewWidth - this.width) / 2), TOP);
  }

  private end(leaves: boolean): void {
    if (leaves) void DungeonCtrl.instance.reqEnterScene();
    this.close();
  }
}

/**
 * Player names go into markup, so they are escaped first: `<b>` appears as typed. Null and an
 * empty name both hide the line and clear its old text.
 */
function tell(line: HTMLDivElement, what: string, name: string | null): void {
  line.visible = !!name;
  line.innerHTML = name ? what + formatHtmlStrByColor("#2be45e", escapeHtml(name)) : "";
}
