/** The tab that an arrow key leads to from the given one. At either end there is none. */
export function tabByKey<Tab extends { readonly id: string }>(
  tabs: readonly Tab[],
  id: string,
  key: string,
): Tab | undefined {
  const step = { ArrowRight: 1, ArrowLeft: -1 }[key]
  return step ? tabs[tabs.findIndex((tab) => tab.id === id) + step] : undefined
}
