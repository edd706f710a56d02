/*
 * Collects the wishes of a made-up layout and checks the pictures that picturesOf makes of them.
 * The layout repeats some skins at different sizes and nests some in a Box, so merging and
 * descending are both covered. The blank skin is trimmed to nothing and must yield no picture.
 */
import { expect, test } from "vitest";
import { collectPictures } from "./collectPictures";
import { picturesOf } from "./PictureWish";

test("a layout's pictures are drawn at the size at which they are shown", async () => {
  const layout = {
    props: { width: 720, height: 1280 },
    child: [
      { type: "Image", skin: "common/floor.png", width: 660, height: 800, sizeGrid: "80,50,50,50" },
      {
        type: "Box",
        child: [
          { type: "Image", skin: "common/floor.png", width: 400, height: 300, sizeGrid: "80,50,50,50" },
          { type: "Button", skin: "common/btn_huang.png", width: 200, height: 74, stateNum: 2 },
          { type: "Image", skin: "common/btn_huang.png", width: 100, height: 37 },
          { type: "Image", skin: " " },
          { type: "Clip", skin: "common/clip_fire.png", width: 50, height: 60, clipX: 4, clipY: 2 },
          { type: "Slider", skin: "common/slider.png", width: 300, height: 20 },
          { type: "FontClip", skin: "common/num_common_18.png", width: 60, height: 22, sheet: "0123456789" },
        ],
      },
    ],
  };

  // With no folders to search, only the layout and these two names count; the second has no size
  // of its own.
  const pictures = picturesOf(await collectPictures([layout], ["common/btn_huang.png", "common/img_hongdian.png"], []));

  const shown = pictures.map(({ path, width, height, states, sliced }) => [
    path.slice(7, -4),
    width,
    height,
    states,
    sliced,
  ]);
  // A clip's size is that of one frame times its grid: 50 * 4 by 60 * 2 gives 200 by 120.
  expect(shown).toEqual([
    ["btn_huang", 200, 74, 2, false],
    ["clip_fire", 200, 120, 1, false],
    // Between both uses: neither the small one loses its borders nor is the large one's middle stretched much.
    ["floor", 492, 599, 1, true],
    ["img_hongdian", 28, 28, 1, false],
    ["num_common_18", 260, 22, 1, false],
    ["slider$bar", 44, 44, 1, false],
    ["slider$progress", 300, 20, 1, false],
    ["slider", 300, 20, 1, false],
  ]);
});
