#include "engine/draw/batch.h"
#include "engine/draw/canvas.h"
#include "engine/draw/pages.h"
#include "engine/draw/store.h"

// Masks are numbers in the hardware's stencil buffer: a pixel inside n masks has the number n. Making a mask adds 1
// inside its shape. Making an inverted mask adds 1 everywhere, and takes it off inside the shape.

void Canvas::markAll(int mask, int change) {
  batch::setMode({.paints = false, .mask = mask, .change = change});
  const Transform before = transform_;
  transform_ = {};
  fill(window_, colors::white);
  transform_ = before;
}

void Canvas::makeMask(bool inverted, float threshold) {
  if (inverted) markAll(masks_, 1);
  ++masks_;
  const float cut = std::clamp(threshold, 0.0f, 1.0f);
  batch::setMode({.paints = false,
                  .mask = inverted ? masks_ : masks_ - 1,
                  .change = inverted ? -1 : 1,
                  .cut = std::max(cut, 1 / 512.0f)});
  shapes_ = true;
}

void Canvas::useMask() {
  shapes_ = false;
  batch::setMode({.mask = masks_});
}

void Canvas::dropMask() {
  markAll(masks_, -1);
  --masks_;
  batch::setMode({.mask = masks_});
}

Transform Canvas::enterSpace(const Transform& space) {
  const Transform before = base_;
  leaveSpace(before * space);
  return before;
}

void Canvas::drawInto(const Picture& picture, Into how) {
  const Spot& spot = picture.spot();
  const Size size = picture.size();
  frame_ = {transform_, base_, clip_, window_, std::move(clips_), pixelsPerPoint_, masks_};
  clips_.clear();
  transform_ = {};
  leaveSpace({});
  clip_ = window_ = {0, 0, size.width, size.height};
  pixelsPerPoint_ = 1, masks_ = 0;
  batch::setTarget(pages::at(spot.page).texture, picture.source_->pixels);
  batch::setView(2 / size.width, -2 / size.height, -1, 1);  // the page's first row is the top of the picture
  batch::setMode({.blend = static_cast<batch::Mode::Blend>(how)});
  shapes_ = how == Into::Erase;
}

void Canvas::drawIntoFrame() {
  batch::leaveTarget();
  transform_ = frame_.transform;
  leaveSpace(frame_.base);
  clip_ = frame_.clip, window_ = frame_.window, clips_ = std::move(frame_.clips);
  pixelsPerPoint_ = frame_.pixelsPerPoint, masks_ = frame_.masks;
  shapes_ = false;
  if (window_.width > 0) batch::setView(2 / window_.width, 2 / window_.height, -1, -1);
  batch::setMode({.mask = masks_});
}
