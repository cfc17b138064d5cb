#pragma once
#include "engine/scene/actions.h"
#include "engine/ui/widgets.h"

// Marks a building of the grounds where there is something to do. Hidden at first; pulses while it is visible.
class GroundsBadge : public ImageView {
 public:
  explicit GroundsBadge(const char* name) {
    setName(name);
    setVisible(false);
  }
  void onEnter() override {
    ImageView::onEnter();
    pulse();
  }
  void show(const char* picture) {  // null hides the badge
    if (picture) load(picture);
    setVisible(picture != nullptr);
    pulse();
  }

 private:
  void pulse() {
    if (!isVisible()) return stopActions();
    if (!hasActions()) run(act::forEver(act::sequence({act::scaleTo(0.4f, 1.1f), act::scaleTo(0.6f, 1)})));
  }
};
