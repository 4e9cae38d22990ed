/**
 * Collects ten samples one after another and judges a figure by its median alone. The 90th
 * percentile is only printed, and a missed target fails no test.
 */
export const RUNS = 10;

export async function repeat(measure: (run: number) => number | Promise<number>) {
  const samples: number[] = [];
  for (let run = 0; run < RUNS; run++) samples.push(await measure(run));
  return samples;
}

/**
 * Nearest rank: of ten samples, 0.5 takes the fifth smallest and 0.9 the ninth. No samples give
 * NaN.
 */
export const percentile = (samples: number[], share: number) =>
  samples.toSorted((a, b) => a - b)[Math.ceil(samples.length * share) - 1] ?? Number.NaN;

export function report(figure: string, samples: number[], target: number) {
  const [median, slow] = [percentile(samples, 0.5), percentile(samples, 0.9)];
  const verdict = median <= target ? 'holds' : 'MISSED';
  process.stdout.write(
    `\n${figure}: median ${median.toFixed(2)}, 90th percentile ${slow.toFixed(2)}; at most ${target}: ${verdict}\n`,
  );
}
