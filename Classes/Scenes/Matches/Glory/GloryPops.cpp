/*
 * Shows the pops of a run on the old glory road: its end, the question before a step, the details
 * of a node and the ways of a step. The first three are built once and then wait for a tap. The
 * last one also runs a timed sequence over its rows, and its close method behaves differently
 * while that sequence is running.
 */
#include "Scenes/Matches/Glory/GloryPops.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Matches/Glory/GloryLooks.h"
#include "Scenes/Matches/Glory/GloryRoad.h"
#include "engine/scene/actions.h"

// ---- the end

bool GloryEndPop::init() {
  setUp({.board = "commonpop.png", .closesAnywhere = true});
  const Vec middle = board()->size().middle();
  addText(texts::match(finished_ ? "gloryMatch2" : "gloryMatch1"), 20, middle.x, middle.y + 36, 0);
  addText(texts::match("gloryMatch3"), 20, middle.x, middle.y - 36, 0);
  return true;
}

// The screen is held weakly because it may disappear while the pop is open. In that case an empty
// callback is passed, so closed_ can't reach a screen that is gone.
void GloryEndPop::close() { closeThen(screen_ ? closed_ : Call<>()); }

// ---- a step

bool GloryGoForwardPop::init() {
  constexpr float kTextWidth = 358, kButtons = 55;
  setUp({.board = "commonpop.png"});
  const Vec middle = board()->size().middle();
  addText(question(), 20, middle.x, middle.y + 56, kTextWidth);
  addText(texts::match("gloryGoForward4"), 20, middle.x, middle.y + 6, kTextWidth);
  addButton("qianjin001_1t.png", "qianjin001_2t.png", middle.x / 2, kButtons, {this, &GloryGoForwardPop::okBtnCallback})
      ->setName("forward");
  addCancel({this, &Pop::close}, {middle.x * 1.5f, kButtons});
  return true;
}

// Begins with the cost and adds where the step may lead. Ids of 4 and 3 name both nodes, D and C.
// With 0 and 2 the larger id is the single real one, so B is named. With two zeros just the cost
// remains.
std::string GloryGoForwardPop::question() const {
  std::string text = texts::match("gloryGoForward1", cost_);
  if (left_ > 0 && right_ > 0)
    text += texts::match("gloryGoForward3", GloryRoad::letterOf(left_), GloryRoad::letterOf(right_));
  else if (const int only = std::max(left_, right_); only > 0)
    text += texts::match("gloryGoForward2", GloryRoad::letterOf(only));
  return text;
}

// The step is confirmed before the pop closes.
void GloryGoForwardPop::okBtnCallback() {
  yes_();
  close();
}

// ---- a node

bool GloryNodeInfoPop::init() {
  setUp({.board = "glr_bkg8.png", .closesOutside = true});
  const Vec middle = board()->size().middle();
  addText(info_.title, 28, middle.x, middle.y + 122, 0);
  addRow("gloryNodeInfo1", info_.probability, 63);
  addRow("gloryNodeInfo2", info_.conditions, 0);
  // A node without awards gets a text in the third row instead of goods, and that row can then sit
  // closer to the others.
  if (info_.awards.empty()) {
    addRow("gloryNodeInfo3", texts::match("gloryNodeInfo4"), -63);
    return true;
  }
  // The row has just its caption; the goods are laid beside it at the same height, -86.
  addRow("gloryNodeInfo3", "", -86);
  showGoods(*board(), info_.awards, {.first = middle + Vec{-28, -86}, .width = 88, .step = 110, .tappable = false});
  return true;
}

// The anchor is the middle of the left edge, so captions of different lengths all begin 248 left
// of the board's middle.
void GloryNodeInfoPop::addRow(const char* captionKey, const std::string& text, float y) {
  const auto row = CommonRichText::parseRichText(20, {}, {texts::match(captionKey), text}, {"color4", "color1"});
  board()->add(row, board()->size().middle() + Vec{-248, y})->setAnchor(0, 0.5f);
}

// ---- the ways

bool GloryRoadPop::init() {
  constexpr float kRows[] = {147, 49, -49, -147};
  // Returns before setUp, so that no board is made for an empty pop.
  if (ways_.empty()) return false;
  setUp({.board = "glr_bkg7.png", .closesAnywhere = true});
  // There are heights for four rows; further ways are left out. The number of rows made so far
  // selects the next height.
  for (auto [place, way] : ways_)
    if (rows_.size() < std::size(kRows)) addRow(way, kRows[rows_.size()]);
  // After half a second a row is revealed, then another after each second. With three rows they
  // come at 0.5, 1.5 and 2.5 seconds, and stopAnimation ends the sequence at 3.5.
  const auto reveal = act::sequence({act::call(this, &GloryRoadPop::revealNext), act::delay(1)});
  run(act::sequence({act::delay(0.5f), act::repeat(reveal, static_cast<int>(rows_.size())),
                     act::call(this, &GloryRoadPop::stopAnimation)}));
  return true;
}

void GloryRoadPop::addRow(const GloryRoadVo& way, float y) {
  auto* plate = board()->add(make<ImageView>("gr_item_bkg1.png"), board()->size().middle() + Vec{0, y});
  plate->add(make<TextView>(way.getTitle(), 18.0f), -243, 16)->setAnchor(0, 0.5f);
  plate->add(make<TextView>(way.getDesc(), 18.0f), -243, -16)->setAnchor(0, 0.5f);
  auto* check = plate->add(make<ImageView>("gr_check_bkg.png"), 214, 0);
  check->setName("taken");
  check->setVisible(false);
  // The plate and the mark are kept with the result, which stays hidden until revealNext reaches
  // this row.
  rows_.push_back({plate, check, way.getChoosed() == 1});
}

// Reveals the next row and counts it. The mark grows from nothing within 0.2 seconds; on a way
// that was not taken it stays invisible.
void GloryRoadPop::revealNext() {
  if (revealed_ == rows_.size()) return;
  const Row& row = rows_[revealed_++];
  row.plate->load(row.chosen ? "gr_item_bkg3.png" : "gr_item_bkg2.png");
  row.check->setVisible(row.chosen);
  row.check->setScale(0);
  row.check->run(act::scaleTo(0.2f, 1));
}

// Reached at the end of the sequence or by an early tap. The flag is cleared first, so that the
// next tap closes the pop. Stopping the actions prevents later steps of the sequence from running
// after the remaining rows were revealed here.
void GloryRoadPop::stopAnimation() {
  animating_ = false;
  stopActions();
  while (revealed_ < rows_.size()) revealNext();
  // A mark may still be growing, or may just have been set to scale 0 by revealNext. Its action is
  // stopped and its full size set, or it would stay small.
  for (const Row& row : rows_) {
    row.check->stopActions();
    row.check->setScale(1);
  }
}

// While rows are still being revealed, a tap finishes that and leaves the pop open.
void GloryRoadPop::close() {
  if (animating_) return stopAnimation();
  closeThen("GloryLayerRoadChoose");
}
