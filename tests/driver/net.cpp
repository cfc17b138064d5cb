#include "tests/driver/net.h"

#include <gtest/gtest.h>

#include <limits>
#include <set>

#include "Base/Keys.h"
#include "Model/Home/Email/EmailModel.h"
#include "Net/HttpManager.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/net/connections.h"
#include "host/desktop/places.h"
#include "sample/maker/maker.h"
#include "sample/server/envelope.h"

namespace {

// Sets every second member or row to null, at any depth.
void makeHoles(Json::Value& value, bool& now) {
  if (!value.isArray() && !value.isObject()) return;
  for (Json::Value& part : value)
    if (now = !now; now)
      part = Json::Value();
    else
      makeHoles(part, now);
}

enum Harm { Removed, OtherType, MinusOne, Zero, EmptyList, LongList, Huge, OddText, Harms };

// Collects the value and its members at any depth; of a list only the first row.
void collect(Json::Value& value, std::vector<Json::Value*>& members) {
  members.push_back(&value);
  if (value.isArray() && !value.empty()) collect(value[0], members);
  if (value.isObject())
    for (Json::Value& part : value) collect(part, members);
}

Json::Value harmed(const Json::Value& value, size_t harm) {
  constexpr int kLong = 150;
  Json::Value rows(Json::arrayValue);
  switch (harm) {
    case Removed:
      return {};
    case OtherType:
      return value.isString() ? Json::Value(Json::objectValue) : Json::Value("x");
    case MinusOne:
      return -1;
    case Zero:
      return 0;
    case Huge:
      return std::numeric_limits<int>::max();
    case OddText:  // as if a list of pairs, a pattern or a date had gone wrong
      return ",;|-1_2147483647:%s#%n/x,,";
    case LongList:
      for (int i = 0; i < kLong; ++i)
        rows.append(value.isArray() ? value.get(i % std::max(value.size(), 1u), 1) : value);
  }
  return rows;
}

// Damages one member of the data. "choice" selects the member and the damage. Returns the number of possible choices.
size_t spoilOne(Json::Value& data, size_t choice) {
  std::vector<Json::Value*> members;
  collect(data, members);
  Json::Value& victim = *members[choice / Harms % members.size()];
  victim = harmed(victim, choice % Harms);
  return members.size() * Harms;
}

// Removes only members with the amount of the balance, since prices and gains have the same names.
void removeBalances(Json::Value& value, const Json::Value& club) {
  if (!value.isArray() && !value.isObject()) return;
  for (Json::Value& part : value) removeBalances(part, club);
  if (!value.isObject()) return;
  static const std::pair<const char*, const char*> kNames[] = {
      {"coin", "coin"},          {"coinNum", "coin"},        {"newCoin", "coin"}, {"diamond", "diamond"},
      {"newDiamond", "diamond"}, {"userDiamond", "diamond"}, {"tili", "tili"},    {"huoli", "tili"},
      {"jingli", "jingli"},      {"score", "score"}};
  for (const auto& [name, held] : kNames)
    if (value.isMember(name) && number(value, name) == number(club, held)) value.removeMember(name);
}

// Replaces the names of the sample's clubs and managers everywhere, and those of the clans.
void rename(Json::Value& value, const std::set<std::string>& known, const std::string& name) {
  if (value.isString() && known.contains(value.asString())) value = name;
  if (!value.isArray() && !value.isObject()) return;
  const Json::Value country = member(value, "countryName");  // some countries have the same name as a club
  for (Json::Value& part : value) rename(part, known, name);
  if (!value.isObject()) return;
  if (!country.isNull()) value["countryName"] = country;
  for (const char* clan : {"corpsName", "coprsName", "occupyCorpsName", "homeCorpsName", "visitingCorpsName"})
    if (!text(value, clan).empty()) value[clan] = name;
}

const std::set<std::string>& knownNames() {
  static std::set<std::string> known;
  if (!known.empty()) return known;
  const Json::Value names = TestNet::answers().run(R"((function()
    local names = {"星河竞技", "星河先锋", "星河王朝", club.nickName}
    for n = 1, 200 do
      names[#names + 1], names[#names + 2] = rival(n).teamName, rival(n).nickName
    end
    return names
  end)())");
  for (const Json::Value& name : names) known.insert(name.asString());
  return known;
}

// The login (1001) can be for another club than the request before it. With the other questions, the server also
// updates the club: it adds the income since the last one, for example, or the prize of a draw that has ended.
constexpr std::string_view kUpdateTheClub[] = {"1001", "1037", "1495", "1791", "1875", "1949", "1980"};
// These are orders. But some sample screens send them as they open, without a tap.
constexpr std::string_view kSentBySampleScreens[] = {"1604", "2057"};

// Returns a text that differs after each change of the club's money, goods, cards or equipment. The server replaces a
// part of the club when it changes, so the addresses of the parts are enough.
std::string goodsOnServer() {
  return text(TestNet::answers().run(R"((function()
    local stored = require("club/clubs").on(club.server)
    return ("%s %s %s %s %s %s"):format(stored.coin, stored.diamond, stored.bag, stored.stock, stored.cards, stored.equipment)
  end)())"));
}

}  // namespace

const std::string& TestNet::world() {
  static const std::string folder = [] {
    const std::string made = places::build() + "/world";
    for (const std::string& fault : sample::makeWorld(places::sources() + "/sample", made)) ADD_FAILURE() << fault;
    return made;
  }();
  return folder;
}

sample::Answers& TestNet::answers() {
  static sample::Answers answers(world(), "http://127.0.0.1/");
  return answers;
}

TestNet::TestNet() {
  answers().reset();
  use(this);
}
TestNet::~TestNet() { use(nullptr); }

void TestNet::answer(const std::string& name, const std::string& json) {
  const Json::Value answer = parseJson(json);
  EXPECT_TRUE(json.empty() || !answer.isNull()) << "no JSON: " << json;
  answers().set(name, answer);
}
void TestNet::trouble(const std::string& name, Trouble trouble) { troubles_[name] = trouble; }
void TestNet::troubleOnce(const std::string& name, Trouble trouble, int later) { next_[name] = {trouble, later}; }

int TestNet::count(const std::string& name) const {
  return static_cast<int>(std::count_if(sent_.begin(), sent_.end(), [&](const Request& r) { return r.name == name; }));
}
Json::Value TestNet::last(const std::string& name) const {
  const auto found = std::find_if(sent_.rbegin(), sent_.rend(), [&](const Request& r) { return r.name == name; });
  return found == sent_.rend() ? Json::Value() : found->data;
}

TestNet::Open TestNet::open() {
  const HttpManager& manager = *HttpManager::getInstance();
  return {manager.openRequests(), manager.openOrders()};
}

// Notes whether the last request is a question. HttpManager counts a request only after send() has returned, so this is
// called before the next request or response. If more than this request has changed the numbers, it stays unknown.
void TestNet::noteQuestion() {
  if (!openBefore_) return;
  const Open before = *std::exchange(openBefore_, std::nullopt), now = open();
  const auto last = std::ranges::find(waiting_, last_, &Out::number);
  if (last != waiting_.end()) last->isQuestion = now.requests == before.requests + 1 && now.orders == before.orders;
}

int TestNet::send(HttpRequest request, Done done) {
  noteQuestion();
  openBefore_ = open();
  const std::string name = sample::nameOfAnswer(request.url);
  sent_.push_back({name, member(parseJson(request.body), "data")});
  Out out{++last_, std::move(request), std::move(done), frame_ + delay_};
  if (const auto slow = slow_.find(name); slow != slow_.end() && slow->second > 0) {
    out.due = frame_ + slow->second;
    out.made = respond(out.request);
  } else if (out.request.url.empty()) {  // already fails on the phone
    out.due = frame_;
    out.made = respond(out.request);
  }
  waiting_.push_back(std::move(out));
  return last_;
}
void TestNet::cancel(int request) {
  std::erase_if(waiting_, [&](const Out& out) { return out.number == request; });
}

void TestNet::deliver() {
  const int newest = last_;  // requests that a response causes wait for the next step
  ++frame_;
  while (!held_) {
    noteQuestion();
    const auto next = std::ranges::find_if(waiting_, [&](const Out& o) { return !o.made || o.due < frame_; });
    if (next == waiting_.end() || next->number > newest || next->due >= frame_) return;
    if (!next->request.file.empty() && !std::exchange(next->half, true)) {
      const Call<int> progress = next->request.progress;
      return progress(50);
    }
    const Out out = std::move(*next);
    waiting_.erase(next);
    HttpResponse response = respondTo(out);
    response.request = out.number;
    if (hurriesNews_ && answers().hasChangedAClub(sample::nameOfAnswer(out.request.url))) tellNews();
    out.done(response);
  }
}

HttpResponse TestNet::respondTo(const Out& out) {
  if (out.made) return *out.made;  // by send(), when it was still unknown whether the request is a question
  const std::string name = sample::nameOfAnswer(out.request.url);
  const bool mayChange =
      std::ranges::count(kUpdateTheClub, name) > 0 || std::ranges::count(kSentBySampleScreens, name) > 0;
  if (!out.isQuestion || mayChange) return respond(out.request);
  const std::string before = goodsOnServer();
  HttpResponse response = respond(out.request);
  if (answers().hasChangedAClub(name))
    EXPECT_EQ(goodsOnServer(), before)
        << "the request " << name << " counts as one that only reads data. An order that no tap sends must be posted "
        << "as Ordered: otherwise it is repeated after a lost response, and the club pays twice";
  return response;
}

void TestNet::tellNews() {
  const auto news = make<EmailModel>();
  if (!news->getSystemAfficheList({})) return;
  const Out out = std::move(waiting_.back());
  waiting_.pop_back();
  sent_.pop_back();  // not sent by a screen
  HttpResponse response = respond(out.request);
  response.request = out.number;
  out.done(response);
}

TestNet::Trouble TestNet::takeTrouble(const std::string& name) {
  for (const std::string& key : {name, std::string()})
    if (const auto next = next_.find(key); next != next_.end() && next->second.later-- == 0)
      return next_.extract(next).mapped().trouble;
  for (const std::string& key : {name, std::string()})
    if (const auto found = troubles_.find(key); found != troubles_.end()) return found->second;
  return Trouble::None;
}

const Json::Value& TestNet::sound(const std::string& name, const Json::Value& data) {
  const auto [known, isNew] = sound_.try_emplace({name, data});
  if (isNew) known->second = answers().ask(name, data);
  return known->second;
}

// Like the real client, fails if the response is larger than the request allows.
HttpResponse TestNet::respond(const HttpRequest& request) {
  const HttpResponse response = answerTo(request);
  if (static_cast<long long>(response.body.size()) <= request.most) return response;
  return {false, response.status, "", "more than this request takes"};
}

HttpResponse TestNet::answerTo(const HttpRequest& request) {
  if (request.url.empty())
    return {false, 0, "", std::string(connections::kUnsent) + "no address"};  // nobody has chosen a server yet
  const std::string name = sample::nameOfAnswer(request.url);
  const Trouble trouble = takeTrouble(name);
  switch (trouble) {
    case Trouble::NoConnection:
      return {false, 0, "", std::string(connections::kUnsent) + "no connection"};
    case Trouble::Error500:
      return {false, 500, "<html>", "status 500"};
    case Trouble::Garbage:
      return {true, 200, "{\"code\":2", ""};
    case Trouble::Refused:
      return {true, 200, R"({"code":500,"msg":"refused by the test","data":{}})", ""};
    case Trouble::NullData:
      return {true, 200, R"({"code":200,"msg":null,"data":null})", ""};
    case Trouble::EmptyData:
      return {true, 200, R"({"code":200,"msg":"","data":{}})", ""};
    case Trouble::Silence:
      return {true, 200, "", ""};
    case Trouble::Lost:
    case Trouble::Holes:
    case Trouble::None:
      break;
  }
  if (!request.post) {
    if (answers().has(name))
      return {true, 200, compactJson(answers().ask(name, sample::parametersOf(request.url))), ""};
    const auto own = served_.find(name);
    const auto bytes = own != served_.end() && !own->second.empty() ? std::optional(own->second)
                                                                    : files::readPath(world() + "/serve/" + name);
    if (!bytes) return {false, 404, "", "status 404"};
    if (request.file.empty()) return {true, 200, *bytes, ""};
    if (!files::writePath(request.file, *bytes)) return {false, 200, "", "file not written"};
    request.progress(100);
    return {true, 200, "", ""};
  }
  const sample::Envelope envelope = sample::openEnvelope(request.body, keys().signing);
  EXPECT_EQ(envelope.fault, "") << "in request " << name;
  Json::Value answer = spoiling_ ? sound(name, envelope.data) : answers().ask(name, envelope.data);
  if (trouble == Trouble::Lost) return {false, 0, "", "connection lost"};
  bool now = false;
  if (trouble == Trouble::Holes && answer.isObject()) makeHoles(answer["data"], now);
  if (hidesBalances_ && name != "1001")
    removeBalances(answer["data"], answers().run("{coin = club.coin, diamond = club.diamond, tili = club.tili, "
                                                 "jingli = club.jingli, score = club.score}"));
  if (!name_.empty() && answer.isObject()) rename(answer["data"], knownNames(), name_);
  if (spoiling_ && answer.isObject()) spoilings_ = std::max(spoilings_, spoilOne(answer["data"], *spoiling_));
  return {true, 200, compactJson(answer), ""};
}
