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

// Computes the attributes, relations and remoulds of player cards, and looks up values that screens need.
class PlayerUtil : public Object, public PlayerScores {
 public:
  using Steps = Dictionary<PlayerReformAddVo>;

  static PlayerUtil* getInstance();
  void purgeSelf() { *this = PlayerUtil(); }

  FIELD(int, SyncZhuangtaiFlag)  // 1: the players' condition has to be loaded at the next minute
  FIELD(int, HelpCareer)         // 1: the paid assistant sweeps careers
  FIELD(int, HelpTexun)          // 1: the paid assistant does the special training
  FIELD(int, HelpRelation)       // 1: the paid assistant combines relations

  // ---- completing a card
  // Turns the card into its player's template at level 1, and computes its power, with or without the bonus of bonds.
  void getPlayerInitData(PlayerInstanceVo& card, bool withFetter);
  // Adds the growth of level, star, gradation and remould to the attributes. These must be the table's values: a second
  // call would add the growth again. An honour player takes the attributes of its record in "honours"; null: those of
  // the club.
  void calcPlayerDataItem(PlayerInstanceVo& card, const Dictionary<HonourPlayerVo>* honours = nullptr);
  static void calcLineRatings(PlayerInstanceVo& card);  // computes attack, defend, quality and gk from the attributes
  int getRemouldPlayerBaseAddValue(const PlayerInstanceVo& card);
  int getSeniorRemouldPlayerBaseAddValue(const PlayerInstanceVo& card);

  // ---- values that screens need
  int getProvidedExp(const PlayerInstanceVo& card);  // experience that another card gains by using this one up
  void getGradationCost(int gradation, GradationCostVo& cost);
  int getPlayerSellGradeProp(int gradation);
  bool getPlayerSkinStatus(int playerId);  // whether there are skins for the player
  int getPlayerSkinType(int skinId);
  // Returns whether this is one of the special players, who play for their owner's club.
  static bool getIsVipPlayer(int playerId, long long boundPlayer = 0);
  bool isInPlayerBattleDic(int playerId);

  // ---- relations: with other players (type 1), with equipment (type 2)
  using Choices = Dictionary<ReformUserVo>;  // remould choices of one card, by (type, first value)
  // Builds the card's relations, with the changes by its development. "choices": remould choices by "card-owner"; null:
  // those of the club.
  void getPlayerRelation(int playerId, PlayerInstanceVo& card, const TextDictionary<Choices>* choices = nullptr);
  // Returns whether the relation is active in the club's lineup.
  bool isRelationEnabled(long long cardId, const PlayerRelationVo& relation);
  // Returns whether the card wears all equipment that the relation names. In the squads of other competitions, only
  // these relations count.
  static bool isRelationWorn(long long cardId, const PlayerRelationVo& relation,
                             const Dictionary<EquipmentInstanceVo>& equipment, long long EquipmentInstanceVo::*wearer);
  // Returns whether the entries contain as many partners as the relation names. "partner" returns an entry's id, or 0
  // to leave it out.
  template <class V, class F>
  static bool isComplete(const PlayerRelationVo& relation, const Dictionary<V>& among, F&& partner);
  bool getHasFetterAdd(int playerId);
  void getTeensPlayerRelationName(Dictionary<PlayerRelationVo>& relations);
  // Returns the card's relation from a column of the player's table: 0 is the first with players, 5 and 6 are those
  // with equipment.
  static PlayerRelationVo* relationOf(PlayerInstanceVo& card, int column);

  // ---- breakthrough: "kind-value#kind-value"
  std::string getBreachStr(int playerId, int level);
  void updateBreachPlayerData(std::string_view text, PlayerInstanceVo& card);
  void updateBreachPlayerPosData(std::string_view text, PlayerInstanceVo& card);  // changes only the position
  bool isBreachPlayer(int playerId);
  bool isMaxBreach(int playerId, int level);

  // ---- remould: steps by position, 1 to 6 the main ones, the others beside them
  void getPlayerRemouldDic(const PlayerInstanceVo& card, Steps& steps, bool withSkins);  // includes the card's progress
  // Applies the completed side steps (position, skill, type, relations), and the last main step, which raises the type
  // of growth. Does not add the attributes of the main steps.
  void updatePlayerDataAfterRemould(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerAddGrowType(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerSelfPosChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerEquipRelaAdd(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerSkillChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerEquipRelaChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerPlayerTypeChange(PlayerInstanceVo& card, const Steps& steps);
  void remouldPlayerEquipRelaAddTypeChange(PlayerInstanceVo& card, const Steps& steps);
  bool isPlayerRemouldEnd(long long cardId);
  // Stores how many of each item the club gets back for a card that is decomposed: 30 percent of those spent on its
  // remould.
  void getPlayerTotalRemouldProp(const PlayerInstanceVo& card, IntDictionary& refund);
  bool isRemouldPlayer(int playerId);
  bool isNewRemouldPlayer(int playerId);

  // ---- senior remould, whose progress is a text on the card (SeniorText.h)
  // Returns the position in the text where the group begins.
  static int getSeniorSubStrFromIdx(int group, const std::string& check, const std::string& text);
  // Stores the level under the key 0 and the count under 1; nothing if there is no progress.
  static void getSeniorRemouldLevelAndCount(const std::string& text, IntDictionary& levelAndCount);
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
  // Changes the skin's two attributes to those that its owner has chosen. "choices": null for those of the club.
  void seniorRemouldPlayerSkinChange(const PlayerInstanceVo& card, PlayerSkinVo& skin,
                                     const TextDictionary<Box<int>>* choices = nullptr);

  // ---- honour players
  int calcHonourPlayerPro(PlayerInstanceVo& card);  // returns the whole bonus; also sets the card's eight additions
  // Splits the bonus into shares of the attributes, by their position on the card (0 to 5, 9, 10).
  void getHonourPlayerDeatilPro(int type, int total, IntDictionary& shares);
  int getHonourPlayerStarValue(int type, int star, int gradation);
  int getHonourPlayerStarGrowValue(int type, int star, int gradation);
  bool getIsMaxLevelHonor(int level);
  bool getIsMaxStarHonor(int star);
  bool getIsMaxAdvHonor(int gradation);
  long long getBindBasePlayerId(long long honourId);  // the card that the honour player is bound to; 0: none
  long long getBindHonourPlayerId(long long cardId);  // the honour player that is bound to a card; 0: none

  // ---- attributes by kind
  static int getPlayerFetterIdx(int kind);      // position among a card's attributes; -1: the kind does not count
  static int getPlayerFetterIdx2(int kind);     // 100 to 107, in the national team's order; -1: the kind does not count
  std::string getEquipeIdentifyName(int kind);  // a short name: one character, or "1V1"
  // Returns the kind with the greatest value. To find the second greatest, pass the greatest value and its kind;
  // otherwise pass 0.
  int getEquipRemoMaxAddType(const IntDictionary& values, int value, int kind);

  // ---- the condition of the players, one request at a time
  void getAllPlayerZhuangtai();

 private:
  void applyBreach(std::string_view text, PlayerInstanceVo& card, bool build);
  // The pointers from growBase() and growType() are valid until an update replaces the databases.
  const PlayerGrowBaseVo* growBase(int type, int star, int gradation);
  const PlayerGrowTypeVo* growType(int type);
  void buildRelations(PlayerInstanceVo& card);  // only if there are none yet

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
