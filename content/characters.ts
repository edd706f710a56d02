type Movements = Readonly<Record<string, string>>;

const standing: Movements = { std: "stand", show1: "stand" };
const riding: Movements = { ...standing, run: "run" };
const fighting: Movements = { ...riding, die: "die", skill1: "strike" };
const exploring: Movements = {
  ...riding,
  die: "die",
  skill1: "strike1",
  skill2: "strike2",
  skill3: "strike3",
  skill4: "strike1",
  skill5: "strike2",
  jumpup1: "sit",
  riderun: "sit",
};

const movements: Readonly<Record<string, Movements>> = {
  role: exploring,
  weapon: exploring,
  bag: exploring,
  dragon: exploring,
  vehicle: riding,
  vehicle_back: riding,
  monster: fighting,
  pet: fighting,
  spirit: riding,
  animal: riding,
  // Who turns into one strikes in three ways.
  psychic: { ...fighting, show1: "show", skill2: "strike", skill3: "strike" },
  partner: standing,
  fellow: fighting,
  skyeye: riding,
  tattoo: standing,
  skin: { show1: "stand" },
  companion: { show1: "stand" },
};

/** What differs from others of its kind. */
const own: Readonly<Record<string, Movements>> = {
  // The coffin that a boss leaves comes up from the ground, and opens.
  "partner/3010001": { std: "stand", run: "rise", skill3: "open" },
};

/** The files of a model's folder such as "monster/3001", and which movement of the figure each shows. */
export const movementsOf = (model: string): Movements => own[model] ?? movements[model.split("/")[0] ?? ""] ?? standing;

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
