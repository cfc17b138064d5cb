/*
 * Reads the festival's days, the red packets of each day and the goods of each packet from one
 * nested answer.
 */
#include "Model/Festivals/RedPacket/ActivityNewYearHbModel.h"

void ActivityNewYearHbModel::onMainInfoCb(const Json::Value& data) {
  using Model = ActivityNewYearHbModel;
  static constexpr FieldOf<Model> kFestival[] = {FIELDS(Model, DateTime, NewDay), {"count", &Model::mDayCount}};
  static constexpr FieldOf<NewYearDayListVo> kDay[] = {FIELDS(NewYearDayListVo, Day)};
  static constexpr FieldOf<NewYearAwardListVo> kPacketOfDay[] = {
      FIELDS(NewYearAwardListVo, Id, AwardType, VipLevel, AwardStatus)};
  const Json::Value& entries = member(data, "dayList");
  read(*this, data, kFestival);
  readList(days, entries, kDay);
  // Both loops use the position in the dictionary to find the matching JSON entry again: the
  // packet at number 1 of the day at place 0 gets its goods from entries[0]["awardList"][1].
  for (auto [place, day] : days) {
    const Json::Value& packets = member(entries[static_cast<int>(place)], "awardList");
    readList(day.awards, packets, kPacketOfDay);
    for (auto [number, packet] : day.awards)
      parseCommonAward(list(packets[static_cast<int>(number)], "propList"), packet.propDic);
  }
}
