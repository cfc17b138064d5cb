// Part of HomeLayer: the next matches, the values for the red dots, and the current offers. One response has them all;
// it is requested each time the home tab is entered.
#include <algorithm>

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Control/ReloginUtil.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Home/HomeScreen/HomeLayer.h"
#include "Scenes/Home/HomeScreen/MatchInfoLayer.h"
#include "Util/Clock/Moments.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/settings.h"

namespace {

using Hub = MatchShowModel;
using Tips = TipFlags;

// Each row names a number in the response and the flag that takeTips() copies it to, so a new red
// dot value needs only a new row. The two names can differ: mGreenGrassAward fills mFierceStatus,
// and mPeakStatus fills mPeakTeamId. Both sides must be int members; other types, such as the
// nation status, are handled in takeTips() itself.
constexpr struct {
  int Hub::*from;
  int Tips::*to;
} kTips[] = {{&Hub::mActivityHuntStatus, &Tips::mActivityHuntStatus},
             {&Hub::mActivityFundStatus, &Tips::mActivityFundStatus},
             {&Hub::mStoryStatus, &Tips::mStoryStatus},
             {&Hub::mGreenGrassAward, &Tips::mFierceStatus},
             {&Hub::mOnTimeGatherStatus, &Tips::mOnTimeGatherStatus},
             {&Hub::mAnniversaryTaskStatus, &Tips::mAnniversaryTaskStatus},
             {&Hub::mStartPackageStatus, &Tips::mStartPackageStatus},
             {&Hub::mFootballTriviaAward, &Tips::mFootballTriviaStatus},
             {&Hub::mAdvertiseAwardStatus, &Tips::mAdvertiseAwardStatus},
             {&Hub::mPlutusCatStatus, &Tips::mPlutusCatStatus},
             {&Hub::mWorldHomeOpenStatus, &Tips::mWorldHomeOpenStatus},
             {&Hub::mWorldHomeAwardStatus, &Tips::mWorldHomeAwardStatus},
             {&Hub::mWorldCupTourOpenStatus, &Tips::mWorldCupTourOpenStatus},
             {&Hub::mWorldCupEggOpenStatus, &Tips::mWorldCupEggOpenStatus},
             {&Hub::mScratchStatus, &Tips::mScratchStatus},
             {&Hub::mInfiPlayerCuer, &Tips::mInfiPlayerCuer},
             {&Hub::mFootBallClassAward, &Tips::mFootBallClassAward},
             {&Hub::mPlayerAppoint, &Tips::mPlayerAppoint},
             {&Hub::mPeakStatus, &Tips::mPeakTeamId},
             {&Hub::mResFindbackStatus, &Tips::mResFindbackStatus},
             {&Hub::mFourYearGiftStatus, &Tips::mFourYearGiftStatus},
             {&Hub::mFourYearBingoStatus, &Tips::mFourYearBingoStatus},
             {&Hub::mGloryStatus, &Tips::mGloryStatus},
             {&Hub::mGreenTrainAward, &Tips::mGreenTrainStatus},
             {&Hub::mGreenTrainOpen, &Tips::mGreenTrainOpen},
             {&Hub::mAsianCupStatus, &Tips::mAsianCupStatus},
             {&Hub::mAsianCupBusStatus, &Tips::mAsianCupBusStatus},
             {&Hub::mChampionStatus, &Tips::mChampionStatus},
             {&Hub::mChampionAward, &Tips::mChampionAward},
             {&Hub::mFlipjoyStatus, &Tips::mFlipjoyStatus},
             {&Hub::mRedBagChatId, &Tips::mRedBagChatId},
             {&Hub::mRedBagType, &Tips::mRedBagType},
             {&Hub::mZoruvStatus, &Tips::mZorUvStatus},
             {&Hub::mLuckyTreeStatus, &Tips::mLuckyTreeStatus},
             {&Hub::mBwcStatus, &Tips::mBwcStatus},
             {&Hub::mBwcTip, &Tips::mBwcAward},
             {&Hub::mFootballTrialsStatus, &Tips::mFootballTrialsStatus},
             {&Hub::mTeensStatus, &Tips::mTeensStatus},
             {&Hub::mDebrisStatus, &Tips::mNewDebrisStatus},
             {&Hub::mTaNewCard, &Tips::mTaNewCardTip},
             {&Hub::mSpecialMaganizeStatus, &Tips::mSpecialMaganizeStatus},
             {&Hub::mWriteLegendStatus, &Tips::mWriteLegendStatus},
             {&Hub::mAssistantAwardStatus, &Tips::mAssistantAwardStatus},
             {&Hub::mInfyCardTip, &Tips::mInfyCardTip},
             {&Hub::mQuizAwardStatus, &Tips::mQuizAwardStatus},
             {&Hub::mLuxurySign, &Tips::mLuxurySign},
             {&Hub::mCumulativeLogin, &Tips::mCumulativeLogin},
             {&Hub::mWeekTaskStatus, &Tips::mWeekTaskStatus},
             {&Hub::mPeakSweepStatus, &Tips::mPeakSweepStatus},
             {&Hub::mTacticalMatchAwardStatus, &Tips::mTacticalMatchAwardStatus},
             {&Hub::mGuideGloryPalaceTip, &Tips::mGuideGloryPalaceTip},
             {&Hub::mSummitStatus, &Tips::mSummitStatus},
             {&Hub::mHonorLevelAndStarStatus, &Tips::mHonorLevelAndStarStatus},
             {&Hub::mHonorMallStatus, &Tips::mHonorMallStatus},
             {&Hub::mBootUniverseTip, &Tips::mBootUniverseStatus},
             {&Hub::mLfsStatus, &Tips::mLfsStatus},
             {&Hub::mLuxuryBingoStatus, &Tips::mLuxuryBingoStatus},
             {&Hub::mNationalCountryAward, &Tips::mNationalCountryAwardTip},
             {&Hub::mEuroTrouTip, &Tips::mEuroTrouTip},
             {&Hub::mAmerTrouTip, &Tips::mAmerTrouTip}};

constexpr int kBought = 2;

// Returns the seconds until a group of packages ends; 0 if all are bought or the time is over.
long long timeLeft(const PushPackage& group, long long now) {
  // Each package not yet bought overwrites the end, so the last of them in the group decides. If
  // none is left, the end stays 0, the difference is negative and the result is 0. With an end of
  // 1600 and now at 1000 it is 600.
  long long end = 0;
  for (const auto& package : group.packages)
    if (package->getStatus() != kBought) end = package->getTime();
  return std::max(0LL, end - now);
}

}  // namespace

// Also serves as the callback of the offer timer and of the notification "HomeNotifyMatchInfo".
// The response arrives in onMatchInfoCb().
void HomeLayer::requestMatchInfo() { hub_.ask(this, &HomeLayer::onMatchInfoCb, &MatchShowModel::getMatchShowInfo); }

// Called every second. Requests the matches again when the next one begins, and 15, 30 and 45 minutes later.
void HomeLayer::awaitResult() {
  constexpr int kQuarter = 15 * 60;
  // Takes the time of the previous check and stores the current one in one step. The maximum keeps
  // the stored time from running backwards if the server time is corrected. This happens before
  // the test for a match, so that a match that becomes known later is not compared with a long
  // outdated time.
  const long long since = std::exchange(checkedUntil_, std::max(checkedUntil_, serverNow()));
  if (kickOff_ < 0) return;
  // For a kick-off at 10000 the moments are 10000, 10900, 11800 and 12700. The first one reached
  // ends the loop, so a call sends at most one request even if several moments have passed.
  for (int quarter = 0; quarter < 4; ++quarter)
    if (Util::timesReached(kickOff_ + quarter * kQuarter, since) > 0) return requestMatchInfo();
}

// Stores the new state first and announces it last, so that the code behind dotsChanged() and
// "teaminfo" finds the values of this response.
void HomeLayer::onMatchInfoCb(MatchShowModel& model) {
  const MatchInfoVo* next = model.matchInfoDic.at(2);
  TimeVo time;
  // Tries the time as it was sent and then with seconds appended, so that "20:30" is also tried as
  // "20:30:00".
  for (const char* seconds : {"", ":00"})
    if (next) time.readClock(next->getMatchTime() + seconds);
  // Without a next match, -1 makes awaitResult() return before it looks at any moment.
  kickOff_ = next ? Util::getTimeForSec(time) : -1;
  matchInfo_->setConfigData(Ref<MatchShowModel>(&model));
  ratings_->refreshValue(model.honorRoomVo, 0);
  // Must be set before the dots are updated: topmatchStatus() shows the top match only while this
  // is 0.
  openSeverFirstDay_ = model.getOpenSeverFirstDay();
  copy(user().honorRoom, model.honorRoomVo, kHonorRoom);
  user().setLoginOrActyStatus(model.getAnniversaryStatus());
  checkPictureSet();
  takeTips(model);
  handleTmData(model.pushPackageDic.get());
  dotsChanged();
  notifications::post("teaminfo");
}

// Overwrites every flag in the table with each response. A value changed on the phone, such as the
// envelope id that openEnvelopeCb() sets to 0, therefore holds only until the next response.
void HomeLayer::takeTips(const MatchShowModel& model) {
  TipFlags& tips = *TipUtil::getInstance();
  for (const auto& [from, to] : kTips) tips.*to = model.*from;
  tips.setNationOpenStatus(model.nationInfoVo.getCountryLeagueStatus() > 0);
  PlayerUtil& players = *PlayerUtil::getInstance();
  // Three switches packed into the lowest bits: 5 is binary 101 and turns on the first and third,
  // but not the second.
  const int assistant = model.getNewAssistantStatus();
  players.setHelpCareer(assistant & 1);
  players.setHelpTexun(assistant >> 1 & 1);
  players.setHelpRelation(assistant >> 2 & 1);
}

// If the server has changed which set of pictures the account may see, the player has to log in again.
void HomeLayer::checkPictureSet() {
  AuditUtil& pictures = *AuditUtil::getInstance();
  const int now = pictures.getResFlag(), common = user().getResourceStatus();
  // A common status of 3 forces set 0. Otherwise an account with a status of its own keeps its
  // present set, and the rest get set 1 if the common status is 1, else 0. With a common status of
  // 1, no own status and set 0 in use, the wanted set is 1 and the pop appears.
  const int wanted = common == 3 ? 0 : user().getMyResourceStatus() != 0 ? now : common == 1;
  if (wanted == now) return;
  pictures.setResFlag(wanted);
  const int uid = ConfigInfo::getInstance()->getUid();
  // The keys contain the account's id, so that accounts on the same phone keep separate values.
  settings::setInt(formatted("%d-resType", uid), wanted);
  settings::setInt(formatted("%d-resDownloadFlag", uid), 1);
  settings::flush();
  CommonPop::show(texts::home("changeRes"), {ReloginUtil::getInstance(), &ReloginUtil::logout});
}

// Looks at no more than two groups of packages. The countdown shows the one that ends first.
void HomeLayer::handleTmData(Object* offers) {
  // Besides onMatchInfoCb(), the notification "HomeHandTmData" calls this. If the object is null
  // or of another type, the current offer and its countdown stay as they are.
  auto* groups = as<PushPackages>(offers);
  if (!groups) return;
  // Starts again from 0, which stands for no offer, so that a group that is gone cannot keep the
  // merchant visible.
  offerEnd_ = 0;
  const long long now = SchedulerUtil::getInstance()->serverTime;
  int looked = 0;
  // Goes through the keys because groups that are over are removed inside the loop. A removed
  // group still counts as one of the two.
  for (const long long key : groups->keys()) {
    if (++looked > 2) break;
    PushPackage& group = *groups->at(key);
    // Turns the remaining seconds into a fixed end, but only once per package. With 600 seconds
    // left at 1000 the end is 1600; if the same group comes in again at 1200, it stays 1600 and is
    // not pushed back.
    for (const auto& package : group.packages)
      if (package->getTime() == 0) package->setTime(now + group.remaining);
    const long long left = timeLeft(group, now);
    // The first running group sets the end directly, as a minimum with the initial 0 would always
    // be 0. For groups that end at 1600 and 1300 the result is 1300.
    if (left > 0)
      offerEnd_ = offerEnd_ ? std::min(offerEnd_, now + left) : now + left;
    else
      groups->remove(key);
  }
  // Also needed when no group is left: it resets the countdown and hides the merchant.
  updateTmBtn();
}

void HomeLayer::updateTmBtn() {
  if (offerEnd_) {
    offerTimer_->setCustomFormat(texts::activity("tmTime"), CommonTimer::HoursMinutesSeconds);
    offerTimer_->setFinishTime(offerEnd_);
  } else {
    offerTimer_->reset();
  }
  // The merchant's visibility depends on offerEnd_, and its row on the events, so the third and
  // fourth row are arranged again here.
  updateDay7();
}
