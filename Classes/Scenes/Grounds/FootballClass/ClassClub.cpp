/*
 * Writes club records into the widgets of the football class pages, either one club with its star
 * progress or both sides of a duel.
 */
#include "Scenes/Grounds/FootballClass/ClassClub.h"

#include <algorithm>

#include "Scenes/Common/Labels/Names.h"

void showClassClub(Widget& root, const FCMainInfoVo& club) {
  Widget* panel = root.get("img_info");
  panel->get<ImageView>("img_icon")->load(classClubIcon(club));
  putName(*panel->get<TextView>("lab_name"), club.getTeamName());
  panel->get<TextView>("lab_dan_des")->setText(club.getRankDesc());
  panel->get<TextView>("lab_coin")->setText(club.getFootballCoin());
  const int star = club.getStar(), all = club.getLevelStar();
  // Without a positive number of stars to reach there is nothing to divide by, so such clubs show
  // a plain count and a full bar.
  const bool counted = club.getMaxLevel() != 0 || all <= 0;
  panel->get<TextView>("lab_per")->setText(counted ? formatted("x%d", star) : formatted("(%d/%d)", star, all));
  // 3 of 8 stars give 300 / 8 = 37 percent; the clamp keeps odd values within the bar.
  const long long percent = counted ? 100 : std::clamp(100LL * star / all, 0LL, 100LL);
  panel->get<LoadingBar>("progressBar")->setPercent(static_cast<float>(percent));
}

void showDuelSides(Widget& root, const FCMainInfoVo& own, const FCMainInfoVo& robot) {
  for (const FCMainInfoVo* side : {&own, &robot}) {
    // Tells the sides apart by address, so own and robot must be two different objects.
    const char* number = side == &own ? "1" : "2";
    root.get<ImageView>(std::string("img_icon") + number)->load(classClubIcon(*side));
    putName(*root.get<TextView>(std::string("lab_name") + number), classClubName(*side));
    root.get<TextView>(std::string("lab_score") + number)->setText(side->getScore());
  }
}
