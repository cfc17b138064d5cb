/*
 * Fills a row with a club of a formation, or shows that its place is empty. showBatter sets the
 * visibility of the parts first and leaves the club's identity to showClanClub, which other rows
 * can use with their own rank picture and position of the ratings.
 */
#include "Scenes/Clans/ClanCompetition/BatterRow.h"

#include "Base/Texts.h"
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

void showClanClub(Widget& row, const ClanMatchOrderVo& club, int rankPicture, float ratingsX) {
  row.get<ImageView>("clubImg")->load(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon()));
  row.get<TextView>("levelLabel")->setText(texts::clanNew("lvstr", club.getLevel()));
  auto* name = row.get<TextView>("nameLabel");
  constexpr float kNameRoom = 260;  // leaves room for the rank
  putName(*name, Util::getStrBySid(club.getTeamName(), club.getTeamChannel(), club.getTeamSid()), kNameRoom);
  auto* rank = row.get<ImageView>("posImg");
  rank->load(formatted("clan_mem_type%d.png", rankPicture));
  // Comes after the name and the picture are set, since the place depends on their sizes.
  putBehind(*rank, *name, 5);
  ratingBoardOf(row, ratingsX).updateZonghe(club.getFw(), club.getMf(), club.getDf());
}

void showBatter(Widget& row, const ClanMatchOrderVo* club) {
  constexpr float kRatingsX = 137;
  row.get<ImageView>("bkg")->load("panel007.png");
  // Sets each part for both cases, because a reused row may have shown a club before and an empty
  // place now, or the reverse.
  for (const char* part : {"clubImg", "levelLabel", "nameLabel", "posImg", "gxLabel", "scoreLabel"})
    row.get(part)->setVisible(club);
  ratingBoardOf(row, kRatingsX).setVisible(club);
  row.get("emptyLabel")->setVisible(!club);
  // Hidden by default; a caller that needs the mark or the button shows it after this call.
  row.get("endImg")->setVisible(false);
  row.get("tzBtn")->setVisible(false);
  if (!club) return;

  // A plain member in a formation of type 1 gets picture 0; others get the picture of their own
  // corps type.
  const bool leadsFormation = club->getFormationType() == 1 && club->getCorpsType() == ClanMemberVo::kMember;
  showClanClub(row, *club, leadsFormation ? 0 : club->getCorpsType(), kRatingsX);
  auto *contribution = row.get<TextView>("gxLabel"), *score = row.get<TextView>("scoreLabel");
  contribution->setText(texts::clanNew("gxstr", club->getScore()));
  score->setText(texts::clanNew("selfScoreStr", club->getSelfScore()));
  putBehind(*score, *contribution, 20);
}
