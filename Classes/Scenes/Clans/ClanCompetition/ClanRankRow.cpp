#include "Scenes/Clans/ClanCompetition/ClanRankRow.h"

#include "Base/Texts.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/ClanUserData.h"

void showClanRankRow(Widget& row, const ClanRankVo& clan, const std::string& name, int myRank) {
  constexpr Color kOwnClan{255, 127, 0};
  const auto write = [&](const char* label, const std::string& text, Color color) {
    putName(*row.get<TextView>(label), text);
    row.get(label)->setColor(clan.getRank() == myRank ? kOwnClan : color);
  };
  showPlace(row, clan.getRank());
  row.get<ImageView>("emblem")->load(clanEmblem(clan.getCorpsIcon()));
  write("name", name, ClanUserData::getInstance()->getClanNameColor(clan.getId(), clan.getFormation()));
  const bool hasClub = clan.getTeamChannel() != 0 && clan.getTeamSid() != 0;
  write("club",
        hasClub ? Util::getStrBySid(clan.getTeamName(), clan.getTeamChannel(), clan.getTeamSid())
                : texts::clanNew("pname_none"),
        colors::white);
  write("score", std::to_string(clan.getScore()), colors::white);
}
