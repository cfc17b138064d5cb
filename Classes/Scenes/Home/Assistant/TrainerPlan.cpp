/*
 * Builds the trainer's job from an offer and works out its price in diamonds. The constructor sets
 * one match and the first cup, then takes over the last request as far as the offer still allows.
 * Later changes go through choose() and step(), which check refusals and limits before they write
 * to job_. The limits in canStep() serve both step() and callers that enable the arrows. Prices
 * are computed from job_ and offer_ on each call, so there is no total to keep up to date.
 */
#include "Scenes/Home/Assistant/TrainerPlan.h"

#include <algorithm>

namespace {

// The arrows skip the values between: upwards the number goes 0, 8, 9, 10, 11, and downwards from
// 8 straight to 0.
constexpr int kLeastEvents = 8, kMostEvents = 11;  // limits for the number of events, which can also be 0

const char* refusalBy(int status, const char* closed, const char* blocked) {
  if (status == kModeOpen) return nullptr;
  // A status that is neither closed nor blocked still refuses, but without a text.
  return status == kModeClosed ? closed : status == kModeBlocked ? blocked : "";
}

}  // namespace

TrainerPlan::TrainerPlan(const TrainerOffer& offer) : offer_(offer) {
  // These defaults come first, since restore() leaves them alone if the cup isn't played.
  job_.setMatchCount(1);
  setCup(0);
  restore(offer.lastRequest);
}

void TrainerPlan::restore(const HelpTrainMatchVo& last) {
  // Going through choose() drops a mode that was played last time but is refused now.
  for (const Mode mode : {kEliteClubs, kTower, kEuroCup, kPeak}) choose(mode, last.*flagOf(mode) == 1);
  if (plays(kEliteClubs)) {
    job_.setEventCount(last.getEventCount());
    job_.setMatchBoss(last.getMatchBoss());
    job_.setInspire(last.getInspire());
  }
  if (!plays(kEuroCup)) return;
  const TrainerEuroCupVo& cup = offer_.euroCupInfo;
  // The cup is played only if refusalOf() found at least one match left, so the upper limit is
  // never below 1. With 3 matches left, a last count of 5 becomes 3 and a count of 0 becomes 1.
  job_.setMatchCount(static_cast<int>(std::clamp<long long>(last.getMatchCount(), 1, cup.matchesLeft())));
  // If the last cup is no longer open, the index equals the size of the list. setCup() ignores
  // that, and the first cup stays chosen.
  setCup(std::ranges::find(cup.openTypes, last.getEuropeType()) - cup.openTypes.begin());
}

void TrainerPlan::setCup(size_t index) {
  const std::vector<int>& types = offer_.euroCupInfo.openTypes;
  if (index >= types.size()) return;
  cupIndex_ = index;
  job_.setEuropeType(types[index]);
}

int HelpTrainMatchVo::*TrainerPlan::flagOf(Mode mode) {
  constexpr int HelpTrainMatchVo::*kFlags[] = {&HelpTrainMatchVo::mRichFamily, &HelpTrainMatchVo::mTeamClimbingTower,
                                               &HelpTrainMatchVo::mEurope, &HelpTrainMatchVo::mPeak};
  // The order must match the enum: kEuroCup is 103, so index 2 gives mEurope.
  return kFlags[mode - kEliteClubs];
}

const char* TrainerPlan::refusalOf(Mode mode) const {
  if (mode == kEliteClubs) return refusalBy(offer_.haoMenInfo.getOpenStatus(), "tip1", "tip7");
  if (mode == kTower) return refusalBy(offer_.legendInfo.getOpenStatus(), "tip1", "tip2");
  if (mode == kPeak) return refusalBy(offer_.peakInfo.getOpenStatus(), "", "tip10");
  const TrainerEuroCupVo& cup = offer_.euroCupInfo;
  // A closed cup has its own text when no types are open. An open one can still be refused, for
  // want of types or of matches.
  if (const char* refusal = refusalBy(cup.getOpenStatus(), cup.openTypes.empty() ? "tip8" : "tip1", "")) return refusal;
  if (cup.openTypes.empty()) return "tip3";
  return cup.matchesLeft() < 1 ? "tip1" : nullptr;
}

const char* TrainerPlan::choose(Mode mode, bool chosen) {
  const char* refusal = refusalOf(mode);
  // A refused mode is cleared whatever the caller wants, and the refusal is returned even when the
  // mode is being deselected.
  job_.*flagOf(mode) = chosen && !refusal;
  return refusal ? refusal : "";
}

bool TrainerPlan::canStep(Arrow arrow) const {
  // The arrows declared before kPreviousCup belong to the elite clubs and the rest to the cup, so
  // the order of the enum matters.
  if (!plays(arrow < kPreviousCup ? kEliteClubs : kEuroCup)) return false;
  switch (arrow) {
    case kFewerEvents:
      return job_.getEventCount() > 0;
    case kMoreEvents:
      return job_.getEventCount() < kMostEvents;
    case kBossOff:
    case kBossOn:
      // Off is possible only while the boss is on, and on only while it is off.
      return (job_.getMatchBoss() == 1) == (arrow == kBossOff);
    case kInspireOff:
    case kInspireOn:
      return (job_.getInspire() == 1) == (arrow == kInspireOff);
    case kPreviousCup:
      return cupIndex_ > 0;
    case kNextCup:
      return cupIndex_ + 1 < offer_.euroCupInfo.openTypes.size();
    case kFewerMatches:
      return job_.getMatchCount() > 1;
    case kMoreMatches:
      return job_.getMatchCount() < offer_.euroCupInfo.matchesLeft();
  }
  return false;
}

const char* TrainerPlan::step(Arrow arrow) {
  if (!canStep(arrow)) return "";
  const int events = job_.getEventCount();
  switch (arrow) {
    case kFewerEvents:
      // The boss needs at least 8 events. Going from 8 to 0 is therefore refused until the boss is
      // off, just as kBossOn is refused below 8.
      if (events <= kLeastEvents && job_.getMatchBoss()) return "tip5";
      job_.setEventCount(events > kLeastEvents ? events - 1 : 0);
      break;
    case kMoreEvents:
      job_.setEventCount(events == 0 ? kLeastEvents : events + 1);
      break;
    case kBossOff:
    case kBossOn:
      if (arrow == kBossOn && events < kLeastEvents) return "tip4";
      job_.setMatchBoss(arrow == kBossOn);
      break;
    case kInspireOff:
    case kInspireOn:
      job_.setInspire(arrow == kInspireOn);
      break;
    case kPreviousCup:
    case kNextCup:
      setCup(arrow == kNextCup ? cupIndex_ + 1 : cupIndex_ - 1);
      break;
    case kFewerMatches:
    case kMoreMatches:
      // canStep() has already kept the result between 1 and the matches left.
      job_.mMatchCount += arrow == kMoreMatches ? 1 : -1;
  }
  return "";
}

long long TrainerPlan::getNeedDiamond() const {
  // The fee is added once for each mode played, so two modes pay it twice.
  const auto part = [this](Mode mode, long long price) { return plays(mode) ? price + offer_.fee : 0; };
  return part(kEliteClubs, eliteClubsPrice()) + part(kTower, offer_.legendInfo.getDiamond()) +
         part(kEuroCup, euroCupPrice()) + part(kPeak, offer_.peakInfo.getDiamond());
}

long long TrainerPlan::eliteClubsPrice() const {
  const TrainerHaoMenVo& prices = offer_.haoMenInfo;
  // Only zero or more than zero counts here: 8 events cost as much as 11.
  long long price = job_.getEventCount() == 0 ? prices.getDiamondZero() : prices.getDiamondOne();
  if (job_.getMatchBoss() == 1) price += prices.getMatchBoss();
  if (job_.getInspire() == 1) price += prices.getInspire();
  return price;
}

// Each match has a price. Matches beyond the free ones also have to be bought.
long long TrainerPlan::euroCupPrice() const {
  const TrainerEuroCupVo& cup = offer_.euroCupInfo;
  // With 3 free matches, 1 of them used, 2 are left. A job of 4 matches then pays for purchases 1
  // and 2. With none left and 2 bought before, a job of 2 matches pays for purchases 3 and 4. The
  // purchases are added to the price of all the matches.
  const long long matches = job_.getMatchCount(), freeOnes = 0LL + cup.getMaxMatchCount() - cup.getMatchCount();
  const long long bought = freeOnes > 0 ? 0 : cup.getBuyCount(), last = bought + matches - std::max(freeOnes, 0LL);
  long long price = matches * cup.getMatchDiamond();
  for (const auto& [purchase, diamonds] : cup.buyPrices)
    if (purchase > bought && purchase <= last) price += diamonds;
  return price;
}
