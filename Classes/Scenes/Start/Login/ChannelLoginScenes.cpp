#include "Scenes/Start/Login/ChannelLoginScenes.h"

#include "Base/ConfigInfo.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Login/LoginScene.h"
#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Util/Phone/App.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/scene/stage.h"

bool ChannelLoginScreen::init() {
  if (!BaseLayer::init()) return false;
  startScreen::addLogo(*this);
  return true;
}

void ChannelLoginScreen::onEnter() {
  BaseLayer::onEnter();
  ask();
}

void ChannelLoginScreen::save(const ChannelLoginModel& model) {
  logInfo("channel login: account %d", model.getUid());
  ConfigInfo::getInstance()->saveUidAndTokenToFile(model.getUid(), model.getToken());
}
void ChannelLoginScreen::enter() { stage::replace(LoginScene::scene()); }

// If the account server has refused the session, another try needs a new session from the store.
void ChannelLoginScreen::refuse(const ChannelLoginModel& model) {
  const bool hasAnswered = model.getCode() > 0;
  startScreen::offerAnotherTry(model,
                               {this, hasAnswered ? &ChannelLoginScreen::backToStore : &ChannelLoginScreen::ask});
}

void ChannelLoginScreen::backToStore() { stage::replace(QihooCoverScene::scene(0)); }

void UCLoginScene::ask() { exchange(user().getSid()); }
void UCLoginScene::accepted(UCLoginModel& model) { user().setUcAccountId(model.getUcAccountId()); }

void TencentLoginScene::ask() {
  const TencentLoginVo& login = user().tencentLoginVo;
  exchange(login.getOpenId(), login.getAccessToken(), login.getPlatform(), login.getYsdkEnv());
}
void TencentLoginScene::refused(TencentLoginModel& model) {
  constexpr int kStays = 300;
  if (model.getCode() == kStays) return refuse(model);
  CommonTip::show(model.getMsg());
  stage::replace(QihooCoverScene::scene(1));
}

void QihooLoginScene::ask() { exchange(user().getQihooToken()); }
void QihooLoginScene::accepted(QihooLoginModel& model) {
  ConfigInfo::getInstance()->saveAccountToFile(model.getQihooUid());
  app::setQihooUserInfo(model.getQihooUid(), model.getQihooName(), model.getQihooArea(), model.getQihooNick(),
                        model.getQihooAvatar());
}

void HwLoginScene::ask() {
  const HwLoginVo& login = user().hwLoginVo;
  model_.send(this, &HwLoginScene::onGetUserInfoCb, &HwLoginModel::checkHwUserInfo, login.getUserId(),
              login.getUserLevel(), login.getHwTs(), login.getGameAuthSign(), login.getOpenIdSign(), login.getOpenId());
}
void HwLoginScene::accepted(HwLoginModel& model) {
  user().hwLoginVo.setAccStatus(model.getAccStatus());
  user().hwLoginVo.setBindingStatus(model.getBindingStatus());
  app::checkMissingOrder(0);
}

template <>
void VivoLoginScene::ask() {
  exchange(user().vivoLoginVo.getAuthToken());
}
template <>
void BaiduLoginScene::ask() {
  exchange(user().baiduLoginVo.getToken());
}
template <>
void KekeLoginScene::ask() {
  exchange(user().kekeLoginVo.getToken(), user().kekeLoginVo.getSsoid());
}
template <>
void MeizuLoginScene::ask() {
  exchange(user().meizuLoginVo.getUid(), user().meizuLoginVo.getSessionId());
}
template <>
void MiLoginScene::ask() {
  exchange(user().miLoginVo.getUid(), user().miLoginVo.getSession());
}
template <>
void QQLoginScene::ask() {
  exchange(user().getOpenId());
}
