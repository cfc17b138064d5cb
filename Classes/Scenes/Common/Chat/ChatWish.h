#pragma once

// What the door "ChatLayer" carries.
struct ChatWish {
  enum Tab { kWorld = 0, kClub = 1, kTeam = 2 };
  Tab tab = kWorld;
  bool teamOnly = false;  // the team's tab in place of the two others
};
