/*
 * Reads the bingo board and the results of draws. paraseData() fills bingoVo, both for the board
 * request and for command 1975, while a draw is kept apart in drawVo and leaves the panes of
 * bingoVo untouched. Both go through addTo(), which files panes and awards by position.
 */
#include "Model/Festivals/Anniversary/FourYearBingoModel.h"

namespace {

constexpr FieldOf<FourYearBingoVo> kBingoHead[] = {FIELDS(FourYearBingoVo, CountDown, Num, LastRow, LastCol, Status),
                                                   {"getNum", &FourYearBingoVo::mOwnNum}};
constexpr FieldOf<BinguTableVo> kBingoPane[] = {FIELDS(BinguTableVo, Row, Col, Num, Status)};
// For an award "num" is the award's id, not a number on a pane, so it needs its own table.
constexpr FieldOf<BinguTableVo> kBingoAward[] = {FIELDS(BinguTableVo, Row, Col, Status),
                                                 {"num", &BinguTableVo::mAwardId}};
constexpr FieldOf<BinguDrawVo> kBingoDraw[] = {FIELDS(BinguDrawVo, CurNumStr, TotalNumStr, Ticket, LastRow, LastCol)};

Ref<BinguTableVo> addTo(BinguTable& table, const Json::Value& entry, Fields<BinguTableVo> fields) {
  const auto record = make<BinguTableVo>();
  read(*record, entry, fields);
  // The key is built from the fields just read, so reading comes first. Row 2, column 5 gives
  // "2_5"; an entry already at that place is replaced.
  table.set(binguPlace(record->getRow(), record->getCol()), record);
  return record;
}

}  // namespace

void FourYearBingoModel::paraseData(const Json::Value& data) {
  read(bingoVo, data, kBingoHead);
  for (const Json::Value& entry : list(data, "paneList")) addTo(bingoVo.paneDic, entry, kBingoPane);
  for (const Json::Value& entry : list(data, "awardList"))
    parseCommonAward(member(entry, "propList"), addTo(bingoVo.awardDic, entry, kBingoAward)->propDic);
}

void FourYearBingoModel::onGetTrunAwardCb(const Json::Value& data) {
  read(drawVo, data, kBingoDraw);
  // These are the same keys as in paneDic, so a hit at row 1, column 3 is found there as "1_3".
  for (const Json::Value& pane : list(data, "coordinateList"))
    drawVo.coordinates.push_back(binguPlace(integer(pane, "row"), integer(pane, "col")));
  for (const Json::Value& entry : list(data, "awardList"))
    parseCommonAward(member(entry, "propList"), addTo(drawVo.awardDic, entry, kBingoAward)->propDic);
}
