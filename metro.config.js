const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The browser's database engine.
config.resolver.assetExts.push('wasm');
// The log of page views names tab modules by their class.
config.transformer.minifierConfig.keep_classnames = true;

module.exports = config;
