#pragma once
#include <string>

#include "engine/script/script.h"

class GmProgressHUD;
class Node;
struct GoodsExVo;

// Runs the match scripts, which can read the team, its players and the tables, report gains, and end a match. Must be
// created after the newest scripts were downloaded. "main.lua" has to define enterMatch(text) and
// enterReportMatch(text), which push a scene of their own.
class LuaHelp : public Object {
 public:
  static LuaHelp* getInstance();
  void init();

  // Returns whether the scripts play the match. If they fail, the scene that has started the match is on top again.
  bool play(const std::string& match, bool report = false);
  void leave();  // returns from the match to the scene that has started it
  void purgeSelf();

  int enterMatch(const std::string& text) { return play(text); }
  int enterReportMatch(const std::string& text) { return play(text, true); }
  bool getLuaFunc(const std::string& name) const { return script_->has(name.c_str()); }
  int callLuaFunc(const std::string& name, const std::string* text = nullptr);
  Ref<GoodsExVo> createGoods(int goodsId, int num, int type, long long id, int icon1, int icon2,
                             const std::string& name, const std::string& desc, const std::string& icon3, int price,
                             int discountPrice);
  Ref<Node> createProperty(int goodsId, int type, int num);
  Ref<Node> createBigProperty(int goodsId, int type);
  void showLoading(int flag);
  Ref<Node> getTouchEffectLayer();

 private:
  void openModule();
  static void offerQueries(lua_State* state);
  static void offerActions(lua_State* state);

  const Ref<Script> script_ = make<Script>();
  Ref<GmProgressHUD> indicator_;
  int below_ = 0;  // number of scenes on the stack when the match began; 0: no match of the scripts is running
};
