// Each load runs in its own module registry, because a cached copy would skip the duplicate check,
// which throws while the module loads.
test('two cohorts with the same visibility bit are caught at start-up', () => {
  jest.doMock('@/constants/SharedConstants', () => ({
    ...jest.requireActual('@/constants/SharedConstants'),
    FullVisibilityValue: 2,
  }));
  jest.isolateModules(() => {
    expect(() => require('./SportConstants')).toThrow('Sport NCAAM has duplicate visibility values');
  });
  jest.dontMock('@/constants/SharedConstants');
  jest.isolateModules(() => {
    expect(() => require('./SportConstants')).not.toThrow();
  });
});
