export interface TFilterOption {
  /** The id "all" stands for its whole group, and excludes the group's other options. */
  id: string;
  label: string;
}

export interface TFilterGroup {
  id: string;
  title: string;
  isMulti: boolean;
  options: TFilterOption[];
}

/** For each group, the ids of its selected options in the order in which they were selected. */
export type GroupSelection = string[][];

const WHOLE_GROUP = 'all';

export function toggleGroupOption({ isMulti }: TFilterGroup, selected: string[], id: string) {
  if (id === WHOLE_GROUP) return [WHOLE_GROUP];
  const others = selected.filter((other) => other !== id && other !== WHOLE_GROUP);
  if (selected.includes(id)) return others;
  return isMulti ? [...others, id] : [id];
}

export const labelsOfSelected = ({ options }: TFilterGroup, selected: string[]) =>
  selected.flatMap((id) => options.find((option) => option.id === id)?.label ?? []).join(', ');
