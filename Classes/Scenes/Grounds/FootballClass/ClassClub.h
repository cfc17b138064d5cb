#pragma once
#include "Base/Texts.h"
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/widgets.h"

// Shared by the pages of the football class that show a club.

// Fills the panel "img_info" with name, rank, stars and coins.
void showClassClub(Widget& root, const FCMainInfoVo& club);

inline std::string classClubName(const FCMainInfoVo& club, const TextTable& table = texts::footballClass) {
  return nameWithServer(club.getTeamName(), club.getChannel(), club.getSid(), table);
}
inline std::string classClubIcon(const FCMainInfoVo& club) {
  return AuditUtil::getInstance()->getClubIcon(club.getIcon());
}

// Fills "img_icon1", "lab_name1" and "lab_score1" for the player's club, and the same names with a 2 for the robot.
void showDuelSides(Widget& root, const FCMainInfoVo& own, const FCMainInfoVo& robot);
