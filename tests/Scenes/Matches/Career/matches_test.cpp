/*
 * Describes five ways to start a career or stage match as table rows and checks what the answers
 * leave in the client. A row pairs the start call with the command and parameters it should send,
 * a canned answer and what should follow. The fixture finds a row by its name, so the names used
 * in the tests have to match the table.
 */
#include "Model/Matches/Career/PveModel.h"
#include "Scenes/Matches/Career/CareerMatches.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// The trailing comma is part of the string, so fragments can be joined by literal concatenation,
// but another member has to follow before the closing brace.
#define CAREER_PAY R"("teaminfo":$totals,"experience":420,"coin":8600,"cardList":[],)"
#define CAREER_DROPS R"("dropOutList":[{"p":706,"l":0,"n":3,"t":3,"i":"0"}],)"
// The same goods come twice, with 2 and then 5 pieces; the stage row looks for x5.
#define STAGE_DROPS R"("dropOutList":[{"id":706,"num":2,"type":3},{"id":706,"num":5,"type":3}],)"

const Launches kCareers{
    {.name = "career",
     .start = STARTS(startPlayerPveMatch(screen, "the stage", 10100, done)),
     .command = 1073,
     .parameters = R"({"matchId":"10100"})",
     .luaTypeName = "career",
     .native = "{" CAREER_PAY CAREER_DROPS "$playback}",
     .shows = "x3",
     .scripted = R"({"luaMatchStatus":1,"teaminfo":$totals,"scoutMallStatus":1,$played})"},
    {.name = "career sweep",
     .start = STARTS(startPlayerPveMatchSaodang(screen, "the stage", 7, done)),
     .command = 1075,
     .parameters = R"({"matchId":"7"})",
     .native = "{" CAREER_PAY CAREER_DROPS R"("atkScore":5,"defScore":1})",
     .shows = "the stage",
     .end = Launch::Sweep},
    {.name = "career sweeps",
     .start = STARTS(startPlayerCareerMatchSaodang(screen, "the stage", 7, 5, done)),
     .command = 1683,
     .parameters = R"({"count":"5","matchId":"7"})",
     .native = R"({"matchCount":2,"addCoin":20,"addExperience":10,"level":3,"coin":"777","experience":"888","tili":9,
       "awardList":[{"dropOutList":[{"p":10030203,"l":2,"n":1,"t":1,"i":"5000000003"}]},{}]})",
     .end = Launch::Nothing},
    {.name = "stage",
     .start = STARTS(startPveMatch("the stage", 7)),
     .command = 1014,
     .parameters = R"({"matchId":"7"})",
     .native = "{" CAREER_PAY STAGE_DROPS "$playback}",
     .shows = "x5"},
    {.name = "stage sweep",
     .start = STARTS(startPveMatchSaodang(screen, "the stage", 7)),
     .command = 1049,
     .parameters = R"({"matchId":"7"})",
     .native = "{" CAREER_PAY STAGE_DROPS R"("atkScore":2,"defScore":0})",
     .shows = "8600",
     .end = Launch::Sweep}};

TEST_F(Launcher, TheOpponentsOfACareerMatchComeFromTheTable) {
  play("career");
  EXPECT_EQ(model().away.players.count(), 11);
  EXPECT_GT(model().away.formation, 0);
  const TeamInfoVo& team = user().teamInfo;
  // Both totals exceed 4294967295, the largest unsigned 32-bit value, so the check fails if either
  // is cut to 32 bits on its way.
  EXPECT_EQ(team.getExperience(), 5000000001);
  EXPECT_EQ(team.getCoin(), 5000000002);
  EXPECT_EQ(team.getTili(), 44);
}

TEST_F(Launcher, TheMatchScriptsGetTheTeamsLevelFromBeforeACareerMatch) {
  useScript();
  // This has to be a copy: the match changes the team to level 3, while the scripts must still be
  // given the old level and experience.
  const TeamInfoVo before = user().teamInfo;
  answer(1073, launch("career").scripted);
  start("career");
  step(0.2f);
  const Json::Value data = parseJson(model().getLuaMatchData());
  EXPECT_EQ(data["matchId"], 10100);
  EXPECT_EQ(data["oldLevel"], before.getLevel());
  EXPECT_EQ(data["oldTotalExp"], std::to_string(before.getExperience()));
  EXPECT_EQ(user().teamInfo.getLevel(), 3);
  EXPECT_EQ(TipUtil::getInstance()->getScoutMallStatus(), 1);
}

TEST_F(Launcher, CardsWonInSeveralSweepsAreInTheSquadAtOnce) {
  play("career sweeps");
  EXPECT_EQ(caller.calls, 1);
  EXPECT_EQ(posted("saodangManyTimes"), 1);
  // Five sweeps were asked for but the answer lists two, and the second counts although it is
  // empty.
  EXPECT_EQ(model<PlayerCareerPveModel>().sweeps.size(), 2u);
  EXPECT_EQ(model().gains.coin, 20);
  // The gain of 20 and the new total of 777 are separate values in the answer; the total is taken
  // over, not added up.
  EXPECT_EQ(user().teamInfo.getCoin(), 777);
  ASSERT_TRUE(user().playerDic.has(5000000003));
  EXPECT_EQ(user().playerDic.at(5000000003)->getLevel(), 2);
}

TEST_F(Launcher, ACountrysResultsAreKeptByStage) {
  answer(1013, R"({"mark":4,"teamPveMatchList":[{"matchCategory":2,"matchId":7,"matchStar":3,"matchCount":5}]})");
  const auto country = make<PveModel>();
  country->getUserPveMatchInfo(2, {});
  step();
  // The results are looked up by matchId, here 7, and not by their place in the list.
  const PveMatchResultVo* result = country->matchResultDic.at(7);
  ASSERT_TRUE(result);
  EXPECT_EQ(std::tuple(country->getMark(), result->getCategory(), result->getStar(), result->getCount()),
            std::tuple(4, 2, 3, 5));
}

}  // namespace
