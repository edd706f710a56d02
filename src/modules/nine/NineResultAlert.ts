/*
 * Shows the settlement of a climb: the ranking, the floor reached and its rewards, centred in a
 * row. Closing it takes the player out of the scene.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import type { Replied } from "../../net/message";
import { SceneCopyNineCfg } from "../config/SceneCopyNineCfg";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { fillSlots } from "../item/fillSlots";
import { NINE_SCENE, type settled } from "./messages";
import { NineModel } from "./NineModel";
import { NineResultAlertUI } from "./ui/NineResultAlertUI";

const [MOST, SIZE, GAP, LEFT] = [5, 100, 20, 30];

/** How far the player has come, and what it brings. */
export class NineResultAlert extends NineResultAlertUI {
  protected override setOpenParam(settlement: Replied<typeof settled> | null): void {
    if (!settlement) return;
    const [, rows, floor, rank] = settlement;
    const { instance: model } = NineModel;
    [model.jiesuanMyLv, model.jiesuanMyRank] = [floor, rank];
    this.list.array = rows;
    this.level_num.value = `${floor}`;
    const table = SceneCopyNineCfg.instance;
    const tiers = table.getCfgByLevel(floor)?.floorRewards ?? [];
    // Only the top floor goes by rank, and its tiers must ascend: with tiers from 1, 4 and 11,
    // rank 5 gets the one from 4. If none fits, the last tier is taken.
    const reached = floor === table.maxLv ? tiers.findLast(([first]) => first <= rank) : tiers[0];
    const rewards = ((reached ?? tiers.at(-1))?.[1] ?? []).slice(0, MOST);
    const slots = [this.item1, this.item2, this.item3, this.item4, this.item5];
    // Centres the rewards in the width of five: three give (580 - 340) / 2 = 120, so the first
    // slot stands at 150.
    const offset = (MOST * SIZE + (MOST - 1) * GAP - rewards.length * SIZE - (rewards.length - 1) * GAP) / 2;
    for (const [i, slot] of slots.entries()) slot.x = LEFT + offset + (SIZE + GAP) * i;
    fillSlots(slots, rewards);
  }

  /** Whoever is still there goes. */
  override onClosed(type?: string): void {
    super.onClosed(type);
    // The player may have left the floors already, and then no request is sent.
    if (SceneUtil.currScene === NINE_SCENE) void DungeonCtrl.instance.reqEnterScene(0);
  }
}
