/*
 * Runs a campaign as one layer that swaps three pages: difficulty, country and stage. The answer
 * to requestEnter() decides where the user starts: on the stage of the highest known match, or on
 * the difficulty page. From there control goes through requestTeam() to the countries, and through
 * jumpToXiaozuPage() to the first stage. A finished match leaves its outcome in result_ and won_,
 * and updateMatchResult() acts on it when the layer is entered again. The page pointers are the
 * state of the layer: a null pointer means that the page does not exist, and callbacks test them
 * before they act.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Campaigns/EuroCupPvePlayer.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/EuroCampaign/EuroCupCountries.h"
#include "Scenes/Matches/EuroCampaign/EuroCupDifficultPanel.h"
#include "Scenes/Matches/EuroCampaign/EuroCupHistoryLayer.h"
#include "Scenes/Matches/EuroCampaign/EuroCupMatches.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/draw/armature.h"

namespace {

Vec euroMainButton() { return {320, LayoutHelp::getInstance()->getOffsetBottom() + 32}; }

// Does nothing unless this lesson is the current one. The stages told here are 2, after the first
// answer, and 4, once the countries are shown.
void tellLesson(int stage) {
  if (NewbieHelper& guide = *NewbieHelper::getInstance(); guide.checkCurHelper(lesson::kEuroCup))
    guide.checkHelpStep(lesson::kEuroCup, stage, euroMainButton());
}

// The file has to be added before the armature is made, because make() refers to it only by its
// name.
Ref<Armature> freshCup() {
  constexpr const char* kFile = "ouzhoubei/ouzhoubei2016.ExportJson";
  Armature::removeFile(kFile);
  Armature::addFile(kFile);
  return make<Armature>("ouzhoubei2016");
}

// The factory ignores its int argument: the layer finds out by its own request which page to show.
const Door euroCupDoor{"EuroCupLayer", [](int) { return make<EuroCupLayer>(); }};

}  // namespace

bool EuroCupLayer::init() {
  ground_ = add(make<ImageView>("ec_bkg5.jpg"), Vec{width() / 2, height()}, -2);
  ground_->setAnchor(0.5f, 1);
  addBackBar(*this);
  add(freshCup(), Vec{50, height() / 2 + 50}, 1)->play("anim");
  return true;
}

void EuroCupLayer::onEnter() {
  SubLayer::onEnter();
  observe("EuroCupLayer", &EuroCupLayer::requestTeam);  // posted by the lesson, in place of a tap on the start button
  scheduleOnce(&EuroCupLayer::onEnterLogic, 0.1f);
}

// Returning from a match leaves result_ set, so its outcome is shown first, however old the counts
// are. A stage page without a result is loaded anew once the counts are old; while they are fresh,
// updateMatchResult() returns at once and the page stays as it is.
void EuroCupLayer::onEnterLogic() {
  if (stagePage_ && (result_ || !loadedState_.isOld()))
    updateMatchResult();
  else if (!difficultPage_)
    requestEnter();
  else if (!countryPage_)
    difficulties_->setDifficult(difficulties_->selectedDifficult());
  // Here only the counts are renewed, so the selected difficulty and an open country page stay,
  // unless takeCounts() finds that the count has dropped.
  if (difficultPage_ && loadedState_.isOld()) request_.ask(this, &EuroCupLayer::takeCounts, &EuroCupModel::info);
}

// Reads the page pointers, so it has to be called after they have been changed.
void EuroCupLayer::updateGround() { ground_->load(countryPage_ || stagePage_ ? "ec_bkg3.jpg" : "ec_bkg5.jpg"); }

// From the countries the back button goes up one page; elsewhere the base class handles it.
void EuroCupLayer::leftItemCb(Object* sender) {
  if (countryPage_)
    backToDifficultPage();
  else
    SubLayer::leftItemCb(sender);
}

// ---- the difficulty

void EuroCupLayer::requestEnter() { request_.ask(this, &EuroCupLayer::enterCb, &EuroCupModel::info); }

// Also used after a campaign has ended, to start over with fresh data. takeCounts() comes first
// because createDifficultPage() shows the counts it stores.
void EuroCupLayer::enterCb(EuroCupModel& model) {
  takeCounts(model);
  maxCount_ = model.getMaxCount();
  activityCount_ = model.getActivityCount();
  history_ = model.historyDic;
  matches_ = model.matchDic;
  // The user's country is the attacker in match 1. This restores the name for a campaign that was
  // begun earlier, when jumpToXiaozuPage() has not set it.
  if (const EuroCupPveVo* first = matches_.at(1)) countryName_ = first->getAtkName();
  int current = 0;
  // Without matches current stays 0, which belongs to no stage, so the difficulty page is made.
  // With matches 1 to 4 it is 4, and the KnockOut page is shown.
  for (auto [number, match] : matches_) current = std::max(current, match.getParam());
  if (const auto stage = EuroCupStage::of(current))
    showStage(*stage);
  else
    createDifficultPage(model);
  tellLesson(2);
}

void EuroCupLayer::createDifficultPage(const EuroCupModel& model) {
  if (stagePage_) std::exchange(stagePage_, nullptr)->remove();
  const Vec middle = size().middle();
  // The panel, buttons and labels made below belong to this page and go with it, but their
  // pointers are not cleared. Use difficulties_, start_, reset_, count_ and eventMark_ only while
  // difficultPage_ is not null.
  Widget& page = *(difficultPage_ = add(make<Widget>()));
  page.setName("difficulty page");
  page.setSize(size());
  auto* history = page.add(make<Button>("ec_history_1t.png", "ec_history_2t.png", "ec_history_1t.png"), width() - 100,
                           LayoutHelp::getInstance()->getMidLayoutTop() - 40);
  history->setName("history");
  history->onTap(this, &EuroCupLayer::historybtnCallBack);
  page.add(make<ImageView>(euroCupLogo()), middle + Vec{0, 274});
  auto* awards = page.add(make<EuroCupAwardPanel>(model.awardDic, model.getUserType()), middle - Vec{0, 233});
  difficulties_ =
      page.add(make<EuroCupDifficultPanel>(awards, model.getUserType(), model.sloganDic), middle - Vec{0, 44});
  eventMark_ = page.add(make<ImageView>("nd_text.png"), middle - Vec{54, 324});
  eventMark_->setName("event");
  count_ = addText<TextView>(page, "", middle - Vec{130, 358}, {.size = 22});
  count_->setName("campaigns left");
  reset_ = page.add(make<Button>("goumai002_1t.png", "goumai002_2t.png", "goumai002_3t.png"), middle + Vec{100, -358});
  reset_->setName("reset");
  reset_->onTap(this, &EuroCupLayer::resetBtnTouchEvent);
  start_ = page.add(GmControl::createUIButton("kaishi"), euroMainButton());
  start_->onTap(this, &EuroCupLayer::startBtnTouchEvent);
  difficulties_->setDifficult(model.getUserType());
  // Needs start_, reset_, count_ and eventMark_, so it has to follow their creation.
  updateDifficultPage();
  updateGround();
}

// Exactly one of the two buttons is enabled: with 2 campaigns left it is start, with 0 it is
// reset.
void EuroCupLayer::updateDifficultPage() {
  start_->setEnabled(matchCount_ >= 1);
  reset_->setEnabled(matchCount_ < 1);
  count_->setText(texts::worldcup("tiaozhan", matchCount_, maxCount_));
  eventMark_->setVisible(activityCount_ > 0);
}

void EuroCupLayer::startBtnTouchEvent() { requestTeam(); }

void EuroCupLayer::resetBtnTouchEvent() {
  EuroCupResetPop::show(resetCount_, resetDiamond_, {this, &EuroCupLayer::requestReset});
}

void EuroCupLayer::requestReset() { request_.send(this, &EuroCupLayer::resetCb, &EuroCupModel::reset); }

// showFailure() returns true when the reset failed, and then the old counts stay.
void EuroCupLayer::resetCb(EuroCupModel& model) {
  if (!OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Matches)) takeCounts(model);
}

// Shared by the full load, the later refresh and the reset. It also runs before any page exists,
// hence the test at the end.
void EuroCupLayer::takeCounts(EuroCupModel& model) {
  loadedState_.note();
  // Has to come before matchCount_ is overwritten, as it compares the old count with the new one:
  // 1 held and 0 received closes the country page.
  if (model.getMatchCount() < matchCount_) backToDifficultPage();  // a campaign was swept, but the response was lost
  matchCount_ = model.getMatchCount();
  resetCount_ = model.getResetCount();
  resetDiamond_ = model.getResetDiamond();
  if (difficultPage_) updateDifficultPage();
}

void EuroCupLayer::historybtnCallBack() {
  const int difficulty = difficulties_->selectedDifficult();
  const auto last = history_.find(difficulty);
  // A difficulty without an entry and one with an empty entry get the same tip, so the history
  // page is not opened without matches.
  if (last == history_.end() || last->second.empty()) return void(CommonTip::show(texts::worldcup("no_history")));
  LayerController::getInstance()->pushSubLayer(make<EuroCupHistoryLayer>(last->second, difficulty));
}

// ---- the country

void EuroCupLayer::requestTeam() {
  // The lesson can call this without a tap on the button, so it checks here that the difficulty
  // page exists and is not covered by the countries.
  if (!difficultPage_ || countryPage_) return;
  const int difficulty = difficulties_->selectedDifficult();
  // difficulty_ changes only if ask() returns true. The country page, the player pop and
  // backToDifficultPage() use this stored value instead of asking the panel again.
  if (request_.ask(this, &EuroCupLayer::teamCb, &EuroCupModel::team, difficulty)) difficulty_ = difficulty;
}

// The difficulty page is hidden, not removed, so that backToDifficultPage() can show it again
// without a request.
void EuroCupLayer::teamCb(EuroCupModel& model) {
  sweepPrice_ = model.getSaodangDiamond();
  difficultPage_->setVisible(false);
  countryPage_ = add(
      make<EuroCupCountries>(difficulty_, model.winCountryDic, Call<int>(this, &EuroCupLayer::countryIconTouchEvent)));
  updateGround();
  tellLesson(4);
}

void EuroCupLayer::countryIconTouchEvent(int countryId) {
  // Kept because both callbacks of the pop come without arguments; requestSaodang() and
  // jumpToXiaozuPage() read the country from here.
  countryId_ = countryId;
  EuroCupPlayerPop::show(difficulty_, countryId, sweepPrice_, {this, &EuroCupLayer::jumpToXiaozuPage},
                         {this, &EuroCupLayer::requestSaodang});
}

void EuroCupLayer::requestSaodang() {
  request_.send(this, &EuroCupLayer::saodangCb, &EuroCupModel::saodang, countryId_);
}

// Does nothing without a country page, so takeCounts() and saodangCb() can call it whatever page
// is shown.
void EuroCupLayer::backToDifficultPage() {
  if (!countryPage_) return;
  std::exchange(countryPage_, nullptr)->remove();
  difficultPage_->setVisible(true);
  difficulties_->setDifficult(difficulty_);
  updateGround();
}

// On failure the country page stays open. On success only the number of campaigns left is taken
// over; the reset count and its price keep their values.
void EuroCupLayer::saodangCb(EuroCupModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Matches)) return;
  matchCount_ = model.getMatchCount();
  gainAndShow(model.saodangAwards);
  backToDifficultPage();
  if (difficultPage_) updateDifficultPage();
}

// ---- the matches

void EuroCupLayer::jumpToXiaozuPage() {
  // The page changes only if the request was sent. The group stage is then shown with no matches,
  // and startCb() fills it when the answer arrives.
  if (!countryPage_ || !request_.send(this, &EuroCupLayer::startCb, &EuroCupModel::start, countryId_)) return;
  EuroCupPvePlayerVo country;
  EuroCupPvePlayer::getInstance()->getCountryInfoWithType(difficulty_, countryId_, country);
  countryName_ = country.getName();
  matches_.clear();
  showStage(EuroCupStage::Group);
}

void EuroCupLayer::startCb(EuroCupModel& model) {
  // The country and difficulty pages are already gone by now, so a failed start has to load the
  // difficulty page anew.
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Matches)) return jumpToDifficultPage();
  matches_ = model.matchDic;
  if (stagePage_) stagePage_->show(matches_);
}

// Replaces the page that is shown.
void EuroCupLayer::showStage(EuroCupStage::Stage stage) {
  if (countryPage_) std::exchange(countryPage_, nullptr)->remove();
  if (difficultPage_) std::exchange(difficultPage_, nullptr)->remove();
  if (stagePage_) stagePage_->remove();
  stagePage_ = add(make<EuroCupStage>(stage));
  // tellResult() looks this button up by the name "kaishibisai".
  stagePage_->add(GmControl::createUIButton("kaishibisai"), euroMainButton())
      ->onTap(this, &EuroCupLayer::startMatchBtnTouchEvent);
  stagePage_->show(matches_);
  updateGround();
}

void EuroCupLayer::startMatchBtnTouchEvent() {
  startEuroCupMatch(this, stagePage_->nextOf(matches_), {this, &EuroCupLayer::onMatchCb});
}

// Only stores the outcome and updates matches_; the page is redrawn by updateMatchResult() when
// the layer is entered again. A status other than 0 means that the campaign goes on.
void EuroCupLayer::onMatchCb(EuroCupPveModel& match) {
  result_ = {match.matchId(), match.getMatchStatus() != 0, match.lead() > 0};
  won_ = match.gains.drops;
  if (EuroCupPveVo* played = matches_.at(match.matchId())) {
    played->setMatchStatus(EuroCupPveVo::Played);
    played->setAtkScore(match.home.score);
    played->setDefScore(match.away.score);
  }
  const int next = match.getNextParam();
  // No match follows if the next number is that of the match just played, or lies outside the
  // stages.
  if (next == match.matchId() || !EuroCupStage::of(next)) return;
  if (EuroCupPveVo* known = matches_.at(next)) return known->setMatchStatus(EuroCupPveVo::Next);
  // A following match that is not in matches_ yet is built from the sides named in the model, so
  // the next stage can be shown without another request.
  EuroCupPveVo& following = matches_.need(next);
  following.setParam(next);
  following.setMatchStatus(EuroCupPveVo::Next);
  following.setAtkName(match.getNextAtkName());
  following.setAtkIcon(match.getNextAtkIcon());
  following.setDefName(match.getNextDefName());
  following.setDefIcon(match.getNextDefIcon());
}

void EuroCupLayer::updateMatchResult() {
  // Taking the result out makes sure it is handled once: entering the layer again later finds
  // nothing to tell.
  const std::optional<Result> result = std::exchange(result_, std::nullopt);
  if (!result) return;
  stagePage_->show(matches_, result->goesOn);
  switch (stagePage_->stage()) {
    case EuroCupStage::Group:
      // The group is judged only after its last match. After match 1 or 2 the next number is still
      // in the group and the user plays on; after match 3 the next is 4, in KnockOut, and goesOn
      // decides.
      if (EuroCupStage::of(result->match + 1) == EuroCupStage::Group) return;
      return tellResult(result->goesOn ? EuroCupAnimation::ThroughGroup : EuroCupAnimation::OutInGroup);
    case EuroCupStage::KnockOut:
      if (!result->goesOn) return tellResult(EuroCupAnimation::OutInKnockOut);
      // After match 4 the next is 5, still in KnockOut, so the page stays. After match 5 the next
      // is 6, and the SemiFinal page replaces it.
      if (EuroCupStage::of(result->match + 1) == EuroCupStage::SemiFinal) showStage(EuroCupStage::SemiFinal);
      return;
    case EuroCupStage::SemiFinal:
      return result->goesOn ? showStage(EuroCupStage::Final) : tellResult(EuroCupAnimation::OutInFinals);
    case EuroCupStage::Final:
      // Here the score decides, not goesOn, since no stage follows the final.
      return tellResult(result->won ? EuroCupAnimation::Champion : EuroCupAnimation::OutInFinals);
  }
}

// ThroughGroup is the one result after which the campaign continues, so its button leads to the
// KnockOut page. The others lead by way of the goods back to the difficulty page.
void EuroCupLayer::tellResult(EuroCupAnimation::Result result) {
  stagePage_->get("kaishibisai")->setVisible(false);  // the result has its own, smaller button at this position
  EuroCupAnimation::show(result, countryName_,
                         result == EuroCupAnimation::ThroughGroup
                             ? PopCallback(this, &EuroCupLayer::showStage, EuroCupStage::KnockOut)
                             : PopCallback(this, &EuroCupLayer::showAwards));
}

// The goods were added to the club after the match, so they are only shown here.
void EuroCupLayer::showAwards() {
  // Emptied here so that the goods are shown once. onMatchCb() overwrites won_ after a match, so
  // these are the goods of the last one only.
  const GoodsList won = std::exchange(won_, {});
  if (won.empty()) return jumpToDifficultPage();
  PropertyPop::show(won, {this, &EuroCupLayer::jumpToDifficultPage});
}

// The stage page has to be gone before updateGround() picks the background. The difficulty page
// itself is made in enterCb(), when the answer is there.
void EuroCupLayer::jumpToDifficultPage() {
  if (stagePage_) std::exchange(stagePage_, nullptr)->remove();
  updateGround();
  requestEnter();
}
