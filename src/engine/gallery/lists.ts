/*
 * Builds a page of scrolling and arranging containers out of pictures painted at run time. Plates,
 * tab states and digits are drawn on canvases while the module loads, and the exported function
 * caches the named ones before a control asks for them by skin. The helper numbers makes lists
 * whose NumberRow cells paint themselves from index and selected, and it serves both the long list
 * and the strips inside the panel. The boxes, the tab and the slider are then added to the same
 * page, each with its own small reaction or none.
 */
import { CanvasSource } from "pixi.js";
import type { Sprite } from "../display/Sprite";
import { Loader } from "../loader/Loader";
import { Bitmap } from "../resource/Bitmap";
import { Texture } from "../resource/Texture";
import { Box } from "../ui/Box";
import { Button } from "../ui/Button";
import { HBox } from "../ui/HBox";
import { Image } from "../ui/Image";
import { List } from "../ui/List";
import { Panel } from "../ui/Panel";
import { Slider } from "../ui/Slider";
import { Tab } from "../ui/Tab";
import { VBox } from "../ui/VBox";

const LACQUER = "#183539";
const WELL = "#0f2226";
const BRONZE = "#b08446";
const GOLD = "#f5bf47";

type Paint = (pen: CanvasRenderingContext2D) => void;

function picture(width: number, height: number, paint: Paint): Texture {
  const canvas = document.createElement("canvas");
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext("2d");
  // Without a 2D context the canvas stays blank, but the caller still gets a texture of the right
  // size.
  if (pen) paint(pen);
  return new Texture(new Bitmap(new CanvasSource({ resource: canvas })));
}

function plate(width: number, height: number, fill: string, words = "", line = BRONZE): Texture {
  return picture(width, height, (pen) => {
    pen.fillStyle = fill;
    pen.strokeStyle = line;
    pen.lineWidth = 3;
    pen.beginPath();
    // The inset of 2 keeps the 3 pixel line inside the canvas. The radius is capped for narrow
    // plates: at a width of 8 it is 8 / 2 - 2 = 2, half of the 4 pixels that remain.
    pen.roundRect(2, 2, width - 4, height - 4, Math.min(10, width / 2 - 2));
    pen.fill();
    pen.stroke();
    pen.fillStyle = "#ffffff";
    pen.font = "24px sans-serif";
    pen.textAlign = "center";
    pen.textBaseline = "middle";
    pen.fillText(words, width / 2, height / 2);
  });
}

/**
 * Built while the module loads, so the colours must be declared above, whereas states may follow
 * as a hoisted function. The slider further down is given only gallery/slider.png; its other two
 * pictures carry the same name with $progress and $bar before the extension.
 */
const skins: Readonly<Record<string, Texture>> = {
  "gallery/bar.png": plate(8, 60, GOLD),
  "gallery/tab.png": states(120, 60, LACQUER, "#b96a1b"),
  "gallery/slider.png": plate(300, 24, WELL),
  "gallery/slider$progress.png": plate(300, 24, "#45b57c"),
  "gallery/slider$bar.png": plate(40, 40, GOLD),
};

/** One picture above the other, as buttons have them. */
function states(width: number, height: number, ...colours: string[]): Texture {
  // The height is that of one state: two colours at 120 by 60 make a canvas of 120 by 120, which
  // fits the stateNum of 2 on the tab's buttons.
  return picture(width, height * colours.length, (pen) => {
    for (const [i, colour] of colours.entries()) {
      pen.fillStyle = colour;
      // Leaves one pixel free on every side, so neighbouring states are two pixels apart.
      pen.fillRect(1, i * height + 1, width - 2, height - 2);
    }
  });
}

const rowPictures = [LACQUER, "#2c5658"].map((colour) => plate(320, 90, colour));
/**
 * The place in the array is the digit itself, which lets show look pictures up by number.
 */
const digits = Array.from({ length: 10 }, (_, digit) => plate(30, 40, "#4d5a67", String(digit)));

/** A row that spells its index in pictures. */
class NumberRow extends Box {
  /**
   * Neither this nor selected is written inside the class; show reads them, so it has to run again
   * after they change.
   */
  index = -1;
  selected = false;

  constructor() {
    super();
    this.size(320, 90);
  }

  show(): void {
    // Even and odd rows take different grounds. At the starting index of -1 the remainder is -1,
    // nothing is found and no ground is drawn.
    const ground = rowPictures[this.index % 2];
    // A row can be shown many times, and without clearing, the old digits would stay under the new
    // ones.
    this.graphics.clear();
    if (ground) this.graphics.drawTexture(ground);
    for (const [place, digit] of [...String(this.index)].entries()) {
      const texture = digits[Number(digit)];
      // Row 4096 puts its digits at x 20, 52, 84 and 116, two pixels apart; 25 centres a height of
      // 40 in 90. The minus sign of -1 has no picture and is skipped.
      if (texture) this.graphics.drawTexture(texture, 20 + place * 32, 25);
    }
    if (this.selected) this.graphics.drawRect(2, 2, 316, 86, null, GOLD, 4);
  }
}

function tile(width: number, height: number, colour: string): Box {
  const box = new Box();
  // Tied before the size call at the end, so that the first sizing can paint the box as later ones
  // do.
  box.on("resize", null, () => {
    box.graphics.clear();
    box.graphics.drawRect(0, 0, box.width, box.height, colour, BRONZE, 2);
  });
  return box.size(width, height);
}

function numbers(count: number, x: number, y: number, width: number, height: number): List {
  const list = List.create();
  list.cell = NumberRow;
  list.pos(x, y).size(width, height);
  list.spaceX = list.spaceY = 6;
  list.selectEnable = true;
  list.renderHandler = (cell: NumberRow) => cell.show();
  // The data is set last, when cell, size, gaps and handler are in place. Each item equals its own
  // index, and the rows spell the index, not the item.
  list.array = Array.from({ length: count }, (_, i) => i);
  return list;
}

/** Lists, panels, boxes, tabs and sliders, to be tried with a finger. */
export default function lists(stage: Sprite): void {
  // Must come before any skin is set, because the controls below name these pictures by their
  // cache keys.
  for (const [name, texture] of Object.entries(skins)) Loader.cacheRes(name, texture);
  const page = new Box();
  page.size(720, 1280);
  page.graphics.drawRect(0, 0, 720, 1280, "#0d2126");
  stage.addChild(page);

  const long = numbers(5000, 20, 20, 330, 560);
  long.name = "long";
  long.vScrollBarSkin = "gallery/bar.png";
  page.addChild(long);

  const grid = List.create();
  grid.name = "grid";
  grid.pos(370, 20).size(330, 300);
  grid.spaceX = grid.spaceY = 10;
  grid.vScrollBarSkin = "";
  grid.itemRender = () => tile(100, 100, WELL);
  grid.renderHandler = (cell, index) => {
    cell.graphics.clear();
    // Replaces what tile painted. Three tiles of 100 with gaps of 10 fit into 330, so with three
    // columns the red ones at 0, 4 and 8 run diagonally.
    cell.graphics.drawRect(0, 0, 100, 100, index % 4 ? WELL : "#7c1a1b", BRONZE, 2);
  };
  // The 200 items are all undefined; only their number matters, as the handler works from the
  // index.
  grid.array = Array.from({ length: 200 });
  page.addChild(grid);

  const panel = Panel.create();
  panel.name = "panel";
  panel.pos(370, 340).size(330, 240);
  panel.vScrollBarSkin = "gallery/bar.png";
  const rows = panel.addChild(VBox.create());
  rows.space = 10;
  for (let i = 0; i < 6; i++) {
    // Each strip is exactly one row in size, so its 30 rows can only be reached by scrolling. Six
    // strips with gaps of 10 are 590 high in a panel of 240, so the panel scrolls as well.
    const strip = numbers(30, 0, 0, 320, 90);
    strip.name = `strip${i}`;
    strip.hScrollBarSkin = "";
    rows.addChild(strip);
  }
  page.addChild(panel);

  const boxes = HBox.create();
  boxes.pos(20, 620);
  boxes.space = 12;
  boxes.align = "middle";
  const growing = tile(60, 60, GOLD);
  // Switches between widths of 60 and 140; the resize listener in tile repaints the box at its new
  // width.
  growing.on("click", null, () => growing.size(growing.width === 60 ? 140 : 60, 60));
  boxes.addChildren(growing, tile(80, 30, LACQUER), tile(40, 90, LACQUER), tile(120, 50, LACQUER));
  page.addChild(boxes);

  const tab = Tab.create();
  tab.name = "tab";
  tab.pos(20, 760);
  for (const [i, label] of ["背包", "仓库", "熔炼", "合成"].entries()) {
    const item = new Button();
    item.name = `item${i}`;
    item.skin = "gallery/tab.png";
    item.stateNum = 2;
    item.label = label;
    // Buttons of 120 every 130 pixels leave gaps of 10, and the last one ends at 510.
    item.x = i * 130;
    tab.addChild(item);
  }
  tab.selectedIndex = 0;
  page.addChild(tab);

  const slider = Slider.create();
  slider.name = "slider";
  slider.pos(20, 880);
  slider.skin = "gallery/slider.png";
  slider.value = 40;
  page.addChild(slider);

  const shown = page.addChild(new Image());
  shown.skin = "gallery/slider$bar.png";
  shown.pos(400, 872);
  // A value of 40 gives a scale of 0.9, and 100 gives 1.5.
  slider.on("change", null, (value: number) => shown.scale(0.5 + value / 100));
}
