/*
 * Lists the training items and spends them on training value or intimacy. init() collects the
 * rows, onEnter() asks how many of each item are held, and updateListView() builds the widgets
 * when that is known. useBtnCallback() sends a request; onTrainCb() puts the new values into day_,
 * posts them and resets the affected rows. day_ is the pop's own copy, so others learn of changes
 * through the notifications.
 */
#include "Scenes/Staff/TeensTraining/TeensTrainPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Staff/Teens/TeensParts.h"
#include "Scenes/Staff/Teens/TeensTexts.h"
#include "Scenes/Staff/TeensTraining/TeensPropItem.h"
#include "engine/ui/scroll.h"

bool TeensTrainPop::init() {
  setUp({.board = ""});
  Widget& root = *addLayout("TeensTrainPop.json");
  teens::dressBoards(root);
  teens::dress(root, "btn_close", "close01")->onTap(this, &Pop::close);
  list_ = root.get<ListView>("listView");
  Dictionary<TeensTrialProVo> props;
  TeensData::getInstance()->getTrainPropDic(props);
  for (auto [id, prop] : props) rows_.push_back({Ref<TeensTrialProVo>(&prop)});
  return true;
}

void TeensTrainPop::onEnter() {
  Pop::onEnter();
  std::vector<int> items;
  for (const Row& row : rows_) items.push_back(row.prop->getPropId());
  held_.ask(items, {this, &TeensTrainPop::updateListView});
}

// Points still missing up to the limit: with 100 needed and 85 reached, 15. A type other than the
// two has no room, so its items count as useless.
int TeensTrainPop::roomOf(int type) const {
  if (type == kTraining) return day_.getTrainNeedNum() - day_.getTrainCurNum();
  return type == kIntimacy ? day_.getMaxGoodWill() - day_.getCurGoodWill() : 0;
}

const char* TeensTrainPop::whyUseless(int type) const {
  // This test has to come first: with a ceiling of -1 and an intimacy of 0 the room is -1, and the
  // next lines would return "train_tip4" instead.
  if (type == kIntimacy && day_.getMaxGoodWill() == -1) return "train_tip8";
  if (roomOf(type) >= 1) return nullptr;
  return type == kIntimacy ? "train_tip4" : "train_tip3";
}

void TeensTrainPop::updateListView() {
  for (size_t i = 0; i < rows_.size(); ++i) {
    // On a repeated call the existing rows stay, and their picked numbers are only fitted to the
    // new amounts.
    if (!rows_[i].item) addRow(i);
    resetItem(rows_[i], rows_[i].item->picked());
  }
}

void TeensTrainPop::addRow(size_t index) {
  const TeensTrialProVo& prop = *rows_[index].prop;
  // The tag is the index in rows_, by which both callbacks find their row again, so rows_ must
  // keep its order once rows are built.
  const int tag = static_cast<int>(index);
  Widget& row = *list_->append(loadLayout("TeensTrainItem.json"));
  row.setName(formatted("prop %d", index + 1));
  row.get<TextView>("name")->setText(prop.getText());
  row.get<TextView>("des1")->setText(texts::teens(formatted("train_des%d_1", prop.getType())));
  row.get<TextView>("num")->setText(prop.getValue());
  row.get<TextView>("des2")->setText(texts::teens(formatted("train_des%d_2", prop.getType())));
  // "num" has to be placed before "des2", which is lined up with it.
  putBehind(*row.get("num"), *row.get("des1"));
  putBehind(*row.get("des2"), *row.get("num"));
  row.get("btn_use")->setTag(tag);
  row.get("btn_use")->onTap(this, &TeensTrainPop::useBtnCallback);

  const Call<TeensPropItem*> stuck(this, &TeensTrainPop::propTouchEvent);
  rows_[index].item = row.add(make<TeensPropItem>(prop.getPropId(), prop.getValue(), stuck), Vec{53, 65}, 0, tag);
  rows_[index].item->setScale(0.84f);
}

void TeensTrainPop::resetItem(const Row& row, int picked) {
  row.item->setData(held_[row.prop->getPropId()], roomOf(row.prop->getType()), picked);
}

void TeensTrainPop::propTouchEvent(TeensPropItem* item) {
  const int type = rows_[static_cast<size_t>(item->tag())].prop->getType();
  if (const char* why = whyUseless(type)) return teens::tell(why);
  if (item->owned() == 0) return teens::tell("train_tip7");
  // The picked number already fills the room: 3 items of 10 points give 30 where 25 are missing.
  if (item->gain() >= roomOf(type)) teens::tell(type == kIntimacy ? "train_tip6" : "train_tip5");
}

void TeensTrainPop::useBtnCallback(Widget* button) {
  const auto& [prop, item] = rows_[static_cast<size_t>(button->tag())];
  const int type = prop->getType();
  // Having no items is reported before a full bar, but a ceiling of -1 is reported before both.
  if (item->owned() < 1)
    return teens::tell(type == kIntimacy && day_.getMaxGoodWill() == -1 ? "train_tip8" : "train_tip7");
  if (const char* why = whyUseless(type)) return teens::tell(why);
  if (!request_.ask(this, &TeensTrainPop::onTrainCb, &TeensModel::getTrainPromote, prop->getId(), item->picked()))
    return;
  // onTrainCb() reports and updates what was sent, so type and gain are stored here rather than
  // read from the row when the answer comes.
  sentType_ = type;
  sentGain_ = item->gain();
}

void TeensTrainPop::onTrainCb(TeensModel& model) {
  // The held numbers have to be updated before resetItem() reads them below.
  for (auto [id, left] : model.goodsDic) held_.set(left.getGoodsId(), left.getGoodsNum());
  if (sentType_ == kTraining) {
    day_.setTrainCurNum(model.getCurTrainNum());
    notifications::post(kTrained, day_.getTrainCurNum());
  } else {
    day_.setCurGoodWill(model.getCurGoodWill());
    day_.setMaxGoodWill(model.getMaxGoodWill());
    notifications::post(kCloser, day_.getCurGoodWill());
    notifications::post(kCeiling, day_.getMaxGoodWill());
  }
  CommonTip::show(texts::teens(sentType_ == kTraining ? "train_tip9" : "train_tip10", sentGain_));
  if (sentType_ == kTraining && roomOf(kTraining) < 1) return close();
  // Rows of one type share the same room, so one use changes the useful number in all of them.
  // They go back to 1 picked; rows of the other type keep their number.
  for (const Row& row : rows_)
    if (row.prop->getType() == sentType_) resetItem(row, 1);
}
