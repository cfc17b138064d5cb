/*
 * Runs a bingo board: tickets draw numbers, drawn numbers mark cells, and full lines and the total
 * of lines earn prizes to claim. enterCb() copies the model's board into board_, and all drawing
 * reads that copy. A roll goes through roll(), rollCb() and handAward(), which changes the copy,
 * and then showAni() lets the marks bounce line by line under a touch cover. A prize that is ready
 * gets a glow and a button from createAniPro(); showTaken() removes both once the claim is
 * answered.
 */
#include "Scenes/Draws/Bingo/LuxuryBingoLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Goods.h"
#include "Scenes/Common/Effects/HeadGlow.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

// kGlow and kClaim are tags of children in a prize's slot, by which they are found and removed
// again.
constexpr int kLines = 12, kGlow = 902, kClaim = 901;
constexpr float kPrizeWidth = 68;

const Door bingoDoor{"LuxuryBingoLayer", [](int id) { return make<LuxuryBingoLayer>(id); }};

// Line and sum prizes can share a name because they hang in different parents, which prizesOf()
// selects by kind.
std::string prizeName(int index) { return formatted("prize %d", index); }

// Splits a text like "3-17-22" into its numbers.
std::vector<int> numbersOf(const std::string& joined) {
  // Only the first "#" group counts, and a text without one gives an empty list.
  const std::vector<std::vector<int>> one = splitNumbers(joined, "#", "-");
  return one.empty() ? std::vector<int>() : one.front();
}

}  // namespace

bool LuxuryBingoLayer::init() {
  constexpr float kOverStrip = 20;
  addStandingGround("lb_bg.png");
  root_ = addLayout("LuxuryBingoLayer.json", {width() / 2, top() + kOverStrip}, {0.5f, 1});
  Widget* time = root_->get("timebg");
  countdown_ = addLeftTimer(*time, {0, time->get("timeDesc")->position().y}, {.size = 22});
  Widget* board = root_->get("bg");
  marks_ = board->get("panel2");
  linePrizes_ = board->get("panel4");
  sumPrizes_ = root_->get("bg2")->get("award");
  for (const char* icon : {"imgt_1", "imgt_2"}) root_->get<ImageView>(icon)->load("1168.png");
  root_->get("btn1")->onTap(this, &LuxuryBingoLayer::rollOne);
  root_->get("btn2")->onTap(this, &LuxuryBingoLayer::rollTen);
  // Has to exist from the start, since onExit() reaches it through stopAni() even if nothing was
  // ever rolled.
  cover_ = add(make<TouchCover>());
  return true;
}

// Stops the bounce while the marks and the cover are still there, so that no mark stays at a
// half-way scale.
void LuxuryBingoLayer::onExit() {
  stopAni();
  ActivityPanel::onExit();
}

void LuxuryBingoLayer::requestInfo() {
  model_.ask(this, &LuxuryBingoLayer::enterCb, &LuxuryBingoModle::getActivityInfo, activityId());
}

void LuxuryBingoLayer::enterCb(LuxuryBingoModle& model) {
  // Must come first, as every update below reads board_ and not the model.
  board_ = model.board;
  showCountdown(*root_->get("timebg")->get("timeDesc"), *countdown_, board_.getRemainingTime(), {.middle = 0});
  updateTicket();
  updateTable();
  updateBar();
  updateAward();
  updateTip();
}

void LuxuryBingoLayer::updateTicket() {
  const int held = board_.getBingoCount();
  for (const auto& [name, need] : {std::pair{"ticket1", 1}, std::pair{"ticket2", 10}}) {
    auto* tickets = root_->get<TextView>(name);
    // The need stands before the stock: with 7 tickets the first reads 1/7 in green and the second
    // 10/7 in white.
    tickets->setText(formatted("%d/%d", need, held));
    tickets->setColor(held >= need ? colors::green : colors::white);
  }
}

void LuxuryBingoLayer::updateTable() {
  Widget *values = root_->get("bg")->get("panel3"), *taken = root_->get("bg")->get("panel5");
  for (auto [index, lattice] : board_.latticeDic) {
    Widget* shown = mark(lattice.getIndex());
    // A cell without a mark in the layout is skipped, its value included.
    if (!shown) continue;
    shown->setVisible(lattice.getStatus() == LatticeVo::kMarked);
    values->get<PictureTextView>(formatted("num1_%d", lattice.getIndex()))->setText(lattice.getValue());
  }
  // Old glows and claim buttons are children of the slots and go with them.
  linePrizes_->removeAll();
  for (int line = 1; line <= kLines; ++line) {
    LinePrizeVo* prize = board_.linePrizeDic.at(line);
    if (!prize) continue;
    Widget* claimed = taken->get(formatted("img1_%d", line));
    claimed->setVisible(prize->getStatus() == LinePrizeVo::Taken);
    // The slot has to be added before createAniPro(), which looks it up by name. The picture for a
    // claimed prize also gives the slot its place.
    addPrize(*linePrizes_, claimed->position(), *prize);
    if (prize->getStatus() == LinePrizeVo::Ready) createAniPro(LinePrizeVo::Line, line);
  }
}

void LuxuryBingoLayer::updateBar() {
  constexpr float kLong = 504, kHigh = 15;
  Widget& frame = *root_->get("bg2");
  const int lines = board_.getSpeed();
  frame.get<PictureTextView>("totleNum")->setText(lines);
  for (const char* bar : {"bar1", "bar2"}) frame.get(bar)->setVisible(lines > 0);
  if (lines <= 0) return;
  Widget* number = frame.get("num");
  number->setScale(lines > 9 ? 3.2f : 2.8f, number->scaleY());
  // The bar is full at 12 lines: 6 lines give 504 * 6 / 12 = 252. More than 12 do not stretch it
  // further, although the number above still shows the real count.
  frame.get("bar2")->setSize(kLong * static_cast<float>(std::min(lines, kLines)) / kLines, kHigh);
}

void LuxuryBingoLayer::updateAward() {
  constexpr Vec kPlaces[] = {{184, 54}, {274, 54}, {546, 54}};
  sumPrizes_->removeAll();
  Widget* taken = root_->get("bg2")->get("award_arr");
  size_t shown = 0;
  for (auto [index, prize] : board_.sumPrizeDic) {
    if (shown == std::size(kPlaces)) break;
    taken->get(formatted("img%d", static_cast<int>(shown) + 1))->setVisible(prize.getStatus() == LinePrizeVo::Taken);
    // A prize without goods uses up no place, so the next prize moves into it. Prizes beyond the
    // three places are not shown.
    if (!addPrize(*sumPrizes_, kPlaces[shown], prize)) continue;
    ++shown;
    if (prize.getStatus() == LinePrizeVo::Ready) createAniPro(LinePrizeVo::Sum, prize.getIndex());
  }
}

void LuxuryBingoLayer::updateTip() {
  // A flag, not a count: one ready prize of either kind sets it to 1.
  int ready = 0;
  for (const auto* prizes : {&board_.linePrizeDic, &board_.sumPrizeDic})
    for (auto [index, prize] : *prizes) ready |= prize.getStatus() == LinePrizeVo::Ready;
  TipUtil::getInstance()->setLuxuryBingoStatus(ready);
}

// ---- prizes

// Shows the first of the prize's goods. Returns null if it has none.
Widget* LuxuryBingoLayer::addPrize(Widget& on, Vec place, LinePrizeVo& prize) {
  const Ref<GoodsExVo> first(prize.awardDic.first());
  const auto slot = make<Widget>();
  slot->setName(prizeName(prize.getIndex()));
  const bool isPackage = first && first->getGoodsType() == goods::kPackage;
  if (isPackage) scaleToWidth(*slot->add(make<ImageView>("propertybkg000.png")), kPrizeWidth);
  const std::vector<TapItem*> icons = showGoods(*slot, first, {.width = kPrizeWidth, .origin = "2"});
  // The slot is not yet added to the panel here, so returning drops it and leaves nothing behind.
  if (icons.empty()) return nullptr;
  slot->setUserObject(Ref<Object>(icons.front()));  // for createAniPro()
  if (isPackage) {
    icons.front()->setUserObject(first);
    icons.front()->onTap(this, &LuxuryBingoLayer::packageCallback);
  }
  return on.add(slot, place);
}

// Only addPrize() attaches this, and it stores the package on the icon just before, so the cast
// has an object to find.
void LuxuryBingoLayer::packageCallback(Node* icon) {
  PropertyPop::showProperty(texts::popup("libao"), as<GoodsExVo>(icon->userObject())->propList, parent(), true);
}

// Lets a prize glow, and adds a button that claims it.
void LuxuryBingoLayer::createAniPro(LinePrizeVo::Kind kind, int index) {
  auto* slot = prizesOf(kind).find<Widget>(prizeName(index));
  // A prize that has its button already is left alone, so reporting it as ready twice does not
  // stack glows. A prize that is not shown has no slot and gets nothing.
  if (!slot || slot->child(kClaim)) return;
  auto* light = slot->addNode(make<Sprite>(), 0, 0, 1, kGlow);
  // The light is scaled like the prize's icon, so that it does not cover the neighbours.
  light->setScale(as<Node>(slot->userObject())->scaleX());
  runHeadGlow(*light);
  // Lies above the glow and covers the width of the prize, so a tap on the prize claims it instead
  // of reaching the icon below.
  auto* button =
      slot->addNode(GmControl::createImageScanle9Button("EMPTY.png", {kPrizeWidth, kPrizeWidth}, touchlevel::kFront), 0,
                    0, 2, kClaim);
  button->setName(formatted(kind == LinePrizeVo::Line ? "claim line %d" : "claim sum %d", index));
  button->setUserObject(make<Box<int>>(kind == LinePrizeVo::Line ? index : -index));
  button->onTap(this, &LuxuryBingoLayer::lingquCallback);
}

// Updates the copy in board_ along with the picture, so that updateTip() no longer counts the
// prize as ready.
void LuxuryBingoLayer::showTaken(LinePrizeVo::Kind kind, int index) {
  if (LinePrizeVo* prize = recordsOf(kind).at(index)) prize->setStatus(LinePrizeVo::Taken);
  if (Node* slot = prizesOf(kind).find(prizeName(index))) {
    slot->removeByTag(kGlow);
    slot->removeByTag(kClaim);
  }
  const bool isLine = kind == LinePrizeVo::Line;
  Widget* taken = isLine ? root_->get("bg")->get("panel5") : root_->get("bg2")->get("award_arr");
  if (Node* shown = taken->find(formatted(isLine ? "img1_%d" : "img%d", index))) shown->setVisible(true);
}

void LuxuryBingoLayer::lingquCallback(Control* button) {
  const int number = numberIn(button->userObject());
  const LinePrizeVo::Kind kind = number > 0 ? LinePrizeVo::Line : LinePrizeVo::Sum;
  // If ask() returns false, claimedKind_ and claimed_ keep their values, so the answer to an
  // earlier claim still finds its own prize.
  if (!model_.ask(this, &LuxuryBingoLayer::getAwardCb, &LuxuryBingoModle::getAward, activityId(), kind,
                  std::abs(number)))
    return;
  claimedKind_ = kind;
  claimed_ = std::abs(number);
}

void LuxuryBingoLayer::getAwardCb(LuxuryBingoModle& model) {
  // Has to precede updateTip(), which would otherwise still see this prize as ready.
  showTaken(claimedKind_, claimed_);
  updateTip();
  gain(model.awardDic);
}

// ---- a roll

void LuxuryBingoLayer::roll(int tickets) {
  // Too few tickets end in a tip, and no request is sent.
  if (board_.getBingoCount() < tickets) return void(CommonTip::show(texts::activity("not_enought_pro")));
  model_.ask(this, &LuxuryBingoLayer::rollCb, &LuxuryBingoModle::getBinguo, activityId(), tickets);
}

void LuxuryBingoLayer::rollCb(LuxuryBingoModle& model) {
  // A response without a ticket count leaves the old count in place.
  board_.setBingoCount(model.ticketsLeft.value_or(board_.getBingoCount()));
  // Comes before the updates because it sets the line total for updateBar() and the ready prizes
  // for updateTip().
  handAward(model.roll);
  updateTicket();
  updateBar();
  updateTip();
  gain(model.roll.awardDic, {this, &LuxuryBingoLayer::showAni});
}

void LuxuryBingoLayer::handAward(const BinguoAwardVo& roll) {
  constexpr size_t kMostDrawn = 10;
  board_.setSpeed(roll.getSpeed());
  std::vector<int> drawn = numbersOf(roll.getLattice());
  // Can only shorten the list: three numbers stay three, twelve become ten.
  drawn.resize(std::min(drawn.size(), kMostDrawn));
  bouncing_.clear();
  for (auto [index, lattice] : board_.latticeDic) {
    // The roll names the values printed on the cells, not their indexes: a drawn 17 marks the cell
    // whose value is 17, wherever it lies. Values of 0 or less never match.
    if (lattice.getValue() <= 0 || std::ranges::find(drawn, lattice.getValue()) == drawn.end()) continue;
    lattice.setStatus(LatticeVo::kMarked);
    Widget* shown = mark(lattice.getIndex());
    if (!shown) continue;
    shown->setVisible(true);
    // Remembered for a roll without a full line; showAni() replaces the list when there is one.
    bouncing_.push_back(shown);
  }
  pendingLines_.clear();
  for (const auto kind : {LinePrizeVo::Line, LinePrizeVo::Sum})
    for (const int index : numbersOf(kind == LinePrizeVo::Line ? roll.getLinePrize() : roll.getSumPrize())) {
      LinePrizeVo* prize = recordsOf(kind).at(index);
      if (!prize) continue;
      prize->setStatus(LinePrizeVo::Ready);
      // Only lines are queued, as a sum prize has no cells of its own to bounce.
      if (kind == LinePrizeVo::Line) pendingLines_.push_back(index);
      createAniPro(kind, index);
    }
}

// ---- the bouncing marks

Widget* LuxuryBingoLayer::mark(int lattice) const { return marks_->find<Widget>(formatted("img1_%d", lattice)); }

// Lets the marks of the next full line bounce. Without a full line, the marks of this roll bounce.
void LuxuryBingoLayer::showAni() {
  constexpr float kInLine = 0.1f, kAlone = 0.2f;
  // This is the follow-up given to gain() and may come when the layer has already left the stage.
  if (!isOnStage()) return;
  if (pendingLines_.empty()) return bounce(kAlone);
  bouncing_.clear();
  for (const int lattice : bingo::latticesOf(pendingLines_.front()))
    if (Widget* shown = mark(lattice)) bouncing_.push_back(shown);
  // Taken off the list before the bounce, so that endAni() sees only what is still to come. With
  // two lines, the first bounce leads back here and the second one ends in stopAni().
  pendingLines_.erase(pendingLines_.begin());
  bounce(kInLine);
}

void LuxuryBingoLayer::bounce(float step) {
  constexpr float kBeat = 0.1f;
  finished_ = 0;
  // Without marks no endAni() would follow to hide the cover, so it is not shown.
  if (bouncing_.empty()) return;
  cover_->show({this, &LuxuryBingoLayer::stopAni});
  float wait = 0;
  for (Widget* shown : bouncing_) {
    // The marks start one after another: five marks in a line start at 0.1 to 0.5 seconds, each
    // takes three beats of 0.1, and the last ends at 0.8.
    wait += step;
    shown->stopActions();
    shown->run(act::sequence({act::delay(wait), act::scaleTo(kBeat, 0.8f), act::scaleTo(kBeat, 1.3f),
                              act::scaleTo(kBeat, 1), act::call(this, &LuxuryBingoLayer::endAni)}));
  }
}

void LuxuryBingoLayer::endAni() {
  // Called once for each mark; only the last one to finish moves on.
  if (++finished_ < bouncing_.size()) return;
  pendingLines_.empty() ? stopAni() : showAni();
}

// Serves as the normal end, as the cover's callback and as the clean-up on exit. Resetting the
// scale matters when a bounce is cut off in the middle. Lines still queued stay unplayed, and the
// next handAward() clears them.
void LuxuryBingoLayer::stopAni() {
  for (Widget* shown : bouncing_) {
    shown->stopActions();
    shown->setScale(1);
  }
  cover_->hide();
}
