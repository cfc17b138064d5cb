/*
 * Builds buttons, titles, check boxes and edit boxes from fixed pictures and fonts, with captions
 * looked up by key. The control buttons all pass through the longest createButton(), and the other
 * creators then add a name, a caption or a picture. textLook() and imageLook() give the creators
 * and the grey functions the same sets of pictures. The grey functions for widgets find the child
 * to change by its name, "normalTitle" or "textImg", so these names must agree with those set at
 * creation. Nothing is remembered between calls.
 */
#include "Control/GmControl.h"

#include <algorithm>

#include "Base/Texts.h"
#include "engine/base/files.h"
#include "engine/base/log.h"

namespace {

struct Look {
  std::string normal, pressed, disabled;
};
// A grey of 0 picks the first row and a different value, such as 2 or -1, the second, so the index
// stays in range. The table is static because the function returns a reference into it.
const Look& textLook(int grey) {
  static const Look looks[] = {{"btn_normal.png", "btn_highlight.png", "btn_gray_normal.png"},
                               {"btn_gray_normal.png", "btn_gray_highlight.png", "btn_gray_normal.png"}};
  return looks[grey != 0];
}
const Look& imageLook(int grey) {
  static const Look looks[] = {{"right_btn_1t.png", "right_btn_2t.png", "right_btn_3t.png"},
                               {"right_btn_3t.png", "right_btn_4t.png", "right_btn_3t.png"}};
  return looks[grey != 0];
}

void dress(Button& button, const Look& look) { button.load(look.normal, look.pressed, look.disabled); }

// An empty key leaves the state without a title of its own. createTextButton() relies on this for
// buttons that have no separate disabled caption.
void setCaption(ControlButton& button, std::string_view key, ControlState state) {
  if (key.empty()) return;
  button.setTitleOffset({0, 6});
  button.setTitle(texts::button(key), "btn_font.fnt", state);
}

}  // namespace

Ref<ControlButton> GmControl::createButton(std::string_view normal, std::string_view pressed, Tap tap) {
  return createButton(normal, pressed, "", tap);
}

// An empty picture is logged, but the button is still made and returned.
Ref<ControlButton> GmControl::createButton(std::string_view normal, std::string_view pressed, std::string_view disabled,
                                           Tap tap, int priority) {
  if (normal.empty()) logWarn("a button was made without a picture");
  auto button = make<ControlButton>(normal, pressed, disabled);
  button->setAnchor(0.5f, 0.5f);
  // The name is the file name up to its first dot: "title_bg_2_1.png" gives "title_bg_2_1".
  // Without a dot, find() returns npos and substr() takes the whole text. Creators that get a key
  // replace this name later.
  button->setName(std::string(normal.substr(0, normal.find('.'))));
  if (tap) button->onTap(tap);
  button->setTouchPriority(priority);
  return button;
}

Ref<ControlButton> GmControl::createCaptionButton(std::string_view key, std::string_view normal,
                                                  std::string_view pressed, std::string_view disabled, Tap tap,
                                                  std::string_view font, float share) {
  auto button = createButton(normal, pressed, disabled, tap);
  button->setName(std::string(key));
  auto label = make<BitmapLabel>(texts::button(key), font);
  label->setAnchor(0.5f, 0.5f);
  constexpr float kWidest = 0.8f;
  // The smaller of two scales wins, so the label fits in both directions. With a share of 0.7, a
  // button of 200 x 60 and a label of 150 x 30, the height allows 0.7 * 60 / 30 = 1.4 and the
  // width 0.8 * 200 / 150 = 1.07; the label gets 1.07 and becomes 160 wide. A label of height 0
  // stays unscaled, as the division would fail.
  if (label->height() > 0)
    label->setScale(std::min(share * button->height() / label->height(), kWidest * button->width() / label->width()));
  button->add(label, button->width() / 2, button->height() / 2 + 2);
  return button;
}

Ref<ControlButton> GmControl::createTextButton(std::string_view key, Tap tap, int grey) {
  return createTextButton(key, "", tap, grey);
}

Ref<ControlButton> GmControl::createTextButton(std::string_view key, std::string_view disabledKey, Tap tap, int grey) {
  const Look& look = textLook(grey);
  auto button = createButton(look.normal, look.pressed, look.disabled, tap);
  // Without a key the button keeps the name of its picture, "btn_normal" or "btn_gray_normal".
  if (!key.empty()) button->setName(std::string(key));
  setCaption(*button, key, ControlState::Normal);
  setCaption(*button, disabledKey, ControlState::Disabled);
  return button;
}

Ref<ControlButton> GmControl::createImageButton(std::string_view picture, Tap tap) {
  const Look& look = imageLook(0);
  auto button = createButton(look.normal, look.pressed, look.disabled, tap);
  if (picture.empty()) return button;
  button->setName(std::string(picture.substr(0, picture.find('.'))));
  button->add(make<Sprite>(picture), button->width() / 2, button->height() / 2 + 7);
  return button;
}

Ref<ControlButton> GmControl::createImageScanle9Button(std::string_view picture, Size size, int priority) {
  auto button = createButton(picture, "", "", {}, priority);
  button->setBackground(make<NineSlice>(picture, Rect{0, 0, size.width, size.height}, Rect{}), ControlState::Normal);
  button->setSize(size);
  return button;
}

Ref<ControlButton> GmControl::createTitleButton(std::string_view key, int style, Tap tap) {
  if (style < 1 || style > 4) return {};
  if (style == 1) return createTitleButton("title_bg_0.png", "title_bg_0.png", "title_bg_0.png", key, tap);
  // Styles 2 to 4 have two pictures: style 3 shows "title_bg_3_1.png" when normal or disabled and
  // "title_bg_3_2.png" when pressed.
  const std::string normal = formatted("title_bg_%d_1.png", style);
  return createTitleButton(normal, formatted("title_bg_%d_2.png", style), normal, key, tap);
}

Ref<ControlButton> GmControl::createTitleButton(std::string_view normal, std::string_view pressed,
                                                std::string_view disabled, std::string_view key, Tap tap) {
  auto button = createButton(normal, pressed, disabled, tap);
  if (key.empty()) return button;
  button->setName(std::string(key));
  button->setTitle(texts::title(key), "title_font.fnt");
  return button;
}

// Leaves the disabled picture alone, because it is "btn_gray_normal.png" in both looks. An empty
// key keeps the present title, and the button's name does not change in either case.
void GmControl::grayButton(ControlButton* button, int grey, std::string_view key) {
  if (!button) return;
  const Look& look = textLook(grey);
  button->setPicture(look.normal, ControlState::Normal);
  button->setPicture(look.pressed, ControlState::Highlighted);
  if (!key.empty()) button->setTitle(texts::button(key), "btn_font.fnt");
}

Ref<Button> GmControl::createUIButton(std::string_view key, int grey) {
  auto button = make<Button>();
  dress(*button, textLook(grey));
  if (key.empty()) return button;
  button->setName(std::string(key));
  // grayUIButton() finds the label by this name. A button created without a key has no such child,
  // so a key passed to grayUIButton() later has no effect on it.
  button->add(make<PictureTextView>(texts::button(key), "btn_font.fnt"), 0, 6)->setName("normalTitle");
  return button;
}

void GmControl::grayUIButton(Button* button, int grey, std::string_view key) {
  if (!button) return;
  dress(*button, textLook(grey));
  if (auto* label = button->find<PictureTextView>("normalTitle"); label && !key.empty())
    label->setText(texts::button(key));
}

Ref<Button> GmControl::createImageUIButton(std::string_view picture) {
  auto button = make<Button>();
  dress(*button, imageLook(0));
  if (!picture.empty()) button->add(make<ImageView>(picture), 0, 7)->setName("textImg");
  return button;
}

void GmControl::grayImageUIButton(Button* button, int grey, std::string_view picture) {
  if (!button) return;
  dress(*button, imageLook(grey));
  if (auto* image = button->find<ImageView>("textImg"); image && !picture.empty()) image->load(picture);
}

Ref<ImageView> GmControl::createUITitle(std::string_view key) {
  auto bar = make<ImageView>("title_bg_0.png");
  bar->add(make<ImageView>("title_bg_1.png"), 0, 85);
  if (!key.empty()) bar->add(make<PictureTextView>(texts::title(key), "title_font.fnt"))->setName("titleLabel");
  return bar;
}

Ref<CheckBox> GmControl::createUICheckBox(std::string_view key, int style) {
  auto box = make<CheckBox>();
  // Another style still returns a box, but without pictures, whereas createTitleButton() returns
  // null for a style out of range.
  if (style >= 2 && style <= 4) {
    const std::string normal = formatted("title_bg_%d_1.png", style), chosen = formatted("title_bg_%d_2.png", style);
    box->load(normal, normal, chosen, chosen, chosen);
  }
  if (key.empty()) return box;
  box->setName(std::string(key));
  box->add(make<PictureTextView>(texts::title(key), "title_font.fnt"))->setName("titleLabel");
  return box;
}

Ref<Sprite> GmControl::createTitle(std::string_view key) {
  auto bar = make<Sprite>();
  bar->setSize(640, 68);
  // 320, 34 is the middle of the 640 x 68 bar. The second picture stands 85 above it, the same
  // offset that createUITitle() uses.
  bar->add(make<Sprite>("title_bg_1.png"), 320, 34 + 85);
  if (key.empty()) return bar;
  auto* label = bar->add(make<BitmapLabel>(texts::title(key), "title_font.fnt"), 320, 34);
  label->setAnchor(0.5f, 0.5f);
  return bar;
}

Ref<EditBox> GmControl::createEditBox(Size size, std::string_view background, const std::string& placeholder,
                                      EditBox::Hides hides, EditBox::Mode mode, EditBox::Delegate* delegate) {
  auto box = make<EditBox>(size, background);
  box->setFont(20, colors::black);
  box->setPlaceholder(placeholder, 14, colors::grey);
  box->setMaxLength(20);
  box->setHides(hides);
  box->setMode(mode);
  box->setDelegate(delegate);
  return box;
}

// The fallback is returned without a check that it exists.
std::string GmControl::getImageNameOrDefault(const std::string& name, const std::string& otherwise) {
  return files::exists(name) ? name : otherwise;
}

// The values combine as bits: 1 is FW, 2 is MF, 4 is DF and 8 is GK, so 3 = 1 + 2 gives "FW/MF"
// and 6 = 2 + 4 gives "MF/DF". Other sums, such as 5, and 0 give an empty text.
std::string GmControl::getPositionString(int line) {
  switch (line) {
    case 1:
      return "FW";
    case 2:
      return "MF";
    case 3:
      return "FW/MF";
    case 4:
      return "DF";
    case 6:
      return "MF/DF";
    case 8:
      return "GK";
    default:
      return "";
  }
}
