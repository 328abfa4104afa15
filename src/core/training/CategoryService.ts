import { Category } from '#/core/content/Category';
import { CategoryApi } from './CategoryApi';

export const CategoryService = new (class CategoryService {
  async loadCategories(params: object = {}, tenant = ''): Promise<Category[]> {
    const { data } = await CategoryApi.list(params, tenant);
    return data.map(record => new Category(record));
  }
})();
