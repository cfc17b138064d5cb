/*
 * Writes the figures of a rich club into the shared user data, sets the audit and tip objects, and
 * only then makes the home scene from them.
 */
#include "Scenes/Home/GmHomeScene.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "sample/world/screen.h"

namespace {

// Of a club in its prime.
Ref<Scene> home() {
  UserData& user = *UserData::getInstance();
  // Has to be a reference: with a copy, the setters below would leave the shared team as it was.
  TeamInfoVo& team = user.teamInfo;
  team.setTeamName("星河竞技");
  team.setLevel(46);
  team.setVip(6);
  team.setClub(1);
  team.setTili(96);
  team.setJingli(8);
  team.setCoin(12860000);
  team.setDiamond(5320);
  user.setHelpStep(100);
  user.setAffiche(true);
  AuditUtil::getInstance()->setResFlag(1);
  TipUtil::getInstance()->setMailCount(2);
  TipUtil::getInstance()->setNewDebrisStatus(1);
  return GmHomeScene::scene();
}

const Screen screens[] = {{"home", &home, sample::Account::Manager}};

}  // namespace
