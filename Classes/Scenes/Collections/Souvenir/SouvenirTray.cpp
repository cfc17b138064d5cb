/*
 * Fills a horizontally scrolling table with the souvenirs that are not placed, and turns touches
 * on it into calls to the Hand given by the owner. A mostly sideways touch is left to the table.
 * Once a touch has gone far enough up or down, the tile under its start is carried, and moves are
 * reported until putDown ends the carrying on release, cancel or exit.
 */
#include "Scenes/Collections/Souvenir/SouvenirTray.h"

#include <algorithm>
#include <cmath>

#include "Model/Collections/Souvenir/SouvenirRules.h"
#include "engine/base/text.h"

namespace {

// Child tags by which a reused cell finds its tile, and the tile its name label.
constexpr int kTrayTileTag = 0, kTrayNameTag = 5;
constexpr float kPickUpWay = 20;

// Quality outweighs level, and level outweighs the added value. Quality 3, level 2 and value 50
// give 300,200,050. The order holds while levels stay below 1,000 and added values below 100,000.
long long trayScore(const SouvenirVo& one) {
  return one.getQuality() * 100'000'000LL + one.getLevel() * 100'000LL + one.getAddValue();
}

}  // namespace

SouvenirTray::SouvenirTray(const Hand& hand) : TableView(this, {640, 280}), hand_(hand) {
  setName("tray");
  setDirection(ScrollDirection::Horizontal);
  setAcross(2);
  setHasCards(true);
}

void SouvenirTray::show(const Dictionary<SouvenirVo>& owned, int cells) {
  items_.clear();
  for (auto [id, one] : owned)
    if (!souvenir::isPlaced(one) && (cells == kAllSizes || one.getCell() == cells))
      items_.push_back(make<ConfigSouvenirItem>(one));
  // A stable sort keeps souvenirs with equal scores in the dictionary's order, so they don't swap
  // places between calls.
  std::ranges::stable_sort(items_, std::greater(), [](const auto& item) { return trayScore(item->souvenirVo); });
  reloadInPlace();
}

Ref<TableCell> SouvenirTray::makeCell() {
  const auto cell = make<TableCell>();
  auto* tile = cell->add(make<SouvenirSmallItem>(), Vec{64, 30}, 0, kTrayTileTag);
  tile->setScale(0.9f);
  tile->onTap(this, &SouvenirTray::showCardCallback);
  // Lets the table receive the touch as well; it needs it for scrolling and picking up.
  tile->setSwallows(false);
  tile->add(make<Label>("", 18.0f), Vec{tile->width() / 2, -14}, 0, kTrayNameTag)->setAnchor(0.5f, 0.5f);
  return cell;
}

Ref<TableCell> SouvenirTray::tableCellAtIndex(TableView*, int index) {
  Ref<TableCell> cell = dequeue();
  if (!cell) cell = makeCell();
  const Ref<ConfigSouvenirItem>& item = items_[static_cast<size_t>(index)];
  auto* tile = cell->child<SouvenirSmallItem>(kTrayTileTag);
  tile->setConfigData(item);
  tile->setName(formatted("souvenir %d", index + 1));
  tile->child<Label>(kTrayNameTag)->setText(item->souvenirVo.getName());
  return cell;
}

SouvenirSmallItem* SouvenirTray::tileOf(size_t index) const {
  const TableCell* cell = cellAtIndex(static_cast<int>(index));
  return cell ? cell->child<SouvenirSmallItem>(kTrayTileTag) : nullptr;
}

// A tap doesn't count while a tile is being carried, so a drag is not also taken for a tap.
void SouvenirTray::showCardCallback(Node* tile) {
  if (!carried_) hand_.tapped(static_cast<SouvenirSmallItem*>(tile)->item()->souvenirVo.getId());
}

void SouvenirTray::touchMoved(const Touch& touch) {
  if (!carried_) {
    // A vertical way of 20 still scrolls and 21 picks up. From then on the table gets no more
    // moves, so it stands still under the carried tile.
    if (std::abs(touch.travelled().y) <= kPickUpWay) return TableView::touchMoved(touch);
    pickUpAt(touch.start);
  }
  if (carried_) hand_.moved(touch.now);
}

// Looks for the tile at the point where the touch began, not where it is now. If there is none,
// nothing is carried.
void SouvenirTray::pickUpAt(Vec window) {
  for (size_t index = 0; index < items_.size(); ++index) {
    SouvenirSmallItem* tile = tileOf(index);
    if (!tile || !tile->contains(window)) continue;
    carried_ = Ref(tile);
    tile->setGrayEnabled(true);
    return hand_.pickedUp(items_[index]->souvenirVo);
  }
}

void SouvenirTray::touchEnded(const Touch& touch) {
  TableView::touchEnded(touch);
  putDown(true);
}

void SouvenirTray::touchCancelled(const Touch& touch) {
  TableView::touchCancelled(touch);
  putDown(false);
}

// Leaving the scene during a drag counts as a cancelled touch, so the owner still gets its dropped
// call.
void SouvenirTray::onExit() {
  putDown(false);
  TableView::onExit();
}

void SouvenirTray::putDown(bool lifted) {
  if (!carried_) return;
  // carried_ is emptied before dropped is called, so a callback that leads back here finds nothing
  // to put down.
  std::exchange(carried_, {})->setGrayEnabled(false);
  hand_.dropped(lifted);
}
