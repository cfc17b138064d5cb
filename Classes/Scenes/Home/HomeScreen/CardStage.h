#pragma once
#include <vector>

#include "engine/draw/sprite.h"

// Cards on a flattened loop. Only the front half is visible; its middle card is large and faces the player.
class CardStage : public Node {
 public:
  void setParams(float halfWidth, float front, float back, std::vector<Ref<Node>> cards);
  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch&) override;

 private:
  void adjustPosition(float deltaX);
  void adjustScaleAndZorder();
  bool isInFront(const Node& card) const { return card.position().y <= 0; }

  float halfWidth_ = 0, frontY_ = -1, backY_ = 1;
  std::vector<Ref<Node>> cards_;
};
