#include "Scenes/Home/HomeScreen/GmHomeScene.h"

#include "Base/ConfigInfo.h"
#include "Base/ScreenHooks.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Home/HomeScreen/BottomMenuLayer.h"
#include "Scenes/Home/HomeScreen/HomeLayer.h"
#include "Scenes/Home/HomeScreen/Refresher.h"
#include "Scenes/Start/Notices/SystemAfficheLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/App.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/Channel.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/audio/audio.h"
#include "engine/base/log.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

const bool kIsHome = (screenHooks.home = &GmHomeScene::scene, true);

constexpr int kAsTab = -1;  // argument that tells a screen that it is a main tab

}  // namespace

Ref<Scene> GmHomeScene::scene() {
  auto scene = sceneOf<GmHomeScene>();
  scene->add(make<TouchEffectLayer>(), Vec{}, 10000);
  return scene;
}

bool GmHomeScene::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  BackfroundController::getInstance()->setBackgroundImage(
      add(make<Sprite>("bkg000.jpg"), layout.getWinWidth() / 2, layout.getWinHeight() / 2));
  notifications::add("menuvisible", {this, &GmHomeScene::menuVisible});
  notifications::add("ucAccountSwitch", {this, &GmHomeScene::onAccountSwitchCb});
  notifications::add("uploadDeviceId", {this, &GmHomeScene::uploadDeviceCb});
  auto notices = make<SystemAfficheLayer>();
  const bool notch = layout.getNotchFlag() == 1;
  add(notices,
      Vec{layout.getWinWidth() / 2, notch ? layout.getMidLayoutTop() - 124 + 12
                                          : layout.getWinHeight() - layout.getOffsetTop() - notices->height() / 2},
      100);
  initMainLayer();
  refresher_ = add(make<Refresher>());
  SdkUtil::getInstance()->jniUcSubmitExtendData();
  app::uploadDeviceID();
  return true;
}

void GmHomeScene::initMainLayer() {
  LayerController& controller = *LayerController::getInstance();
  controller.purgeSelf();  // removes the layers of a previous home scene
  controller.setParentLayer(this);
  auto home = make<HomeLayer>();
  controller.addMainLayerWithTag(home, 1);
  menu_ = home->add(make<BottomMenuLayer>(), Vec{0, LayoutHelp::getInstance()->getOffsetBottom()}, 99);
  const struct {
    const char* screen;
    int tag;
  } tabs[] = {
      {"PlayerCareerLayer", 2}, {"MatchesLayer", 3}, {"NewLineupLayer", 4}, {"VipLayer", 28}, {"RecruitLayer", 29}};
  for (const auto& [screen, tag] : tabs)
    if (const Ref<Layer> tab = makeScreen(screen, kAsTab)) controller.addMainLayerWithTag(tab, tag);
  controller.jumpToMainLayerByTag(1);
  TipUtil::getInstance()->setLoginOk(1);
}

void GmHomeScene::onEnter() {
  // Music and list positions are kept if the scene was only reloaded.
  const bool isBackAtOnce = refresher_->entersAgain() && audio::music() == music_;
  Layer::onEnter();
  if (isBackAtOnce) return;
  ConfigInfo::getInstance()->setResetLineUpListPos(1);
  ConfigInfo::getInstance()->setInGameStatus(1);
  if (ConfigInfo::getInstance()->getEuroCup() && !music_.empty())
    AudioMrg::getInstance()->playMusic(music_);
  else
    AudioMrg::getInstance()->playBGM();
}

void GmHomeScene::onExit() {
  music_ = audio::music();
  if (!refresher_->entersAgain()) {
    ConfigInfo::getInstance()->setInGameStatus(0);
    AudioMrg::getInstance()->stop();
  }
  Layer::onExit();
}

void GmHomeScene::menuVisible(int shown) {
  if (!menu_) return;
  menu_->stopActions();
  const float bottom = LayoutHelp::getInstance()->getOffsetBottom();
  if (shown != 1) {
    menu_->run(act::moveTo(0.05f, {0, -105 - bottom}));
    return;
  }
  ConfigInfo::getInstance()->setResetLineUpListPos(1);
  menu_->setBkgType(user().getNewSkinType());
  menu_->run(act::moveTo(0.1f, {0, bottom}));
}

void GmHomeScene::uploadDeviceCb(Object* message) {
  const auto* device = as<IpcMsg>(message);
  const std::string id = device ? device->param1 : "";
  if (id.empty()) return logInfo("the app gave no device id");
  device_.send(this, &GmHomeScene::onUploadDeviceCb, &LoginModel::uploadDeviceId, id);
}

void GmHomeScene::onUploadDeviceCb(LoginModel& model) {
  logInfo(model.getCode() == code::kSuccess ? "the server has stored the device id"
                                            : "the device id could not be sent");
}

void GmHomeScene::onAccountSwitchCb() { notifications::post("backToLogin"); }
