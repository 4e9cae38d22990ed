/*
 * Builds the frame that serves as a web view and posts forms into it. The random name ties the two
 * together: the form finds its frame by that name, so the frame has to be in the document first.
 */
import type { WebViewProps, WebViewSource } from './types';

export function createFrameElement({ label }: WebViewProps) {
  const frame = document.createElement('iframe');
  frame.name = `web-view-${Math.random()}`;
  frame.title = label;
  frame.style.cssText = 'flex: 1; min-width: 0; border: 0; background: white';
  // Without "allow-top-navigation", so that no page can replace the app.
  frame.sandbox.add('allow-scripts', 'allow-same-origin', 'allow-forms', 'allow-modals');
  return frame;
}

export function postForm(frame: HTMLIFrameElement, { uri, body = '' }: WebViewSource) {
  const form = Object.assign(document.createElement('form'), {
    method: 'post',
    action: uri,
    target: frame.name,
    hidden: true,
  });
  for (const pair of body.split('&').filter(Boolean)) {
    // Only the first equals sign separates, so "key=a=b" gives the value "a=b".
    const [name, ...value] = pair.split('=');
    form.append(Object.assign(document.createElement('input'), { name, value: value.join('=') }));
  }
  // A browser does not submit a form that is outside the document.
  document.body.append(form);
  form.submit();
  form.remove();
}
