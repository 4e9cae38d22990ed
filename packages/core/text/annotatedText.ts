/** Marks the first occurrence of a part as "[[annotation]:[part]]". Annotations do not nest. */
export const annotate = (text: string, annotation: string, part?: string) =>
  part ? text.replace(part, () => `[[${annotation}]:[${part}]]`) : text;

export function tokenizedText(text: string): { content: string; annotation?: string }[] {
  return text
    .split(/\[\[|\]\]/)
    .map((piece) => {
      const [head = '', content] = piece.split(']:[');
      return content === undefined ? { content: head } : { content, annotation: head };
    })
    .filter(({ content }) => content !== '');
}
