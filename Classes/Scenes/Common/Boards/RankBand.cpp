/*
 * Turns a range of ranks into a caption and draws it as a chain of pictures and digits, followed
 * by the goods. RankBandCaption::of() decides on text, cup and open end without touching widgets;
 * showRankBand() then places each part of the chain behind the one before.
 */
#include "Scenes/Common/Boards/RankBand.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "engine/base/text.h"
#include "engine/ui/widgets.h"

// Examples: 2 to 2 gives "2" with cup 2, 4 to 10 gives "4/10", and 11 to kOpen gives "10" with
// beyond set. A last rank above 100 times the first also counts as open: 4 to 401 gives "3". The
// product is a long long so that it cannot overflow.
RankBandCaption RankBandCaption::of(int topRank, int lastRank) {
  if (lastRank == topRank || topRank < 1)
    return {.ranks = std::to_string(lastRank), .cup = lastRank >= 1 && lastRank <= 3 ? lastRank : 0};
  if (lastRank == kOpen || lastRank > 100LL * topRank) return {.ranks = std::to_string(topRank - 1), .beyond = true};
  return {.ranks = formatted("%d/%d", topRank, lastRank)};
}

void showRankBand(Widget& row, const PeakAwardVo& award, const char* origin, const RankBandPlaces& places) {
  const RankBandCaption caption = RankBandCaption::of(award.getTopRank(), award.getLastRank());
  const int type = award.getAwardType();
  auto *cup = row.get<ImageView>("cup"), *before = row.get<ImageView>("before"), *after = row.get<ImageView>("after");
  auto* ranks = row.get<PictureTextView>("ranks");
  cup->setVisible(caption.cup != 0);
  if (caption.cup) cup->load(formatted("ls_cup%d.png", caption.cup));
  before->load(formatted("rank_di0%d.png", type));
  const bool single = award.getLastRank() == award.getTopRank() || award.getTopRank() < 1;
  before->setX(caption.cup ? 56 : single ? places.single : 36);
  ranks->setStrip(formatted("rank_num%d.png", type), 16, 23, '/');
  ranks->setText(caption.ranks);
  // The strip and text have to be set before this, as the width of the digits decides where
  // "after" begins.
  ranks->setX(before->position().x + before->width());
  after->load(formatted(caption.beyond ? "rank_add0%d.png" : "rank_min0%d.png", type));
  after->setX(ranks->position().x + ranks->width());
  showGoods(
      row, award.awardPackage.goods,
      {.first = places.goods, .width = 82, .step = 100, .tappable = origin != nullptr, .origin = origin ? origin : ""});
}
