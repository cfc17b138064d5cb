#include "Scenes/Start/Login/LogoVideoScene.h"

#include "Scenes/Start/Login/QihooCoverScene.h"
#include "Util/Phone/App.h"
#include "engine/scene/stage.h"

void LogoVideoScene::onEnter() {
  BaseLayer::onEnter();
  observe("video", &LogoVideoScene::onVideoEnd);
  app::playVideo();
}

void LogoVideoScene::onVideoEnd() { stage::replace(QihooCoverScene::scene(0)); }
