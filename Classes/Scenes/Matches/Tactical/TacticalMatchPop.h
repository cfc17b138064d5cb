#pragma once
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Goods/GoodsList.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"
#include "Util/Power/TacticalBuffs.h"

// An opponent on the campaign's map: his value, morale, buffs and prizes. "play" is called by the button for the match.
// The match can also be started from the opponent's lineup; then the call passed to onChallenge() is made.
class TacticalMatchPop : public Pop {
 public:
  using Strongholds = Dictionary<TacticalStrongholdVo>;
  enum Kind { kOpponent, kStronghold, kFortress };  // kStronghold and kFortress are held by clubs, and have a ranking
  // "strongholds" belong to the map, and are updated here. "can": the opponent can be played now; "far": the hero has
  // to go to him first.
  TacticalMatchPop(const Ref<TacticalMapBlockVo>& block, Strongholds& strongholds, Kind kind, bool can, bool far,
                   const PopCallback& play)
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
  const PopCallback play_;
  bool isLoaded_ = false;  // if so, it is not loaded again on return from the lineup
  long long value_ = 0;
  int morale_ = 0;
  tactical::Opponent opponent_;
  Widget* root_ = nullptr;
  Call<int> challenge_;
  Pending<TacticalAdvanceModle> request_;
};
