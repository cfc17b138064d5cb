#include "Scenes/Start/Login/LogoScene.h"

#include "Base/ConfigInfo.h"
#include "Base/ScreenHooks.h"
#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Login/LogoVideoScene.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Update/ResourceUpdateScene.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/App.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/Channel.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Phone/ShareUtil.h"
#include "Util/Phone/SystemUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/scene/stage.h"

namespace {

const bool kIsFirst = (screenHooks.first = &LogoScene::scene, true);

void startReview(int channelId) {
  FunctionUtil::getInstance()->setIsShenHe(1);
  AuditUtil::getInstance()->setAuditFlag(1);
  switch (channelId) {
    case 101:
      AudioMrg::getInstance()->onAudit();
      LayoutHelp::getInstance()->setAuditFlag(1);
      break;
    case 3:
      AuditUtil::getInstance()->setHwAuditFlag(1);
      break;
    case 100:
      AuditUtil::getInstance()->setTbAuditFlag(1);
      break;
    case 7:
      LayoutHelp::getInstance()->setAuditFlag(7);
      break;
    default:
      break;
  }
}

}  // namespace

Ref<Scene> LogoScene::scene() { return startScreen::sceneOf(make<LogoScene>()); }

bool LogoScene::init() {
  if (!BaseLayer::init()) return false;
  startScreen::addLogo(*this);
  startScreen::addAgeBadge(*this);
  return true;
}

void LogoScene::onEnter() {
  BaseLayer::onEnter();
  observe("getAppInfo", &LogoScene::onGetAppInfoCb);
  observe("checkUpdate", &LogoScene::onCheckUpdateCb);
  // Marks the pop with the terms as seen: the player only agrees in the check box on the login screen.
  settings::setInt("NewUserProtoPop", 1);
  settings::flush();
  observe("NewOnAgreePro", &LogoScene::onAgreeProCb);
  getAppInfo();
}

void LogoScene::onAgreeProCb(Object* agreed) {
  if (const auto* answer = as<Box<bool>>(agreed); answer && answer->value) getAppInfo();
}

void LogoScene::getAppInfo() {
  deviceId_ = SystemUtil::getInstance()->getDeviceId();
  app::getAppInfo();
  app::initOtherSdkAfterAgree();
}

void LogoScene::onGetAppInfoCb(Object* message) {
  const auto* info = as<IpcMsg>(message);
  if (!info) return;
  version_ = info->param2;
  md5_ = info->param3;
  channelId_ = ChannelManager::getInstance()->getChannelId();
  ConfigInfo::getInstance()->setVersion(version_);
  ConfigInfo::getInstance()->setChannelId(channelId_);
  logInfo("app version %s, store channel %d", version_, channelId_);
  addDeviceRecord(channelId_, deviceId_);
  getUpdateInfo();
}

void LogoScene::addDeviceRecord(int channelId, const std::string& deviceId) {
  const std::string key = formatted("%d-imei", channelId);
  const bool known = !Util::split(settings::getText(key, "-imei"), "-").front().empty();
  if (known || deviceId.empty() || channelId < 0) return;
  settings::setText(key, formatted("%d-%s", channelId, deviceId));
  settings::flush();
}

void LogoScene::getUpdateInfo() {
  updateModel_.send(this, &LogoScene::onGetUpdateInfoCb, &UpdateModel::getUpdateInfo, channelId_, version_, md5_);
}

void LogoScene::onGetUpdateInfoCb(UpdateModel& model) {
  if (model.getCode() != code::kSuccess) return void(CommonPop::showLast(model.getMsg()));
  ShareUtil::getInstance()->setShared(model.getShare());
  if (model.getServerSatus() == 0) {
    app::serverDown(model.getNoticeDesc());
  } else if (model.getHas() < 1) {
    getServerList();
  } else if (model.getWay() == 0) {
    if (!SystemUtil::isWebPage(model.getCdnUrl()))
      return startScreen::offerAnotherTry(texts::network("netError"), {this, &LogoScene::getUpdateInfo});
    app::cdnUpdate(std::to_string(model.getDelta()), model.getCdnUrl(), model.getCdnUpdateDesc(), model.getUpdateSize(),
                   std::to_string(model.getCdnThreadNum()));
  } else {
    logInfo("the start ends here: the server demands a newer app, which the player has to install himself");
  }
}

void LogoScene::umengCheckUpdate() {
  if (app::UmengCheckUpdate()) progressHud_ = GmProgressHUD::show(texts::network("updating"));
}

void LogoScene::jumpToVideoPlay() { stage::replace(LogoVideoScene::scene()); }

void LogoScene::addDevInfo(int channelId, const std::string& deviceId) {
  devInfoModel_.send(this, &LogoScene::onAddDevInfoCb, &UpdateModel::addDeviceInfo, channelId, deviceId, false);
}

void LogoScene::onCheckUpdateCb(Object* message) {
  if (const Ref<GmProgressHUD> hud = std::move(progressHud_)) hud->hide();
  const auto* result = as<IpcMsg>(message);
  const int code = result ? toInt(result->param1) : 1;
  if (code == 0) return getServerList();
  if (code == -1) startScreen::offerAnotherTry(texts::network("timeout"), {this, &LogoScene::getUpdateInfo});
  if (code == -2) startScreen::offerAnotherTry(texts::network("netError"), {this, &LogoScene::getUpdateInfo});
}

void LogoScene::getServerList() {
  updateModel_.send(this, &LogoScene::onGetServerListCb, &UpdateModel::getServerList, channelId_, version_);
}

void LogoScene::onGetServerListCb(UpdateModel& model) {
  if (model.getCode() != code::kSuccess) return startScreen::offerAnotherTry(model, {this, &LogoScene::getUpdateInfo});
  user().setAccountUrl(model.getAccountUrl());
  user().setStaticUrl(model.getStaticUrl());
  user().setCosUrl(model.getCosUrl());
  user().setDcUrl(model.getDcUrl());
  user().setPayUrl(model.getPayUrl());
  saveServerList(model.serverDic);
  stage::replace(ResourceUpdateScene::scene());
}

void LogoScene::saveServerList(const Dictionary<ServerListVo>& servers) {
  user().serverListDic = servers;
  if (servers.has(ServerListVo::kReview)) startReview(ConfigInfo::getInstance()->getChannelId());
  AudioMrg::getInstance()->playMusic("beijing4.mp3");
}
