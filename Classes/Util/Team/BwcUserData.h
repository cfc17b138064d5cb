#pragma once
#include "Util/Team/SquadData.h"

// The squad of the best world cup: the user's players, and those whom his country has lent him. They have equipment and
// fight spirits of their own, and wear the club's kits.
class BwcUserData : public SquadData {
 public:
  static BwcUserData* getInstance() { return single<BwcUserData>(); }

  FIELD(int, CountryId)   // the country that the user has chosen; special players and those of the academy play for it
  FIELD(int, FiledLevel)  // level of the cup's stadium

  int ownPower(Player& player) const;                    // his power at his position; stores nothing
  int calcPlayerZhanli(Player& player, bool recompute);  // stores the rating; "recompute": computes the power first
  power::Kinds<double> relationPercents(Player& player) const;  // includes the kit; 0 outside the lineup

  void purgeSelf() override;
  Owners owners() const override { return {.lendersBond = false, .skinsById = true}; }
  double getPercentByCloth(const Player& player) const override;
  Kit kit() const override;
  SetBonusRule bonusRule() const override { return {.byCountry = true}; }
  SquadRatings ratings() override { return storedRatings(); }
  void recompute() override;
  void loaded() override;
  void regroup() override { SquadData::recompute(); }
  void rate(Player& player) override { calcPlayerZhanli(player, true); }

 private:
  SetBonus savedBonusOf(const Arrangement& arrangement) const override;
  int powerAt(Player& player, int position, int formationId, int bonus) override;
  int placed(const Player& player, int own, int formationId, int bonus) const;
  void joined(Player& player) override;
  void replaced(Player& first, Player& second) override { wornGear().exchange(first, second); }
  void cameIn(Player& player) override;
  void tookOff(Player& player) override { wornGear().takeOff(player); }
};
