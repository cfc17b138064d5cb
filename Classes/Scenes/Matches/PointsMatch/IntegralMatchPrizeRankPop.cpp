/*
 * Fetches the prizes of both tables with one request and turns each prize into a band with a
 * title, a picture and goods.
 */
#include "Scenes/Matches/PointsMatch/IntegralMatchPrizeRankPop.h"

#include "Base/Texts.h"

PrizeBand IntegralMatchPrizeRankPop::bandOf(const IntegralPrizeVo& prize) {
  constexpr int kCups = 3;
  // The "max" rank is the first place of the band, the "min" rank its last.
  const int first = prize.getMaxRank(), last = prize.getMinRank();
  PrizeBand band{.picture = "kf_award4.png", .goods = prize.awardDic};
  // Places 4 to 10 get the title for a range, place 4 alone its number, and place 2 its own title
  // and cup. A range keeps the common picture even if it starts at place 1.
  if (first != last) {
    band.title = texts::integralMatch("prizeRank_5", first, last);
  } else if (first > kCups) {
    band.title = texts::integralMatch("prizeRank_4", first);
  } else {
    band.title = texts::integralMatch(formatted("prizeRank_%d", first));
    band.picture = formatted("ls_cup%d.png", first);
  }
  return band;
}

void IntegralMatchPrizeRankPop::request() {
  model_.ask(this, &IntegralMatchPrizeRankPop::onGetAllPrizeListCb, &IntegralMatchModel::getRankPrizeList);
}

void IntegralMatchPrizeRankPop::onGetAllPrizeListCb(IntegralMatchModel& model) {
  prizes_[0] = model.zhanjiPrizeDic;
  prizes_[1] = model.youthPrizeDic;
  showTier();
}

std::vector<PrizeBand> IntegralMatchPrizeRankPop::bandsOf(int table) const {
  std::vector<PrizeBand> bands;
  for (auto [place, prize] : prizes_[table == 2]) bands.push_back(bandOf(prize));
  return bands;
}
