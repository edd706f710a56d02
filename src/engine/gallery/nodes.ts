/*
 * Shows what single display nodes can do, one feature to a node, on a page of 720 by 1280. The
 * helper tile supplies bordered squares that are then masked, scrolled, greyed, turned or pinned
 * to an edge. Only the large button reacts to the pointer: it shrinks while pressed, and a click
 * hides or shows the corner tile.
 */
import type { Sprite as Root } from "../display/Sprite";
import { Sprite } from "../display/Sprite";
import { Component } from "../ui/Component";

const LACQUER = "#183539";
const BRONZE = "#b08446";

/** A square that tells where it was tapped. */
function tile(colour: string, size = 100): Component {
  const made = new Component();
  made.size(size, size);
  made.graphics.drawRect(0, 0, size, size, colour, BRONZE, 3);
  return made;
}

/** Shapes, masks, scroll rectangles, filters and the pointer's events. */
export default function nodes(stage: Root): void {
  const page = new Component();
  page.size(720, 1280);
  page.graphics.drawRect(0, 0, 720, 1280, LACQUER);
  stage.addChild(page);

  const shapes = new Sprite();
  shapes.pos(40, 40);
  shapes.graphics.drawCircle(60, 60, 50, "#f5bf47", "#5b3b1c", 4);
  shapes.graphics.drawPie(200, 60, 50, -90, 150, "#45b57c");
  shapes.graphics.drawRoundRect(280, 10, 120, 100, 20, "rgba(210,64,47,0.6)", "#ff9c78");
  shapes.graphics.drawLine(430, 10, 620, 110, "#f3d79a", 6);
  page.addChild(shapes);

  const masked = tile("#d2402f", 160);
  masked.pos(40, 200);
  masked.mask = new Sprite();
  // Centred in the 160 pixel tile, the circle of radius 70 leaves 10 pixels on each side to be cut
  // away.
  masked.mask.graphics.drawCircle(80, 80, 70, "#ffffff");
  page.addChild(masked);

  const window = new Component();
  window.pos(240, 200);
  // Sixteen tiles in rows of four: number 6 lands in column 2 of row 1, at 120, 60.
  for (let i = 0; i < 16; i++)
    window.addChild(tile(i % 2 ? "#45b57c" : "#f5bf47", 60)).pos((i % 4) * 60, Math.floor(i / 4) * 60);
  // Shows 30 to 190 of a 240 pixel square, so the first column is cut in half and the last keeps
  // only 10 pixels.
  window.scrollRect = { x: 30, y: 30, width: 160, height: 160 };
  page.addChild(window);

  const grey = tile("#d2402f");
  grey.pos(440, 200);
  grey.gray = true;
  page.addChild(grey);

  const turned = tile("#3fa8ff");
  // Moves the origin to the tile's middle, so that the position below is its centre and it turns
  // in place.
  turned.anchorX = turned.anchorY = 0.5;
  turned.pos(620, 260);
  turned.rotation = 30;
  turned.scale(1.2, 0.8);
  page.addChild(turned);

  const corner = tile("#8795a3", 80);
  // Measured from the page's edges, which is why the page needs a size: the tile of 80 lands at
  // 620, 1180.
  corner.right = corner.bottom = 20;
  page.addChild(corner);

  const button = tile("#f5bf47", 200);
  button.centerX = 0;
  button.y = 500;
  button.on("mousedown", null, () => button.scale(0.95));
  button.on("mouseup", null, () => button.scale(1));
  button.on("click", null, () => {
    corner.visible = !corner.visible;
  });
  page.addChild(button);
}
