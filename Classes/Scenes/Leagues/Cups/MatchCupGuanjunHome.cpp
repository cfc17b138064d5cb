/*
 * Runs the home screen of a cup with three stages, of which showStage() makes one visible at a
 * time. init() builds the pages and opens the stage named in the wish. A reply goes through
 * onGuanjunInfoCb(), which keeps the group data for feed() and passes the rest straight to the
 * knock-out and qualification pages.
 */
#include "Scenes/Leagues/Cups/MatchCupGuanjunHome.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Leagues/Competition/FixtureViewer.h"
#include "Scenes/Leagues/Cups/ChampionsLevels.h"
#include "Scenes/Leagues/Cups/CupAwards.h"

namespace {

// StageTabs counts its tabs from 1, in the order of the list given to its constructor.
constexpr int kHalvesTab = 1, kFinalTab = 2;

}  // namespace

MatchCupGuanjunJuesai::MatchCupGuanjunJuesai() : StageTabs({.tabs = {{"chamjuesai", 169}, {"chamzongjuesai", 471}}}) {
  halves_ = addPage(kHalvesTab, make<MatchCupGuanjunFusai>());
  final_ = addPage(kFinalTab, make<MatchCupGuanjunFinJuesai>());
}

void MatchCupGuanjunJuesai::enterPageWithLevel(int level) {
  // Levels outside the knock-out leave the chosen tab as it is.
  if (level > championsLevel::kLastWeek && level <= championsLevel::kFinal)
    select(level == championsLevel::kFinal ? kFinalTab : kHalvesTab);
}

void MatchCupGuanjunJuesai::setParam(int finalGroup, const MatchCupGuanjunModel& cup) {
  halves_->setParam(finalGroup, tiesOf(cup.fusaiDic1), tiesOf(cup.fusaiDic2));
  final_->setParam(cup.juesaiDic);
}

bool MatchCupGuanjunHome::init() {
  constexpr const char* kButtonKeys[kStages] = {"xiaozu", "taotai", "zige"};
  constexpr int kMatchHour = 20;
  setUp();
  addClock(kMatchHour);
  addAwardButton({this, &MatchCupGuanjunHome::openAwards});
  const Call<const Fixture&> open{add(make<FixtureViewer>()), &FixtureViewer::open};
  // The order must be that of the enum Stage, because showStage() uses the stage as the index.
  pages_ = {addGroupStage(open), knockOut_ = add(make<MatchCupGuanjunJuesai>()),
            qualification_ = add(make<MatchCupGuanjunZige>(open))};
  knockOut_->enterPageWithLevel(wish_.level);
  qualification_->enterPageWithLevel(wish_.level);
  // The three buttons lie on the same spot, and showStage() leaves one of them visible. The tag is
  // the stage that a tap opens.
  for (int stage = 0; stage < kStages; ++stage)
    buttons_[stage] =
        add(GmControl::createTextButton(kButtonKeys[stage], {this, &MatchCupGuanjunHome::stageButtonTapped}),
            Vec{320, barButtonY()}, kOverBackBar, stage);
  // The wish numbers its stages differently, with the groups as 1 and not 0, so its tag can't be
  // used as an index. The final is a tab of the knock-out page, and the level has already chosen
  // that tab above.
  switch (wish_.stageTag) {
    case ChampionsCupWish::kKnockOut:
    case ChampionsCupWish::kFinal:
      showStage(kKnockOut);
      break;
    case ChampionsCupWish::kQualification:
      showStage(kQualification);
      break;
    default:
      showStage(kGroups);
  }
  return true;
}

Widget* MatchCupGuanjunHome::addGroupStage(const Call<const Fixture&>& open) {
  auto* tabs = add(make<GroupTabs>());
  fixtures_ = tabs->addPage(GroupTabs::kFixtures, make<MatchCupGuanjunMain>(open));
  table_ = tabs->addPage(GroupTabs::kTable, make<MatchCupGuanjunRank>());
  fixtures_->onGroup = table_->onGroup = {this, &CompetitionHome::groupChangeCb};
  return tabs;
}

void MatchCupGuanjunHome::showStage(int shown) {
  for (int stage = 0; stage < kStages; ++stage) {
    pages_[stage]->setVisible(stage == shown);
    // The visible button leads to the next stage. From the groups (0) it is button 1, and from the
    // qualification (2) it is (2 + 1) % 3 = 0, back to the groups.
    buttons_[stage]->setVisible(stage == (shown + 1) % kStages);
  }
}

bool MatchCupGuanjunHome::request(int group) {
  return model_.send(this, &MatchCupGuanjunHome::onGuanjunInfoCb, &MatchCupGuanjunModel::getXiaozuInfo, group);
}

void MatchCupGuanjunHome::onGuanjunInfoCb(MatchCupGuanjunModel& model) {
  if (!accepts(model)) return;
  // Kept so that feed() can fill the group pages again without the model.
  weeks_ = model.schedulerDic;
  ranks_ = model.rankDic;
  feed();
  knockOut_->setParam(wish_.finalGroup, model);
  qualification_->setParam(wish_.fall, model.zigeDic1, model.zigeDic2);
}

void MatchCupGuanjunHome::feed() {
  fixtures_->setParam(group(), wish_.level, wish_.fall, weeks_);
  table_->setParam(group(), ranks_);
}

void MatchCupGuanjunHome::openAwards() { LayerController::getInstance()->pushSubLayer(make<MatchCupGuanjunAward>()); }
