#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

// Shows its children only where the mask is (or, inverted, is not). The mask stands in this node's space and is a
// shape: its colours and its opacity do not count, only the pixels of its pictures that are less opaque than the
// threshold.
class MaskNode : public Node {
 public:
  explicit MaskNode(Ref<Node> mask = {}, bool inverted = false, float threshold = 0.05f);
  void visit(Canvas& canvas) override;

 private:
  Ref<Node> mask_;
  bool inverted_;
  float threshold_;
};

// A picture that is drawn into, a render target: scratch cards, pictures of a screen. It survives a lost context that
// was announced by graphics::keepDrawn(); else it is empty afterwards.
class DrawnPicture : public Sprite {
 public:
  DrawnPicture(int width, int height);
  void clear(Color color = {0, 0, 0, 0});
  // The node as it stands in its parent's space, or alone; that space's (0, 0) is the picture's lower left corner.
  void paint(Node& node, Canvas::Blend blend = Canvas::Blend::Normal);
  void erase(Node& node);  // where its shape is, nothing stays; its colours do not count
  Pixels read() const;

 private:
  void drawInto(Node& node, Canvas::Into how);
};

// Lets a drawn picture vanish tile by tile, in mixed order.
Ref<Action> turnOffTiles(float seconds, int columns, int rows);
