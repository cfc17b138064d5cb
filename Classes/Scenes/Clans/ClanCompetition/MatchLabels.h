#pragma once
#include "Model/Clans/ClanCompetition/ClanMatchRecords.h"
#include "engine/ui/widgets.h"

// Shows "Name-2", in a colour that depends on whether this formation plays in the championship.
void showFormationName(TextView& label, int clanId, const std::string& name, int formation);
inline void showFormationName(TextView& label, const ClanMatchSide& side) {
  showFormationName(label, side.id, side.name, side.formation);
}

std::string clanLeagueTitle(int level, int group);

// Fills the widgets that a match's row and its page share: "atkNameLabel", "defNameLabel", and the score or "vsImg".
void showNamesAndScore(Widget& layout, const ClanMatchMainVo& match, const char* score);
