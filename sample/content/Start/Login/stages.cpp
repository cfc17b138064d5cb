/*
 * Builds the two scenes that overLogin() and overCover() put their pops on. Each one stores its
 * settings and sample data before it creates the scene.
 */
#include "sample/content/Start/Login/stages.h"

#include "Base/ConfigInfo.h"
#include "Data/Records/ServerListVo.h"
#include "Scenes/Start/Login/LoginScene.h"
#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"

Ref<Scene> serverChoice() {
  const char* names[] = {"星河", "赤岭", "云顶", "港湾", "雷鸣", "银杉", "北岸",
                         "玄岩", "绿洲", "风车", "曙光", "远山", "晨雾", "碧潮"};
  constexpr int kCount = std::size(names);
  for (int number = 1; number <= kCount; ++number) {
    auto server = make<ServerListVo>();
    server->setServerNo(number);
    server->setName(names[number - 1]);
    server->setUrl(ConfigInfo::getInstance()->getLatestServerUrl());  // all entries lead to the present server
    // The last entry, 14, gets flag 2; numbers 3, 6, 9 and 12 get 1, and the rest get 0.
    server->setFlag(number == kCount ? 2 : number % 3 == 0);
    user().serverListDic.set(number, server);
  }
  settings::setInt("NewUserProtoPop", 1);
  int order = 0;
  // The increment comes first, so the four lines have the keys 1 to 4.
  for (const char* line :
       {"适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。", "网站备案号：示例网备 2026-001 号",
        "抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。", "本作品为单机示例，不连接任何外部服务。"})
    user().updateInfoDic.set(++order, make<Box<std::string>>(line));
  return LoginScene::scene();
}

Ref<Scene> storeCover() {
  settings::setInt("NewUserProtoPop", 1);
  constexpr int kStoreIsReady = 1;
  auto scene = make<Scene>();
  // The scene holds the layer; the pointer only serves the call below.
  auto* layer = scene->add(make<QihooCoverScene>(kStoreIsReady));
  layer->onLoginCancelled();
  return scene;
}
