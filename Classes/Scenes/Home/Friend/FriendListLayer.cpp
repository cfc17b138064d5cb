/*
 * Shows the player's friends with the actions on each of them, and two counts below the list. A
 * response to the list request sets the rows, the maximum and the gifts given. After that, single
 * actions change the local records and counts without loading the list again, while the gift to
 * all reloads it. The edit and done buttons switch configType_, which fillRow() passes to each row
 * it fills.
 */
#include "Scenes/Home/Friend/FriendListLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/GainFailure.h"
#include "Scenes/Home/Friend/FriendChatPop.h"
#include "Scenes/Home/Friend/FriendViewLayer.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

namespace {

constexpr int kGiftsADay = 10;

}  // namespace

bool FriendListLayer::init() {
  FriendPage::init();
  addTable("friend list", 30, 65);
  edit_ = addBarButton(*this, GmControl::createTextButton("bianji", {this, &FriendListLayer::onBianji}), "edit", 320);
  // Takes the same place as the edit button, so just one of the two may be visible;
  // setConfigType() keeps it so.
  done_ =
      addBarButton(*this, GmControl::createTextButton("wancheng", {this, &FriendListLayer::onWancheng}), "done", 320);
  done_->setVisible(false);
  inspireAll_ =
      addBarButton(*this, GmControl::createImageButton("btn_text_yjgw.png", {this, &FriendListLayer::oneKeyCallback}),
                   "inspire all", 560);
  addCounts();
  // The layer needs the touches itself, because touchBegan() records the x that tableCellTouched()
  // depends on.
  takeTouches(touchlevel::kDrags, false);
  return true;
}

void FriendListLayer::addCounts() {
  constexpr int kZ = 11;
  const float y = LayoutHelp::getInstance()->getOffsetBottom() + 95;
  add(make<Sprite>("pc_mask.png"), Vec{320, y}, kZ);
  const auto addText = [&](const std::string& text, float x) {
    Label* label = add(make<Label>(text, 20.0f, colors::yellow), Vec{x, y}, kZ);
    label->setAnchor(0, 0.5f);
    return label;
  };
  // Puts a number directly behind its caption, whatever the length of the translated text. A
  // caption at x 10 that is 50 wide puts the number at 60.
  const auto addCount = [&](const char* key, float x, const char* name, const char* start) {
    Label* count = addText(start, x + addText(texts::friends(key), x)->width());
    count->setName(name);
    return count;
  };
  count_ = addCount("renshu", 10, "friend count", "0/0");
  giftsLeft_ = addCount("guwu", 490, "gifts left", "0");
}

void FriendListLayer::onEnter() {
  FriendPage::onEnter();
  requestFriendList();
}

Ref<FriendCell> FriendListLayer::makeRow() {
  const auto row = make<FriendListLayerCell>();
  row->setGuwuCallback({this, &FriendListLayer::guwuCallback});
  row->setSendMsgCallback({this, &FriendListLayer::sendMsgCallback});
  row->setDeleteCallback({this, &FriendListLayer::deleteCallback});
  row->setPingbiCallback({this, &FriendListLayer::pingbiCallback});
  return row;
}

void FriendListLayer::fillRow(FriendCell& row, const ConfigFriendData& record) {
  // The cast holds because makeRow() creates no other kind of row for this table.
  static_cast<FriendListLayerCell&>(row).setData(record, configType_);
}

bool FriendListLayer::touchBegan(const Touch& touch) {
  // Must be recorded here, as tableCellTouched() is told the row but not the position.
  lastTouchX_ = touch.now.x;
  return false;
}

// Opens a friend's club after a tap on the left half of its row. The right half belongs to the buttons.
void FriendListLayer::tableCellTouched(TableView*, TableCell* row) {
  // In a row 640 wide, a touch that began at 319 opens the club, and one at 320 does not.
  if (lastTouchX_ >= row->width() / 2) return;
  const auto view = make<FriendViewLayer>();
  view->setParam(*rows()[static_cast<size_t>(row->index())]);
  LayerController::getInstance()->pushSubLayer(view);
}

void FriendListLayer::updataFriendCount() { count_->setText(formatted("%d/%d", rows().size(), maxFriendCount_)); }

// Takes the number of gifts already given, while the label shows those left: 3 given shows 7. The
// clamp keeps the label from going below 0, so 12 given counts as 10, shows 0 and disables the
// button for all.
void FriendListLayer::updataInspireCount(int given) {
  inspireCount_ = std::clamp(given, 0, kGiftsADay);
  giftsLeft_->setText(kGiftsADay - inspireCount_);
  inspireAll_->setEnabled(inspireCount_ < kGiftsADay);
}

void FriendListLayer::onFriendListCb(FriendModel& model) {
  // After a failure the old rows and counts stay as they were.
  if (!takeList(model)) return;
  // Has to be stored before updataFriendCount(), which puts it into the label.
  maxFriendCount_ = model.getFriendMaxCount();
  updataFriendCount();
  updataInspireCount(model.getInspireCount());
}

// ---- gifts and messages

void FriendListLayer::guwuCallback(Control* button) {
  askAbout(button, &FriendListLayer::onFriendEnhanceCb, &FriendModel::getFriendEnhance);
}

void FriendListLayer::onFriendEnhanceCb(FriendModel& model) {
  if (showGainFailure(model)) return;
  CommonTip::show(texts::friends("tili"));
  // Changes the record in the list itself, so the redraw() that follows fills the row with the new
  // status. The result is null if the list no longer has the club.
  if (FriendVo* club = requestedClub()) club->setStatus(1);
  redraw();
  // Counts the gift locally instead of asking the server: after the fourth gift the label goes
  // from 7 to 6.
  updataInspireCount(inspireCount_ + 1);
}

void FriendListLayer::onOneKeyGuwuCb(FriendModel& model) {
  if (showGainFailure(model)) return;
  CommonTip::show(texts::friends("tili2", model.getGainedTili()));
  // This gift can concern many clubs, so the rows and counts are loaded afresh rather than changed
  // one by one.
  requestFriendList();
}

void FriendListLayer::sendMsgCallback(Control* button) {
  // A button that leads to no club opens nothing.
  if (const FriendVo* club = clubOf(button)) FriendChatPop::show(*club);
}

// ---- editing

void FriendListLayer::setConfigType(FriendListLayerCell::ConfigType type) {
  // Must be set before redraw(), or the rows would be filled in the old mode.
  configType_ = type;
  const bool editing = type == FriendListLayerCell::kEditing;
  done_->setVisible(editing);
  edit_->setVisible(!editing);
  inspireAll_->setVisible(!editing);
  redraw();
}

void FriendListLayer::deleteCallback(Control* button) {
  askAbout(button, &FriendListLayer::onFriendDeleteCb, &FriendModel::getFriendDelete);
}

void FriendListLayer::onFriendDeleteCb(FriendModel& model) {
  if (CommonTip::showFailure(model)) return;
  // Comes before the count, which is taken from the rows: "12/50" turns into "11/50".
  removeAsked();
  updataFriendCount();
}

void FriendListLayer::pingbiCallback(Control* button) {
  askAbout(button, &FriendListLayer::onPingbiCb, &FriendModel::getFriendShield);
}

void FriendListLayer::onPingbiCb(FriendModel& model) {
  if (CommonTip::showFailure(model)) return;
  // A shielded club also leaves the friends, so the count falls just as after a deletion.
  removeAsked();
  updataFriendCount();
  CommonTip::show(texts::friends("friend_pingbi_succ"));
}
