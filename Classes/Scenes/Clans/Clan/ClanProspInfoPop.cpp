/*
 * Fills a small board below the top of the layout with a heading and the text for one level, all
 * in the constructor.
 */
#include "Scenes/Clans/Clan/ClanProspInfoPop.h"

#include "Base/Texts.h"
#include "Util/Helpers/LayoutHelp.h"

ClanProspInfoPop::ClanProspInfoPop(int level) {
  constexpr int kFirstDescribed = 3, kLastDescribed = 6;
  setUp({.board = "fl_info_bg.png", .closesOutside = true});
  setOpacity(0);
  board()->setPosition(230, LayoutHelp::getInstance()->getMidLayoutTop() - 135);
  // Only levels 3 to 6 are described; for 2 or 7 the board stays without lines.
  if (level < kFirstDescribed || level > kLastDescribed) return;
  const std::pair<std::string, float> lines[] = {{"clan_next_desc", 56}, {formatted("clan_level%d", level), 34}};
  for (const auto& [key, y] : lines) {
    Label* line = board()->add(make<Label>(texts::clanNew(key), 16.0f), 10, y);
    line->setAnchor(0, 0.5f);
    line->setColor(colors::black);
  }
}
