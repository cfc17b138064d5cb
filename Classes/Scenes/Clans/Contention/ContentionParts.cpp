/*
 * Turns a club number into the name and emblem shown for a society, and shows durability as a
 * coloured bar with its number.
 */
#include "Scenes/Clans/Contention/ContentionParts.h"

#include "Base/Texts.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"

std::string societyName(int club) { return club > 0 ? texts::club(formatted("club%d", club)) : ""; }

std::string societyName(int club, int channel, int sid) { return Util::getStrBySid(societyName(club), channel, sid); }

std::string societyEmblem(int club) { return AuditUtil::getInstance()->getClubIcon(club); }

void showHolderEmblem(ImageView& icon, int club) {
  // With 0 no picture is loaded; the hidden icon keeps its old one.
  icon.setVisible(club != 0);
  if (club != 0) icon.load(societyEmblem(club));
}

void showDurability(Widget& stadium, const char* bar, int percent) {
  constexpr int kMostYellow = 80, kLeastYellow = 40;
  auto* filled = stadium.get<LoadingBar>(bar);
  // Both limits belong to yellow: 81 is green, 80 and 40 are yellow, 39 is red.
  filled->load(percent > kMostYellow     ? "so_pro_green.png"
               : percent >= kLeastYellow ? "so_pro_yellow.png"
                                         : "so_pro_red.png");
  filled->setPercent(static_cast<float>(percent));
  stadium.get<TextView>("rate")->setText(formatted("%d%%", percent));
}
