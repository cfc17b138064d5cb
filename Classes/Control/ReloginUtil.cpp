#include "Control/ReloginUtil.h"

#include "Base/ConfigInfo.h"
#include "Base/Screens.h"
#include "Control/LayerController.h"
#include "Model/Cards/Card/PlayerConditions.h"
#include "Model/Leagues/CrossServer/CrossServerUtil.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/SquadData.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"
#include "engine/base/text.h"
#include "engine/scene/stage.h"

namespace {

void forgetLogin() {
  SchedulerUtil::getInstance()->purgeSelf();
  TipUtil::getInstance()->purgeSelf();
  CrossServerUtil::getInstance()->purgeSelf();
  PlayerConditions::getInstance()->purgeSelf();
  for (SquadData* squad : SquadData::all()) squad->purgeSelf();
  user().purgeSelf();
  LayerController::getInstance()->purgeSelf();
  if (screens.dropLesson) screens.dropLesson();
}

}  // namespace

ReloginUtil* ReloginUtil::getInstance() { return single<ReloginUtil>(); }

ReloginUtil::ReloginUtil() {
  notifications::add("backToLogin", {this, &ReloginUtil::relogin});
  notifications::add("tecentReLogin", {this, &ReloginUtil::relogin});
  notifications::add("gameLogout", {this, &ReloginUtil::logout});
  notifications::add("touristBind", {this, &ReloginUtil::touristBind});
}

void ReloginUtil::logout() {
  forgetLogin();
  if (screens.login) stage::replace(screens.login());
}

void ReloginUtil::touristBind() {
  ConfigInfo::getInstance()->setHandTouristBind(1);
  logout();
}

void ReloginUtil::relogin(Object* by) {
  forgetLogin();
  const auto* message = as<IpcMsg>(by);
  if (screens.cover) stage::replace(screens.cover(message ? toInt(message->param1) : 0));
}
