/*
 * Runs a board game on a ring of 20 squares. requestInfo() fetches the state, and infoCb() stores
 * and draws it. A throw goes from requestDice() to diceCb(), which books the goods and opens the
 * dice pop; the sum comes back through "StartMove" to roleMove(), and moveCallback() ends the walk
 * and shows the goods. isThrown_ is set along this path: it holds back a second throw until
 * showGain() or requestInfo() clears it.
 */
#include "Scenes/Trades/Treasure/TreasureLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Codes.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Trades/Treasure/TreasureAfficheLayer.h"
#include "Scenes/Trades/Treasure/TreasureDicePop.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"

namespace {

constexpr int kSquares = 20, kFaces = 6;

const Door treasureDoor{"TreasureLayer", [](int id) { return make<TreasureLayer>(id); }};

// Squares count from 1 to kSquares, hence the shift by one around the remainder. Five steps from
// square 18 give (18 + 5 - 1) % 20 + 1 = 3, and no steps leave it at 18.
constexpr int squareAfter(int square, int steps) { return (square + steps - 1) % kSquares + 1; }

}  // namespace

bool TreasureLayer::init() {
  // Some positions below are measured from the screen's upper edge, which is this far above the panel's.
  constexpr float kUnderScreensTop = 122;
  addStandingGround("treasure_bg.jpg");
  add(make<ImageView>("treasure_title.png"), width() / 2, top() + kUnderScreensTop - 187);
  auto* store = add(GmControl::createImageUIButton("btn_text_bksc.png"), inBar(560));
  store->setName("store");
  store->onTap(this, &TreasureLayer::storeCallback);
  auto* rules = add(make<Button>("gz000_1t.png", "gz000_2t.png", "gz000_1t.png"), 570, top() + kUnderScreensTop - 170);
  rules->setName("rules");
  rules->onTap(this, &TreasureLayer::guizeCallback);

  panel_ = addLayout("TreasurePanel.json", {0, bottom()}, {0, 0});
  board_ = panel_->get("board");
  role_ = board_->get("role");
  role_->addNode(make<Particles>("treasure_eft.plist"), 0, -25);
  panel_->get("btn1")->onTap(this, &TreasureLayer::throwOne);
  panel_->get("btn2")->onTap(this, &TreasureLayer::throwTen);
  panel_->get("touch")->onTap(this, &TreasureLayer::moveCallback);
  // Touchable only during a walk, when setWalking() turns it on to catch the tap that ends it.
  panel_->get("touch")->setTouchable(false);

  countdown_ = add(make<CommonTimer>(), Vec{width() / 2, top() + kUnderScreensTop - 308}, 3);
  countdown_->setName("countdown");
  countdown_->setColor({255, 160, 20});
  countdown_->onEnd({this, &TreasureLayer::timerCb});
  countdown_->thenAsk({this, &TreasureLayer::requestInfo});
  const auto balance = [this](Currency coin, float x, bool leftAligned, const char* name) {
    auto* label = add(make<LabelCoin>("", 20.0f, coin, leftAligned), x, barLineY());
    label->setColor(colors::orange);
    label->setName(name);
    return label;
  };
  followBalance(*balance(Currency::Diamond, 10, true, "diamonds"), Currency::Diamond, texts::treasure("diamond"));
  scoreLabel_ = balance(Currency::TreasurePoint, width() - 10, false, "score");
  scoreLabel_->setText(texts::treasure("score", 0));
  return true;
}

void TreasureLayer::onEnter() {
  ActivityPanel::onEnter();
  // TreasureDicePop posts this with the sum of the dice when it closes.
  observe("StartMove", &TreasureLayer::roleMove);
}

// If the panel is left while the figure walks, the walk ends. Its goods are shown when the panel opens again.
void TreasureLayer::onExit() {
  // This also drops the moveCallback() at the end of the sequence, so isThrown_ stays true and
  // requestInfo() can show the goods later.
  role_->stopActions();
  setWalking(false);
  ActivityPanel::onExit();
}

void TreasureLayer::requestInfo() {
  // Shows what an interrupted throw has won. The flag is cleared even if there were no goods, as
  // requestDice() would otherwise refuse further throws.
  if (!gain_.empty() && isThrown_) showGain();
  isThrown_ = false;
  treasureModel_.ask(this, &TreasureLayer::infoCb, &TreasureModel::getTreasureMainInfo, activityId());
}

void TreasureLayer::infoCb(TreasureModel& model) {
  takeState(model);
  // Must be set before updateTime() and updateView(), which both read it.
  isOpen_ = model.getActivityStatus() == TreasureModel::Throwing;
  oneDiamond_ = model.getOneDiamond();
  tenDiamond_ = model.getTenDiamond();
  // Keeps the number within 1 to 20, the range in which squareAfter() counts.
  myCount_ = std::clamp(model.getMyCount(), 1, kSquares);
  updateTime(model.getRemainingTime());
  updateView();
  refreshAwardView(model.awardListDic);
  if (isOpen_) {
    addAfficheLayer();
  } else if (affiche_) {
    affiche_->stopAffiche();
    affiche_->setVisible(false);
  }
}

// Takes the values that are refreshed both by the main info and by a throw. The figure's square is
// not among them: after a throw, roleMove() works it out.
void TreasureLayer::takeState(const TreasureModel& model) {
  CSProp_ = model.getCSProp();
  FSProp_ = model.getFSProp();
  score_ = model.getScore();
  freeCount_ = model.getFreeCount();
  awardCount_ = model.getAwardCount();
  TipUtil::getInstance()->setActivityHuntStatus(model.getActivityHuntStatus());
}

void TreasureLayer::updateTime(int seconds) {
  countdown_->setVisible(seconds > 0);
  // Without time left, the countdown is just hidden. timerCb() relies on this when it passes 0.
  if (seconds <= 0) return;
  countdown_->setCustomFormat(texts::activity(isOpen_ ? "huodongtime" : "showtime"), CommonTimer::Days);
  countdown_->setLeftTime(seconds);
}

void TreasureLayer::updateView() {
  scoreLabel_->setText(texts::treasure("score", score_));
  panel_->get("tip")->setVisible(!isOpen_);
  panel_->get("countBoard")->setVisible(isOpen_);
  for (const char* name : {"btn1", "btn2"}) {
    panel_->get(name)->setVisible(isOpen_);
    panel_->get(name)->setTouchable(isOpen_);
  }
  updateBuffs();
  if (!isOpen_) return;
  updatePrice("btn1", oneDiamond_, freeCount_);
  // The button for ten is free once for each full ten free throws: 25 give 2, while 9 give 0 and
  // the price is shown.
  updatePrice("btn2", tenDiamond_, freeCount_ / 10);
  Widget& count = *panel_->get("countBoard");
  auto* number = count.get<TextView>("num");
  number->setText(awardCount_);
  // The number starts at label1, and label2 moves to its right end, so the line closes up for any
  // number of digits.
  number->setX(count.get("label1")->position().x);
  count.get("label2")->setX(rightOf(*number));
  if (const Widget* square = board_->widgetByTag(myCount_)) {
    // Puts the figure exactly on its square, even if a walk was cut off between two squares.
    role_->stopActions();
    role_->setPosition(square->position());
  }
}

// Without the first bonus, the second one is shown in the first line.
void TreasureLayer::updateBuffs() {
  std::vector<std::string> lines;
  // A negative value in either of the two hides both lines.
  if (isOpen_ && CSProp_ >= 0 && FSProp_ >= 0) {
    if (CSProp_ > 0) lines.push_back(texts::treasure("buff1", CSProp_));
    if (FSProp_ > 0) lines.push_back(texts::treasure("buff2", FSProp_));
  }
  size_t line = 0;
  for (const char* name : {"label1", "label2"}) {
    auto* label = panel_->get<TextView>(name);
    label->setVisible(line < lines.size());
    if (label->isVisible()) label->setText(lines[line]);
    ++line;
  }
}

void TreasureLayer::updatePrice(const char* button, int diamonds, int freeThrows) {
  Widget& shown = *panel_->get(button);
  Widget& price = *shown.get("diamond");
  auto* free = shown.get<TextView>("free");
  // Either the price or the free text is visible, never both. The count appears in the text from
  // two free throws upwards.
  price.setVisible(freeThrows < 1);
  free->setVisible(freeThrows > 0);
  price.get<TextView>("num")->setText(diamonds);
  free->setText(freeThrows > 1 ? texts::treasure("free2", freeThrows) : texts::treasure("free1"));
}

void TreasureLayer::refreshAwardView(const Dictionary<GoodsExVo>& goods) {
  constexpr float kIcon = 90;
  for (auto [number, one] : goods) {
    // The keys of the goods are square numbers, which the squares in the layout carry as tags. A
    // key without a square is skipped.
    Widget* square = board_->widgetByTag(static_cast<int>(number));
    if (!square) continue;
    showGoods(*square->get("prop"), Ref(&one), {.width = kIcon, .counts = false, .origin = "2"});
    if (auto* count = square->find<TextView>("num")) count->setText(formatted("x%d", one.getGoodsNum()));
  }
}

void TreasureLayer::addAfficheLayer() {
  constexpr float kBelow = 165;
  // Created at the first need and then kept, so later answers do not add a second strip.
  if (!affiche_) affiche_ = add(make<TreasureAfficheLayer>(activityId()), 0, top() - kBelow);
}

// ---- a throw

void TreasureLayer::requestDice(int count) {
  // No new throw starts while the goods of the last one are still to be shown.
  if (isOpen_ && !isThrown_)
    treasureModel_.send(this, &TreasureLayer::diceCb, &TreasureModel::getTreasureDice, activityId(), count);
}

void TreasureLayer::diceCb(TreasureModel& model) {
  if (model.getCode() == code::kNoDiamonds || model.getCode() == code::kNoCoins)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg()));
  // After a failure the state stays as it was and isThrown_ remains false, so the user can throw
  // again.
  if (CommonTip::showFailure(model)) return;
  takeState(model);
  gain_.clear();
  std::vector<int> numbers;
  for (auto [place, die] : model.diceDic) {
    // The pop gets ten numbers at most, but the goods of all dice are collected.
    if (numbers.size() < TreasureDicePop::kMostDice) numbers.push_back(std::clamp(die.getNumber(), 0, kFaces));
    for (auto [index, goods] : die.propListDic) gain_.emplace_back(&goods);
  }
  // The goods are booked before the dice even roll. Leaving the panel early therefore delays only
  // their display.
  gainGoods(gain_);
  storeDiamonds(model.diamondsLeft);
  // Has to come before the pop, because roleMove() ignores the steps while this is false.
  isThrown_ = true;
  if (isOnStage()) TreasureDicePop::show(numbers);
}

void TreasureLayer::roleMove(int steps) {
  constexpr float kPause = 0.1f, kStep = 0.1f;
  if (!isThrown_) return;
  setWalking(true);
  std::vector<act::Any> walk;
  // The figure visits each square on the way: three steps from 19 lead over 20 and 1 to 2. Each
  // step takes 0.2 seconds, half of it a pause.
  for (int i = 1; i <= steps; ++i) {
    const Widget* square = board_->widgetByTag(squareAfter(myCount_, i));
    if (!square) continue;
    walk.push_back(act::delay(kPause));
    walk.push_back(act::moveTo(kStep, square->position()));
  }
  walk.push_back(act::call(this, &TreasureLayer::moveCallback));
  role_->run(act::sequence(walk));
  // Changed only after the loop, which counts from the old square. It does not wait for the walk,
  // so a tap that ends the walk early still puts the figure on the target.
  myCount_ = squareAfter(myCount_, std::max(steps, 0));
}

// While the figure walks, a tap anywhere on the board ends the walk, even a tap on goods.
void TreasureLayer::setWalking(bool walks) {
  panel_->get("touch")->setTouchable(walks);
  setTouchPriority(walks ? touchlevel::kFront : touchlevel::kScreen);
}

// Reached at the end of the walk or by a tap during it. Stopping the actions keeps the sequence
// from calling this a second time, and updateView() sets the figure on its final square.
void TreasureLayer::moveCallback() {
  role_->stopActions();
  setWalking(false);
  updateView();
  if (isThrown_) showGain();
}

void TreasureLayer::showGain() {
  constexpr int kFirstBonus = 1008, kLastBonus = 1010, kBackToStart = 1011;
  isThrown_ = false;
  // The special messages apply only when the throw won a single item. With several, only stays 0
  // and the plain list of goods is shown.
  const int only = gain_.size() == 1 ? gain_.front()->getGoodsId() : 0;
  // A throw without goods that ends on square 1 gets the same message as the item for going back
  // to the start.
  if (only == kBackToStart || (gain_.empty() && myCount_ == 1))
    CommonPop::show(texts::treasure("bufftip4"));
  else if (only >= kFirstBonus && only <= kLastBonus)
    PropertyPop::showProperty(texts::treasure(formatted("bufftip%d", only - kFirstBonus + 1).c_str()), gain_, nullptr,
                              true);
  else if (!gain_.empty())
    PropertyPop::show(gain_);
}

void TreasureLayer::storeCallback() { openScreen("TreasureStoreLayer"); }
void TreasureLayer::guizeCallback() { CsImagePop::show("treasure_guize.png"); }
