/*
 * Registers four euro recruiting screens; only the offers prepare the shared cup data first.
 */
#include "Scenes/Squads/EuroRecruit/CsPrePareList.h"
#include "Scenes/Squads/EuroRecruit/CsPrepareCoachRecruitGuide.h"
#include "Scenes/Squads/EuroRecruit/LentLists.h"
#include "Util/Team/EuroCupData.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> offers() {
  // Comes before the list is made, so that the list finds a head coach already set in the
  // EuroCupData singleton.
  EuroCupData::getInstance()->setHeadCoach(1);
  return make<CsPrePareProvideList>(1);
}

const Screen recruitScreens[] = {
    {"euro recruiting guide", +[] { return make<CsPrepareCoachRecruitGuide>(); }},
    {"euro recruiting offers", &offers},
    {"euro recruiting lent players", +[] { return make<CsPrepareRecruitList>(); }},
    {"euro recruiting own players", +[] { return make<CsPrePareList>(1, 10030110); }, sample::Account::Manager}};

}  // namespace
