/*
 * Supplies a background layer that runs a given function each time it is entered, and a template
 * that builds such a layer from a function known at compile time.
 */
#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// A screen over which a pop is opened.
class PopStage : public Layer {
 public:
  explicit PopStage(void (*open)()) : open_(open) { add(make<Sprite>("new_homebg1.jpg"), width() / 2, height() / 2); }
  void onEnter() override {
    Layer::onEnter();
    // Scheduled rather than called, so the pop opens only after this layer has finished entering.
    scheduleOnce(&PopStage::open, 0);
  }

 private:
  void open() { open_(); }
  void (*open_)();
};

template <void (*open)()>
Ref<PopStage> over() {
  return make<PopStage>(open);
}
