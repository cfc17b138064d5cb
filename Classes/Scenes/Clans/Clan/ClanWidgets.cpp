/*
 * Fills the widgets that describe a clan from either of two records, and gives a club's row its
 * board of ratings. Both showClan overloads pass the common widgets to showIdentity and set the
 * number of members themselves.
 */
#include "Scenes/Clans/Clan/ClanWidgets.h"

#include "Base/Texts.h"
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/ClanUserData.h"

namespace {

void showIdentity(Widget& block, int id, const std::string& name, int icon, int level, const std::string& club) {
  block.get<ImageView>("icon")->load(clanEmblem(icon));
  auto* label = block.get<TextView>("tname");
  constexpr float kNameRoom = 160;  // leaves room for the level
  putName(*label, name, kNameRoom);
  label->setColor(ClanUserData::getInstance()->getClanNameColor(id, 0));
  putName(*block.get<TextView>("pname"), texts::clanNew("pname", club));
  block.get<ImageView>("img")->load(formatted("clan_new_level_%d.png", level));
}

}  // namespace

// Here getCorpsName is the clan's name and getTeamName the club's; in ClanMainVo getCorpsName is
// the club's.
void showClan(Widget& block, const ClanListVo& clan) {
  showIdentity(block, clan.getId(), clan.getCorpsName(), clan.getIcon(), clan.getLevel(),
               Util::getStrBySid(clan.getTeamName(), clan.getChannel(), clan.getSid()));
  block.get<TextView>("mem")->setText(texts::clanNew("clan_man_nun", clan.getCount(), clan.getMaxCount()));
}

void showClan(Widget& block, const ClanMainVo& clan) {
  showIdentity(block, clan.getId(), clan.getName(), clan.getCorpsIcon(), clan.getExpLevel(),
               Util::getStrBySid(clan.getCorpsName(), clan.getCoprsChannel(), clan.getCorpsSid()));
  // This layout names the widget "lab_men", the list's layout "mem".
  block.get<TextView>("lab_men")->setText(texts::clanNew("clan_man_nun", clan.getCount(), clan.getMaxCount()));
}

// Looking the board up by name lets a reused row keep its single board. The x is a centre: with
// left 137 and a width of 200 it is 237.
CommonZonghe& ratingBoardOf(Widget& row, float left) {
  if (auto* board = row.find<CommonZonghe>("ratings")) return *board;
  const auto board = make<CommonZonghe>();
  board->setName("ratings");
  return *row.addNode(board, left + board->width() / 2, 27);
}
