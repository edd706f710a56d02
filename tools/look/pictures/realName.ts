/*
 * Ties the real-name background to the drawing that paints it.
 */
import type { Drawings } from "../ui/drawing";
import { realNameOffer } from "../ui/realName";

export default {
  "real_name/image_smrz_bg": realNameOffer,
} satisfies Drawings;
