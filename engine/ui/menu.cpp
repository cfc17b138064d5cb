/*
 * Draws items made of pictures and lets the menu that holds them handle their touches. The menu
 * remembers the item under the finger in touched_ and shows it as selected; lifting the finger
 * activates that item, while a cancelled touch only resets its look.
 */
#include "engine/scene/taps.h"
#include "engine/ui/controls.h"

MenuItem::MenuItem(std::string_view normal, std::string_view selected)
    : pictures_{pictures::load(normal), selected.empty() ? Ref<Picture>() : pictures::load(selected)} {
  setAnchor(0.5f, 0.5f);
  if (pictures_[0]) setSize(pictures_[0]->size());
}

void MenuItem::setSelected(bool selected) { selected_ = selected; }

void MenuItem::activate() {
  const Ref<MenuItem> held(kept() ? this : nullptr);
  selected_ = false;
  tap_(this);
}

void MenuItem::draw(Canvas& canvas) {
  // Without a second picture, a selected item keeps showing the normal one.
  const Picture* shown = (selected_ && pictures_[1] ? pictures_[1] : pictures_[0]).get();
  if (!shown) return;
  Color tint = color();
  tint.a = static_cast<uint8_t>(drawnOpacity());
  canvas.picture(*shown, {0, 0, width(), height()}, tint);
}

Menu::Menu() { takeTouches(); }

MenuItem* Menu::itemAt(Vec world) const {
  const auto& all = children();
  // Goes backwards, so where items overlap the one added later gets the touch.
  for (size_t i = all.size(); i-- > 0;)
    if (auto* item = as<MenuItem>(all[i].get());
        item && item->isVisible() && item->isEnabled() && item->contains(world))
      return item;
  return nullptr;
}

bool Menu::touchBegan(const Touch& touch) {
  if (!isShown() || !visibleWindow().contains(touch.now)) return false;
  MenuItem* item = itemAt(touch.now);
  touched_ = item;
  if (!item) return false;
  taps::beganOn(*item);
  item->setSelected(true);
  return true;
}

// The look follows the finger from item to item.
void Menu::touchMoved(const Touch& touch) {
  MenuItem* item = itemAt(touch.now);
  if (touched_ == item) return;
  if (touched_) touched_->setSelected(false);
  touched_ = item;
  if (item) item->setSelected(true);
}

void Menu::touchEnded(const Touch&) {
  // The handler may destroy the item or the menu, so the item is held and the field cleared before
  // activate() runs.
  const Ref<MenuItem> item(touched_.get());
  touched_ = {};
  if (item) item->activate();
}

void Menu::touchCancelled(const Touch&) {
  if (touched_) touched_->setSelected(false);
  touched_ = {};
}
