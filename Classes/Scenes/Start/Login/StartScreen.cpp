#include "Scenes/Start/Login/StartScreen.h"

#include "Net/BaseModel.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/draw/armature.h"

namespace startScreen {

void addLogo(Node& screen) {
  constexpr const char* kFile = "loginAni/kq.ExportJson";
  Armature::removeFile(kFile);
  Armature::addFile(kFile);
  screen.add(make<Armature>("kq"), LayoutHelp::getInstance()->getWinSize().middle())->play("Animation1");
}

void addAgeBadge(Node& screen) {
  const Size window = LayoutHelp::getInstance()->getWinSize();
  screen.add(make<Sprite>("log_age.png"), window.width - 50, window.height / 2 + 438)->setScale(0.2f);
}

Ref<Scene> sceneOf(const Ref<Layer>& screen) {
  constexpr int kAbove = 10000;
  auto scene = make<Scene>();
  scene->add(screen);
  scene->add(make<TouchEffectLayer>(), Vec{}, kAbove);
  return scene;
}

void offerAnotherTry(const std::string& why, const PopCallback& retry) { CommonPop::show(why, retry); }

void offerAnotherTry(const BaseModel& failed, const PopCallback& retry) { offerAnotherTry(failed.getMsg(), retry); }

}  // namespace startScreen
