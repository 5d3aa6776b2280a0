const terser = require('terser');

/** Gives the code of a file in as few letters as it can be written with. */
module.exports.shrink = async source =>
  (await terser.minify(source, { compress: { reduce_funcs: false }, format: { wrap_iife: true } })).code;
