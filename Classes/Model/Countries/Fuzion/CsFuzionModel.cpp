/*
 * Handles the fuzion from the list of rooms through sign-up and play to rankings and awards.
 * Entering a room loads its full state into house, and polling then refreshes a few fields of that
 * same object. Payments go to the club's balances through storeBalances() and are not kept in this
 * model.
 */
#include "Model/Countries/Fuzion/CsFuzionModel.h"

#include "Data/Names/Items.h"
#include "Model/Leagues/Competition/CompetitionReader.h"
#include "Model/Readers/Balances.h"
#include "Model/Readers/RankAwards.h"

namespace {

constexpr FieldOf<CsFuzionModel> kFuzionState[] = {
    FIELDS(CsFuzionModel, RemainTime, Huoli, Status, StartTime, AwardStatus)};
constexpr FieldOf<FuzionRoomVo> kRoom[] = {
    FIELDS(FuzionRoomVo, HouseId, Type, Status, RemainTime, UserStatus, PropId, PropNum),
    FIELDS(FuzionRoomVo, PropType, Right, Count, OpenTime)};
constexpr FieldOf<FuzionRankVo> kFuzionRank[] = {FIELDS(FuzionRankVo, Rank, TeamName, Uid, Sid, Channel, Score)};
constexpr FieldOf<CseuWaitVo> kEntrant[] = {FIELDS(CseuWaitVo, Sid, Channel, TeamName, Icon, Uid)};
constexpr FieldOf<FuzionHouseVo> kHouse[] = {
    FIELDS(FuzionHouseVo, NextMatchGroup, HouseType, RemainTime, InspireCount, InspireDiamond),
    FIELDS(FuzionHouseVo, IsHouse, MatchGroupStatus, MatchId, StartTime)};

void readEntrants(const Json::Value& entries, Dictionary<CseuWaitVo>& into) {
  for (const Json::Value& entry : entries) read(into.need(into.count() + 1), entry, kEntrant);
}

// Reads as many matches as the half has members. A match behind a gap in the numbers is not found.
void readHalf(const Json::Value& half, Dictionary<CseuMatchVo>& into) {
  // With matches 1, 2 and 4 the size is 3, so number 4 is not reached.
  competition::readPlaces(half, into, &readCseuMatch<CseuAnswer::Fuzion>, static_cast<int>(half.size()));
}

}  // namespace

void CsFuzionModel::onFuzionInfoCb(const Json::Value& data) {
  read(*this, data, kFuzionState);
  for (const Json::Value& entry : list(data, "bigMatchHouseRespVos")) {
    const auto room = make<FuzionRoomVo>();
    read(*room, entry, kRoom);
    // Type alone is not unique, since a kind can have a left and a right room. Type 2 on the right
    // becomes "2-1".
    roomDic.set(formatted("%d-%d", room->getType(), room->getRight()), room);
  }
}

// "propNum" is what is left of the coins or diamonds that the club has paid with.
void CsFuzionModel::onBaomingCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Tili)});
  // A place paid for with anything else, such as score of the euro cup, changes only the vitality
  // here.
  if (integer(data, "propId") == item::kCoin) storeBalances(data, {{"propNum", &TeamInfoVo::mCoin}});
  if (integer(data, "propId") == item::kDiamond) storeBalances(data, {{"propNum", &TeamInfoVo::mDiamond}});
}

void CsFuzionModel::onFuzionSpeeded(const Json::Value& data) { storeBalances(data, {FIELDS(TeamInfoVo, Diamond)}); }

void CsFuzionModel::onFuzionAwardListCb(const Json::Value& data) {
  constexpr const char* kLists[] = {"meleeAwardList", "fightAwardList", "beyondAwardList", "topAwardList"};
  // All four lists are checked before the first is read, so an incomplete answer leaves awardDic
  // untouched.
  for (const char* name : kLists)
    if (!competition::has(data, name)) return void(fail());
  int number = 0;
  // The order of kLists decides the keys: "meleeAwardList" gets 1 and "topAwardList" gets 4.
  // Reordering the names would move the awards to other numbers.
  for (const char* name : kLists) readRankAwards(list(data, name), awardDic.need(++number), {.firstId = 1});
}

void CsFuzionModel::onFuzionRankInfoCb(const Json::Value& data) {
  if (!competition::has(data, "myRank")) return void(fail());
  read(myRank, member(data, "myRank"), kFuzionRank);
  // The club's own rank has been stored by now and stays even if the list is missing.
  if (!competition::has(data, "rankList")) return void(fail());
  readList(rankDic, member(data, "rankList"), kFuzionRank);
}

void CsFuzionModel::onGuwuCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setCount(integer(data, "count"));
}

void CsFuzionModel::onEnterRoomCb(const Json::Value& data) {
  read(house, data, kHouse);
  readEntrants(list(data, "waitList"), house.waitDic);
  readHalf(member(data, "matchvoOne"), house.matchOneDic);
  readHalf(member(data, "matchvoTwo"), house.matchTwoDic);
  // The final is stored only when the answer holds an object for it; otherwise finalMatchDic is
  // left as it was.
  if (const Json::Value& last = member(data, "finalMatch"); last.isObject())
    house.finalMatchDic.set(1, readCseuMatch(last, CseuAnswer::Fuzion));
  readEntrants(list(data, "nameList"), house.nameDic);
}

void CsFuzionModel::onPolling(const Json::Value& data) {
  // Only these three fields change. The clubs, matches and other fields of house remain those of
  // the last enterRoom(), so a screen that needs new matches has to enter the room again.
  constexpr FieldOf<FuzionHouseVo> kProgress[] = {FIELDS(FuzionHouseVo, HouseType, MatchId, RemainTime)};
  read(house, data, kProgress);
}
