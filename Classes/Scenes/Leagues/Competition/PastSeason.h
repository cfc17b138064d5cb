#pragma once
#include "Scenes/Common/Competition/FixtureList.h"
#include "Scenes/Common/Labels/Names.h"

// The winner of a past season, for a row in a list of honours.
struct PastSeason {
  static constexpr float kRowHeight = 46;

  int number;
  std::string winner;
  int icon, score;
  float winnerX = 156, iconX = 288;
  const char* otherIcon = "icondefault.png";  // for a club without an icon

  void show(Widget& row) const {
    constexpr float kY = kRowHeight / 2;
    row.add(make<ImageView>("ph_line.png"))->setAnchor(0, 0);
    row.add(make<TextView>(std::to_string(number)), 29, kY);
    keepClear(row.add(make<TextView>(winner), winnerX, kY));
    row.add(makeClubIcon(icon, otherIcon, 40), iconX, kY);
    row.add(make<TextView>(std::to_string(score)), 423, kY);
  }
};
