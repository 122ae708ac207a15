/**
 * Runs in the page: the numbers in sight that can't be read whole, because a line ends inside them or
 * something cuts them off. What can be scrolled to is not cut.
 */
export function cutFigures(root: Element): string[] {
  const clips = (element: Element) => {
    const { overflowX, overflowY } = getComputedStyle(element);
    return { x: /hidden|clip/.test(overflowX), y: /hidden|clip/.test(overflowY), ends: /auto|scroll/.test(overflowX + overflowY) };
  };
  const isCutOff = (box: DOMRect, from: Element): boolean => {
    for (let element: Element | null = from; element && root.contains(element); element = element.parentElement) {
      const { x, y, ends } = clips(element);
      const edge = element.getBoundingClientRect();
      const isAway = box.left >= edge.right || box.right <= edge.left || box.top >= edge.bottom || box.bottom <= edge.top;
      // Such as the further pages of a carousel.
      if (isAway && (x || y)) return false;
      if (x && (box.right > edge.right + 1 || box.left < edge.left - 1)) return true;
      // Lines are higher than their letters.
      if (y && (box.bottom - box.height / 4 > edge.bottom || box.top + box.height / 4 < edge.top)) return true;
      if (ends) return false;
    }
    return false;
  };

  const found: string[] = [];
  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const text = node.nodeValue ?? '';
    // Sentences and addresses may end in three dots.
    if (/[\u4e00-\u9fff]{5}/.test(text)) continue;
    for (const { 0: figure, index } of text.matchAll(/\d[\d.,]*\d/g)) {
      const range = document.createRange();
      range.setStart(node, index);
      range.setEnd(node, index + figure.length);
      const boxes = [...range.getClientRects()].filter(({ width }) => width > 0);
      if (!boxes.length) continue;
      const isBroken = boxes.some(({ top }) => top > boxes[0].bottom - 2);
      if (isBroken || boxes.some((box) => isCutOff(box, node!.parentElement!))) found.push(`${figure} in ${text}`);
    }
  }
  return found;
}
