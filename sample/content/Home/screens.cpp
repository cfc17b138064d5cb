// The home screen of a club in its prime, its tabs and pops.
#include "Control/Doors.h"
#include "Data/Records/MatchShowRecords.h"
#include "Data/Records/TeamRecords.h"
#include "Scenes/Competition/MatchPreviewPop.h"
#include "Scenes/Daily/DailyTaskLayer.h"
#include "Scenes/Daily/SignInPop.h"
#include "Scenes/Home/GmHomeScene.h"
#include "Scenes/Manager/HonourInfoPop.h"
#include "Scenes/Manager/ModifyNamePop.h"
#include "Scenes/Manager/PlayerInfoPop.h"
#include "Scenes/Notices/NewAffichePop.h"
#include "Scenes/Rank/MainRankLayer.h"
#include "Scenes/TimeMerchant/TimeMerchantPop.h"
#include "Scenes/Tutorial/GuidePop.h"
#include "Scenes/Tutorial/NewbieHelperOpen.h"
#include "Scenes/Tutorial/NewbieHelperPop.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "sample/world/screen.h"

namespace {

Ref<Scene> home() {
  UserData& user = *UserData::getInstance();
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

// A main tab over the background that the home scene gives it.
Ref<Scene> tab(const char* name, const char* ground, int argument = 0) {
  auto scene = make<Scene>();
  scene->add(make<Sprite>(ground), scene->size().middle());
  scene->add(makeScreen(name, argument));
  return scene;
}
Ref<Scene> matches() { return tab("MatchesLayer", "recruit_bg.jpg"); }
Ref<Scene> lineup() { return tab("NewLineupLayer", "bkg003.jpg"); }
Ref<Scene> vip() { return tab("VipLayer", "bkg014.jpg"); }
Ref<Scene> recharge() { return tab("VipLayer", "bkg014.jpg", 1); }
Ref<Scene> recruit() { return tab("RecruitLayer", "bkg014.jpg"); }
Ref<Scene> career() { return tab("PlayerCareerLayer", "bkg003.jpg"); }
Ref<SignInPop> signIn() { return make<SignInPop>(); }
Ref<DailyTaskLayer> daily() { return make<DailyTaskLayer>(); }
Ref<GuidePop> growth() { return make<GuidePop>(); }
Ref<MainRankLayer> ranking() { return make<MainRankLayer>(); }

// Stamina and energy come back while one looks.
struct Recovery : Node {
  void onEnter() override {
    Node::onEnter();
    every(1, &Recovery::tick);
  }
  void tick() {
    notifications::post("recoverytilitimer", --stamina);
    notifications::post("recoveryjinglitimer", --energy);
  }
  int stamina = 8500, energy = 6200;
};
Ref<PlayerInfoPop> manager() {
  auto pop = make<PlayerInfoPop>();
  pop->add(make<Recovery>());
  return pop;
}
Ref<HonourInfoPop> titles() { return make<HonourInfoPop>(); }
Ref<ModifyNamePop> rename() { return make<ModifyNamePop>(Call<>()); }
Ref<TimeMerchantPop> merchant() { return make<TimeMerchantPop>(); }
Ref<Layer> service() { return makeScreen("KefuPop"); }
Ref<NewbieHelperPop> guide() { return make<NewbieHelperPop>(3, 0, Vec{586, 50}); }
Ref<NewbieHelperClick> pointer() { return make<NewbieHelperClick>(1400, Vec{160, 300}, true); }
Ref<NewbieHelperLevel> levelUp() { return make<NewbieHelperLevel>(10, true); }

Ref<NewAffichePop> notices() {
  const char* texts[][2] = {{"赛季开启", "新赛季的联赛今晚 20:30 打响，别忘了在赛前检查球员的体力与状态。"},
                            {"限时招募", "传奇球星限时加入招募，十连必得五星球员。活动持续到本周日。"},
                            {"每日体力", "每天 12 点、18 点、21 点可以领取免费体力，记得准时上线。"}};
  auto& board = UserData::getInstance()->noticeListDic;
  for (int i = 0; i < 3; ++i) {
    auto notice = make<LoginNoticeVo>();
    notice->setId(i + 1);
    notice->setTitle(texts[i][0]);
    notice->setDesc(texts[i][1]);
    notice->setJump(i == 0 ? 2 : i == 1 ? 6 : 0);
    board.set(i + 1, notice);
  }
  return make<NewAffichePop>();
}

Ref<Node> preview() {
  MatchPreViewVo lines;
  lines.setHomeFormatId(3), lines.setVisitingFormatId(9);
  lines.setHomeFw(265), lines.setHomeMf(232), lines.setHomeDf(213);
  lines.setVisitingFw(248), lines.setVisitingMf(232), lines.setVisitingDf(240);
  MatchInfoVo match;
  match.setMatchType(1), match.setMatchLevel(1), match.setMatchGroup(1), match.setMatchWeek(12), match.setFall(1);
  match.setHomeName("星河竞技"), match.setVisitingName("赤岭流浪者");
  match.setHomeIcon(20101), match.setVisitingIcon(20508);
  auto parent = make<Node>();
  MatchPreviewPop::show(lines, match, 0, 1, parent.get());
  return parent;
}

const Screen screens[] = {{"home", &home},
                          {"career", &career},
                          {"matches tab", &matches},
                          {"lineup tab", &lineup},
                          {"vip tab", &vip},
                          {"recharge tab", &recharge},
                          {"recruit tab", &recruit},
                          {"sign in", &signIn},
                          {"notice board", &notices},
                          {"daily tasks", &daily},
                          {"growth guide", &growth},
                          {"ranking", &ranking},
                          {"match preview", &preview},
                          {"manager", &manager},
                          {"honour titles", &titles},
                          {"rename", &rename},
                          {"merchant", &merchant},
                          {"customer service", &service},
                          {"tutorial dialog", &guide},
                          {"tutorial pointer", &pointer},
                          {"level up", &levelUp}};

}  // namespace
