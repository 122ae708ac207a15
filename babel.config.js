/** Jest can't load a module by a dynamic import, as the route table names the screens. */
const importsAsRequires = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const load = template.expression.ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`;
      parentPath.replaceWith(load);
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [importsAsRequires] } } };
};
