#pragma once
#include "Data/Records/NationPlayerInfoVo.h"
#include "Util/Power/EquipPower.h"
#include "Util/Team/SquadData.h"

// The squad of the national team, or in its place that of the clan's melee. Its players are copies of those whom clubs
// have recommended: what their clubs do later does not change them.
class NationUserData : public SquadData {
 public:
  static NationUserData* getInstance() { return single<NationUserData>(); }
  static constexpr EquipPower::Rule kGearRule{.slotsAddUp = false};

  FIELD(int, MyStatus)     // 0: the player has no national team, 1: he manages it, 2: he may recommend players
  FIELD(int, TimeStatus)   // 1: the squad is put together, 2: it is arranged
  FIELD(int, MatchStatus)  // while it is put together 1: players are recommended, 2: they are selected

  // 1: the squad is that of the melee, with commands of its own. Another flag is another squad, so this one is dropped.
  int getPromoteMeleeSyncFlag() const { return meleeFlag_; }
  void setPromoteMeleeSyncFlag(int flag);
  bool inMelee() const { return meleeFlag_ == 1; }

  Dictionary<NationPlayerInfoVo> playerNationDic;  // who was recommended, in the server's order
  std::vector<const NationPlayerInfoVo*> selectedPlayers() const;
  Dictionary<ClothInfoVo> clothDic;  // the nation's kits
  KindValues equipCollectAdd{};      // of starters, in the order of power::kShownKinds, then the sum
  int getEquipCollectAdd(int position, size_t slot) const { return isStarter(position) ? equipCollectAdd[slot] : 0; }

  // ---- powers and ratings
  int ownPower(const Player& player) const;              // his power where he stands; stores nothing
  int ownMeleePower(const Player& player) const;         // in the melee, where equipment does not count
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute" makes the power anew before
  void calcAllPlayerZhanli();                            // all ratings, from the powers as they are
  power::Kinds<double> relationPercents(const Player& player) const;  // with the kit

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
  IntDictionary tibuZhanliDic;  // the bench's power, by the line that it supports
};
