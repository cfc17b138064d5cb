/*
 * Builds a popup with a ranking of clubs and, below it, the user's own points and place. The type
 * picks only the title picture; the list works the same way for both rankings. Rows are filled on
 * demand through showClub, which looks up each club by the index of its row.
 */
#include "Scenes/Matches/Smackdown/SmackdownRankPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Matches/Smackdown/SmackdownStage.h"
#include "Util/Phone/AuditUtil.h"

bool SmackdownRankPop::init() {
  setUp({.board = "smack_rank_bkg.png"});
  const Size size = board()->size();
  board()->add(make<Sprite>(type_ == Current ? "smack_currank.png" : "smack_lastrank.png"), size.width / 2,
               size.height - 65);
  auto* rows = addWidgets(*board())->add(
      make<RowList>("smackRankRow.json", RowList::Fill(this, &SmackdownRankPop::showClub)), 25, 58);
  rows->setSize(512, 532);
  rows->setCount(entries_.count());
  if (entries_.empty()) board()->add(make<Sprite>("ph_wu.png"), size.width / 2, size.height - 280)->setName("empty");

  auto* score = board()->add(make<Label>(texts::match("smackdownjifen", score_), 20.0f), 40, 40);
  score->setAnchor(0, 0.5f);
  // Starts 10 after the end of the score label, whatever its length: a label 120 wide ends at 160,
  // and this one begins at 170.
  board()->add(make<Label>(texts::match("smackdownrank", rank_), 20.0f), score->width() + 50, 40)->setAnchor(0, 0.5f);
  addButton("signinclose.png", "signinclose.png", size.width - 15, size.height - 15, {this, &Pop::close})
      ->setName("close");
  return true;
}

void SmackdownRankPop::showClub(Widget& row, size_t index) {
  constexpr float kCrestWidth = 40;
  // The result is used without a null check, so the keys of entries_ must run from 0 without gaps.
  const SmackdownRankVo& club = *entries_.at(index);
  showPlace(row, club.getRank());
  // Rank 0 stands for the scorer, who gets a mark of its own in place of a number.
  row.get("scorer")->setVisible(club.getRank() == 0);
  if (club.getRank() == 0) row.get("place")->setVisible(false);
  putName(*row.get<TextView>("name"), club.getTeamName());
  row.get("name")->setColor(clubNameColor(club.getTeamUid()));
  auto* crest = row.get<ImageView>("crest");
  if (crest->load(AuditUtil::getInstance()->getClubIcon(club.getTeamIcon())))
    crest->setScale(kCrestWidth / crest->width());
  row.get<TextView>("score")->setText(club.getScore());
}
