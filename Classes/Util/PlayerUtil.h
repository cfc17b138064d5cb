#pragma once
#include <unordered_map>
#include <vector>

#include "Data/PlayerGrowType.h"
#include "Data/PlayerInstanceVo.h"
#include "Data/PlayerReformAddVo.h"
#include "Model/PlayerListModel.h"
#include "Net/Pending.h"

struct GradationCostVo;
struct HonourPlayerVo;
struct PlayerSkinVo;
struct ReformUserVo;

// Completes player cards, and answers the small questions that screens ask about players.
class PlayerUtil : public Object {
 public:
  using Steps = Dictionary<PlayerReformAddVo>;

  static PlayerUtil* getInstance();

  FIELD(int, SyncZhuangtaiFlag)  // 1: the players' condition is to be asked for at the next minute
  FIELD(int, HelpCareer)         // what the paid assistant does: sweeps of careers,
  FIELD(int, HelpTexun)          // special training,
  FIELD(int, HelpRelation)       // combining of relations

  // ---- completing a card
  // The card becomes its player's template at level 1, with its power, the one with all bonds or the one without them.
  void getPlayerInitData(PlayerInstanceVo& card, bool withFetter);
  // Adds the growth of level, star, gradation and remould to the attributes, which must be the table's: twice adds
  // twice. An honour player takes the attributes of its record; none given: those of the club.
  void calcPlayerDataItem(PlayerInstanceVo& card, const Dictionary<HonourPlayerVo>* honours = nullptr);
  static void calcLineRatings(PlayerInstanceVo& card);  // attack, defend, quality and gk, from the attributes
  int getRemouldPlayerBaseAddValue(const PlayerInstanceVo& card);
  int getSeniorRemouldPlayerBaseAddValue(const PlayerInstanceVo& card);

  // ---- questions
  int getProvidedExp(const PlayerInstanceVo& card);  // for whom it is used up
  void getGradationCost(int gradation, GradationCostVo& cost);
  int getPlayerSellGradeProp(int gradation);
  bool getPlayerSkinStatus(int playerId);  // there are skins for the player
  int getPlayerSkinType(int skinId);
  static bool getIsVipPlayer(int playerId, long long boundPlayer = 0);  // plays for the user's own club
  bool isInPlayerBattleDic(int playerId);

  // ---- relations: with other players (type 1), with equipment (type 2)
  using Choices = Dictionary<ReformUserVo>;  // remould choices of one card, by (type, first value)
  // Puts the card's relations together, as its development has changed them. "choices" by "card-owner"; none: the
  // club's.
  void getPlayerRelation(int playerId, PlayerInstanceVo& card, const TextDictionary<Choices>* choices = nullptr);
  bool isRelationEnabled(long long cardId, const PlayerRelationVo& relation);  // in the club's lineup
  // Whether as many entries are partners as the relation names. "partner" gives an entry's id, or 0 to leave it out.
  template <class V, class F>
  static bool isComplete(const PlayerRelationVo& relation, const Dictionary<V>& among, F&& partner);
  bool getHasFetterAdd(int playerId);
  void getTeensPlayerRelationName(Dictionary<PlayerRelationVo>& relations);
  // The card's relation of one of the player's columns: 0 the first with players, 5 and 6 those with equipment.
  static PlayerRelationVo* relationOf(PlayerInstanceVo& card, int column);

  // ---- breakthrough: "kind-value#kind-value"
  std::string getBreachStr(int playerId, int level);
  void updateBreachPlayerData(std::string_view text, PlayerInstanceVo& card);
  void updateBreachPlayerPosData(std::string_view text, PlayerInstanceVo& card);  // the position only
  bool isBreachPlayer(int playerId);
  bool isMaxBreach(int playerId, int level);

  // ---- honour players
  long long getBindBasePlayerId(long long honourId);  // the card that it is bound to; 0: none
  long long getBindHonourPlayerId(long long cardId);  // the honour player bound to a card

  // ---- senior remould
  // A skin's bonuses go to the attributes that its owner has chosen. None given: the club's choices.
  void seniorRemouldPlayerSkinChange(const PlayerInstanceVo& card, PlayerSkinVo& skin,
                                     const TextDictionary<Box<int>>* choices = nullptr);

  // ---- attributes by kind
  static int getPlayerFetterIdx(int kind);      // place among a card's attributes; -1: none that counts
  static int getPlayerFetterIdx2(int kind);     // 100 to 107, the national team's order; -1: none that counts
  std::string getEquipeIdentifyName(int kind);  // one character
  // The kind with the greatest value, other than the pair given.
  int getEquipRemoMaxAddType(const Dictionary<Box<int>>& values, int value, int kind);

  // ---- the condition of the players, one request at a time
  void getAllPlayerZhuangtai();

 private:
  void onGetAllPlayerZhuangtaiCb(PlayerListModel& model);
  void applyBreach(std::string_view text, PlayerInstanceVo& card, bool buildRelations);
  int growValue(int type, int star, int gradation);
  const PlayerGrowTypeVo* growType(int type);

  config::Kept<std::unordered_map<long long, int>> growBases_;
  config::Kept<Dictionary<PlayerGrowTypeVo>> growTypes_;
  Pending<PlayerListModel> zhuangtai_;
};

template <class V, class F>
bool PlayerUtil::isComplete(const PlayerRelationVo& relation, const Dictionary<V>& among, F&& partner) {
  const int ids[] = {relation.getRelation1Id(), relation.getRelation2Id(), relation.getRelation3Id(),
                     relation.getRelation4Id(), relation.getRelation5Id()};
  auto missing = std::ranges::count_if(ids, [](int id) { return id > 0; });
  if (missing == 0) return true;
  for (auto [key, entry] : among)
    if (const int id = partner(entry); id > 0 && std::ranges::find(ids, id) != std::end(ids)) --missing;
  return missing == 0;
}
