#pragma once
#include <vector>

#include "engine/scene/layer.h"

// Takes the touches in its area. Reports swipes downwards, and taps on the boxes that were added.
//   auto* surface = add(make<TouchLayer>(TouchLayer::Told(this, &Panel::onTouch)));  // void onTouch(TouchLayer::What)
//   surface->AddTouchingBox(chest);                                                  // once both are on stage
class TouchLayer : public Layer {
 public:
  enum What { Lifted, SwipedDown, BoxTapped };  // Lifted is only reported while there are no boxes
  using Callback = Call<What, int>;             // the number is the tag of the tapped box

  explicit TouchLayer(const Callback& callback) : callback_(callback) {}
  void onEnter() override;
  void onExit() override;
  bool touchBegan(const Touch& touch) override { return contains(touch.start); }
  void touchEnded(const Touch& touch) override;

  // Returns false off stage, or if the box was already added.
  bool AddTouchingBox(Node* box);
  bool InitWithTouchingBoxArray(const std::vector<Ref<Node>>& boxes);  // returns false if there are boxes already

 private:
  Callback callback_;
  std::vector<Ref<Node>> boxes_;
};
