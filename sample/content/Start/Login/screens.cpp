/*
 * Lists the scenes of the login, from the choice of a server to the creation of a team. Functions
 * that need a certain state write it to the shared ConfigInfo, user() or AuditUtil first and then
 * create their scene.
 */
#include "Base/ConfigInfo.h"
#include "Scenes/Start/Login/ChooseClub.h"
#include "Scenes/Start/Login/IpcInfoPop.h"
#include "Scenes/Start/Login/LegendStartLayer.h"
#include "Scenes/Start/Login/ServerListPop.h"
#include "Scenes/Start/Login/TeamCreateScene.h"
#include "Scenes/Start/Login/TransitionPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "sample/content/Start/Login/stages.h"
#include "sample/world/screen.h"

namespace {

// The account is saved first, so that it is already there when the pop is constructed.
Ref<Scene> transition() {
  ConfigInfo::getInstance()->saveAccountToFile("coach_gu");
  return overLogin<TransitionPop>();
}

// Only this one of the three team scenes sets the club; prologue() and firstTeam() leave it as it
// is.
Ref<Scene> team() {
  user().teamInfo.setClub(3);
  return TeamCreateScene::scene("云顶新军");
}
Ref<Scene> prologue() { return TeamCreateScene::scene("云顶新军", TeamCreateScene::Prologue); }
Ref<Scene> firstTeam() { return TeamCreateScene::scene("云顶新军", TeamCreateScene::Pitch); }
Ref<Scene> clubs() {
  AuditUtil::getInstance()->setResFlag(1);  // shows the clubs' names
  return ChooseClub::scene();
}

const Screen screens[] = {{"login", &serverChoice},
                          {"login club", &clubs},
                          {"login filing", &overLogin<IpcInfoPop>},
                          {"login server list", &overLogin<ServerListPop>},
                          {"login story", +[] { return LegendStartLayer::scene(3, 2); }},
                          {"login team", &team},
                          {"login team prologue", &prologue},
                          {"login team pitch", &firstTeam},
                          {"login transition", &transition},
                          {"login store", &storeCover}};

}  // namespace
