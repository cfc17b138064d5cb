#pragma once
#include "engine/draw/sprite.h"

// Shows its children only where the mask is (or, inverted, is not).
class MaskNode : public Node {
 public:
  explicit MaskNode(Ref<Node> mask = {}, bool inverted = false, float threshold = 0.05f);
  void setMask(Ref<Node> mask);
  void visit(Canvas& canvas) override;

 private:
  Ref<Node> mask_;
  bool inverted_;
  float threshold_;
};

// A picture that is drawn into: scratch cards, pictures of a screen. It survives a lost context.
class DrawnPicture : public Sprite {
 public:
  DrawnPicture(int width, int height);
  void clear(Color color = {0, 0, 0, 0});
  void paint(Node& node, Canvas::Blend blend = Canvas::Blend::Normal);
  void erase(Node& node);  // where the node is opaque, nothing stays
  Pixels read() const;
};
