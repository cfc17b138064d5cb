#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Power/TacticalBuffs.h"

// An opponent on the campaign's map: what he is worth, his morale, his buffs and what he guards. "play" is the
// answer of the button for the match; from his lineup it is asked for by onChallenge().
class TacticalMatchPop : public Pop {
 public:
  using Strongholds = Dictionary<TacticalStrongholdVo>;
  enum Kind { kOpponent, kStronghold, kFortress };  // the last two are held by clubs, and have a ranking
  // The strongholds are the map's, which lies below. "can": he can be played now; "far": the hero has to go there
  // first.
  TacticalMatchPop(const Ref<TacticalMapBlockVo>& block, Strongholds& strongholds, Kind kind, bool can, bool far,
                   const Answer& play)
      : block_(block), strongholds_(strongholds), kind_(kind), can_(can), far_(far), play_(play) {}
  bool init() override;
  void onEnter() override;
  void onChallenge(const Call<int>& call) { challenge_ = call; }

 private:
  void enterCb(TacticalAdvanceModle& model);
  void takeHolder(TacticalAdvanceModle& model);
  void takeOpponent(TacticalAdvanceModle& model);
  void updateUI(const GoodsList& awards);
  void showButtons();
  void zhenrongBtnCallback();
  void matchBtnCallback();
  void rankBtnCallback();
  void tiaozhanCallback();

  const Ref<TacticalMapBlockVo> block_;
  Strongholds& strongholds_;
  const Kind kind_;
  const bool can_, far_;
  const Answer play_;
  bool isTold_ = false;  // coming back from his lineup it asks no more
  long long value_ = 0;
  int morale_ = 0;
  tactical::Opponent opponent_;
  Widget* root_ = nullptr;
  Call<int> challenge_;
  Pending<TacticalAdvanceModle> request_;
};
