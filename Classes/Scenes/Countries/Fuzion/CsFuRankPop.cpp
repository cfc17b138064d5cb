/*
 * Shows the ranking of the clubs in a pop, with a separate row for the player's own club. init
 * builds an empty board, onEnter requests the ranks, and onRankInfoCb stores them and sets the
 * number of rows. The list then has showRow fill a row by its index, through the same showClub as
 * the own row.
 */
#include "Scenes/Countries/Fuzion/CsFuRankPop.h"

#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/ServerMark.h"
#include "engine/ui/layout.h"

namespace {

void showClub(Widget& row, const FuzionRankVo& club) {
  showPlace(row, club.getRank());
  putName(*row.get<TextView>("name"), club.getTeamName() + serverMark(club.getChannel(), club.getSid()));
  row.get<TextView>("score")->setText(club.getScore());
}

}  // namespace

bool CsFuRankPop::init() {
  constexpr float kRows = 503.5f;
  if (!setUp({.board = "csfu_rank_bkg.png"})) return false;
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("csfu_rank_bkg3.png"), middle + Vec{0, 326});
  board()->add(make<Sprite>("csfu_rank_title.png"), middle + Vec{0, 245});
  const Node* bar = board()->add(make<Sprite>("csfu_rank_bkg2.png"), middle + Vec{0, -329});
  WidgetLayer* widgets = addWidgets(*board());
  rows_ = widgets->add(make<RowList>("fuzionRankRow.json", RowList::Fill(this, &CsFuRankPop::showRow)), 25, 90);
  rows_->setSize(Size{510, kRows});
  own_ = widgets->add(loadLayout("fuzionOwnRank.json"), bar->position() - Vec{bar->width() / 2, 0});
  own_->setVisible(false);
  // Twice the middle is the size of the board, so the button sits 15 inside its top right corner.
  addButton("signinclose.png", "signinclose.png", 2 * middle.x - 15, 2 * middle.y - 15, {this, &Pop::close})
      ->setName("close");
  return true;
}

void CsFuRankPop::onEnter() {
  Pop::onEnter();
  request_.ask(this, &CsFuRankPop::onRankInfoCb, &CsFuzionModel::getFuzionRankInfo);
}

void CsFuRankPop::onRankInfoCb(CsFuzionModel& model) {
  // Copied before setCount, because showRow reads ranks_ and can run long after this response.
  ranks_ = model.rankDic;
  rows_->setCount(static_cast<size_t>(ranks_.count()));
  own_->setVisible(true);
  showClub(*own_, model.myRank);
  // A rank below 1 means that the club has no place. showClub has already filled the row, so its
  // place is hidden again and a picture stands in for the medal.
  if (model.myRank.getRank() < 1) {
    own_->get("place")->setVisible(false);
    auto* none = own_->get<ImageView>("medal");
    none->setVisible(true);
    none->load("ph_none.png");
  }
  if (ranks_.empty()) board()->add(make<Sprite>("ph_wu.png"), board()->width() / 2, board()->height() - 280);
}

void CsFuRankPop::showRow(Widget& row, size_t index) {
  if (const FuzionRankVo* club = ranks_.at(static_cast<int>(index))) showClub(row, *club);
}
