/*
 * Lays out a row that sets two guilds against each other, each with a crest, a name and a result
 * stamp. The right half mirrors the left within the 640 width: the crest at 14 answers the one at
 * 542, as 640 - 14 - 84 = 542.
 */
import { layout } from "../../../engine/layout/layout";
import { ItemRender } from "../../core/ItemRender";
import { ground, heading } from "../../jiazu/ui/guildParts";
import type { Pairing } from "../messages";

/**
 * A crest is three of these at one spot; later entries are drawn over earlier ones, so the order
 * icon, patterns, surname matters.
 */
const picture = { type: "Image", y: 12, width: 84, height: 84 } as const;
const name = { type: "HTMLDivElement", y: 40, width: 150, height: 32, mouseEnabled: false } as const;
const stamp = { type: "Image", y: 24, width: 56, height: 56 } as const;

export class JiazuGamePairItemUI extends layout(ItemRender<Pairing>, { width: 640, height: 112 }, [
  { ...ground, width: 640, height: 108 },
  { ...picture, var: "icon1", x: 14 },
  { ...picture, var: "patterns1", x: 14 },
  { ...picture, var: "surname1", x: 14 },
  { ...name, var: "name1", x: 102 },
  { ...stamp, var: "overImg1", x: 82 },
  { ...heading, text: "VS", x: 280, y: 36, width: 80, align: "center", fontSize: 34 },
  { ...name, var: "name2", x: 388 },
  { ...picture, var: "icon2", x: 542 },
  { ...picture, var: "patterns2", x: 542 },
  { ...picture, var: "surname2", x: 542 },
  { ...stamp, var: "overImg2", x: 502 },
]) {}
