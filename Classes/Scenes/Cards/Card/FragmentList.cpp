/*
 * Runs a page of fragments from loading to combining and selling, with the differences between
 * families read from kind_. Each entry requests the list; the response becomes items_, and row
 * indexes refer to that vector until the next response replaces it. Combining and selling return
 * an updated list in the same model, so takeChange() handles their failure, new rows and red dot
 * in one place.
 */
#include "Scenes/Cards/Card/FragmentList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Scenes/Cards/Card/CardDebrisSalePop.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"
#include "Util/Tips/TipUtil.h"

bool FragmentList::init() {
  rows_ = StockList::on(*this, "fragmentRow.json", {this, &FragmentList::fillRow});
  rows_->onButton("head", this, &FragmentList::onHead);
  rows_->onButton("combine", this, &FragmentList::onCombine);
  rows_->onButton("sell", this, &FragmentList::askSale);
  buttons_ = add(make<SaleButtons>());
  buttons_->addRight(SaleButtons::Browsing, "btn_text_yjhc.png", {this, &FragmentList::askCombineAll});
  // Without a send method there is no way into selling mode, so the "sell" buttons of the rows
  // stay hidden.
  if (kind_.sale.send) {
    buttons_->addMiddle(SaleButtons::Browsing, "chushou", {this, &FragmentList::onChushou});
    buttons_->addRight(SaleButtons::Selling, "btn_text_qx.png", {this, &FragmentList::onCancel});
  }
  return true;
}

void FragmentList::onEnter() {
  ScreenPage::onEnter();
  requestList();
}

void FragmentList::requestList() { request_.ask(this, &FragmentList::onList, kind_.list); }

void FragmentList::onList(CardDebrisListModel& model) {
  showItems(model);
  if (kind_.listSetsDot) updateDot();
  // The guide appears only if the family has one and the response reports a status of 0.
  if (kind_.introduction && model.getGuideStatus() == 0) NewbieHelperEnterPop::show(kind_.introduction);
}

bool FragmentList::takeChange(const CardDebrisListModel& model) {
  if (CommonTip::showFailure(model)) return false;
  showItems(model);
  updateDot();
  return true;
}

FragmentList::Items FragmentList::itemsFrom(const CardDebrisListModel& model,
                                            void (DebrisData::*read)(int, DebrisVo&)) {
  Items items;
  for (auto [id, stack] : model.debrisDic) {
    const auto item = make<ConfigDebrisItem>();
    (DebrisData::getInstance()->*read)(stack.getDebrisId(), item->debrisVo);
    // Set after the read, so that the id is the one from the stack. Combining and selling send it
    // back to the server.
    item->debrisVo.setId(stack.getDebrisId());
    item->setDebrisNum(stack.getNum());
    items.push_back(item);
  }
  return items;
}

void FragmentList::showItems(const CardDebrisListModel& model) {
  items_ = itemsOf(model);
  rows_->show(items_.size());
}

bool FragmentList::canCombine() const {
  // False for an empty list. Holding exactly the needed number is enough.
  return std::ranges::any_of(items_, [](const auto& item) { return isComplete(*item); });
}

void FragmentList::updateDot() const {
  TipUtil& tips = *TipUtil::getInstance();
  // Changes only this family's bit. With status 7 and dotBit 2, the rest is 5; a complete fragment
  // makes it 7 again, otherwise it stays 5.
  tips.setNewDebrisStatus((tips.getNewDebrisStatus() & ~kind_.dotBit) | (canCombine() ? kind_.dotBit : 0));
}

void FragmentList::setMode(SaleButtons::Mode mode) {
  buttons_->setMode(mode);
  // The rows show "combine" or "sell" depending on the mode, so they have to be filled again.
  rows_->refresh();
}

void FragmentList::fillRow(Widget& row, size_t index) {
  constexpr int kIcon = 1;
  constexpr Color kEnough{0, 255, 66}, kTooFew{255, 0, 0};
  const Ref<ConfigDebrisItem>& item = items_[index];
  Widget* head = row.get("head");
  // A row is filled more than once; without this the icons would pile up.
  head->removeByTag(kIcon);
  head->add(iconOf(item), head->size().middle(), 0, kIcon);
  row.get<TextView>("name")->setText(item->debrisVo.getName() + texts::reinforce("suipian"));
  auto* held = row.get<TextView>("held");
  held->setText(item->getDebrisNum());
  held->setColor(isComplete(*item) ? kEnough : kTooFew);
  row.get<TextView>("needed")->setText(texts::reinforce("hechengxuyao", item->debrisVo.getNeedNum()));
  row.get("combine")->setEnabled(isComplete(*item));
  row.get("combine")->setVisible(!buttons_->isSelling());
  row.get("sell")->setVisible(buttons_->isSelling());
}

void FragmentList::onHead(size_t index) {
  // Made only for its user object, and held here until the description has been shown.
  const Ref<TapItem> icon = iconOf(items_[index]);
  showGoodsInfo(icon.get());
}

void FragmentList::onCombine(size_t index) {
  // Keeps the promise that combine() is called only while no request is open; a second tap in the
  // meantime does nothing.
  if (!request_.waiting()) combine(items_[index]->debrisVo.getId());
}

void FragmentList::askCombineAll() {
  if (canCombine())
    CsCommonPop::show("", texts::popup(kind_.question), {this, &FragmentList::combineAll}, Align::Left);
  else
    CommonTip::show(texts::popup(kind_.nothingToCombine));
}

void FragmentList::combineAll() {
  // One request serves all families, despite its name; kind_.family tells the server which to
  // combine.
  request_.send(this, &FragmentList::onCombinedAll, &CardDebrisListModel::onekeyHeChengSkin, kind_.family);
}

void FragmentList::onCombinedAll(CardDebrisListModel& model) {
  if (!takeChange(model)) return;
  CommonTip::show(texts::popup("combineSucceed"));
  // Comes last, so a derived class can load what was made after the fragments are up to date.
  combinedAll();
}

// The dialog returns the fragment's id, not its row, so sell() doesn't depend on the order of
// items_.
void FragmentList::askSale(size_t index) {
  Pop::show<CardDebrisSalePop>(*items_[index], texts::reinforce(kind_.sale.hint),
                               Call<int, int>(this, &FragmentList::sell));
}

void FragmentList::sell(int id, int count) { request_.send(this, &FragmentList::onSold, kind_.sale.send, id, count); }

void FragmentList::onSold(CardDebrisListModel& model) {
  if (takeChange(model)) CommonTip::show(texts::reinforce(kind_.sale.gained, model.getGainNum()));
}
