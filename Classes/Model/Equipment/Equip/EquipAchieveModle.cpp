/*
 * Reads the club's equipment collection: its totals, its positions and its reward levels. Loading
 * the positions of a kind and activating one share a handler, which refreshes the totals too.
 * Positions and levels are set one by one under their keys, so positions read earlier for another
 * kind stay.
 */
#include "Model/Equipment/Equip/EquipAchieveModle.h"

#include "Data/Table.h"

void EquipAchieveModle::onGetMainInfoCb(const Json::Value& data) {
  using Model = EquipAchieveModle;
  static constexpr FieldOf<Model> kSummary[] = {FIELDS(Model, Pre, AwardStatus),
                                                {"propNum", &Model::mCollect},
                                                {"userNum", &Model::mCurDot},
                                                {"sumNum", &Model::mTotleDot}};
  // An empty reply fails before read(), so the totals keep their values.
  if (!data.isObject() || data.empty()) return void(fail());
  read(*this, data, kSummary);
}

void EquipAchieveModle::onGetAchieveItemInfoCb(const Json::Value& data) {
  using Position = EquipAchieveProVo;
  static constexpr FieldOf<Position> kPosition[] = {
      FIELDS(Position, Type, MinType), {"position", &Position::mPos1}, {"status", &Position::mActive}};
  onGetMainInfoCb(data);
  for (const Json::Value& entry : list(data, "positionList")) {
    const auto position = make<Position>();
    read(*position, entry, kPosition);
    // For type 2, minor type 3 and position 5 the key is "2-3-5".
    positionDic.set(config::keyOf(position->getType(), position->getMinType(), position->getPos1()), position);
  }
}

void EquipAchieveModle::onGeLevelInfoCb(const Json::Value& data) {
  using Level = EquipAchieveLevelVo;
  // A level is numbered by its id, so "id" is read into both Id and Level.
  static constexpr FieldOf<Level> kLevel[] = {
      FIELDS(Level, Id, Name), {"id", &Level::mLevel}, {"needNum", &Level::mCollect}, {"awardStatus", &Level::mStatus}};
  mAwardStatus = integer(data, "awardStatus");
  for (const Json::Value& entry : list(data, "awardList")) {
    const auto level = make<Level>();
    read(*level, entry, kLevel);
    parseCommonAward(member(entry, "propList"), level->propDic);
    levelDic.set(level->getLevel(), level);
  }
}
