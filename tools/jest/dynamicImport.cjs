/** Tests run as scripts, where `import()` is not to be had: what loads later is required later. */
module.exports = ({ template }) => {
  const requireLater = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(requireLater({ SOURCE: parentPath.node.arguments[0] }));
      },
    },
  };
};
