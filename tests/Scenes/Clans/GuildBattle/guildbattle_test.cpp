// The guild battle: its entry with the awards, the bracket, a tie's games, and the lineup.
#include "Base/Texts.h"
#include "Util/Team/ServerState.h"
#include "engine/scene/reentry.h"
#include "tests/Scenes/Clans/Society/walk.h"
#include "tests/Scenes/Matches/Show/launches.h"
#include "tests/driver/night.h"

namespace {

// The helpers build on each other: the lineup is reached through the bracket, the bracket through
// the entry and the entry through the society. A test calls the deepest one it needs.
class GuildBattle : public SocietyWalk {
 protected:
  void SetUp() override { setTime("2026-03-06 10:00:00"); }  // Friday: the semi-finals come in the evening
  void openEntry() {
    openSociety();
    press("battle");
  }
  void openBracket() {
    openEntry();
    press("jinru");
  }
  void openLineup() {
    // The clock must be moved before the screens open, because the server derives the state of the
    // lineup from it.
    setTime("2026-03-10 10:00:00");  // Tuesday: reserves can still be fielded
    openBracket();
    press("btn_text_bz");
  }
  Widget* ofTie(int tie, const char* name) { return node<Widget>(formatted("tie %d", tie))->get(name); }
  void pick(const char* entry) { pressIn(entry, "plate"); }
  // The mark appears on entries that can change places with the selected one.
  bool isTarget(const char* entry) { return part(entry, "exchange mark")->isVisible(); }
  // Renders the last swap request as "type uid, type uid" in the order of the two picks. The type
  // is the number of a slot, or 0 for a reserve.
  std::string exchanged() {
    return sent("1283", "type1") + " " + sent("1283", "teamUid1") + ", " + sent("1283", "type2") + " " +
           sent("1283", "teamUid2");
  }
};

TEST_F(GuildBattle, ThePhaseChoosesTheTabAndDecidesWhetherTheBracketOpens) {
  openSociety();
  // Phases 0 and 1 share the first tab, and phase 4 goes back to the second.
  for (const auto& [phase, tab] : {std::pair(0, 1), {1, 1}, {2, 2}, {3, 3}, {4, 2}}) {
    // winNum grows with the phase, so the label for a winning streak is due from 2 wins on, not
    // for a single one.
    answerWith("1277", formatted(R"({"type":%d,"clubIcon":20404,"winNum":%d})", phase, phase));
    press("battle");
    EXPECT_TRUE(node<CheckBox>(formatted("phase %d", tab))->isSelected()) << phase;
    EXPECT_EQ(has("so_guild_all"), tab == 3) << phase;
    EXPECT_EQ(shows("连冠"), phase > 1) << phase;
    EXPECT_EQ(pictureOf("holder", "holder name"), "so_guild_club12.png");
    press("jinru");
    EXPECT_EQ(has("rounds"), phase != 0) << phase;
    // Phase 0 leaves the player on the entry, so one step back is enough there.
    if (phase != 0) press("back");
    press("back");
  }
}

TEST_F(GuildBattle, APlayerWhoWaitsForTheBattleCanEnterOnceItHasOpened) {
  openSociety();
  answerWith("1277", R"({"type":0})");
  press("battle");
  press("phase 2");
  answerWith("1277", R"({"type":1})");
  // The first press still goes by the old phase 0 and only shows the message. The second one opens
  // the bracket, so the new phase must have arrived in between.
  press("jinru");
  EXPECT_TRUE(shows(texts::society("matchnoopen")));
  EXPECT_TRUE(node<CheckBox>("phase 2")->isSelected()) << "the chosen page stays open";
  press("jinru");
  EXPECT_TRUE(has("rounds"));
}

TEST_F(GuildBattle, AnAwardIsClaimedOnceAndEachResponseUpdatesTheButtons) {
  setTime("2026-03-08 10:00:00");
  playAs(Account::Veteran);
  openEntry();
  press("so_guild_join");
  EXPECT_EQ(sent("1285", "type"), "2");
  EXPECT_EQ(user().teamInfo.getDiamond(), 880400);
  expectMoneyAsOnServer();
  EXPECT_FALSE(node<Control>("so_guild_join")->isEnabled());
  EXPECT_TRUE(node<Control>("so_guild_all")->isEnabled());
  step(3);
  press("ok");

  press("btn_text_jl");
  EXPECT_TRUE(shows("十二强"));
  // The two tabs of the award list must differ in their texts, yet both are filled from a single
  // request 1284.
  const auto forJoining = texts();
  press("qyj");
  EXPECT_NE(texts(), forJoining);
  EXPECT_EQ(net().count("1284"), 1);
  // Reverses both buttons: status 1 can be claimed, while 2 cannot. The answer takes effect on the
  // way back to the entry, without opening it anew. One win makes no streak, although the phase is
  // 3.
  answerWith("1277", R"({"type":3,"allStatus":2,"joinStatus":1,"winNum":1})");
  press("back");
  EXPECT_FALSE(node<Control>("so_guild_all")->isEnabled());
  EXPECT_TRUE(node<Control>("so_guild_join")->isEnabled());
  EXPECT_FALSE(shows("连冠"));
}

TEST_F(GuildBattle, ANewClubGetsTheAwardsOfItsFirstBattle) {
  playAs(Account::Newcomer);
  // Before its first battle is over a new club has nothing to claim; by the following Monday the
  // award is open. The # in the last query is Lua's length operator, so the number of awards is
  // compared.
  EXPECT_EQ(onServer("ask(1277).allStatus"), 0);
  setTime("2026-03-09 10:00:00");
  EXPECT_EQ(onServer("ask(1277).allStatus"), 1);
  EXPECT_GT(onServer("#ask(1285, {type = 2}).awardList").asInt(), 0);
}

TEST_F(GuildBattle, OnlyOneClubCanBeSupportedInARound) {
  openBracket();
  EXPECT_FALSE(has("tie 3")) << "the semi-finals are on";
  // A refused vote must not use up the round's only one, so the next press can still support a
  // club in the other tie.
  net().answer("1286", R"({"code":500,"msg":"不行"})");
  press(ofTie(1, "home")->get("support"));
  // The type tells the side, 1 for home and 2 for visiting.
  EXPECT_EQ(sent("1286", "matchId") + " " + sent("1286", "type"), "31 1");
  net().answer("1286", "");
  press(ofTie(2, "visiting")->get("support"));
  EXPECT_EQ(sent("1286", "matchId") + " " + sent("1286", "type"), "32 2");
  EXPECT_TRUE(shows(texts::society("top")));
  // The vote in tie 2 also closes the buttons of tie 1.
  EXPECT_FALSE(ofTie(1, "home")->get("support")->isTouchable());
  press(ofTie(2, "view"));
  EXPECT_TRUE(shows("支持者：233"));
  EXPECT_EQ(textOf("game1", "score"), "- : -");
  EXPECT_FALSE(part("game1", "watch")->isTouchable());
}

TEST_F(GuildBattle, AGameOfAnEarlierRoundIsReplayed) {
  Launcher::useScript();
  openBracket();
  // Round 4 is the final. While the semi-finals are undecided it has neither a tie to view nor a
  // winner to light up.
  press("round4");
  EXPECT_FALSE(ofTie(1, "view")->isTouchable()) << "no guild is in the final yet";
  EXPECT_FALSE(has("light"));
  press("round1");
  EXPECT_TRUE(ofTie(2, "home")->get("lost")->isVisible());
  EXPECT_FALSE(ofTie(2, "visiting")->get("lost")->isVisible());
  press(ofTie(2, "view"));
  // The names and the score are read before the match opens, since it covers the list afterwards.
  const std::string home = textOf("game2", "homePlayer"), score = textOf("game2", "score");
  pressIn("game2", "watch");
  EXPECT_FALSE(has("game1")) << "the match covers the list of games";
  // Asks the server for the match the client has just requested, so the list and the replay are
  // compared for the same game, with the home side as attacker.
  const Json::Value replay = onServer(formatted("ask(1104, {matchId = %s})", sent("1104", "matchId")));
  EXPECT_EQ(replay["atkNickName"], home);
  EXPECT_EQ(formatted("%d : %d", integer(replay["matchLog"], "atkScore"), integer(replay["matchLog"], "defScore")),
            score);
}

TEST_F(GuildBattle, TheChosenRoundAndTheWinnersLightRemainAfterAVisitToTheLineup) {
  // The only final went to the visiting side, which is what matchStatus 2 means for a tie.
  answerWith("1278", R"({"matchStatus":7,"seedList":[{"name":"甲"},{"name":"乙"}],
                         "fList":[{"id":9,"homeName":"丙","visitingName":"丁","matchStatus":2}]})");
  openBracket();
  EXPECT_TRUE(has("seeds") && shows("乙"));
  press("round4");
  press("btn_text_bz");
  press("back");
  // No round is pressed after the return, so the winner can be seen only if round 4 is still
  // chosen.
  EXPECT_EQ(text("winner"), "丁");
  EXPECT_TRUE(node("light")->hasActions());
}

TEST_F(GuildBattle, TheBracketShowsTheWinnersOnMatchNightWhileItStaysOpen) {
  leapTo(*this, "2026-03-06 21:25:00");
  openBracket();
  press("round4");
  EXPECT_FALSE(ofTie(1, "view")->isTouchable());
  // The screen is not reopened between the two times; the final becomes viewable in the bracket
  // that is already there.
  leapTo(*this, "2026-03-06 21:46:20");
  EXPECT_TRUE(ofTie(1, "view")->isTouchable());
  press("round1");
  // Holds the results back long enough for the tap to fall into the loading. With a quick answer
  // the test would pass without trying that.
  net().setSlow("1278", 30);
  leapTo(*this, "2026-03-06 21:51:20");
  press(ofTie(2, "view"));
  EXPECT_TRUE(has("game1")) << "a tap counts while the results are loaded";
}

TEST_F(GuildBattle, AGameHasNoResultBeforeItsKickOff) {
  // On the evening of the final the second game has begun and the third has not, so just one of
  // them shows a score. Votes are closed by then.
  setTime("2026-03-07 21:36:00");
  openBracket();
  EXPECT_FALSE(ofTie(1, "home")->get("support")->isTouchable());
  press(ofTie(1, "view"));
  EXPECT_NE(textOf("game2", "score"), "- : -");
  EXPECT_EQ(textOf("game3", "score"), "- : -");
  setTime("2026-03-07 22:00:00");
  EXPECT_EQ(onServer("ask(1277).type"), 2) << "the awards follow on Sunday";
}

TEST_F(GuildBattle, ReservesAreFieldedOnlyBeforeTheFirstRound) {
  // Status 1 is the one in which the lineup can be changed, and 2 lets it only be seen.
  for (const auto& [time, status] : {std::pair("2026-03-06 10:00:00", 2), {"2026-03-08 10:00:00", 1}}) {
    setTime(time);
    EXPECT_EQ(onServer("ask(1281).matchStatus"), status) << time;
  }
}

TEST_F(GuildBattle, GamesThatWerePlayedKeepTheirTeamsAfterASwapInTheLineup) {
  const auto games = [this](int tie) { return onServer(formatted("ask(1279, {matchId = %d}).teamMatchList", tie)); };
  // Tie 21 has been played by Friday morning and tie 31 has not, so the same swap must leave the
  // first alone and change the second. Lua counts teams from 1 and the JSON list counts from 0:
  // the first game gets the home team of the former second one.
  const Json::Value thursday = games(21), friday = games(31);
  onServer("local team = ask(1280).teamList; ask(1283, {teamUid1 = team[1].uid, teamUid2 = team[2].uid})");
  EXPECT_EQ(games(21), thursday);
  EXPECT_EQ(games(31)[0]["homeName"], friday[1]["homeName"]);
}

TEST_F(GuildBattle, AReserveIsSwappedIntoTheLineupAndOutAgain) {
  openLineup();
  const std::string fielded = textOf("slot 2", "name"), reserve = textOf("row 1", "name");
  // Two reserves cannot be swapped with each other, so the second pick replaces the first and no
  // request goes out.
  pick("row 2");
  pick("row 1");
  EXPECT_TRUE(isTarget("slot 1"));
  EXPECT_FALSE(isTarget("row 2")) << "the selection has moved";
  pick("slot 2");
  EXPECT_EQ(exchanged(), "0 1-100305, 2 1-100301");
  EXPECT_EQ(textOf("slot 2", "name"), reserve);
  EXPECT_EQ(textOf("row 1", "name"), fielded);
  EXPECT_FALSE(isTarget("slot 1"));
  // The player taken out of slot 2 now sits in row 1 and enters slot 3, which shows that rows are
  // addressed by their new occupants.
  pick("slot 3");
  pick("row 1");
  EXPECT_EQ(exchanged(), "3 1-100302, 0 1-100301");
  // Reopening the lineup shows whether the server kept the swaps or only the screen did.
  press("back");
  press("btn_text_bz");
  EXPECT_EQ(textOf("slot 3", "name"), fielded);

  net().trouble("1283", TestNet::Trouble::Refused);
  pick("slot 3");
  pick("slot 1");
  EXPECT_EQ(textOf("slot 3", "name"), fielded);
  // A refusal clears the selection too, not only the swap.
  EXPECT_FALSE(isTarget("slot 1"));
}

TEST_F(GuildBattle, ASwapWhoseResponseWasLostIsShownAndAClosedLineupIsLeft) {
  openLineup();
  const std::string fielded = textOf("slot 2", "name"), reserve = textOf("row 1", "name");
  // The server carries the swap out, but the client hears nothing and has to find the new lineup
  // by itself.
  net().troubleOnce("1283", TestNet::Trouble::Lost);
  pick("slot 2");
  pick("row 1");
  step(2);
  EXPECT_EQ(textOf("slot 2", "name"), reserve);
  EXPECT_EQ(textOf("row 1", "name"), fielded);
  // Status 0 closes the lineup, so entering again falls back to the bracket with a message.
  answerWith("1281", R"({"matchStatus":0})");
  distrustServerState();
  stage::enterAgain();
  step(1);
  EXPECT_TRUE(has("rounds") && shows("现在不能调整阵容"));
}

TEST_F(GuildBattle, TheServersStatusDecidesWhetherTheLineupCanBeSeenAndChanged) {
  openBracket();
  // Status 1 comes last because its lineup stays open for the swaps below; 2 and 3 are left again,
  // and 0 never opened one.
  for (const int status : {0, 2, 3, 1}) {
    answerWith("1281", formatted(R"({"matchStatus":%d,"teamList":[{"uid":"r","teamName":"预备"}]})", status));
    press("btn_text_bz");
    EXPECT_EQ(has("slot 1"), status != 0) << status;
    EXPECT_EQ(has("reserves"), status == 1) << status;
    if (status > 1) press("back");
  }
  answerWith("1283", "{}");
  // In clubList the type is the slot, so the reserve r now stands in slot 4. The request names the
  // empty slot with an empty uid.
  answerWith("1281", R"({"matchStatus":1,"clubList":[{"type":4,"uid":"r","teamName":"预备"}]})");
  pick("slot 4");
  pick("row 1");
  EXPECT_EQ(exchanged(), "4 , 0 r");
  EXPECT_EQ(textOf("slot 4", "name"), "预备");
  EXPECT_FALSE(has("row 1")) << "an empty slot has no player to swap";
  answerWith("1281", R"({"matchStatus":1,"clubList":[{"type":2,"uid":"r","teamName":"预备"}]})");
  pick("slot 4");
  pick("slot 2");
  EXPECT_EQ(textOf("slot 2", "name"), "预备");
  EXPECT_EQ(textOf("slot 4", "name"), "");
}

TEST_F(GuildBattle, AReloadedListOfClubsClearsTheSelection) {
  openBracket();
  answerWith("1281", R"({"matchStatus":1,"teamList":[{"uid":"r","teamName":"甲"},{"uid":"s","teamName":"乙"}]})");
  press("btn_text_bz");
  answerWith("1283", "{}");
  net().troubleOnce("1281", TestNet::Trouble::Refused);
  pick("slot 4");
  pick("row 1");
  // Leaves row 2 selected when the list is loaded again. If that selection survived, picking slot
  // 4 would complete a second swap; the count of 1 and the mark on slot 1 show that it starts a
  // new selection.
  pick("row 2");
  answerWith("1281", R"({"matchStatus":1,"clubList":[{"type":4,"uid":"r","teamName":"甲"}]})");
  distrustServerState();
  stage::enterAgain();
  step(1);
  pick("slot 4");
  EXPECT_EQ(net().count("1283"), 1);
  EXPECT_TRUE(isTarget("slot 1"));
}

TEST_F(GuildBattle, NoClubsAreSwappedAfterALostResponseUntilTheLineupIsReloaded) {
  openLineup();
  const std::string reserve = textOf("row 1", "name");
  net().troubleOnce("1283", TestNet::Trouble::Lost);
  // With the swap's outcome unknown and the reload failing, the lineup on the screen may be out of
  // date. Further touches must send nothing until a reload succeeds.
  net().trouble("1281", TestNet::Trouble::NoConnection);
  pick("slot 2");
  pick("row 1");
  step(1);
  touch("slot 2");
  touch("row 1");
  EXPECT_EQ(net().count("1283"), 1);
  net().trouble("1281", TestNet::Trouble::None);
  step(8);
  EXPECT_EQ(textOf("slot 2", "name"), reserve);
}

}  // namespace
