/*
 * Shows the sold shares as a list of records. init() builds the board and hands showRecord() to
 * the list as its fill method, which turns a row index into an entry of records_. The records come
 * in through the constructor, so nothing is loaded here.
 */
#include "Scenes/Draws/Snatch/ActivitySnatchPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Common/Pages/MixedRowList.h"

bool ActivitySnatchPop::init() {
  constexpr Size kView{510, 620};
  setUp({.board = "rio_pop2.png"});
  const Size size = board()->size();
  if (records_.empty()) board()->add(make<Sprite>("emptylist.png"), size.middle() + Vec{0, 200})->setScale(0.5f);
  auto* list = addWidgets(*board())->add(
      make<MixedRowList>(kView, MixedRowList::Fill(this, &ActivitySnatchPop::showRecord)), 25, 45);
  list->setName("records");
  list->setRows(static_cast<size_t>(records_.count()), 85);
  board()->add(make<Sprite>("duobao_buyrecord.png"), 280, 720);
  addButton("signinclose.png", "signinclose.png", size.width - 15, size.height - 15, {this, &ActivitySnatchPop::close})
      ->setName("close");
  return true;
}

void ActivitySnatchPop::showRecord(Widget& row, size_t index) {
  const ActivitySnatchRecordVo* record = records_.at(static_cast<int>(index));
  if (!record) return;
  const int first = record->getStartId(), last = record->getEndId();
  const bool named = kind_ == ActivitySnatchModel::Everybodys;
  // Without a name line above it, the text moves up from 25 to 40.
  const float y = named ? 25 : 40;
  if (named)
    keepClear(addText<TextView>(
        row, nameWithServer(record->getTeamName(), record->getChannel(), record->getSid(), texts::snatch), {20, 60}));
  // Both ends count: a record from 7 to 7 shows just "7", while 7 to 9 shows the text with both
  // numbers.
  addText<TextView>(row, last - first < 1 ? std::to_string(first) : texts::snatch("snatchNum", first, last), {20, y});
  addText<TextView>(row, record->getBuyTime(), {500, y}, {.anchor = 1});
  row.add(make<ImageView>("duobao_line.png"), Vec{255, 0}, 10)->setAnchor(0.5f, 0);
}
