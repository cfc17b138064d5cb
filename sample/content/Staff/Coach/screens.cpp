// The screens of the coach hall.
#include "Scenes/Staff/Coach/CoachInfoPop.h"
#include "Scenes/Staff/Coach/CoachListLayer.h"
#include "Scenes/Staff/Coach/CoachTrainPop.h"
#include "Scenes/Staff/Coach/CoachZhiZunPop.h"
#include "Scenes/Staff/Coach/StadiumCoachLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachRecruitLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachTeamLayer.h"
#include "Scenes/Staff/Coach/StadiumCoachUpgreadeLayer.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// The gains are template arguments so that each version is a plain function for the list below:
// <1, 0> raises only the level by one, <0, 1> only the star.
template <int Levels, int Stars>
Ref<CoachTrainPop> improvedCoach() {
  // Takes the user's first coach, so there must be at least one.
  const CoachInstanceVo& before = *user().coachDic.first();
  // A copy, so the user's coach keeps his level and star, and the pop-up has two states to
  // compare.
  CoachInstanceVo after = before;
  after.setLevel(before.getLevel() + Levels);
  after.setStar(before.getStar() + Stars);
  // Runs after the gains, so that it calculates from the new level and star; earlier it would work
  // from the old ones.
  CoachUtil::getInstance()->calcCoachDataItem(after);
  return make<CoachTrainPop>(before, after);
}

// Each entry holds a function, so a coach is read only when his screen is built, not when the list
// is set up.
const Screen coachScreens[] = {
    {"coach team", +[] { return make<CoachInfoPop>(false); }},
    {"coach hall", +[] { return make<StadiumCoachLayer>(); }},
    {"coach hall euro cup", +[] { return make<StadiumCoachLayer>(true); }},
    {"coach choice", +[] { return make<StadiumCoachSelectLayer>(CoachChoice{.position = 1}); }},
    {"coach catalogue", +[] { return make<StadiumCoachTeamLayer>(); }},
    {"coach picker", +[] { return make<CoachListLayer>(); }},
    {"coach training", +[] { return make<StadiumCoachUpgreadeLayer>(20000028); }},
    {"coach trained", &improvedCoach<1, 0>},
    {"coach advanced", &improvedCoach<0, 1>},
    {"coach offers", +[] { return make<StadiumCoachRecruitLayer>(); }},
    {"coach seniors", +[] { return make<StadiumCoachRecruitLayer>(StadiumCoachRecruitLayer::kSenior); }},
    {"coach featured", +[] {
       return make<CoachZhiZunPop>(std::vector{20000003, 20000006, 20000010, 20000107});
     }}};

}  // namespace
