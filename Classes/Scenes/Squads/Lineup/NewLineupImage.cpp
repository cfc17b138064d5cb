/*
 * Extends the general pitch page with what only the club's own lineup has: the coach, the stamina
 * refill, tips on the kit buttons and tutorial steps. Loading asks the server for the bench places
 * if none are known, otherwise just for the bookings, and both answers end in the same redraw. A
 * refill goes from button to popup to request, and its answer is applied only if the base accepts
 * it. The lesson hooks run once the saved lineup is shown, after a save, or on a notification.
 */
#include "Scenes/Squads/Lineup/NewLineupImage.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Club/TeamClub.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/ShownCard.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pitch/CoachHead.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Common/Tutorial/NewbieHelperTouch.h"
#include "Scenes/Squads/Lineup/NewLineupLayer.h"
#include "Scenes/Squads/Lineup/TrainPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Returns the position of the star of the user's club.
int keyPosition() {
  TeamClubVo club;
  TeamClub::getInstance()->getTeamClubById(user().teamInfo.getClub(), club);
  return club.getPosition();
}

// Sits 13 in from the button's top right corner, so the button needs its final size by now.
TipItem* cornerTip(Node& button) { return button.add(make<TipItem>(), button.width() - 13, button.height() - 13); }

}  // namespace

NewLineupImage::NewLineupImage() : SquadPitch(kClubMode) {}

bool NewLineupImage::init() {
  // The base has to be set up first: the lines below use its pitch view and kit buttons.
  if (!SquadPitch::init()) return false;
  view().zongHeItem().setBtnState(true);
  kitTips_[0] = cornerTip(*kitChoice_);
  kitTips_[1] = cornerTip(*kitToggle_);
  // The buttons rise with the bench but never sink below the view's own origin. A benchTop() of 20
  // lifts them by 52; one of -50 would give -18 and counts as 0.
  const float pitch = view().position().y + std::max(0.0f, view().benchTop() + 32);  // above the bench
  add(GmControl::createButton("train.png", "train.png", {this, &NewLineupImage::showRecovery}), Vec{60, pitch + 88}, 3)
      ->setName("recovery");
  auto* coach = add(make<CoachHead>(), Vec{580, pitch + 89}, 3);
  coach->onTap(coach, &CoachHead::showCoaches);
  coachTip_ = add(make<TipItem>(), coach->position() + coach->size().middle() - Vec{10, 10}, 3);
  observe("lineupPlayerUpdateTili", &NewLineupImage::onPlayerId);
  observe("updateRemouldPlayerItem", &NewLineupImage::onPlayerId);
  return true;
}

void NewLineupImage::onEnter() {
  // These lessons point at players of the saved lineup, so unsaved changes are dropped.
  constexpr int kLessons[] = {lesson::kSquadList, lesson::kLineup, lesson::kWear, lesson::kBench};
  if (std::ranges::any_of(kLessons, [](int lesson) { return NewbieHelper::getInstance()->checkCurHelper(lesson); }))
    setLineupChanged(false);
  SquadPitch::onEnter();
  observe("newhelper", &NewLineupImage::onLesson);
  observe("updateWoundAndPower", &NewLineupImage::updateWoundAndPower);
  // Tips are refreshed on each entry because their state may have changed on another screen.
  for (TipItem* tip : kitTips_) tip->setShown(TipUtil::getInstance()->getLevelStatus() >= 1);
  coachTip_->setShown(TipUtil::getInstance()->getSenoriCoachStatus() >= 1);
}

void NewLineupImage::load() {
  // The first request brings the bookings along with the bench places, so one answer serves both
  // needs.
  if (squad().benchPlaces().empty())
    status_.ask(this, &NewLineupImage::onSubPositionCb, &SubPosModel::getSubPosStatusList);
  else
    status_.ask(this, &NewLineupImage::onValueStatusCb, &SubPosModel::getTrainValueStatus);
}

void NewLineupImage::onSubPositionCb(SubPosModel& model) {
  // The places are stored before the redraw that onValueStatusCb() starts, so that it can already
  // use them.
  user().subPositionDic = model.alternateDic;
  onValueStatusCb(model);
}

void NewLineupImage::onValueStatusCb(SubPosModel& model) {
  bookings_ = model.getCardStatus();
  updateLineupView();
}

void NewLineupImage::showRatings(const SquadRatings& ratings) {
  SquadPitch::showRatings(ratings);
  view().zongHeItem().refreshValue(user().honorRoom, ratings.all);
}

// ---- stamina and injuries

void NewLineupImage::showRecovery() {
  // If the base has something to ask first, the popup stays closed and the player has to tap
  // again.
  if (asksFirst()) return;
  // Nothing is sent yet: the popup receives requestTiliAllup() as its callback.
  TrainPop::show(drinksNeeded(), parent(), {this, &NewLineupImage::requestTiliAllup});
}

void NewLineupImage::requestTiliAllup() {
  refill_.send(this, &NewLineupImage::tiliAllupCb, &LineupListModel::tiliAllup);
}

void NewLineupImage::tiliAllupCb(LineupListModel& model) {
  // An answer that takeRefill() rejects ends here, so neither the flag nor the notification
  // follows.
  if (!takeRefill(model)) return;
  user().setPlayerBattleSyncFlag(1);
  notifications::post("updatePuTaoNum");
}

// ---- lessons

void NewLineupImage::showedSaved() {
  // The hints point at places on the screen, which make sense only while this page is on stage.
  if (!isOnStage()) return;
  NewbieHelper& guide = *NewbieHelper::getInstance();
  const Vec bench = view().position() + Vec{57.5f, -70};
  if (guide.checkCurHelper(lesson::kSquadList))
    guide.checkHelpStep(lesson::kSquadList, 2, {320, LayoutHelp::getInstance()->getMidLayoutTop() - 30});
  if (guide.checkCurHelper(lesson::kLineup)) guide.checkHelpStep(lesson::kLineup, 2, bench);
  if (guide.checkCurHelper(lesson::kWear))
    guide.checkHelpStep(lesson::kWear, 2, view().position() + view().placeOf(keyPosition()));
  if (guide.checkCurHelper(lesson::kBench)) guide.checkHelpStep(lesson::kBench, 1, bench);
}

void NewLineupImage::saved() {
  NewbieHelper::getInstance()->checkSubHelpStep(lesson::kLineup, 5, NewbieHelper::backButton());
}

void NewLineupImage::onLesson(int step) {
  constexpr int kOpenStar = 703;
  // Step 703 opens the card of the star player, or does nothing if his position is vacant. Other
  // steps count only during the lineup lesson, where they move to the bench and then show the
  // touch guide from his position.
  if (step != kOpenStar) {
    if (!NewbieHelper::getInstance()->checkCurHelper(lesson::kLineup)) return;
    toBench();
    NewbieHelperTouch::show(keyPosition(), &view());
  } else if (const PlayerInstanceVo* star = squad().lineup().at(keyPosition())) {
    const auto card = ShownCard::owned(*star);
    // The slot is noted before the card is handed to the screen, so that the screen opens with it.
    card->slotPosition = star->getPosition();
    openScreen(kClubMode.cardScreen, card);
  }
}
