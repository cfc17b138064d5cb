/*
 * Draws the standard widgets and turns touches into their states. Pictures and labels are held as
 * members rather than as children, so each draw() passes on the widget's current size, colour or
 * opacity itself. Loading replaces a picture only when the new one could be read, and the main
 * picture usually sets the widget's size. Check boxes and sliders change their value around the
 * call to the Widget function that runs the touch handlers, and report it through change_.
 */
#include "engine/ui/widgets.h"

#include "engine/base/whole.h"
#include "engine/draw/sprite.h"
#include "engine/scene/taps.h"

namespace {

constexpr float kPressZoom = 1.1f;

Rect whole(const Node& node) { return {0, 0, node.width(), node.height()}; }
Rect all(const Picture& picture) { return {0, 0, picture.size().width, picture.size().height}; }

// Draws a node that is not in the scene tree. "place" is in the coordinates of "from".
void drawAt(Canvas& canvas, const Transform& from, Node& shown, Vec place) {
  // The offset is applied inside "from", so the node moves, turns and scales with its owner.
  canvas.setTransform(from * Transform{1, 0, 0, 1, place.x, place.y});
  shown.draw(canvas);
  canvas.setTransform(from);
}

}  // namespace

// ---------------------------------------------------------------- panel

void Panel::setBackground(std::string_view picture, bool nineSlice, const Rect& middle) {
  if (nineSlice)
    picture_ = make<NineSlice>(picture, middle);
  else
    picture_ = make<Sprite>(picture);
}

void Panel::draw(Canvas& canvas) {
  const Color tint = drawnColor();
  if (background_.a) {
    Color fill = background_;
    // The fill's own alpha is scaled by the widget's opacity: 128 and 128 give 128 * 128 / 255 =
    // 64.
    fill.a = static_cast<uint8_t>(fill.a * tint.a / 255);
    canvas.fill(whole(*this), fill);
  }
  if (!picture_) return;
  picture_->setSize(size());
  picture_->setColor(tint);
  picture_->setOpacity(tint.a);
  picture_->draw(canvas);
}

// ---------------------------------------------------------------- image

ImageView::ImageView(std::string_view picture) {
  if (!picture.empty()) load(picture);
}

bool ImageView::load(std::string_view picture) {
  if (picture.empty()) return false;
  // Loading the shown picture again changes nothing, so a part or size set meanwhile stays.
  if (picture_ && picture == name_) return true;
  Ref<Picture> loaded = pictures::load(picture);
  if (!loaded) return false;
  name_ = picture;
  picture_ = std::move(loaded);
  // The part was measured on the old picture.
  part_ = {};
  if (!keepsSize_) setSize(picture_->size());
  return true;
}

void ImageView::setNineSlice(const Rect& middle) {
  nineSlice_ = true;
  middle_ = middle;
}

void ImageView::setPart(const Rect& part) {
  part_ = part;
  setSize(part.width, part.height);
}

void ImageView::setFlip(bool x, bool y) { flipX_ = x, flipY_ = y; }

void ImageView::setGrey(bool grey) { shade_ = grey ? Canvas::Shade::Grey : Canvas::Shade::Plain; }

void ImageView::draw(Canvas& canvas) {
  if (!picture_) return;
  const Color tint = drawnColor();
  // This way of drawing uses neither the part nor the flips.
  if (nineSlice_) return canvas.nineSlice(*picture_, all(*picture_), middle_, whole(*this), tint, shade_);
  Rect part = part_, to = whole(*this);
  if (part.width > 0 && part.height > 0) {
    // A part may reach beyond the picture. The scale comes from the whole part, and only what lies
    // inside is drawn: a part from x -10, 100 wide, shown 200 wide has scale 2, so the picture
    // begins at 20 and the strip before it stays empty.
    const Rect inside = part.intersection(all(*picture_));
    if (inside.width <= 0 || inside.height <= 0) return;
    const float x = to.width / part.width, y = to.height / part.height;
    // Parts are measured from the top and the target from the bottom, hence the subtraction from
    // the height.
    to = {(inside.x - part.x) * x, to.height - (inside.y + inside.height - part.y) * y, inside.width * x,
          inside.height * y};
    part = inside;
  } else {
    part = all(*picture_);
  }
  canvas.picture(*picture_, part, to, tint, shade_, Canvas::Blend::Normal, flipX_, flipY_);
}

// ---------------------------------------------------------------- button

Button::Button(std::string_view normal, std::string_view pressed, std::string_view disabled) {
  setTouchable(true);
  load(normal, pressed, disabled);
}

void Button::load(std::string_view normal, std::string_view pressed, std::string_view disabled) {
  const std::string_view names[] = {normal, pressed, disabled};
  // Applies only when a loaded normal picture gives way to another name, not at the first load or
  // when the same name is given again.
  if (pictures_[0] && !normal.empty() && normal != names_[0]) taps::purposeChanged(*this);
  // An empty name keeps the picture for that state. The name is stored only after a successful
  // load, so a failed one is tried again at the next call.
  for (int i = 0; i < 3; ++i)
    if (!names[i].empty() && (!pictures_[i] || names_[i] != names[i]))
      if (Ref<Picture> loaded = pictures::load(names[i]); loaded) {
        names_[i] = names[i];
        pictures_[i] = std::move(loaded);
        // Only the normal picture sets the size, and not for a stretched button, whose size is its
        // own.
        if (i == 0 && !nineSlice_) setSize(pictures_[0]->size());
      }
}

void Button::setNineSlice(const Rect& middle) {
  nineSlice_ = true;
  middle_ = middle;
}

void Button::setCaption(const std::string& text, float fontSize, Color color) {
  if (!caption_) caption_ = make<Label>();
  caption_->setText(text);
  caption_->setFontSize(fontSize);
  caption_->setColor(color);
}

std::string Button::caption() const { return caption_ ? caption_->text() : ""; }

void Button::setHighlighted(bool highlighted) { highlighted_ = highlighted; }
void Button::setBright(bool bright) { Widget::setBright(bright); }
void Button::look(bool pressed) { pressed_ = pressed; }

void Button::draw(Canvas& canvas) {
  // Looking disabled wins over pressed and highlighted. A state without a picture falls back to
  // the normal one.
  const int state = !isBright() ? 2 : pressed_ || highlighted_ ? 1 : 0;
  const Picture* picture = (pictures_[state] ? pictures_[state] : pictures_[0]).get();
  const Transform own = canvas.transform();
  const bool zoomed = zooms_ && pressed_ && isBright();
  if (zoomed) {
    const Vec middle = size().middle();
    // Moves the origin so that the zoom keeps the middle in place: at width 200 the shift is 100 *
    // (1 - 1.1) = -10, and the edges go from 0 and 200 to -10 and 210.
    const Vec shift = middle * (1 - kPressZoom);
    canvas.setTransform(own * Transform{kPressZoom, 0, 0, kPressZoom, shift.x, shift.y});
  }
  const Color tint = drawnColor();
  const Canvas::Shade shade = grey_ ? Canvas::Shade::Grey : Canvas::Shade::Tinted;
  if (picture && nineSlice_)
    canvas.nineSlice(*picture, all(*picture), middle_, whole(*this), tint, shade);
  else if (picture)
    canvas.picture(*picture, whole(*this), tint, shade);
  if (caption_) {
    caption_->setGrey(grey_);
    caption_->setOpacity(tint.a);
    const Vec middle = size().middle(), half = caption_->size().middle();
    // Takes the canvas's current transform rather than "own", so that the caption zooms with the
    // button.
    drawAt(canvas, canvas.transform(), *caption_, middle - half);
  }
  if (zoomed) canvas.setTransform(own);
}

// ---------------------------------------------------------------- check box

CheckBox::CheckBox(std::string_view box, std::string_view cross) : CheckBox() { load(box, "", cross); }

void CheckBox::load(std::string_view box, std::string_view boxPressed, std::string_view cross,
                    std::string_view boxDisabled, std::string_view crossDisabled) {
  const std::string_view names[] = {box, boxPressed, cross, boxDisabled, crossDisabled};
  // Empty names and failed loads leave the picture of that place as it was.
  for (int i = 0; i < 5; ++i)
    if (!names[i].empty())
      if (Ref<Picture> loaded = pictures::load(names[i]); loaded) pictures_[i] = std::move(loaded);
  if (pictures_[0]) setSize(pictures_[0]->size());
}

void CheckBox::released(const Touch& touch, bool inside) {
  // Handlers may remove the box, which is still needed for the last call.
  const Ref<CheckBox> held(this);
  // Flipped before the touch handlers run, so they already see the new state; change_ follows
  // after them.
  if (inside) selected_ = !selected_;
  Widget::released(touch, inside);
  if (inside) change_(this, selected_ ? Event::Selected : Event::Unselected);
}

void CheckBox::draw(Canvas& canvas) {
  const Color tint = drawnColor();
  const auto paint = [&](const Ref<Picture>& picture) {
    if (!picture) return;
    const Size own = picture->size();
    // Each picture is drawn in its own size around the middle, so a cross may be larger than its
    // box.
    const Vec corner = size().middle() - own.middle();
    canvas.picture(*picture, {corner.x, corner.y, own.width, own.height}, tint);
  };
  // A missing disabled or pressed picture falls back, in the end to the plain box.
  paint(!isBright() && pictures_[3] ? pictures_[3] : pressed_ && pictures_[1] ? pictures_[1] : pictures_[0]);
  if (selected_) paint(!isBright() && pictures_[4] ? pictures_[4] : pictures_[2]);
}

// ---------------------------------------------------------------- texts

TextView::TextView(const std::string& text, float fontSize, Color color) : label_(make<Label>(text, fontSize, color)) {
  Widget::setColor(color);
  Widget::setOpacity(color.a);
}

// Text, font size and area affect the label's extent, so each of these setters ends with
// changedPlace(); alignment and colour do not.
void TextView::setText(const std::string& text) {
  label_->setText(text);
  changedPlace();
}
void TextView::setFontSize(float size) {
  label_->setFontSize(size);
  changedPlace();
}
void TextView::setArea(Size area) {
  label_->setBox(area);
  changedPlace();
}
void TextView::setAlign(Align align, VAlign valign) { label_->setAlign(align, valign); }
void TextView::setColor(Color color) {
  Widget::setColor(color);
  label_->setColor(color);
}
void TextView::setOpacity(int opacity) {
  Widget::setOpacity(opacity);
  label_->setOpacity(opacity);
}
void TextView::draw(Canvas& canvas) {
  // Replaces what setOpacity() gave the label, because the opacity of the ancestors counts too.
  label_->setOpacity(drawnOpacity());
  label_->draw(canvas);
}

// ---------------------------------------------------------------- bars

LoadingBar::LoadingBar(std::string_view picture) { load(picture); }

void LoadingBar::load(std::string_view picture) {
  if (picture.empty()) return;
  Ref<Picture> loaded = pictures::load(picture);
  if (!loaded) return;
  picture_ = std::move(loaded);
  setSize(picture_->size());
}

void LoadingBar::setPercent(float percent) { percent_ = std::clamp(percent, 0.0f, 100.0f); }

void LoadingBar::draw(Canvas& canvas) {
  if (!picture_ || percent_ <= 0) return;
  // The bar uncovers the picture instead of squeezing it. At 25 percent from the right, start is
  // 0.75, and the right quarter of the picture fills the right quarter of the bar.
  const float share = percent_ / 100, start = fromRight_ ? 1 - share : 0;
  const Size own = picture_->size();
  canvas.picture(*picture_, {start * own.width, 0, share * own.width, own.height},
                 {start * width(), 0, share * width(), height()}, drawnColor());
}

SliderView::SliderView(std::string_view track, std::string_view fill, std::string_view thumb) {
  load(track, fill, thumb);
}

void SliderView::load(std::string_view track, std::string_view fill, std::string_view thumb) {
  const std::string_view names[] = {track, fill, thumb};
  for (int i = 0; i < 3; ++i)
    if (!names[i].empty())
      if (Ref<Picture> loaded = pictures::load(names[i]); loaded) pictures_[i] = std::move(loaded);
  if (pictures_[0]) setSize(pictures_[0]->size());
}

void SliderView::setPercent(int percent) { percent_ = std::clamp(percent, 0, 100); }

void SliderView::follow(Vec world) {
  if (width() <= 0) return;
  const int before = percent_;
  // At width 200, a finger at 50 gives 25. Beyond the ends the value stays at 0 or 100, so a drag
  // may leave the slider.
  setPercent(toWhole(toOwn(world).x * 100 / width()));
  // Reported only for a real change by touch; setPercent() alone calls nothing.
  if (percent_ != before) change_(this);
}

void SliderView::pressed(const Touch& touch) {
  // Comes before the Widget function, so touch handlers read the new value.
  follow(touch.now);
  Widget::pressed(touch);
}

void SliderView::dragged(const Touch& touch) {
  follow(touch.now);
  Widget::dragged(touch);
}

void SliderView::draw(Canvas& canvas) {
  const Color tint = drawnColor();
  const float share = static_cast<float>(percent_) / 100;
  if (pictures_[0]) canvas.picture(*pictures_[0], whole(*this), tint);
  if (pictures_[1] && share > 0) {
    const Size own = pictures_[1]->size();
    canvas.picture(*pictures_[1], {0, 0, share * own.width, own.height}, {0, 0, share * width(), height()}, tint);
  }
  if (pictures_[2]) {
    const Size own = pictures_[2]->size();
    // The thumb's middle marks the value, so at 0 and 100 half of it extends past the track.
    const Vec corner = Vec{share * width(), height() / 2} - own.middle();
    canvas.picture(*pictures_[2], {corner.x, corner.y, own.width, own.height}, tint);
  }
}
