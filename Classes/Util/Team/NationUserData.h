#pragma once
#include "Data/Records/NationPlayerInfoVo.h"
#include "Util/Power/EquipPower.h"
#include "Util/Team/SquadData.h"

// The squad of the national team, or of the clan's melee. Its players are copies of cards that clubs have recommended,
// so later changes in those clubs do not affect them.
class NationUserData : public SquadData {
 public:
  static NationUserData* getInstance() { return single<NationUserData>(); }
  static constexpr EquipPower::Rule kGearRule{.slotsAddUp = false};

  FIELD(int, MyStatus)     // 0: the user has no national team, 1: he manages it, 2: he may recommend players
  FIELD(int, TimeStatus)   // 1: the squad is put together, 2: it is arranged
  FIELD(int, MatchStatus)  // while it is put together 1: players are recommended, 2: they are selected

  // 1: this is the squad of the melee, which has commands of its own. Setting another flag removes the present squad.
  int getPromoteMeleeSyncFlag() const { return meleeFlag_; }
  void setPromoteMeleeSyncFlag(int flag);
  bool inMelee() const { return meleeFlag_ == 1; }

  Dictionary<NationPlayerInfoVo> playerNationDic;  // the recommended players, in the server's order
  std::vector<const NationPlayerInfoVo*> selectedPlayers() const;
  Dictionary<ClothInfoVo> clothDic;  // the nation's kits
  KindValues equipCollectAdd{};  // bonus for starters, in the order of power::kShownKinds; the last value is their sum
  int getEquipCollectAdd(int position, size_t slot) const { return isStarter(position) ? equipCollectAdd[slot] : 0; }

  // ---- powers and ratings
  int ownPower(const Player& player) const;              // his power at his position; stores nothing
  int ownMeleePower(const Player& player) const;         // the same in the melee, where equipment does not count
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute": computes the power first
  void calcAllPlayerZhanli();                            // computes all ratings from the present powers
  power::Kinds<double> relationPercents(const Player& player) const;  // includes the kit

  void purgeSelf() override;
  Owners owners() const override { return {.lendersBond = false}; }
  SetBonusRule bonusRule() const override { return {.specials = true}; }
  long long sentIdOf(const Player& player) const override { return player.getIndexId(); }
  double getPercentByCloth(const Player& player) const override;
  SquadRatings ratings() override { return storedRatings(); }
  SquadRatings ratingsOf(const Arrangement& arrangement, int formationId, int bonus) override;
  void recompute() override;
  void loaded() override;
  void rate(Player& player) override { calcPlayerZhanli(player, true); }
  void clubChanged() override {}
  void clubPlayerChanged(const Player&) override {}
  void clubPlayerLeft(const Player&) override {}

 private:
  void dropSquad();
  int developedPower(const Player& player, const power::Kinds<double>& percents) const;
  int powerAt(Player& player, int position, int formationId, int bonus) override;
  void updataTibuZhali();
  void updataShoufaZhali();
  void addSupport(Player& player, int own);
  int supportOf(int position, int formationId) const;

  int meleeFlag_ = 0;
  IntDictionary tibuZhanliDic;  // power of the bench, by the line that it supports
};
