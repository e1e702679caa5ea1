export const watchlist = {
  addSymbol: 'Add a symbol',
  sort: { name: 'Sort by', custom: 'My own order', az: 'Symbol, A to Z', za: 'Symbol, Z to A' },
  noSymbols: { title: 'No symbols yet', description: 'Add the symbols that you want to follow.' },
  wizzard: {
    titleCreate: 'Create a watchlist',
    titleEdit: 'Edit watchlist',
    delete: 'Delete',
    manual: {
      hint: 'Name your watchlist and add the symbols that you want to follow.',
      inputName: 'Name',
      /** Its number counts up, so that no two are called the same. */
      defaultName: 'Watchlist {{index}}',
      inputError: 'Choose a name of letters and numbers.',
      duplicate: 'You already have a watchlist with this name.',
    },
    confirmDelete: {
      title: 'Delete this watchlist?',
      bodyStart: 'You’re about to delete ',
      bodyEnd: '. You can’t undo this.',
    },
    notSaved: 'Your watchlist wasn’t saved. Please try again.',
    notDeleted: 'Your watchlist wasn’t deleted. Please try again.',
    confirmDismiss: {
      title: 'Leave without saving?',
      body: 'The changes to your watchlist will be lost.',
    },
  },
};
