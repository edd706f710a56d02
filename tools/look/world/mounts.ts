import { type Action, beastRun, beastStand, type Figure, figure } from "./motion.js";
import { wave } from "./paint.js";
import { bone, bronze, cinnabar, gold, hex, ink, jade, lantern, leather, type Rgb, shade, teal, umber } from "./palette.js";
import { cloth, gem, glowing, metal, on, type Pattern, pair, part, strands, trail, trunk } from "./parts.js";
import { type BeastBuild, type BeastPose, beastJoints } from "./rig.js";
import { at, ball, blade, horn, join, move, type Place, ring, size, still, surface, tube, turn, type Vec } from "./shapes.js";
import type { Solid } from "./solid.js";

/** What stands before the rider when the mount comes towards the viewer. */
export const front = "front";
export const ahead = (solids: readonly Solid[]): Solid[] => solids.map((solid) => ({ ...solid, layer: front }));

const blanket = surface(12, 6, (u, v) => {
  const a = (u - 0.5) * 3.3;
  return [Math.sin(a) * 17, Math.cos(a) * 18.5 - 1, (v - 0.5) * 34];
}, { thin: true, mark: (u, v) => [u, v, 0] });

export const saddle = (body: Place, top: number, color: Rgb): Solid[] => [
  part(on(body, 0, top - 17, -3), blanket, cloth(color, (u, v) => (Math.min(u, 1 - u, v * 0.6, (1 - v) * 0.6) < 0.055 ? gold : undefined))),
  part(on(body, 0, top + 2, -4), ball(10, 3.6, 13, 0.8), leather),
  part(on(body, 0, top + 6, 9, turn(-20)), ball(6, 5, 2.6, 0.8), metal(gold)),
];

const horseBuild: BeastBuild = { height: 45, length: 46, stance: 9.5, neck: [30, 58] };

export interface HorseLook {
  readonly coat: Rgb;
  readonly dark: Rgb;
  /** Blaze and socks. */
  readonly marks: Rgb;
  readonly blanket: Rgb;
  /** Mane and tail shine by themselves. */
  readonly shines?: boolean;
  /** What grows on its head. */
  readonly crown?: (head: Place, p: BeastPose) => Solid[];
  /** What covers its body. */
  readonly hide?: Pattern;
}
const brown: HorseLook = { coat: hex("#a9633a"), dark: hex("#43282a"), marks: bone, blanket: teal };

export const horse = ({ coat, dark, marks, blanket: dyed, shines, crown, hide }: HorseLook = brown) => (p: BeastPose): Solid[] => {
  const j = beastJoints(p, horseBuild);
  const hair = shines ? glowing(dark) : strands(dark);
  const blaze: Pattern = (side, t, below) => (below < -0.5 && Math.abs(side) < 0.35 ? marks : t > 0.82 ? shade(coat, 0.6) : undefined);
  const mane = [0, 1, 2, 3, 4, 5].map((i) => {
    const [x, y, z] = at(j.head, [0, 16 - i * 7, (i ? -9 : -5) - i * 4.2]);
    const tip: Vec = [x + 11 + wave(p.beat - i * 0.1) * 2, y - 9 + p.flow * 6, z - 8 - p.flow * 12];
    return part(still, horn([[x, y, z], [x + 5, y + 4, z - 4 - p.flow * 5], tip], 6.4, 0.7), hair);
  });
  const tail = trail(at(j.body, [0, 9, -30]), 44, { beat: p.beat, flow: 0.2 + p.flow * 0.45 }, 5);
  const socks = cloth(coat, (_side, t) => (t > 0.66 ? marks : undefined));
  const [body, neck, ...legs] = trunk(j, horseBuild, [11, 15.5, 15, 16.5, 13], 4.8, socks, dark) as [Solid, Solid, ...Solid[]];
  const head = [
    { ...neck, material: cloth(coat, hide) }, ...mane, ...(crown?.(j.head, p) ?? []),
    part(on(j.head, 0, -1, 8, turn(34)), tube([[0, 2, -9], [0, 0, 6], [0, -1, 23]], (t) => 11 - t * 3.4, 0.95, 8, 14), cloth(coat, blaze)),
    ...pair((side) => [
      part(on(j.head, side * 6, 13, -3, turn(-8, side * 20, side * -12)), blade([[0, 0, 12], [-3.4, 3.4, 4], [-3, 3, -2]], 2.4), coat),
      part(on(j.head, side * 8.8, 1, 9), ball(2.2, 3.2, 3), gem(ink)),
    ]),
    part(on(j.head, 0, -7, 17, turn(-56)), ring(10.2, 1.1, 0.95), cinnabar), part(on(j.head, 0, 9, 9, turn(-40)), ball(4, 4, 2), metal(gold)),
  ];
  return [
    { ...body, material: cloth(coat, hide) }, ...legs, ...saddle(j.body, 17.5, dyed), ...ahead(head),
    part(still, tube(tail, (t) => 3 + 6 * Math.sin(t * 2.8), 0.8), hair),
  ];
};

const plank: Pattern = (x, y, z) => {
  const wood = hex("#b27a45");
  const board = Math.floor((y + 60) / 5.4);
  return shade(wood, (y + 60) % 5.4 < 0.8 ? 0.5 : 0.86 + 0.1 * wave(board * 0.37) + 0.06 * wave((z + x + board * 9) / 9 + wave(z / 23)));
};

const rim = tube(Array.from({ length: 17 }, (_, i): Vec => [0, Math.cos((i / 8) * Math.PI) * 15, Math.sin((i / 8) * Math.PI) * 15]), () => 2.9, 1, 32, 8);

const wheel = (place: Place, angle: number): Solid[] => [
  part(place, rim, cloth(umber, (_side, t) => (Math.floor(t * 16) & 3 ? undefined : bronze))), part(place, ball(4.6, 4.6, 4.6, 0.9), metal(gold)),
  ...[0, 45, 90, 135].map((spoke) => part(join(place, turn(angle + spoke)), ball(1.6, 14, 1.6, 0.6), leather)),
];

/** An ox of planks and bronze that goes on wheels. */
function woodenOx(p: BeastPose): Solid[] {
  const body = join(move(0, 38 + p.y, p.z), turn(p.nod * 0.5));
  const head = on(body, 0, 12, 36, turn(p.headNod));
  const lamp = move(...at(head, [0, -17 + wave(p.beat), 22]));
  const wood = cloth(leather, plank);
  return [
    part(body, ball(17, 15, 32, 0.42), wood), ...[-24, 24].map((z) => part(on(body, 0, 0, z), ball(17.6, 15.6, 1.7, 0.42), metal(bronze))),
    ...saddle(body, 15, cinnabar), ...pair((side) => [-21, 21].flatMap((z) => wheel(move(side * 20, 17, z + p.z), p.beat * 135))),
    ...ahead([
      part(on(body, 0, 6, 30, turn(-30)), ball(9, 9, 12, 0.6), wood), part(head, ball(12, 11.5, 14, 0.55), wood),
      part(on(head, 0, -4, 12), ball(9.4, 6.6, 6, 0.6), metal(bronze)),
      ...pair((side) => [
        part(head, horn([[side * 9, 9, -2], [side * 24, 12, 0], [side * 27, 27, 7]], 4.6), cloth(bone, (_side, t) => (t < 0.3 ? bronze : undefined))),
        part(on(head, side * 8, 3.5, 12), ball(3, 3, 2), glowing(jade)),
        part(on(head, side * 16, 4, -4, turn(0, 0, side * -70)), blade([[0, 0, 9], [-3.6, 3.6, 2], [-2, 2, -4]], 2), wood),
      ]),
      part(lamp, ball(5, 6, 5, 0.9), glowing(lantern)), part(on(lamp, 0, 6, 0), ball(3.6, 1.4, 3.6, 0.8), metal(gold)),
    ]),
  ];
}

export function ridden(actions: Readonly<Record<string, Action<BeastPose>>>, build: (p: BeastPose) => Solid[], height: number, grown: number): Figure {
  return Object.fromEntries(Object.entries(figure(actions, build, grown)).map(([name, clip]) => {
    const seat = (t: number): Vec => {
      const { y, z } = actions[name]!.pose(t);
      return at(size(grown), [0, height + y, z - 4]);
    };
    return [name, { ...clip, seat }];
  }));
}

const rolling = beastRun([0, 0, 0, 0], { step: 21, planted: 0.5, lift: 0 }, 1.5);

/** Everything that is built like a horse moves like one. */
export const horses = (look?: HorseLook) => (): Figure =>
  ridden({ stand: beastStand(), run: beastRun([0, 0.14, 0.5, 0.64], { step: 40, planted: 0.36, lift: 17 }, 6) }, horse(look), 66, 1.25);

export const mounts = {
  horse: horses(),
  woodenOx: () => ridden({ stand: beastStand(), run: rolling }, woodenOx, 58, 1.2),
} satisfies Readonly<Record<string, () => Figure>>;
