#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"

class Squad;

// The lineup position that a card is shown for. It may differ from the saved position of its player.
struct CardPlace {
  int position = 0, formationId = 0;
  int addClubId = 0, addClubValue = 0;  // id of the set bonus, and its value in 1/10000
  bool own = false;  // whether the card is shown as one of the user's own players, whose favour adds to the values
};

struct CardBar {
  int value = 0, bonus = 0;
  bool operator==(const CardBar&) const = default;
};
using CardBars = std::array<CardBar, 8>;  // in the order of power::kShownKinds

// How the card screens of the club and of the other squads differ.
struct CardMode {
  using Bars = CardBars (*)(const PlayerInstanceVo&, const CardPlace&);

  Squad& (*squad)() = nullptr;  // null: no squad, only the record that was passed to the screen
  Bars firstBars = nullptr;     // of the record that was passed to the screen
  Bars bars = nullptr;          // of a player of the squad; null: firstBars stay
  int (*rating)(const PlayerInstanceVo&, const CardPlace&) = nullptr;  // null: the rating in the record
  int (*formation)() = nullptr;             // used if the card names no formation; null: the club's formation
  const char* ground = "info_bkg_new.jpg";  // picture of the ground; "": only the scene's own
};
