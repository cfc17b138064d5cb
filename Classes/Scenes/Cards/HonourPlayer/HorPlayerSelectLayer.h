#pragma once

#include <set>

#include "Scenes/Common/Pages/PlayerPickList.h"

// A list to choose one side of a bind from the players who fit the other side.
class HorPlayerSelectLayer : public PlayerPickList {
 public:
  enum class Side { Squad, Honour };
  struct Wish {
    Side side;
    long long chosen = 0;
    int line = 0;  // 3 attack, 6 defence, 8 goal; 0: any
    int club = 0, country = 0;
    bool youth = false;           // the squad player comes from the academy
    bool fitsSomeHonour = false;  // lists only squad players who share the club or the country of an honour player
  };
  static int lineOfPosition(int position);
  static int lineOf(const Card& squadPlayer);  // for a midfielder derived from his player type

  HorPlayerSelectLayer(const Wish& wish, const Call<long long>& done) : wish_(wish), done_(done) {}
  bool init() override;

 private:
  bool fetch() override;
  void gather() override;
  void built() override;
  Score scoreOf(const Card& player, bool ticked) const override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override { openCard(pick, true); }
  void chosen(const Ids& ids) override;
  bool sharesClubOrCountry(const Card& player) const;
  bool fitsAsSquadPlayer(const Card& player) const;
  bool fitsAsHonourPlayer(const Card& player) const;

  Wish wish_;
  Call<long long> done_;
  IntDictionary growTypes_;  // of the listed squad players, by player id
  IntDictionary flags_;      // icons of the countries whose honour players any academy player can be bound to
  std::set<int> honourClubs_, honourCountries_;  // of the club's honour players
  Fresh lists_{Fresh::kSquad | Fresh::kHonourPlayers};
};
