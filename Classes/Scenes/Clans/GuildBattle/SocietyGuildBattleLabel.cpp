/*
 * Lines up three pictures from left to right by their widths; rowWidth stays 0 until setClub has
 * accepted a club.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLabel.h"

#include "Scenes/Clans/GuildBattle/GuildCrest.h"
#include "Util/Team/ClubIcons.h"
#include "engine/base/text.h"

bool SocietyGuildBattleLabel::init() {
  prefix_ = add(make<ImageView>("so_guild_club0.png"));
  name_ = add(make<ImageView>());
  badge_ = add(make<ImageView>());
  name_->setName("holder name");
  name_->setAnchor(0, 0.5f);
  badge_->setAnchor(0, 0.5f);
  return true;
}

void SocietyGuildBattleLabel::setClub(int clubIcon) {
  if (clubIcon < 1) return;
  // A number that clubOfIcon doesn't know is used as the club itself.
  const int known = clubOfIcon(clubIcon), club = known ? known : clubIcon;
  prefix_->setAnchor(0, 0.5f);
  name_->load(formatted("so_guild_club%d.png", club));
  name_->setPosition(prefix_->width(), 0);
  showGuildCrest(*badge_, formatted("club%d.png", club));
  // Widths of 80 and 120 put the badge at 200 and make the row 246 wide.
  badge_->setPosition(prefix_->width() + name_->width(), 0);
  rowWidth_ = prefix_->width() + name_->width() + kGuildCrestWidth;
}
