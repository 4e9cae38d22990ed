/*
 * Lists the samples in one foldable group per topic. A click on a value copies it through the
 * surrounding page's clipboard, and the outcome appears as a toast.
 */
import { latestToast } from '../alerts/index.web';
import { type Sample, useSamples } from './useSandboxList';

/** The panel lies in the page around the phone, and only the page that has the focus may copy. */
const copy = (value: string) =>
  window.parent.navigator.clipboard?.writeText(value).then(
    () => latestToast.set({ message: 'Copied' }),
    () => latestToast.set({ message: 'The browser does not allow copying.' }),
  );

function SampleRow({ label, value }: Sample) {
  return (
    <p className="sim-row">
      {label}
      <button type="button" className="sim-sample" title="Copy" onClick={() => copy(value)}>
        {value}
      </button>
    </p>
  );
}

export function SampleList() {
  const samples = useSamples();
  // Samples of the topics B, A and B give the two groups A and B.
  const topics = [...new Set(samples.map(({ topic }) => topic))].sort();
  // The name shared by these elements makes the browser close one topic when another opens.
  return topics.map((topic) => (
    <details key={topic} name="samples" className="sim-topic">
      <summary>{topic}</summary>
      {samples.map((sample, index) => sample.topic === topic && <SampleRow key={index} {...sample} />)}
    </details>
  ));
}
