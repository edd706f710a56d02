/*
 * Opens the panel once without and once with a gate to announce, reading its alpha before and
 * after the announcement.
 */
import { expect, it } from "vitest";
import "../../../test/views";
import { Stage } from "../../engine/stage/Stage";
import { DungeonModel } from "../../modules/dungeon/DungeonModel";
import { BossComePanel } from "./BossComePanel";

it("warns of the boss at once, or as soon as the gate has been announced", () => {
  const seen: number[] = [];
  for (const announcesGate of [false, true]) {
    DungeonModel.instance.announcesGate = announcesGate;
    const panel = Stage.instance.addChild(BossComePanel.create());
    seen.push(panel.alpha);
    DungeonModel.instance.gateAnnounced();
    seen.push(panel.alpha);
    panel.destroy();
  }
  // Without a gate it shows at once: 1, 1. With one it waits: 0, then 1.
  expect(seen).toEqual([1, 1, 0, 1]);
});
