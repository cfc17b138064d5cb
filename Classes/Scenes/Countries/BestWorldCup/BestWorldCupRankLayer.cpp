/*
 * Serves two rankings from one stored response. requestRankInfo sends a request only when
 * loadedState_ is old; otherwise it redraws from rankings_, and both ways end in updateInfo.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupRankLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"

BestWorldCupRankLayer::BestWorldCupRankLayer(int countryId)
    : CupRankingsLayer({.titles = {"gjpm", "dnpm"},
                        .score = "wp_tm_my_score1",
                        .background = "bkg003.jpg",
                        .staysForVisible = true}),
      countryId_(countryId) {}

void BestWorldCupRankLayer::onEnter() {
  // mayChoose refuses the clubs without a country, so the first visit starts with the countries.
  // Once there are rows, the player's choice is kept.
  if (countryId_ < 1 && count() == 0) choose(kCountries);
  CupRankingsLayer::onEnter();
}

bool BestWorldCupRankLayer::mayChoose(int ranking) {
  if (ranking != kClubs || countryId_ > 0) return true;
  CommonTip::show(texts::bestWorldCup("select_country_tip"));
  return false;
}

bool BestWorldCupRankLayer::requestRankInfo() {
  if (loadedState_.isOld())
    return request_.send(this, &BestWorldCupRankLayer::onGetRankInfoCb, &BestWorldCupModel::getRankList, ranking());
  updateInfo();
  return false;
}

void BestWorldCupRankLayer::onGetRankInfoCb(BestWorldCupModel& model) {
  // After a failure the rows on the screen stay, so the choice goes back to the ranking they
  // belong to. Without rows there is nothing to go back to.
  if (CommonTip::showFailure(model)) return count() > 0 ? choose(shownRanking()) : void();
  // Noted only after a success, so a failed request does not count as loaded.
  loadedState_.note();
  rankings_[kClubs] = {model.teamRankDic, model.getMyRank1()};
  rankings_[kCountries] = {model.countryRankDic, model.getMyRank2()};
  score_ = model.getMyScore();
  updateInfo();
}

void BestWorldCupRankLayer::updateInfo() {
  const Ranking& chosen = rankings_[ranking()];
  showRanks(chosen.rows, chosen.own, score_);
}

CupRankStyle BestWorldCupRankLayer::styleOf(const NationRankVo& club) const {
  if (shownRanking() == kCountries) return {.myRank = rank(), .note = club.getDesc()};
  return {.myRank = rank(),
          .prizesUpTo = 10,
          .unranked = true,
          .goods = GoodsRow{.first = {400, 60}, .width = 74, .step = 86}};
}
