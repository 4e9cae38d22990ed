type Axis = 'x' | 'y';

const DRAG_THRESHOLD = 8;

function scrollsAlong(element: Element, axis: Axis) {
  const { overflowX, overflowY } = getComputedStyle(element);
  return axis === 'x'
    ? /auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth
    : /auto|scroll/.test(overflowY) && element.scrollHeight > element.clientHeight;
}

export function scrollerAround(element: Element | null, axis: Axis): HTMLElement | undefined {
  if (!element) return undefined;
  return element instanceof HTMLElement && scrollsAlong(element, axis)
    ? element
    : scrollerAround(element.parentElement, axis);
}

/** A drag must not end in a press on whatever lies under the pointer. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation();
  document.addEventListener('click', swallow, { capture: true });
  setTimeout(() => document.removeEventListener('click', swallow, { capture: true }));
}

function followDrag(start: MouseEvent, target: Element) {
  let drag: { scroller: HTMLElement; axis: Axis; from: number } | undefined;

  function onMove({ clientX, clientY }: MouseEvent) {
    const moved = { x: clientX - start.clientX, y: clientY - start.clientY };
    if (!drag) {
      const axis = Math.abs(moved.x) > Math.abs(moved.y) ? 'x' : 'y';
      if (Math.abs(moved[axis]) < DRAG_THRESHOLD) return;
      const scroller = scrollerAround(target, axis);
      if (!scroller) return document.removeEventListener('mousemove', onMove);
      drag = { scroller, axis, from: axis === 'x' ? scroller.scrollLeft : scroller.scrollTop };
      scroller.style.scrollSnapType = 'none';
      // So does a browser for a finger that scrolls: no other gesture goes on with it.
      target.dispatchEvent(new PointerEvent('pointercancel', { bubbles: true }));
    }
    drag.scroller[drag.axis === 'x' ? 'scrollLeft' : 'scrollTop'] = drag.from - moved[drag.axis];
  }

  function onRelease() {
    document.removeEventListener('mousemove', onMove);
    if (!drag) return;
    drag.scroller.style.scrollSnapType = '';
    swallowClick();
  }

  document.addEventListener('mousemove', onMove);
  document.addEventListener('mouseup', onRelease, { once: true, capture: true });
}

/** Lets a mouse drag scroll views, as a finger would. Views that take the whole gesture are left alone. */
export function installDragScrolling() {
  document.addEventListener('dragstart', (event) => event.preventDefault());
  document.addEventListener('mousedown', (event) => {
    const { target, button } = event;
    if (button !== 0 || !(target instanceof Element)) return;
    if (!target.closest('input, textarea, [data-no-drag-scroll]')) followDrag(event, target);
  });
}
