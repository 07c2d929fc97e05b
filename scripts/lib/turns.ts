import { availableParallelism } from 'node:os';

const cores = availableParallelism();
let free = cores;
const waiting: { load: number; begin: () => void }[] = [];

/** Runs the work once the wanted number of cores is free. Work that has waited longer runs first. */
export async function inTurn<Result>(wanted: number, work: () => Promise<Result>): Promise<Result> {
  const load = Math.min(wanted, cores);
  await new Promise<void>((begin) => {
    waiting.push({ load, begin });
    beginWaiting();
  });
  try {
    return await work();
  } finally {
    free += load;
    beginWaiting();
  }
}

function beginWaiting(): void {
  for (let [next] = waiting; next && next.load <= free; [next] = waiting) {
    waiting.shift();
    free -= next.load;
    next.begin();
  }
}
