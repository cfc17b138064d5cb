#include "Scenes/Start/Login/LogoVideoScene.h"

#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Util/Phone/Host.h"
#include "engine/scene/stage.h"

void LogoVideoScene::onEnter() {
  BaseLayer::onEnter();
  observe("video", &LogoVideoScene::onVideoEnd);
  host::call("playVideo");
}

void LogoVideoScene::onVideoEnd() { stage::replace(QihooCoverScene::scene(0)); }
