interface Schema {
  $ref?: string;
  type?: string | string[];
  oneOf?: Schema[];
  allOf?: Schema[];
  items?: Schema;
  required?: string[];
  properties?: Record<string, Schema>;
  additionalProperties?: Schema | boolean;
  default?: unknown;
}

export type Schemas = Record<string, Schema>;

/**
 * Boils schemas down to what `mendAs` needs to know of them, in its notation. A record is a map from its fields to
 * their rules. Fields that may hold anything are left out.
 */
export function createShapes(schemas: Schemas) {
  const records: Record<string, Record<string, string>> = {};

  const target = ({ $ref = '' }: Schema) => $ref.replace(/.*\//, '');
  const resolve = (schema: Schema) => schemas[target(schema)] ?? schema;
  const isRecord = ({ properties, allOf }: Schema) => Boolean(properties || allOf);

  function ruleOf(property: Schema, isRequired: boolean) {
    const shape = shapeOf(property);
    if (!isRequired) return shape;
    // OpenAPI's `default` is what an absent field stands for. A list or a map needs none, since it can be empty.
    if (typeof property.default === 'string') return `="${property.default}"`;
    return /(\[\]|\{\})$/.test(shape) || 'default' in property ? `=${shape}` : `!${shape}`;
  }

  function recordShape(schema: Schema, name: string) {
    if (records[name]) return name;
    const rules: Record<string, string> = {};
    records[name] = rules;
    const parts = (schema.allOf ?? [schema]).map(resolve);
    const required = parts.flatMap((part) => part.required ?? []);
    for (const [key, property] of parts.flatMap((part) => Object.entries(part.properties ?? {}))) {
      const rule = ruleOf(property, required.includes(key));
      if (rule !== '?') rules[key] = rule;
    }
    return name;
  }

  /** The notation is explained at `mendAs`. */
  function shapeOf(schema: Schema): string {
    const { $ref, type, oneOf, items, additionalProperties } = schema;
    if ($ref) {
      const resolved = resolve(schema);
      return isRecord(resolved) ? recordShape(resolved, target(schema)) : shapeOf(resolved);
    }
    const mark = [type, ...(oneOf ?? []).map((option) => option.type)].flat().includes('null') ? '?' : '';
    if (oneOf) return shapeOf(oneOf.length === 2 && mark ? (oneOf[0] ?? {}) : { type: 'string' }) + mark;
    if (items) return `${shapeOf(items)}[]${mark}`;
    if (isRecord(schema)) return recordShape(schema, `${Object.keys(records).length}`) + mark;
    if (!type) return '?';
    return typeof additionalProperties === 'object' ? `${shapeOf(additionalProperties)}{}${mark}` : mark;
  }

  return { records, shapeOf };
}
