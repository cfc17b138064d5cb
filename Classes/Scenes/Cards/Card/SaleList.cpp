/*
 * Keeps the rows of a sellable stock list and runs its two modes, browsing and selling. build()
 * asks the derived class for the entries, sorts them and has the rows drawn again through
 * fillRow(). Both ways of selling collect ids in sale_, ask the user, and then meet in
 * onConfirmed(); the response comes back through onSold(). setUp() must run first, because the
 * other methods use the rows and buttons it creates.
 */
#include "Scenes/Cards/Card/SaleList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Cards/Card/CardRules.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

void SaleList::setUp() {
  rows_ = StockList::on(*this, kind_.row, {this, &SaleList::fillRow}, kind_.freeBelow);
  rows_->onButton("head", this, &SaleList::onHead);
  rows_->onButton("lock", this, &SaleList::onLock);
  rows_->onButton("tick", this, &SaleList::onCell);
  buttons_ = add(make<SaleButtons>());
  buttons_->addMiddle(SaleButtons::Browsing, "chushou", {this, &SaleList::onChushou});
  buttons_->addRight(SaleButtons::Browsing, "btn_text_yjcs.png", {this, &SaleList::onOneKeySale});
  buttons_->addMiddle(SaleButtons::Selling, "queding", {this, &SaleList::onOk});
  buttons_->addRight(SaleButtons::Selling, "btn_text_qx.png", {this, &SaleList::onCancel});
}

std::vector<long long> SaleList::listed() const {
  std::vector<long long> ids;
  for (const Entry& entry : entries_) ids.push_back(entry.id);
  return ids;
}

void SaleList::build() {
  // The ticks live in the entries that are about to be replaced, so the ticked ids are saved
  // first. If 5 and 8 were ticked and 8 is no longer listed, only 5 is ticked afterwards.
  std::vector<long long> ticked;
  for (const Entry& entry : entries_)
    if (entry.ticked) ticked.push_back(entry.id);
  entries_ = entries();
  for (Entry& entry : entries_) entry.ticked = std::ranges::find(ticked, entry.id) != ticked.end();
  // Highest score first; entries with equal scores stay in the order in which entries() returned
  // them.
  std::ranges::stable_sort(entries_, std::ranges::greater(), &Entry::score);
  rows_->show(entries_.size());
  built();
}

void SaleList::setMode(SaleButtons::Mode mode) {
  // This must be read before the buttons change, since isSelling() asks them for the mode.
  const bool changes = isSelling() != (mode == SaleButtons::Selling);
  buttons_->setMode(mode);
  // Emptying the entries before build() drops the ticks, so a sale starts with nothing ticked and
  // cancelling forgets the choice.
  entries_.clear();
  build();
  if (changes) rows_->scrollToTop();
}

void SaleList::fillRow(Widget& row, size_t index) {
  showTick(row, entries_[index].ticked);
  row.get("tick")->setVisible(isSelling());
  row.get("price")->setVisible(isSelling());
  showRow(row, idAt(index));
}

void SaleList::showLock(Widget& row, int status) const {
  auto* lock = row.get<Button>("lock");
  lock->load(status == 1 ? "lock_1t.png" : "lock_2t.png");
  lock->setVisible(!isSelling());
}

void SaleList::onCell(size_t index) {
  entries_[index].ticked = !entries_[index].ticked;
  rows_->refresh();
}

void SaleList::onLock(size_t index) {
  // While a response is due, locking_ must keep its id, because onLocked() applies the status to
  // that id.
  if (isWaiting()) return;
  locking_ = idAt(index);
  sendLock(locking_);
}

void SaleList::onLocked(const BaseModel& model, int status) {
  if (CommonTip::showFailure(model)) return;
  setLock(locking_, status);
  build();
}

void SaleList::onOk() {
  // onSold() discards whatever sale_ holds, so the list must not be refilled while a request is
  // open.
  if (isWaiting()) return;
  sale_.clear();
  long long sum = 0;
  for (const Entry& entry : entries_) {
    if (!entry.ticked) continue;
    sale_.push_back(entry.id);
    sum += priceOf(entry.id);
  }
  if (sale_.empty()) return sayNothingTicked();
  CommonPop::askToGoOn(texts::popup(kind_.question, std::ssize(sale_), sum), "", {this, &SaleList::onConfirmed});
}

void SaleList::onOneKeySale() {
  if (isWaiting()) return;
  sale_.clear();
  // Counts the spares by star, with the star as index, so spares() must not return a star below 0
  // or above kMostSpareStars. Stars 1, 1 and 3 give the question the counts 2, 0 and 1.
  int byStar[cardRules::kMostSpareStars + 1] = {};
  long long sum = 0;
  for (const Spare& spare : spares()) {
    sale_.push_back(spare.id);
    ++byStar[spare.star];
    sum += priceOf(spare.id);
  }
  if (sale_.empty()) return void(CommonTip::show(texts::popup(kind_.nothingSpare)));
  CommonPop::askToGoOn(texts::popup(kind_.oneKeyQuestion, byStar[1], byStar[2], byStar[3], sum),
                       texts::popup(kind_.oneKeyNote), {this, &SaleList::onConfirmed});
}

void SaleList::onConfirmed() {
  std::string ids;
  // Joins the ids with commas and none in front: 5, 8 and 13 become "5,8,13".
  for (const long long id : sale_) ids += formatted(ids.empty() ? "%lld" : ",%lld", id);
  if (!ids.empty()) sendSale(ids);
}

void SaleList::onSold(const BaseModel& model) {
  // sale_ is emptied before the result is checked, so a failed sale leaves no ids behind either.
  const std::vector<long long> sold = std::exchange(sale_, {});
  if (CommonTip::showFailure(model)) return;
  for (const long long id : sold) discard(id);
  build();
}
