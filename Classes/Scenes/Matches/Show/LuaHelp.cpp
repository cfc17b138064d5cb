/*
 * Connects the match scripts with the game. init() offers types and functions to the script state
 * and runs main.lua; after that, play() calls one of the script's entry functions for a match. The
 * depth of the scene stack at that moment is kept in below_, so that leave() can remove whatever
 * scenes the scripts have pushed, whether the match ended or a script failed.
 */
#include "Scenes/Matches/Show/LuaHelp.h"

#include <algorithm>

#include "Base/Keys.h"
#include "Base/ScreenHooks.h"
#include "Control/GmProgressHUD.h"
#include "Control/TapItem.h"
#include "Data/Records/GoodsExVo.h"
#include "Model/Start/Update/Packages.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/single.h"
#include "engine/draw/armature.h"
#include "engine/draw/picture.h"
#include "engine/scene/stage.h"
#include "engine/script/scenes.h"
#include "engine/script/values.h"

namespace {

// The constant exists for the side effect of its initializer, which installs the hook during
// static initialization. The LuaHelp object itself is only created when the hook is called.
const bool kIsStarted = (
    screenHooks.startScripts = [] { LuaHelp::getInstance(); }, true);

constexpr const char* kResult = "jiesuan/jiesuan.ExportJson";  // the closing animation of the scripts

// Returns the folders of the match scripts: downloaded scripts first, then those that the game was shipped with.
// Folders that other downloads have added to the search paths are left out.
std::vector<std::string> scriptFolders() {
  const std::string main = "/Script/main.lua", shipped = files::find(main.substr(1));
  std::vector<std::string> folders{files::writableDirectory() + "Script"};
  // True if the shipped path is just this search path plus "/Script/main.lua", which means that
  // the file was found through an added folder. For the search path "/a/pack" that would be
  // "/a/pack/Script/main.lua".
  const auto holdsIt = [&](const std::string& searched) { return shipped == searched + main; };
  if (!shipped.empty() && std::ranges::none_of(files::searchPaths(), holdsIt))
    folders.push_back(shipped.substr(0, shipped.rfind('/')));
  return folders;
}

}  // namespace

LuaHelp* LuaHelp::getInstance() { return single<LuaHelp>(); }

void LuaHelp::init() {
  // Types, folders, key, functions and the fault handler all have to be in place before main.lua
  // runs, since it may need them while it loads.
  openModule();
  script_->setFolders(scriptFolders());
  script_->setKey(keys().script, "XXTEA");
  offerQueries(script_->state());
  offerActions(script_->state());
  script_->onFault({this, &LuaHelp::leave});
  notifications::add("matchresult", {this, &LuaHelp::leave});  // posted by a lesson that goes on after the match
  // below_ is still 0 here, so leave() would remove nothing, even after a fault in main.lua. The
  // depth is therefore compared separately.
  const int scenes = stage::depth();
  script_->run("main.lua");
  while (stage::depth() > scenes) stage::pop();  // scenes that the script has pushed would cover the login
  showLoading(0);
  if (files::exists(kResult)) {
    Armature::removeFile(kResult);  // a newer version may have been downloaded
    Armature::addFile(kResult);
  }
}

// A base type is registered before the types that name it, as GoodsVo before GoodsExVo.
void LuaHelp::openModule() {
  lua_State* state = script_->state();
  script::Type<Object>(state, "Object", "");
  script::offerScenes(state);
  script::Type<BaseObject>(state, "BaseObject");
  script::Type<GoodsVo>(state, "GoodsVo", "BaseObject");
  script::Type<GoodsExVo>(state, "GoodsExVo", "GoodsVo");
  using Text = const std::string&;
  script::Type<LuaHelp>(state, "LuaHelp")
      .offerStatic(
          "getInstance", +[] { return Ref<LuaHelp>(LuaHelp::getInstance()); })
      .offer(
          "enterMatch", +[](LuaHelp& self, Text text) { return self.enterMatch(text); })
      .offer(
          "enterReportMatch", +[](LuaHelp& self, Text text) { return self.enterReportMatch(text); })
      .offer(
          "getLuaFunc", +[](LuaHelp& self, Text name) { return self.getLuaFunc(name); })
      .offer(
          "callLuaFunc", +[](LuaHelp& self, Text name, Text text) { return self.callLuaFunc(name, &text); })
      .offer(
          "createGoods",
          +[](LuaHelp& self, int goodsId, int num, int type, long long id, int, int icon1, int icon2, Text name,
              Text desc, Text icon3, int, int price, int discountPrice) {
            // Scripts pass 13 arguments. The fifth and the eleventh are accepted and dropped, so
            // that the others keep their places.
            return self.createGoods(goodsId, num, type, id, icon1, icon2, name, desc, icon3, price, discountPrice);
          })
      .offer(
          "createProperty",
          +[](LuaHelp& self, int id, int type, int num) { return self.createProperty(id, type, num); })
      .offer(
          "createBigProperty", +[](LuaHelp& self, int id, int type) { return self.createBigProperty(id, type); })
      .offer(
          "showLoading", +[](LuaHelp& self, int flag) { self.showLoading(flag); })
      .offer(
          "getTouchEffectLayer", +[](LuaHelp& self) { return self.getTouchEffectLayer(); });
}

bool LuaHelp::play(const std::string& match, bool report) {
  if (!report) pictures::dropUnused();
  // Has to be stored before the call, because the script pushes its scene during it.
  below_ = stage::depth();
  beginTrial();
  // What counts is whether the call gave a result at all, not its value: a script function that
  // returns 0 has still started the match.
  if (script_->call(report ? "enterReportMatch" : "enterMatch", {match})) return true;
  logWarn("the scripts could not start the match");
  leave();
  return false;
}

// For a match begun at depth 2, scenes are popped until 2 are left. Setting below_ to 0 makes a
// second call harmless, as when a fault has already ended the match and play() calls this again.
void LuaHelp::leave() {
  while (below_ > 0 && stage::depth() > below_) stage::pop();
  below_ = 0;
}

// Forgets the match without popping scenes, so that a late leave() cannot remove scenes that were
// opened since.
void LuaHelp::purgeSelf() {
  below_ = 0;
  showLoading(0);
}

int LuaHelp::callLuaFunc(const std::string& name, const std::string* text) {
  // Without a text the function is called with no argument. The result 0 can mean a failed call as
  // well as a returned 0.
  return (text ? script_->call(name.c_str(), {*text}) : script_->call(name.c_str())).value_or(0);
}

Ref<GoodsExVo> LuaHelp::createGoods(int goodsId, int num, int type, long long id, int icon1, int icon2,
                                    const std::string& name, const std::string& desc, const std::string& icon3,
                                    int price, int discountPrice) {
  // The constructor takes the type before the id, the opposite of this method's order. Both are
  // int, so the compiler would not notice a mix-up.
  auto goods = make<GoodsExVo>(type, goodsId, num);
  goods->setId(id);
  goods->setIcon1(icon1);
  goods->setIcon2(icon2);
  goods->setIcon3(icon3);
  goods->setName(name);
  goods->setDesc(desc);
  goods->setPrice(price);
  goods->setDiscountPrice(discountPrice);
  return goods;
}

Ref<Node> LuaHelp::createProperty(int goodsId, int type, int num) {
  return goodsIcon(GoodsVo(type, goodsId, num), {.counts = true});
}

Ref<Node> LuaHelp::createBigProperty(int goodsId, int type) { return goodsCard(goodsId, type, false); }

void LuaHelp::showLoading(int flag) {
  // Repeated calls with 1 keep the one indicator that is open. Any other flag hides it, and does
  // nothing if there is none.
  if (flag == 1) {
    if (!indicator_) indicator_ = GmProgressHUD::show("Loading");
  } else if (indicator_) {
    indicator_->hide();
    indicator_ = {};
  }
}

Ref<Node> LuaHelp::getTouchEffectLayer() { return make<TouchEffectLayer>(); }
