import { ClassList } from "../../widgets/ClassList";

/** The pages of the family have classes on the left and what belongs to one of them on the right. */

export const ground = { type: "Image", skin: "common/img_common_tongyonghd.png", sizeGrid: "24,24,24,24" } as const;

export const WORK_X = 228;
export const WORK_WIDTH = 474;

const [TOP, HEIGHT, MARGIN] = [196, 924, 14];

/** Pages without tabs of their own begin higher. */
export const classesFrom = (top: number) =>
  ({
    ground: { ...ground, x: 18, y: top, width: 200, height: TOP + HEIGHT - top },
    tree: {
      type: ClassList,
      var: "tree",
      x: 28,
      y: top + MARGIN,
      width: 180,
      height: TOP + HEIGHT - top - 2 * MARGIN,
    },
    work: { ...ground, x: WORK_X, y: top, width: WORK_WIDTH, height: TOP + HEIGHT - top },
  }) as const;
