// The screens before the game, as they stand when the services have answered.
#include "Base/ConfigInfo.h"
#include "Base/StringHelp.h"
#include "Data/Records/ServerListVo.h"
#include "Scenes/Account/AccountBindPop.h"
#include "Scenes/Account/AccountUndoLogoutPop.h"
#include "Scenes/Account/HWAccountPops.h"
#include "Scenes/Account/NewUserProtoPop.h"
#include "Scenes/Account/RealNamePop.h"
#include "Scenes/Account/RegisterAndLoginPop.h"
#include "Scenes/Account/UserProtoPop.h"
#include "Scenes/Login/ChooseClub.h"
#include "Scenes/Login/IpcInfoPop.h"
#include "Scenes/Login/LegendStartLayer.h"
#include "Scenes/Login/LoginScene.h"
#include "Scenes/Login/ServerListPop.h"
#include "Scenes/Login/TeamCreateScene.h"
#include "Scenes/Login/TransitionPop.h"
#include "Scenes/Update/AuditResourceUpdateScene.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"
#include "sample/world/screen.h"

namespace {

// Fills the user's server list and the login notices, which servers() needs before it makes the
// login scene.
void addServers() {
  UserData& user = *UserData::getInstance();
  const char* names[] = {"星河", "赤岭", "云顶", "港湾", "雷鸣", "银杉", "北岸",
                         "玄岩", "绿洲", "风车", "曙光", "远山", "晨雾", "碧潮"};
  constexpr int kCount = std::size(names);
  // Server numbers start at 1 and the array at 0, hence the minus one below. The count comes from
  // the array, so a new name needs no other change.
  for (int number = 1; number <= kCount; ++number) {
    auto server = make<ServerListVo>();
    server->setServerNo(number);
    server->setName(names[number - 1]);
    server->setUrl(ConfigInfo::getInstance()->getLatestServerUrl());  // the player stays on his
    // Gives a mix of flags: the last server, 14, gets 2, servers 3, 6, 9 and 12 get 1, and the
    // others get 0.
    server->setFlag(number == kCount ? 2 : number % 3 == 0);
    user.serverListDic.set(number, server);
  }
  settings::setInt("NewUserProtoPop", 1);
  // Raised before each use, so the notices are stored under 1 to 4.
  int order = 0;
  for (const char* line :
       {"适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。", "网站备案号：示例网备 2026-001 号",
        "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。", "本作品为单机示例，不连接任何外部服务。"})
    user.updateInfoDic.set(++order, make<Box<std::string>>(line));
}

Ref<Scene> servers() {
  addServers();
  return LoginScene::scene();
}

// Puts a pop on a complete login scene. With no arguments the pack is empty, and &over<P> is then
// a plain function without parameters that can go straight into the table. Pops that need
// arguments go through a lambda or a small function.
template <class P, class... A>
Ref<Scene> over(A... arguments) {
  auto scene = servers();
  scene->add(make<P>(arguments...));
  return scene;
}

// The accounts must be stored before over() makes the pop, so that it has names to offer.
Ref<Scene> accounts() {
  for (const char* name : {"beian_fan", "coach_gu", "xinghe2026"}) {
    auto account = make<UserAccountInfo>();
    account->setName(name);
    account->setPassword("sample1");
    ConfigInfo::getInstance()->addAccountInfo(account);
  }
  return over<RegisterAndLoginPop>();
}

Ref<Scene> transition() {
  // Written before the pop is made, so that the saved account is there from its start.
  ConfigInfo::getInstance()->saveAccountToFile("coach_gu");
  return over<TransitionPop>();
}

Ref<Scene> team() {
  // Only this entry chooses a club; the prologue and the pitch below use whatever the user data
  // holds.
  UserData::getInstance()->teamInfo.setClub(3);
  return TeamCreateScene::scene("云顶新军");
}
Ref<Scene> prologue() { return TeamCreateScene::scene("云顶新军", TeamCreateScene::Prologue); }
Ref<Scene> firstTeam() { return TeamCreateScene::scene("云顶新军", TeamCreateScene::Pitch); }
Ref<Scene> clubs() {
  // The flag is set on a shared instance and stays set after this screen is gone.
  AuditUtil::getInstance()->setResFlag(1);  // with their names
  return ChooseClub::scene();
}
Ref<Scene> playTime() {
  // The message is looked up in login.xml first, and the pop receives the finished text together
  // with the name "HandleBind".
  return over<RealNameTipPop>(2, StringHelp::get("login.xml", "realnamepop1"), std::string("HandleBind"));
}

// The name is wrapped in std::string because over() deduces its argument types: a bare literal
// would reach the pop's constructor as a const char*.
Ref<Scene> huawei() { return over<HWAccountListPop>(100234, std::string("星河顾教练")); }
Ref<Scene> huaweiBind() { return over<HWAccountBindPop>(0, std::string("KQ-100234")); }
Ref<Scene> bound() { return over<AccountBindSuccessPop>(1); }

// The club, story and three team entries make their scenes directly and so skip addServers; the
// rest start from servers().
const Screen all[] = {{"login", &servers},
                      {"login bind", &over<AccountBindPop>},
                      {"login bind mail", &over<BindEmailPop>},
                      {"login bound", &bound},
                      {"login huawei", &huawei},
                      {"login huawei bind", &huaweiBind},
                      {"login account", &accounts},
                      {"login agreement", &over<NewUserProtoPop>},
                      {"login bind guest", &over<TouristBindPop>},
                      {"login club", &clubs},
                      {"login filing", &over<IpcInfoPop>},
                      {"login play time", &playTime},
                      {"login pictures", &over<AuditResourceUpdateScene>},
                      {"login real name", &over<RealNamePop>},
                      {"login server list", &over<ServerListPop>},
                      {"login story", +[] { return LegendStartLayer::scene(3, 2); }},
                      {"login team", &team},
                      {"login team prologue", &prologue},
                      {"login team pitch", &firstTeam},
                      {"login terms", +[] { return over<UserProtoPop>(1); }},
                      {"login transition", &transition},
                      {"login undo deletion", &over<AccountUndoLogoutPop>}};

}  // namespace
