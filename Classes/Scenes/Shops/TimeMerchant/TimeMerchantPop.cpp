/*
 * Loads a time-limited offer, lays out its packages as up to two lists side by side, and counts
 * down the time left. Entering the pop, a finished purchase, a changed diamond total and the end
 * of the countdown lead to requestOffer(). The answer goes to enterCb(), which closes the pop,
 * updates the shown packages in place, or rebuilds the lists with setData() and then updateUI().
 * The order matters, because the rows and the end times come from the sorted packages.
 */
#include "Scenes/Shops/TimeMerchant/TimeMerchantPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"

namespace {

const Door door{"TimeMerchantPop", [](int) { return Ref<Layer>(make<TimeMerchantPop>()); }};

constexpr size_t kMostPages = 2;
constexpr float kSide = 500;

// Packages on sale come first, and cheap ones before expensive ones.
bool before(const Ref<TimeMerchantVo>& a, const Ref<TimeMerchantVo>& b) { return a->getScore() < b->getScore(); }

}  // namespace

bool TimeMerchantPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  root_ = addLayout("TimeMerchantPop.json");
  root_->setVisible(false);  // until the packages are loaded
  auto* buy = root_->get<Button>("btn");
  buy->onTap(this, &TimeMerchantPop::buyBtnCallback);
  buy->setVisible(false);
  int tag = 0;
  for (const char* name : {"btn1", "btn2"}) {
    auto* arrow = root_->get<Button>(name);
    arrow->load("ad_arrow1.png", "ad_arrow2.png", "ad_arrow1.png");
    arrow->setTag(tag++);
    arrow->onTap(this, &TimeMerchantPop::arrBtnCallback);
  }
  return true;
}

void TimeMerchantPop::onEnter() {
  Pop::onEnter();
  observe("buyFinishNotify", &TimeMerchantPop::requestOffer);
  observe("teaminfo", &TimeMerchantPop::followPayment);
  scheduleUntilExit(1, &TimeMerchantPop::updateTimeLab);
  requestOffer();
}

void TimeMerchantPop::requestOffer() {
  // A total that later differs from this one makes followPayment() load the offer again.
  if (model_.send(this, &TimeMerchantPop::enterCb, &TimeMerchantModle::getActivityInfo))
    paid_ = user().teamInfo.getVipDiamond();
}

// The store may report a payment to the server long after its window has closed.
void TimeMerchantPop::followPayment() {
  if (user().teamInfo.getVipDiamond() != paid_) requestOffer();
}

void TimeMerchantPop::enterCb(TimeMerchantModle& model) {
  // A failed first load leaves nothing to show, so the pop closes. After a failed refresh the old
  // offer stays.
  if (CommonTip::showFailure(model)) return offer_ ? void() : close();
  const Ref<PushPackages> offer = model.pushPackageDic;
  tellPurchase(*offer);
  notifications::post("HomeHandTmData", offer);
  if (offer->empty()) {
    // The message is left out while a purchase is still unconfirmed.
    if (!paidFor_) CommonTip::show(texts::activity("tmEnd"));
    return close();
  }
  // After the countdown has ended running_ is false, so the new offer is laid out afresh even if
  // it holds the same packages.
  if (running_ && takeStatus(*offer)) return;
  setData(offer);
  updateUI();
}

// Each answer brings new objects, so packages are matched by id and price; one with a new price
// counts as another package. The result belongs to the offer and must not outlive it.
const TimeMerchantVo* TimeMerchantPop::sameIn(const PushPackages& offer, const TimeMerchantVo& gift) {
  for (auto [key, group] : offer)
    for (const auto& other : group.packages)
      if (other->getId() == gift.getId() && other->getMoney() == gift.getMoney()) return other.get();
  return nullptr;
}

// Updates which packages are bought and the time left, and keeps what the player has opened. Returns false if the
// selected package is no longer offered.
bool TimeMerchantPop::takeStatus(const PushPackages& offer) {
  const TimeMerchantVo* mine = selected();
  if (!mine || !sameIn(offer, *mine)) return false;
  size_t place = 0;
  // Groups and pages are paired by their order, as updateUI() created them. Groups beyond the last
  // page are skipped.
  for (auto [key, group] : offer)
    if (place < pages_.size()) pages_[place++].end = serverNow() + group.remaining;
  // The shown objects stay and only take the new status. They are not sorted again, because the
  // open row and the selection are positions in these lists.
  for (const Page& page : pages_)
    for (const auto& gift : page.group->packages)
      if (const TimeMerchantVo* loaded = sameIn(offer, *gift)) gift->setStatus(loaded->getStatus());
  updateBuyBtn();
  return true;
}

void TimeMerchantPop::setData(const Ref<PushPackages>& offer) {
  offer_ = offer;
  for (auto [key, group] : *offer_) {
    for (const auto& gift : group.packages) {
      // The status outweighs the price: a package on sale for 68 scores 1068 and a bought one for
      // 30 scores 2030. This holds while prices differ by less than 1000.
      gift->setScore(gift->getStatus() * 1000 + gift->getMoney());
      gift->setOpen(false);
      // Turns the time left into an end on the server's clock. A package that already has an end
      // keeps it.
      if (gift->getTime() == 0) gift->setTime(serverNow() + group.remaining);
    }
    std::stable_sort(group.packages.begin(), group.packages.end(), before);
  }
}

void TimeMerchantPop::updateUI() {
  root_->setVisible(true);
  auto* view = root_->get<PageView>("pageView");
  view->removeAll();
  // The old pages point to lists that have just been removed from the view, so they must go too.
  pages_.clear();
  page_ = 0;
  auto sheet = make<Panel>(kSide, kSide);
  // This panel is twice as wide as the sheet around it; arrBtnCallback() slides it by 500 to show
  // the second list.
  sheets_ = sheet->add(make<Panel>(kMostPages * kSide, kSide));
  for (auto [key, group] : *offer_)
    if (pages_.size() < kMostPages) addPage(*sheets_, group);
  view->addPage(sheet);
  // Opening the first package of each page also selects it, so the buy button has something to
  // sell at once.
  for (Page& page : pages_)
    if (!page.group->packages.empty()) open(page, 1);
  // Must come before updateTimeLab(), which does nothing while the countdown is not running.
  running_ = true;
  showArrows();
  updateBuyBtn();
  updateTimeLab();
}

void TimeMerchantPop::addPage(Node& sheets, PushPackage& group) {
  Page& page = pages_.emplace_back();
  page.group = Ref<PushPackage>(&group);
  page.list = sheets.add(make<ListView>(), kSide * static_cast<float>(pages_.size() - 1), 0);
  page.list->setSize(kSide, kSide);
  // All packages of a page share one countdown, taken from the first after sorting.
  page.end = group.packages.empty() ? serverNow() + group.remaining : group.packages.front()->getTime();
  for (int i = 1; i <= static_cast<int>(group.packages.size()); ++i) addRow(page, i);
}

void TimeMerchantPop::addRow(Page& page, int number) {
  const TimeMerchantVo& gift = *page.group->packages[static_cast<size_t>(number - 1)];
  auto* row = page.list->append(make<Panel>(kSide, 72.0f));
  auto* title = row->add(make<ImageView>("tm_bg1.png"), kSide / 2, 36);
  title->setTag(number);
  title->setName(formatted("gift %d", gift.getId()));
  title->onTap(this, &TimeMerchantPop::titleBtnCallback);
  row->add(make<ImageView>(formatted("tm_word%d.png", gift.getMoney())), kSide / 2, 36);
}

void TimeMerchantPop::updateTimeLab() {
  if (!running_) return;
  const long long left = std::max(0LL, pages_[page_].end - serverNow());
  // 3725 seconds left are passed on as 1, 2 and 5.
  root_->get<TextView>("time")->setText(texts::activity("tmTimeStr", left / 3600, left / 60 % 60, left % 60));
  // While a request is still waiting, the end is not handled yet; the next tick tries again.
  if (left > 0 || model_.waiting()) return;
  // Stops the countdown from sending a request every second.
  running_ = false;
  requestOffer();
}
