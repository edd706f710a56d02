/*
 * Checks `packAtlas` from the outside, by reading its pages through its description as a reader of
 * the atlas would. The first test rebuilds each picture from its frame, on one page and on two;
 * the second looks at single pixels around a frame and at the numbers of a trimmed one.
 */
import { type Canvas, createCanvas } from "@napi-rs/canvas";
import { expect, test } from "vitest";
import { packAtlas } from "./packAtlas";

/** A plain box in a transparent picture. */
function boxed(width: number, height: number, colour: string, border = 0): Canvas {
  const canvas = createCanvas(width, height);
  const pen = canvas.getContext("2d");
  pen.fillStyle = colour;
  pen.fillRect(border, border, width - border * 2, height - border * 2);
  return canvas;
}

test.each([1, 2] as const)("every frame gives its picture back, with pictures on %i pages", (pageCount) => {
  // Sizes run from 9 by 7 to 98 by 76. Borders follow i % 3 and `whole` follows i % 2, so each mix
  // of the two occurs.
  const pictures = Array.from({ length: 60 }, (_, i) => ({
    name: `img_${i}.png`,
    image: boxed(9 + ((i * 37) % 90), 7 + ((i * 53) % 70), `rgb(${i * 4}, ${255 - i * 4}, 90)`, i % 3 ? 3 : 0),
    whole: i % 2 === 0,
  }));

  const { description, pages } = packAtlas("common", "common/", pictures, pageCount);

  expect(description.meta).toEqual({
    image: pageCount === 1 ? "common.png" : "common.png,common1.png",
    prefix: "common/",
  });
  expect(pages).toHaveLength(pageCount);
  for (const { name, image, whole } of pictures) {
    const { frame, spriteSourceSize: offset, sourceSize } = description.frames[name] ?? {};
    // There is no page 9, so a missing frame ends in the error below and not on page 0.
    const page = pages[frame?.idx ?? 9];
    if (!frame || !page || !offset) throw new Error(`${name} is missing`);
    if (whole) expect([frame.w, frame.h]).toEqual([image.width, image.height]);
    const shown = createCanvas(sourceSize?.w ?? 0, sourceSize?.h ?? 0);
    shown.getContext("2d").drawImage(page, frame.x, frame.y, frame.w, frame.h, offset.x, offset.y, frame.w, frame.h);
    // The bytes of the full source size are compared, so a wrong offset fails as surely as a wrong
    // frame.
    expect(shown.data().equals(image.data()), name).toBe(true);
  }
});

test("a picture's edge goes on around it, and what is transparent there is cut off", () => {
  const { description, pages } = packAtlas("x", "x/", [
    { name: "full.png", image: boxed(10, 10, "#ff0000"), whole: false },
    { name: "small.png", image: boxed(40, 40, "#00ff00", 15), whole: false },
  ]);
  const colourAt = (x: number, y: number) => [...(pages[0]?.getContext("2d").getImageData(x, y, 1, 1).data ?? [])];
  const { x = 0, y = 0 } = description.frames["full.png"]?.frame ?? {};
  // The box covers 0 to 9, so -1 and 10 lie one pixel outside it: two corners, the right side and
  // the bottom.
  for (const [dx, dy] of [
    [-1, -1],
    [10, 4],
    [4, 10],
    [10, 10],
  ] as const)
    expect(colourAt(x + dx, y + dy)).toEqual([255, 0, 0, 255]);
  // The green box covers 15 to 24, yet the frame covers 14 to 25: trimming leaves one transparent
  // pixel on each side.
  expect(description.frames["small.png"]).toMatchObject({
    frame: { w: 12, h: 12 },
    spriteSourceSize: { x: 14, y: 14 },
    sourceSize: { w: 40, h: 40 },
  });
});
