import { logError } from '@tarvo/core/logging/crashLog';
import { convertSpecialCharacters, removeHTMLTags } from '@tarvo/core/text/markup';
import { Component, type PropsWithChildren } from 'react';
import { Typography } from '../atoms/Typography';

interface ContentGuardProps extends PropsWithChildren {
  /** Shown without its tags in the place of content that cannot be drawn. A new text is tried afresh. */
  text?: string | null;
}

interface ContentGuardState {
  text: ContentGuardProps['text'];
  hasFailed: boolean;
}

/** Content comes from outside, and is stored: one bad piece would otherwise break its screen at every opening. */
export class ContentGuard extends Component<ContentGuardProps, ContentGuardState> {
  override state: ContentGuardState = { text: this.props.text, hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ text }: ContentGuardProps, state: ContentGuardState) =>
    text === state.text ? null : { text, hasFailed: false };

  override componentDidCatch(error: unknown) {
    logError(error);
  }

  override render() {
    const { text, children } = this.props;
    if (!this.state.hasFailed) return children;
    return text ? <Typography>{convertSpecialCharacters(removeHTMLTags(text))}</Typography> : null;
  }
}
