/*
 * Lets the player type into one edit box at a time, and draws the boxes. A tap inside a box
 * reaches EditBox::send(), which makes it the open box of Keyboard; the functions in "keyboard"
 * then act on that box. Typing and erasing work on code points, store the result as UTF-8 and tell
 * the delegate. A touch elsewhere, the return key or leaving the scene closes the box.
 */
#include "engine/ui/editbox.h"

#include <limits>

#include "engine/base/text.h"
#include "engine/draw/font.h"
#include "engine/draw/ink.h"
#include "engine/ui/typing.h"
#include "engine/ui/widget.h"

namespace {

// Room left free on both sides of the text: a box 200 wide has 188 for it.
constexpr float kPadding = 6;

}  // namespace

// Connects the keyboard with the box that the player types into. Each call of the box's delegate may change, move,
// close or remove the box.
class Keyboard {
 public:
  static EditBox* box() { return open_.get(); }
  static bool hidesText() { return open_ && open_->hides_ == EditBox::Hides::Text; }

  static const Rect& place() { return place_; }

  static void open(EditBox& box) {
    // A second tap on the open box changes nothing, so its delegate doesn't hear of a new
    // beginning.
    if (open_ == &box || !box.isEnabled()) return;
    // The previous box ends first: its delegate gets editBoxEnded() and editBoxReturned() before
    // the new one gets editBoxBegan().
    close();
    open_ = &box;
    place_ = placeFor(box);
    if (box.delegate_) box.delegate_->editBoxBegan(&box);
  }

  static void close() {
    const Ref<EditBox> box(open_.get());
    // Emptied before the delegate is called. If the delegate removes the box, onExit() finds it no
    // longer open, and the calls aren't repeated.
    open_ = {};
    if (!box) return;
    if (box->delegate_) box->delegate_->editBoxEnded(box.get());
    // Checked again, because editBoxEnded() may have set another delegate or none.
    if (box->delegate_) box->delegate_->editBoxReturned(box.get());
  }

  static void type(std::string_view typed) {
    const Ref<EditBox> box(open_.get());
    if (!box) return;
    std::u32string next = codePoints(box->text_);
    const size_t before = next.size();
    for (const char32_t point : codePoints(typed)) {
      const bool breaks = point == '\n' && box->mode_ == EditBox::Mode::Any;
      // Drops control characters such as tabs; a line break is kept only in Mode::Any.
      if (point < 32 && !breaks) continue;
      // Counts characters, not bytes. With a limit of 5 and 3 characters present, typing "abcd"
      // adds "ab".
      if (box->maxLength_ > 0 && next.size() >= static_cast<size_t>(box->maxLength_)) break;
      next += point;
    }
    if (next.size() != before) changed(*box, next);
  }

  static void erase() {
    const Ref<EditBox> box(open_.get());
    if (!box) return;
    std::u32string next = codePoints(box->text_);
    if (next.empty()) return;
    for (bool more = true; more && !next.empty();) {  // removes a whole emoji, with its skin tone and joined parts
      // Looks at the last code point before it is removed. After a joined part is gone, the joiner
      // is last, which keeps the loop going to the part before it.
      more = font::onlyVaries(next.back());
      next.pop_back();
      more |= !next.empty() && next.back() == font::kJoiner;
    }
    changed(*box, next);
  }

 private:
  // Returns the area that the player has tapped: the smallest node that has claimed the touch, since layers are as
  // large as the window.
  static Rect placeFor(const EditBox& box) {
    const Node* meant = nullptr;
    for (const Node* heard : touches::claimers()) {
      const auto* layer = as<WidgetLayer>(heard);
      // A layer stands for the widget touched in it, whose height says more than the layer's own.
      if (layer && layer->touched()) heard = layer->touched();
      if (!meant || heard->height() < meant->height()) meant = heard;
    }
    // Nothing has claimed a touch, for example when code sends the event: the box itself counts.
    if (!meant) meant = &box;
    return meant->toWorld().box({0, 0, meant->width(), meant->height()});
  }
  static void changed(EditBox& box, const std::u32string& points) {
    std::string text;
    for (const char32_t point : points) text += utf8(point);
    // Stored first, so that text() is already new in the delegate. The delegate gets the local
    // string, which stays unchanged even if it calls setText().
    box.text_ = text;
    if (box.delegate_) box.delegate_->editBoxChanged(&box, text);
  }
  static Weak<EditBox> open_;
  static Rect place_;
};
Weak<EditBox> Keyboard::open_;
Rect Keyboard::place_;

namespace keyboard {
EditBox* openFor() { return Keyboard::box(); }
void type(std::string_view text) { Keyboard::type(text); }
void erase() { Keyboard::erase(); }
void confirm() { Keyboard::close(); }
void dismiss() { Keyboard::close(); }
bool hidesText() { return Keyboard::hidesText(); }
const Rect& place() { return Keyboard::place(); }
}  // namespace keyboard

namespace {

// Ends the typing when a touch begins outside the open box, before any other node gets the touch. So they all see the
// complete text.
class Beside : public Node {
 public:
  Beside() { takeTouches(std::numeric_limits<int>::min(), false); }
  bool touchBegan(const Touch& touch) override {
    if (keyboard::openFor() == parent() && !parent()->contains(touch.now)) keyboard::dismiss();
    // Leaves the touch to the other nodes, so the tap that ends the typing can also press a
    // button.
    return false;
  }
};

}  // namespace

EditBox::EditBox(Size size, std::string_view background)
    : background_(make<NineSlice>(background)), label_(make<Label>("", 20)), hint_(make<Label>("", 14)) {
  setAnchor(0.5f, 0.5f);
  setSize(size);
  hint_->setColor(colors::grey);
  add(make<Beside>());
}

// Neither applies the maximum length nor calls the delegate; only typing does.
void EditBox::setText(const std::string& text) { text_ = text; }
std::string EditBox::code() const {
  constexpr char32_t kWideBlank = 0x3000, kFirstWide = 0xFF01, kLastWide = 0xFF5E, kFirstPlain = '!';
  std::string code;
  // Full-width signs lie in the same order as the plain ones: ５ is 0xFF15, 0x14 after the first,
  // and '!' + 0x14 is '5'.
  for (const char32_t sign : codePoints(text_))
    code += utf8(sign == kWideBlank                        ? U' '
                 : sign >= kFirstWide && sign <= kLastWide ? sign - kFirstWide + kFirstPlain
                                                           : sign);
  const size_t first = code.find_first_not_of(" \n");
  return first == std::string::npos ? "" : code.substr(first, code.find_last_not_of(" \n") - first + 1);
}

std::optional<int> EditBox::number() const {
  const std::string digits = code();
  // A sign or a blank between digits gives an empty result, too: "-5" and "1 2" are no numbers
  // here.
  if (digits.empty() || digits.find_first_not_of("0123456789") != std::string::npos) return {};
  return toInt(digits);
}

void EditBox::setHides(Hides hides) { hides_ = hides; }

void EditBox::setPlaceholder(const std::string& text, float fontSize, Color color) {
  placeholder_ = text;
  hint_->setText(text);
  hint_->setFontSize(fontSize);
  hint_->setColor(color);
}

void EditBox::setFont(float fontSize, Color color) {
  label_->setFontSize(fontSize);
  label_->setColor(color);
}

bool EditBox::isOpen() const { return Keyboard::box() == this; }

void EditBox::send(ControlEvent event) {
  const Ref<EditBox> held(kept() ? this : nullptr);
  // The handlers run before the keyboard opens, so one that disables the box prevents the opening.
  Control::send(event);
  if (event == ControlEvent::TouchUpInside) Keyboard::open(*this);
  if (event == ControlEvent::TouchUpOutside && isOpen()) Keyboard::close();
}

void EditBox::onExit() {
  if (isOpen()) Keyboard::close();
  Control::onExit();
}

std::string EditBox::shownText() const {
  if (text_.empty()) return isOpen() ? "" : placeholder_;
  if (hides_ != Hides::Text) return text_;
  std::string dots;
  // One dot for each character, not for each byte.
  for (size_t i = codePoints(text_).size(); i > 0; --i) dots += "•";
  return dots;
}

// A text that is too long shows its end while the player types, and its beginning afterwards.
void EditBox::draw(Canvas& canvas) {
  const Transform own = canvas.transform();
  const int opacity = drawnOpacity();
  background_->setSize(size());
  background_->setOpacity(opacity);
  background_->draw(canvas);

  const bool open = isOpen(), hint = text_.empty() && !open;
  Label& shown = hint ? *hint_ : *label_;
  shown.setText(shownText());
  shown.setOpacity(opacity);
  const Size text = shown.size();
  // With room 188 and a text 230 wide, 42 are too many. The open box starts the text at 6 - 42 =
  // -36, so that it ends at 194, the right edge of the room.
  const float room = width() - 2 * kPadding, over = std::max(0.0f, text.width - room);
  const Vec corner{kPadding - (open ? over : 0), (height() - text.height) / 2};
  // Slightly wider than the room, for the cursor: at 200 wide the clip ends at 197, just where a
  // cursor after a full line ends.
  canvas.clip(own.box({kPadding - 1, 0, room + 4, height()}));
  canvas.setTransform(own * Transform{1, 0, 0, 1, corner.x, corner.y});
  const Color given = shown.color();
  if (hint && label_->color() == colors::black) shown.setColor(font::hintInk(given));
  shown.draw(canvas);
  // Puts the given colour back, or the next draw would derive the hint's ink from an already
  // changed one.
  shown.setColor(given);
  if (open) canvas.fill({text.width + 1, text.height * 0.1f, 2, text.height * 0.8f}, label_->color());
  canvas.unclip();
  canvas.setTransform(own);
}
