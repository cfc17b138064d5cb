#pragma once
#include "Util/Power/TacticalBuffs.h"
#include "Util/Team/SquadData.h"

// The squad of the tactical campaign: players who were recruited or rented for it. Their power depends only on the
// team's value, their types and the campaign's buffs. Bench positions and kit are the club's.
class HonourUserData : public SquadData {
 public:
  static HonourUserData* getInstance() { return single<HonourUserData>(); }

  FIELD(int, TeamValue)
  tactical::Buffs teamBuffDic;       // buffs of the whole team
  tactical::Buffs teamBuffProArray;  // buffs of the team's tactics
  // ---- computed by recompute()
  tactical::Buffs playerBuffDic;  // the best buffs of the players in the lineup
  tactical::Bonuses buffAddDic, buffAddProDic;

  int calcPlayerZhanli(Player& player);  // stores power, rating and what the buffs add to each attribute

  void purgeSelf() override;
  void recompute() override;
  void regroup() override { SquadData::recompute(); }
  void rate(Player& player) override { calcPlayerZhanli(player); }
  Kit kit() const override;
  const Dictionary<SubPosVo>& benchPlaces() override;
  SetBonus bonusOf(const Arrangement&) const override { return {}; }
  void clubChanged() override {}  // does nothing: bonuses of the club do not count here
  void clubPlayerChanged(const Player&) override {}

 private:
  struct Power;
  Power powerOf(const Player& player, int formationId) const;
  int powerAt(Player& player, int position, int formationId, int bonus) override;
};
