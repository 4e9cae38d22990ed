/**
 * Names the inbox list, its category buttons and the message screen, whose back-side header button
 * has its own prefix.
 */
export const inboxPage = {
  headerLeftButtonTestID: 'inboxPage_headerLeftButton_button',
  headerRightButtonTestID: 'inboxPage_headerRightButton_button',
  inboxList: {
    // Numbers and strings give the same result: 7 and '7' both end in _7.
    getInboxItem: (id: string | number) => `inboxPage_inboxItem_${id}`,
  },
  pageView: 'inboxPage_pageView',
  categorySelector: 'inboxPage_categorySelector',
  getCategoryButton: (category: string) => `inboxPage_categoryButton_${category}`,
  inboxMessageScreen: {
    headerLeftButtonTestID: 'inboxMessageScreen_headerLeftButton_button',
  },
};
