/** A square of the map. `x` and `y` are its upper left corner in a picture of the world at this zoom. */
type Square = { x: number; y: number; size: number; zoom: number };

const colour = { land: '#f1f2ee', street: '#ffffff', park: '#deebd9', water: '#d0e3eb' };

/** The distance between two streets, in pixels at the zoom `FULL`. */
const BLOCK = 44;
const FULL = 15;
/** Every fourth street is an avenue, every fourth avenue a main road, and so on. */
const STEP = 4;

/**
 * Draws an invented town with slightly bent streets, parks and a river. The drawing depends only on
 * the place in the world, so that neighbouring squares fit together at every zoom.
 */
export function drawGround(canvas: CanvasRenderingContext2D, { x, y, size, zoom }: Square): void {
  const scale = 2 ** (zoom - FULL);
  const area = { left: x / scale, top: y / scale, side: size / scale };
  canvas.fillStyle = colour.land;
  canvas.fillRect(0, 0, size, size);
  canvas.save();
  canvas.scale(scale, scale);
  canvas.translate(-area.left, -area.top);
  canvas.lineCap = 'round';
  canvas.lineJoin = 'round';

  const smallest = Math.max(0, Math.ceil(Math.log(18 / (BLOCK * scale)) / Math.log(STEP)));
  for (let rank = 1; rank < 9; rank += 1) {
    const gap = BLOCK * STEP ** rank * scale;
    if (gap > 16 && gap < 1500) drawParks(canvas, area, rank);
    if (gap > 200 && gap < 20_000 && rank > 2) drawWater(canvas, area, rank);
  }
  for (let rank = smallest; rank < smallest + 4; rank += 1) {
    const width = Math.min(3 + 3.5 * (rank - smallest), 10) / scale;
    canvas.strokeStyle = colour.street;
    canvas.lineWidth = rank === 0 ? Math.max(width, 5) : width;
    drawStreets(canvas, area, rank);
  }
  canvas.restore();
}

type Area = { left: number; top: number; side: number };

function drawStreets(canvas: CanvasRenderingContext2D, area: Area, rank: number): void {
  const gap = BLOCK * STEP ** rank;
  for (const isUpright of [true, false]) {
    for (const [line, from, to] of cellsIn(area, gap, isUpright)) {
      // This street belongs to a wider kind, which is drawn later.
      if (line % STEP === 0) continue;
      for (let cell = from; cell < to; cell += 1) {
        // Leaves out some pieces of streets, so that the blocks differ in length.
        if (chance(line, cell, rank * 2 + Number(isUpright)) < 0.16) continue;
        stroke(canvas, line * gap, cell * gap, (cell + 1) * gap, isUpright);
      }
    }
  }
}

function drawParks(canvas: CanvasRenderingContext2D, area: Area, rank: number): void {
  const gap = BLOCK * STEP ** rank;
  canvas.fillStyle = colour.park;
  for (const [column, from, to] of cellsIn(area, gap, true)) {
    for (let row = from; row < to; row += 1) {
      if (chance(column, row, rank + 50) > 0.05) continue;
      canvas.beginPath();
      for (const [across, down] of corners) {
        const [left, top] = bend((column + across) * gap, (row + down) * gap);
        canvas.lineTo(left, top);
      }
      canvas.fill();
    }
  }
}

function drawWater(canvas: CanvasRenderingContext2D, area: Area, rank: number): void {
  const gap = BLOCK * STEP ** rank;
  canvas.strokeStyle = colour.water;
  canvas.lineWidth = gap / 18;
  for (const [line, from, to] of cellsIn(area, gap, false)) {
    if (line % 3 !== 0) continue;
    stroke(canvas, (line + 0.4) * gap, from * gap, to * gap, false, gap / 5);
  }
}

const corners = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
] as const;

/** The streets that may cross the area, each with the cells along it. */
function cellsIn({ left, top, side }: Area, gap: number, isUpright: boolean) {
  const [across, along] = isUpright ? [left, top] : [top, left];
  const first = Math.floor((across - BEND) / gap) - 1;
  const last = Math.ceil((across + side + BEND) / gap) + 1;
  const from = Math.floor((along - BEND) / gap) - 1;
  const to = Math.ceil((along + side + BEND) / gap) + 1;
  return Array.from({ length: last - first + 1 }, (_, index) => [first + index, from, to] as const);
}

function stroke(
  canvas: CanvasRenderingContext2D,
  at: number,
  from: number,
  to: number,
  isUpright: boolean,
  wave = 0,
): void {
  const steps = Math.max(1, Math.min(24, Math.ceil((to - from) / BLOCK)));
  canvas.beginPath();
  for (let step = 0; step <= steps; step += 1) {
    const along = from + ((to - from) * step) / steps;
    const across = at + wave * Math.sin(along / (wave * 4 || 1));
    const [x, y] = isUpright ? bend(across, along) : bend(along, across);
    canvas.lineTo(x, y);
  }
  canvas.stroke();
}

const BEND = 120;

/** Moves a point of the regular grid to its place in the bent town. */
function bend(x: number, y: number): [number, number] {
  return [
    x + BEND * (0.6 * Math.sin(y / 900 + x / 2300) + 0.4 * Math.sin(y / 370)),
    y + BEND * (0.6 * Math.sin(x / 1100 - y / 2700) + 0.4 * Math.sin(x / 430)),
  ];
}

/** A number from 0 to 1 that looks random but is always the same for the same place. */
function chance(x: number, y: number, kind: number): number {
  const mixed = Math.sin(x * 127.1 + y * 311.7 + kind * 74.7) * 43758.5453;
  return mixed - Math.floor(mixed);
}
