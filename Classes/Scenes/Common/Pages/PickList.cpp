/*
 * Runs a list of items with ticks. build() collects the items through gather() and offer(), and
 * showPicks() sorts them and drops ticks that no longer apply. ticked_ holds the truth about
 * ticks; showTicks() copies it to the items, where fillRow() reads it. A tap passes through
 * onCell() and mayTick() to tick(), and onOk() hands the result to chosen().
 */
#include "Scenes/Common/Pages/PickList.h"

#include <algorithm>

#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Helpers/LayoutHelp.h"

bool PickList::setUp(std::string_view titleKey, std::string_view rowLayout, const PageFrame& frame) {
  constexpr float kTitle = 65;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  SubLayer::setUp("", titleKey, frame);
  rows_ = addRows(rowLayout, {this, &PickList::fillRow});
  rows_->setName("picks");
  rows_->setPosition(10, layout.getMidLayoutBottom());
  rows_->setSize(width(), layout.getMidLayoutTop() - layout.getMidLayoutBottom() - kTitle);
  rows_->onButton("tick", this, &PickList::onCell);
  if (rows_->find("head")) rows_->onButton("head", this, &PickList::onHead);
  ok_ = add(GmControl::createTextButton("queding", {this, &PickList::onOk}),
            Vec{width() / 2, layout.getOffsetBottom() + 32}, 1);
  return true;
}

void PickList::onEnter() {
  SubLayer::onEnter();
  // On a return to the screen picks_ is usually filled, so the list is kept; an empty list is
  // gathered again.
  if (!fetch() && picks_.empty()) build();
}

PickList::Ids PickList::listed() const {
  Ids ids;
  for (const Pick& pick : picks_) ids.push_back(pick.id);
  return ids;
}

bool PickList::isTicked(long long id) const { return std::ranges::find(ticked_, id) != ticked_.end(); }

Vec PickList::listPoint() const { return {570, rows_->position().y + rows_->height() - 60.5f}; }

void PickList::offer(long long id, const Ref<ConfigItem>& item, long long score, bool locked) {
  item->setScore(score);
  picks_.push_back({id, item, locked});
}

void PickList::build() {
  // ticked_ stays, so gather() can still ask isTicked() for its scores.
  picks_.clear();
  gather();
  showPicks();
}

void PickList::showPicks() {
  std::ranges::stable_sort(picks_, [this](const Pick& a, const Pick& b) {
    return kind_.ascending ? a.item->getScore() < b.item->getScore() : a.item->getScore() > b.item->getScore();
  });
  // Drops ticks of ids that were not offered or are locked, including those from preset().
  // Otherwise they would count towards the limits without a row to untick.
  std::erase_if(ticked_, [this](long long id) {
    const auto pick = std::ranges::find(picks_, id, &Pick::id);
    return pick == picks_.end() || pick->locked;
  });
  rows_->setCount(picks_.size());
  showEmpty();
  showTicks();
  built();
}

void PickList::showEmpty() {
  if (empty_) std::exchange(empty_, nullptr)->remove();
  if (!picks_.empty()) return;
  const bool own = !kind_.empty.empty();
  const float top = own && !kind_.emptyInWindow ? LayoutHelp::getInstance()->getMidLayoutTop() : height();
  empty_ = add(make<Sprite>(own ? kind_.empty : "emptylist.png"), width() / 2, top * 3 / 4);
  empty_->setScale(own ? kind_.emptyScale : 0.5f);
  empty_->setName("empty");
}

void PickList::showTicks() {
  for (const Pick& pick : picks_) pick.item->setSelected(isTicked(pick.id));
  rows_->refresh();
  if (kind_.least > 0) GmControl::grayButton(ok_, ticked_.size() < kind_.least);
}

void PickList::fillRow(Widget& row, size_t index) {
  const Pick& pick = picks_[index];
  const bool ticked = pick.item->getSelected();
  showTick(row, ticked);
  row.get("tick")->setBright(!pick.locked);
  // Without unticks, a ticked box takes no taps: the player can only tick another row.
  row.get("tick")->setTouchable(!pick.locked && (kind_.unticks || !ticked));
  showRow(row, pick);
}

bool PickList::mayTick(const Pick&) {
  // A limit of 1 passes, because tick() replaces the old tick. With a limit of 3, a fourth tick is
  // refused.
  if (kind_.most <= 1 || ticked_.size() < kind_.most) return true;
  if (!kind_.tooMany.empty()) CommonTip::show(kind_.tooMany);
  return false;
}

void PickList::onCell(size_t index) {
  const Pick& pick = picks_[index];
  if (!isTicked(pick.id)) {
    if (mayTick(pick)) tick(index);
  } else if (kind_.unticks) {
    std::erase(ticked_, pick.id);
    showTicks();
    ticksChanged();
  }
}

void PickList::tick(size_t index) {
  // Does not ask mayTick(), so derived classes can go beyond the limit, but a locked row stays
  // unticked.
  if (index >= picks_.size() || picks_[index].locked) return;
  if (kind_.most <= 1) ticked_.clear();
  if (!isTicked(picks_[index].id)) ticked_.push_back(picks_[index].id);
  showTicks();
  ticksChanged();
}

void PickList::onOk() {
  // Starts from the listed ids instead of ticked_, to get the order of the list.
  Ids ids = listed();
  std::erase_if(ids, [this](long long id) { return !isTicked(id); });
  if (ids.size() < kind_.least) {
    if (!kind_.tooFew.empty()) CommonTip::show(kind_.tooFew);
    return;
  }
  // chosen() may close this screen; the reference keeps it alive for the check below, which avoids
  // closing it twice.
  const Ref<PickList> held(this);
  chosen(ids);
  if (kind_.closes && isOnStage()) leftItemCb(nullptr);
}
