#pragma once
#include <vector>

#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerSkin.h"

// The players of the table as they are after an advanced development. The handbook shows them.
class DevelopedPlayers {
 public:
  enum Kind { Remould = 101, Senior, Reform, Breach };

  static bool isReached(Kind kind, int handbookState);
  static int breachPosition(std::string_view effects, int otherwise);  // effects are "kind-value#kind-value"

  DevelopedPlayers();
  // Returns the players who can have the development, with the stars, position and skin that it gives, but at level 1.
  std::vector<PlayerInstanceVo> list(Kind kind) const;
  void develop(Kind kind, PlayerInstanceVo& player) const;  // completes the development of a player from list()

 private:
  IntDictionary positions(Kind kind) const;

  PlayerData::Cards all_;
  PlayerSkin::Skins remouldSkins_;              // by player id
  Dictionary<BreachLevelInfoVo> lastBreaches_;  // by player id
};
