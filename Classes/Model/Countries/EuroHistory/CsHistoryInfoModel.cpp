/*
 * Reads the club's progress through the historic categories and picks the current one while it
 * stores them. The counters come first, then each category with the scores of its matches.
 */
#include "Model/Countries/EuroHistory/CsHistoryInfoModel.h"

#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Model/Readers/Balances.h"

void CsHistoryInfoModel::onGetHistoryInfoCb(const Json::Value& data) {
  // In this answer "diamond" is the price of a challenge, while the answer to a purchase uses
  // Diamond for the club's balance.
  static constexpr FieldOf<CsHistoryInfoModel> kHistory[] = {{"resetCount", &CsHistoryInfoModel::mBuyCount},
                                                             FIELDS(CsHistoryInfoModel, MatchCount),
                                                             {"diamond", &CsHistoryInfoModel::mBuyDiamond}};
  static constexpr FieldOf<CsEuroCupHistoryCategoryVo> kCategory[] = {
      FIELDS(CsEuroCupHistoryCategoryVo, CategoryId, Status, LockStatus, MatchId)};
  static constexpr FieldOf<CsEuroCupHistoryMatchVo> kScore[] = {{"matchId", &CsEuroCupHistoryMatchVo::mId},
                                                                FIELDS(CsEuroCupHistoryMatchVo, AtkScore, DefScore)};
  read(*this, data, kHistory);
  // A missing list leaves the old categories, although the counters above are already new.
  if (!competition::has(data, "list")) return void(fail("list error"));
  categoryDic.clear();
  for (const Json::Value& entry : list(data, "list")) {
    const auto category = make<CsEuroCupHistoryCategoryVo>();
    read(*category, entry, kCategory);
    readList(category->matchDic, member(entry, "scoreList"), kScore, &CsEuroCupHistoryMatchVo::mId);
    categoryDic.set(category->getCategoryId(), category);
    const bool underWay = category->getStatus() == UnderWay;
    // A category under way is always taken. One that is merely open is skipped once MatchStatus is
    // UnderWay, so in a fresh model with 1 open, 2 under way and 3 open, the choice goes from 1 to
    // 2 and stays there.
    if (!underWay && (category->getLockStatus() != 1 || getMatchStatus() == UnderWay)) continue;
    setMatchStatus(underWay ? UnderWay : None);
    setCurCategoryId(category->getCategoryId());
    setCurMatchId(underWay ? category->getMatchId() : 0);
  }
}

void CsHistoryInfoModel::onCsBuyGloryCountCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
}
