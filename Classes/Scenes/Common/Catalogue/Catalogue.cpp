/*
 * Runs a grid of collectable items that can be narrowed by a filter or by a search for a name.
 * all_ keeps the full list and shown_ the part in the grid; filter and search both start from
 * all_, so their results never add up. Each new selection passes through show(), which updates the
 * grid and then calls narrowed(). addGrid() has to come first, since the other methods use the
 * grid, the empty picture and the filter it sets.
 */
#include "Scenes/Common/Catalogue/Catalogue.h"

#include <utility>

#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "Scenes/Common/Catalogue/GuidePlayerSearchPop.h"
#include "Util/Helpers/LayoutHelp.h"

bool Catalogue::addGrid(const CatalogueKind& kind, GuideFilter& filter) {
  constexpr float kTitle = 65;
  constexpr size_t kAcross = 4;
  kind_ = kind;
  // Only the address is kept, so the filter must live as long as the catalogue uses it.
  filter_ = &filter;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  // The grid reaches from this lower edge to 65 below the top of the middle area, which leaves
  // room for a title.
  const float low = layout.getMidLayoutBottom() + kind.foot, bar = layout.getOffsetBottom() + 32;
  grid_ = addRows(kind.cell, {this, &Catalogue::fillCell});
  grid_->setName("catalogue");
  grid_->setHasCards(true);
  grid_->setPosition(kind.left, low);
  grid_->setSize(width() - kind.left, layout.getMidLayoutTop() - kTitle - low);
  grid_->setAcross(kAcross);
  grid_->onButton("head", this, &Catalogue::onHead);
  empty_ = add(make<Sprite>("guidenull.png"), 320, layout.getMidLayoutTop() - 250);
  empty_->setName("empty");
  empty_->setVisible(false);
  if (kind.filters) {
    Control* button =
        add(GmControl::createImageButton("btn_text_sx.png", {this, &Catalogue::shaixuanCallback}), 560, bar);
    button->setName("filter");
  }
  if (kind.searches) add(GmControl::createTextButton("sousuo", {this, &Catalogue::searchCallback}), 320, bar);
  return true;
}

void Catalogue::onEnter() {
  SubLayer::onEnter();
  // The name of the notification comes from kind_, so addGrid() must have run before the layer
  // enters.
  observe(kind_.filtered, &Catalogue::applyFilter);
}

void Catalogue::setItems(std::vector<Item> items, bool filtered) {
  all_ = std::move(items);
  if (filtered) return applyFilter();
  show(all_);
  empty_->setVisible(shown_.empty());
}

void Catalogue::holdBack(std::vector<Item> items) {
  // The order matters: setItems() replaces all_ with an empty list, so the new items are stored
  // after it. They stay out of the grid until a filter or search reads all_; a grid that already
  // shows items keeps them.
  if (shown_.empty()) setItems({});
  all_ = std::move(items);
}

void Catalogue::show(std::vector<Item> items) {
  shown_ = std::move(items);
  grid_->setCount(shown_.size());
  grid_->scrollToTop();
  narrowed();
}

bool Catalogue::passes(const GuideFilter& filter, const Item& item) const {
  const auto* card = as<ConfigCardItem>(item.get());
  // An item that is not a player card never passes; nameOf() gives such an item an empty name.
  return card && filter.passes(card->playerVo);
}

std::string Catalogue::nameOf(const Item& item) const {
  const auto* card = as<ConfigCardItem>(item.get());
  return card ? card->playerVo.getName() : "";
}

void Catalogue::showHead(Widget& cell, const Item& item) {
  CardSmallItem& head = headOf<CardSmallItem>(cell);
  head.setConfigData(Ref<ConfigCardItem>(as<ConfigCardItem>(item.get())), false);
  head.setPositionEnabled(true);
  head.setGrayEnabled(!item->getSelected());
}

void Catalogue::showCell(Widget& cell, const Item& item) {
  showHead(cell, item);
  cell.get("plate")->setGrey(!item->getSelected());
  cell.get<TextView>("name")->setText(nameOf(item));
}

void Catalogue::shaixuanCallback() {
  // Reads and resets the flag in one step, so the full list returns only if a search had narrowed
  // the grid.
  if (std::exchange(isSearch_, false)) show(all_);
  filter_->searchName.clear();
  GuideFilterPop::show(*filter_, kind_.hideStars);
}

void Catalogue::applyFilter() {
  isFilter_ = true;
  // Works on a copy, because erasing from all_ would lose the items for the next filter.
  std::vector<Item> items = all_;
  std::erase_if(items, [this](const Item& item) { return !passes(*filter_, item); });
  show(std::move(items));
  empty_->setVisible(shown_.empty());
}

void Catalogue::searchCallback() {
  isFilter_ = false;
  empty_->setVisible(false);
  // Undoes any filter before the search window opens, so the player sees the whole list behind it.
  show(all_);
  Pop::show<GuidePlayerSearchPop>(GuidePlayerSearchPop::Search{this, &Catalogue::search});
}

void Catalogue::search(const std::string& text) {
  isSearch_ = true;
  std::vector<Item> items = all_;
  // Keeps names that contain the text anywhere, with upper and lower case distinct. An empty text
  // is found in every name and keeps all items.
  std::erase_if(items, [&](const Item& item) { return nameOf(item).find(text) == std::string::npos; });
  show(std::move(items));
}
