/** What is drawn for the folders of "resources/charactor/". */
export interface Character {
  readonly kind: "explorer" | "monster" | "npc" | "mount" | "thing" | "light";
  readonly name: string;
  /** Only this part of the figure. */
  readonly layer?: "body" | "weapon" | "wings" | "front";
  readonly weapon?: "sword" | "staff";
}

/** The files of a folder, and which movement of the figure each shows. */
export const movements: Readonly<Record<Character["kind"], Readonly<Record<string, string>>>> = {
  explorer: {
    std: "stand",
    show1: "stand",
    run: "run",
    die: "die",
    skill1: "strike1",
    skill2: "strike2",
    skill3: "strike3",
    skill4: "strike1",
    skill5: "strike2",
    jumpup1: "sit",
    riderun: "sit",
  },
  monster: { std: "stand", show1: "stand", run: "run", die: "die", skill1: "strike" },
  npc: { std: "stand", show1: "stand" },
  mount: { std: "stand", show1: "stand", run: "run" },
  thing: { std: "stand", show1: "stand" },
  light: { std: "stand", show1: "stand" },
};

const explorer = (name: "male" | "female", more: Partial<Character> = {}): Character => ({
  kind: "explorer",
  name,
  layer: "body",
  ...more,
});
const monster = (name: string): Character => ({ kind: "monster", name });
const npc = (name: string): Character => ({ kind: "npc", name });

export const characters: Readonly<Record<string, Character>> = {
  "role/1": explorer("male"),
  "role/2": explorer("female"),
  "weapon/101": explorer("male", { layer: "weapon", weapon: "sword" }),
  "weapon/102": explorer("female", { layer: "weapon", weapon: "sword" }),
  "weapon/103": explorer("male", { layer: "weapon", weapon: "staff" }),
  "weapon/104": explorer("female", { layer: "weapon", weapon: "staff" }),
  "bag/201": explorer("male", { layer: "wings" }),
  "bag/202": explorer("female", { layer: "wings" }),
  "vehicle/301": { kind: "mount", name: "horse", layer: "front" },
  "vehicle_back/301": { kind: "mount", name: "horse" },
  "vehicle/302": { kind: "mount", name: "woodenOx", layer: "front" },
  "vehicle_back/302": { kind: "mount", name: "woodenOx" },
  "monster/3001": monster("tombRat"),
  "monster/3002": monster("snake"),
  "monster/3003": monster("bandit"),
  "monster/3004": monster("terracottaSoldier"),
  "monster/3005": monster("jadeScarab"),
  "monster/3006": monster("lanternGhost"),
  "monster/3007": monster("bronzePuppet"),
  "monster/3008": monster("stoneLion"),
  "monster/3101": monster("tombGuardian"),
  "monster/3102": monster("bronzeGeneral"),
  "partner/4001": npc("merchant"),
  "partner/4002": npc("scholar"),
  "partner/4003": npc("gateKeeper"),
  "partner/4011": { kind: "thing", name: "jar" },
  "partner/4012": { kind: "light", name: "portal" },
};

/** From back to front; the mount's halves lie around its rider. */
const ORDER = "5,1,3,2,4";
export const drawingOrders = [0, 1].flatMap((mount_id) =>
  [1, 2].map((career) => ({
    mount_id,
    career,
    sort8: ORDER,
    sort9: ORDER,
    sort6: ORDER,
    sort3: ORDER,
    sort2: ORDER,
  })),
);
