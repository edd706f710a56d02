/** The little that the measurement uses. */
declare module "pathfinding" {
  class Grid {
    constructor(walls: readonly (readonly number[])[]);
    clone(): Grid;
  }
  class AStarFinder {
    constructor(options: {
      readonly diagonalMovement: number;
      readonly heuristic: (dx: number, dy: number) => number;
    });
    /** From the start to the end, both included. */
    findPath(startX: number, startY: number, endX: number, endY: number, grid: Grid): [x: number, y: number][];
  }
  const library: {
    readonly Grid: typeof Grid;
    readonly AStarFinder: typeof AStarFinder;
    readonly DiagonalMovement: { readonly Always: number };
    readonly Heuristic: { readonly manhattan: (dx: number, dy: number) => number };
  };
  export default library;
}
