#pragma once
#include "Base/Texts.h"
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/widgets.h"

// What the pages of the football class show of a club.

// The panel "img_info": name, rank, stars and coins.
void showClassClub(Widget& root, const FCMainInfoVo& club);

inline std::string classClubName(const FCMainInfoVo& club, const TextTable& table = texts::footballClass) {
  return nameWithServer(club.getTeamName(), club.getChannel(), club.getSid(), table);
}
inline std::string classClubIcon(const FCMainInfoVo& club) {
  return AuditUtil::getInstance()->getClubIcon(club.getIcon());
}

// "img_icon1", "lab_name1", "lab_score1" and those with a 2.
void showDuelSides(Widget& root, const FCMainInfoVo& own, const FCMainInfoVo& robot);
