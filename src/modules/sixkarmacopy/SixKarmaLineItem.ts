/*
 * Draws one line of a map with a word and colour for how crowded it is, and lets the player enter
 * it. The button passes the map id and line to SixKarmaSceneModel.enterLine, which looks up where
 * the gate leads.
 */
import { layout } from "../../engine/layout/layout";
import { jadeButton } from "../common/ui/dialogParts";
import { ItemRender } from "../core/ItemRender";
import { SixKarmaSceneModel } from "./SixKarmaSceneModel";
import { note, plate, value } from "./ui/pathParts";

export type Line = readonly [mapId: number, line: number, players: number];

const [BUSY, FULL] = [4, 12];
/**
 * The order matters, as setData picks an entry by index, from quiet to crowded.
 */
const states = [
  ["空闲", "#2be45c"],
  ["热闹", "#ffb45c"],
  ["拥挤", "#ff5c4a"],
] as const;

/** A line of a map with several, and how many are there. */
export class SixKarmaLineItem extends layout(ItemRender<Line>, { width: 480, height: 78 }, [
  { ...plate, width: 480, height: 78 },
  { ...value, var: "txtLine", x: 26, y: 24, width: 110, fontSize: 26, color: "#ffe9b8" },
  { ...note, var: "txtPlayers", x: 140, y: 24, width: 170 },
  { ...jadeButton, var: "btnGo", label: "进入", x: 334, y: 10, width: 130, height: 58, labelSize: 24 },
]) {
  protected override initialize(): void {
    super.initialize();
    this.btnGo.on("click", this, () => {
      // Reads the data at the time of the click, so the single handler also fits after setData has
      // given the cell another line.
      if (this.data) SixKarmaSceneModel.instance.enterLine(this.data[0], this.data[1]);
    });
  }

  override setData(data: Line | null): void {
    super.setData(data);
    if (!data) return;
    const [, line, players] = data;
    // The higher limit is tested first: 3 players give index 0, 4 to 11 give 1, and 12 or more
    // give 2.
    const [text, colour] = states[players >= FULL ? 2 : players >= BUSY ? 1 : 0];
    this.txtLine.text = `${line}线`;
    this.txtPlayers.text = `${text} ${players}人`;
    this.txtPlayers.color = colour;
  }
}
