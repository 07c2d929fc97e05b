const { readFileSync } = require('node:fs');

// A folder's index.ts only names what others may use of it. Whoever uses one thing needn't have all
// of them in the same script: in production builds for browsers, `import { a } from '@/services/b'`
// asks for '@/services/b?a', which leads to the file that holds it.

/** The Babel plugin that asks for each name by itself. */
const askByName = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (!source.value.startsWith('@/') || source.value.includes('?') || importKind === 'type')
        return;
      if (specifiers.length === 0 || !specifiers.every((one) => types.isImportSpecifier(one)))
        return;
      const nameOf = ({ imported }) => imported.name ?? imported.value;
      path.replaceWithMultiple(
        specifiers.map((one) =>
          types.importDeclaration([one], types.stringLiteral(`${source.value}?${nameOf(one)}`)),
        ),
      );
    },
  },
});

/** Metro's answer to such a request: the file that the index takes the name from, else the index. */
function resolveByName(context, request, platform) {
  const [path, name] = request.split('?');
  const resolution = context.resolveRequest(context, path, platform);
  const { filePath } = resolution;
  if (!/[/\\]index\.tsx?$/.test(filePath)) return resolution;

  const fromIndex = { ...context, originModulePath: filePath };
  const follow = (source) => resolveByName(fromIndex, `${source}?${name}`, platform);
  const text = readFileSync(filePath, 'utf8');
  for (const [, names, source] of text.matchAll(/^export \{([^}]*)\} from '(.+)';$/gm)) {
    if (listed(names).includes(name)) return follow(source);
  }
  for (const [, source] of text.matchAll(/^export \* from '(.+)';$/gm)) {
    const found = follow(source);
    if (declares(readFileSync(found.filePath, 'utf8'), name)) return found;
  }
  return resolution;
}

/** What is renamed on its way through the index is only there under its new name. */
const listed = (names) => names.split(',').map((name) => name.trim());

const declares = (text, name) =>
  new RegExp(`^export (async )?(const|let|function\\*?|class|enum) ${name}\\b`, 'm').test(text);

module.exports = { askByName, resolveByName };
