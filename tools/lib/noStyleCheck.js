/** Does nothing, in place of a library's check that deletes animations (`metro.config.js`). */
exports.validate = () => {};
