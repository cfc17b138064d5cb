/*
 * Names the society screens, from the home and notices to training and members. Two of them need
 * data first: the home wants a club name in the user data, and the maintenance event wants an
 * event with awards. The store is made by class name through makeInHub, the others from their own
 * classes.
 */
#include "Control/Hubs.h"
#include "Scenes/Clans/Society/SocietyClubBiographyLayer.h"
#include "Scenes/Clans/Society/SocietyLayer.h"
#include "Scenes/Clans/Society/SocietyMaintenanceLayer.h"
#include "Scenes/Clans/Society/SocietyMemberLayer.h"
#include "Scenes/Clans/Society/SocietyNoticePop.h"
#include "Scenes/Clans/Society/SocietyPlayersTrainingLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> societyHome() {
  // Written to the shared user data before the layer is made, and it stays there afterwards.
  user().setClubName("星河竞技");  // as the home screen does
  return make<SocietyLayer>();
}

Ref<Layer> maintenanceEvent() {
  const auto event = make<MaintenanceEventVo>();
  event->setTitle("球迷的礼物");
  event->setDesc("焕然一新的球场让球迷们赞不绝口，他们为球队送来了一份心意。");
  // The awards go through the common parser instead of being filled in by hand, so propArray has
  // the form the parser gives it: 2 of id 706 and 5 of id 717.
  BaseModel::parseCommonAward(parseJson(R"([{"type":3,"id":706,"num":2},{"type":3,"id":717,"num":5}])"),
                              event->propArray);
  return make<SocietyMaintenancePop>(event);
}

const Screen societyScreens[] = {
    {"society", &societyHome},
    {"society notice",
     +[] { return make<SocietyNoticePop>("今晚21:30争霸赛，请准时到场。", SocietyNoticePop::Society); }},
    {"society stadium notice", +[] { return make<SocietyNoticePop>("", SocietyNoticePop::Stadium); }},
    {"society maintenance", +[] { return make<SocietyMaintenanceLayer>(); }},
    {"society maintenance event", &maintenanceEvent},
    {"society training", +[] { return make<SocietyPlayersTrainingLayer>(); }},
    {"society members", +[] { return make<SocietyMemberLayer>(); }},
    {"society officers", +[] { return make<SocietyMemberLayer>(SocietyMemberLayer::kOfficers); }},
    {"society store", +[] { return makeInHub("SocietyStoreLayer"); }},
    {"society biography", +[] { return make<SocietyClubBiographyLayer>(); }}};

}  // namespace
