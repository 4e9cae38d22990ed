/**
 * On a phone, a button beside a text input leaves it focused. A browser would move the focus at once, and a
 * clear button that shows only while editing would be gone before the click ends.
 */
export function keepFocusBesideInputs() {
  document.addEventListener('mousedown', (event) => {
    const input = document.activeElement;
    const button = event.target instanceof Element ? event.target.closest('[role="button"]') : null;
    if (input?.matches('input, textarea') && input.parentElement?.contains(button)) event.preventDefault();
  });
}
