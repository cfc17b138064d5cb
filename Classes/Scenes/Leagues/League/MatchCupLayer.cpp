/*
 * Loads the season record and shows it in one of two forms, a picture while the season is being
 * settled or the normal layout with fixtures and entry buttons. Entering the layer and the
 * callback of the NewsClock both send the same request. Its answer stores season_, brings up the
 * right form and lets updateInfo write a text, an open flag and a stage tag into the entries. The
 * button callbacks decide from those fields and season_ alone, so a tap acts on the last
 * successful answer.
 */
#include "Scenes/Leagues/League/MatchCupLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Leagues/Competition/FixtureViewer.h"
#include "Scenes/Leagues/Cups/CupMatchHistoryPop.h"
#include "Scenes/Leagues/Cups/CupMatchRulesPop.h"
#include "Scenes/Leagues/Cups/CupRankLayer.h"
#include "Scenes/Leagues/Cups/MatchCupGuanjunHome.h"
#include "Scenes/Leagues/Cups/MatchCupLianmengHome.h"
#include "Scenes/Leagues/Cups/MatchCupZuxieLayer.h"
#include "Scenes/Leagues/League/LeagueFixtures.h"
#include "Scenes/Leagues/League/MatchLianSaiLayer.h"
#include "Scenes/Leagues/League/MatchLiansaiLineup.h"
#include "Scenes/Leagues/League/MatchYeyuLianSaiHomeLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kAmateurLevel = 5;

// The number handed to the door is ignored, so the hub opens the same way whatever is passed.
const Door cupHubDoor{"MatchCupLayer", [](int) { return make<MatchCupLayer>(); }};

// Shared by updateInfo and zrBtnCallback, so that the texts on the entries and the lineup button
// apply the same limit. Level 20 passes, 19 doesn't.
bool isOldEnoughForCups() {
  constexpr int kOpeningLevel = 20;
  return user().teamInfo.getLevel() >= kOpeningLevel;
}

// Used for the button and for the tutorial step, so that the guide keeps pointing at the button
// when it is moved.
Vec lineupButtonPlace() { return {320, barButtonY()}; }

}  // namespace

bool MatchCupLayer::init() {
  addSeasonFrame(*this);
  // The normal layout isn't built here. It waits for the first successful answer, and its widget
  // pointers stay null until then.
  add(make<NewsClock>(Call<>(this, &MatchCupLayer::requestMatchInfo)));
  return true;
}

// Runs once, from showSettling, while normal_ is still null. Heights are measured down from the
// top of the middle area.
void MatchCupLayer::initNormalLayout() {
  const float top = LayoutHelp::getInstance()->getMidLayoutTop();
  normal_ = add(make<Node>(), Vec{}, kOverBackBar);
  fall_ = normal_->add(make<PictureTextView>("", "cupsj.fnt"), 28, top - 35);
  fall_->setAnchor(0, 0.5f);
  fall_->setName("season");
  day_ = normal_->add(make<PictureTextView>("", "cupsc.fnt"), 320, top - 35);
  day_->setName("matchday");
  fixtures_ = normal_->add(make<FixtureList>(Size{640, 480}, FixtureKind{.step = 150}), 0, top - 540);
  // The viewer is a child of the layer, not of normal_, so it doesn't share the visibility of the
  // normal form.
  fixtures_->onOpen = {add(make<FixtureViewer>()), &FixtureViewer::open};
  noFixture_ = normal_->add(make<TextView>("", 24.0f), 320, top - 300);

  // The league goes through addEntry directly and gets neither badge nor mask, which is why
  // closeAll tests these for null.
  addEntry(league_, "cup_ls_1t.png", {170, top - 605}, &MatchCupLayer::lsBtnCallback)->setName("league");
  addCup(association_, "cup_zx_1t.png", {470, top - 605}, &MatchCupLayer::zxBtnCallback);
  addCup(champions_, "cup_gj_1t.png", {170, top - 760}, &MatchCupLayer::gjBtnCallback);
  addCup(alliance_, "cup_lm_1t.png", {470, top - 760}, &MatchCupLayer::lmBtnCallback);
  auto* rank = normal_->add(
      GmControl::createButton("cup_rank_1t.png", "cup_rank_1t.png", {this, &MatchCupLayer::rankBtnCallback}), 322,
      top - 676);
  rankTip_ = rank->add(make<TipItem>(), rank->width() / 2, rank->height() * 0.75f);
  normal_->add(GmControl::createButton("gz000_1t.png", "gz000_2t.png", {this, &MatchCupLayer::gzBtnCallback}), 581,
               top - 40);
  normal_->add(GmControl::createTextButton("zrgl", {this, &MatchCupLayer::zrBtnCallback}), lineupButtonPlace());
  normal_->add(GmControl::createImageButton("btn_text_rongyu.png", {this, &MatchCupLayer::ryBtnCallback}), 560,
               lineupButtonPlace().y);
}

ControlButton* MatchCupLayer::addEntry(Entry& entry, const char* picture, Vec place, Handler tap) {
  auto* button = normal_->add(GmControl::createButton(picture, picture, {this, tap}), place);
  entry.text = button->add(make<Label>("", 18.0f), 143, 38);
  entry.text->setAnchor(0.5f, 0.5f);
  return button;
}

// The first badge picture is only a start value; showCup loads the one that fits the status.
void MatchCupLayer::addCup(Entry& entry, const char* picture, Vec place, Handler tap) {
  ControlButton* button = addEntry(entry, picture, place, tap);
  entry.badge = button->add(make<Sprite>("cup_status1.png"), 80, 110);
  entry.badge->setName("cup state");
  entry.mask = button->add(make<Sprite>("cup_status_mask.png"), 143, 89);
  entry.mask->setName("out of the cup");
  entry.mask->setVisible(false);
}

// Builds each form when it is first needed, keeps it, and then only switches visibility. If the
// first answer says settling, normal_ stays null; the next successful one builds it and hides the
// picture.
void MatchCupLayer::showSettling(bool settling) {
  if (settling && !settling_) settling_ = addSettlingPicture(*this);
  if (!settling && !normal_) initNormalLayout();
  if (settling_) settling_->setVisible(settling);
  if (normal_) normal_->setVisible(!settling);
}

void MatchCupLayer::onEnter() {
  SubLayer::onEnter();
  requestMatchInfo();
}

void MatchCupLayer::requestMatchInfo() {
  model_.send(this, &MatchCupLayer::onMatchInfoCb, &MatchCupModel::getMatchList);
}

void MatchCupLayer::onMatchInfoCb(MatchCupModel& model) {
  // The settling code is tested before showFailure, so it leads to the picture and not to a
  // failure tip. After a failure, season_ and the form on screen stay as they were.
  if (model.getCode() == MatchCupModel::kSettling) {
    showSettling(true);
  } else if (!CommonTip::showFailure(model)) {
    season_ = model.season;
    // Must come before the lines below: it creates the widgets that updateInfo and the fixture
    // list write to.
    showSettling(false);
    updateInfo();
    fixtures_->show(seasonStages::today(season_));
    noFixture_->setText(season_.cupMatchDic.empty() ? texts::match("nomatch") : "");
  }
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kCup)) guide.checkHelpStep(lesson::kCup, 1, lineupButtonPlace());
}

// The level is tested first, so a club below level 20 reads the level text even when the fall is
// 0. Only the last branch opens entries.
void MatchCupLayer::updateInfo() {
  using namespace seasonStages;
  fall_->setText(texts::match("saiji", season_.getFall()));
  day_->setText(texts::match("saicheng", season_.getDay(), kSeasonWeeks));
  if (!isOldEnoughForCups()) {
    closeAll("20kaifang", "20kaifang");
  } else if (season_.getFall() == 0) {
    closeAll("xiazhou", "dier");
  } else {
    league_.text->setText(league(season_));
    league_.open = true;
    showCup(association_, season_.getFaCupStatus(), associationCup(season_.getFaCupLevel(), season_.getFaCupGroup()));
    showCup(champions_, season_.getChampionCupStatus(),
            championsCup(season_.getChampionCupLevel(), season_.getChampionCupGroup()));
    showCup(alliance_, season_.getLmCupStatus(), allianceCup(season_.getLmCupLevel()));
  }
  // Comes last because it reads league_.open, which the branches above have just set.
  // rankBtnCallback tests the same flag, so the tip doesn't show on a button that wouldn't open.
  rankTip_->setShown(league_.open && season_.getRankStatus() == 1);
}

// The association cup begins with the league, the other two a season later.
void MatchCupLayer::closeAll(const char* leagueKey, const char* cupsKey) {
  for (Entry* entry : {&league_, &association_, &champions_, &alliance_}) {
    entry->text->setText(texts::match(entry == &league_ || entry == &association_ ? leagueKey : cupsKey));
    entry->open = false;
    for (Sprite* sign : {entry->badge, entry->mask})
      if (sign) sign->setVisible(false);
  }
}

// Status -1 closes the cup. Otherwise 0 to 3 choose the badge picture, and other numbers fall back
// to picture 1. The mask covers the button at 0 and 2: status 2 gives cup_status2.png under the
// mask, status 7 gives cup_status1.png without it.
void MatchCupLayer::showCup(Entry& cup, int status, const std::optional<seasonStages::Reached>& reached) {
  constexpr int kClosed = -1;
  cup.open = status != kClosed;
  cup.badge->setVisible(cup.open);
  cup.mask->setVisible(status == 0 || status == 2);
  if (!cup.open) return cup.text->setText(texts::match("weikaiqi"));
  cup.badge->load(formatted("cup_status%d.png", status >= 0 && status <= 3 ? status : 1));
  // Without a reached stage, the text and tag keep their earlier values; the tag starts at 1.
  if (!reached) return;
  cup.text->setText(reached->text);
  cup.stageTag = reached->tag;
}

void MatchCupLayer::lsBtnCallback() {
  // Entries start closed, so taps do nothing until an answer has opened them. Level 5 has a screen
  // of its own, which gets the day as its week.
  if (!league_.open) return;
  LayerController& layers = *LayerController::getInstance();
  if (season_.getLeagueLevel() == kAmateurLevel)
    layers.pushSubLayer(make<MatchYeyuLianSaiHomeLayer>(season_.getDay()));
  else
    layers.pushSubLayer(make<MatchLianSaiLayer>());
}

// The tag was stored together with the button's text, so the cup's screen opens on the stage that
// the button names.
void MatchCupLayer::zxBtnCallback() {
  if (association_.open)
    LayerController::getInstance()->pushSubLayer(make<MatchCupZuxieLayer>(
        AssociationCupWish{association_.stageTag, season_.getFaCupGroup(), season_.getFall()}));
}

void MatchCupLayer::gjBtnCallback() {
  if (champions_.open)
    LayerController::getInstance()->pushSubLayer(make<MatchCupGuanjunHome>(
        ChampionsCupWish{champions_.stageTag, season_.getChampionCupGroup(), season_.getChampionCupLevel(),
                         season_.getChampionCupFinGroup(), season_.getFall()}));
}

void MatchCupLayer::lmBtnCallback() {
  if (alliance_.open)
    LayerController::getInstance()->pushSubLayer(
        make<MatchCupLianmengHome>(AllianceCupWish{alliance_.stageTag, season_.getLmCupGroup()}));
}

void MatchCupLayer::rankBtnCallback() {
  if (league_.open) LayerController::getInstance()->pushSubLayer(make<CupRankLayer>());
}

void MatchCupLayer::gzBtnCallback() { CupMatchRulesPop::show(); }

// Asks the server at every tap; the pop opens only when the answer arrives.
void MatchCupLayer::ryBtnCallback() {
  history_.ask(this, &MatchCupLayer::onHistoryinfoCb, &MatchCupModel::getMatchHistoryList);
}

void MatchCupLayer::onHistoryinfoCb(MatchCupModel& model) { CupMatchHistoryPop::show(model.history); }

// Makes the same two tests in the same order as updateInfo, but answers with a tip, so the player
// learns why the lineup isn't available yet.
void MatchCupLayer::zrBtnCallback() {
  if (!isOldEnoughForCups())
    CommonTip::show(texts::match("cupzrgltip2"));
  else if (season_.getFall() == 0)
    CommonTip::show(texts::match("cupzrgltip1"));
  else
    LayerController::getInstance()->pushSubLayer(make<MatchLiansaiLineup>());
}
