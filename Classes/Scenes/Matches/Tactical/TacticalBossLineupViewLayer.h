#pragma once
#include "Scenes/Squads/Lineup/ClubSquadView.h"
#include "Util/Power/TacticalBuffs.h"

// The lineup of an opponent in the campaign, with his value, and with a start button if he can be played now.
class TacticalBossLineupViewLayer : public ClubSquadView {
 public:
  TacticalBossLineupViewLayer(const tactical::Opponent& opponent, long long value, bool canStart);
  bool init() override;
  void onEnter() override;
  void onExit() override;
  void onChallenge(const Call<>& call) { challenge_ = call; }

 private:
  void fill();
  void tiaozhanCallback();
  const tactical::Opponent opponent_;
  const long long value_;
  const bool canStart_;
  Call<> challenge_;
};
