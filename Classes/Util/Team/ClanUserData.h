#pragma once
#include "Util/Team/SquadData.h"
#include "engine/base/text.h"
#include "engine/scene/geometry.h"

// The squad for the clan's own competitions: the user's players and borrowed ones. They count without equipment,
// coaches and injuries, and their rating is getZonghe3().
class ClanUserData : public SquadData {
 public:
  static ClanUserData* getInstance() { return single<ClanUserData>(); }

  // Returns red for a formation that plays in the championship, otherwise white. Formation 0 is the clan as a whole.
  Color getClanNameColor(int clanId, int formation) const {
    return formation > 0 && jinBiaoSaiIdDic.has(formatted("%d-%d", clanId, formation)) ? colors::red : colors::white;
  }

  FIELD(int, CorpsId)  // 0: in no clan
  // The user's players who are in other lineups or lent out, by instance id. The bits 1, 2, 4, 8 and 16 of the value
  // each stand for one such use.
  TextDictionary<Box<int>> corpsTypeDic;
  TextDictionary<Box<int>> jinBiaoSaiIdDic;  // formations that play in the championship, by "clan-formation"
  TextDictionary<Box<int>> corpsIdDic;       // the user's players who cannot come into this lineup, by instance id

  int ownPower(const Player& player) const;              // his power at his position; stores nothing
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute": computes the power first
  void calcAllPlayerZhanli();                            // computes all ratings from the present powers

  void purgeSelf() override;
  SetBonusRule bonusRule() const override;
  SquadRatings ratings() override { return storedRatings(); }
  int ratingOf(const Player& player) const override { return player.getZonghe3(); }
  void recompute() override;
  void loaded() override { calcAllPlayerZhanli(); }
  void regroup() override { SquadData::recompute(); }
  void rate(Player& player) override { calcPlayerZhanli(player, true); }

 private:
  SetBonus savedBonusOf(const Arrangement& arrangement) const override;
  int powerAt(Player& player, int position, int formationId, int bonus) override;
  void joined(Player& player) override;
};
