/*
 * Runs a bingo board of five by five panes, fed by numbers from a draw machine. enterCb() shows a
 * complete board, after loading as well as after a reset. rollCb() stores the result of a draw at
 * once and then plays it: the machine runs, the balls appear one by one, the circles fill, and a
 * completed line grows before its award changes. endDraw() can cut this short at any moment.
 * Touches stay covered until the last ball is out.
 */
#include "Scenes/Festivals/Anniversary/FourYearBingoLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/Anniversary/BingoBalls.h"
#include "Scenes/Festivals/Anniversary/CelebrationPrize.h"
#include "Scenes/Festivals/Anniversary/FourYearBingoGetPop.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

// kPool is how many numbers a board can draw in all; kCircle is the tag by which circleOf() finds
// a circle again.
constexpr int kSide = 5, kPool = 99, kBingoRule = 93, kCircle = 101;
// 5 rows, 5 columns and 1 diagonal make 11. Once that many awards are ready or taken,
// rollBtnCallback() refuses further draws.
constexpr int kAwards = 2 * kSide + 1;  // for the rows, the columns and the one diagonal that counts
// The height of the panel, and the distances from its upper edge to the machine and to the machine's buttons.
constexpr float kDepth = 885, kMachine = 657, kButtons = kMachine + 186;

const Door fourYearBingoDoor{"FourYearBingoLayer", [](int id) { return make<FourYearBingoLayer>(id); }};

std::vector<std::string> drawnNumbers(const std::string& joined) {
  // Splitting is skipped for an empty string, so that a new board has no balls at all.
  return joined.empty() ? std::vector<std::string>() : splitText(joined, "-");
}

// Returns the position of an award, from the middle of the board of awards.
Vec awardPlace(int row, int col) {
  // There are six entries for five panes, because awards lie one step beyond the board: row 2,
  // column 5 gives {196, 37}. Values out of range are moved to the nearest edge.
  constexpr float kRows[] = {198, 116, 37, -39, -118, -196}, kCols[] = {-197, -118, -39, 40, 117, 196};
  return {kCols[std::clamp(col, 0, kSide)], kRows[std::clamp(row, 0, kSide)]};
}

}  // namespace

bool FourYearBingoLayer::init() {
  setUp("BingoLayer.json", kDepth);
  addBarButton("ljcz", {this, &Self::chongZhiBtCallback});
  add(CommonRulePop::button(kBingoRule), inBar(560), 2);
  root_->get("btn_get")->onTap(this, &Self::showWhereToGet);
  // endDraw() uses the machine, its buttons, the balls and the cover without null tests, so init()
  // has to create all of them.
  addMachine();
  const Vec end = behind(*root_->get("lab_left_card"), 1);
  tickets_ = root_->addNode(make<LabelCoin>("0", 18.0f, Currency::BingoTicket), end.x, end.y);
  tickets_->setName("tickets");
  tickets_->setColor(colors::white);
  balls_ = make<BingoBalls>(*root_->get<ListView>("listView"));
  cover_ = add(make<TouchCover>());
  return true;
}

void FourYearBingoLayer::onExit() {
  // Stops the timers and puts the cover away before the layer goes, so it doesn't come back in the
  // middle of a draw.
  endDraw();
  CelebrationPanel::onExit();
}

void FourYearBingoLayer::showWhereToGet() { keepPop(FourYearBingoGetPop::show()); }

void FourYearBingoLayer::requestInfo() {
  model_.ask(this, &Self::enterCb, &FourYearBingoModel::getBingoInfo, activityId());
}

void FourYearBingoLayer::enterCb(FourYearBingoModel& model) {
  // Must come first: it fills the circles of an unfinished draw and shows the old balls, and the
  // updates below then replace both.
  endDraw();
  board_ = model.bingoVo;
  std::vector<std::string> numbers = drawnNumbers(board_.getOwnNum());
  // Taken before the numbers are moved into show(). With all of them counted as revealed, no ball
  // stays hidden.
  const size_t count = numbers.size();
  showTimeLeft(board_.getCountDown());
  updateTicket();
  updateTable();
  updateAward();
  updateTip();
  balls_->show(std::move(numbers), count);
  // Scheduled after endDraw(), which would cancel it.
  if (balls_->needsScrolling()) scheduleOnce(&Self::scrollBallList, 0.5f);
}

void FourYearBingoLayer::updateTicket() { tickets_->setText(std::to_string(board_.getNum())); }

void FourYearBingoLayer::updateTip() {
  // The tip is on for an award to claim, or while the board's status is 1, which rollCb() works
  // out again from the tickets.
  const bool waits = countAwards(BinguTableVo::Ready) > 0 || board_.getStatus() == 1;
  TipUtil::getInstance()->setFourYearBingoStatus(waits);
}

// ---- the board

RingBar* FourYearBingoLayer::circleOf(const std::string& place) {
  // Circles are made on first use as children of the pane's label, and found again by tag. Depth
  // -1 puts them behind the number. Returns null if the layout has no label for the place.
  auto* label = root_->get("img_form_bg")->find<Widget>("lab" + place);
  if (!label) return nullptr;
  if (auto* circle = as<RingBar>(label->child(kCircle))) return circle;
  return label->addNode(make<RingBar>("", "bingo_circle.png"), 0, 0, -1, kCircle);
}

void FourYearBingoLayer::updateTable() {
  // An incomplete board is left as it was.
  if (board_.paneDic.count() != kSide * kSide) return;
  for (auto [place, pane] : board_.paneDic) {
    RingBar* circle = circleOf(place);
    if (!circle) continue;
    root_->get("img_form_bg")->get<TextView>("lab" + place)->setText(pane.getNum());
    circle->setValue(pane.getStatus() == BinguTableVo::kDrawn ? 1 : 0);
  }
  showLines(board_.getLastRow(), board_.getLastCol(), false);
}

// Returns whether all panes of a line were drawn. Missing panes count as drawn.
bool FourYearBingoLayer::isConnected(int row, int col, int rowStep, int colStep) const {
  for (int i = 0; i < kSide; ++i) {
    // Walks five panes from the start in the given steps. Column 3 is (0, 3, 1, 0), which visits
    // rows 0 to 4 of that column.
    const BinguTableVo* pane = board_.paneDic.at(binguPlace(row + i * rowStep, col + i * colStep));
    if (pane && pane->getStatus() == 0) return false;
  }
  return true;
}

// Shows the full lines through a pane.
void FourYearBingoLayer::showLines(int row, int col, bool grows) {
  constexpr float kRows[] = {709, 627, 548, 472, 393}, kCols[] = {122, 201, 279, 361, 437};
  // The last pane can be -1, which means none; its lines are then hidden.
  const bool hasRow = row >= 0 && row < kSide, hasCol = col >= 0 && col < kSide;
  if (hasRow) root_->get("img_row")->setY(kRows[row]);
  if (hasCol) root_->get("img_col")->setX(kCols[col]);
  showLine("img_row", hasRow && isConnected(row, 0, 0, 1), grows);
  showLine("img_col", hasCol && isConnected(0, col, 1, 0), grows);
  // Only the diagonal from (0, 0) to (4, 4) counts, so the pane must have equal row and column.
  showLine("img_dia", hasRow && row == col && isConnected(0, 0, 1, 1), grows);
}

void FourYearBingoLayer::showLine(const char* name, bool isFull, bool grows) {
  constexpr float kGrow = 1;
  Widget* line = root_->get(name);
  // A growth that is still running would otherwise change the scale set below.
  line->stopActions();
  line->setVisible(true);
  // A line is hidden by scale 0, not by visibility, so that it can grow from there.
  line->setScale(isFull && !grows ? 1 : 0);
  if (isFull && grows) line->run(act::scaleTo(kGrow, 1));
}

// ---- the awards for lines

int FourYearBingoLayer::countAwards(BinguTableVo::Award status) const {
  int count = 0;
  for (auto [place, award] : board_.awardDic) count += award.getStatus() == status;
  return count;
}

void FourYearBingoLayer::updateAward() {
  constexpr float kWidth = 75;
  constexpr Vec kMark{0, -26};
  auto* panel = root_->find<Widget>("panel_pro");
  if (!panel) return;
  // All pictures are made anew, so this can run after each change of the awards.
  panel->removeAll();
  for (auto [place, award] : board_.awardDic) {
    const GoodsExVo* goods = award.propDic.at(0);
    if (!goods) continue;
    const Vec middle = awardPlace(award.getRow(), award.getCol());
    auto* picture = panel->add(make<ImageView>(formatted("%d.png", goods->getGoodsId())), middle);
    picture->setName("award " + place);
    // The picture holds its own reference, so the award stays valid for giftCallback() even after
    // another object takes its place in awardDic.
    picture->setUserObject(Ref<Object>(&award));
    picture->onTap(this, &Self::giftCallback);
    auto* mask = picture->addNode(make<Sprite>("num_mask.png"), 0, 0);
    // Puts the mask 2 inside the corner: for a picture of 100 and a mask of 40, 50 - 20 - 2 = 28
    // from the middle.
    mask->setPosition(picture->size().middle() - mask->size().middle() - Vec{2, 2});
    addText(*mask, formatted("x%d", goods->getGoodsNum()), {mask->width() - 5, mask->height() / 2},
            {.size = 22, .color = {255, 170, 0}, .anchor = 1});
    // Shrinks the mask and the amount along with the picture, as they are its children. The mark
    // below is added to the panel and keeps its size.
    scaleToWidth(*picture, kWidth);
    const int status = award.getStatus();
    if (status != BinguTableVo::Ready && status != BinguTableVo::Taken) continue;
    panel
        ->add(make<ImageView>(status == BinguTableVo::Ready ? "bingo_lingqu.png" : "bingo_yilingqu.png"),
              middle + kMark)
        ->setName(place);
  }
}

void FourYearBingoLayer::giftCallback(Widget* picture) {
  const auto& award = *as<BinguTableVo>(picture->userObject());
  // An award that can't be claimed shows where its goods come from instead.
  if (award.getStatus() != BinguTableVo::Ready) {
    if (const GoodsExVo* goods = award.propDic.at(0)) showWhereFrom(goods->getGoodsId());
    return;
  }
  const std::string place = binguPlace(award.getRow(), award.getCol());
  // claimed_ changes only when the request is accepted, so a refused tap can't alter which award
  // lignquCb() marks.
  if (model_.ask(this, &Self::lignquCb, &FourYearBingoModel::getLingquAward, activityId(), award.getRow(),
                 award.getCol()))
    claimed_ = place;
}

void FourYearBingoLayer::lignquCb(FourYearBingoModel& model) {
  // Marks the award locally instead of loading the board again.
  if (BinguTableVo* award = board_.awardDic.at(claimed_)) award->setStatus(BinguTableVo::Taken);
  updateAward();
  updateTip();
  gain(model.rewardDic);
}

// ---- a draw

void FourYearBingoLayer::addMachine() {
  // Heights count from the lower edge of area_, distances from the top: the machine hangs at 885 -
  // 657 = 228.
  machine_ = area_->addNode(freshArmature("kq_lucky", "bingo"), 10, kDepth - kMachine);
  machine_->setAnchor(0, 1);
  machine_->onMovement({this, &Self::onMachineStopped});
  // Adds an empty picture as display 1 of the bone. showMachineRunning() switches between it and
  // the moving balls, which are display 0.
  if (Bone* balls = machine_->bone("Layer4")) balls->setDisplay(make<Sprite>("EMPTY.png"), 1);
  ball_ = area_->addNode(make<Sprite>("bingo_ball_ani.png"), 260, kDepth - kMachine - 210);
  ballNumber_ = ball_->add(make<Label>("", 20.0f, colors::black), ball_->size().middle());
  const auto addDraw = [this](float x, const char* name, void (Self::*tapped)()) {
    auto* button = area_->addNode(GmControl::createButton("bingo_btn_scroll1t.png", "bingo_btn_scroll2t.png",
                                                          "bingo_btn_scroll1t.png", {this, tapped}),
                                  x, kDepth - kButtons, 2);
    button->setName(name);
    return button;
  };
  drawOne_ = addDraw(76, "draw one", &Self::drawOne);
  drawTen_ = addDraw(154, "draw ten", &Self::drawTen);
  // Needs ball_, so it comes after the parts are made.
  showMachineRunning(false);
}

void FourYearBingoLayer::showMachineRunning(bool runs) {
  if (Bone* balls = machine_->bone("Layer4")) balls->show(runs ? 0 : 1);
  ball_->setVisible(false);
}

void FourYearBingoLayer::rollBtnCallback(int numbers) {
  if (isOver()) return void(CommonTip::show(texts::activity("facupend")));
  if (countAwards(BinguTableVo::Ready) + countAwards(BinguTableVo::Taken) == kAwards)
    return void(CommonTip::show(texts::activity("bingo_finish_tip")));
  const int left = kPool - static_cast<int>(balls_->count());
  // A draw of several may ask for more than is left. With 94 drawn, a ten has only 5 to get: it
  // needs 5 tickets, and the player is asked first.
  const bool isRest = numbers > 1 && left < numbers;
  if (board_.getNum() < (isRest ? left : numbers)) return void(CommonTip::show(texts::activity("bingo_tip")));
  if (!isRest) return requestRoll(numbers);
  keepPop(CsCommonPop::show("", texts::activity("bingo_not_enought_num_tip", left), {this, &Self::rollTipCb, left}));
}

void FourYearBingoLayer::rollTipCb(int left) {
  // With nothing left, confirming the question sends no request.
  if (left > 0) requestRoll(left);
}

void FourYearBingoLayer::requestRoll(int numbers) {
  // rollCb() uses the stored count to choose which button turns.
  if (model_.ask(this, &Self::rollCb, &FourYearBingoModel::getTrunAward, activityId(), numbers)) sentNumbers_ = numbers;
}

void FourYearBingoLayer::rollCb(FourYearBingoModel& model) {
  constexpr int kWorthIt = 9;
  constexpr float kTurn = 0.5f;
  // The data is brought up to date before any animation, so endDraw() can show the right balls and
  // circles at any time.
  const BinguDrawVo& draw = model.drawVo;
  board_.setNum(draw.getTicket());
  // Keeps the tip right without a new load: 10 tickets or more set the status to 1, 9 set it to 0.
  board_.setStatus(draw.getTicket() > kWorthIt);
  board_.setOwnNum(draw.getTotalNumStr());
  filling_.clear();
  for (const std::string& place : draw.coordinates) {
    if (BinguTableVo* pane = board_.paneDic.at(place)) pane->setStatus(BinguTableVo::kDrawn);
    // The circles of the new panes are only collected here; updateProgress() fills them.
    if (RingBar* circle = circleOf(place)) filling_.push_back(circle);
  }
  // Replaces just the awards in the response. Their pictures wait for laterUpdateAward(), when the
  // line has grown.
  for (auto [place, award] : draw.awardDic) board_.awardDic.set(place, Ref(&award));
  updateTicket();
  updateTip();

  const std::vector<std::string> fresh = drawnNumbers(draw.getCurNumStr());
  std::vector<std::string> all = drawnNumbers(draw.getTotalNumStr());
  // The new numbers are at the end of the list: with 30 in all and 10 new, 20 are shown at once
  // and 10 stay hidden. The min() prevents an underflow of the unsigned difference.
  const size_t before = all.size() - std::min(fresh.size(), all.size());
  balls_->show(std::move(all), before);
  lastRow_ = draw.getLastRow();
  lastCol_ = draw.getLastCol();
  // If the layer has left the stage by the time of the answer, the result is shown without
  // animation.
  if (!isOnStage()) return endDraw();

  if (balls_->needsScrolling()) scheduleOnce(&Self::scrollBallList, 0.5f);
  if (!fresh.empty()) ballNumber_->setText(fresh.back());
  Node* button = sentNumbers_ == 1 ? drawOne_ : drawTen_;
  // Starts from the upright position, then turns a quarter and back in half a second each.
  button->setRotation(0);
  button->run(act::sequence({act::rotateTo(kTurn, 90), act::rotateTo(kTurn, 0)}));
  // With no pane hit there is nothing to fill, and no line can be completed.
  if (!filling_.empty()) schedule(&Self::updateProgress);
  showMachineRunning(true);
  machine_->play("Animation1");
  cover_->show();
}

void FourYearBingoLayer::onMachineStopped(const MovementEvent& event) {
  // The cover is up only while a draw plays, so an event that comes after endDraw() starts
  // nothing.
  if (event.kind != MovementEvent::Complete || !cover_->isUp()) return;
  ball_->setVisible(true);
  // One ball every 0.2 seconds, so ten take about two seconds.
  schedule(&Self::reveal, 0.2f);
}

void FourYearBingoLayer::reveal() {
  // revealNext() returns false with the last ball, which ends the timer and lets touches through
  // again.
  if (balls_->revealNext()) return;
  unschedule(&Self::reveal);
  cover_->hide();
}

void FourYearBingoLayer::updateProgress(float seconds) {
  constexpr float kSpeed = 0.6f, kLineGrows = 1;
  bool areFull = true;
  for (RingBar* circle : filling_) {
    // At 0.6 a second an empty circle is full after about 1.7 seconds, whatever the frame rate.
    circle->setValue(circle->value() + kSpeed * seconds);
    areFull = areFull && circle->value() >= 1;
  }
  if (!areFull) return;
  unschedule(&Self::updateProgress);
  filling_.clear();
  // Compares with the last pane already shown on the board; if it is the same, or there is none,
  // no line grows and the awards are not redrawn.
  const bool isSame = lastRow_ == board_.getLastRow() && lastCol_ == board_.getLastCol();
  if (lastRow_ == -1 || lastCol_ == -1 || isSame) return;
  showLines(lastRow_, lastCol_, true);
  // Stored only now, because the comparison above needs the earlier values.
  board_.setLastRow(lastRow_);
  board_.setLastCol(lastCol_);
  // The delay equals kGrow in showLine(), so the award changes when the line has its full length.
  // Keep the two in step.
  scheduleOnce(&Self::laterUpdateAward, kLineGrows);
}

void FourYearBingoLayer::laterUpdateAward() { updateAward(); }

void FourYearBingoLayer::scrollBallList() { root_->get<ListView>("listView")->scrollToEnd(0.1f); }

// Ends the animation of a draw, and shows the result at once.
void FourYearBingoLayer::endDraw() {
  // Also cancels a pending scroll and a pending update of the awards, so callers schedule their
  // own timers after this.
  unscheduleAll();
  machine_->stop();
  showMachineRunning(false);
  for (Node* button : {drawOne_, drawTen_}) {
    button->stopActions();
    button->setRotation(0);
  }
  // Emptying filling_ in the same step keeps a later call from filling these circles again on a
  // new board.
  for (RingBar* circle : std::exchange(filling_, {})) circle->setValue(1);
  balls_->showAll();
  cover_->hide();
}

// ---- a new board

void FourYearBingoLayer::chongZhiBtCallback() {
  constexpr size_t kLeast = 50;
  if (isOver()) return void(CommonTip::show(texts::activity("facupend")));
  // A board can be replaced only after 50 numbers have been drawn.
  if (balls_->count() < kLeast) return void(CommonTip::show(texts::activity("bingo_reset_tip1")));
  // The question differs when there are awards still to claim.
  const char* question = countAwards(BinguTableVo::Ready) > 0 ? "bingo_reset_tip2" : "bingo_reset_tip3";
  keepPop(CsCommonPop::show("", texts::activity(question), {this, &Self::requestReset}));
}

void FourYearBingoLayer::requestReset() {
  // The answer is a whole new board, so enterCb() handles it just like the first load.
  model_.ask(this, &Self::enterCb, &FourYearBingoModel::chongzhiBingo, activityId());
}
