/*
 * Draws two bars from the same three optional pictures: track, fill and thumb. The ring only shows
 * a value from 0 to 1. The slider also takes touches: a touch becomes a position along the width,
 * then a value in the range, and setValue() sends an event if that changes it. Drawing turns the
 * value back into a share of the width.
 */
#include "engine/ui/controls.h"

#include <cmath>

namespace {

void loadAll(Ref<Picture> (&pictures)[3], std::string_view track, std::string_view fill, std::string_view thumb) {
  const std::string_view names[] = {track, fill, thumb};
  for (int i = 0; i < 3; ++i)
    if (!names[i].empty()) pictures[i] = pictures::load(names[i]);
}

}  // namespace

// ---------------------------------------------------------------- ring

RingBar::RingBar(std::string_view track, std::string_view fill, std::string_view thumb) {
  setAnchor(0.5f, 0.5f);
  loadAll(pictures_, track, fill, thumb);
  // The track decides the size, or the fill if there is no track.
  if (const Ref<Picture>& whole = pictures_[0] ? pictures_[0] : pictures_[1]) setSize(whole->size());
}

void RingBar::setValue(float value) { value_ = std::clamp(value, 0.0f, 1.0f); }

// The fill picture covers the part of the circle that ends at the top; the thumb is where that part begins.
void RingBar::draw(Canvas& canvas) {
  Color tint = color();
  tint.a = static_cast<uint8_t>(drawnOpacity());
  const Rect area{0, 0, width(), height()};
  if (pictures_[0]) canvas.picture(*pictures_[0], area, tint);
  // A value of 0.25 covers the circle from 0.75 to 1, its last quarter.
  if (pictures_[1]) canvas.pie(*pictures_[1], area, 1 - value_, 1, tint);
  if (!pictures_[2]) return;
  const Transform own = canvas.transform();
  const float angle = (1 - value_) * 2 * 3.14159265f, sine = std::sin(angle), cosine = std::cos(angle);
  const Vec middle = size().middle();
  // Turns the thumb picture about the middle of the ring rather than its corner; own is put back
  // afterwards so that later drawing is not turned.
  canvas.setTransform(own * Transform{1, 0, 0, 1, middle.x, middle.y} * Transform{cosine, -sine, sine, cosine, 0, 0} *
                      Transform{1, 0, 0, 1, -middle.x, -middle.y});
  canvas.picture(*pictures_[2], area, tint);
  canvas.setTransform(own);
}

// ---------------------------------------------------------------- slider

Slider::Slider(std::string_view track, std::string_view fill, std::string_view thumb) {
  setAnchor(0.5f, 0.5f);
  loadAll(pictures_, track, fill, thumb);
  if (pictures_[0]) setSize(pictures_[0]->size());
}

// A most below least is raised to least. The old value is clamped to the new range, which sends
// ValueChanged if it moves.
void Slider::setRange(float least, float most) {
  least_ = least, most_ = std::max(least, most);
  setValue(value_);
}

void Slider::setValue(float value) {
  value = std::clamp(value, least_, most_);
  // An unchanged value sends no event, for example while a finger moves on beyond the end.
  if (value == value_) return;
  value_ = value;
  send(ControlEvent::ValueChanged);
}

// An empty range gives 0 instead of a division by zero.
float Slider::share() const { return most_ > least_ ? (value_ - least_) / (most_ - least_) : 0; }

// The thumb extends beyond the track, so the area for touches is larger than the slider.
bool Slider::hit(Vec world) const {
  const Size thumb = pictures_[2] ? pictures_[2]->size() : Size{};
  // A 40 by 40 thumb on a 200 by 10 track gives x = 20 and y = 15, so an area of 240 by 40.
  const float x = thumb.width / 2, y = std::max(0.0f, (thumb.height - height()) / 2);
  return isShown() && visibleWindow().contains(world) &&
         Rect{-x, -y, width() + 2 * x, height() + 2 * y}.contains(toOwn(world));
}

void Slider::follow(Vec world) {
  if (width() > 0) setValue(least_ + (most_ - least_) * std::clamp(toOwn(world).x / width(), 0.0f, 1.0f));
}

bool Slider::touchBegan(const Touch& touch) {
  // Keeps the slider alive until the end, even if a handler of the events drops the last other
  // reference.
  const Ref<Slider> held(this);
  if (!Control::touchBegan(touch)) return false;
  follow(touch.now);
  return true;
}

void Slider::touchMoved(const Touch& touch) { follow(touch.now); }

void Slider::draw(Canvas& canvas) {
  Color tint = color();
  tint.a = static_cast<uint8_t>(drawnOpacity());
  const Canvas::Shade shade = isEnabled() ? Canvas::Shade::Tinted : Canvas::Shade::Grey;
  const float filled = share() * width();
  if (pictures_[0]) canvas.picture(*pictures_[0], {0, 0, width(), height()}, tint, shade);
  if (pictures_[1]) {
    const Size own = pictures_[1]->size();
    // Cuts the fill off instead of squeezing it: at a share of 0.25, a picture 200 wide shows its
    // left 50.
    canvas.picture(*pictures_[1], {0, 0, share() * own.width, own.height},
                   {0, (height() - own.height) / 2, filled, own.height}, tint, shade);
  }
  if (pictures_[2]) {
    const Size own = pictures_[2]->size();
    // The thumb's middle lies on the end of the fill, so half of it sticks out at either end of
    // the range.
    canvas.picture(*pictures_[2], {filled - own.width / 2, (height() - own.height) / 2, own.width, own.height}, tint,
                   shade);
  }
}
