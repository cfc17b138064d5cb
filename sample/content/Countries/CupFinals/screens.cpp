/*
 * Lists named screens for the finals of the euro cup and the stars league. Two functions fill
 * single views with made-up matches and put them over the home ground, as a table of pieces. The
 * second table holds whole layers, most of them a home layer built at a fixed stage through
 * finalsStages. The fixtures screens go on from there to another tab, and the schedule asks a
 * model first and opens its pop from the answer.
 */
#include "Model/Countries/CupFinals/CseuMatchVo.h"
#include "Model/Countries/CupFinals/TeamMatchVo.h"
#include "Scenes/Common/Competition/GroupTabs.h"
#include "Scenes/Countries/CupFinals/CsFinalLayer.h"
#include "Scenes/Countries/CupFinals/CsFourToOneView.h"
#include "Scenes/Countries/CupFinals/FinalAwards.h"
#include "Scenes/Countries/CupFinals/FinalsHome.h"
#include "Scenes/Countries/CupFinals/MatchViewItem.h"
#include "Scenes/Countries/CupFinals/StarsFinalLayer.h"
#include "Scenes/Countries/CupFinals/StarsMatchViewLayer.h"
#include "Scenes/Countries/CupFinals/StarsSchedulePop.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// Fills the four places of the bracket with different states. Places 1 and 2 have match ids, 3 and
// 4 have id 0, and the cheer status equals the place, so that four statuses show side by side.
Ref<Layer> fourToOne() {
  const auto screen = make<WidgetLayer>();
  Dictionary<CseuMatchVo> matches;
  const char* const names[] = {"银杉镇", "云顶城", "风车堡", "港湾联"};
  for (int place = 1; place <= 4; ++place) {
    CseuMatchVo& match = matches.need(place);
    match.setHomeName(names[place == 2 ? 2 : 0]);
    // The minus binds tighter than the &, so this is (2 * place - 1) & 3: 1 for place 1, 3 for
    // place 2, and 7 & 3 = 3 for place 4. With the home side above, the pairs by index are 0-1,
    // 2-3, 0-2 and 0-3.
    match.setVisitingName(names[place == 3 ? 2 : 2 * place - 1 & 3]);
    match.setHomeCountryIcon(30001 + place), match.setVisitingCountryIcon(30005 + place);
    // Gives 10010021 for place 1 and 10020031 for place 2. The score is set in places without an
    // id too.
    match.setMatchId(place < 3 ? 10000011 + 10010 * place : 0), match.setHomeScore(2),
        match.setVisitingScore(place == 2 ? 3 : 1);
    match.setMatchDate("03-05"), match.setTime("20:00");
    match.setCheerStatus(place);
  }
  auto* bracket = screen->add(make<CsFourToOneView>(fourToOne::kEuroKnockOut), 320, 500);
  bracket->updateData(matches);
  bracket->setAnima(true);
  return overHomeGround(screen);
}

// Shows one row for each match type from 1 to 4. Types 1 and 2 get an id and a score, type 3 gets
// neither, and type 4 has a remaining time instead.
Ref<Layer> singleMatches() {
  const auto screen = make<WidgetLayer>();
  for (int type = 1; type <= 4; ++type) {
    const auto match = make<TeamMatchVo>();
    match->setHomeName("银杉镇"), match->setVisitingName("云顶城");
    match->setHomeIcon(30001), match->setVisitingIcon(30002);
    match->setType(type), match->setMyInspire(1), match->setHomeInspire(5);
    if (type < 3)
      match->setMatchId(type), match->setHomeScore(3), match->setVisitingScore(2), match->setPeraltyScore(1);
    if (type > 3) match->setRemaingTime(90);
    // Even types get a row with inspires set. The rows stand 150 apart, from 750 for type 1 to 300
    // for type 4.
    screen->add(make<MatchViewItem>(MatchViewKind{.inspires = type % 2 == 0}), 320, 900 - 150 * type)
        ->setData(match, MatchViewItem::Own::Home);
  }
  return overHomeGround(screen);
}

const Screen finalsPieces[] = {{"bracket of four", &fourToOne}, {"single matches", &singleMatches}};

// Level is a template argument, so that the table can hold a plain function for each stage.
template <class Home, int level>
Ref<Home> finalsStages() {
  return make<Home>(FinalsStage{level, 2, 1});
}

template <class Home>
Ref<Home> finalsFixtures() {
  const auto home = finalsStages<Home, 2>();
  // The tabs exist once the home is made, so the choice comes after finalsStages. The word
  // template is needed because the type of home depends on Home.
  home->template find<GroupTabs>("group tabs")->select(GroupTabs::kFixtures);
  return home;
}

// Both objects are static, so the address given to ask stays valid after this function returns,
// whenever show is called. The struct has no name, hence the decltype.
void openStarsSchedule() {
  static Pending<StarsFinalModel> schedule;
  static struct : Object {
    void show(StarsFinalModel& model) { StarsSchedulePop::show(*model.scheduleVo); }
  } opener;
  // Comes before ask because the static Pending is shared by repeated openings of this screen.
  schedule.drop();
  schedule.ask(&opener, &decltype(opener)::show, &StarsFinalModel::scheduleInfo);
}

constexpr auto kInPlay = sample::Account::Manager;
// Level numbers differ between the cups: 6 is the semi-finals for the euro cup but the final for
// the stars league.
const Screen cupFinals[] = {{"euro finals", +[] { return make<CsFinalLayer>(); }},
                            {"euro finals in play", +[] { return make<CsFinalLayer>(); }, kInPlay},
                            {"euro finals table", &finalsStages<CsFinalXiaozuHome, 1>},
                            {"euro finals fixtures", &finalsFixtures<CsFinalXiaozuHome>, kInPlay},
                            {"euro finals knock-out", &finalsStages<CsFinalXiaozuHome, 4>},
                            {"euro finals semi-finals", &finalsStages<CsFinalXiaozuHome, 6>},
                            {"euro finals final", &finalsStages<CsFinalXiaozuHome, 7>},
                            {"euro finals awards", +[] { return overHomeGround(make<CsFinalAwardLayer>()); }},
                            {"stars finals", +[] { return make<StarsFinalLayer>(); }},
                            {"stars finals table", &finalsStages<StarsFinalXiaozuHome, 1>},
                            {"stars finals fixtures", &finalsFixtures<StarsFinalXiaozuHome>, kInPlay},
                            {"stars finals knock-out", &finalsStages<StarsFinalXiaozuHome, 4>},
                            {"stars finals semi-finals", &finalsStages<StarsFinalXiaozuHome, 5>},
                            {"stars finals final", &finalsStages<StarsFinalXiaozuHome, 6>},
                            {"stars finals to come", &finalsStages<StarsFinalXiaozuHome, 6>, kInPlay},
                            {"stars finals awards", +[] { return overHomeGround(make<StarsFinalAwardLayer>()); }},
                            {"stars match", +[] { return make<StarsMatchViewLayer>(10010021); }},
                            {"stars match to come", +[] { return make<StarsMatchViewLayer>(10010020); }},
                            {"stars schedule", &over<openStarsSchedule>}};

}  // namespace
