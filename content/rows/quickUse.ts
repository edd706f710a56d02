/*
 * Opens function 900826 with no options besides its number.
 */
import { opens } from "../plan/opens";
import type { Content } from "../table";

export default { ...opens({ 900826: {} }) } satisfies Content;
