import type { Feature } from "../core/Feature";
import { wenjuanFacts } from "./facts";

export default {
  entries: {
    77000: { isOver: () => !wenjuanFacts.hasWenjuan(), isNew: () => true },
  },
} satisfies Feature;
