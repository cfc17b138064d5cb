/*
 * Shows the ladder's ranking in a pop, with the player's own rank and a button for the awards.
 * Entering asks the model, and the answer fills ranks_, from which the list draws its rows by
 * index. The awards open as a sub layer through LayerController.
 */
#include "Scenes/Leagues/Ladder/LadderRankPop.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Leagues/Ladder/LadderAwardLayer.h"

bool LadderRankPop::init() {
  setUp({.board = ""});
  Widget* panel = addLayout("ladderRankPanel.json");
  myRank_ = panel->get("rankNum");
  auto* closer = panel->get<Button>("closeBtn");
  closer->load("tx_close.png", "tx_close.png", "tx_close.png");
  closer->onTap(this, &LadderRankPop::close);
  panel->get("awardBtn")->onTap(this, &LadderRankPop::openAwards);

  // The layout's own list would create every row, so it only gives the position.
  Widget* place = panel->get("listview");
  place->setVisible(false);
  // The list goes into the same parent as the layout's own list, because its position and z are
  // relative to that parent. The panel stands in if there is none.
  Node* holder = place->parent() ? place->parent() : panel;
  rows_ = holder->add(make<RowList>("ladderRankRow.json", RowList::Fill(this, &LadderRankPop::showRow)),
                      place->position(), place->z());
  // Anchor and size are taken over as well, so that the new list covers the same area.
  rows_->setAnchor(place->anchor());
  rows_->setSize(place->size());
  return true;
}

void LadderRankPop::onEnter() {
  Pop::onEnter();
  // After an answer has come, entering again, as when the awards are closed, keeps the list as it
  // is.
  if (!loaded_) request_.ask(this, &LadderRankPop::onRankCb, &MatchedLadderModel::getRankInfo);
}

void LadderRankPop::onRankCb(MatchedLadderModel& model) {
  loaded_ = true;
  ranks_ = model.rankDic;
  rows_->setCount(ranks_.count());
  // myRank_ is a plain Widget, so the cast finds out whether it can take text. Rank 0 means that
  // the player has no rank.
  if (auto* label = dynamic_cast<TextTarget*>(myRank_))
    label->setText(model.getMyRank() ? std::to_string(model.getMyRank()) : texts::ladder("no_rank"));
}

void LadderRankPop::showRow(Widget& row, size_t index) {
  const LadderRankVo& club = *ranks_.at(index);
  showPlace(row, club.getRank(), {.picture = "ladder_img_%d.png"});
  putName(*row.get<TextView>("name"), nameWithServer(club.getTeamName(), club.getChannel(), club.getSid()));
  row.get<TextView>("grade")->setText(texts::ladder("grade", club.getTypeDesc(), club.getScore()));
}

void LadderRankPop::openAwards() { LayerController::getInstance()->pushSubLayer(make<LadderAwardLayer>()); }
