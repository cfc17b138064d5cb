/*
 * Deals eight cards and plays a draw with them; the goods come from the server's answer, and the
 * turning of cards only presents it. The info response fills the panel and deals the cards face
 * up. A draw then pays, keeps its goods in awards_ and runs a chain of timed steps: turn down,
 * mix, two picks, turn up the rest, show the goods. A single draw lets the player tap the two
 * cards, while a series picks them at random. Each step schedules the next, so leaving cancels the
 * chain, and awards_ carries the goods to the next opening. The goods popup is given the request
 * for new info, which starts over.
 */
#include "Scenes/Draws/FlipCards/FlipJoyLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/TouchLevel.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Effects/TurnCard.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/Ticker.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Draws/FlipCards/FlipJoyPops.h"
#include "Util/Helpers/Util.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/draw/special.h"

namespace {

constexpr int kFlipJoyRule = 100;
constexpr float kUnderStrip = 2, kTurnDelay = 0.2f, kTurnSeconds = 0.3f, kBetweenPicks = 0.6f;
// New cards wait out of sight here until they are needed: the faces until doEnterAni, the backs
// until allTurnBack.
constexpr Vec kParked{2000, 2000};

const Door flipJoyDoor{"FlipJoyLayer", [](int id) { return make<FlipJoyLayer>(id); }};

// Removes what it returns, so repeated calls never give the same entry twice. The list must not be
// empty.
int takeRandom(std::vector<int>& from) {
  const auto at = from.begin() + randomNumber(static_cast<int>(from.size()));
  const int taken = *at;
  from.erase(at);
  return taken;
}

}  // namespace

bool FlipJoyLayer::init() {
  addGround("fj_num_bg.jpg", 170);
  add(make<Sprite>("fj_decorate.png"), Vec{width() / 2, bottom()}, -1)->setAnchor(0.5f, 0);
  addBarButton("jl", {this, &FlipJoyLayer::awardBtCallback});
  add(CommonRulePop::button(kFlipJoyRule), inBar(560), 2);
  root_ = addLayout("FlipJoyLayer.json", {width() / 2, top() + kUnderStrip}, {0.5f, 1});
  Widget* caption = root_->get("lab_time_desc");
  countdown_ = addLeftTimer(*root_, caption->position());
  addWinners();
  // Goes through the addresses of the two fields, so that both price labels are built alike. They
  // stay hidden until the first response brings the prices.
  for (LabelCoin** cost : {&oneCost_, &tenCost_}) {
    *cost = root_->addNode(make<LabelCoin>("0", 18.0f, Currency::Diamond), 0, 397);
    (*cost)->setColor(colors::white);
    (*cost)->setVisible(false);
  }
  root_->get("lab_empty")->setVisible(false);
  root_->get("btn_1")->onTap(this, &FlipJoyLayer::turnOne);
  root_->get("btn_2")->onTap(this, &FlipJoyLayer::turnTen);
  addBarStrip(*this);
  auto* diamonds = add(make<BalanceLabel>(texts::activity("de_diamond"), 20.0f, Currency::Diamond), 10, barLineY());
  diamonds->setName("diamonds");
  diamonds->setColor(colors::white);
  cover_ = add(make<TouchCover>());
  return true;
}

// Adds the list of winners below the cards, with as many lines as fit.
void FlipJoyLayer::addWinners() {
  constexpr float kAbove = 574, kRim = 10, kLine = 50, kDesigned = 300;
  constexpr int kMost = 7;
  const int room = static_cast<int>((areaHeight() + kUnderStrip - kAbove - kRim) / kLine);
  // One line of the room is left free, and at least one line is shown. An area 900 high gives (900
  // + 2 - 574 - 10) / 50 = 6 lines of room, so 5 are used and the list is 250 high.
  const int lines = std::clamp(room - 1, 1, kMost);
  const float high = kLine * static_cast<float>(lines);
  Widget &ground = *root_->get("img_award_bg"), &place = *root_->get("listView");
  ground.setSize(600, high + 13);
  place.setSize(600, high);
  // The layout was made for a list 300 high, so the parts move by the difference: 50 for a list of
  // 250, and -50 for the full seven lines.
  for (Widget* part : {&ground, &place}) part->setY(part->position().y + kDesigned - high);
  // The ticker takes over the position and depth of the layout's list, which only marks the place
  // and is hidden afterwards.
  winners_ = place.parent()->add(make<Ticker>(Size{600, high}, TickerKind{.lines = static_cast<size_t>(lines)},
                                              Ticker::Fill(this, &FlipJoyLayer::fillWinner)),
                                 Vec{place.box().x, place.box().y}, place.z());
  place.setVisible(false);
}

void FlipJoyLayer::fillWinner(Widget& line, size_t index) {
  // Reads info_ directly, which is why enterCb sets info_ before it gives the ticker a count.
  const FlipJoyRankVo& won = *info_->rankArray[index];
  const std::string club = Util::getStrBySid(won.getTeamName(), won.getChannel(), won.getSid());
  keepClear(addText<TextView>(line, texts::activity("fj_desc1", club), {22, 25}));
  addText<TextView>(line, texts::activity("fj_desc2", won.getPropName(), won.getPropNum()), {390, 25});
  line.add(make<ImageView>("fj_line.png"), 300, 1);
}

void FlipJoyLayer::onExit() {
  unscheduleAll();  // stops the animation of a draw; its goods are shown when the panel opens again
  // The mask hangs on the parent, not on this panel, so it would stay on the screen after the
  // panel has gone.
  hideMask();
  ActivityPanel::onExit();
}

// Goods of an interrupted draw come first; their popup then leads to requestEnter.
void FlipJoyLayer::requestInfo() { awards_.empty() ? requestEnter() : showAwards(); }

void FlipJoyLayer::requestEnter() {
  model_.ask(this, &FlipJoyLayer::enterCb, &FlipJoyModel::getMainInfo, activityId());
}

void FlipJoyLayer::enterCb(FlipJoyModel& model) {
  if (!model.info) return;
  info_ = model.info;
  TipUtil::getInstance()->setFlipjoyStatus(info_->getFreeNum() > 0);
  revealed_ = {info_->getPropId(), info_->getNumId()};
  // The two picks show one card for the goods and one for the number; the swap makes either come
  // first with equal chance.
  if (randomNumber(2)) std::swap(revealed_[0], revealed_[1]);
  showCountdown(*root_->get("lab_time_desc"), *countdown_, info_->getCountDown());
  updateCost();
  winners_->setCount(info_->rankArray.size());
  root_->get("lab_empty")->setVisible(info_->rankArray.empty());
  resetInfo();
}

// Only a single draw can be free; then a label takes the place of its price, while the price of
// ten is shown in any case.
void FlipJoyLayer::updateCost() {
  const bool isFree = info_->getFreeNum() > 0;
  root_->get("lab1")->setVisible(isFree);
  oneCost_->setVisible(!isFree);
  tenCost_->setVisible(true);
  oneCost_->setText(std::to_string(info_->getOneDiamond()));
  tenCost_->setText(std::to_string(info_->getTenDiamond()));
  // Centres the label on x = 194, so this has to follow setText: a label 40 wide starts at 174.
  oneCost_->setX(194 - oneCost_->width() / 2);
  tenCost_->setX(436 - tenCost_->width() / 2);
}

// ---- the cards

void FlipJoyLayer::resetPropData() {
  for (const Place& place : places_) {
    place.face->remove();
    place.back->remove();
  }
  places_.clear();
  for (int i = 0; i < kCards; ++i) {
    Widget* face = root_->add(loadLayout("FlipJoyItem.json"), kParked);
    face->setAnchor(0.5f, 0.5f);
    face->setName(formatted("face %d", i));
    // The tag i tells cardBackBtCallback which place was tapped. The backs have a touch level of
    // their own because they must take taps while cover_ is shown.
    auto* back =
        root_->addNode(GmControl::createButton("fj_back.png", "fj_back.png", "fj_back.png",
                                               {this, &FlipJoyLayer::cardBackBtCallback}, touchlevel::kNotices),
                       kParked.x, kParked.y, 0, i);
    back->setName(formatted("back %d", i));
    // Two rows of four: card 5 is in column 1 of row 1, at 109 + 140 = 249 and 676 - 126 = 550.
    places_.push_back({face, back, {109 + 140 * static_cast<float>(i % 4), 676 - 126 * static_cast<float>(i / 4)}});
  }
}

void FlipJoyLayer::resetInfo() {
  resetPropData();
  beginDraw();
  doEnterAni();
}

// Puts the state of a draw back to its start. It needs the cards in places_, and it enables the
// backs again because a picked one was disabled.
void FlipJoyLayer::beginDraw() {
  leftCards_.clear();
  for (int card = 0; card < kCards; ++card) leftCards_.push_back(card);
  picked_ = {-1, -1};
  pickCount_ = 0;
  canPick_ = false;
  for (const Place& place : places_) {
    place.face->get("img_selset")->setVisible(false);
    place.back->setEnabled(true);
  }
}

// Shows the cards face up, one after the other.
void FlipJoyLayer::doEnterAni() {
  constexpr float kStep = 0.2f;
  float wait = 0;
  for (int i = 0; i < kCards; ++i, wait += kStep) {
    const Place& place = places_[static_cast<size_t>(i)];
    setCardInfo(*place.face, i);
    place.face->setPosition(width() / 2, 832);
    place.face->setScale(0);
    // Each card starts when the one before has arrived: card 7 waits 1.4 seconds and the whole
    // deal takes 1.6.
    place.face->run(
        act::sequence({act::delay(wait), act::together({act::moveTo(kStep, place.home), act::scaleTo(kStep, 1)})}));
  }
}

void FlipJoyLayer::setCardInfo(Widget& face, int index) {
  const FlipJoyCardVo* card = info_->cardDic.at(index);
  if (!card) return;
  const bool isNumber = card->getType() == FlipJoyCardVo::Number;
  // A card with goods uses number picture 0, and one with number 5 loads fj_num_5.png. Other types
  // leave the picture as it is.
  if (isNumber || card->getType() == FlipJoyCardVo::Goods)
    face.get<ImageView>("img_num")->load(formatted("fj_num_%d.png", isNumber ? card->getNum() : 0));
  showGoods(face, card->prop, {.first = {73, 73}, .width = 70, .counts = false, .origin = "2"});
  auto* flag = face.get<ImageView>("img_flag");
  flag->setVisible(card->getQuality() == 1 || card->getQuality() == 2);
  if (flag->isVisible()) flag->load(formatted("fj_flag_%d.png", card->getQuality()));
  auto* chosen = face.get<ImageView>("img_selset");
  chosen->load(formatted("fj_select%d.png", card->getQuality()));
  // The frame is loaded to match the quality but hidden, so reveal has to show it after this call.
  chosen->setVisible(false);
}

// ---- a turn

void FlipJoyLayer::awardBtCallback() { Pop::show<FlipJoyAwardPop>(); }

void FlipJoyLayer::turnOne() {
  if (info_) turnCards(FlipJoyModel::Single, info_->getFreeNum() > 0 ? 0 : info_->getOneDiamond());
}
void FlipJoyLayer::turnTen() {
  if (info_) turnCards(FlipJoyModel::Series, info_->getTenDiamond());
}

void FlipJoyLayer::turnCards(FlipJoyModel::Turns turns, int price) {
  // The kind and price are stored only if the request was really sent; a refused tap must not
  // change what turnCardCb subtracts for a draw under way.
  if (!affords(price) || !model_.ask(this, &FlipJoyLayer::turnCardCb, &FlipJoyModel::turnCard, activityId(), turns))
    return;
  turns_ = turns;
  price_ = price;
}

// The response has no balance, so the price is subtracted here.
void FlipJoyLayer::turnCardCb(FlipJoyModel& model) {
  spendDiamonds(price_);
  // A single draw at price 0 was a free one. The count is lowered here so that updateCost shows
  // the price again when the last free draw is used up.
  if (turns_ == FlipJoyModel::Single && price_ == 0) info_->setFreeNum(info_->getFreeNum() - 1);
  awards_ = model.awardDic;
  gainGoods(awards_);
  updateCost();
  if (!isOnStage()) return;  // the goods are shown when the panel opens again
  showMask();
  allTurnBack();
}

// Darkens everything except the cards, including the hub around the panel.
void FlipJoyLayer::showMask() {
  // Removes an earlier mask first, as two on top of each other would darken the screen twice.
  hideMask();
  constexpr int kOverHub = 20;
  const Vec middle{width() / 2, top() + kUnderStrip - 286};
  const auto window = make<NineSlice>("commonpop.png");
  window->setSize(593, 282);
  window->setPosition(middle);
  const auto shade = make<MaskNode>(window, true, 0.0f);
  shade->add(make<ColorLayer>(Color{0, 0, 0, 180}));
  // The parent owns the two nodes and the fields hold only weak references, so hideMask can tell
  // whether they still exist.
  mask_ = parent()->add(shade, Vec{}, kOverHub);
  frame_ = parent()->add(make<Sprite>("fj_mask.png"), middle, kOverHub);
}

void FlipJoyLayer::hideMask() {
  for (Weak<Node>* part : {&mask_, &frame_})
    if (Node* shown = part->get()) shown->remove();
}

void FlipJoyLayer::allTurnBack() {
  beginDraw();
  cover_->show();
  for (const Place& place : places_) {
    // The player may draw while the cards are still being dealt. The actions are stopped and the
    // end position and size set, or a card could stay small or halfway.
    place.face->stopActions();
    place.face->setPosition(place.home);
    place.face->setScale(1);
    place.back->setPosition(place.home);
    turnCard(*place.face, *place.back, kTurnDelay, kTurnSeconds);
  }
  scheduleOnce(&FlipJoyLayer::washCard, 1);
}

void FlipJoyLayer::washCard() {
  constexpr Vec kHeap{320, 620};
  constexpr float kMove = 0.2f;
  // Three steps of 0.2 seconds last as long as kBetweenPicks, so the cards are back in place when
  // the picking starts.
  for (const Place& place : places_)
    place.back->run(act::sequence({act::moveTo(kMove, kHeap), act::delay(kMove), act::moveTo(kMove, place.home)}));
  if (turns_ == FlipJoyModel::Single) return scheduleOnce(&FlipJoyLayer::letPick, kBetweenPicks);
  // Right after beginDraw this list holds 0 to 7, so a copy of it also serves as the list of
  // places. Taking from the copy gives two different places and leaves leftCards_ whole.
  std::vector<int> places = leftCards_;
  picked_[0] = takeRandom(places);
  picked_[1] = takeRandom(places);
  scheduleOnce(&FlipJoyLayer::autoTurnCard, kBetweenPicks);
}

void FlipJoyLayer::cardBackBtCallback(Control* back) {
  constexpr float kPause = 0.5f;
  if (!canPick_ || pickCount_ >= 2) return;
  // Blocks taps until letPick allows the next one half a second later; disabling the back keeps
  // the same card from being picked twice.
  canPick_ = false;
  back->setEnabled(false);
  // Stored before reveal, which raises pickCount_. The test below therefore already counts this
  // pick.
  picked_[static_cast<size_t>(pickCount_)] = back->tag();
  reveal(back->tag());
  if (pickCount_ < 2)
    scheduleOnce(&FlipJoyLayer::letPick, kPause);
  else
    scheduleOnce(&FlipJoyLayer::setLeftCard, kBetweenPicks);
}

void FlipJoyLayer::autoTurnCard() {
  reveal(picked_[static_cast<size_t>(pickCount_)]);
  // reveal has raised the count: after the first card it is 1 and this method runs again, after
  // the second it is 2 and the rest follows.
  scheduleOnce(pickCount_ < 2 ? &FlipJoyLayer::autoTurnCard : &FlipJoyLayer::setLeftCard, kBetweenPicks);
}

void FlipJoyLayer::reveal(int place) {
  // What appears depends on the order of the picks and not on the place: the first pick shows
  // revealed_[0] wherever it was made.
  const int card = revealed_[static_cast<size_t>(pickCount_++)];
  // Taken out of the remaining cards, so that it doesn't turn up a second time among the others.
  if (const auto at = std::ranges::find(leftCards_, card); at != leftCards_.end()) leftCards_.erase(at);
  const Place& shown = places_[static_cast<size_t>(place)];
  setCardInfo(*shown.face, card);
  shown.face->get("img_selset")->setVisible(true);
  turnCard(*shown.back, *shown.face, kTurnDelay, kTurnSeconds);
}

void FlipJoyLayer::setLeftCard() {
  hideMask();
  // The six places not picked get the remaining cards in random order. Their faces are filled only
  // now, while they are still turned away.
  for (int i = 0; i < kCards; ++i)
    if (!isPicked(i) && !leftCards_.empty()) setCardInfo(*places_[static_cast<size_t>(i)].face, takeRandom(leftCards_));
  scheduleOnce(&FlipJoyLayer::showAllCard, 0.5f);
}

void FlipJoyLayer::showAllCard() {
  for (int i = 0; i < kCards; ++i) {
    const Place& place = places_[static_cast<size_t>(i)];
    // The picked cards are face up already, so only the others are turned.
    if (!isPicked(i)) turnCard(*place.back, *place.face, kTurnDelay, kTurnSeconds);
  }
  scheduleOnce(&FlipJoyLayer::hideTouchLayer, kBetweenPicks);
}

void FlipJoyLayer::hideTouchLayer() {
  cover_->hide();
  // A draw without goods ends here with no popup, and so without a new request.
  if (!awards_.empty()) showAwards();
}

void FlipJoyLayer::showAwards() {
  // awards_ is emptied as it is passed on; otherwise requestInfo would show the same goods again
  // at the next opening.
  FlipJoyGetPop::show("", std::exchange(awards_, {}), {this, &FlipJoyLayer::requestEnter});
}
