/** Shows administrators the problem's id and opens its edit page. */
export function AdminHelper() {
  return null;
}
