import { useState } from 'react';

/** The values and messages of a form's fields, both by field name. */
export function useForm<Fields extends Record<string, string>>(initialValues: Fields) {
  type Errors = Partial<Record<keyof Fields, string>>;
  const [form, setForm] = useState(initialValues);
  const [errors, setErrors] = useState<Errors>();

  const setValue = <Field extends keyof Fields>(field: Field, value: Fields[Field]) =>
    setForm(latest => ({ ...latest, [field]: value }));
  /** An empty message clears the field's error. */
  const setError = (field: keyof Fields, message: string) =>
    setErrors(latest => ({ ...latest, [field]: message }) as Errors);

  return { form, errors, setValue, setError };
}
