import type { Feature } from "../core/Feature";
import { featureFacts } from "../player/roleFacts";

const isOver = (): boolean => featureFacts.firstPayState() === 0;

export default {
  entries: { 240: { isOver }, 24010: { isOver }, 24020: { isOver }, 24030: { isOver } },
} satisfies Feature;
