/*
 * Paints its own skins and shows them through images, buttons, check boxes and clips in many sizes
 * and states. Each picture is drawn by a Paint function on a canvas and cached under a url, and
 * the Skins class names those urls as data. The exported function therefore registers the pictures
 * first and creates the view second. After a short pause it removes one picture that the last row
 * is still showing.
 */
import { CanvasSource } from "pixi.js";
import type { Sprite } from "../display/Sprite";
import { layout } from "../layout/layout";
import { Loader } from "../loader/Loader";
import { loader } from "../loader/LoaderManager";
import { Bitmap } from "../resource/Bitmap";
import { Texture } from "../resource/Texture";
import { View } from "../ui/Box";

type Paint = (pen: CanvasRenderingContext2D) => void;

/**
 * A url used in the layout must be registered here under exactly the same text, since the name is
 * the only tie between picture and control.
 */
function skin(url: string, width: number, height: number, paint: Paint): void {
  const canvas = document.createElement("canvas");
  [canvas.width, canvas.height] = [width, height];
  const pen = canvas.getContext("2d");
  if (pen) paint(pen);
  const picture = new Texture(new Bitmap(new CanvasSource({ resource: canvas })));
  // The texture carries the same url as its cache key, and gets it before it is cached.
  picture.url = url;
  Loader.cacheRes(url, picture);
}

/** Corners, edges and middle each in a colour of their own: what is cut or stretched wrongly shows at once. */
const patches: Paint = (pen) => {
  const colours = ["#f5bf47", "#45b57c", "#f5bf47", "#5f8fd0", "#183539", "#5f8fd0", "#f5bf47", "#45b57c", "#f5bf47"];
  for (const [i, colour] of colours.entries()) {
    pen.fillStyle = colour;
    // Patches run row by row: number 5 is in column 2 of row 1, at 40, 20.
    pen.fillRect((i % 3) * 20, Math.floor(i / 3) * 20, 20, 20);
  }
  pen.fillStyle = "#2c5658";
  // A mark in the middle patch, which covers 20 to 40. Stretching the middle enlarges the mark,
  // while tiling repeats it, so the two can be told apart.
  pen.fillRect(25, 25, 10, 10);
};

/** A plate for each state, one below the other. */
const plates =
  (width: number, height: number, ...colours: string[]): Paint =>
  (pen) => {
    // The height is that of one state, so the canvas must be as high as the height times the
    // number of colours, or the last states are cut off.
    for (const [i, colour] of colours.entries()) {
      pen.fillStyle = colour;
      pen.strokeStyle = "#f3e3bd";
      pen.lineWidth = 3;
      pen.beginPath();
      // The inset of 3 keeps the outline inside its own state: with a height of 74 the second
      // plate starts at 77, and its line at 75.5.
      pen.roundRect(3, i * height + 3, width - 6, height - 6, 12);
      pen.fill();
      pen.stroke();
    }
  };

/**
 * Meant for a canvas of 150 by 80, which is five columns of 30 and two rows of 40, the same grid
 * as clipX and clipY below.
 */
const digits: Paint = (pen) => {
  pen.font = "bold 34px sans-serif";
  pen.textAlign = "center";
  for (let i = 0; i < 10; i++) {
    pen.fillStyle = i < 5 ? "#f5bf47" : "#45b57c";
    // Both baselines lie 32 below the top of their row. The 7 goes to column 2 of the second row,
    // centred at 75 with its baseline at 72.
    pen.fillText(`${i}`, (i % 5) * 30 + 15, i < 5 ? 32 : 72);
  }
};

/**
 * Named once because the cache and several controls have to agree on it.
 */
const PATCHES = "gallery/patches.png";
const label = { type: "Text", fontSize: 20, color: "#b9c4c2" } as const;
const patch = { type: "Image", skin: PATCHES } as const;
/**
 * The cuts of 20 match the 20 pixel patches, so each colour should fill exactly one slice. Entries
 * may override sizeGrid after the spread, as the one with a fifth number does.
 */
const sliced = { ...patch, sizeGrid: "20,20,20,20" } as const;
const button = { type: "Button", labelSize: 24, labelBold: true } as const;
/**
 * The digits are painted in counting order, row by row, so a cell numbered that way shows its own
 * index: 7 shows a 7.
 */
const clip = { type: "Clip", skin: "gallery/digits.png", clipX: 5, clipY: 2, y: 920 } as const;
/**
 * Holds no type, because images, a button and a clip all spread it and name their own.
 */
const dying = { skin: "gallery/dying.png", y: 1060 } as const;

/** Every control that shows skins, in every state; the last row shows a picture that has been taken away. */
class Skins extends layout(View, { width: 720, height: 1280 }, [
  { ...label, x: 30, y: 20, text: "Image: whole, stretched, in nine slices, tiled" },
  { ...patch, x: 30, y: 60 },
  { ...patch, x: 110, y: 60, width: 100 },
  { ...sliced, x: 230, y: 60, width: 200, height: 130 },
  { ...sliced, x: 450, y: 60, width: 230, height: 130, sizeGrid: "20,20,20,20,1" },
  { ...label, x: 30, y: 210, text: "as wide as its skin, too narrow, without a width, grey, turned" },
  { ...sliced, x: 30, y: 250, height: 130 },
  { ...sliced, x: 110, y: 250, width: 30, height: 130 },
  { ...sliced, x: 160, y: 250, width: 0, height: 130 },
  { ...sliced, x: 230, y: 250, width: 130, height: 130, gray: true },
  { ...sliced, x: 480, y: 315, width: 130, height: 90, anchorX: 0.5, anchorY: 0.5, rotation: 20 },
  { ...label, x: 30, y: 410, text: "Button: one, two and three states; selected, grey, disabled" },
  { ...button, skin: "gallery/one.png", x: 30, y: 450, label: "一" },
  { ...button, skin: "gallery/two.png", stateNum: 2, x: 250, y: 450, label: "二" },
  {
    ...button,
    skin: "gallery/three.png",
    stateNum: 3,
    x: 470,
    y: 450,
    label: "三",
    labelColors: "#ffffff,#f5bf47,#45b57c",
  },
  { ...button, skin: "gallery/two.png", stateNum: 2, x: 30, y: 540, label: "选中", selected: true },
  { ...button, skin: "gallery/three.png", stateNum: 3, x: 250, y: 540, label: "灰色", gray: true },
  { ...button, skin: "gallery/one.png", x: 470, y: 540, label: "禁用", disabled: true },
  { ...button, skin: "gallery/two.png", stateNum: 2, x: 30, y: 630, toggle: true, label: "开关" },
  { ...button, skin: PATCHES, sizeGrid: "20,20,20,20", x: 250, y: 630, width: 200, height: 74, label: "九宫格" },
  { ...button, skin: "gallery/one.png", x: 470, y: 630, label: "靠下", labelPadding: "30,0,0,0", labelSize: 18 },
  { ...label, x: 30, y: 730, text: "CheckBox" },
  { type: "CheckBox", skin: "gallery/check.png", stateNum: 2, x: 30, y: 780, label: "未选", labelSize: 24 },
  {
    type: "CheckBox",
    skin: "gallery/check.png",
    stateNum: 2,
    x: 250,
    y: 780,
    label: "已选",
    labelSize: 24,
    selected: true,
  },
  {
    type: "CheckBox",
    skin: "gallery/check.png",
    stateNum: 2,
    x: 470,
    y: 780,
    label: "禁用",
    labelSize: 24,
    disabled: true,
  },
  { ...label, x: 30, y: 870, text: "Clip" },
  { ...clip, x: 30, index: 0 },
  { ...clip, x: 80, index: 4 },
  { ...clip, x: 130, index: 7 },
  { ...clip, x: 200, index: 8, width: 60, height: 80 },
  { ...label, x: 30, y: 1010, text: "Taken away while shown: nothing, and no harm" },
  { type: "Image", ...dying, x: 30 },
  { type: "Image", ...dying, x: 130, width: 140, height: 100, sizeGrid: "20,20,20,20" },
  { type: "Image", ...dying, x: 290, width: 140, height: 100, sizeGrid: "20,20,20,20,1" },
  { type: "Button", ...dying, x: 450, label: "按钮" },
  { type: "Clip", ...dying, x: 560, clipX: 2, clipY: 2 },
]) {}

export default async function skins(stage: Sprite): Promise<void> {
  // All the pictures are cached before the view is created, as its controls look their skins up by
  // url.
  skin(PATCHES, 60, 60, patches);
  skin("gallery/dying.png", 60, 60, patches);
  skin("gallery/one.png", 200, 74, plates(200, 74, "#b96a1b"));
  // Two states of 74 make 148; the three-state button needs 222 and the check box, with two of 40,
  // needs 80.
  skin("gallery/two.png", 200, 148, plates(200, 74, "#2c5658", "#b96a1b"));
  skin("gallery/three.png", 200, 222, plates(200, 74, "#2c5658", "#3d7477", "#183539"));
  skin("gallery/check.png", 40, 80, plates(40, 40, "#0f2226", "#45b57c"));
  skin("gallery/digits.png", 150, 80, digits);
  stage.addChild(Skins.create());
  // Gives the view time to be drawn with the picture; without the pause, the last row would lose a
  // skin that it had perhaps not shown yet.
  await new Promise((drawn) => setTimeout(drawn, 300));
  // Five controls of the last row still use this url, which is the case being shown.
  loader.clearRes("gallery/dying.png", true);
}
