/**
 * Computes where each view lies by turning the tree of views into Yoga nodes, laying them out and
 * reading the frames back. Loading the engine is asynchronous, which is why the export is a
 * promise; the function that it gives works at once. For each layout it builds the nodes,
 * calculates, tells every frame to the caller and frees the nodes.
 */
const { kebabCase, upperFirst } = require('es-toolkit');

/** Styles whose value is a word, and what the engine calls that kind of word. */
const Words = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  boxSizing: 'BOX_SIZING',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const Gaps = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };
const Lengths = /^((min|max)?(width|height)|flex(Grow|Shrink|Basis)?|aspectRatio)$/i;
const Positions = /^(left|right|top|bottom|start|end)$/;
/**
 * "marginHorizontal" gives the space "margin" and the edge "Horizontal"; "borderWidth" gives
 * "border" with an empty edge, which stands for all sides. A "borderColor" does not match.
 */
const Spaces = /^(margin|padding|border)(Left|Right|Top|Bottom|Start|End|Horizontal|Vertical|)(Width)?$/;

const textOf = ({ props, children }) => props.text ?? children.map(textOf).join('');

/** About right: letters are half as wide as high. */
function measureText(view, room) {
  const { fontSize = 14, lineHeight = fontSize * 1.2, numberOfLines } = view.props;
  const width = textOf(view).length * fontSize * 0.5;
  // 30 letters of size 14 are 210 wide: in a room of 100 that makes 3 lines of 16.8, so 50.4 high.
  // An empty text still has one line, and a limit of 0 lines is none.
  const lines = Math.min(Math.ceil(width / room) || 1, numberOfLines || Number.POSITIVE_INFINITY);
  return { width: Math.min(width, room), height: lines * lineHeight };
}

/** Gives views their frames, with the layout engine of the phones. Each frame is within the parent's. */
module.exports = async () => {
  const Yoga = await (await import('yoga-layout/load')).loadYoga();

  function setStyle(node, name, value) {
    const word = Words[name];
    const [, space, edge] = Spaces.exec(name) ?? [];
    if (word) {
      // "space-between" for justifyContent becomes JUSTIFY_SPACE_BETWEEN. Props that match none of
      // the kinds, such as colors, are passed over below; an unknown word throws.
      const constant = Yoga[`${word}_${kebabCase(value).replaceAll('-', '_').toUpperCase()}`];
      if (constant === undefined) throw new Error(`Phones know no ${name} "${value}"`);
      // The engine's setPosition takes an edge and a distance, so the kind of position has a
      // setter of its own.
      node[`set${upperFirst(name === 'position' ? 'positionType' : name)}`](constant);
    } else if (Lengths.test(name)) node[`set${upperFirst(name)}`](value);
    else if (Gaps[name]) node.setGap(Yoga[`GUTTER_${Gaps[name]}`], value);
    else if (Positions.test(name)) node.setPosition(Yoga[`EDGE_${name.toUpperCase()}`], value);
    else if (space) node[`set${upperFirst(space)}`](Yoga[`EDGE_${edge.toUpperCase() || 'ALL'}`], value);
  }

  function build(view) {
    const node = Yoga.Node.create();
    for (const [name, value] of Object.entries(view.props)) {
      if (value !== null && value !== undefined) setStyle(node, name, value);
    }
    // A node that measures itself may have no children in Yoga, so the parts of a text get no
    // nodes and no frames.
    if (view.viewName === 'RCTText') node.setMeasureFunc((room) => measureText(view, room));
    // What is in a drawing has its own geometry.
    else if (view.viewName !== 'RNSVGSvgView') {
      for (const [index, child] of view.children.entries()) node.insertChild(build(child), index);
    }
    return node;
  }

  function read(view, node, tell) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    tell(view, { x, y, width, height });
    for (let index = 0; index < node.getChildCount(); index++) {
      // Children were inserted in the order of the views, so the same index finds the view and its
      // node.
      read(view.children[index], node.getChild(index), tell);
    }
  }

  return (root, room, tell) => {
    const node = build(root);
    node.calculateLayout(room.width, room.height);
    read(root, node, tell);
    // The nodes lie in the engine's own memory, which no garbage collector clears; they can go
    // only after the frames are read.
    node.freeRecursive();
  };
};
