interface ButtonPageProps extends ComponentProps<typeof PageContainer> {
  /** The page's main action, which floats over its end. */
  button?: PillButtonProps;
  isButtonAboveKeyboard?: boolean;
}

export function ButtonPage({ button, isButtonAboveKeyboard, contentContainerStyle, ...pageProps }: ButtonPageProps) {
  const [contentStyle, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout({ isAdjustButtonPositionByKeyboard: isButtonAboveKeyboard });
  return (
    <>
      <PageContainer contentContainerStyle={[contentContainerStyle, contentStyle]} {...pageProps} />
      {button && <PillButton variant="primaryBlue" isCompact={false} style={buttonStyle} onLayout={onButtonLayout} {...button} />}
    </>
  );
}
