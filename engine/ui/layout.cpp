// A layout file is JSON: one object for each widget, with its children in "children". Keys that are left out have their
// defaults.
//
//   kind        widget, panel, image, button, checkBox, text, digits, fontText, field, bar, slider, scroll, list, pages
//               or the name of a class of the game (registerWidget)
//   name, tag   for look-ups; tag -1 by default
//   x, y        position of the anchor, from the parent's origin
//   w, h        size; by default that of the picture or text. For texts: the area in which they are laid out; with h 0
//               they get the height that they need
//   anchor      [0.5, 0.5] of its size; panels and scrolled kinds (scroll, list, pages): [0, 0] by default
//   scale       2 or [2, 1];  rotation: degrees, clockwise;  flip: [true, false];  z
//   visible, touch, bright: true or false. Buttons, check boxes and scrolled kinds take touches by default
//   color       "#RRGGBB" or [r, g, b];  opacity: 0 to 255
//   picture     the main one: image, button, box of a check box, bar, track of a slider, background of a panel
//   pressed, disabled, cross, crossDisabled, fill, thumb: further pictures of buttons, boxes and sliders
//   slice       true: nine-slice in thirds, or its middle [x, y, w, h] from the upper left corner
//   part        [x, y, w, h] of the picture, from its upper left corner
//   keepSize    true: pictures loaded later fill the size instead of changing it
//   text        the text itself, or key: its key in the text tables ("cloth.xml/title"). Buttons show it as a caption
//   fontSize, textColor (of captions), align: left, center, right;  valign: top, center, bottom
//   placeholder of a field: shown while its text is empty
//   font        of fontText: a ".fnt" file
//   strip, cell, first: for digits: the picture, [w, h] of one cell, the first character ("0")
//   background  of a panel: "#RRGGBBAA" or [r, g, b, a];  clip: true cuts off what lies outside
//   percent     of bars and sliders;  fromRight: true for bars that grow to the left
//   direction   of scrolled kinds: vertical, horizontal, both, none;  bounce;  margin between rows;  inner: [w, h]
//   animations  of the outermost widget: see layoutanimation.cpp
#include "engine/ui/layout.h"

#include <unordered_map>

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/whole.h"
#include "engine/ui/layoutfile.h"
#include "engine/ui/textarea.h"

namespace {

using Item = LayoutFile::Item;

std::string (*texts)(const std::string& key) = nullptr;

auto& ownKinds() {
  static std::unordered_map<std::string, std::function<Ref<Widget>()>, TextHash, std::equal_to<>> kinds;
  return kinds;
}

Ref<Widget> newWidget(const Item& item) {
  using Kind = LayoutFile::Kind;
  switch (item.kind) {
    case Kind::Widget:
      return make<Widget>();
    case Kind::Panel:
      return make<Panel>();
    case Kind::Image:
      return make<ImageView>();
    case Kind::Button:
      return make<Button>();
    case Kind::CheckBox:
      return make<CheckBox>();
    case Kind::Text:
      return make<TextView>("", item.fontSize);
    case Kind::Field:
      return make<TextArea>(Size{}, item.placeholder, item.fontSize);
    case Kind::Digits:
    case Kind::FontText:
      return make<PictureTextView>();
    case Kind::Bar:
      return make<LoadingBar>();
    case Kind::Slider:
      return make<SliderView>();
    case Kind::Scroll:
      return make<ScrollView>();
    case Kind::List:
      return make<ListView>();
    case Kind::Pages:
      return make<PageView>();
    case Kind::Own:
      break;
  }
  const auto own = ownKinds().find(item.ownKind);
  Ref<Widget> made = own == ownKinds().end() ? Ref<Widget>() : own->second();
  if (made) return made;
  logWarnOnce(formatted("No widget class \"%s\"", item.ownKind));
  return make<Widget>();
}

std::string textOf(const Item& item) {
  if (item.key.empty()) return item.text;
  return texts ? texts(item.key) : item.key;
}

void dressScroll(ScrollView& view, const Item& item) {
  if (!as<PageView>(&view)) view.setDirection(item.direction);  // pages are always side by side
  view.setBounces(item.bounce);
  if (auto* list = as<ListView>(&view)) list->setMargin(item.margin);
}

// Sets the properties that only some kinds have. A class of the game gets those of its base class.
void dress(Widget& widget, const Item& item) {
  if (auto* image = as<ImageView>(&widget)) {
    if (item.sliced) image->setNineSlice(item.slice);
    image->load(item.picture);
    if (item.part.width > 0) image->setPart(item.part);
    image->setKeepsSize(item.keepSize);
    image->setFlip(item.flipX, item.flipY);
  } else if (auto* text = as<TextView>(&widget)) {
    text->setFontSize(item.fontSize);
    if (item.size.width > 0) text->setArea(item.size);
    text->setAlign(item.align, item.valign);
    text->setText(textOf(item));
  } else if (auto* button = as<Button>(&widget)) {
    button->load(item.picture, item.pressed, item.disabled);
    if (item.sliced) button->setNineSlice(item.slice);
    if (std::string caption = textOf(item); !caption.empty())
      button->setCaption(caption, item.fontSize, item.textColor);
  } else if (auto* field = as<TextArea>(&widget)) {
    field->setAlign(item.align);
    field->setText(textOf(item));
  } else if (auto* panel = as<Panel>(&widget)) {
    if (item.background.a) panel->setBackground(item.background);
    if (!item.picture.empty()) panel->setBackground(item.picture, item.sliced, item.slice);
    panel->setClipping(item.clip);
    if (auto* scroll = as<ScrollView>(panel)) dressScroll(*scroll, item);
  } else if (auto* box = as<CheckBox>(&widget)) {
    box->load(item.picture, item.pressed, item.cross, item.disabled, item.crossDisabled);
  } else if (auto* digits = as<PictureTextView>(&widget)) {
    if (!item.strip.empty()) digits->setStrip(item.strip, item.cell.width, item.cell.height, item.first);
    if (!item.font.empty()) digits->setFont(item.font);
    digits->setText(textOf(item));
  } else if (auto* bar = as<LoadingBar>(&widget)) {
    bar->load(item.picture);
    bar->setFromRight(item.fromRight);
    bar->setPercent(item.percent);
  } else if (auto* slider = as<SliderView>(&widget)) {
    slider->load(item.picture, item.fill, item.thumb);
    slider->setPercent(toWhole(item.percent));
  }
}

Ref<Widget> build(const Item& item) {
  Ref<Widget> widget = newWidget(item);
  widget->setName(item.name);
  widget->setTag(item.tag);
  widget->setPosition(item.place);
  if (item.anchored) widget->setAnchor(item.anchor);
  dress(*widget, item);
  if (item.size.width > 0 || item.size.height > 0)
    widget->setSize(item.size.width > 0 ? item.size.width : widget->width(),
                    item.size.height > 0 ? item.size.height : widget->height());
  if (item.scale != Vec{1, 1}) widget->setScale(item.scale.x, item.scale.y);
  if (item.rotation != 0) widget->setRotation(item.rotation);
  if (item.z != 0) widget->setZ(item.z);
  if (item.colored) widget->setColor(item.color);
  if (item.opacity != 255) widget->setOpacity(item.opacity);
  if (!item.visible) widget->setVisible(false);
  if (item.touch) widget->setTouchable(*item.touch);
  if (!item.bright) widget->setBright(false);

  auto* list = as<ListView>(widget.get());
  auto* pages = as<PageView>(widget.get());
  if (auto* scroll = as<ScrollView>(widget.get()); scroll && item.inner.height > 0) scroll->setInnerSize(item.inner);
  for (const Item& child : item.children) {
    const Ref<Widget> made = build(child);
    if (list)
      list->append(made);
    else if (pages)
      pages->addPage(made);
    else
      widget->add(made);
  }
  return widget;
}

}  // namespace

Ref<Widget> loadLayout(std::string_view file) {
  const std::shared_ptr<const LayoutFile> layout = LayoutFile::find(file);
  return layout ? build(layout->root) : Ref<Widget>(make<Panel>());
}

void registerWidget(const std::string& kind, std::function<Ref<Widget>()> maker) {
  ownKinds()[kind] = std::move(maker);
}

LayoutTexts setLayoutTexts(LayoutTexts lookUp) { return std::exchange(texts, lookUp); }
