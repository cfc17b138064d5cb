/*
 * Holds a table that pairs each way to start a match with the command and parameters expected on
 * the wire, and the helpers with which a test plays such a match through. A test looks up a row by
 * name, prepares the server's answer with anyMatch, calls the row's starter and then goes on to
 * the commentary or the result. The walk depends on that answer, so the tests set it before they
 * start. useScript stands apart from this path: it changes which scripts the show finds.
 */
#include "tests/Scenes/Show/launches.h"

#include <algorithm>

#include "engine/base/files.h"
#include "engine/base/json.h"
#include "host/desktop/places.h"

namespace {

using M = MatchCommon;

// The lambda captures nothing, so that it converts to the plain function pointer in Launch. The
// casts to void keep rows that leave out the layer or the callback free of warnings, and the comma
// operator still returns what the match call returns. Commas inside the call's own parentheses do
// not split the macro's argument.
#define WITH(expression) [](M& m, Node* l, Call<> d) { return (void)l, (void)d, m.expression; }
// The arguments of each starter come back in the parameters as strings, with the keys in
// alphabetical order: business is started with 1 and 2 and has to send type "1" and gridId "2".
// Neither type nor command identifies a row, as summit and clan share command 1751 and several
// rows have type 7. The name is the key.
const Launch kLaunches[] = {
    {"stage", WITH(startPveMatch("a", 7)), 1, 1014, R"({"matchId":"7"})"},
    {"stage sweep", WITH(startPveMatchSaodang(l, "a", 7)), 1, 1049, R"({"matchId":"7"})"},
    {"world rank", WITH(startPvpMatch("a", 3, "1-2")), 2, 1028, R"({"oppUid":"1-2"})"},
    {"career", WITH(startPlayerPveMatch(l, "a", 7, d)), 3, 1073, R"({"matchId":"7"})", "career"},
    {"career sweep", WITH(startPlayerPveMatchSaodang(l, "a", 7, d)), 3, 1075, R"({"matchId":"7"})"},
    {"career sweeps", WITH(startPlayerCareerMatchSaodang(l, "a", 7, 5, d)), 3, 1683, R"({"count":"5","matchId":"7"})"},
    {"legend", WITH(startLegendPveMatch(l, "a", 7, d)), 4, 1090, R"({"matchId":"7"})", "legend"},
    {"legend sweep", WITH(startLegendPveMatchSaodang(l, "a", 7, d)), 4, 1091, R"({"matchId":"7"})"},
    {"classic", WITH(startWorldCupReviewMatch(l, d)), 5, 1842, "{}", "wcclassreview"},
    {"top match", WITH(startWorldCupTopPvpMatch(l, d)), 5, 1870, "{}", "wctopmatch"},
    {"nation", WITH(startNationPvpMatch(l, d)), 5, 1894, "{}", "nationmatch"},
    {"elite club", WITH(startHaomenPveMatch(l, "a", 7, d)), 6, 1096, R"({"matchId":"7"})"},
    {"league", WITH(startLeaguePvpMatch(l, 7, d, true)), 7, 1104, R"({"matchId":"7"})", "league"},
    {"mail", WITH(startEmailPvpMatch(l, 7, d)), 7, 1164, R"({"matchId":"7"})", "emailviewmatch"},
    {"euro friend", WITH(startCSEUFriendPvpMatch(l, 7, d)), 7, 1411, "{}"},
    {"euro final", WITH(startCSEUFinalPvpMatch(l, 7, d)), 7, 1410, R"({"matchId":"7"})"},
    {"stars", WITH(startStarsPvpMatch(l, 7, d)), 7, 1548, R"({"matchId":"7"})"},
    {"summit", WITH(startSummitPvpMatch(l, 7, d, false)), 7, 1751, R"({"matchId":"7"})", "league"},
    {"first", WITH(startFirstMatch(l, d)), 8, 1108, "{}"},
    {"friend", WITH(startFriendMatch(l, "a", "1-2", d)), 9, 1121, R"({"friendUid":"1-2"})", "friendmatch"},
    {"new elite club", WITH(startNewHaomenPveMatch(l, "a", 7, d)), 10, 1154, R"({"matchId":"7"})", "haomen"},
    {"business", WITH(startBusinessMatch(l, "a", 1, 2, d)), 11, 1244, R"({"gridId":"2","type":"1"})", "bussiness"},
    {"euro cup", WITH(startEuroCupMatch(l, 4, d)), 12, 1258, R"({"param":"4"})", "eurocup2012"},
    {"smackdown", WITH(startSmackdownMatch(l, "a", 4, d)), 13, 1296, R"({"type":"4"})"},
    {"stadium", WITH(startStadiumContentionMatch(l, "a", 4, d)), 14, 1669, R"({"positionId":"4"})",
     "stadiumcontention"},
    {"championship", WITH(startKuafuPvpMatch(l, 7, d)), 15, 1337, R"({"matchId":"7"})", "kuafu"},
    {"peak", WITH(startPeakMatch(l, "a", d)), 16, 1359, "{}", "peak"},
    {"glory", WITH(startGloryRoadMatch(l, "a", 7, d)), 17, 1694, R"({"matchId":"7"})", "glory"},
    {"euro ladder", WITH(startCSEULadderPvpMatch(l, 7, d)), 18, 1383, "{}", "cseuroladder"},
    {"euro history", WITH(startCSEUHistoryMatch(l, 7, d)), 19, 1373, R"({"matchId":"7"})"},
    {"stars prepare", WITH(startStarsPrepareMatch(l, 7, d)), 20, 1530, "{}"},
    {"legend review", WITH(startLegnedReviewMatch(l, 4, d)), 21, 1539, R"({"driveId":"4"})"},
    {"story", WITH(startLegnedStoryMatch(l, 1, 2, d)), 22, 1577, R"({"categoryId":"1","matchNumber":"2"})",
     "legendstory"},
    {"ladder", WITH(startLadderMatch(l, d)), 23, 1643, "{}", "ladder"},
    {"clan", WITH(startClanPvpMatch(l, 7, d)), 24, 1751, R"({"matchId":"7"})", "clanpvp"},
    {"fierce", WITH(startFirecePvpMatch(l, d)), 25, 1773, "{}", "fiercepvp"},
    {"sponsor", WITH(startAdPPYXPvpMatch(l, 4, d)), 26, 1804, R"({"brandId":"4"})", "advertise"},
    {"sponsor rank", WITH(startAdLQZZPvpMatch(l, 4, 5, d)), 26, 1811, R"({"brandId":"4","matchRank":"5"})",
     "advertise"},
    {"champion", WITH(startCTIPveMatch(l, 1, 2, d)), 27, 2002, R"({"activityId":"2","championPlayerId":"1"})",
     "championcome"},
    {"green", WITH(startGreenPveMatch(l, 1, 2, d)), 27, 2172, R"({"bossId":"1","type":"2"})", "greenChallenge"},
    {"melee", WITH(startClanPMPvpMatch(l, "a", 1, 2, "3-4", 5, d)), 28, 2027,
     R"({"businessId":"1","curCorpsId":"5","curUid":"3-4","type":"2"})", "clanpmpvp"},
    {"best world cup", WITH(startBestWorldCupPvpMatch(l, d)), 29, 2071, "{}", "bestworldcuppvp"},
    {"tactical", WITH(startTacticalPveMatch(l, 1, 2, "3-4", d)), 29, 2184,
     R"({"buffId":"2","lookUid":"3-4","pointId":"1"})", "tacticalAdvance"},
    {"spirit", WITH(startFightSpiritMatch(l, 4, d)), 30, 2262, R"({"diffGrade":"4"})", "fightSpirit"},
    {"qualifying", WITH(startQualifyingMatch(l, 7, d)), 31, 2284, R"({"matchId":"7"})", "qualifying"},
};

}  // namespace

std::span<const Launch> launches() { return kLaunches; }

// The projection compares the std::string with each row's C string by content, not by address. The
// returned reference points into the static table and stays valid.
const Launch& Launcher::launch(const std::string& name) {
  const auto found = std::ranges::find(kLaunches, name, &Launch::name);
  if (found != std::end(kLaunches)) return *found;
  // An unknown name fails the test but does not stop it. As a reference has to be returned, the
  // first row stands in.
  ADD_FAILURE() << name;
  return kLaunches[0];
}

// Builds on the answer to 1108, the command of the row "first", and adapts it to the launch. What
// is in "more" is applied last and so wins over the values set here.
std::string anyMatch(const Launch& launch, const std::string& more) {
  Json::Value answer = TestNet::answers().ask("1108");
  // A reference into the answer, so the changes below land in the text that is returned.
  Json::Value& data = answer["data"];
  data["nickName"] = "rivals";
  // The opponents play with the formation and the players of the home team, which gives both sides
  // a full lineup.
  data["oppPlayerList"]["formatId"] = data["defFormation"];
  data["oppPlayerList"]["playerList"] = data["defPlayerList"];
  // Type 31, the qualifying match, gets status 3 where the others get 1. A test can still override
  // it through "more".
  data["matchStatus"] = launch.type == 31 ? 3 : 1;
  // Members are replaced whole, not merged: a matchLog with just a score drops the default log's
  // other fields. A null removes the member, which lets a test leave a field out of the answer.
  const Json::Value others = parseJson(more);
  for (const std::string& name : others.getMemberNames())
    if (others[name].isNull())
      data.removeMember(name);
    else
      data[name] = others[name];
  return compactJson(answer);
}

void Launcher::toCommentary() {
  // Waits at most 40 rounds of half a second, 20 seconds of game time, so a scene that hangs ends
  // in a failure and not in an endless loop.
  for (int i = 0; i < 40 && !has("home score"); ++i) {
    step(0.5f);
    // The step may just have brought up the commentary, so this asks again before tapping and does
    // not tap into the commentary itself.
    if (!has("home score")) tapAt({320, 200});
  }
  ASSERT_TRUE(has("home score"));
  step(2.5f);
}

// Runs the whole way from the start of the match, so a test calls either this or toCommentary
// followed by its own tap on the skip button.
void Launcher::toResult() {
  toCommentary();
  tap("tiaoguo000");
  step(1);
}

void Launcher::useScript(const std::string& text) {
  const std::string folder = files::writableDirectory() + "Script/",
                    sample = places::sources() + "/sample/content/Show/Script/";
  files::makeFolder(folder);
  // Both files are written on each call, so a main.lua left by an earlier call does not survive. A
  // sample that cannot be read becomes an empty file.
  for (const char* name : {"main.lua", "pitch.lua"})
    files::writePath(folder + name, files::readPath(sample + name).value_or(""));
  // Has to follow the copying, which would otherwise overwrite the given text. The sample's
  // pitch.lua stays beside it.
  if (!text.empty()) files::writePath(folder + "main.lua", text);
  files::addSearchPath(folder);
  // Comes after the folder is filled and added, so that the next lookup starts afresh with the new
  // folder among the search paths.
  files::forgetFound();
}
