import { MapGrid } from "../../game/map/MapUtils";

/** The map behind the bronze gate; that of the world stays as it is meanwhile. */
export const QtmMapUtils = new MapGrid();
