/*
 * Keeps one list of all ways to start a match and builds the server responses that they need.
 * Launches objects fill the list while static objects are constructed, before a test runs. A test
 * then names a row: its short template is expanded to full JSON, set as the answer to the row's
 * command, and only then is the match started. The remaining helpers move the started match on by
 * stepping time and tapping.
 */
#include "tests/Scenes/Matches/Show/launches.h"

#include <algorithm>

#include "engine/base/files.h"
#include "host/desktop/places.h"

namespace {

// The vector is a local static because Launches objects of other source files use it during static
// initialization, whose order between files is not fixed. The first caller constructs it.
std::vector<Launch>& allLaunches() {
  static std::vector<Launch> all;
  return all;
}

// Player ids are 1003, then two digits each for club and place: club 1, place 10 gives 10030110,
// the scorer of two goals in kLog.
std::string playersOfClub(int club) {
  std::string players;
  for (int place = 1; place <= 11; ++place)
    players += formatted(R"(%s{"playerId":1003%02d%02d,"level":22,"star":4,"position":%d})", place > 1 ? "," : "", club,
                         place, place);
  return "[" + players + "]";
}

constexpr const char* kLog = R"({"atkScore":2,"defScore":1,"star":2,"atkIcon":20101,"defIcon":20508,
  "atkName":"home team","defName":"away team","atkUid":"1-7","defUid":"1-8","list":[
  {"id":1,"type":1,"list":["750,3001,10030109,10030109,10030206","790,9823,10030110,10030109,10030110"]},
  {"id":2,"type":1,"list":["1805,7001,10030107,10030107,8023","2045,9804,10030110,10030110"]},
  {"id":3,"type":2,"list":["3300,6002,10030207,10030207","3345,9806,10030207,10030207"]}]})";
constexpr const char* kStatistics = R"({"atkKongQiu":56,"defKongQiu":44,"atkSheMen":8,"defSheMen":6,"goalList":[
  {"type":1,"time":790,"playerId":10030110},{"type":1,"time":2045,"playerId":10030110},
  {"type":2,"time":3345,"playerId":10030207}]})";

// The order of the words matters, as each is replaced in one pass: $playback and $played bring in
// $log, and $eleven brings in $away, so they must come before those. A word inserted after its
// turn would stay in the text.
Json::Value writtenOut(std::string json) {
  const std::pair<std::string, std::string> words[] = {
      {"$playback", R"("matchLog":$log,"statistics":$statistics)"},
      {"$played", R"("luaMatchvo":{"matchlog":$log})"},
      {"$eleven", R"({"formatId":12,"playerList":$away})"},
      {"$totals", R"({"level":3,"experience":"5000000001","coin":"5000000002","tili":44})"},
      {"$home", playersOfClub(1)},
      {"$away", playersOfClub(2)},
      {"$log", kLog},
      {"$statistics", kStatistics}};
  for (const auto& [word, meaning] : words)
    for (size_t place; (place = json.find(word)) != std::string::npos;) json.replace(place, word.size(), meaning);
  const Json::Value parsed = parseJson(json);
  EXPECT_TRUE(parsed.isObject()) << json;
  return parsed;
}

}  // namespace

Launches::Launches(std::initializer_list<Launch> more) {
  std::vector<Launch>& all = allLaunches();
  all.insert(all.end(), more);
  // Sorts again after each group, since groups arrive in no fixed order. The string_view makes it
  // compare the texts and not the pointers.
  std::ranges::sort(all, {}, [](const Launch& launch) { return std::string_view(launch.name); });
}

const std::vector<Launch>& launches() { return allLaunches(); }

// Members are replaced whole, not merged: {"matchLog":{"star":1}} leaves a log with nothing but
// the star.
std::string matchAnswer(const std::string& data, const std::string& more) {
  Json::Value answer = parseJson(R"({"code":200,"msg":""})");
  Json::Value& all = answer["data"] = writtenOut(data);
  const Json::Value others = writtenOut(more);
  for (const std::string& name : others.getMemberNames())
    if (others[name].isNull())
      all.removeMember(name);
    else
      all[name] = others[name];
  return compactJson(answer);
}

const Launch& Launcher::launch(const std::string& name) {
  const auto found = std::ranges::find(launches(), name, &Launch::name);
  // An unknown name fails the test but still returns a row, so the list must not be empty.
  if (found != launches().end()) return *found;
  ADD_FAILURE() << name;
  return launches().front();
}

void Launcher::play(const std::string& name, const std::string& more) {
  const Launch& kind = launch(name);
  // The answer must be in place before start() sends the request.
  answer(kind.command, kind.native ? kind.native : kind.scripted, more);
  EXPECT_TRUE(start(kind));
  step(0.2f);
}

void Launcher::toCommentary() {
  // Waits up to 20 seconds and taps the middle of the screen after each half second to hurry the
  // introductions along. The second check keeps a tap from reaching the commentary.
  for (int i = 0; i < 40 && !has("home score"); ++i) {
    step(0.5f);
    if (!has("home score")) tapAt({320, 200});
  }
  ASSERT_TRUE(has("home score"));
  step(2.5f);
}

void Launcher::toResult() {
  toCommentary();
  tap("tiaoguo000");
  step(1);
}

void Launcher::useScript(const std::string& text) {
  const std::string folder = files::writableDirectory() + "Script/",
                    sample = places::sources() + "/sample/content/Matches/Show/Script/";
  files::makeFolder(folder);
  for (const char* name : {"main.lua", "pitch.lua"})
    files::writePath(folder + name, files::readPath(sample + name).value_or(""));
  // Overwrites only main.lua, so pitch.lua stays that of the sample.
  if (!text.empty()) files::writePath(folder + "main.lua", text);
  files::forgetFound();
}
