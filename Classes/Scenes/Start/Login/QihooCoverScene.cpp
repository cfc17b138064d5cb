#include "Scenes/Start/Login/QihooCoverScene.h"

#include "Base/ScreenHooks.h"
#include "Base/Texts.h"
#include "Scenes/Start/Account/NewUserProtoPop.h"
#include "Scenes/Start/Account/UserProtoItem.h"
#include "Scenes/Start/Login/ChannelLoginScenes.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Login/StoreChannels.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/App.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/scene/stage.h"

namespace {

const bool kIsCover = (screenHooks.cover = &QihooCoverScene::scene, true);

}  // namespace

Ref<Scene> QihooCoverScene::scene(int loginType) { return sceneOf<QihooCoverScene>(loginType); }

bool QihooCoverScene::init() {
  if (!BaseLayer::init()) return false;
  const Size window = LayoutHelp::getInstance()->getWinSize();
  startScreen::addLogo(*this);
  startScreen::addAgeBadge(*this);
  loading_ = add(make<Label>(texts::login("loadSDK"), 24), window.middle());
  loading_->setAnchor(0.5f, 0.5f);
  loading_->setVisible(false);
  login_ = add(GmControl::createButton("denglu000_1t.png", "denglu000_2t.png", {this, &QihooCoverScene::ucLogin}),
               window.width / 2, window.height / 4);
  login_->setVisible(false);
  agreement_ = add(make<UserProtoItem>(), 350, window.height / 4 - 50);
  return true;
}

void QihooCoverScene::onEnter() {
  BaseLayer::onEnter();
  observe("NewOnAgreePro", &QihooCoverScene::onAgreeProCb);
  observe("ucSid", &QihooCoverScene::onGetUcSid);
  observe("ucLogin", &QihooCoverScene::onUcLoginAfterInit);
  observe("ucShowLoginBt", &QihooCoverScene::onLoginCancelled);
  if (settings::getInt("NewUserProtoPop") != 0)
    doLaterLogin();
  else
    NewUserProtoPop::show();
}

void QihooCoverScene::onAgreeProCb(Object* agreed) {
  if (const auto* answer = as<Box<bool>>(agreed); answer && answer->value) doLaterLogin();
}

void QihooCoverScene::doLaterLogin() {
  if (loginType_ == 0 && !std::exchange(started_, true)) app::initUcSdk();
}

void QihooCoverScene::onUcLoginAfterInit() {
  logInfo("the store is ready for the login");
  ucLogin();
}

void QihooCoverScene::ucLogin() {
  login_->setVisible(false);
  agreement_->setVisible(false);
  app::ucLogin();
}

void QihooCoverScene::onLoginCancelled() {
  loading_->setVisible(false);
  login_->setVisible(true);
}

void QihooCoverScene::onGetUcSid(Object* message) {
  const auto* session = as<IpcMsg>(message);
  if (!session || session->param1 == "0") {
    logInfo("the store has not logged the player in: it gave no session");
    return onLoginCancelled();
  }
  user().setSid(session->param1);
  logInfo("the store has logged the player in");
  stage::replace(UCLoginScene::scene());
}

// ---- other stores

void QihooCoverScene::login(const StoreChannel& channel) {
  const auto shows = channel.shows;
  loading_->setVisible(shows == StoreChannel::Loading);
  if (shows != StoreChannel::Nothing && shows != StoreChannel::NoRow) login_->setVisible(shows == StoreChannel::Button);
  if (shows == StoreChannel::NoRow || shows == StoreChannel::Neither) agreement_->setVisible(false);
  channel.start();
}

void QihooCoverScene::onGetUserInfo(const StoreChannel& channel, const IpcMsg& message) {
  if (!channel.accepts(message)) {
    logInfo("the store has not logged the player in: its answer was a refusal or incomplete");
    return onLoginCancelled();
  }
  logInfo("the store has logged the player in");
  channel.take(message);
  if (!channel.asksRealName) return stage::replace(channel.exchange());
  channel_ = &channel;
  app::verifyInfo();
}

void QihooCoverScene::onRealNameStatusCb(Object* message) {
  const auto* age = as<IpcMsg>(message);
  if (!age || !channel_) return;
  FunctionUtil::getInstance()->setRealNameStatus(toInt(age->param1));
  stage::replace(channel_->exchange());
}

void QihooCoverScene::verifyAccessToken(const std::string& token) {
  hwModel_.ask(this, &QihooCoverScene::onVerifyAccessToken, &HwLoginModel::verifyAccessToken, token);
}

void QihooCoverScene::onVerifyAccessToken(HwLoginModel& model) {
  if (model.getResult() == 1) return stage::replace(StoreChannel::huawei.exchange());
  Util::toast(texts::login("invalidToken"));
  onLoginCancelled();
}

bool QihooCoverScene::isHuaweiUser(const std::string& account) {
  if (account != "0") return true;
  logInfo("the store has not logged the player in: it gave no account");
  onLoginCancelled();
  return false;
}

void QihooCoverScene::onGetHwUserInfo(const IpcMsg& message) {
  if (!isHuaweiUser(message.param2)) return;
  HwLoginVo& login = user().hwLoginVo;
  login.setUsername(message.param1);
  login.setUserId(message.param2);
  stage::replace(StoreChannel::huawei.exchange());
}

void QihooCoverScene::verifyHwAuthSign(const IpcMsg& message) {
  if (!isHuaweiUser(message.param1)) return;
  HwLoginVo& login = user().hwLoginVo;
  login.setUserId(message.param1);
  login.setHwTs(message.param2);
  login.setGameAuthSign(message.param3);
  hwModel_.ask(this, &QihooCoverScene::onVerifyHwAuthSign, &HwLoginModel::verifyHwAuthSign, message.param1,
               message.param2, message.param3);
}

void QihooCoverScene::onVerifyHwAuthSign(HwLoginModel& model) {
  if (model.getResult() != 1) Util::toast("verify sign fail");
}
