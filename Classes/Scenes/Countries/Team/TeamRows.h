#pragma once
#include "Model/Countries/Team/TeamVo.h"
#include "Scenes/Common/Pages/MixedRowList.h"

// Shared by the lists of teams and of clubs. Positions on a board are relative to its middle.
inline constexpr float kTeamRow = 121;
inline constexpr Color kTeamNameColor{0, 255, 255};

inline ImageView* addTeamBoard(Widget& row) {
  auto* board = row.add(make<ImageView>("panel007.png"), row.width() / 2, row.height() / 2);
  board->setName("board");
  return board;
}

std::string joinCondition(const TeamVo& team);
