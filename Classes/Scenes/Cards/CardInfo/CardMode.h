#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"

class Squad;

// Where a card is shown as standing, which need not be where its player is saved.
struct CardPlace {
  int position = 0, formationId = 0;
  int addClubId = 0, addClubValue = 0;  // the set bonus, in 1/10000
  bool own = false;                     // shown as the user's player: his favour counts
};

struct CardBar {
  int value = 0, bonus = 0;
  bool operator==(const CardBar&) const = default;
};
using CardBars = std::array<CardBar, 8>;  // in the order of power::kShownKinds

// What the card screens of the club and of the other squads differ in.
struct CardMode {
  using Bars = CardBars (*)(const PlayerInstanceVo&, const CardPlace&);

  Squad& (*squad)() = nullptr;  // none: there is only the record that was handed over
  Bars firstBars = nullptr;     // of that record
  Bars bars = nullptr;          // of a player of the squad; none: the first ones stay
  int (*rating)(const PlayerInstanceVo&, const CardPlace&) = nullptr;  // none: the one that he has
  int (*formation)() = nullptr;             // where the opener has given none; none: the club's
  const char* ground = "info_bkg_new.jpg";  // "": only the scene's own
};
