#pragma once

// Argument of the door "ChatLayer".
struct ChatWish {
  enum Tab { kWorld = 0, kClub = 1, kTeam = 2 };
  Tab tab = kWorld;
  bool teamOnly = false;  // shows only the team's tab, without the two others
};
