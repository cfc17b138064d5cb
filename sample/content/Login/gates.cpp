// The store's login, and the pops that lie over it.
#include "Base/ConfigInfo.h"
#include "Base/StringHelp.h"
#include "Scenes/Account/RealNamePop.h"
#include "Scenes/Account/UserProtoPop.h"
#include "Scenes/Login/QihooCoverScene.h"
#include "Scenes/Update/ResourcesDownloadLayer.h"
#include "engine/base/settings.h"
#include "sample/world/screen.h"

namespace {

// As it stands when the player has called the store's login off.
Ref<Scene> cover() {
  // Set before the scene is made, so that the layers find the setting already in place.
  settings::setInt("NewUserProtoPop", 1);
  constexpr int kStoreIsReady = 1;
  auto scene = make<Scene>();
  auto* layer = scene->add(make<QihooCoverScene>(kStoreIsReady));
  // Called by hand in place of the store's answer, and only after the layer is part of the scene.
  layer->onLoginCancelled();
  return scene;
}

// Builds a fresh cover for each pop and adds the pop second. The arguments are taken by value and
// passed to the constructor of P.
template <class P, class... A>
Ref<Scene> overGate(A... arguments) {
  auto scene = cover();
  scene->add(make<P>(arguments...));
  return scene;
}

// The text is a key into login.xml, not the words themselves; the lookup happens here so that
// callers can pass a plain literal.
Ref<Scene> notice(int type, const char* text) {
  return overGate<RealNameTipPop>(type, StringHelp::get("login.xml", text), std::string());
}

const Screen gates[] = {{"login store", &cover},
                        {"login play time of minors", +[] { return notice(3, "realnamepop4"); }},
                        {"login privacy", +[] { return overGate<UserProtoPop>(2); }},
                        {"login story download", +[] { return overGate<ResourcesDownloadLayer>(std::string()); }}};

}  // namespace
