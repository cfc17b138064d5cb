/*
 * Shows a ranking that a subclass supplies. The subclass calls addBoard() in its setup, since the
 * other methods use the board and the labels unchecked. Entering the screen calls
 * requestRankList(), and the subclass hands the answer to showRanks() and showOwn(). The board
 * then gets only the number of ranks and has its rows filled through showRow().
 */
#include "Scenes/Games/Shared/GameRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/CupAward.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

void GameRankLayer::addBoard(const std::vector<RankKind::Tab>& tabs) {
  constexpr float kTitle = 65, kFoot = 30, kFootLine = 14;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom(), y = lower + kFootLine;
  // The board gets what title and foot leave: between 100 and 900 it is 800 - 65 - 30 = 705 high
  // and starts at 130.
  board_ = add(make<RankBoard>(RankKind{.tabs = tabs}, Size{width(), upper - lower - kTitle - kFoot},
                               RankBoard::Fill(this, &GameRankLayer::showRow)),
               0, lower + kFoot);
  const TextLook look{.size = 18, .color = colors::orange}, right{.size = 18, .color = colors::orange, .anchor = 1};
  rank_ = addText<TextView>(*this, texts::activity("my_rank", 0), {20, y}, look);
  rank_->setName("own rank");
  score_ = addText<TextView>(*this, texts::activity("flip_myscore", 0), {180, y}, look);
  score_->setName("own score");
  note_ = addText<TextView>(*this, texts::activity("fc_tip2"), {620, y}, right);
}

void GameRankLayer::onEnter() {
  SubLayer::onEnter();
  // isLoaded_ is set only by showRanks(), so a screen that is entered again without having got its
  // ranks asks once more.
  if (!isLoaded_) scheduleOnce(&GameRankLayer::requestRankList, 0.1f);
}

void GameRankLayer::showRanks(const Dictionary<GameRankVo>& ranks) {
  isLoaded_ = true;
  // The ranks must be stored before show(), because showRow() reads them from ranks_.
  ranks_ = ranks;
  board_->show(ranks_.count());
}

void GameRankLayer::showOwn(int rank, int score, const char* note) {
  rank_->setText(rank < 1 ? texts::activity("my_rank2", texts::activity("not_in_rank"))
                          : texts::activity("my_rank", rank));
  score_->setText(texts::activity("flip_myscore", score));
  note_->setText(texts::activity(note));
}

void GameRankLayer::showRow(Widget& row, size_t index) {
  const GameRankVo* club = ranks_.at(static_cast<int>(index));
  if (!club) return;
  // A rank without a club id is vacant and never counts as the player's own. It keeps its cup and
  // prizes, but shows a notice instead of name and score.
  const bool isVacant = club->getUid().empty(), isOwn = !isVacant && club->getUid() == user().getUid();
  row.get<ImageView>("ground")->load(isOwn ? "panel121.png" : "panel007.png");
  showCupAward(row, club->getRank());
  putName(*row.get<TextView>("name"), isVacant ? "" : club->getTeamName());
  row.get<TextView>("score")->setText(isVacant ? "" : texts::activity("flip_myscore", club->getScore()));
  row.get<TextView>("nobody")->setText(isVacant ? texts::activity("ranknone") : "");
  showGoods(row, club->propDic, prizes_);
}
