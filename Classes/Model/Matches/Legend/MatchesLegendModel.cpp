/*
 * Reads the state of the legends' tower with its rankings, and the result of a quick sweep, and
 * passes the new balances on to the team's state. It also has the rule by which a run moves on
 * after a match. Both callbacks check the lists they need before they store anything, so a failed
 * response changes neither the model nor the team.
 */
#include "Model/Matches/Legend/MatchesLegendModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"
#include "Util/Team/UserData.h"

// A different stage number means that the match was won. From stage 5 to 6, Count rises by 1 and
// the stars are replaced, while the attempts stay. If it is still stage 5, the better star number
// is kept and an attempt is used: 2 attempts become 1 (Stayed), 1 becomes 0 (Over).
LegendRun::Step LegendRun::takeResult(int stage, int stars) {
  if (stage != getNewMatchId()) {
    setNewMatchId(stage);
    setNewMatchStar(stars);
    ++mCount;
    return Step::Advanced;
  }
  setNewMatchStar(std::max(getNewMatchStar(), stars));
  setNewMatchCount(std::max(getNewMatchCount() - 1, 0));
  return getNewMatchCount() > 0 ? Step::Stayed : Step::Over;
}

void MatchesLegendModel::onLegendInfo(const Json::Value& data) {
  static constexpr FieldOf<LegendRun> kRun[] = {FIELDS(LegendRun, Count, NewMatchCount, MatchStatus, MatchCount,
                                                       NewMatchId, NewMatchStar, Rank, SweepStatus, SweepMatchId),
                                                {"diamond", &LegendRun::mKuaiSaoPropNum}};
  static constexpr FieldOf<LegendRankVo> kClub[] = {FIELDS(LegendRankVo, Rank, Name, Uid, MatchCount),
                                                    {"icon", &LegendRankVo::mTeamIcon}};
  if (!hasList(data, "list") || !hasList(data, "rankList")) return void(fail());
  storeBalances(data, {{"propNum", &TeamInfoVo::mYinji}});
  read(run, data, kRun);
  readList(listDic, data["list"], kClub, &LegendRankVo::mRank);
  readList(rankListDic, data["rankList"], kClub, &LegendRankVo::mRank);
}

void MatchesLegendModel::onLegendKuaisaoCb(const Json::Value& data) {
  const Json::Value& totals = member(data, "teaminfo");
  // A level below 1 is treated like missing totals, so it can't get into the team's state.
  if (!hasList(data, "propList") || integer(totals, "level") < 1) return void(fail());
  TeamInfoVo& team = user().teamInfo;
  // The old level and experience must be taken here, before the lines below overwrite them in the
  // team's state.
  sweep = {.oldLevel = team.getLevel(),
           .newLevel = integer(totals, "level"),
           .gainExp = integer(data, "experience"),
           .gainCoin = integer(data, "coin"),
           .oldTotalExp = team.getExperience(),
           .newTotalExp = number(totals, "experience"),
           .newMatchId = integer(data, "newMatchId"),
           .newMatchStar = integer(data, "newMatchStar"),
           .propListDic = {}};
  parseCommonAward(data["propList"], sweep.propListDic);
  storeBalances(totals, {FIELDS(TeamInfoVo, Coin, Tili)});
  team.setLevel(sweep.newLevel);
  team.setExperience(sweep.newTotalExp);
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond), {"propNum", &TeamInfoVo::mYinji}});
}
