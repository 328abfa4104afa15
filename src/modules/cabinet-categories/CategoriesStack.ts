export const CategoriesStack = { List: 'List', Category: 'Category' } as const;

export type CategoriesStackParams = { List: undefined; Category: { id: number } };
