/*
 * Adds the replays, and a few other matches whose response holds both teams, to the list of
 * launches, and tests what is special about them. Most rows share one response, so they differ
 * mainly in the request and in the screen at the end. The tests change that response through
 * play() and then look at the model or at where the match leads.
 */
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "tests/Scenes/Matches/Show/launches.h"

namespace {

// The gains are there for the rows that end with a result: "euro ladder" looks for -12 and "stars
// prepare" for x8.
constexpr const char* kBothTeams = R"({"atkNickName":"home club","defNickName":"away club","atkFormation":3,
  "defFormation":12,"atkPlayerList":$home,"defPlayerList":$away,"addScore":-12,"addProp":8,$playback})";
constexpr const char* kReplayScripted = R"({"luaMatchStatus":1,$played})";
constexpr const char* kSeventh = R"({"matchId":"7"})";

// Makes the row of a replay that can be played natively or by scripts and ends with the pages of
// the match. "stars" is written out below because it has no scripted response.
Launch replay(const char* name, decltype(Launch::start) start, int command, const char* parameters,
              const char* luaTypeName) {
  return {name, start, command, parameters, luaTypeName, kBothTeams, "away club", kReplayScripted, Launch::Pages};
}

// The id goes in as the number 7 but is sent as the text "7". "first" takes no callback and its
// response has no nicknames, so the text to look for is the team name of the log.
const Launches kReplays{
    replay("league", STARTS(startLeaguePvpMatch(screen, 7, done, true)), 1104, kSeventh, "league"),
    replay("summit", STARTS(startSummitPvpMatch(screen, 7, done, false)), 1751, kSeventh, "league"),
    replay("mail", STARTS(startEmailPvpMatch(screen, 7, done)), 1164, kSeventh, "emailviewmatch"),
    replay("euro friend", STARTS(startCSEUFriendPvpMatch(screen, done)), 1411, "{}", ""),
    replay("euro final", STARTS(startCSEUFinalPvpMatch(screen, 7, done)), 1410, kSeventh, ""),
    replay("championship", STARTS(startKuafuPvpMatch(screen, 7, done)), 1337, kSeventh, "kuafu"),
    {"stars", STARTS(startStarsPvpMatch(screen, 7, done)), 1548, kSeventh, "", kBothTeams, "away club", nullptr,
     Launch::Pages},
    {"euro ladder", STARTS(startCSEULadderPvpMatch(screen, done)), 1383, "{}", "cseuroladder", kBothTeams, "-12"},
    {"stars prepare", STARTS(startStarsPrepareMatch(screen, done)), 1530, "{}", "", kBothTeams, "x8"},
    {"clan", STARTS(startClanPvpMatch(screen, 7, done)), 1751, kSeventh, "clanpvp", kBothTeams, "", kReplayScripted,
     Launch::Nothing},
    {"first", STARTS(startFirstMatch(screen)), 1108, "{}", "",
     R"({"atkFormation":3,"defFormation":12,"atkPlayerList":$home,"defPlayerList":$away,$playback})", "home team"}};

// The nicknames come from the response and the team names from its log. Both home players claim
// position 1 and the later one, 10030102, keeps it. The wounded player's id is too large for 32
// bits, so it must not pass through an int.
TEST_F(Launcher, AReplayTakesBothTeamsFromItsResponse) {
  play("league", R"({"atkWoundPid":"5000000000","defPlayerList":[],
    "atkPlayerList":[{"playerId":10030101,"position":1},{"playerId":10030102,"position":1}]})");
  const MatchSide &home = model().home, &away = model().away;
  EXPECT_EQ(home.nickName + home.teamName + away.nickName + away.teamName, "home clubhome teamaway clubaway team");
  EXPECT_EQ(home.woundPid, 5000000000);
  ASSERT_EQ(home.players.count(), 1);
  EXPECT_EQ(home.players.at(1)->getPlayerId(), 10030102);
  EXPECT_EQ(stage::depth(), 2);
}

TEST_F(Launcher, TheScriptsGetTheIdOfTheMatchThatTheyReplay) {
  // This main.lua has just the one function, which returns 1 and draws nothing; the test looks
  // only at the data prepared for it.
  useScript("function enterReportMatch(text) return 1 end");
  play("league", R"({"luaMatchStatus":1})");
  // The id must be a number here, although the request sends it as text.
  EXPECT_EQ(parseJson(model().getLuaMatchData())["matchId"], 7);
}

TEST_F(Launcher, AMatchWithoutScriptsIsPlayedNatively) {
  // The response asks for the scripts, but this row has none.
  play("euro ladder", R"({"luaMatchStatus":1})");
  toResult();
  EXPECT_TRUE(has("result jieshu000"));
}

TEST_F(Launcher, AMatchWithoutAnIdLeadsBackBeforeTheKickOff) {
  // The response is a complete one, so that the error can come only from the id -1.
  answer(1548, kBothTeams);
  ASSERT_TRUE(startStarsPvpMatch(screen, -1));
  ASSERT_TRUE(waitFor("data error", 5));
  step(2);
  EXPECT_TRUE(isBack());
}

TEST_F(Launcher, TheFirstMatchLeadsToTheChoiceOfAClubEvenAfterAnotherStart) {
  play("first");
  toResult();
  // The league request is refused while the first match shows its result. This failed start must
  // not change where the button of the first match leads.
  net().trouble("1104", TestNet::Trouble::Refused);
  startLeaguePvpMatch(nullptr, 7);
  step(3);
  tap("result jieshu000");
  EXPECT_TRUE(waitFor("club 3", 5));
}

}  // namespace
