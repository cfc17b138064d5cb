// The sample club: what responses can rely on, and that it is saved.
#include <unistd.h>

#include <filesystem>

#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "host/desktop/places.h"
#include "tests/driver/game_test.h"

namespace {

// A world with the sample's Lua library and tables, and the scripts that a test writes.
class SampleClub : public GameTest {
 protected:
  // Neither the copy nor the link replaces what is there: both std::filesystem calls throw when a
  // target file or link already exists, so each test needs an empty writable directory. The copy
  // takes the files directly in the folder, but not its subfolders.
  SampleClub() {
    files::makeFolder(world_ + "answers/world");
    std::filesystem::copy(places::sources() + "/sample/world/club", world_ + "answers/world/club");
    std::filesystem::create_directory_symlink(TestNet::world() + "/db", world_ + "db");
  }
  // Replaces the feature's whole script. The tests start a server afterwards to load it. Lines are
  // counted from the first character of the Lua text, so an added or removed line break there
  // changes the positions in the expected warnings.
  void write(const std::string& feature, const std::string& lua) {
    files::makeFolder(world_ + "answers/" + feature);
    files::writePath(world_ + "answers/" + feature + "/answers.lua", lua);
  }
  // Also serves as a restart: the new server gets the same world and the same folder of clubs, so
  // what it knows of a club comes from the files. It is constructed while the old one still
  // exists, because the assignment destroys the old one last.
  void startServer() {
    server_ = std::make_unique<sample::Answers>(world_, "", world_ + "clubs");
    EXPECT_EQ(server_->faults(), std::vector<std::string>{});
  }
  // The text in "more" is pasted in front of the uid, so it must be empty or end with a comma. The
  // server number is the first part of the uid: 14 gives "14-100234", which is another club than
  // "1-100234".
  Json::Value ask(int command, const std::string& more = "", int server = 1) {
    return server_->ask(std::to_string(command), parseJson(formatted(R"({%s"uid":"%d-100234"})", more, server)));
  }

  const std::string world_ = files::writableDirectory() + "own-world/";
  std::unique_ptr<sample::Answers> server_;
};

TEST_F(SampleClub, ANewDayResetsTheDailyPartsOfAClub) {
  write("A", R"(function start.arena() return {left = 1, wins = 3, taken = {true}} end
  daily.arena = {left = 5, taken = {}}
  function start.luck() return 0 end
  function daily.luck(club) club.luck = club.luck + 7 end
  answer[1] = function(_, club)
    club.arena.left = club.arena.left - 1
    return {arena = club.arena, luck = club.luck}
  end)");
  startServer();
  // Each call also uses up one of arena.left, so the expected numbers depend on how many calls
  // came before.
  const auto arena = [this] { return compactJson(ask(1)["data"]); };
  setTime("2026-03-04 23:50:00");
  EXPECT_EQ(arena(), R"({"arena":{"left":0,"taken":[true],"wins":3},"luck":0})")
      << "the first day is as the club begins";
  // The first request after midnight resets left to 5 before the command takes one, which gives 4.
  // The second one on that day only takes one more, and luck stays at 7.
  setTime("2026-03-05 00:10:00");
  EXPECT_EQ(arena(), R"({"arena":{"left":4,"taken":[],"wins":3},"luck":7})");
  EXPECT_EQ(arena(), R"({"arena":{"left":3,"taken":[],"wins":3},"luck":7})");
  // If the day of the last reset were lost here, left would be 4 again and luck 14.
  startServer();
  EXPECT_EQ(arena(), R"({"arena":{"left":2,"taken":[],"wins":3},"luck":7})") << "the day is kept with the club";
}

TEST_F(SampleClub, OnMondayWeeklyPartsAreResetAndCanReadWhatWasDone) {
  // The weekly function must run before the week's counters are cleared, as it reads them, and
  // before the command that triggers it, which counts itself with did().
  write("A", R"(function start.event() return {points = 2, paid = 0} end
  function weekly.event(club, days) club.event = {points = 0, paid = 10 * timesDone("preTrain"), days = days} end
  answer[1] = function(_, club)
    did("preTrain", 1)
    return club.event
  end)");
  startServer();
  const auto event = [this] { return compactJson(ask(1)["data"]); };
  // A Saturday, followed by the Sunday of the same week. The two requests count "preTrain" twice,
  // so that Monday pays 10 * 2 = 20. A reset that ran after Monday's own did() would pay 30.
  setTime("2026-03-07 10:00:00");
  EXPECT_EQ(event(), R"({"paid":0,"points":2})");
  setTime("2026-03-08 23:50:00");
  EXPECT_EQ(event(), R"({"paid":0,"points":2})");
  setTime("2026-03-09 00:10:00");
  EXPECT_EQ(event(), R"({"days":7,"paid":20,"points":0})");
  setTime("2026-03-10 10:00:00");
  EXPECT_EQ(event(), R"({"days":7,"paid":20,"points":0})");
  // The requests of the 9th and 10th are the two that are paid here. The days are 7 although the
  // last request was 12 days ago, which fits a count from one Monday to the next, from the 9th to
  // the 16th.
  setTime("2026-03-22 10:00:00");
  EXPECT_EQ(event(), R"({"days":7,"paid":20,"points":0})") << "a week is one on its Sunday, too";
}

TEST_F(SampleClub, AFeatureThatFailsDisturbsNeitherOthersNorTheLogin) {
  write("A",
        "function start.luck() return {left = 1} end daily.luck = {left = 5} function login.luck(data) data.luck = 7 "
        "end");
  // The list sale.cost is empty, so cost[1] + 1 is arithmetic on nil and raises an error in the
  // weekly reset, the login part and the extension. The answer itself works, and shows what the
  // feature A adds.
  write("B", R"(function start.sale() return {cost = {}} end
    function weekly.sale(club) gain{[717] = club.sale.cost[1] + 1} end
    function login.sale(data, club) data.cost = club.sale.cost[1] + 1 end
    extend(1, function(data, _, club) data.price = club.sale.cost[1] + 1 end)
    answer[1] = function(_, club) return loginParts({left = club.luck.left}, club) end)");
  startServer();
  setTime("2026-03-08 10:00:00");
  // Creates the club on Sunday. A club that began on Monday would have no reset due, as its first
  // day is as it begins, and neither left = 5 nor the weekly error could be seen.
  ask(1);
  setTime("2026-03-09 10:00:00");
  EXPECT_EQ(compactJson(ask(1)["data"]), R"({"left":5,"luck":7})");
  expectWarning("B/answers.lua:2 fails for this club: B/answers.lua:2: ");
  expectWarning("B/answers.lua:3 fails for this club: ");
  expectWarning("B/answers.lua:4 fails for this club: ");
}

TEST_F(SampleClub, ARefusedOrFailedCommandChangesNothingInTheClub) {
  // The gains come before the payment on purpose of the check: when spend() refuses, the card and
  // the five items are already added and have to be taken back.
  write("A", R"(answer[1] = function(asked, club)
    gain{{type = CARD, id = 10030101}, {id = 981, num = 5}}
    spend(asked.cost)
    if asked.fails then addCard(7) end
  end)");
  startServer();
  server_->choose(Account::Manager);
  // The whole club is compared, so a change left behind in any part of it is found, not just in
  // what the command touches.
  const Json::Value before = server_->run("club");
  // Some prices are just out of reach. The club has 5320 diamonds, so 5321 is refused, and the 5
  // of that price's first part must not be taken either. Of item 981 it has 42 with the five just
  // gained, so 43 fails. The last case pays nothing and fails in addCard().
  const struct {
    const char* asked;
    int code;
  } cases[] = {{R"("cost":"713-99999999",)", 305}, {R"("cost":"713-5#714-5321",)", 302}, {R"("cost":"709-97",)", 303},
               {R"("cost":"710-9",)", 304},        {R"("cost":"981-43",)", 500},         {R"("cost":"5-981-1",)", 500},
               {R"("cost":"","fails":"1",)", 500}};
  for (const auto& [asked, code] : cases) {
    EXPECT_EQ(ask(1, asked)["code"], code) << asked;
    EXPECT_TRUE(server_->run("club") == before) << asked;
  }
  expectWarning("1: A/answers.lua:4: ");
  // The same command with a price that can be paid exactly: all 42 of item 981 are used, and 5320
  // - 20 leaves 5300 diamonds. The 41 cards include one gained card; had the seven failed requests
  // kept theirs, there would be 48.
  EXPECT_EQ(ask(1, R"("cost":"981-42#714-20",)")["code"], 200);
  EXPECT_EQ(compactJson(server_->run("{count(981), club.diamond, #list(club.cards)}")), "[0,5300,41]");
}

TEST_F(SampleClub, AClubKeepsWhatACommandAddsReplacesOrDeletes) {
  // Command 1 adds the order if there is none and deletes it otherwise. Lua evaluates the right
  // side before it assigns, so both values come from the old club. Commands 3 to 5 must fail: one
  // refuses after it has changed, replaced and deleted something, one stores a function, and one
  // merges the whole club into another table.
  write("A", R"(answer[1] = function(_, club)
      club.order, club.coin = not club.order and {id = 7} or nil, club.coin + 1
      return {isThere = club.order ~= nil}
    end
    answer[2] = function(_, club) return {order = club.order, coin = club.coin} end
    answer[3] = function(_, club) club.order.id, club.coin, club.bag = 8, 0, nil refuse("no") end
    answer[4] = function(_, club) club.order.id = function() end end
    answer[5] = function(_, club) local all = merge({}, club) return all end)");
  startServer();
  server_->choose(Account::Manager);
  // Gives the coins a known start, so that they count the calls of command 1.
  server_->run("club.coin = 0");
  const char* const states[] = {R"({"coin":1,"order":{"id":7}})", R"({"coin":2})", R"({"coin":3,"order":{"id":7}})"};
  for (const std::string state : states) {
    // The command reads back its own change, so changes have to be visible to it before it has
    // ended.
    EXPECT_EQ(ask(1)["data"]["isThere"].asBool(), state.find("order") != std::string::npos);
    EXPECT_EQ(compactJson(ask(2)["data"]), state);
    // The next round goes on from the loaded club, so a deletion that was not saved would bring
    // the order back and turn the third state around.
    startServer();
    EXPECT_EQ(compactJson(ask(2)["data"]), state) << "after a restart";
  }
  for (const int refused : {3, 4, 5}) {
    EXPECT_EQ(ask(refused)["code"], 500);
    // Command 3 had set the coins to 0 and the order's id to 8 before it refused, and none of this
    // may remain.
    EXPECT_EQ(compactJson(ask(2)["data"]), states[2]) << refused;
  }
  expectWarning("4: world/club/tools.lua:");
  expectWarning("5: A/answers.lua:8: world/club/tools.lua:");
}

TEST_F(SampleClub, SeveralFeaturesCanAnswerTheSameCommand) {
  write("A", R"(answer[1] = {by = "A"} return {name = "from A"})");
  // The condition {type = 2} matches the request's "2", and the extension can add the type to a
  // number: plain numbers in a request reach Lua as numbers.
  write("B", R"(when(1, {type = 2}, function() return {by = "B"} end)
                extend(1, function(data, asked) data.more = (data.more or 0) + asked.type end))");
  // Here the condition is a function, and the answer uses what the script of A returns at its end.
  write("C", R"(when(1, function(asked) return asked.id end, {by = require("A").name}))");
  startServer();
  // No condition fits type 1, so the plain answer of A is used. The extension of B applies to it
  // all the same, and adds 0 + 1.
  EXPECT_EQ(compactJson(ask(1, R"("type":"1",)")["data"]), R"({"by":"A","more":1})");
  // Asked again to show that the extension doesn't write into A's own table. If it did, "more"
  // would have grown to 2.
  EXPECT_EQ(compactJson(ask(1, R"("type":"1",)")["data"]), R"({"by":"A","more":1})");
  EXPECT_EQ(compactJson(ask(1, R"("type":"2",)")["data"]), R"({"by":"B","more":2})");
  EXPECT_EQ(ask(1, R"("type":"3","id":"5",)")["data"]["by"], "from A");
  // Type 2 fits B and the id fits C. Two fitting conditions are an error rather than a matter of
  // order, while a plain answer gives way to a condition without one.
  EXPECT_EQ(ask(1, R"("type":"2","id":"5",)")["code"], 500);
  expectWarning("C/answers.lua:1: B/answers.lua:1 answers this request too");
}

TEST_F(SampleClub, ANameThatTwoFeaturesUseIsReportedWithBothLines) {
  write("A", "function start.kits() return {} end");
  write("B", "\nfunction start.kits() return {} end answer[1] = {}");
  // Made without startServer(), which expects that there are no faults.
  server_ = std::make_unique<sample::Answers>(world_, "", world_ + "clubs");
  const std::string fault = "B/answers.lua:2: start kits is in A/answers.lua:1 too";
  EXPECT_EQ(server_->faults(), std::vector{fault});
  expectWarning(fault);
}

TEST_F(SampleClub, AResetRemovesTheResponsesThatATestHasAdded) {
  write("A", R"(answer[1] = {by = "A"} extend(1, function(data) data.more = 1 end))");
  startServer();
  // The second round finds what a reset leaves behind: an extension that stayed would make "more"
  // 3.
  for (int round = 0; round < 2; ++round) {
    // Extensions run in the order they were added: A sets 1, then this one makes it 2. The empty
    // condition fits this request and so goes before A's plain answer. An extension alone is
    // enough for has("3").
    server_->run(R"(extend(1, function(data) data.more = data.more + 1 end) when(1, {}, {by = "test"})
                    answer[2] = {} extend(3, function() end))");
    EXPECT_EQ(compactJson(ask(1)["data"]), R"({"by":"test","more":2})");
    EXPECT_TRUE(server_->has("2") && server_->has("3"));
    server_->reset();
    EXPECT_EQ(compactJson(ask(1)["data"]), R"({"by":"A","more":1})");
    EXPECT_FALSE(server_->has("2") || server_->has("3"));
  }
}

TEST_F(SampleClub, AClubIsSavedAndGetsThePartsOfNewFeatures) {
  write("A", R"(function start.notes() return {} end
                answer[1] = function(asked, club) club.notes[#club.notes + 1] = asked.text return club.notes end)");
  startServer();
  // Quotes, a line break, "]]" and a character outside ASCII could each break a text that is saved
  // as Lua source.
  ask(1, R"("text":"a \"b\"\n]]云",)");
  ask(1, R"("text":"other",)", 14);
  // first needs second, which is defined after it and is new to the club as well, so the order of
  // the definitions must not matter.
  write("B", "function start.first(club) return club.second + #club.notes end function start.second() return 5 end");
  startServer();
  // "007" has to stay a text and not become 7.
  EXPECT_EQ(ask(1, R"("text":"007",)")["data"], parseJson(R"(["a \"b\"\n]]云","007"])"));
  // 5 from second and 1 for the one note that was saved. The part was therefore made before the
  // request above added the second note, or it would be 7.
  EXPECT_EQ(server_->run("club.first"), 6);

  write("B", "function start.first() return {kept = 1, gone = 2} end function start.second() return 5 end");
  server_->run("club.first = nil");
  startServer();
  // One member is changed and one deleted. After the next start the change must be kept and the
  // deleted member must not return, while "more", which the script didn't have before, is added.
  server_->run("club.first.kept, club.first.gone = 7, nil");
  write("B", "function start.first() return {kept = 1, gone = 2, more = {3}} end function start.second() return 5 end");
  startServer();
  EXPECT_EQ(compactJson(server_->run("club.first")), R"({"kept":7,"more":[3]})");

  const std::string file = world_ + "clubs/1.club";
  const std::string whole = files::readPath(file).value(), notes = R"(["notes"]=)";
  ASSERT_NE(whole.find(notes), std::string::npos);
  // Three kinds of damage: a file cut off in the middle, one that is valid Lua but has a number
  // where the notes belong, and one that would run forever if nothing stopped it. The cut only
  // damages a file longer than 500 bytes.
  for (const std::string& damaged : {whole.substr(0, 500), replaceAll(whole, notes, notes + "7,[\"old\"]="),
                                     std::string("(function() while true do end end)()")}) {
    files::writePath(file, damaged);
    forget();
    startServer();
    // The club begins anew, so its only note is the one just sent. It is the number 7, as a plain
    // number doesn't stay a text.
    EXPECT_EQ(ask(1, R"("text":"7",)")["data"], parseJson("[7]"));
    EXPECT_TRUE(logged("1.club is damaged"));
    // The unreadable file is kept under another name, and each round replaces the one before.
    EXPECT_EQ(files::readPath(file + ".unread"), damaged);
  }
  // The other club has its own file and is not affected. Without a text the command assigns nil,
  // which adds no note.
  EXPECT_EQ(ask(1, "", 14)["data"], parseJson(R"(["other"])"));
}

TEST_F(GameTest, TheListsOfEveryAccountAgreeWithItsLogin) {
  const std::pair<Account, int> levels[] = {{Account::Newcomer, 1}, {Account::Manager, 46}, {Account::Veteran, 120}};
  for (const auto& [account, level] : levels) {
    // A gained piece and a removed card make the lists differ from those the account begins with.
    // If a piece still named the removed card as its wearer, the check of playerId below would
    // find it.
    playAs(account,
           "club.step, club.legendStep = 100, 100 gain{{type = EQUIPMENT, id = 3115}} removeCard(next(club.cards))");
    EXPECT_EQ(user().teamInfo.getLevel(), level);
    const Json::Value cards = net().answers().ask("1025")["data"]["list"],
                      pieces = net().answers().ask("1030")["data"]["eqList"];
    EXPECT_EQ(static_cast<int>(cards.size()), user().playerDic.count());
    EXPECT_EQ(static_cast<int>(pieces.size()), user().equipmentDic.count());
    for (const Json::Value& card : cards) EXPECT_TRUE(card["i"].isString() && user().playerDic.has(number(card, "i")));
    // A piece that nobody wears has the playerId "0".
    for (const Json::Value& piece : pieces)
      EXPECT_TRUE(piece["playerId"] == "0" || user().playerDic.has(number(piece, "playerId")));
  }
}

TEST_F(GameTest, OnMondayEventsPayTheirRankingsAndBeginAnew) {
  setTime("2026-03-08 20:00:00");
  playAs(Account::Veteran, "did('paid', 90000)");
  EXPECT_EQ(onServer("ask(1342, {activityId = 5219}).myRank"), 1);
  const int diamonds = onServer("club.diamond").asInt();
  setTime("2026-03-09 10:00:00");
  // Reading the club is the first thing that happens on Monday, so the rankings must be paid
  // before the expression is evaluated.
  EXPECT_EQ(onServer("find(club.mailGoods[1342], {id = 701}).num"), 30) << "a mail brings the prize";
  EXPECT_GT(onServer("club.diamond").asInt(), diamonds) << "the month card pays each day";
  EXPECT_EQ(onServer("ask(1342, {activityId = 5219}).myRank"), 0);
  EXPECT_EQ(onServer("ask(2022).userScore"), 0);
  EXPECT_EQ(onServer("ask(2325, {activityId = 5814}).sumCount"), 0);
}

TEST_F(GameTest, NoClubHasANegativeNumberOfPoints) {
  playAs(Account::Newcomer);
  // The places are far down the lists, where scores that fall from place to place would first drop
  // below zero.
  for (const char* points : {"ask(1353).rankList[50].peakNum", "ask(1353).peakList[50].peakNum",
                             "ask(1862, {type = 0}).rankList[100].score", "ask(1250).remainAtt"})
    EXPECT_GE(onServer(points).asInt(), 0) << points;
}

TEST_F(GameTest, AStrongerClubWinsMoreOfFourMatches) {
  const struct {
    double power;  // that of the club, compared with its opponent's
    std::string won, decided;
  } cases[] = {{1.17, "++++", "++++"}, {1.14, "+++=", "+++-"}, {1.06, "+++=", "+++-"}, {1.04, "++=-", "++--"},
               {0.96, "++=-", "++--"}, {0.94, "+=--", "+---"}, {0.88, "+=--", "+---"}, {0.86, "=---", "----"},
               {0.80, "=---", "----"}, {0.78, "----", "----"}};
  // The rival gets the club's own power, and the club a bonus in percent, so only the bonus
  // decides: 1.17 gives 17 and 0.78 gives -22. Four matches show the whole share of wins, and
  // their order counts, since the strings are compared. With decided() a draw becomes a defeat:
  // "++=-" turns into "++--". The script is a format, so a further percent sign in it must be
  // doubled.
  for (const auto& one : cases) {
    const Json::Value played = onServer(formatted(R"((function()
      local function four(scores)
        local results = ""
        for _ = 1, 4 do
          local log = match(eleven(club, %f), merge(eleven(rival(1)), {power = powers().power}), scores).matchLog
          results = results .. (log.atkScore > log.defScore and "+" or log.atkScore < log.defScore and "-" or "=")
        end
        return results
      end
      return {four(), four(decided())}
    end)())",
                                                  100 * (one.power - 1)));
    EXPECT_EQ(played[0], one.won) << one.power;
    EXPECT_EQ(played[1], one.decided) << one.power;
  }
}

TEST_F(GameTest, OnMondayTheBestRivalIsAsStrongAsAClubThatHasTrained) {
  const auto lead = [this] { return onServer("powers().power / rival(1).power").asDouble(); };
  setTime("2026-03-08 20:00:00");
  // Training in the middle of the week puts the club ahead, as the rival keeps its strength until
  // Monday.
  playAs(Account::Newcomer, "for _, card in pairs(club.cards) do card.level = 100 end");
  EXPECT_GT(lead(), 1.3);
  setTime("2026-03-09 10:00:00");
  EXPECT_NEAR(lead(), 1, 0.01);
}

// In these lists a player has one star for every ten levels begun: level 10 has 1 star, 17 has 2
// and 57 has 6. Both lists of a case must therefore be changed together. Manager and Veteran meet
// the same rivals.
TEST_F(GameTest, TheRivalsPlayersHaveMoreStarsTheStrongerTheRivalsAre) {
  const struct {
    Account account;
    const char *prepare, *stars, *levels;
  } cases[] = {
      {Account::Newcomer, "", "[1,1,1,1,1,1,2,1,2,2,1]", "[9,10,7,8,9,10,17,8,19,20,7]"},
      {Account::Newcomer, "club.rivalStrength = 0.5", "[3,2,3,2,3,3,4,3,4,4,3]", "[29,20,27,18,29,30,37,28,39,40,27]"},
      {Account::Manager, "", "[4,3,4,3,4,4,6,4,5,5,4]", "[39,30,37,28,39,40,57,38,49,50,37]"},
      {Account::Veteran, "", "[4,3,4,3,4,4,6,4,5,5,4]", "[39,30,37,28,39,40,57,38,49,50,37]"}};
  for (const auto& [account, prepare, stars, levels] : cases) {
    playAs(account, prepare);
    const auto ofPlayers = [this](const std::string& member) {
      return compactJson(onServer("list(eleven(rival(1)).players, function(player) return player." + member + " end)"));
    };
    EXPECT_EQ(ofPlayers("star"), stars);
    EXPECT_EQ(ofPlayers("level"), levels);
  }
}

TEST_F(GameTest, MatchesThatNeedAWinnerNeverEndInADraw) {
  // Their opponents are about as strong as the club, so that one match in four would be a draw.
  playAs(Account::Manager, R"(
    club.haomen.status, club.ladder.count, club.nationCup.count, club.bestWorldCup.count = 1, 4, 4, 4
    club.haomen.results = list(range(1, 8), function(n)
      return {status = 1, goals = 2, conceded = 1, rival = rival(n).uid}
    end)
    club.ladder.regular = {2380})");
  for (const char* log : {"ask(1154).matchLog", "ask(1383).matchLog", "ask(1530).matchLog", "ask(1643).matchLog",
                          "ask(1894).luaMatchvo.matchlog", "ask(2071).luaMatchvo.matchlog"}) {
    // Four in a row, so that the one that would be a draw is among them.
    for (int match = 0; match < 4; ++match) {
      const Json::Value played = onServer(log);
      EXPECT_NE(played["atkScore"], played["defScore"]) << log;
    }
  }
}

TEST_F(GameTest, ALadderMatchIsAgainstAStrongerClubTheHigherTheScore) {
  constexpr auto kPower = "rival(ask(1642).defUid).power";
  onServer("club.ladder.regular = {1300}");
  const int low = onServer(kPower).asInt();
  onServer("club.ladder.regular = {1300, 1345, 1390}");
  EXPECT_GT(onServer(kPower).asInt(), low);
}

// The commentary shows each line on the side that its round belongs to.
TEST_F(GameTest, EachLineOfAMatchIsAboutAPlayerOfItsRoundsSide) {
  // A round begins with its side, 1 for home, and its other entries are lines whose third field is
  // h or a. A line without such a field gives nil and is reported too. The wrong lines are
  // collected, so a failure prints them all.
  EXPECT_EQ(onServer(R"((function()
    local wrong = ""
    for score, story in sorted(require "club/stories") do
      for _, round in ipairs(story.rounds) do
        for n = 2, #round do
          if round[n]:match('^%d+,%d+,([ha])') ~= (round[1] == 1 and "h" or "a") then
            wrong = wrong .. score .. ": " .. round[n] .. "\n"
          end
        end
      end
    end
    return wrong
  end)())"),
            "");
}

TEST_F(GameTest, TheGroundsOfANewClubGetNoRedDot) {
  for (const auto& [account, hasDot] : {std::pair{Account::Newcomer, false}, {Account::Manager, true}}) {
    playAs(account);
    const Json::Value tips = onServer("ask(1520)");
    // The dot depends on the shortest wait of all, and appears below 24 * 60 * 60 = 86400 seconds.
    // With jsoncpp a missing member reads as 0, which counts as no wait.
    int soonest = std::min(tips["coinTime"].asInt(), tips["filedTime"].asInt());
    for (const Json::Value& seconds : tips["coachList"]) soonest = std::min(soonest, seconds.asInt());
    EXPECT_EQ(soonest < 24 * 60 * 60, hasDot);
  }
}

TEST_F(GameTest, AMatchNamesTheOtherClubNotItsManager) {
  const std::string club = onServer("rival(1).teamName").asString();
  EXPECT_EQ(onServer("ask(1164, {matchId = 4601}).atkNickName"), club);
  // Command 1642 names the opponent and 1643 plays the match, so the name must be the same in
  // both.
  const Json::Value opponent = onServer("ask(1642).defName");
  EXPECT_EQ(onServer("ask(1643).defNickName"), opponent);
}

TEST_F(GameTest, TheGrowthGuideLeadsToEquipmentAsSoonAsItOpens) {
  constexpr int kClosed = 1, kOpen = 2;
  // Read from the table, so the test still checks the level just below and the opening level
  // itself when the table changes.
  const int level = onServer("row('common_open_level', {type = 16}).level").asInt();
  for (const auto& [reached, status] : {std::pair{level - 1, kClosed}, {level, kOpen}}) {
    playAs(Account::Newcomer, formatted("club.level = %d", reached));
    EXPECT_EQ(onServer("find(ask(1463).taskList, {jump = 13}).taskStatus"), status) << reached;
  }
}

TEST_F(GameTest, AClubSavedByAnEarlierVersionCanStartANewWeekAndMonth) {
  // Clubs that were saved by earlier versions lack these values.
  playAs(Account::Newcomer, "club.funds.bought, club.guide, club.guideTaken = {1}, {3, 4, 2, 2, 2, 2, 1}, nil");
  EXPECT_EQ(onServer("ask(1463).taskList[2].taskStatus"), 4);
  EXPECT_EQ(onServer("ask(1463).taskList[4].taskStatus"), 2);
  // The first day is a Monday, the second the first of a month in the middle of a week.
  for (const char* day : {"2026-03-09", "2026-04-01"}) {
    setTime(formatted("%s 10:00:00", day));
    EXPECT_EQ(net().answers().ask("1001")["code"], 200) << day;
  }
}

TEST_F(GameTest, ASeasonThatFailsDoesNotHoldBackThePrizesOfOthers) {
  // The empty entry in the fitness part makes one season fail, and the warning below proves that
  // it did. The mails are emptied so that only Monday's prizes are counted.
  playAs(Account::Manager, "club.mails, club.fitness = {}, {{}}");
  setTime("2026-03-09 10:00:00");
  EXPECT_EQ(onServer("#list(club.mails, function(id) return id == 1033 or id == 2298 end)"), 2);
  expectWarning("the season of 2293 fails for this club: ");
}

TEST_F(GameTest, TheDailyResetWorksForEveryClubForTwoWeeks) {
  for (const Account account : {Account::Newcomer, Account::Manager, Account::Veteran}) {
    // Set before playAs(), because the previous account ended in May and this club has to begin in
    // March. The days that follow include two Mondays, the 9th and the 16th.
    setTime("2026-03-04 10:00:00");
    playAs(account, "club.lottery.stakes = {[1012] = 10, [1022] = 5} club.funds.bought, club.funds.cost = {1}, {500}");
    for (int day = 5; day <= 17; ++day) {
      setTime(formatted("2026-03-%02d 10:00:00", day));
      EXPECT_EQ(onServer("ask(1192, {activityId = 5213}).awardList[1].awardStatus"), 1) << day;
    }
    EXPECT_EQ(onServer("ask(1055, {type = 1}).lastLog.sumCount"), 0);
    EXPECT_GE(onServer("ask(1055, {type = 1}).sumLog.sumCount").asInt(), 2);
    setTime("2026-05-26 10:00:00");
    EXPECT_EQ(net().answers().ask("1001")["code"], 200) << "after ten weeks away";
  }
}

TEST_F(GameTest, ANewcomerCanWinAllStarsOfTheFirstChapterWithAnyClub) {
  for (int club = 1; club <= 12; ++club) {
    // Each club starts from a fresh server, without the stars and cards of the one before.
    net().answers().reset();
    playAs(Account::Newcomer, formatted("ask(1003, {clubId = %d})", club));
    EXPECT_EQ(onServer("club.teamName"), onServer("row('common_team_club', {id = club.club}).name"));
    EXPECT_GE(onServer("playerRow(ask(1036, {type = 2, recruitType = 0}).list[1]).star").asInt(), 5) << club;
    // These are the columns of the club's row that name its core players. The outer parentheses
    // keep only the first result of find().
    for (const std::string core : {"player_id", "one", "three", "five", "six"})
      EXPECT_TRUE(onServer("(find(club.cards, {playerId = row('common_team_club', {id = club.club})." + core + "}))"))
          << core << " is missing, with whom club " << club << " is presented";
    // Plays each of the eight places until it has three stars, which makes the 24 below. The match
    // id is read again for every try, and the energy is refilled so that the tries can't run out.
    onServer(R"(for place = 1, 8 do
      repeat
        local id = ask(1072, {categoryId = 501}).matchList[place].matchId
        club.tili = 100
      until ask(1073, {matchId = id}).matchLog.star == 3
    end)");
    const Json::Value chapter = onServer("ask(1072, {categoryId = 501})");
    EXPECT_EQ(chapter["star"], 24);
    EXPECT_EQ(chapter["eliteStatus"], 1);
    EXPECT_EQ(onServer("ask(1076, {categoryId = 501, type = 1}).diamond"), onServer("club.diamond"));
    EXPECT_GT(onServer("#list(club.equipment)").asInt(), 0) << "for the lesson on equipment";
  }
}

}  // namespace

TEST_F(GameTest, TheTaskCountersOfANewClubAreZero) {
  playAs(Account::Newcomer, "club.step, club.legendStep = 100, 100");
  for (const char* done : {"ask(1128, {}).score", "ask(1128, {}).fixedTaskList[2].count", "ask(1044, {}).day",
                           "ask(1601, {}).propNum", "ask(1463, {}).taskList[3].num"})
    EXPECT_EQ(onServer(done), 0) << done;
  // A single star in the career is enough for the third task of the guide to count one win.
  onServer("club.career.stars[40001] = 1");
  EXPECT_EQ(onServer("ask(1463, {}).taskList[3].num"), 1) << "the guide counts the wins";
  EXPECT_EQ(onServer("ask(1463, {}).taskList[1].taskStatus"), 2) << "not reached yet";
  EXPECT_EQ(onServer("ask(1037, {}).midGuideStatus"), 1);
  // The status goes from 1 to 2 when the level makes an award available, and back to 1 once
  // command 1464 has collected it.
  onServer("club.level = 3");
  EXPECT_EQ(onServer("ask(1037, {}).midGuideStatus"), 2) << "an award waits";
  onServer("ask(1464, {id = 1})");
  EXPECT_EQ(onServer("ask(1037, {}).midGuideStatus"), 1);
}
