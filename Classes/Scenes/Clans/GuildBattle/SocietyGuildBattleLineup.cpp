/*
 * Lets the player exchange two clubs of the lineup by tapping one after the other. All drawing
 * starts from entries_: take fills it, and each item finds its record there through its tag.
 * itemEvent either changes the selection or, if statusOf marks the tapped item as a target, sends
 * the exchange. exchangeCb then swaps the two records in place, or loads the lineup again if one
 * of them was an empty slot.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLineup.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

constexpr float kLineupItemX = -66, kReserveHeight = 50;

void addLineupCaption(Widget& panel, size_t number, float y) {
  panel.add(make<TextView>(texts::society(formatted("lineuptext%d", number)), 22.0f), -253, y)->setAnchor(0, 0.5f);
}

// Exchanges the clubs of two records. Each record keeps its slot.
void exchangeClubs(SocietyLineupVo& one, SocietyLineupVo& other) {
  // The first swap moves the whole records, mType included, and the second gives mType back. Clubs
  // A and B with types 1 and 3 end up as B with 1 and A with 3.
  std::swap(one, other);
  std::swap(one.mType, other.mType);
}

}  // namespace

SocietyGuildBattleLineup::SocietyGuildBattleLineup(const SocietyGuildBattleLineupModel& lineup)
    : withReserves_(lineup.getMatchStatus() == SocietyGuildBattleLineupModel::kWithReserves) {
  take(lineup);
}

void SocietyGuildBattleLineup::take(const SocietyGuildBattleLineupModel& lineup) {
  // The selection is an index, which could mean another club after the list is rebuilt.
  selected_.reset();
  entries_.clear();
  // The server's slots count from 1 and entries_ from 0. A slot is added even if it is empty, so
  // the reserves begin at index 5.
  for (size_t slot = 1; slot <= kSlots; ++slot) entries_.emplace_back(lineup.clubDic.at(static_cast<int>(slot)));
  for (auto [uid, reserve] : lineup.teamDic) entries_.emplace_back(&reserve);
}

bool SocietyGuildBattleLineup::init() {
  addFrame();
  add(make<ImageView>("so_guild_text.png"), 320, 124);
  auto* panel = add(make<ImageView>(withReserves_ ? "so_guild_lineup1.png" : "so_guild_lineup2.png"), size().middle());
  // withReserves_ is set only in the constructor, so a later answer changes the rows of this list
  // but not whether it exists.
  if (withReserves_) addReserves(*panel);
  float y = panel->height() / 2 - (withReserves_ ? 140 : 144);
  for (size_t slot = 0; slot < kSlots; ++slot, y -= 57) {
    addLineupCaption(*panel, slot + 1, y);
    slots_.push_back(addItem(*panel, {kLineupItemX, y}, slot));
    slots_.back()->setName(formatted("slot %d", slot + 1));
  }
  return true;
}

void SocietyGuildBattleLineup::onEnter() {
  SocietyPage::onEnter();
  if (loadedState_.isOld()) requestLineup();
}

void SocietyGuildBattleLineup::requestLineup() {
  lineupModel_.ask(this, &SocietyGuildBattleLineup::onLineupList, &SocietyGuildBattleLineupModel::lineupList);
}

void SocietyGuildBattleLineup::addReserves(Widget& panel) {
  addLineupCaption(panel, 0, 275 - panel.height() / 2);
  reserves_ = panel.add(
      make<MixedRowList>(Size{panel.width(), 250}, MixedRowList::Fill{this, &SocietyGuildBattleLineup::showReserve}),
      -panel.width() / 2, 50 - panel.height() / 2);
  reserves_->setName("reserves");
  // This can't wrap below zero, since take adds an entry for each slot.
  reserves_->setRows(entries_.size() - kSlots, kReserveHeight);
}

void SocietyGuildBattleLineup::showReserve(Widget& row, size_t index) {
  // Row 0 of the list shows entry 5, the first after the slots.
  addItem(row, {row.width() / 2 + kLineupItemX, 25}, kSlots + index);
}

SocietyLineupItem* SocietyGuildBattleLineup::addItem(Widget& on, Vec place, size_t entry) {
  auto* item = on.add(make<SocietyLineupItem>(Call<SocietyLineupItem*>{this, &SocietyGuildBattleLineup::itemEvent}),
                      place, 0, static_cast<int>(entry));
  // showEntry reads the tag, so the item must have been added with it before.
  showEntry(*item);
  return item;
}

void SocietyGuildBattleLineup::showEntry(SocietyLineupItem& item) {
  const auto entry = static_cast<size_t>(item.tag());
  // An empty slot is drawn from a default record.
  item.setData(entries_[entry] ? *entries_[entry] : SocietyLineupVo());
  item.setItemStatus(statusOf(entry));
}

void SocietyGuildBattleLineup::showEntries() {
  for (SocietyLineupItem* item : slots_) showEntry(*item);
  if (reserves_) reserves_->refresh();
}

// Two reserves can't be exchanged with each other.
SocietyLineupItem::Status SocietyGuildBattleLineup::statusOf(size_t entry) const {
  using Status = SocietyLineupItem::Status;
  if (!selected_) return Status::Normal;
  if (entry == *selected_) return Status::Selected;
  // An exchange needs at least one slot. With entry 0 selected, every other entry is a target;
  // with reserve 6 selected, only entries 0 to 4 are.
  return entry < kSlots || *selected_ < kSlots ? Status::ExchangeTarget : Status::Normal;
}

void SocietyGuildBattleLineup::itemEvent(SocietyLineupItem* item) {
  // A running request still relies on the selection and the entries, so taps are ignored until its
  // answer.
  if (lineupModel_.waiting()) return;
  const auto entry = static_cast<size_t>(item->tag());
  if (statusOf(entry) == SocietyLineupItem::Status::ExchangeTarget) return requestExchange(entry);
  // A second tap on the same club clears the selection, and a tap on another reserve moves it
  // there.
  selected_ = selected_ == entry ? std::nullopt : std::optional(entry);
  showEntries();
}

void SocietyGuildBattleLineup::requestExchange(size_t partner) {
  // An empty slot has no record to ask, so its type comes from its index: index 2 gives type 3,
  // with an empty uid.
  const auto type = [this](size_t entry) {
    return entries_[entry] ? entries_[entry]->getType() : static_cast<int>(entry) + 1;  // an empty slot
  };
  const auto uid = [this](size_t entry) { return entries_[entry] ? entries_[entry]->getUid() : ""; };
  exchanged_ = {entries_[*selected_], entries_[partner]};
  lineupModel_.send(this, &SocietyGuildBattleLineup::exchangeCb, &SocietyGuildBattleLineupModel::exchange,
                    type(*selected_), type(partner), uid(*selected_), uid(partner));
}

void SocietyGuildBattleLineup::exchangeCb(SocietyGuildBattleLineupModel& model) {
  const auto [first, second] = exchanged_;
  // The selection also ends after a failure, so the player begins again with the first club.
  selected_.reset();
  if (!CommonTip::showFailure(model)) {
    // entries_ refers to these same records, so changing their contents is enough and its order
    // stays.
    if (first && second)
      exchangeClubs(*first, *second);
    else  // an empty slot was filled, so there is one reserve less
      requestLineup();
  }
  // If the lineup is being loaded again, this shows the old clubs without a selection until the
  // answer comes.
  showEntries();
}

void SocietyGuildBattleLineup::onLineupList(SocietyGuildBattleLineupModel& model) {
  if (model.getMatchStatus() == SocietyGuildBattleLineupModel::kClosed) {
    CommonTip::show(texts::society("lineuptext6"));
    return leftItemCb(nullptr);
  }
  loadedState_.note();
  take(model);
  // Must follow take and precede showEntries: the number of reserves may have dropped, and a row
  // beyond it would read past the end of entries_.
  if (reserves_) reserves_->setRows(entries_.size() - kSlots, kReserveHeight);
  showEntries();
}
