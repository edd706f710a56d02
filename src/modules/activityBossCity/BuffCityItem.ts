/*
 * Draws a city's progress as two bars, tasks taken over tasks and bonus earned over the whole
 * bonus, with the figures written out beside the fill.
 */
import { SceneCfg } from "../config/SceneCfg";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import { BuffCityItemUI } from "./ui/ActivityBossCityBuffDlgUI";

const FULL = 379;
/**
 * Keeps at most one decimal and pads nothing: 0.125 gives 12.5 and 0.1 gives 10.
 */
const plain = (share: number): number => Math.round(share * 1000) / 10;

/** How much of a city's tasks are done, and what they add. */
export class BuffCityItem extends BuffCityItemUI {
  override setData(data: { readonly map: number } | null): void {
    super.setData(data);
    if (!data) return;
    const [earned, taken, tasks, total] = ActivityBossCityModel.instance.getBuffBossCityProgressByCityId(data.map);
    this.txtName.text = SceneCfg.instance.getCfgById(data.map)?.name ?? "";
    this.iconMonster.skin = `pomoshilian/boss_${data.map}.png`;
    this.imgGot.visible = taken >= tasks;
    this.txtProgress1.text = `${taken}/${tasks}`;
    this.txtProgress2.text = `${plain(earned)}%/${plain(total)}%`;
    // 3 of 8 tasks give floor(0.375 * 379) = 142 pixels; without tasks the width is 0, not a
    // division by zero.
    this.barYellow.width = tasks > 0 ? Math.floor((taken / tasks) * FULL) : 0;
    this.barGreen.width = total > 0 ? Math.floor((earned / total) * FULL) : 0;
    for (const bar of [this.barYellow, this.barGreen]) bar.visible = bar.width > 0;
  }
}
