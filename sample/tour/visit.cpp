/*
 * Opens a single screen directly, after a real login to the account's server. Each stage needs the
 * one before it: the server list, the remembered player, the login, then the screen. Waiting goes
 * through the caller's function, and a stage that takes too long ends the visit with a message.
 */
#include "sample/tour/visit.h"

#include "Base/ConfigInfo.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Start/Login/LoginCommon.h"
#include "Util/Team/UserData.h"
#include "engine/scene/stage.h"
#include "sample/world/gallery.h"
#include "sample/world/player.h"

namespace sample {
namespace {

constexpr float kPatience = 20;  // seconds

template <class Condition>
bool waitUntil(Condition isSo, const Finger::Wait& wait) {
  // The condition is tested before the first wait, so nothing is lost if it already holds;
  // otherwise there are about 200 waits of 0.1 seconds.
  for (float waited = 0; !isSo() && waited < kPatience; waited += 0.1f) wait(0.1f);
  return isSo();
}

}  // namespace

// Pops and galleries are layers too, but are added to the home scene instead of becoming sub
// layers.
void openOver(Scene& home, const Screen& screen) {
  const Ref<Node> made = screen.alone();
  if (Scene* scene = as<Scene>(made.get()))
    stage::push(Ref(scene));
  else if (Layer* layer = as<Layer>(made.get()); layer && !as<Pop>(layer) && !as<Gallery>(layer))
    LayerController::getInstance()->pushSubLayer(Ref(layer));
  else
    home.add(made);
}

std::string visit(const Screen& screen, Account account, const std::string& world, const Finger::Wait& wait) {
  // The first scene loads the list of servers.
  const int number = static_cast<int>(account);
  if (!waitUntil([&] { return user().serverListDic.has(number); }, wait)) return "the list of servers does not come";
  const ServerListVo& server = *user().serverListDic.at(number);
  rememberPlayer(world, server.getName(), server.getUrl(), number);
  const auto start = make<Scene>();
  LoginCommon* login = start->add(make<LoginCommon>());
  stage::run(start);
  wait(0.1f);
  user().setAffiche(true);  // as if the news had been read
  login->loginGame();
  if (!waitUntil([] { return ConfigInfo::getInstance()->getInGameStatus() == 1; }, wait)) return "the login fails";
  openOver(*stage::running(), screen);
  wait(0.1f);
  // An empty text means success.
  return "";
}

}  // namespace sample
