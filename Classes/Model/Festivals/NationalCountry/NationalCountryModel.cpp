/*
 * Builds the record of the country event from one large answer and keeps track of which score
 * awards are claimed. Claimed ids travel as text joined by "#", which the user record turns into a
 * set for tests and back into text after a change. The award lists are sorted by NeedNum when they
 * are read, as the header promises for CountryAwards.
 */
#include "Model/Festivals/NationalCountry/NationalCountryModel.h"

#include "Model/Readers/Balances.h"
#include "Util/Helpers/Util.h"
#include "engine/base/text.h"

namespace {

using CountryAward = NatianalCountryAwardListRespVo;
constexpr FieldOf<CountryAward> kCountryAward[] = {FIELDS(CountryAward, Id, NeedNum, CountryId, AddScore, ActId)};
constexpr FieldOf<ActivityNatianalCountryVo> kSupported[] = {
    FIELDS(ActivityNatianalCountryVo, ActivityId, CountryId, Rank, Score)};
constexpr FieldOf<NatianalCountryAwardRespVo> kGames[] = {
    FIELDS(NatianalCountryAwardRespVo, MaxFreeCount, ReduceDiamod)};
constexpr FieldOf<NatianalCountryUserRespVo> kSupporter[] = {FIELDS(
    NatianalCountryUserRespVo, CountryId, Score, DayAward, FreeCount, SumMoney, RechargeAward, ScoreAward, RankAward)};
constexpr FieldOf<NatianalCountryMainInfoRespVo> kSupportWeeks[] = {
    FIELDS(NatianalCountryMainInfoRespVo, StartTime, EndTime, CountDown, WeekCountDown, Week)};

// Works on an existing record, so it can fill both the dayAward, which is held by value, and the
// new records of countryAwards.
void readCountryAward(CountryAward& award, const Json::Value& entry) {
  read(award, entry, kCountryAward);
  BaseModel::parseCommonAward(list(entry, "propList"), award.propList);
}

CountryAwards countryAwards(const Json::Value& entries) {
  CountryAwards awards;
  for (const Json::Value& entry : entries) {
    awards.push_back(make<CountryAward>());
    readCountryAward(*awards.back(), entry);
  }
  Util::arraySort(awards, [](const auto& a, const auto& b) { return a->getNeedNum() < b->getNeedNum(); });
  return awards;
}

}  // namespace

// Turns "1#2" into the set {1, 2}; a repeated id counts once.
std::set<int> NatianalCountryUserRespVo::taken(const std::string& ids) {
  std::set<int> taken;
  for (const std::string& id : splitText(ids, "#")) taken.insert(toInt(id));
  return taken;
}

bool NatianalCountryUserRespVo::takesScoreAward(const NatianalCountryAwardListRespVo& award) const {
  // A score equal to NeedNum is enough: with 50 points an award for 50 is reached.
  return award.getNeedNum() <= getScore() && !taken(getScoreAward()).contains(award.getId());
}

void NatianalCountryUserRespVo::scoreAwardsTaken(const CountryAwards& awards, int id) {
  std::set<int> all = taken(getScoreAward());
  // Keeps a 0 that came from parsing out of the rebuilt text; as an argument, 0 means all awards
  // and not a single one.
  all.erase(0);
  // The score is checked even when one id is given. With score 50, "1" already claimed and awards
  // 1, 2 and 3 that need 10, 50 and 80, id 0 gives "1#2", while id 3 leaves "1".
  for (const auto& award : awards)
    if (award->getNeedNum() <= getScore() && (!id || id == award->getId())) all.insert(award->getId());
  std::string ids;
  for (const int one : all) ids += (ids.empty() ? "" : "#") + std::to_string(one);
  setScoreAward(ids);
}

void NationalCountryModel::onInfoCb(const Json::Value& data) {
  respVo = make<NatianalCountryMainInfoRespVo>();
  read(*respVo, data, kSupportWeeks);
  read(respVo->userInfo, member(data, "userInfo"), kSupporter);
  const Json::Value& entry = member(data, "awardInfo");
  NatianalCountryAwardRespVo& awards = respVo->awardInfo;
  read(awards, entry, kGames);
  readCountryAward(awards.dayAward, member(entry, "dayAward"));
  // Keyed by the country's id, so the CountryId of the user or of a rank award finds its country
  // directly.
  readList(awards.countryList, list(entry, "countryList"), kSupported, &ActivityNatianalCountryVo::mCountryId);
  awards.rechargeAwardList = countryAwards(list(entry, "rechargeAwardList"));
  awards.scoreAwardList = countryAwards(list(entry, "scoreAwardList"));
  awards.rankAwardList = countryAwards(list(entry, "rankAwardList"));
  awards.taskAwardList = countryAwards(list(entry, "taskAwardList"));
}

// Stores only the balance; respVo keeps its old CountryId here.
void NationalCountryModel::onChoiceCb(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }
