/*
 * Adapts the shared rankings page to the nation cup by supplying its titles, its request and the
 * style of its rows. Without a country the player can only see the countries.
 */
#include "Scenes/Countries/Nation/NationRankLayer.h"

#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Countries/Nation/NationTexts.h"

NationRankLayer::NationRankLayer(int countryId)
    : CupRankingsLayer({.titles = {"gjpm", "dnpm"}, .score = "wp_tm_my_score1", .background = "bkg003.jpg"}),
      countryId_(countryId) {}

void NationRankLayer::onEnter() {
  // The ranking is switched before the base class enters, so that a player without a country does
  // not begin with the clubs.
  if (countryId_ < 1) choose(kCountries);
  CupRankingsLayer::onEnter();
}

bool NationRankLayer::mayChoose(int ranking) {
  if (ranking != kClubs || countryId_ > 0) return true;
  CommonTip::show(texts::nation("not_select_tip"));
  return false;
}

bool NationRankLayer::requestRankInfo() {
  return request_.send(this, &NationRankLayer::onGetRankInfoCb, &NationModel::getRankList, ranking());
}

CupRankStyle NationRankLayer::styleOf(const NationRankVo& club) const {
  // The style follows the ranking on display, while the request uses ranking(), the chosen one.
  if (shownRanking() == kClubs)
    return {.myRank = rank(), .prizesUpTo = 10, .goods = GoodsRow{.first = {370, 60}, .width = 60, .step = 68}};
  // For a country the members for channel and server contain its tier and its group.
  return {.myRank = rank(),
          .plainNames = true,
          .note = texts::worldcup2018("wp_tm_gear_group", cupLetter(club.getChannel()), club.getSid())};
}
