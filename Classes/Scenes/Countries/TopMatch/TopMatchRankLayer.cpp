/*
 * Sets up the two rankings and requests the chosen one, then styles its rows.
 */
#include "Scenes/Countries/TopMatch/TopMatchRankLayer.h"

#include "Scenes/Countries/TopMatch/TopMatchTexts.h"

TopMatchRankLayer::TopMatchRankLayer()
    : CupRankingsLayer({.titles = {"zpm", "zbpm"}, .score = "wp_tm_my_score", .scoreFirst = true, .footY = 20}) {}

bool TopMatchRankLayer::requestRankInfo() {
  return request_.send(this, &TopMatchRankLayer::onGetRankInfoCb, &WorldCupTopMatchModel::getRankList, ranking());
}

// Goes by the ranking on show, while the request uses the chosen one. The first has goods, 74 wide
// at steps of 86, the other a note for clubs with a promotion.
CupRankStyle TopMatchRankLayer::styleOf(const NationRankVo& club) const {
  if (shownRanking() == kFirst)
    return {.myRank = rank(),
            .prizesUpTo = 20,
            .score = "wp_tm_fame",
            .goods = GoodsRow{.first = {400, 60}, .width = 74, .step = 86}};
  return {.myRank = rank(),
          .score = "wp_tm_fame",
          .note = club.getPromotion() > 0 ? texts::worldcup2018("wp_tm_promotion") : ""};
}
