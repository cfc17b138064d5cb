// The bag's sale mode.
#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/TypedCount.h"
#include "Scenes/Equipment/Package/PackageLayer.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr TextKey kItemsSold{texts::popup, "p_sale_tip1"}, kNoItemChosen{texts::popup, "p_sale_tip2"},
    kItemSaleQuestion{texts::popup, "p_sale_tip3"};

}  // namespace

void PackageLayer::addSaleButtons() {
  // These buttons act on the chosen count of a row's entry, and all three go through choose(),
  // which keeps the count in range.
  rows_->onButton("less", this, &PackageLayer::onLess);
  rows_->onButton("more", this, &PackageLayer::onMore);
  rows_->onButton("all", this, &PackageLayer::onAll);
  buttons_ = add(make<SaleButtons>());
  buttons_->addRight(SaleButtons::Browsing, "btn_text_cs.png", {this, &PackageLayer::chushou});
  buttons_->addMiddle(SaleButtons::Selling, "queding", {this, &PackageLayer::onOk});
  buttons_->addRight(SaleButtons::Selling, "btn_text_qx.png", {this, &PackageLayer::onCancel});
}

// Items that the assistant is using can't be sold.
bool PackageLayer::isForSale(const ConfigGoodsItem& item) {
  const PlayerUtil& assistant = *PlayerUtil::getInstance();
  const int id = item.goodsVo.getGoodsId();
  // takeBag() gives status 1 to items with a known price. The two items named here are held back
  // while the matching assistant setting is on.
  return item.goodsVo.getSellStatus() == 1 && !(id == item::kRelationWash && assistant.getHelpRelation() == 1) &&
         !(id == item::kPotential && assistant.getHelpTexun() == 1);
}

void PackageLayer::setMode(SaleButtons::Mode mode) {
  // The response to a sale is applied to chosen_, so the choice must not be dropped by a change of
  // mode before it arrives.
  if (sale_.waiting()) return;
  buttons_->setMode(mode);
  dropChoice();
  showGoods();
  rows_->scrollToTop();
}

// Remembers the entry now, since the row may show another one when the player has finished typing.
void PackageLayer::editBoxBegan(EditBox* box) {
  const auto index = static_cast<size_t>(box->tag());
  // The list may have become shorter since the row was filled; then nothing is remembered and the
  // typed number is ignored.
  typedFor_ = index < goodsArray_.size() ? goodsArray_[index] : nullptr;
}

void PackageLayer::editBoxReturned(EditBox* box) {
  // The memory is emptied at the same time, so one input is applied once. Text that gives no
  // number counts as 0 and takes the entry out of the sale.
  if (typedFor_) choose(std::exchange(typedFor_, {}), typedCount(*box).value_or(0));
}

void PackageLayer::choose(const Ref<ConfigGoodsItem>& item, long long count) {
  // Comes before the check, so that the rows are also refreshed when the change is refused and a
  // typed number isn't left standing.
  rows_->refresh();
  if (sale_.waiting()) return;
  const bool wasChosen = item->getSaleNum() > 0;
  // With 5 in stock, 12 becomes 5 and -1 becomes 0. The count is a long long so that adding 1 to a
  // large number can't overflow before it is limited.
  item->setSaleNum(static_cast<int>(std::max(0LL, std::min<long long>(count, item->goodsVo.getGoodsNum()))));
  // Keeps the rule that chosen_ holds an entry once, and just while its number is above 0.
  if (item->getSaleNum() == 0)
    std::erase(chosen_, item);
  else if (!wasChosen)
    chosen_.push_back(item);
}

void PackageLayer::dropChoice() {
  for (const auto& item : chosen_) item->setSaleNum(0);
  chosen_.clear();
  typedFor_ = {};
}

void PackageLayer::onOk() {
  if (chosen_.empty()) return void(CommonTip::show(kNoItemChosen.text()));
  long long count = 0, coins = 0;
  for (const auto& item : chosen_) {
    count += item->getSaleNum();
    // Widened before the multiplication, since number times price may exceed an int.
    coins += static_cast<long long>(item->getSaleNum()) * item->goodsVo.getSellPrice();
  }
  CsCommonPop::show("", kItemSaleQuestion.text(count, coins), {this, &PackageLayer::saleCallback});
}

void PackageLayer::saleCallback() {
  std::string sale;
  // Pairs of id and number joined by "#": 3 of item 12 and 1 of item 15 give "12-3#15-1".
  for (const auto& item : chosen_)
    sale += formatted(sale.empty() ? "%d-%d" : "#%d-%d", item->goodsVo.getGoodsId(), item->getSaleNum());
  if (!sale.empty()) sale_.ask(this, &PackageLayer::onSalepropertysCb, &PropertyModel::saleSomePropertys, sale);
}

void PackageLayer::onSalepropertysCb() {
  for (const auto& item : chosen_) {
    GoodsExVo& goods = item->goodsVo;
    goods.setGoodsNum(goods.getGoodsNum() - item->getSaleNum());
    PropertyUtil::updatePropertyDecrease(goods.getGoodsType(), goods.getGoodsId(), item->getSaleNum());
    // Erases from the bag's list, not from chosen_, which this loop is walking and which keeps the
    // entry alive until dropChoice().
    if (goods.getGoodsNum() == 0) std::erase(allGoodsArray_, item);
  }
  // Must follow the loop, as it sets the sold numbers back to 0.
  dropChoice();
  showGoods();
  CommonTip::show(kItemsSold.text());
}
