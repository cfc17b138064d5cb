/*
 * Turns a picture, or a part of one, into a rectangle on the canvas, either as it is or with a
 * stretched middle. Loading sets the picture and resets the part to the whole of it, so a part
 * must be chosen after the picture. Drawing reads both, and scales the part to the node's current
 * size. Parts count from the picture's upper left corner but nodes from their lower left, so
 * drawing turns y round.
 */
#include "engine/draw/sprite.h"

namespace {

Rect whole(const Picture& picture) { return {0, 0, picture.size().width, picture.size().height}; }

}  // namespace

Sprite::Sprite() { setAnchor(0.5f, 0.5f); }
Sprite::Sprite(std::string_view fileOrFrame) : Sprite(pictures::load(fileOrFrame)) {}
Sprite::Sprite(Ref<Picture> picture) : Sprite() { setPictureAndSize(std::move(picture)); }

bool Sprite::load(std::string_view fileOrFrame) {
  Ref<Picture> picture = pictures::load(fileOrFrame);
  if (!picture) return false;
  setPicture(std::move(picture));
  return true;
}

void Sprite::setPicture(Ref<Picture> picture) {
  if (!picture_) return setPictureAndSize(std::move(picture));
  picture_ = std::move(picture);
  part_ = picture_ ? whole(*picture_) : Rect{};
}

void Sprite::setPictureAndSize(Ref<Picture> picture) {
  picture_ = std::move(picture);
  part_ = picture_ ? whole(*picture_) : Rect{};
  if (picture_) setSize(picture_->size());
}

void Sprite::setPart(const Rect& part) {
  part_ = part;
  setSize(part.width, part.height);
}

void Sprite::setFlip(bool x, bool y) { flipX_ = x, flipY_ = y; }

void Sprite::draw(Canvas& canvas) {
  Color tint = color();
  tint.a = static_cast<uint8_t>(drawnOpacity());
  drawShare(canvas, {0, 0, 1, 1}, tint);
}

void Sprite::drawShare(Canvas& canvas, const Rect& share, Color tint) const {
  if (!picture_ || part_.width <= 0 || part_.height <= 0) return;
  const Size size = this->size();
  const Rect all = whole(*picture_);
  Rect part = part_;
  if (share.width < 1 || share.height < 1) {
    // The share is meant as seen on the screen, so a flipped sprite takes it from the opposite
    // side of the picture: the left quarter of a part 100 wide starts at 75.
    part.x += part_.width * (flipX_ ? 1 - share.x - share.width : share.x), part.width *= share.width;
    part.y += part_.height * (flipY_ ? share.y : 1 - share.y - share.height), part.height *= share.height;
  }
  // A part outside the picture stays empty.
  const Rect shown = part.intersection(all);
  if (shown.width <= 0 || shown.height <= 0) return;
  // The scale comes from the whole part, not from the share, so that a share keeps its place and
  // isn't stretched over the node.
  const float sx = size.width / part_.width, sy = size.height / part_.height;
  Rect to{(shown.x - part_.x) * sx, size.height - (shown.y - part_.y + shown.height) * sy, shown.width * sx,
          shown.height * sy};
  // Mirrors the place inside the node. In a node 200 wide, that quarter goes from x = 150 back to
  // 0.
  if (flipX_) to.x = size.width - to.x - to.width;
  if (flipY_) to.y = size.height - to.y - to.height;
  canvas.picture(*picture_, shown, to, tint, shade_, Canvas::Blend::Normal, flipX_, flipY_);
}

NineSlice::NineSlice(std::string_view fileOrFrame, const Rect& middle) : middle_(middle) {
  setAnchor(0.5f, 0.5f);
  load(fileOrFrame);
}

NineSlice::NineSlice(std::string_view fileOrFrame, const Rect& part, const Rect& middle)
    : NineSlice(fileOrFrame, middle) {
  if (part.width <= 0 || part.height <= 0) return;
  part_ = part;
  setSize(part.width, part.height);
}

bool NineSlice::load(std::string_view fileOrFrame) {
  Ref<Picture> picture = pictures::load(fileOrFrame);
  if (!picture) return false;
  // Must come before the assignment below, since the old picture tells whether the node already
  // had a size.
  if (!picture_) setSize(picture->size());
  picture_ = std::move(picture);
  part_ = whole(*picture_);
  return true;
}

void NineSlice::draw(Canvas& canvas) {
  if (!picture_) return;
  Color tint = color();
  tint.a = static_cast<uint8_t>(drawnOpacity());
  const Size size = this->size();
  canvas.nineSlice(*picture_, part_, middle_, {0, 0, size.width, size.height}, tint, shade_);
}
