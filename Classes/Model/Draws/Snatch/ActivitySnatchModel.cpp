/*
 * Reads the replies about goods sold in numbered shares. Lists whose entries carry goods go
 * through readSnatches(), which reads the plain fields by table and then attaches the goods.
 * Purchases store the diamond balance and what was bought but leave mallDic as it was, so the
 * share counts there change only with the next shop reply.
 */
#include "Model/Draws/Snatch/ActivitySnatchModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/OneGoods.h"
#include "Util/Clock/SchedulerUtil.h"

namespace {

constexpr FieldOf<ActivitySnatchGoodsVo> kSnatchGoods[] = {FIELDS(ActivitySnatchGoodsVo, Id, MallCount, BuyCount,
                                                                  MyCount, AllCount, BuyAllCount, MallStatus,
                                                                  RemainTime, Name, EndTime, StartTime)};
constexpr FieldOf<ActivitySnatchWinnerVo> kSnatchWinner[] = {
    FIELDS(ActivitySnatchWinnerVo, Sid, Channel, Type, TeamName, Name)};
constexpr FieldOf<ActivitySnatchLegendVo> kSnatchLegend[] = {
    FIELDS(ActivitySnatchLegendVo, MallId, WinStatus, Channel, Sid, WinNum, Name, EndTime, Uid, TeamName)};
constexpr FieldOf<ActivityPlayerSnatchVo> kPlayerSnatch[] = {FIELDS(
    ActivityPlayerSnatchVo, MallId, MallStatus, MyMallStatus, Channel, Sid, WinNum, BuyCount, Name, Uid, TeamName)};
constexpr FieldOf<ActivitySnatchRecordVo> kSnatchRecord[] = {
    FIELDS(ActivitySnatchRecordVo, Channel, Sid, StartId, EndId, Uid, TeamName, BuyTime)};

// Reads a list of records, each with its goods.
template <class R>
void readSnatches(Dictionary<R>& into, const Json::Value& entries, FieldsOf<R> fields) {
  readList(into, entries, fields);
  // The records are numbered from 0, so record 2 takes the goods of entries[2]. The dictionary
  // must therefore still be keyed by place here, not by id.
  for (auto [place, record] : into) record.prop = readOneGoods(member(entries[static_cast<int>(place)], "prop"));
}

}  // namespace

void ActivitySnatchModel::SnatchMallInfoCb(const Json::Value& data) {
  // A local list comes first because readSnatches() needs places as keys, while mallDic is keyed
  // by id.
  Dictionary<ActivitySnatchGoodsVo> goods;
  readSnatches(goods, list(data, "mallList"), kSnatchGoods);
  for (auto [place, one] : goods) {
    // Turns the time left into a fixed moment: with server time 1000 and 60 seconds left, the draw
    // is at 1060.
    one.setDrawTime(SchedulerUtil::getInstance()->serverTime + one.getRemainTime());
    mallDic.set(one.getId(), Ref(&one));
  }
  readList(winnerDic, list(data, "teamList"), kSnatchWinner);
}

void ActivitySnatchModel::PlayerSnatchCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setStartId(integer(data, "startId"));
  setEndId(integer(data, "endId"));
}

void ActivitySnatchModel::BuySnatchCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});  // the new balance does not include what was bought
  // The key is fixed, so a later purchase replaces the earlier one. A reply without goods leaves
  // propDic unchanged.
  if (member(data, "prop").isObject()) propDic.set(1, readOneGoods(member(data, "prop")));
}

void ActivitySnatchModel::SnatchLegendInfoCb(const Json::Value& data) {
  readSnatches(snatchLegendDic, list(data, "mallList"), kSnatchLegend);
}

void ActivitySnatchModel::BuyLegendInfoCb(const Json::Value& data) {
  // Answers the same command as SnatchLegendInfoCb(), but takes its entries from "teamList"
  // instead of "mallList".
  readSnatches(buyLegendDic, list(data, "teamList"), kSnatchLegend);
}

void ActivitySnatchModel::MySnatchInfoCb(const Json::Value& data) {
  readSnatches(mySnatchDic, list(data, "mallList"), kPlayerSnatch);
}

void ActivitySnatchModel::SnatchRecordInfoCb(const Json::Value& data) {
  readList(recordDic, list(data, "logList"), kSnatchRecord);
}
