#pragma once
#include <string>

#include "engine/script/script.h"

class GmProgressHUD;
class Node;
struct GoodsExVo;

// Hands matches to the match scripts and offers them what they need of the game: team, players and tables to read,
// gains to note, and the way back. Made when the newest scripts are there; "main.lua" then defines enterMatch(text) and
// enterReportMatch(text), which push a scene of their own.
class LuaHelp : public Object {
 public:
  static LuaHelp* getInstance();
  void init();

  // Whether the scripts play the match. After a fault of theirs the launching scene is on top again.
  bool play(const std::string& match, bool report = false);
  void leave();  // back from the match to the screen that launched it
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
  int below_ = 0;  // scenes on the stack when the match began; 0: the scripts play none
};
