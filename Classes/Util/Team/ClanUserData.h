#pragma once
#include "Util/Team/SquadData.h"
#include "engine/base/text.h"
#include "engine/scene/geometry.h"

// What the clan's own competitions know of the team. Its lineup has the user's players and borrowed ones; they count
// without equipment, coaches and injuries, and their rating is getZonghe3().
class ClanUserData : public SquadData {
 public:
  static ClanUserData* getInstance() { return single<ClanUserData>(); }

  // Red for a formation that plays in the championship; 0 stands for the clan as a whole.
  Color getClanNameColor(int clanId, int formation) const {
    return formation > 0 && jinBiaoSaiIdDic.has(formatted("%d-%d", clanId, formation)) ? colors::red : colors::white;
  }

  FIELD(int, CorpsId)                        // 0: in no clan
  TextDictionary<Box<int>> corpsTypeDic;     // players in other lineups or lent out, by instance id: bits 1 to 16
  TextDictionary<Box<int>> jinBiaoSaiIdDic;  // who plays in the championship, by "clan-formation"
  TextDictionary<Box<int>> corpsIdDic;       // the user's players who cannot come into this lineup, by instance id

  int ownPower(const Player& player) const;              // his power where he stands; stores nothing
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute" makes the power anew before
  void calcAllPlayerZhanli();                            // all ratings, from the powers as they are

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
