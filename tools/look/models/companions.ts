import { companion } from "../ui/companions";
import { half } from "../ui/figures";
import { pack } from "../world/atlas";
import { partners, pets } from "../world/companions";
import type { Model, Models } from "../world/models";
import { draw } from "../world/paint";

const [WIDTH, HEIGHT] = [450, 540];

/** Windows show companions as they are painted, standing on their place. */
const painted = (look: string): Model => ({
  atlas: () => {
    const picture = draw(WIDTH, HEIGHT, (pen) => half(pen, WIDTH, HEIGHT, companion(look)));
    return pack([{ picture, x: -WIDTH / 2, y: -HEIGHT }], { perSecond: 1, loop: true });
  },
});

export default {
  "companion/thief": painted("thief"),
  "companion/general": painted("general"),
  "companion/digger": painted("digger"),
  "companion/jadePrincess": painted("jadePrincess"),
  "companion/healer": painted("healer"),
  "companion/seer": painted("seer"),
  "companion/fox": painted("fox"),
  "companion/wolf": painted("wolf"),
  "companion/pangolin": painted("pangolin"),
  "companion/tortoise": painted("tortoise"),
  "companion/owl": painted("owl"),
  "companion/deer": painted("deer"),
  "fellow/thief": { figure: partners.thief },
  "fellow/general": { figure: partners.general },
  "fellow/digger": { figure: partners.digger },
  "fellow/jadePrincess": { figure: partners.jadePrincess },
  "fellow/healer": { figure: partners.healer },
  "fellow/seer": { figure: partners.seer },
  "pet/fox": { figure: pets.fox },
  "pet/wolf": { figure: pets.wolf },
  "pet/pangolin": { figure: pets.pangolin },
  "pet/tortoise": { figure: pets.tortoise },
  "pet/owl": { figure: pets.owl },
  "pet/deer": { figure: pets.deer },
} satisfies Models;
