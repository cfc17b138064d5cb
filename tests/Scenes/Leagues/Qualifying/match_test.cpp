/*
 * Plays a qualifying match through the launcher's shared description and then through a case of
 * its own. An answer with prepare 1 leaves the model waiting without a rank, while the scripted
 * answer fills the rank and takes the player into the match.
 */
#include "Scenes/Leagues/Qualifying/QualifyingMatch.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

const Launches kQualifying{
    {.name = "qualifying",
     .start = STARTS(startQualifyingMatch(screen, 7, done)),
     .command = 2284,
     .parameters = R"({"matchId":"7"})",
     .luaTypeName = "qualifying",
     .scripted = R"({"prepare":3,"grade":2,"level":4,"star":5,"win":1,"luaMatchStatus":1,$played})"}};

class QualifyingMatch : public Launcher {
 protected:
  QualifyingMatch() { useScript(); }
  QualifyingPvpModel& match() { return model<QualifyingPvpModel>(); }
};

TEST_F(QualifyingMatch, AQualifyingMatchIsPlayedOnceTheOpponentIsReady) {
  play("qualifying", R"({"prepare":1})");
  EXPECT_EQ(caller.calls, 1);
  EXPECT_EQ(match().getCode(), 200);
  EXPECT_EQ(match().getMatchStatus(), QualifyingPollingVo::Waiting);
  EXPECT_FALSE(match().qualifyingInfo);
  EXPECT_TRUE(isBack());

  play("qualifying");
  EXPECT_EQ(caller.calls, 2);
  const QualifyingInfoVo& rank = *match().qualifyingInfo;
  // The scripted grade 2 and level 4 arrive as getDan1 and getDan2.
  EXPECT_EQ(std::tuple(rank.getDan1(), rank.getDan2(), rank.getStar(), rank.getWin()), std::tuple(2, 4, 5, 1));
  EXPECT_EQ(stage::depth(), 2);
}

}  // namespace
