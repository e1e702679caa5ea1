module.exports = {
  process: (_source, path) => ({
    code: `module.exports = ${JSON.stringify(path.split('/').pop())};`,
  }),
};
