/*
 * Shows the fixtures of one group week by week and leads on to the lineup and the ranking.
 * request() asks for a group; its callback stores the week here and hands the season and matches
 * to the nested page, and feed() then shows that week. The page builds its fixtures from the
 * stored matches when it is asked for a week.
 */
#include "Scenes/Leagues/Summit/SummitSaiMainLayer.h"

#include "Control/LayerController.h"
#include "Scenes/Common/Competition/SchedulePage.h"
#include "Scenes/Leagues/Summit/SummitFixture.h"
#include "Scenes/Leagues/Summit/SummitFrame.h"
#include "Scenes/Leagues/Summit/SummitLineupLayer.h"
#include "Scenes/Leagues/Summit/SummitRankLayer.h"
#include "Scenes/Leagues/Summit/SummitViewer.h"

class SummitSaiMainLayer::Weeks : public SchedulePage {
 public:
  Weeks()
      : SchedulePage({.weeks = 18,
                      .frame = kFrame,
                      .listDepth = 169,
                      .listHeight = 600,
                      .rows = {.step = 120, .buttonY = 45, .timeInDigits = false}}) {
    // The viewer is a child of the page, and the list passes it the fixture that the player opens.
    list().onOpen = {add(make<SummitViewer>()), &SummitViewer::open};
  }
  using SchedulePage::showWeek;

  Dictionary<SummitSaiChenVo> matches;
  int season = 0;

 private:
  std::vector<Fixture> fixturesOfWeek(int week) const override {
    std::vector<Fixture> fixtures;
    for (auto [place, match] : matches) {
      // matches holds the rounds together, so those of other weeks are skipped.
      if (match.getMatchRound() != week) continue;
      // The reference is used within this pass alone, as the next emplace_back() may move the
      // elements.
      Fixture& fixture = fixtures.emplace_back(fixtureOf(match, season));
      // The rows have no line for the server, so it becomes part of the name.
      for (Fixture::Side* side : {&fixture.home, &fixture.away}) {
        side->name = taggedName(*side);
        // Cleared after the name is made, because taggedName() takes the whole side, channel
        // included.
        side->channel = 0;
      }
    }
    return fixtures;
  }
};

bool SummitSaiMainLayer::init() {
  const auto weeks = make<Weeks>();
  weeks_ = weeks.get();
  setUp("summit_title%d", weeks);
  add(make<NewsClock>(Call<>(this, &CompetitionHome::refresh)));
  addSummitTextButton(*this, "zrgl", {this, &SummitSaiMainLayer::zhenRongBtnCallback})->setVisible(showLineup_);
  addSummitImageButton(*this, "btn_text_ph.png", "ranking", {this, &SummitSaiMainLayer::rankBtnCallback});
  return true;
}

bool SummitSaiMainLayer::request(int group) {
  return model_.send(this, &SummitSaiMainLayer::onGetSaiChenInfoCb, &SummitMatchModel::getSaiChenInfo, level(), group);
}

void SummitSaiMainLayer::onGetSaiChenInfoCb(SummitMatchModel& model) {
  if (!accepts(model)) return;
  week_ = model.getCurRound();
  // Season and matches have to be in place before feed(), since fixturesOfWeek() reads both.
  weeks_->season = model.getCurSeason();
  weeks_->matches = model.saiChenDic;
  feed();
}

void SummitSaiMainLayer::feed() {
  showGroup();
  weeks_->showWeek(week_);
}

void SummitSaiMainLayer::zhenRongBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<SummitLineupLayer>());
}

void SummitSaiMainLayer::rankBtnCallback() {
  LayerController::getInstance()->pushSubLayer(make<SummitRankLayer>(level(), group()));
}
