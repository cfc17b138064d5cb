#pragma once
#include <array>
#include <unordered_map>

#include "Data/Records/PlayerInstanceVo.h"

// What one grade of a card costs.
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
  // Six players play for the user's own club, whichever it is.
  static bool playsForOwnClub(int playerId);

  // The card becomes a copy of the player's template, of the youth academy first; an unknown player changes nothing.
  void getPlayerInfoById(int playerId, PlayerInstanceVo& card);
  // From the given cards, or else only the columns of the player's row.
  void getBwcPlayerInfoById(int playerId, PlayerInstanceVo& card, const Cards& cards);

  // These add cards of level 1.
  void getAllPlayerIds(Cards& cards);  // that can be had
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
  int getPlayerTypeById(int playerId, const Cards* cards = nullptr);  // the grow type; none: the youth academy's cards

  void getPlayerGradationConst(int grade, GradationCostVo& cost);
  int getPlayerSellGradePropNum(int grade);

 private:
  using Relations = std::unordered_map<int, std::array<int, 7>>;
  const Cards& templates();
  const std::array<int, 7>* relationsOf(int playerId);

  config::Kept<Cards> templates_;
  config::Kept<Relations> relations_;
};
