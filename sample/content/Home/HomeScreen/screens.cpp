/*
 * Sets the shared user, audit and tip objects, then makes the home scene. The order matters: what
 * the scene reads while it is made must already be there.
 */
#include "Scenes/Home/HomeScreen/GmHomeScene.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "sample/world/screen.h"

namespace {

// The home screen of a well developed club.
Ref<Scene> home() {
  user().setHelpStep(100);
  user().setAffiche(true);
  AuditUtil::getInstance()->setResFlag(1);
  TipUtil::getInstance()->setMailCount(2);
  TipUtil::getInstance()->setNewDebrisStatus(1);
  return GmHomeScene::scene();
}

const Screen screens[] = {{"home", &home, sample::Account::Manager}};

}  // namespace
