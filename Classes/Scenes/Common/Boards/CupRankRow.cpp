/*
 * Fills a ranking row from a club's record and a style. The rank is first checked against the last
 * one with a prize, and the result decides the text in "place" and whether a description replaces
 * name and score. showCupPlace() shows the plain rank either as large digits or as text, and
 * showCupRank() builds on it.
 */
#include "Scenes/Common/Boards/CupRankRow.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Util/Phone/AuditUtil.h"

// Ranks below 1 are never large, so they appear in "place".
void showCupPlace(Widget& row, int rank, int lastInDigits) {
  const bool large = rank >= 1 && rank <= lastInDigits;
  auto* digits = row.get<PictureTextView>("digits");
  digits->setVisible(large);
  digits->setText(std::to_string(rank));
  auto* place = row.get<TextView>("place");
  place->setVisible(!large);
  place->setText(rank);
}

void showCupRank(Widget& row, const NationRankVo& club, const CupRankStyle& style) {
  const int rank = club.getRank();
  // With prizesUpTo 10, rank 11 took part and rank 10 did not merely take part; rank 0 counts only
  // if unranked is set. With prizesUpTo 0 this is false for all ranks.
  const bool tookPart = style.prizesUpTo > 0 && (rank > style.prizesUpTo || (style.unranked && rank == 0));
  // If unranked is set, rank 11 still shows its name and score, and only rank 0 has the
  // description.
  const bool described = style.unranked ? tookPart && rank == 0 : tookPart, known = club.getSid() > 0;
  const bool own = rank == style.myRank;
  auto* ground = row.get<ImageView>("ground");
  ground->load(own ? GmControl::getImageNameOrDefault("panel017.png", "panel007.png") : "panel007.png");
  ground->setX(own ? 13 : 10);
  ground->setScale(own ? 0.99f : 1.0f, own ? 0.98f : 1.0f);

  showCupPlace(row, rank);
  auto* place = row.get<TextView>("place");
  // Must follow showCupPlace(), which writes the number into the same widget.
  if (tookPart) place->setText(texts::worldcup2018("wp_tm_participation_award"));
  place->setX(tookPart ? 65 : 40);
  auto* icon = row.get<ImageView>("icon");
  icon->setVisible(club.getTeamIcon() > 0);
  if (club.getTeamIcon() > 0) icon->load(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon()));

  row.get("about")->setVisible(described);
  row.get("nobody")->setVisible(!described && !known);
  for (const char* name : {"name", "score"}) row.get(name)->setVisible(!described && known);
  putName(*row.get<TextView>("name"),
          style.plainNames ? club.getTeamName()
                           : nameOnPhones(club.getTeamName(), club.getChannel(), club.getSid(), texts::worldcup2018));
  row.get<TextView>("score")->setText(texts::worldcup2018(style.score, club.getScore()));
  row.get<TextView>("note")->setText(style.note);
  showGoods(*ground, style.goods ? GoodsList(club.propDic) : GoodsList(), style.goods.value_or(GoodsRow{}));
}
