/** For the box around a grid of buttons: arrow keys move the focus by cell and by row. */
export function walkByArrows(columns: number) {
  const steps: Record<string, number> = {
    ArrowLeft: -1,
    ArrowRight: 1,
    ArrowUp: -columns,
    ArrowDown: columns,
  };
  return {
    onKeyDown: (event: KeyboardEvent) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      const grid = event.currentTarget as HTMLElement;
      const cells = [...grid.querySelectorAll<HTMLElement>('[role=button]')];
      const current = cells.indexOf(document.activeElement as HTMLElement);
      if (current >= 0) cells[current + step]?.focus();
    },
  };
}
