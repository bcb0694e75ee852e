import { readFileSync } from 'node:fs';
import { isArrowFunction, isCallExpression, isIdentifier, isStringLiteral, type Node } from 'typescript/ast';
import { API, type Checker, type Program, SymbolFlags, type Type, TypeFlags } from 'typescript/sync';

/** What the client's types say of a value. Types are named by their place among all: they may hold each other. */
export interface ValueType {
  /** "GameRecord", or the way to it from one that has a name. */
  name: string;
  fields: Record<string, { isOptional: boolean; mayBeNull: boolean; types: number[] }>;
  /** Of a list's items, or of what stands under any key. */
  entries: number[];
}

interface AnswerTypes {
  types: ValueType[];
  /** By operation: "GET /plays/:playId", or "LIVE Play" for a live connection's first data. */
  answers: Record<string, number[]>;
}

const protocolFile = 'src/api/sockets/SocketProtocol.ts';

/** Asks the compiler, so that nobody has to keep a list. It takes some seconds. */
export function readAnswerTypes(): AnswerTypes {
  const folder = process.cwd();
  const api = new API({ cwd: folder });
  try {
    const { options } = api.parseConfigFile(`${folder}/tsconfig.json`);
    const rootFiles = ['backend/domains.ts', protocolFile].map((file) => `${folder}/${file}`);
    const snapshot = api.createSnapshot({ createPrograms: [{ rootFiles, compilerOptions: options }] });
    const [{ program, checker }] = snapshot.getProjects();
    const reader = new TypeReader(checker);
    const answers = [...routeAnswers(program, checker), ...firstLiveData(program, checker)];
    return {
      answers: Object.fromEntries(
        answers.map(([operation, type]) => [operation, reader.read(type, operation)]),
      ),
      types: reader.types,
    };
  } finally {
    api.close();
  }
}

function routeAnswers(program: Program, checker: Checker): [operation: string, answer: Type][] {
  const routes: { operation: string; answer: Node }[] = [];
  const visit = (node: Node) => {
    if (isCallExpression(node) && isIdentifier(node.expression) && node.expression.text === 'route') {
      const [operation, handler] = node.arguments;
      if (isStringLiteral(operation) && isArrowFunction(handler) && handler.type) {
        routes.push({ operation: operation.text, answer: handler.type });
      }
    }
    node.forEachChild(visit);
  };
  for (const file of program.getSourceFileNames()) {
    const mayHoldRoutes =
      file.startsWith(`${process.cwd()}/backend/`) && /\broute\(/.test(readFileSync(file, 'utf8'));
    if (mayHoldRoutes) program.getSourceFile(file)?.forEachChild(visit);
  }
  const types = checker.getTypeAtLocation(routes.map(({ answer }) => answer));
  return routes.map(({ operation }, index) => [operation, types[index]]);
}

function firstLiveData(program: Program, checker: Checker): [operation: string, data: Type][] {
  const file = program.getSourceFile(`${process.cwd()}/${protocolFile}`);
  const protocol = file && checker.resolveName('SocketProtocol', SymbolFlags.Interface, file);
  if (!protocol) throw new Error(`${protocolFile} has no SocketProtocol`);
  const fieldOf = (type: Type, name: string) => {
    const field = type.getProperty(name);
    return field && checker.getTypeOfSymbol(field);
  };
  return checker
    .getDeclaredTypeOfSymbol(protocol)
    .getProperties()
    .flatMap((socket): [string, Type][] => {
      const pushes = fieldOf(checker.getTypeOfSymbol(socket), 'pushes');
      const data = pushes && fieldOf(pushes, 'InitialData');
      return data ? [[`LIVE ${socket.name}`, data]] : [];
    });
}

const mayBeNull = (type: Type) =>
  (type.isUnionType() ? type.getTypes() : [type]).some(({ flags }) => (flags & TypeFlags.Null) !== 0);

class TypeReader {
  readonly types: ValueType[] = [];
  private readonly places = new Map<number, number>();
  private readonly checker: Checker;

  constructor(checker: Checker) {
    this.checker = checker;
  }

  /** A union's value may be any of several. */
  read(type: Type, path: string): number[] {
    if (type.isUnionType()) return [...new Set(type.getTypes().flatMap((each) => this.read(each, path)))];
    const parts = type.isIntersectionType() ? type.getTypes() : [type];
    // A text with an empty record beside it is one that the editor can complete.
    if (!parts.every((part) => part.isObjectType() || part.isIntersectionType())) return [];
    const known = this.places.get(type.id);
    if (known !== undefined) return [known];
    const name = (type.getAliasSymbol() ?? type.getSymbol())?.name ?? '';
    if (name === 'Promise' && type.isTypeReference()) {
      return this.checker.getTypeArguments(type).flatMap((each) => this.read(each, path));
    }

    const isNamed = /^(?!Partial$|__)./.test(name);
    const added: ValueType = { name: isNamed ? name : path, fields: {}, entries: [] };
    const place = this.types.push(added) - 1;
    // Known from now on, as it may hold itself.
    this.places.set(type.id, place);
    const isList = this.checker.isArrayLikeType(type);
    const entry = isList ? type.getNumberIndexType() : type.getStringIndexType();
    if (entry) added.entries = this.read(entry, path);
    if (!isList) this.readFields(type, added);
    return [place];
  }

  private readFields(type: Type, { name, fields }: ValueType) {
    const symbols = type.getProperties();
    const types = this.checker.getTypeOfSymbol(symbols);
    for (const [index, symbol] of symbols.entries()) {
      fields[symbol.name] = {
        isOptional: (symbol.flags & SymbolFlags.Optional) !== 0,
        mayBeNull: mayBeNull(types[index]),
        types: this.read(types[index], `${name}.${symbol.name}`),
      };
    }
  }
}
