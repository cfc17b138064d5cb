/*
 * Trades the channel's session id for the game's own account and then opens LoginScene. Any code
 * but 200 offers another try, and the "tryAgain" notification sends the same request again.
 */
#include "Scenes/Login/ChannelLoginScenes.h"

#include "Base/ConfigInfo.h"
#include "Scenes/Common/CommonPop.h"
#include "Scenes/Login/LoginScene.h"
#include "Scenes/Login/StartScreen.h"
#include "Util/UserData.h"
#include "engine/base/log.h"
#include "engine/scene/stage.h"

bool UCLoginScene::init() {
  if (!BaseLayer::init()) return false;
  startScreen::addLogo(*this);
  return true;
}

void UCLoginScene::onEnter() {
  BaseLayer::onEnter();
  observe("tryAgain", &UCLoginScene::askUserInfo);
  askUserInfo();
}

void UCLoginScene::askUserInfo() {
  logInfo("begin uc login");
  model_.send(this, &UCLoginScene::onGetUserInfoCb, &UCLoginModel::getUserInfo, UserData::getInstance()->getSid());
}

void UCLoginScene::onGetUserInfoCb(UCLoginModel& model) {
  if (model.getCode() != 200) return startScreen::offerAnotherTry(model.getMsg());
  logInfo("uc login: account %d", model.getUid());
  // The account data is stored before LoginScene is created, so that it is in place when that
  // scene starts.
  ConfigInfo::getInstance()->saveUidAndTokenToFile(model.getUid(), model.getToken());
  UserData::getInstance()->setUcAccountId(model.getUcAccountId());
  stage::replace(LoginScene::scene());
}
