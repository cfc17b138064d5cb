/*
 * Runs two recruiting tabs whose pages report taps through callbacks, while this layer sends the
 * requests and keeps the answers. Entering loads the voucher price, the voucher count and the
 * offers, and showOffers() hands them to both pages. A purchase spans a request and its callback,
 * so the coach's id, and for senior coaches the count, wait in fields in between. After an
 * ordinary signing the offers come from the answer; after a senior one they are adjusted here.
 */
#include "Scenes/Staff/Coach/StadiumCoachRecruitLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Events/ActivityComForGiftPop.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Scenes/Staff/Coach/CoachOfferPage.h"
#include "Scenes/Staff/Coach/CoachPage.h"
#include "Scenes/Staff/Coach/CoachZhiZunPop.h"
#include "Scenes/Staff/Coach/SeniorCoachPage.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kSeniorLevel = 100, kSeniorVip = 10, kMostSeniorCopies = 99;
constexpr int kOffersExpired = 4206;

}  // namespace

StadiumCoachRecruitLayer::StadiumCoachRecruitLayer(int firstTab) : firstTab_(firstTab) {}
StadiumCoachRecruitLayer::~StadiumCoachRecruitLayer() = default;

bool StadiumCoachRecruitLayer::init() {
  // Both pages are made before the tabs, whose functions just return them. They can therefore be
  // filled whichever tab is showing.
  ordinary_ = make<CoachOfferPage>();
  ordinary_->onSign = {this, &StadiumCoachRecruitLayer::sign};
  ordinary_->onRefresh = {this, &StadiumCoachRecruitLayer::refresh};
  ordinary_->onFeatured = {this, &StadiumCoachRecruitLayer::askFeatured};
  senior_ = make<SeniorCoachPage>();
  senior_->onSign = {this, &StadiumCoachRecruitLayer::askSeniorCount};
  add(make<Sprite>("title_bg_1.png"), 320, staffAreaTop() + 51);
  setTabs({{kOrdinary, "ptlt", [this] { return Ref<Node>(ordinary_); }},
           {kSenior, "gjlt", [this] { return Ref<Node>(senior_); }}},
          {.background = "coach_bkg1.jpg"}, firstTab_);
  return true;
}

void StadiumCoachRecruitLayer::madeButtons() {
  Node* button = tabButton(kSenior);
  seniorTip_ = button->add(make<TipItem>(), button->width() - 20, button->height() - 20);
}

void StadiumCoachRecruitLayer::onEnter() {
  TabHost::onEnter();
  requestEnter();
}

// The quantity pop calls back into this layer, so it is closed when the layer leaves. The
// reference is weak and is empty if the pop has gone already.
void StadiumCoachRecruitLayer::onExit() {
  if (quantity_) quantity_->close();
  TabHost::onExit();
}

// Only the senior tab is guarded, and either condition opens it: level 60 with VIP 10 gets in,
// level 99 with VIP 9 gets the tip and stays.
bool StadiumCoachRecruitLayer::mayLeave(int toTag) {
  const TeamInfoVo& team = user().teamInfo;
  if (toTag != kSenior || team.getLevel() >= kSeniorLevel || team.getVip() >= kSeniorVip) return true;
  CommonTip::show(texts::stadium("senior_coach_not_open"));
  return false;
}

// Opening the senior tab counts as having seen its news. The stored status is cleared as well,
// because enterCb() would otherwise show the mark again on the next load.
void StadiumCoachRecruitLayer::entered(int tag) {
  if (tag != kSenior) return;
  TipUtil::getInstance()->setSenoriCoachStatus(0);
  seniorTip_->hide();
}

void StadiumCoachRecruitLayer::requestEnter() {
  request_.ask(this, &StadiumCoachRecruitLayer::enterCb, &CoachRecruitModel::enter);
}

void StadiumCoachRecruitLayer::enterCb(CoachRecruitModel& model) {
  seniroCost_ = model.getSeniroCost();
  userTicket_ = model.getUserTicket();
  offers_ = model.recruitDic;
  showOffers();
  seniorTip_->setShown(TipUtil::getInstance()->getSenoriCoachStatus() >= 1);
}

void StadiumCoachRecruitLayer::showOffers() {
  ordinary_->showOffers(offers_);
  senior_->showVouchers(userTicket_, seniroCost_);
}

void StadiumCoachRecruitLayer::takePaidOffers(const CoachRecruitModel& model) {
  offers_ = model.recruitDic;
  showOffers();
}

void StadiumCoachRecruitLayer::refresh() {
  request_.send(this, &StadiumCoachRecruitLayer::refreshCb, &CoachRecruitModel::refresh);
}

// On a failure the old offers stay on the page.
void StadiumCoachRecruitLayer::refreshCb(CoachRecruitModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds)) return;
  takePaidOffers(model);
  CommonTip::show(texts::stadium("refreshsuccess"));
}

// The id is noted only if send() reports success, so a request that was not sent leaves the coach
// of an earlier signing in place for signCb().
void StadiumCoachRecruitLayer::sign(const CoachRecruitVo& offer) {
  if (offer.getRecruitId() > 0 &&
      request_.send(this, &StadiumCoachRecruitLayer::signCb, &CoachRecruitModel::sign, offer.getRecruitId()))
    signedCoachId_ = offer.getCoachId();
}

void StadiumCoachRecruitLayer::signCb(CoachRecruitModel& model) {
  // Expired offers are loaded anew before the failure itself is dealt with.
  if (model.getCode() == kOffersExpired) requestEnter();
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Grounds)) return;
  // The club's data changes before the pages are redrawn, so the redraw already finds the new
  // coach there.
  gainSenior(1);
  takePaidOffers(model);
  CommonTip::show(texts::stadium("signsuccess"));
}

// Adds signed senior coaches to the club's data, since the senior page shows them at once. Other coaches are added when
// the coach hall next loads its list.
void StadiumCoachRecruitLayer::gainSenior(int count) {
  // Null means that the signed coach is not one of the senior page's; nothing is added then.
  const CoachInstanceVo* senior = senior_->senior(signedCoachId_);
  if (!senior) return;
  if (CoachInstanceVo* owned = user().coachDic.at(signedCoachId_)) return owned->setNum(owned->getNum() + count);
  CoachInstanceVo& coach = user().coachDic.need(signedCoachId_);
  coach = *senior;
  coach.setStatus(kCoachOwned);
  // The first copy becomes the coach himself and only the rest count as spare cards. Three copies
  // of a new coach give 2, while three more for an owned coach with 4 give 7.
  coach.setNum(count - 1);
  CoachUtil::getInstance()->calcCoachDataItem(coach);
}

void StadiumCoachRecruitLayer::askFeatured() {
  request_.ask(this, &StadiumCoachRecruitLayer::bqZhizunCb, &CoachRecruitModel::benqiZhizun);
}

void StadiumCoachRecruitLayer::bqZhizunCb(CoachRecruitModel& model) { CoachZhiZunPop::show(model.zhizunArray); }

void StadiumCoachRecruitLayer::askSeniorCount(int coachId) {
  // A running request may still need signedCoachId_ in its callback, so a new choice is not
  // accepted until it has ended.
  if (request_.waiting()) return;
  if (seniroCost_ < 1) return requestEnter();  // the price is not loaded yet
  if (userTicket_ < seniroCost_) return void(CommonTip::show(texts::lineup("cheer_tip1")));
  signedCoachId_ = coachId;
  // The check for a price below 1 also protects this division. With a price of 20, 250 vouchers
  // allow 12 copies; 5000 would allow 250, which is cut to 99.
  const int most = std::min(userTicket_ / seniroCost_, kMostSeniorCopies);
  // A single affordable copy is signed at once, without asking for a number.
  if (most <= 1)
    seniorSign(1);
  else
    quantity_ = ActivityComForGiftPop::show({this, &StadiumCoachRecruitLayer::seniorSign}, most,
                                            {.price = seniroCost_,
                                             .coin = Currency::CoachTicket,
                                             .buys = false,
                                             .hint = {texts::activity, "rfg_input_tip"}},
                                            this);
}

// Called directly for one copy or by the quantity pop with the chosen number. The coach was stored
// by askSeniorCount().
void StadiumCoachRecruitLayer::seniorSign(int count) {
  if (request_.ask(this, &StadiumCoachRecruitLayer::seniorSignCb, &CoachRecruitModel::seniorSign, signedCoachId_,
                   count))
    signedCount_ = count;
}

void StadiumCoachRecruitLayer::seniorSignCb(CoachRecruitModel& model) {
  // The answer may lack the number of vouchers; the known one is kept then.
  userTicket_ = model.ticketsLeft.value_or(userTicket_);
  gainSenior(signedCount_);
  // The same coach may also be among the ordinary offers, so his state there is brought up to date
  // without another request. It follows the rule of gainSenior(): the first copy of a new coach is
  // not counted as a card.
  for (auto [id, offer] : offers_) {
    if (offer.getCoachId() != signedCoachId_) continue;
    const bool first = offer.getCoachStatus() == CoachRecruitVo::kNew;
    offer.setCoachNum(first ? signedCount_ - 1 : offer.getCoachNum() + signedCount_);
    if (first) offer.setCoachStatus(0);
  }
  showOffers();
  CommonTip::show(texts::stadium("signsuccess"));
}
