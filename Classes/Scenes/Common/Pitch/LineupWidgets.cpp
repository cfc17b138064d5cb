/*
 * Draws the small parts around the pitch: rolling numbers, seats of the bench and tactics panels.
 * A number consists of four strips of digits, and the height of a strip selects the digit it
 * shows. setValue() stores the new value first and then rolls the strips to it, so resetNum() can
 * end a roll at any time by placing them for the stored value.
 */
#include "Scenes/Common/Pitch/LineupWidgets.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Lineup/SubPos.h"
#include "Data/Lineup/TacticsInfo.h"
#include "engine/scene/actions.h"

namespace {

// Height of the strip for each digit. The last one is for the second 0, after the 9.
constexpr float kDigitY[] = {26, 51, 76, 101, 126, 150, 175, 200, 224, 249, 274};
constexpr int kPlaces[] = {1000, 100, 10, 1};
constexpr float kStripX[] = {0, 12, 24, 36}, kStep = 0.1f, kArrowTime = 1.3f;

// 4725 gives 4, 7, 2 and 5. The first place has no remainder step, so the value must not exceed
// 9999, which setValue() ensures.
int digit(int value, int place) { return place == 0 ? value / 1000 : value / kPlaces[place] % 10; }

act::Any turn(int steps, int place, int to) {
  return act::moveTo(kStep * static_cast<float>(steps), {kStripX[place], kDigitY[to]});
}

}  // namespace

bool ScrollNumItem::init() {
  const Ref<Widget> root = loadLayout("scrollNumItem.json");
  for (int i = 0; i < 4; ++i) strips_[i] = root->get("num" + std::to_string(i + 1));
  arrow_ = root->get<ImageView>("img");
  arrow_->setVisible(false);
  setSize(root->size());
  root->setAnchor(0.5f, 0.5f);
  add(root);
  resetNum();
  return true;
}

void ScrollNumItem::onExit() {
  WidgetLayer::onExit();
  // Ends a roll that was cut short, with the strips at the final digits.
  resetNum();
}

void ScrollNumItem::resetNum() {
  for (int i = 0; i < 4; ++i) {
    strips_[i]->stopActions();
    strips_[i]->setPosition(kStripX[i], kDigitY[digit(value_, i)]);
  }
}

void ScrollNumItem::setValue(int value) {
  value = std::clamp(value, 0, 9999);
  // Puts the strips on the old digits, in case an earlier roll is still running, because the new
  // one counts its steps from there.
  resetNum();
  const int before = std::exchange(value_, value);
  // From 0 the number appears at once, without a roll or an arrow.
  if (before == 0) return resetNum();
  if (value == before) return;
  const bool up = value > before;
  arrow_->load(up ? "value_up.png" : "value_down.png");
  arrow_->setVisible(true);
  for (int i = 0; i < 4; ++i) roll(i, digit(before, i), digit(value, i), up);
  // A strip takes at most nine steps, or 0.9 seconds, so all of them are at rest by then.
  run(act::sequence({act::delay(kArrowTime), act::call(this, &ScrollNumItem::imgEvent)}));
}

// A strip that passes the 9 or the 0 jumps to its other 0, and rolls on.
void ScrollNumItem::roll(int place, int from, int to, bool up) {
  if (from == to) return;
  std::vector<act::Any> steps;
  if ((to > from) == up) {
    steps = {turn(std::abs(to - from), place, to)};
  } else {
    // From 199 up to 203, the last strip takes one step from 9 to the second 0, jumps to the first
    // 0 and takes three steps to 3. Back down, it takes three steps to 0, jumps to the second 0
    // and takes one step to 9.
    const int end = up ? 10 : 0, start = up ? 0 : 10;
    steps = {turn(std::abs(end - from), place, end), act::place({kStripX[place], kDigitY[start]}),
             turn(std::abs(to - start), place, to)};
  }
  strips_[place]->run(act::sequence(steps));
}

bool ScrollZongheItem::init() {
  auto* board = add(make<Sprite>("scroll_zh_board.png"));
  setSize(board->size());
  constexpr float kNumbers[] = {-86, 19, 121};
  for (int i = 0; i < 3; ++i) numbers_[i] = add(make<ScrollNumItem>(), kNumbers[i], 0);
  wound_ = add(make<Sprite>("homewound.png"), -178, 0);
  wound_->setVisible(false);
  return true;
}

void ScrollZongheItem::setZongHeValue(int forward, int midfield, int defence) {
  const int values[] = {forward, midfield, defence};
  for (int i = 0; i < 3; ++i) numbers_[i]->setValue(values[i]);
}

SubstituteItem::SubstituteItem() : head_(add(make<Sprite>("headbkg.png"))), kit_(nullptr) {
  head_->setAnchor(0, 0);
  setSize(head_->size());
  // Created here and not in the initializer list, because its place depends on the size taken from
  // the head.
  kit_ = add(make<Sprite>("clothlock.png"), size().middle());
  kit_->setVisible(false);
}

void SubstituteItem::setConfigData(const SubPosVo* place) {
  // The lock is created with the first place and then only shown or hidden. Without a place it is
  // hidden.
  if (place && !lock_)
    lock_ = add(GmControl::createButton("tibusuo.png", "tibusuo.png", {this, &SubstituteItem::suoCallback}),
                size().middle());
  if (lock_) lock_->setVisible(place && place->getStatus() != 1);
}

void SubstituteItem::setClothStatus(int status) {
  kit_->setVisible(status == 1);
  head_->setVisible(status != 1);
}

void SubstituteItem::suoCallback() {
  constexpr int kBenchPlaces = 100;
  openScreen("LineupPop", kBenchPlaces);
}

TacticsItem::TacticsItem(int kind, int tacticsId)
    : picture_(add(make<Sprite>(formatted("tactics_%d.png", tacticsId)))),
      position_(add(make<Label>("", 20.0f), 250, 180)),
      formation_(add(make<Label>("", 20.0f, Size{300, 0}), 250, 165)) {
  setSize(581, 326);
  picture_->setAnchor(0, 0);
  // The two texts grow apart: this one upwards from 180, the formation's downwards from 165,
  // wrapped at a width of 300.
  position_->setAnchor(0, 0);
  formation_->setAnchor(0, 1);
  if (kind == 1 || kind == 2)
    add(make<Sprite>(kind == 1 ? "tactics_att.png" : "tactics_def.png"), 50, 278)->setAnchor(0, 0);
}

// The badge for the kind is set only in the constructor and stays as it is.
void TacticsItem::updateItem(const TacticsVo& tactics) {
  picture_->load(formatted("tactics_%d.png", tactics.getId()));
  position_->setText(tactics.getPositionDesc());
  formation_->setText(tactics.getFormationDesc());
}
