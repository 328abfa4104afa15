/** Takes the place of a library's check in the bundle (`metro.config.js`). */
exports.validate = () => {};
