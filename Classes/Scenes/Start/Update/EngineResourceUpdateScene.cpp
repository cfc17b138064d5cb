#include "Scenes/Start/Update/EngineResourceUpdateScene.h"

#include "Base/ConfigInfo.h"
#include "Base/ScreenHooks.h"
#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Model/Start/Update/Packages.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Update/UpdateBar.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

constexpr float kReadable = 0.2f;  // seconds for each line of text

}  // namespace

Ref<Scene> EngineResourceUpdateScene::scene() { return sceneOf<EngineResourceUpdateScene>(); }

void EngineResourceUpdateScene::onEnter() {
  UpdateScreen::onEnter();
  updateProgressBar(100);
}

void EngineResourceUpdateScene::askVersion() {
  versionModel_.send(this, &EngineResourceUpdateScene::onGetResourceVerCb, &UpdateModel::getEngineResVer,
                     ConfigInfo::getInstance()->getChannelId());
}

void EngineResourceUpdateScene::onGetResourceVerCb(UpdateModel& model) {
  if (model.getCode() != code::kSuccess)
    return startScreen::offerAnotherTry(model, {this, &EngineResourceUpdateScene::askVersion});
  seedVersion();
  start(scriptPackage(user().getStaticUrl() + "app/kq/lua/", model.getLuaEngineVer()));
}

// Scripts that came with the app need no download. Downloaded scripts that are missing do, whatever version the
// settings have.
void EngineResourceUpdateScene::seedVersion() {
  constexpr const char *kInstalled = "current-engine-version-code", *kMain = "Script/main.lua";
  const std::string own = texts::engineversion("engineversion"), installed = settings::getText(kInstalled);
  const auto main = files::readPath(ConfigInfo::getInstance()->getDownloadDir() + kMain);
  const bool areOwn = installed.empty() || installed == own;
  const bool areThere = main ? !main->empty() : areOwn && files::exists(kMain);
  settings::setText(kInstalled, !areThere ? "" : installed.empty() ? own : installed);
  settings::flush();
}

std::string EngineResourceUpdateScene::progressText(int percent) const { return texts::update("update2", percent); }

void EngineResourceUpdateScene::onNetworkError() {
  CommonTip::show("network error");
  startScreen::offerAnotherTry(texts::update("update6"), {this, &EngineResourceUpdateScene::askVersion});
}

void EngineResourceUpdateScene::onDone() {
  bar_->setText(texts::update("update3"));
  run(act::sequence({act::delay(kReadable), act::call(this, &EngineResourceUpdateScene::loadLuaEngine)}));
}

void EngineResourceUpdateScene::loadLuaEngine() {
  beginTrial();
  if (screenHooks.startScripts) screenHooks.startScripts();
  bar_->setText(texts::update("update4"));
  run(act::sequence({act::delay(kReadable), act::call(this, &EngineResourceUpdateScene::jumpToLoginScene)}));
}

void EngineResourceUpdateScene::jumpToLoginScene() { stage::replace(QihooCoverScene::scene(0)); }
