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
    const { type, oneOf, items, additionalProperties } = schema;
    if (schema.$ref) {
      const resolved = resolve(schema);
      return resolved.properties || resolved.allOf
        ? recordShape(resolved, target(schema))
        : shapeOf(resolved);
    }
    const mark = [type, ...(oneOf ?? []).map((option) => option.type)].flat().includes('null') ? '?' : '';
    if (oneOf) return shapeOf(oneOf.length === 2 && mark ? (oneOf[0] ?? {}) : { type: 'string' }) + mark;
    if (!type)
      return schema.properties || schema.allOf ? recordShape(schema, `${Object.keys(records).length}`) : '?';
    if (items) return `${shapeOf(items)}[]${mark}`;
    if (schema.properties) return recordShape(schema, `${Object.keys(records).length}`) + mark;
    if (typeof additionalProperties === 'object') return `${shapeOf(additionalProperties)}{}${mark}`;
    return mark;
  }

  return { records, shapeOf };
}
