#pragma once
#include <vector>

#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerSkin.h"

// What the advanced developments make of the players of the table, for the handbook.
class DevelopedPlayers {
 public:
  enum Kind { Remould = 101, Senior, Reform, Breach };

  static bool isReached(Kind kind, int handbookState);
  static int breachPosition(std::string_view effects, int otherwise);  // "kind-value#kind-value"

  DevelopedPlayers();
  // Those who can have it, at level 1, but with its stars, position and skin.
  std::vector<PlayerInstanceVo> list(Kind kind) const;
  void develop(Kind kind, PlayerInstanceVo& player) const;  // one of them, to its end

 private:
  IntDictionary positions(Kind kind) const;

  PlayerData::Cards all_;
  PlayerSkin::Skins remouldSkins_;              // by player
  Dictionary<BreachLevelInfoVo> lastBreaches_;  // by player
};
