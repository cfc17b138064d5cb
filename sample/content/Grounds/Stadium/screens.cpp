/*
 * Shows the club grounds, the pops of four buildings, the cancel pop and the club news. The
 * grounds appear twice from one factory, with only the account telling the two entries apart.
 */
#include "Scenes/Grounds/Stadium/BuildingPop.h"
#include "Scenes/Grounds/Stadium/NewsCenterLayer.h"
#include "Scenes/Grounds/Stadium/StadiumCancelPop.h"
#include "Scenes/Grounds/Stadium/StadiumSceneModify.h"
#include "sample/world/screen.h"

namespace {

// Building, level and face are template arguments, so each combination is a function of its own
// that takes no parameters and fits the table. The fan shop uses level 0 with the Build face,
// while the other three have a level above 0.
template <Building building, int level, BuildingPop::Face face>
Ref<BuildingPop> buildingPop() {
  auto pop = make<BuildingPop>(kindOf(building), Call<>(), Call<>());
  // The constructor gets only the kind of building, so level and face must be set before the pop
  // is returned.
  pop->setContent(level, face);
  return pop;
}

Ref<StadiumSceneModify> clubGrounds() { return make<StadiumSceneModify>(); }

const Screen groundsScreens[] = {{"grounds", &clubGrounds},
                                 {"grounds unopened", &clubGrounds, sample::Account::Newcomer},
                                 {"grounds stadium pop", &buildingPop<Building::Stadium, 17, BuildingPop::Upgrade>},
                                 {"grounds coach hall pop", &buildingPop<Building::CoachHall, 9, BuildingPop::Finish>},
                                 {"grounds infirmary pop", &buildingPop<Building::Infirmary, 11, BuildingPop::Upgrade>},
                                 {"grounds fan shop pop", &buildingPop<Building::FanShop, 0, BuildingPop::Build>},
                                 {"grounds cancel pop", +[] { return make<StadiumCancelPop>(PopCallback{}); }},
                                 {"club news", +[] { return make<NewsCenterLayer>(); }}};

}  // namespace
