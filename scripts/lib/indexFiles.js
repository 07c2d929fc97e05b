const { readFileSync } = require('node:fs');

// Keeps the scripts for browsers small. An import from a folder's index.ts would load all files of the
// folder. So in production builds `import { a } from '@/services/b'` becomes an import from
// '@/services/b?a', which loads only the file that contains `a`.

/** A Babel plugin that gives each imported name its own import. */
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

/** Finds the file that contains the name. If the file can't be found, gives index.ts. */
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

/** The exported names of a list. A renamed export (`a as b`) never matches, so it comes from index.ts. */
const listed = (names) => names.split(',').map((name) => name.trim());

const declares = (text, name) =>
  new RegExp(`^export (async )?(const|let|function\\*?|class|enum) ${name}\\b`, 'm').test(text);

module.exports = { askByName, resolveByName };
