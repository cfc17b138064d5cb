/*
 * Shows packages on sale until a countdown ends, one group to a page. Entering, a finished
 * purchase and a countdown at zero all lead to requestOffer; enterCb then sorts the packages, and
 * updateUI rebuilds the page. shown_ points into offers_, so updateUI sets it anew after each
 * answer that has groups.
 */
#include "Scenes/Home/TimeMerchantPop.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Home/GoodsPicture.h"
#include "Util/SchedulerUtil.h"
#include "engine/ui/scroll.h"

namespace {

const Door door{"TimeMerchantPop", [](int) { return Ref<Layer>(make<TimeMerchantPop>()); }};

constexpr int kBought = 2;
std::string word(const char* key) { return StringHelp::get("activity.xml", key); }
long long now() { return SchedulerUtil::getInstance()->serverTime; }

// Prices 30 and 68 map to types 2 and 3, and any other price to 1. The type is sent with the
// package id when buying.
int getTypeByMoney(int money) { return money == 30 ? 2 : money == 68 ? 3 : 1; }

// What is on sale comes first, cheap things before dear ones.
bool before(const Ref<TimeMerchantVo>& a, const Ref<TimeMerchantVo>& b) { return a->getScore() < b->getScore(); }

}  // namespace

bool TimeMerchantPop::init() {
  if (!setUp({.board = "", .priority = -130, .closesOutside = true})) return false;
  root_ = addLayout("TimeMerchantPop.json");
  list_ = root_->get<ListView>("list");
  for (const char* arrow : {"btn1", "btn2"}) {
    root_->get(arrow)->onTap(this, &TimeMerchantPop::arrBtnCallback);
    // Both arrows stay hidden until updateUI knows how many groups there are.
    root_->get(arrow)->setVisible(false);
  }
  return true;
}

void TimeMerchantPop::onEnter() {
  Pop::onEnter();
  observe("buyFinishNotify", &TimeMerchantPop::requestOffer);
  every(1, &TimeMerchantPop::updateTimeLab);
  requestOffer();
}

void TimeMerchantPop::requestOffer() {
  model_.send(this, &TimeMerchantPop::enterCb, &TimeMerchantModle::getActivityInfo);
}

void TimeMerchantPop::enterCb(TimeMerchantModle& model) {
  if (CommonTip::showFailure(model)) return;
  offers_ = model.pushPackageDic;
  for (auto [place, group] : *offers_) {
    for (const auto& gift : group.packages) {
      // Status outweighs price while prices stay below 1000: a bought package at 6 scores 2006 and
      // falls behind one of status 1 at 648, which scores 1648.
      gift->setScore(gift->getStatus() * 1000 + gift->getMoney());
      // The group only tells how long is left, so the end is fixed against the server clock. A
      // package that already has a time keeps it.
      if (gift->getTime() == 0) gift->setTime(now() + group.remaining);
    }
    std::stable_sort(group.packages.begin(), group.packages.end(), before);
  }
  // Posted before the check for an empty offer, so listeners also learn that nothing is on sale
  // any more.
  notifications::post("HomeHandTmData", offers_);
  if (offers_->empty()) {
    CommonTip::show(word("tmEnd"));
    return close();
  }
  updateUI();
}

void TimeMerchantPop::updateUI() {
  const std::vector<long long> keys = offers_->keys();
  const int pages = std::min(2, static_cast<int>(keys.size()));
  // A reload may leave fewer groups: on page 1 with one group left, min(1, 0) returns to page 0.
  // enterCb has already ruled out an empty offer, so the index cannot fall below 0.
  page_ = std::min(page_, pages - 1);
  shown_ = offers_->at(keys[static_cast<size_t>(page_)]);
  root_->get("btn1")->setVisible(page_ == 1);
  root_->get("btn2")->setVisible(page_ == 0 && pages == 2);
  list_->removeAll();
  for (const auto& gift : shown_->packages) addGift(*gift);
  updateTimeLab();
}

void TimeMerchantPop::addGift(const TimeMerchantVo& gift) {
  Widget* row = list_->append(loadLayout("merchantGift.json"));
  row->get<TextView>("name")->setText(format(word("tmGift"), gift.getMoney()));
  row->get<TextView>("price")->setText(format(word("tmPrice"), gift.getPrice()));
  float x = 66;
  for (auto [place, goods] : gift.propDic) {
    row->addNode(goodsPicture(goods, 76), x, 58);
    x += 92;
  }
  auto* buy = row->get<Button>("buy");
  const bool open = gift.getStatus() != kBought;
  buy->setEnabled(open);
  buy->setGrey(!open);
  // The tag carries the package id and the user object the price type; buyBtnCallback reads both
  // back from the button.
  buy->setTag(gift.getId());
  buy->setUserObject(make<Box<int>>(getTypeByMoney(gift.getMoney())));
  buy->onTap(this, &TimeMerchantPop::buyBtnCallback);
}

void TimeMerchantPop::arrBtnCallback() {
  page_ = 1 - page_;
  updateUI();
}

void TimeMerchantPop::updateTimeLab() {
  if (!shown_ || shown_->packages.empty()) return;
  // The first package's end time stands for the whole group. 3725 seconds left are shown as 1, 2
  // and 5.
  const long long left = std::max(0LL, shown_->packages.front()->getTime() - now());
  root_->get<TextView>("time")->setText(format(word("tmTimeStr"), left / 3600, left / 60 % 60, left % 60));
  if (left > 0) return;
  // Clearing shown_ makes the next ticks return at once, so the end of the countdown sends one
  // request and not one each second.
  shown_ = nullptr;
  requestOffer();
}

void TimeMerchantPop::buyBtnCallback(Widget* button) {
  model_.send(this, &TimeMerchantPop::onBuyStatusCb, &TimeMerchantModle::getBuyStatus,
              as<Box<int>>(button->userObject())->value, button->tag());
}

void TimeMerchantPop::onBuyStatusCb(TimeMerchantModle& model) {
  CommonTip::show(model.getCode() == 200 ? StringHelp::get("store.xml", "nopay") : model.getMsg());
}
