#pragma once
#include <vector>

#include "Data/Growth/PlayerGrowBase.h"
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/PlayerReformAddVo.h"
#include "Util/Players/PlayerScores.h"

struct EquipmentInstanceVo;
struct GradationCostVo;
struct HonourPlayerVo;
struct PlayerSkinVo;
struct ReformUserVo;

// Completes player cards, and answers the small questions that screens ask about players.
class PlayerUtil : public Object, public PlayerScores {
 public:
  using Steps = Dictionary<PlayerReformAddVo>;

  static PlayerUtil* getInstance();
  void purgeSelf() { *this = PlayerUtil(); }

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
  // With equipment: the card wears all of it. In the squads of other competitions, only these relations count.
  static bool isRelationWorn(long long cardId, const PlayerRelationVo& relation,
                             const Dictionary<EquipmentInstanceVo>& equipment, long long EquipmentInstanceVo::*wearer);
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

  // ---- remould: steps by position, 1 to 6 the main ones, the others beside them
  void getPlayerRemouldDic(const PlayerInstanceVo& card, Steps& steps, bool withSkins);  // with the card's progress
  void updatePlayerDataAfterRemould(PlayerInstanceVo& card, const Steps& steps);         // applies the complete ones
  void remouldPlayerAddGrowType(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerSelfPosChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerEquipRelaAdd(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerSkillChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerEquipRelaChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerPlayerTypeChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerEquipRelaAddTypeChange(PlayerInstanceVo& card, const Steps& steps);
  bool isPlayerRemouldEnd(long long cardId);
  void getPlayerTotalRemouldProp(const PlayerInstanceVo& card, IntDictionary& refund);  // by item
  bool isRemouldPlayer(int playerId);
  bool isNewRemouldPlayer(int playerId);

  // ---- senior remould, as the text on the card has it
  static int getSeniorSubStrFromIdx(int group, const std::string& check, const std::string& text);   // where it begins
  static void getSeniorRemouldLevelAndCount(const std::string& text, IntDictionary& levelAndCount);  // 0 and 1
  static void setSeniorRemouldData(PlayerInstanceVo& card, const std::string& part, int position, int length);
  void getPlayerSeniorRemouldDic(const PlayerInstanceVo& card, Steps& steps);
  void updatePlayerSeniorDataAfterRemould(PlayerInstanceVo& card, const Steps& steps);
  void seniorRemouldPlayerAddGrowType(PlayerInstanceVo& card, const Steps& steps);
  void seniorRemouldPlayerSkillChange(PlayerInstanceVo& card, const Steps& steps);
  void seniorRemouldPlayerEquipRelaAdd(PlayerInstanceVo& card, const Steps& steps);
  void seniorRemouldPlayerEquipRelaChange(PlayerInstanceVo& card, const Steps& steps);
  void seniorRemouldPlayerRelationChange(PlayerInstanceVo& card, const Steps& steps);
  bool isPlayerSeniorRemouldEnd(long long cardId);
  bool isSeniorReformPlayer(int playerId);
  // A skin's bonuses go to the attributes that its owner has chosen. None given: the club's choices.
  void seniorRemouldPlayerSkinChange(const PlayerInstanceVo& card, PlayerSkinVo& skin,
                                     const TextDictionary<Box<int>>* choices = nullptr);

  // ---- honour players
  int calcHonourPlayerPro(PlayerInstanceVo& card);  // all that it adds; sets the card's eight additions
  // The share of each attribute by its place on the card (0 to 5, 9, 10).
  void getHonourPlayerDeatilPro(int type, int total, IntDictionary& shares);
  int getHonourPlayerStarValue(int type, int star, int gradation);
  int getHonourPlayerStarGrowValue(int type, int star, int gradation);
  bool getIsMaxLevelHonor(int level);
  bool getIsMaxStarHonor(int star);
  bool getIsMaxAdvHonor(int gradation);
  long long getBindBasePlayerId(long long honourId);  // the card that it is bound to; 0: none
  long long getBindHonourPlayerId(long long cardId);  // the honour player bound to a card

  // ---- attributes by kind
  static int getPlayerFetterIdx(int kind);      // place among a card's attributes; -1: none that counts
  static int getPlayerFetterIdx2(int kind);     // 100 to 107, the national team's order; -1: none that counts
  std::string getEquipeIdentifyName(int kind);  // one character
  // The kind with the greatest value, other than the pair given.
  int getEquipRemoMaxAddType(const IntDictionary& values, int value, int kind);

  // ---- the condition of the players, one request at a time
  void getAllPlayerZhuangtai();

 private:
  void applyBreach(std::string_view text, PlayerInstanceVo& card, bool build);
  const PlayerGrowBaseVo* growBase(int type, int star, int gradation);
  const PlayerGrowTypeVo* growType(int type);
  void buildRelations(PlayerInstanceVo& card);  // where there are none yet

  static inline config::Kept<Dictionary<PlayerGrowBaseVo>> growBases_;
  static inline config::Kept<Dictionary<PlayerGrowTypeVo>> growTypes_;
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
