#pragma once
#include "Model/MatchModel.h"
#include "engine/scene/layer.h"

// The only way to start a match, or to watch a played one. The screen is called back when the answer is there; then the
// match scripts or the native scenes play it, and lead back to the screen. The model stays for them until the next
// start.
//   MatchCommon::getInstance()->start(MatchCommon::career, this, {this, &Screen::onMatch}, name, matchId);
class MatchCommon : public Object {
 public:
  // A kind of match: what is asked for, what a good answer brings, and how it is played.
  struct Kind {
    int type;     // 1 to 31; the scenes tell modes apart by it
    int command;  // of the game server
    const char* luaTypeName = "";
    enum Gains { None, Team, TeamButTili } gains = None;
    bool native = true;         // plays natively when the scripts don't
    bool calledAlways = false;  // the screen is called back after a failure too
  };
  static const Kind career, legend, friendMatch, ladder, worldRank;

  static MatchCommon* getInstance();

  // One match at a time: a new start drops the answer of an earlier one. False: nothing was sent.
  bool start(const Kind& kind, Layer* owner, Call<> callback, const std::string& opponent,
             const Parameters& parameters);
  bool startPlayerPveMatch(Layer* owner, const std::string& name, int matchId, Call<> callback);
  void clearModel();

  MatchModel* model() const { return model_.get(); }
  int matchType() const { return kind_ ? kind_->type : 0; }
  int matchParam() const { return matchParam_; }
  const std::string& matchName() const { return matchName_; }

 private:
  void begin(const Kind& kind, const Ref<MatchModel>& model, Layer* owner, Call<> callback,
             const std::string& opponent);
  void answered();
  void takeGains();
  void completeSides();
  std::string clubName() const;

  Ref<MatchModel> model_;
  const Kind* kind_ = nullptr;
  Ref<Layer> owner_;  // until the answer
  Call<> callback_;
  std::string matchName_;
  int matchParam_ = 0;
};
