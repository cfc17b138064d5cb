/*
 * Lists the career screens by name. Some are tabs made by class name over a background, some are
 * layers or pops built from sample records, and one waits until its scene runs before it opens a
 * pop. careerSweep feeds both the sweep pop and its result, so the two show the same match.
 */
#include "Scenes/Matches/Career/PlayerCareerMatchLayer.h"
#include "Scenes/Matches/Career/PlayerCareerPop.h"
#include "Scenes/Matches/Career/PlayerCareerSaoDangResultPop.h"
#include "Util/Team/UserData.h"
#include "sample/content/Common/Pieces/maintab.h"
#include "sample/world/screen.h"

namespace {

// Category and elite are template parameters, so that each pair gives a function without
// parameters for the table to point at.
template <int categoryId, bool elite>
Ref<Scene> careerMatches() {
  return overGround("bkg000.jpg", make<PlayerCareerMatchLayer>(readCareerChapters(),
                                                               PlayerCareerMatchLayer::Opening{categoryId, elite}));
}

CareerSweep careerSweep() {
  const auto match = make<PlayerCareerMatchVo>();
  match->setMatchCount(10);
  match->setCount(3);
  return {match, {}};
}

Ref<Layer> careerSweepResult() {
  const auto result = make<PlayerCareerPveModel>();
  MatchGains& gains = result->gains;
  // Old and new level are the same, as are the totals below, so the result shows no level gained.
  gains.oldLevel = gains.newLevel = user().teamInfo.getLevel();
  gains.oldTotal = gains.newTotal = user().teamInfo.getExperience();
  gains.experience = 1260;
  gains.coin = 25800;
  gains.activityNum = 3;
  // Three sweeps, matching the count of 3 in careerSweep(), with 2, 0 and 3 drops; the middle one
  // shows an empty round. Only the first list names std::vector, which is enough to settle the
  // type of the others.
  for (const std::vector<int>& items : {std::vector{706, 701}, {}, {717, 706, 701}}) {
    MatchGains::Drops& drops = result->sweeps.emplace_back();
    for (const int item : items) drops.push_back(make<GoodsExVo>(3, item, 2));
  }
  return make<PlayerCareerSaoDangResultPop>(careerSweep(), *result);
}

// Opens the pop, which needs a running scene.
class CareerResetOffer : public Layer {
 public:
  void onEnter() override {
    Layer::onEnter();
    // A delay of 0 still puts the pop off until the scheduler's turn, when onEnter is over.
    scheduleOnce(&CareerResetOffer::offer, 0);
  }

 private:
  void offer() { PlayerCareerPop::show(1, 3, {}); }
};

const Screen careerScreens[] = {{"career", +[] { return mainTab("PlayerCareerLayer", "bkg003.jpg"); }},
                                {"career matches", &careerMatches<506, false>},
                                {"career elite matches", &careerMatches<502, true>},
                                {"career reset", +[] { return make<CareerResetOffer>(); }},
                                {"career sweep", +[] { return make<PlayerCareerSaoDangPop>(careerSweep()); }},
                                {"career sweep result", &careerSweepResult},
                                {"career world", +[] { return mainTab("NewCareerWorldLayer", "bkg003.jpg"); }},
                                {"career country", +[] { return mainTab("CareerCountryLayer", "bkg003.jpg", 904); }}};

}  // namespace
