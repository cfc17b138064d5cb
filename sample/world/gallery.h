#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// A screen for tests that shows things in rows, each with a caption.
class Gallery : public Layer {
 public:
  explicit Gallery(const std::string& title) : y_(height() - 90) {
    add(make<ColorLayer>(Color{20, 32, 52}));
    add(make<Label>(title, 32.0f), width() / 2, height() - 45)->setAnchor(0.5f, 0.5f);
  }

 protected:
  // Begins a new row. "high" is the height for the things below the caption.
  void row(const std::string& caption, float high) {
    Label* line = add(make<Label>(caption, 18.0f, Color{150, 175, 210}), 24, y_ - 14);
    line->setAnchor(0, 0.5f);
    add(make<ColorLayer>(Color{60, 80, 110}, width() - 48, 1.0f), 24, y_ - 30);
    y_ -= high + 40;
    middle_ = y_ + high / 2 + 4;
    x_ = 24;
  }
  template <class T>
  T* put(const Ref<T>& thing, float room) {
    x_ += room;
    add(thing, x_ - room / 2, middle_);
    return thing.get();
  }
  float middle() const { return middle_; }

 private:
  float y_, middle_ = 0, x_ = 0;
};
