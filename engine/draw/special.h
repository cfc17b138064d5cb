#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

// Shows its children only inside a mask or, if inverted, only outside. The mask is a node in this node's coordinates.
// Only its shape matters, not its colours and opacity: pixels of its pictures with less opacity than the threshold are
// outside.
class MaskNode : public Node {
 public:
  explicit MaskNode(Ref<Node> mask = {}, bool inverted = false, float threshold = 0.05f);
  void visit(Canvas& canvas) override;

 private:
  Ref<Node> mask_;
  bool inverted_;
  float threshold_;
};

// A picture that nodes can be drawn into, for scratch cards and pictures of a screen. When the graphics context is
// lost, it is empty afterwards, unless graphics::keepDrawn() was called before.
class DrawnPicture : public Sprite {
 public:
  DrawnPicture(int width, int height);
  void clear(Color color = {0, 0, 0, 0});
  // Draws a node into the picture, at the node's own position; (0, 0) is the picture's lower left corner, wherever the
  // node's parent is. The node needs no parent.
  void paint(Node& node, Canvas::Blend blend = Canvas::Blend::Normal);
  void erase(Node& node);  // makes the picture transparent inside the node's shape, whatever its colours are
  Pixels read() const;

 private:
  void drawInto(Node& node, Canvas::Into how);
};

// Makes a DrawnPicture disappear tile by tile, in mixed order.
Ref<Action> turnOffTiles(float seconds, int columns, int rows);
