/**
 * As Metro chooses: the entry that a package has for phones, which is often its source, of which the view's types are
 * made; and the files that it names for browsers, in place of those that need Node.
 */
const choices = { mainFields: ['react-native', 'main'], aliasFields: ['browser'] };

module.exports = (path, options) => options.defaultResolver(path, { ...options, ...choices });
