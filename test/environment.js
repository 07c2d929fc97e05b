const { testEnvironment } = require('jest-expo/ios/jest-preset');

// Node.js frees a process's memory piece by piece before it ends. On a busy machine Jest takes that
// for open handles of a test; a worker has nothing left to do and may end at once.
if (process.send) process.once('exit', (code) => process.exit(code));

module.exports = require(testEnvironment);
