// The home screen of a club in its prime.
#include "Scenes/Home/GmHomeScene.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "sample/common/screen.h"

namespace {

// The shared team data, mail count and fragment status are filled in before the scene is made, so
// that whatever it reads while it is built finds these values in place.
Ref<Scene> home() {
  TeamInfoVo& team = UserData::getInstance()->teamInfo;
  team.setTeamName("星河竞技");
  team.setLevel(46);
  team.setVip(6);
  team.setClub(2);
  team.setTili(96);
  team.setJingli(8);
  team.setCoin(12860000);
  team.setDiamond(5320);
  team.setExperience(900000);
  TipUtil::getInstance()->setMailCount(2);
  TipUtil::getInstance()->setNewDebrisStatus(1);
  return GmHomeScene::scene();
}

const Screen screen{"home", &home};

}  // namespace
