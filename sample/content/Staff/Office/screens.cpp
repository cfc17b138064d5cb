// The office and its clerks.
#include "Scenes/Staff/Office/ClerkCardInfoLayer.h"
#include "Scenes/Staff/Office/ManagerDepartmentLayer.h"
#include "Scenes/Staff/Office/ManagerRecruitLayer.h"
#include "Scenes/Staff/Office/ManagerSelectLayer.h"
#include "Scenes/Staff/Office/ManagerTeamLayer.h"
#include "Scenes/Staff/Office/StadiumManagerLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

// Opens positions 1 and 2 of department 1. Each is stored under a key made from both numbers, and
// the layer is given the same department.
Ref<ManagerDepartmentLayer> technicalDepartment() {
  Dictionary<ManagerBuildingOpenVo> positions;
  // The dictionary starts empty, so need() also has to create the entry that is then opened.
  for (const int position : {1, 2}) positions.need(ManagerBuildingOpenVo::key(1, position)).setOpenStatus(1);
  return make<ManagerDepartmentLayer>(positions, 1);
}

Ref<ClerkCardInfoLayer> ownClerk() {
  // Clerk 30002 must be among the user's clerks, because the result is dereferenced at once.
  return make<ClerkCardInfoLayer>(*user().managerDic.at(30002), ClerkCardButtons{.select = true, .promote = true});
}

// Call<int>() is an empty callback, so a clerk chosen on the choice screen is reported to nobody.
const Screen officeScreens[] = {{"office", +[] { return make<StadiumManagerLayer>(); }},
                                {"office department", &technicalDepartment},
                                {"office choice", +[] { return make<ManagerSelectLayer>(1, 30001, Call<int>()); }},
                                {"office team", +[] { return make<ManagerTeamLayer>(); }},
                                {"office recruitment", +[] { return make<ManagerRecruitLayer>(); }},
                                {"office clerk", &ownClerk}};

}  // namespace
