/*
 * Hangs the first club's panel at the top and the panel for the player's club below it, with a
 * digit only for the ranks that have one.
 */
#include "Scenes/Games/Bashen/BashenResult.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/Names.h"

BashenResult::BashenResult(ActivityBashenModel::Edition edition, const ActivityBashenModel& info) {
  constexpr int kLastShown = 10;
  constexpr float kGap = 100;
  const int rank = info.getTeamRank();
  // Takes y as the top edge: under a first panel 200 high, the gap of 100 puts the second one's
  // top at -300.
  const auto hang = [this](const char* picture, float y) {
    auto* board = addNode(make<Sprite>(picture));
    board->setY(y - board->height() / 2);
    return board;
  };
  auto* first = hang(edition == ActivityBashenModel::Universe ? "bs_panel5.png" : "bs_panel1.png", 0);
  keepClear(first->add(make<TextView>(info.getFirstName(), 24.0f), 140, 100))->setName("first");
  showGoods(*first, info.firstAwardDic, {.first = {188, 16}, .width = 86, .step = 111, .origin = "3"});
  // Ten is the last rank that fits in one character, as '0' + 10 is the ':' behind '9'.
  const bool isRanked = rank >= 1 && rank <= kLastShown;
  auto* own = hang(isRanked ? "bs_panel2.png" : "bs_panel3.png", -first->height() - kGap);
  if (!isRanked) return;
  // The picture with the digits has a tenth character behind the 9, for rank 10.
  auto* sign = own->add(
      make<AtlasLabel>(std::string(1, static_cast<char>('0' + rank)), "bs_rank.png", 80.0f, 78.0f, '1'), 202, 19);
  sign->setAnchor(0.5f, 0.5f);
  sign->setScale(0.5f);
  sign->setName("own rank");
}
