#pragma once
#include "engine/draw/sprite.h"
#include "engine/scene/layer.h"

// A screen that opens a pop.
class PopStage : public Layer {
 public:
  explicit PopStage(void (*open)()) : open_(open) {
    add(make<Sprite>("new_homebg1.jpg"), width() / 2, height() / 2);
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

// Adds the home scene's background to a screen that has none of its own.
inline Ref<Layer> overHomeGround(const Ref<Layer>& screen) {
  screen->add(make<Sprite>("bkg003.jpg"), screen->size().middle(), -2);
  return screen;
}
