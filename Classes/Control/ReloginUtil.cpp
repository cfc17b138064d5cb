/*
 * Turns logout notifications into a purge of the singles, followed by a new scene from screenHooks
 * if the hook is set. The constructor subscribes, so getInstance() has to be called once before a
 * notification can have an effect.
 */
#include "Control/ReloginUtil.h"

#include "Base/ConfigInfo.h"
#include "Base/ScreenHooks.h"
#include "Util/Phone/IpcUtil.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"
#include "engine/base/text.h"
#include "engine/scene/stage.h"

ReloginUtil* ReloginUtil::getInstance() { return single<ReloginUtil>(); }

ReloginUtil::ReloginUtil() {
  notifications::add("backToLogin", {this, &ReloginUtil::relogin});
  notifications::add("tecentReLogin", {this, &ReloginUtil::relogin});
  notifications::add("gameLogout", {this, &ReloginUtil::logout});
  notifications::add("touristBind", {this, &ReloginUtil::touristBind});
}

void ReloginUtil::logout() {
  singles::purge();
  if (screenHooks.login) stage::run(screenHooks.login());
}

void ReloginUtil::touristBind() {
  ConfigInfo::getInstance()->setHandTouristBind(1);
  logout();
}

void ReloginUtil::relogin(Object* by) {
  singles::purge();
  const auto* message = as<IpcMsg>(by);
  // Without an IpcMsg the cover gets 0, otherwise the number in param1.
  if (screenHooks.cover) stage::run(screenHooks.cover(message ? toInt(message->param1) : 0));
}
