/*
 * Shows one demon with its life bar and a single button that summons, fights or collects. setData
 * works out the label and the grey state, and act later decides from the same tuple which request
 * to send. The two have to keep the same order of cases: first a string id, then life above 0,
 * then the finished demon.
 */
import { layout } from "../../engine/layout/layout";
import { getMonsterIconByID, setHeadIconMask } from "../common/heads";
import { goldButton } from "../common/ui/dialogParts";
import { DataCfg } from "../config/DataCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { ItemRender } from "../core/ItemRender";
import { JiuMenZhenYaoCtrl } from "./JiuMenZhenYaoCtrl";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import type { Demon } from "./messages";
import { line, outlined, row } from "./ui/clanParts";

/**
 * Width of the bar in pixels at 100 percent life.
 */
const FULL = 300;
const bar = { type: "Image", x: 132, y: 82, width: FULL, height: 20, sizeGrid: "8,12,8,12" } as const;

/** A demon with the strength that it has left; or the place of the own one that nobody has called yet. */
export class JiuMenZhenYaoItem extends layout(ItemRender<Demon>, { width: 644, height: 120 }, [
  row,
  { type: "Image", skin: "common/icon_common_headquality.png", x: 18, y: 12, width: 96, height: 96 },
  { type: "Image", var: "icon", x: 26, y: 20, width: 80, height: 80 },
  { ...outlined, var: "nameTxt", x: 132, y: 12, width: 320 },
  { ...line, var: "ownerTxt", x: 132, y: 44, width: 320, fontSize: 20 },
  { ...bar, skin: "zhujiemian/pro_zhandou_bg.png" },
  { ...bar, var: "lifeImg", skin: "zhujiemian/pro_zhandou_xuetiao1.png" },
  { ...outlined, var: "lifeTxt", x: 132, y: 76, width: FULL, align: "center", fontSize: 18 },
  { ...goldButton, var: "btn", x: 466, y: 28, width: 160, height: 64, labelSize: 26 },
]) {
  protected override initialize(): void {
    super.initialize();
    setHeadIconMask(this.icon, 40, 40, 39);
    this.btn.on("click", this, this.act);
  }

  override setData(demon: Demon | null): void {
    super.setData(demon);
    if (!demon) return;
    const [id, , owner, level, kind, life] = demon;
    const look = DataCfg.getCfgById("ninedoor_demon", kind);
    const isNone = typeof id === "string";
    // Without an own demon the right side is undefined, which equals no id.
    const isOwn = id === JiuMenZhenYaoModel.instance.selfKill?.[0];
    this.icon.skin = getMonsterIconByID(MonsterResCfg.instance.getCfgById(look?.monster ?? 0)?.icon ?? 0);
    this.icon.gray = isNone;
    this.nameTxt.text = isNone ? owner : `Lv.${level} ${look?.name ?? ""}`;
    this.ownerTxt.text = isNone ? "消耗镇妖符召唤" : isOwn ? "我的召唤" : `召唤者：${owner}`;
    // Life is a percentage: 45 gives 300 * 45 / 100 = 135 pixels. The width never goes below 1, so
    // at 0 the next line hides the bar instead.
    this.lifeImg.width = Math.max(1, (FULL * life) / 100);
    this.lifeImg.visible = life > 0;
    this.lifeTxt.text = `${life}%`;
    this.btn.label = isNone ? "召唤" : life > 0 ? "镇压" : isOwn ? "领取" : "已镇压";
    // Only a finished demon that somebody else called is grey. act reads this flag, so changing it
    // also changes when a request goes out.
    this.btn.gray = !isNone && life <= 0 && !isOwn;
  }

  private act(): void {
    const { instance: ctrl } = JiuMenZhenYaoCtrl;
    const [id = 0, , , , , life = 0] = this.data ?? [];
    if (typeof id === "string") ctrl.c2sNinedoorKillCallReq();
    else if (life > 0) ctrl.c2sNinedoorKillFightReq(id);
    else if (!this.btn.gray) ctrl.c2sNinedoorKillTakeReq(id);
  }
}
