#pragma once
#include <array>
#include <unordered_map>

#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Table.h"

// The cost of one grade of a card.
struct GradationCostVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Grade)
  FIELD(int, NeedNum)
  FIELD(int, SalePropNum)
  FIELD(int, SuccessProb)
  FIELD(int, FailGrade)
};

// The table of all players. Cards are copied from templates that are read once.
class PlayerData : public Reader<PlayerData> {
 public:
  using Cards = Dictionary<PlayerInstanceVo>;  // by player id
  // Returns whether the player is one of the six who always play for the user's own club.
  static bool playsForOwnClub(int playerId);

  // Copies the player's template to the card. Looks in the youth academy first. An unknown player changes nothing.
  void getPlayerInfoById(int playerId, PlayerInstanceVo& card);
  // Copies the player from the given cards. If they don't have him, fills in only some columns of the player table.
  void getBwcPlayerInfoById(int playerId, PlayerInstanceVo& card, const Cards& cards);

  // These functions add cards of level 1.
  void getAllPlayerIds(Cards& cards);  // only players who can be obtained
  void getAllGloryPlayers(Cards& cards);
  void getAllPlayersNoLimit(Cards& cards);
  void getPlayerListByCommonBase(int leastBase, Cards& cards);

  void getAllRemouldPlayerIds(IntDictionary& ids);
  void getRemouldPlayerId(IntDictionary& ids);
  void getHighRemouldPlayerId(IntDictionary& ids);

  void getPlayerRelations(int playerId, std::vector<int>& relationIds);
  int getPlayerRelationIdbyIndex(int playerId, int index);  // 0 to 4 with players, 5 and 6 with equipment

  int getOriginalStar(int playerId);
  int getPlayerProduceStatus(int playerId);
  void getGrowTypeByIdStr(std::string_view playerIds, IntDictionary& growTypes);
  // Returns the grow type. Looks first in "cards" or, without them, in the youth academy.
  int getPlayerTypeById(int playerId, const Cards* cards = nullptr);

  void getPlayerGradationConst(int grade, GradationCostVo& cost);
  int getPlayerSellGradePropNum(int grade);

 private:
  using Relations = std::unordered_map<int, std::array<int, 7>>;
  const Cards& templates();
  const std::array<int, 7>* relationsOf(int playerId);

  config::Kept<Cards> templates_;
  config::Kept<Relations> relations_;
};
