#pragma once
#include <gtest/gtest.h>

#include "engine/draw/canvas.h"
#include "engine/scene/stage.h"
#include "tests/support/gl_window.h"

// Real drawing without a display, for tests that look at pixels.
class GlFrame {
 public:
  explicit GlFrame(int width = 640, int height = 960) {
    EXPECT_TRUE(glWindow().isOpen());
    graphics::open(graphics::Device::OpenGl);
    stage::open(width, height);
  }
  ~GlFrame() {
    stage::close();
    graphics::close();
    stage::open(640, 960);
  }
  GlFrame(const GlFrame&) = delete;

  // One frame of a screen that holds a node.
  template <class T>
  void show(const Ref<T>& node) {
    auto scene = make<Scene>();
    scene->add(node);
    stage::run(scene);
    stage::step(0);
    redraw();
  }
  void redraw() {
    stage::draw();
    bytes_ = graphics::readFrame(width_, height_);
  }
  Color at(int x, int y) const {  // from the lower left corner
    const uint8_t* p = &bytes_[(static_cast<size_t>(height_ - 1 - y) * width_ + x) * 4];
    return {p[0], p[1], p[2], p[3]};
  }
  const std::vector<uint8_t>& bytes() const { return bytes_; }

 private:
  std::vector<uint8_t> bytes_;
  int width_ = 0, height_ = 0;
};

constexpr Color kRed{255, 0, 0}, kBlue{0, 0, 255}, kBlack{0, 0, 0}, kNothing{0, 0, 0, 0};
