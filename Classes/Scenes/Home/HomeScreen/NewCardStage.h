#pragma once
#include <vector>

#include "Control/TapItem.h"

// Cards on an ellipse that is seen from the side. The nearest card is large and can be tapped; a quick swipe keeps the
// cards moving.
class NewCardStage : public Node {
 public:
  void setParams(float a, float b, std::vector<Ref<TapItem>> cards);  // half width and half height of the ellipse
  void onEnter() override;
  float getPositionY(float x) const;
  bool getMoved() const { return moved_; }  // whether the last touch was a drag

  bool touchBegan(const Touch& touch) override;
  void touchMoved(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

 private:
  void adjustPosition(float deltaX);
  void adjustScaleAndZorder();
  void snap(float deltaX);
  void step();
  void updateSkin();
  TapItem* frontmost() const;

  float a_ = 0, b_ = 0, spacing_ = 0, remaining_ = 0;
  std::vector<Ref<TapItem>> cards_;
  Sprite* background_ = nullptr;
  Vec start_;
  long long startTime_ = 0;  // when the touch began, in milliseconds
  bool moved_ = false;
  int skin_ = 0;
};
