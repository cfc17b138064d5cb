/*
 * Shows the competitions as rows of buttons and opens the one that is tapped, jumped to or named
 * by a lesson. Each entry to the screen draws the last known status at once and then requests a
 * new one, which takeStatus() stores and spreads to the buttons, the tips and the season's
 * countdown. Taps go straight to enter(), while jumps first wait for a status if none is loaded.
 * Both the drawing and the checks in enter() read status_, so it has to be stored before either of
 * them runs.
 */
#include "Scenes/Matches/MatchHub/MatchesLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Records/MatchShowRecords.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/MatchHub/MatchTile.h"
#include "Scenes/Squads/TacticalLineup/TacticalEntrance.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/taps.h"

namespace {

using namespace matchModes;

constexpr float kRowHeight = 198, kTileX[] = {163, 477, 320};  // kTileX: by Entry::Place
constexpr int kQualifyingRow = 0, kPeakRow = 2, kRoadRow = 4, kMonthlyRow = 5;
constexpr int kSeasonTick = 30;  // seconds

// Lessons of the tutorial that begin at a button here.
constexpr struct {
  int step;
  Mode mode;
} kLessons[] = {{lesson::kWorldRank, WorldRank},
                {lesson::kLegend, Legend},
                {lesson::kBusiness, Business},
                {lesson::kEuroCup, EuroCup}};

constexpr TextKey kAssistantBusy{texts::newhelp, "tip6"};

void tell(const TextKey& text) { CommonTip::show(text.text()); }

const Door matchesDoor{"MatchesLayer", [](int) { return make<MatchesLayer>(); }};

}  // namespace

// ---- what is shown

void MatchesLayer::push() {
  LayerController& screens = *LayerController::getInstance();
  const Ref<MatchesLayer> tab(as<MatchesLayer>(screens.getMainLayerByTag(kTab)));
  if (!tab) return;
  // Has to be set for each push, because leftItemCb() clears it when it goes back.
  tab->setBackHome(1);
  screens.pushSubLayer(tab);
}

bool MatchesLayer::init() {
  addBars("dks");
  list_ = addList();
  list_->setName("modes");
  for (int row = 0; row < kRows; ++row) {
    // Leaves out whole rows, so during a review Business disappears together with Peak.
    if (isUnderReview() && (row == kQualifyingRow || row == kPeakRow)) continue;
    // Without this row there is no season label, and season_ stays null.
    if (row != kQualifyingRow || AuditUtil::getInstance()->getResFlag() != 0) addRow(row);
  }
  return true;
}

void MatchesLayer::addRow(int index) {
  Panel* row = list_->append(make<Panel>(640.0f, kRowHeight));
  for (const Entry& entry : kEntries) {
    // Entries with the same row and place are stacked on one spot. This works because isShown()
    // lets at most one of them be visible.
    if (entry.row != index) continue;
    MatchTile* tile = row->add(make<MatchTile>(entry), kTileX[entry.place], kRowHeight / 2);
    tile->onTap(this, &MatchesLayer::matchesBtnCallback);
    tiles_.push_back(tile);
    if (entry.mode != Qualifying) continue;
    season_ = tile->add(make<PictureTextView>("", "title_font.fnt"), tile->width() / 2 - 5, 30 - tile->height() / 2);
    season_->setAnchor(1, 0.5f);
    season_->setScale(0.88f);
  }
  // In these two rows the right position can be empty, so they get a picture that showTiles()
  // uncovers when no competition is there.
  if (index != kRoadRow && index != kMonthlyRow) return;
  placeholders_.push_back(row->add(make<ImageView>("uk001_1t.png"), kTileX[Entry::Right], kRowHeight / 2));
  placeholders_.back()->setName("placeholder");
}

void MatchesLayer::onEnter() {
  MainTab::onEnter();
  observe("MatchesLayer", &MatchesLayer::notificationCallback);
  observe("updateMatchlayer", &MatchesLayer::getMatchStatus);
  // Stops a countdown left from an earlier visit. The next status starts it again if the season is
  // running.
  unschedule(&MatchesLayer::updateQualifyingTime);
  showTiles();
  // Delayed, so that no request is sent if a competition is opened at once.
  scheduleOnce(&MatchesLayer::getMatchStatus, 0);
}

// The result refers to status_ instead of holding its own values, so it is meant for immediate use
// and is built anew for each look.
Situation MatchesLayer::situation() const {
  return {status_, isStatusLoaded_, user().teamInfo.getLevel(), isUnderReview()};
}

void MatchesLayer::showTiles() {
  for (MatchTile* tile : tiles_) tile->show(lookOf(tile->entry(), situation()));
  // Has to follow the loop above, since it reads which buttons have just become visible. The
  // parent tells whether a button is in the same row as the placeholder.
  for (Widget* placeholder : placeholders_)
    placeholder->setVisible(std::ranges::none_of(tiles_, [&](const MatchTile* tile) {
      return tile->parent() == placeholder->parent() && tile->entry().place == Entry::Right && tile->isVisible();
    }));
}

void MatchesLayer::getMatchStatus() {
  cover_.ask(this, &MatchesLayer::onGetMatchStatusCb, &MatchCoverModel::getMatchStatus);
}

void MatchesLayer::onGetMatchStatusCb(MatchCoverModel& model) {
  takeStatus(model.status);
  // The response can arrive after the user has left, when there is no button on the screen to
  // point at.
  if (isOnStage()) pointAtLesson();
}

// Status and flag are set before showTiles(), which would otherwise keep the shared positions
// hidden. The tips are fed before hasNews(), which reads TipUtil as well.
void MatchesLayer::takeStatus(const MatchCoverVo& status) {
  status_ = status;
  seasonLeft_ = status_.getQTime();
  isStatusLoaded_ = true;
  feedTips();
  showTiles();
  for (MatchTile* tile : tiles_) tile->setNews(hasNews(tile->entry().mode, status_));
  if (season_) season_->setText(texts::match("q_season", status_.getQSeason()));
  // Ends the old countdown in any case, so a season that is no longer running stops ticking and a
  // running one has a single timer.
  unschedule(&MatchesLayer::updateQualifyingTime);
  if (status_.getQStatus() == 1) schedule(&MatchesLayer::updateQualifyingTime, kSeasonTick);
}

void MatchesLayer::feedTips() const {
  TipUtil& tips = *TipUtil::getInstance();
  tips.setRichStatus(status_.getRichStatus());
  tips.setTowerStatus(status_.getTowerStatus());
  tips.setCupStatus(status_.getCupStatus());
  tips.setStoryStatus(status_.getStoryStatus());
  tips.setFierceStatus(status_.getGreenGrassAward());
  tips.setNationOpenStatus(status_.getNationStatus() > 0);
  tips.setGreenTrainStatus(status_.getGreenTrainAward());
  tips.setLfsStatus(status_.getLfsStatus());
}

void MatchesLayer::pointAtLesson() const {
  NewbieHelper& helper = *NewbieHelper::getInstance();
  for (const auto& lesson : kLessons) {
    const Widget* tile = list_->widgetByTag(lesson.mode);
    // The button is missing if its row was left out in init(), as for Business during a review.
    if (!tile || helper.getHelpStep() != lesson.step || !helper.checkCurHelper(lesson.step)) continue;
    list_->scrollToTop();  // needed before middleOf(): it also lays out the rows of a new list
    helper.checkSubHelpStep(lesson.step, 1, NewbieHelper::middleOf(*tile));
  }
}

// Writes the remaining seconds back into the status, because timeOf() takes them from there. At 0
// the timer stops, but the buttons are still drawn once more, so that the last text shows no time
// left.
void MatchesLayer::updateQualifyingTime() {
  if (seasonLeft_ <= 0) unschedule(&MatchesLayer::updateQualifyingTime);
  status_.setQTime(seasonLeft_);
  showTiles();
}

// ---- entering competitions

void MatchesLayer::leftItemCb(Object* sender) {
  // Reads and clears the mark in one step, so that the next use of the back bar acts as in a
  // normal tab.
  if (std::exchange(mBackHome, 0))
    LayerController::getInstance()->popSubLayer();
  else
    MainTab::leftItemCb(sender);
}

// The buttons with this callback were made from kEntries, so their tags are found and the pointer
// isn't null.
void MatchesLayer::matchesBtnCallback(Widget* button) { enter(*entryOf(button->tag())); }

void MatchesLayer::jumpToTag(int tag) {
  const Entry* entry = entryOf(tag);
  if (!entry) return;
  if (tag > Summit) list_->scrollToEnd();
  // Stored before the request, because enterWish() and enterIfOpen() read it.
  wish_ = entry;
  // With a loaded status, or if send() returns false, the decision is made at once from what is
  // known.
  if (isStatusLoaded_ || !cover_.send(this, &MatchesLayer::enterWish, &MatchCoverModel::getMatchStatus))
    return enterIfOpen();
  // The request just sent brings the same status, so the delayed one from onEnter() would be a
  // duplicate.
  unschedule(&MatchesLayer::getMatchStatus);
}

// After a failure the old status stays and still decides whether the competition opens.
void MatchesLayer::enterWish(MatchCoverModel& model) {
  if (!CommonTip::showFailure(model)) takeStatus(model.status);
  if (isOnStage()) enterIfOpen();
}

// If the competition is closed, its button shows the reason.
void MatchesLayer::enterIfOpen() {
  if (lookOf(*wish_, situation()).open) enter(*wish_);
}

// A notification carries the lesson's step times 100 plus 1, so step 7 would arrive as 701. The
// screen is opened directly, without the checks and tips of enter(). That needs a door, which the
// four competitions in kLessons have.
void MatchesLayer::notificationCallback(int lessonStep) {
  for (const auto& lesson : kLessons)
    if (lessonStep == lesson.step * 100 + 1 && !(lesson.mode == EuroCup && isUnderReview()))
      openScreen(entryOf(lesson.mode)->door);
}

// Counts as caused by a tap, even when a jump leads here. So a lost response doesn't open the competition later, when
// the user is already somewhere else.
void MatchesLayer::enter(const Entry& entry) {
  const taps::CausedByTap byTap(true);
  TipUtil& tips = *TipUtil::getInstance();
  const bool hasLevel = user().teamInfo.getLevel() >= entry.level;
  // A break leads to the door at the end, a return means that the case has dealt with the tap
  // itself. Competitions whose door is null must therefore return, as Haomen and Nation do.
  switch (entry.mode) {
    case Legend:
      if (status_.getCoachTower() == 1) return tell(kAssistantBusy);
      break;
    case Haomen:
      return status_.getCoachRich() == 1 ? tell(kAssistantBusy) : haomen_.enter();
    case EuroCup:
      if (isUnderReview()) return;
      if (status_.getCoachEurope() == 1) return tell(kAssistantBusy);
      break;
    case Peak:
      tips.setPeakTip(1);
      if (status_.getPeakSweepStauts() == 1) return tell({texts::newhelp, "tip11"});
      if (isUnderReview()) return;
      break;
    case GloryRoad:
      tips.setGloryTip(1);
      break;
    case Tactical:
      return enterTactical();
    case Ladder:
      // Asks again instead of using status_, since the ladder may have ended while the hub was
      // open.
      return void(cover_.ask(this, &MatchesLayer::onLadderStateCb, &MatchCoverModel::getMatchStatus));
    case Nation:
      return enterNation();
    case Champion:
      tips.setChampionTip(1);
      break;
    case BestWorldCup:
      tips.setBwcTip(1);
      break;
    case Integral:
      return enterIntegral();
    case GreenTrain:
      tips.setGreenTrainTip(1);
      break;
    case Summit:
      if (status_.getSummitStatus() != 1) return tell({texts::match, "summit_ready"});
      break;
    case FightSpirit:
      if (!hasLevel) return;
      break;
    case Qualifying:
      if (hasLevel) qualifying_.enter();
      return;
    case WorldRank:
    case Business:
    case CrossServer:
      break;
  }
  openScreen(entry.door);
}

void MatchesLayer::enterTactical() {
  enum Stage { Recruiting, First, Second };
  // The zeros of an unloaded status would pass for Recruiting. So this tap only fetches the
  // status, and another one is needed to enter.
  if (!isStatusLoaded_) return getMatchStatus();
  const int stage = status_.getTacticalMatchStage();
  if (stage == Recruiting) openScreen("TacticalRescruitLayer");
  if (stage == First) openScreen("TacticalMatchLayer");
  if (stage != Second) return;
  if (status_.getPrepareStatus() == 1) return tell({texts::tacticalAdvance, "matchReady"});
  enterSecondTacticalMap();
}

void MatchesLayer::enterNation() const {
  const int stage = status_.getNationStatus();
  if (stage == 1 || stage == 2) openScreen("NationMainLayer");
  if (stage == 3) openScreen("NationXiaoZuLayer");
  // The stages 4 to 6 share a screen and differ in its argument: 4 gives 1, while 5 and 6 give 2.
  // A stage outside 1 to 6 opens nothing.
  if (stage >= 4 && stage <= 6) openScreen("NationJueSaiLayer", stage == 4 ? 1 : 2);
  TipUtil::getInstance()->setNationTip(1);
}

// Packs the part of the status that concerns this match into an object of its own, which is passed
// to the screen as its argument.
void MatchesLayer::enterIntegral() const {
  const auto match = make<IntegralMatchVo>();
  match->setOpenStatus(status_.getIntegralStatus());
  match->setOpenTime(status_.getIntegralTime());
  match->setCurStage(status_.getIntegralStage());
  openScreen("IntegralMatchMainLayer", match);
}

// Reads the new response only. status_ and the buttons stay as they are until the next
// takeStatus().
void MatchesLayer::onLadderStateCb(MatchCoverModel& model) {
  if (model.status.getLadderStatus() == 1)
    openScreen("MatchesLadderLayer");
  else
    tell({texts::ladder, "ladder_end"});
}
