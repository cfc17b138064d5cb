#pragma once
#include <vector>

#include "engine/scene/layer.h"

// Takes the touches in its area, and tells of swipes downwards and of taps on the boxes that it was given.
//   auto* surface = add(make<TouchLayer>(TouchLayer::Told(this, &Panel::onTouch)));  // void onTouch(TouchLayer::What)
//   surface->AddTouchingBox(chest);                                                  // once both are on stage
class TouchLayer : public Layer {
 public:
  enum What { Lifted, SwipedDown, BoxTapped };  // lifted: only where there are no boxes
  using Told = Call<What, int>;                 // with the box's tag

  explicit TouchLayer(const Told& told) : told_(told) {}
  void onEnter() override;
  void onExit() override;
  bool touchBegan(const Touch& touch) override { return contains(touch.start); }
  void touchEnded(const Touch& touch) override;

  // False off stage, and for a box that it has.
  bool AddTouchingBox(Node* box);
  bool InitWithTouchingBoxArray(const std::vector<Ref<Node>>& boxes);  // only where there are none yet

 private:
  Told told_;
  std::vector<Ref<Node>> boxes_;
};
