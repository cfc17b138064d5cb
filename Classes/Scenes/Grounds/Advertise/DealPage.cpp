/*
 * Carries out what the deal pages share: choosing the page for a kind, loading the data, signing,
 * and keeping events until they can be shown. Each response with data goes through onInfo() to the
 * derived page's show(), while differences between kinds come from DealKind. TimedDealPage adds a
 * countdown whose end either reloads or closes the page.
 */
#include "Scenes/Grounds/Advertise/DealPage.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/Advertise/AdvertiseHandLQZZLayer.h"
#include "Scenes/Grounds/Advertise/AdvertiseHandPPYXLayer.h"
#include "Scenes/Grounds/Advertise/AdvertisePublicWelfareLayer.h"
#include "Scenes/Matches/Haomen/HaomenViewLayer.h"

Ref<DealPage> DealPage::of(int kind, int brandId) {
  switch (kind) {
    case AdBrandVo::kMarketing:
      return make<AdvertiseHandPPYXLayer>(brandId);
    case AdBrandVo::kLeague:
      return make<AdvertiseHandLQZZLayer>(brandId);
    case AdBrandVo::kWelfare:
      return make<AdvertisePublicWelfareLayer>(brandId);
    default:
      return {};
  }
}

void DealPage::open(int kind, int brandId) {
  if (const auto page = of(kind, brandId)) LayerController::getInstance()->pushSubLayer(page);
}

void DealPage::setUp() {
  // kind_ is a reference, so the DealKind must outlive the page, as a constant at namespace level
  // does.
  AdvertisePage::setUp(kind_.layout, kind_.rule);
  timeBar_ = root_->get("img_time");
  if (auto* bar = as<ImageView>(timeBar_)) bar->load("cr_time_bg.png");
  card_ = root_->get<ImageView>("ad_bg");
  // Hidden until showBrand() has filled it and makes it visible.
  card_->setVisible(false);
}

void DealPage::onInfo(Model& model) {
  const bool failed = CommonTip::showFailure(model);
  // The failure is reported first, so the player learns why the page closes. Kinds with
  // closesWhenGone false stay open and keep their old contents.
  if (model.getCode() == Model::kGone && kind_.closesWhenGone) return close();
  if (failed) return;
  show(model);
  showFans(model.getFensi());
  refreshEvery(kind_.refreshSeconds);
  // While another screen covers the page, the event stays kept for a later response.
  if (isOnStage()) showEvent();
}

void DealPage::onQianyueCb(Model& model) {
  if (!CommonTip::showFailure(model)) keepEvent(model.getEventStatus(), model.getEventDesc());
  // alsoChanged is 0 for kinds that don't use it, so a successful code of 0 must be excluded
  // before comparing.
  if (model.getCode() != 0 && model.getCode() == kind_.alsoChanged)
    load();
  else
    reloadIfDone(model);
}

// The text of an event is kept until the player returns from the match.
void DealPage::challenged(AdvertisePvpModel& match) {
  if (match.getCode() == Model::kChanged)
    load();
  else
    keepEvent(match.getEventStatus(), match.getEventDes());
}

void DealPage::viewClub(const std::string& uid) { HaomenViewLayer::open({ViewedClub::kArenaRival, uid}); }

void DealPage::showEnded(bool ended) {
  timeBar_->get("lab_sign_succeed")->setVisible(ended);
  timeBar_->get("lab_time_des")->setVisible(!ended);
}

void DealPage::offer(Widget& button, bool offered, const char* title) {
  button.setVisible(offered);
  button.setEnabled(offered);
  // An empty title leaves the caption as it is, and a widget that isn't a Button is merely shown
  // or hidden.
  if (auto* titled = as<Button>(&button); titled && *title) titled->setCaption(texts::advertise(title));
}

void TimedDealPage::setUp() {
  // Has to come first, because it finds timeBar_, to which the countdown is added.
  DealPage::setUp();
  timer_ = addCountdown(*timeBar_, "lab_time_des");
  timer_->thenAsk({this, &TimedDealPage::timerCb});
}

// Stores isSigned for timerCb() and the time for giveUp(), then sets the timer. An ended deal with
// no time left resets the timer rather than giving it 0 seconds.
void TimedDealPage::showTime(int endTime, bool ended, bool isSigned) {
  isSigned_ = isSigned;
  left_ = endTime;
  if (ended && endTime <= 0)
    timer_->reset();
  else
    timer_->setLeftTime(endTime);
  timer_->setVisible(!ended);
  showEnded(ended);
}

void TimedDealPage::timerCb() {
  if (isSigned_)
    load();
  else
    close();
}
