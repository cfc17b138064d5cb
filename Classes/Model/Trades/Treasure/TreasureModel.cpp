/*
 * Reads the board, the dice of a throw and the notices of the treasure map. Score, free throws and
 * bonus counts are in kAfterThrow, which both the main response and a throw use. The figure's
 * square and the prices are in kBoard, so only the main response updates them.
 */
#include "Model/Trades/Treasure/TreasureModel.h"

namespace {

constexpr FieldOf<TreasureModel> kAfterThrow[] = {
    FIELDS(TreasureModel, Score, FreeCount, AwardCount, ActivityHuntStatus),
    {"caiSProp", &TreasureModel::mCSProp},
    {"fSProp", &TreasureModel::mFSProp}};
constexpr FieldOf<TreasureModel> kBoard[] = {
    FIELDS(TreasureModel, RemainingTime, ActivityStatus, OneDiamond, TenDiamond, MyCount)};
constexpr FieldOf<TreasureAfficheVo> kNotice[] = {FIELDS(TreasureAfficheVo, TeamName, Desc, PropDesc)};

}  // namespace

void TreasureModel::onGetTreasureMainInfoCb(const Json::Value& data) {
  read(*this, data, kBoard);
  read(*this, data, kAfterThrow);
  onGetTreasureAfficheCb(data);  // in this response, a notice has a single text instead of three parts
  Dictionary<GoodsExVo> lying;
  parseCommonAward(list(data, "awardList"), lying);
  // Positions count from 0 but squares from 1, so the goods at 0 go to square 1 and those at 19 to
  // square 20.
  for (auto [place, goods] : lying) awardListDic.set(place + 1, Ref(&goods));
}

// Reads the dice of a throw. A die without a list of goods is ignored.
void TreasureModel::onGetTreasureDiceCb(const Json::Value& data) {
  read(*this, data, kAfterThrow);
  if (const Json::Value& left = member(data, "diamond"); !left.isNull()) diamondsLeft = integer(left);
  int place = 0;
  for (const Json::Value& entry : list(data, "awardList")) {
    // The index is taken before the check, so an ignored die still uses up its place: without
    // goods for die 0, the next one is stored under 1.
    const int index = place++;
    if (member(entry, "propList").isNull()) continue;
    TreasureAwardVo& die = diceDic.need(index);
    die.setNumber(integer(entry, "number"));
    parseCommonAward(list(entry, "propList"), die.propListDic);
  }
}

void TreasureModel::onGetTreasureAfficheCb(const Json::Value& data) {
  readList(newListDic, list(data, "newList"), kNotice);
}
