// Loads the sport constants afresh under mocked shared values, since the duplicate check throws
// during loading, then again with the real ones.
test('two cohorts with the same visibility bit are caught at start-up', () => {
  jest.doMock('./SharedConstants', () => ({
    ...jest.requireActual('./SharedConstants'),
    FullVisibilityValue: 2,
  }));
  jest.isolateModules(() => {
    expect(() => require('./SportConstants')).toThrow('Sport NCAAM has duplicate visibility values');
  });
  jest.dontMock('./SharedConstants');
  jest.isolateModules(() => {
    expect(() => require('./SportConstants')).not.toThrow();
  });
});
