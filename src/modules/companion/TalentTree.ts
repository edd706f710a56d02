import type { Node } from "../../engine/display/Node";
import { Image } from "../../engine/ui/Image";
import { Panel } from "../../engine/ui/Panel";
import type { Talent } from "../growthDialogs/liveTips";
import { TalentItem } from "./TalentItem";

export interface TalentNodeVO {
  readonly skillID: number;
  readonly showGray: boolean;
  /** "2/5" */
  readonly level: string;
  /** 1 for gains, 2 for damage. */
  readonly type: number;
  readonly showRedDot: boolean;
  /** What its tip shows, asked anew whenever something has changed. */
  readonly tipVO: () => Talent | null;
}

/** A talent at its place, below the one that has to be learnt before. */
export interface TreePlace {
  readonly slotId: number;
  readonly row: number;
  readonly column: number;
  readonly reqId: number;
  readonly isLearnt: boolean;
  readonly node: TalentNodeVO;
}

const ORIGIN = { x: 45, y: 5 } as const;
const STEP = { x: 260, y: 170 } as const;
const HALF = 59;
/** How far the rod of an elbow lies from the edges of its picture. */
const ELBOW = 32;

const cornerOf = ({ row, column }: TreePlace): readonly [x: number, y: number] => [
  column * STEP.x + ORIGIN.x,
  row * STEP.y + ORIGIN.y,
];
const centreOf = (place: TreePlace): readonly [x: number, y: number] => {
  const [x, y] = cornerOf(place);
  return [x + HALF, y + HALF];
};

/** Talents with rods to those that they ask for. */
export class TalentTree extends Panel {
  /** Draws everything anew; the tree stays where it has been scrolled to. */
  showTalents(places: readonly TreePlace[]): void {
    this.destroyChildren();
    const bySlot = new Map(places.map((place) => [place.slotId, place]));
    const rods = places.flatMap((place): Node[] => {
      const required = bySlot.get(place.reqId);
      return required ? [rodBetween(place, required)] : [];
    });
    // Rods lie below all talents.
    for (const rod of rods) this.addChild(rod);
    for (const place of places) {
      const item = TalentItem.create();
      item.data = place.node;
      item.pos(...cornerOf(place));
      this.addChild(item);
    }
    this.refresh();
  }
}

function rodBetween(place: TreePlace, required: TreePlace): Image {
  const [x, y] = centreOf(place);
  const [tx, ty] = centreOf(required);
  const isElbow = place.row !== required.row && place.column !== required.column;
  const rod = new Image();
  rod.mouseEnabled = false;
  rod.skin = `partner_talent/img_tianfu_xian${place.isLearnt ? 1 : ""}${isElbow ? "01" : ""}.png`;
  if (isElbow) bend(rod, x, y, tx - x, ty - y);
  else {
    rod.sizeGrid = "27,27,27,27";
    rod.anchorY = 0.5;
    rod.width = Math.abs(tx - x) + Math.abs(ty - y);
    rod.rotation = ty === y ? (tx > x ? 0 : 180) : ty > y ? 90 : -90;
    rod.pos(x, y);
  }
  return rod;
}

/** The picture runs to the right and then down; it is mirrored, then turned towards the required talent. */
function bend(rod: Image, x: number, y: number, dx: number, dy: number): void {
  const [width, height] = [Math.abs(dx), Math.abs(dy)];
  rod.sizeGrid = "65,65,17,0";
  if (dy > 0) {
    rod.size(width, height);
    rod.scaleX = dx < 0 ? -1 : 1;
    rod.pos(x, y);
    return;
  }
  rod.size(height, width);
  rod.scaleY = -1;
  if (dx > 0) rod.scaleX = -1;
  rod.rotation = dx > 0 ? 90 : -90;
  rod.pos(dx > 0 ? x - ELBOW : x + ELBOW, y - ELBOW);
}
