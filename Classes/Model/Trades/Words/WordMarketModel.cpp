#include "Model/Trades/Words/WordMarketModel.h"

#include <algorithm>

#include "Data/Items/Property.h"
#include "Data/Names/Goods.h"
#include "Model/Readers/Totals.h"
#include "Util/Team/UserData.h"

using Market = WordMarketModel;

namespace {

constexpr int kClaim = 2049;

template <class R>
std::vector<Ref<R>> listed(const Dictionary<R>& records) {
  std::vector<Ref<R>> all;
  for (auto [place, record] : records) all.push_back(Ref<R>(&record));
  return all;
}

template <class R>
std::vector<Ref<R>> readRecords(const Json::Value& entries, Fields<R> fields) {
  Dictionary<R> records;
  readList(records, entries, fields);
  return listed(records);
}

}  // namespace

std::vector<Ref<GoodsExVo>> WordList::tradable() const {
  std::vector<Ref<GoodsExVo>> held;
  for (const auto& word : words)
    if (word->getGoodsId() != kAnyWord && word->getGoodsNum() > 0) held.push_back(word);
  return held;
}

int WordList::countOf(int id) const {
  const auto found = std::ranges::find(words, id, [](const auto& word) { return word->getGoodsId(); });
  return found == words.end() ? 0 : (*found)->getGoodsNum();
}

void WordList::change(int id, int count) {
  const auto found = std::ranges::find(words, id, [](const auto& word) { return word->getGoodsId(); });
  if (found != words.end()) return (*found)->setGoodsNum(std::max(0, (*found)->getGoodsNum() + count));
  PropertyVo item;
  Property::getInstance()->getPropertyByType(id, item);
  if (count < 1 || item.getPropId() < 1) return;
  const auto word = make<GoodsExVo>(goods::kItem, id, count);
  word->setName(item.getName());
  word->setDesc(item.getDesc());
  words.push_back(word);
}

bool Market::enter(const WordCommands& commands, int activityId, Call<> done) {
  progress_ = commands.progress;
  return post(commands.enter, {{"activityId", activityId}}, &Market::onEnterCb, done, Asking);
}

bool Market::exchangeInfo(const WordCommands& commands, int activityId, Call<> done) {
  return post(commands.offers, {{"activityId", activityId}}, &Market::onExchangeInfoCb, done);
}

bool Market::exchange(const WordCommands& commands, int activityId, int changeId, Call<> done) {
  return post(commands.take, {{"activityId", activityId}, {"changeId", changeId}}, done);
}

bool Market::recycleInfo(const WordCommands& commands, int activityId, Call<> done) {
  return post(commands.ownOffers, {{"activityId", activityId}}, &Market::onRecycleInfoCb, done, Asking);
}

bool Market::publishExchange(const WordCommands& commands, int activityId, int wanted, int given, Call<> done) {
  return post(commands.publish, {{"activityId", activityId}, {"inPropId", wanted}, {"outPropId", given}}, done);
}

bool Market::recycleExchange(const WordCommands& commands, int activityId, int changeId, int changeStatus,
                             Call<> done) {
  return post(commands.takeBack, {{"activityId", activityId}, {"changeId", changeId}, {"changeStatus", changeStatus}},
              done);
}

bool Market::award(int activityId, int missionId, int times, Call<> done) {
  return post(kClaim, {{"activityId", activityId}, {"missionId", missionId}, {"outPropId", 0}, {"num", times}},
              &Market::onAwardCb, done);
}

bool Market::award2(int activityId, int missionId, const std::string& words, Call<> done) {
  return post(kClaim, {{"activityId", activityId}, {"missionId", missionId}, {"propStr", words}}, &Market::onAwardCb,
              done);
}

bool Market::getCard(int activityId, int type, Call<> done) {
  return post(2050, {{"activityId", activityId}, {"type", type}}, &Market::onGetCardCb, done);
}

bool Market::award(int activityId, int missionId, Call<> done) {
  progress_ = kBusCommands.progress;
  return post(1991, {{"activityId", activityId}, {"missionId", missionId}}, &Market::onAwardCb, done);
}

bool Market::exchangeWorld(int activityId, int wordId, int missionId, Call<> done) {
  progress_ = kBusCommands.progress;
  return post(2000, {{"activityId", activityId}, {"outPropId", wordId}, {"missionId", missionId}}, &Market::onAwardCb,
              done);
}

void Market::readInfo(const Json::Value& data) {
  constexpr FieldOf<WordInfoVo> kInfo[] = {
      {"sloganStatus", &WordInfoVo::mAwardStatus},
      FIELDS(WordInfoVo, CountDown, StartTime, EndTime, SingleDiamond, TenDiamond, FreeStatus)};
  const FieldOf<AsianCupBusMissionVo> kMission[] = {
      {progress_, &AsianCupBusMissionVo::mCurNum},
      {"remainGetNum", &AsianCupBusMissionVo::mRemainNum},
      FIELDS(AsianCupBusMissionVo, Desc, MaxNum, MissionId, Status, Type)};
  info = make<WordInfoVo>();
  read(*info, data, kInfo);
  info->setDiamond(totalIn(data, "diamond").value_or(user().teamInfo.getDiamond()));
  Dictionary<GoodsExVo> words;
  parseCommonAward(list(data, "wordList"), words);
  info->wordList = listed(words);
  for (const Json::Value& entry : list(data, "missionList")) {
    const auto mission = make<AsianCupBusMissionVo>();
    read(*mission, entry, kMission);
    parseCommonAward(list(entry, "propList"), mission->propDic);
    info->missionList.push_back(mission);
  }
}

void Market::onAwardCb(const Json::Value& data) {
  setRemainNum(integer(data, "remainNum"));
  if (const Json::Value& state = member(data, "mainInfo"); state.isObject()) readInfo(state);
  parseCommonAward(list(data, "propList"), propList);
}

void Market::onExchangeInfoCb(const Json::Value& data) {
  constexpr FieldOf<AsianCupBusExchangeVo> kOffer[] = {
      FIELDS(AsianCupBusExchangeVo, Id, Type, PublishUid, Icon, TeamName, DebrisId, FriendDebrisId, AddTime)};
  setRemainNum(integer(data, "remainNum"));
  changeList = readRecords<AsianCupBusExchangeVo>(list(data, "changeList"), kOffer);
}

void Market::onRecycleInfoCb(const Json::Value& data) {
  constexpr FieldOf<AsianCupBusRecycleVo> kOwn[] = {
      FIELDS(AsianCupBusRecycleVo, ChangeId, GetPropId, GivePropId, Uid, TeamName, Icon, ChangeStatus)};
  publishList = readRecords<AsianCupBusRecycleVo>(list(data, "publishList"), kOwn);
}
