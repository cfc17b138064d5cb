// Members of responses that no screen shows.
#include "Model/Collections/Poster/PosterModel.h"
#include "Model/Countries/BestWorldCup/BestWorldCupModel.h"
#include "Model/Games/Shooting/ActivityShootingGameModel.h"
#include "Model/Games/Trivia/ActivityFootballTriviaModel.h"
#include "Model/Grounds/FootballClass/FootballClassModel.h"
#include "Model/Grounds/Stadium/StadiumModel.h"
#include "Model/Matches/ChampionCome/ChampionComeModel.h"
#include "Model/Matches/Fierce/FierceModel.h"
#include "Model/Matches/Glory/GloryNewModel.h"
#include "Model/Matches/Haomen/MatchesHaomenModel.h"
#include "Model/Matches/Legend/MatchesLegendPveModel.h"
#include "Model/Matches/MatchHub/MatchCoverModel.h"
#include "Model/Matches/Smackdown/SmackdownModel.h"
#include "Model/Matches/Tactical/TacticalAdvanceModle.h"
#include "Model/Offers/Recharge/DirectCostModel.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Model/Squads/NationRecruit/NationRecruitModel.h"
#include "Model/Staff/Appointment/PlayerAppointModel.h"
#include "Model/Staff/Coach/CoachRecruitModel.h"
#include "Model/Staff/Coach/CoachUpgreadeModel.h"
#include "Model/Staff/Office/ManagerModel.h"
#include "Model/Trades/SpecialMagazine/SpecialMagazineModle.h"
#include "Model/Trades/Treasure/TreasureModel.h"
#include "tests/Model/model_test.h"

namespace {

// ModelTest keeps carryOut() protected. The readers in the table are plain function pointers that
// get a ResponseMembers&, and through a reference to the base class they could not call a
// protected method, so the using declaration makes it public.
struct ResponseMembers : ModelTest {
  using ModelTest::carryOut;
  using Values = std::vector<std::string>;
  // One request and the response to it. The function pointer has no room for captured variables,
  // so a reader gets the fixture as its parameter and finds everything else in the model that
  // carryOut() returns.
  struct Case {
    int command;
    const char* data;  // the members that "read" returns have the values 1, 2 ... in its order
    Values (*read)(ResponseMembers&);
  };
  template <class... T>
  static Values values(const T&... all) {
    // Turns each member into text, so that one comparison serves numbers and strings alike: the
    // number 1 and the string "1" both become "1". Integral types go through std::to_string; other
    // types must be convertible to std::string.
    const auto text = [](const auto& value) {
      if constexpr (std::is_integral_v<std::decay_t<decltype(value)>>)
        return std::to_string(value);
      else
        return std::string(value);
    };
    return {text(all)...};
  }
};

// For each case the data is set as the answer to the command, the reader sends the request, and
// the values that come back must be 1, 2, 3 in turn. Two members that were mixed up therefore
// fail, which equal values would hide. To add a case, number the members in the order in which its
// reader lists them.
TEST_F(ResponseMembers, MembersThatNoScreenShowsAreReadToo) {
  using T = ResponseMembers;
  // An id that serves as the key of a dictionary is 9 in the data, so that it can't be taken for
  // one of the expected values. Lists whose entries are looked up with need(0) or need(1) are
  // keyed by their place in the list instead. The last case answers with an empty object, so the 1
  // it expects can't come from the data.
  const Case cases[] = {
      {1208, R"({"studyFormatDiamond":1})",
       [](T& t) { return values(t.carryOut(&CoachUpgreadeModel::getList, false)->getStudyFormatDiamond()); }},
      {1205, R"({"recrutiList":[{"recruitId":9,"needStarNum":1}]})",
       [](T& t) { return values(t.carryOut(&CoachRecruitModel::enter)->recruitDic.need(9).getNeedStarNum()); }},
      {1927, R"({"recrutiList":[{"recruitId":9,"needStarNum":1}]})",
       [](T& t) { return values(t.carryOut(&ManagerModel::getRecruitList)->recruitDic.need(9).getNeedStarNum()); }},
      {1949, R"({"maxTaskNum":1})",
       [](T& t) { return values(t.carryOut(&PlayerAppointModel::getPlayerAppoint)->getMaxTaskNum()); }},
      {1165, R"({"footBallClassAward":1,"palyerAppoint":2})",
       [](T& t) {
         // The model is kept in a variable, so that both members come from a single request.
         // Calling carryOut() once for each value would send the command twice.
         const auto grounds = t.carryOut(&StadiumModel::enter);
         return values(grounds->getFootBallClassAward(), grounds->getPlayerAppoint());
       }},
      {1905, R"({"timeDesc":"1"})",
       [](T& t) { return values(t.carryOut(&NationRecruitModel::getNationRequisitionInfo)->getDateDesc()); }},
      {1894, R"({"jerseysList":[{"level":1}]})",
       [](T& t) { return values(t.carryOut(&ClothModel::bwcBag)->clothDic.need(0).getLevel()); }},
      {2194, R"({"challengeId":1,"kidVal":2,"bossList":[{"bossInfo":{"pointId":9,"robotStatus":3}}]})",
       [](T& t) {
         const auto map = t.carryOut(&TacticalAdvanceModle::getSecondMatchInfo);
         // The three values lie at different depths: the first in the model, the second in
         // matchInfoVo although the data has "kidVal" beside "challengeId", and the third in an
         // entry of bossDic, keyed by the pointId inside "bossInfo".
         return values(map->getChallengeId(), map->matchInfoVo->getKidVal(), map->bossDic.need(9).getRobotStatus());
       }},
      {1026, R"({"greenGrassTime":"1","worldRank":{},"richFamily":{},"league":{},"extend":{},"gloryRoad":{}})",
       [](T& t) { return values(t.carryOut(&MatchCoverModel::getMatchStatus)->status.getGreenGrassTime()); }},
      {1091, R"({"propId":1,"propType":2,"propList":[],"teaminfo":{},"matchLog":{}})",
       [](T& t) {
         const auto sweep = t.carryOut(&MatchesLegendPveModel::saodang, 7);
         return values(sweep->getPropId(), sweep->getProType());
       }},
      {1095, R"({"leagueMatchStatus":1,"newLeagueId":2,"leagueMatchList":[],"pveMatchList":[]})",
       [](T& t) {
         const auto info = t.carryOut(&MatchesHaomenModel::haomenInfo);
         return values(info->getLeagueMatchStatus(), info->getNewLeagueId());
       }},
      {1297, R"({"sumScore":1})",
       [](T& t) { return values(t.carryOut(&SmackdownModel::getPollingInfo)->state.getSumScore()); }},
      {1692, R"({"awardList":[],"matchList":[{"matchId":9,"matchStar":1,"nextMatchId":2}]})",
       [](T& t) {
         const auto road = t.carryOut(&GloryNewModel::gloryNewInfo);
         // Both lookups use the matchId 9, so matchStar and nextMatchId are read from the same
         // entry.
         return values(road->matchDic.need(9).getMatchStar(), road->matchDic.need(9).getNextMatchId());
       }},
      {1693, R"({"isEnd":1})",
       [](T& t) { return values(t.carryOut(&GloryNewModel::gloryNewMatchInfo, 9)->matchInfoVo->getIsEnd()); }},
      {2311, R"({"recruitHome":{"freeTime":"1","mustCount":"2"}})",
       [](T& t) {
         // "auto" makes a copy here. The model is a temporary that this statement lets go of, so a
         // reference into it could not be relied on in the next line.
         const auto home = t.carryOut(&PosterModel::getRecruitInfo)->recruitHomeVo.value();
         return values(home.getFreeTime(), home.getMustCount());
       }},
      {1942, R"({"qaInfo":{"questionId":1,"icon":2},"robotAnswerInfo":{"correctNum":3}})",
       [](T& t) {
         const auto duel = t.carryOut(&FootballClassModel::getKonwledgeInfo, 1);
         // The count runs on across the two records: 1 and 2 come from "qaInfo" and 3 from
         // "robotAnswerInfo".
         return values(duel->qaInfo.getQuestionId(), duel->qaInfo.getIcon(), duel->robotAnswerInfo.getCorrectNum());
       }},
      {1762, R"({"matchList":[{"plotId":1,"name":"2"}]})",
       [](T& t) {
         const auto challenge = t.carryOut(&FierceModel::homeInfo);
         // This reference points into the model, which is why "challenge" has to be held in a
         // variable of its own until the values are copied into strings.
         const FierceLevelVo& level = challenge->home.levelDic.need(0);
         return values(level.getPlotId(), level.getName());
       }},
      {1614, R"({"awardStatus":1,"awardList":[]})",
       [](T& t) { return values(t.carryOut(&DirectCostModel::getAward, 1, 1)->getAwardStatus()); }},
      {1086, R"({"list":[{"status":1}]})",
       [](T& t) {
         return values(t.carryOut(&ActivityShootingGameModel::getShootingState)->cards.need(0).getStatus());
       }},
      {1784, R"({"awardList":[{"score1":1}]})",
       [](T& t) {
         return values(t.carryOut(&ActivityFootballTriviaModel::getTriviaInfo)->awardDic.need(0).getScore1());
       }},
      {2126, R"({"curPopularity":1})",
       [](T& t) { return values(t.carryOut(&SpecialMagazineModle::getActivityInfo, 1)->infoVo->getCurProfile()); }},
      {1678, R"({"newList":[{"desc":"1"},{"desc":"2"}]})",
       [](T& t) {
         const auto board = t.carryOut(&TreasureModel::getTreasureMainInfo, 1);
         // The entries keep the order of the list, the first under 0 and the second under 1.
         return values(board->newListDic.need(0).getDesc(), board->newListDic.need(1).getDesc());
       }},
      {2001, R"({"countDown":1})",
       [](T& t) { return values(t.carryOut(&ChampionComeModel::getMainInfo)->mainVo->getCountDown()); }},
      {2076, "{}", [](T& t) { return values(t.carryOut(&BestWorldCupModel::getRankList, 1)->getRankType()); }}};
  for (const Case& c : cases) {
    // The answer has to be in place before the reader runs, since the reader itself sends the
    // request.
    answerWith(c.command, c.data);
    const Values read = c.read(*this);
    // The value at index i must be i + 1, so a reader that returns three values is compared with
    // "1", "2" and "3". The number of checks follows from what the reader returns, not from the
    // data: a member that is added to the data alone is not checked. The command is printed on
    // failure, because all cases share this line.
    for (size_t i = 0; i < read.size(); ++i) EXPECT_EQ(read[i], std::to_string(i + 1)) << c.command;
  }
}

}  // namespace
