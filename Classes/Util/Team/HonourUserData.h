#pragma once
#include "Util/Power/TacticalBuffs.h"
#include "Util/Team/SquadData.h"

// The squad of the tactical campaign: players who were recruited or rented for it. They count by the value of the team,
// their types and the campaign's buffs alone. Bench places and kit are the club's.
class HonourUserData : public SquadData {
 public:
  static HonourUserData* getInstance() { return single<HonourUserData>(); }

  FIELD(int, TeamValue)
  tactical::Buffs teamBuffDic;       // of the whole team
  tactical::Buffs teamBuffProArray;  // its tactics
  // From here on: what recompute() makes of all this.
  tactical::Buffs playerBuffDic;  // the best that the players in the lineup know
  tactical::Bonuses buffAddDic, buffAddProDic;

  int calcPlayerZhanli(Player& player);  // stores power, rating and what the buffs add to each attribute

  void purgeSelf() override;
  void recompute() override;
  void regroup() override { SquadData::recompute(); }
  void rate(Player& player) override { calcPlayerZhanli(player); }
  Kit kit() const override;
  const Dictionary<SubPosVo>& benchPlaces() override;
  SetBonus bonusOf(const Arrangement&) const override { return {}; }
  void clubChanged() override {}  // nothing of the club counts here
  void clubPlayerChanged(const Player&) override {}

 private:
  struct Power;
  Power powerOf(const Player& player, int formationId) const;
  int powerAt(Player& player, int position, int formationId, int bonus) override;
};
