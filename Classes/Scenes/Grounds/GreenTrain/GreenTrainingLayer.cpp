/*
 * Runs the page on which the player fights a row of bosses, one after the other. Each entry loads
 * the bosses and the remaining attempts; the response builds the cards once, works out which boss
 * is open and turns the carousel. While the carousel moves, the details are hidden, and when it
 * rests, showDetails takes over its index and fills them in. The index current_ is shared by the
 * arrows, the carousel and the buttons, and it is also the key of the boss in bosses_, so keys
 * must run from 0 in the order of the cards.
 */
#include "Scenes/Grounds/GreenTrain/GreenTrainingLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Goods/ItemPopNode.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Carousel.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/GreenTrain/GreenTrainingRank.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/scene/actions.h"

namespace {

// The numbers are also part of the names of the state pictures, so they must match the files.
enum BossState { OpenBoss = 0, BeatenBoss = 1, LockedBoss = 2 };
// Here 0 means that the gift can be claimed, and 1 that it is still locked.
constexpr ClaimNumbers kGifts{.locked = 1, .ready = 0, .taken = 2};
// The number of the rules, and the code of a response after which the bosses are loaded again.
constexpr int kGreenRule = 129, kMatchOutdated = 9680;
constexpr int kUntinted = 10;  // tag of shadows, which keep their colour
constexpr CarouselKind kBosses{.track = CarouselKind::Ellipse,
                               .area = {360, 434},
                               .areaAt = {0, -217},
                               .radii = {180, 2},
                               .smallest = 0.7f,
                               .reach = 360,
                               .flicks = true};

const Door greenDoor{"GreenTrainingLayer", [](int) { return make<GreenTrainingLayer>(); }};

// Splits the name over two texts: the first part, which also has a shadow, and the rest. The rest
// starts at the byte length of the first part; the limit keeps substr from throwing if that part
// is longer than the name.
void showBoss(Widget& card, const GreenTrainBossVo& boss, int level) {
  constexpr size_t kFirstLine = 4;
  const std::string& name = boss.getName();
  const std::string first = Util::getStrByLength(name, kFirstLine);
  card.get<TextView>("name")->setText(first);
  card.get<TextView>("nameShadow")->setText(first);
  card.get<TextView>("nameRest")->setText(name.substr(std::min(first.size(), name.size())));
  card.get<ImageView>("icon")->load(AuditUtil::getInstance()->getClubIcon(boss.getClub()));
  card.get<TextView>("about")->setText(boss.getBossDes());
  card.get<PictureTextView>("level")->setText(level);
}

void setDark(Widget& card, bool dark) {
  for (Widget* part : card.widgets())
    if (part->tag() != kUntinted) part->setColor(dark ? Color{140, 140, 140} : colors::white);
}

// Writes a text and its shadow.
void write(Widget& root, const std::string& name, const std::string& text) {
  root.get<TextView>(name)->setText(text);
  root.get<TextView>(name + "Shadow")->setText(text);
}

}  // namespace

// The order matters: hideDetails needs the buttons from addBarButtons, and addTimes writes to the
// sheet in root_.
bool GreenTrainingLayer::init() {
  add(make<Sprite>("GreenTrain_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  root_ = addSheetWith(*this, "greenTraining.json", {width() / 2, top() + 68}, {.head = 0, .foot = 120});
  root_->get("before")->onTap(this, &GreenTrainingLayer::turnBack);
  root_->get("after")->onTap(this, &GreenTrainingLayer::turnOn);
  root_->get("gift")->onTap(this, &GreenTrainingLayer::giftCallback);
  root_->get("rank")->onTap(this, &GreenTrainingLayer::rankCallback);
  addProgressMarks();
  addBarButtons();
  addTimes();
  hideDetails();
  return true;
}

void GreenTrainingLayer::addProgressMarks() {
  constexpr int kFifths = 5;
  Widget *bar = root_->get("progress"), *ground = root_->get("progressGround");
  // The marks start at the left edge of the bar and are spread over the width of its ground. With
  // a ground 500 wide, mark 2 stands 200 to the right of the start. The two ends get a number but
  // no line.
  const Vec left = bar->position() - Vec{bar->width() / 2, 0};
  for (int i = 0; i <= kFifths; ++i) {
    const Vec place = left + Vec{0.2f * static_cast<float>(i) * ground->width(), 0};
    if (i > 0 && i < kFifths) root_->add(make<ImageView>("GreenTrain_line.png"), place);
    root_->add(make<ImageView>(formatted("GreenTrain_%d.png", i)), place - Vec{0, 25});
  }
}

void GreenTrainingLayer::addBarButtons() {
  add(CommonRulePop::button(kGreenRule), Vec{560, barButtonY()}, 2);
  challenge_ =
      add(GmControl::createTextButton("greenAttack", {this, &GreenTrainingLayer::challenge}), 320, barButtonY());
  // Shares its place with the challenge button; showDetails makes only one of them visible.
  review_ = add(GmControl::createTextButton("huigu", {this, &GreenTrainingLayer::review}), 320, barButtonY());
}

void GreenTrainingLayer::addTimes() {
  times_ = addLayout("greenTimes.json", {0, barLineY()}, {0, 0.5f});
  auto* caption = times_->get<TextView>("caption");
  for (const char* value : {"times", "timesShadow"})
    times_->get(value)->setX(caption->position().x + caption->width() / 2);
  times_->get("buy")->onTap(this, &GreenTrainingLayer::buyCallback);
  updateTimes();
}

void GreenTrainingLayer::onEnter() {
  SubLayer::onEnter();
  requestMainInfo();
}

void GreenTrainingLayer::requestMainInfo() {
  request_.ask(this, &GreenTrainingLayer::onMainInfoCb, &GreenTrainModel::getMainInfo);
}

// The cards must exist before placeBosses, which darkens them and turns the carousel.
void GreenTrainingLayer::onMainInfoCb(GreenTrainModel& model) {
  info_ = model.info;
  bosses_ = model.bossDic;
  addCards();
  placeBosses();
  updateTips();
  updateTimes();
}

void GreenTrainingLayer::addCards() {
  // The cards are built once and kept for later responses. After an empty response, the next one
  // can still build them.
  if (carousel_ || bosses_.empty()) return;
  constexpr float kDepth = 323;  // from the page's top to the upper edges of the cards
  std::vector<Ref<Node>> items;
  for (auto [place, boss] : bosses_) {
    const Ref<Widget> card = loadLayout("greenBossCard.json");
    card->setAnchor(0.5f, 1);
    card->setName(formatted("boss %d", boss.getId()));
    // Keys count from 0 and levels from 1, so the boss with key 0 shows level 1.
    showBoss(*card, boss, static_cast<int>(place) + 1);
    tips_.push_back(card->addNode(make<TipItem>(3), 205, 388, 2, 20));
    // cards_ and tips_ grow in step with the items, so one index finds the card, its tip and its
    // place on the carousel. The pointers here are plain; the references go to the carousel.
    cards_.push_back(card.get());
    items.push_back(card);
  }
  carousel_ = root_->addNode(make<Carousel>(kBosses), 320, root_->height() - kDepth);
  carousel_->setItems(std::move(items));
  carousel_->onRest = {this, &GreenTrainingLayer::showDetails};
  carousel_->onTap = {this, &GreenTrainingLayer::cardTapped};
  carousel_->onMove = {this, &GreenTrainingLayer::hideDetails};
}

// Walks along the bosses, marks the full ones as beaten and stops at the first that is not full,
// which is open. With 10/10, 10/10, 3/10 and 0/10, the first two are beaten, the third is open and
// only the fourth card is dark. If all are full, the last one counts as the open place and no card
// is dark. Bosses that the walk skips or doesn't reach keep the state they came with.
void GreenTrainingLayer::placeBosses() {
  size_t open = current_;
  for (auto [place, boss] : bosses_) {
    if (boss.getCurProgress() > boss.getMaxProgress()) continue;
    const bool beaten = boss.getCurProgress() == boss.getMaxProgress();
    boss.setBossState(beaten ? BeatenBoss : OpenBoss);
    open = static_cast<size_t>(place);
    if (!beaten) break;
  }
  for (size_t i = 0; i < cards_.size(); ++i) setDark(*cards_[i], i > open);
  // The flag is used up here, so a later reload stays at the boss in front unless a challenge has
  // set the flag again.
  turnTo(std::exchange(seeksBoss_, false) ? open : current_);
}

void GreenTrainingLayer::updateTips() {
  for (size_t i = 0; i < tips_.size(); ++i) {
    // The index of the tip serves as the key; without a boss under it the tip is hidden.
    const GreenTrainBossVo* boss = bosses_.at(static_cast<long long>(i));
    tips_[i]->setShown(boss && kGifts.stateOf(boss->getHadGift()) == ClaimState::Ready);
  }
}

void GreenTrainingLayer::updateTimes() {
  root_->get<TextView>("time")->setText(info_.getTimeStr());
  write(*times_, "times", formatted("%d/%d", info_.getCurTimes(), info_.getTotalTimes()));
  Widget *buy = times_->get("buy"), *value = times_->get("times");
  buy->setVisible(info_.getCurTimes() == 0);
  // Placed after the text is written, because the width of the value moves its right edge.
  buy->setX(rightOf(*value) + 0.3f * buy->width() + 10);
}

void GreenTrainingLayer::turnTo(size_t boss) {
  current_ = boss;
  // Before the first response there is no carousel, so only the index is kept.
  if (!carousel_) return;
  hideDetails();
  carousel_->glideTo(boss);
}

void GreenTrainingLayer::turnBack() {
  // Wraps around: with five cards, a step back from 0 leads to 4, and turnOn leads from 4 to 0.
  if (!cards_.empty()) turnTo(current_ == 0 ? cards_.size() - 1 : current_ - 1);
}

void GreenTrainingLayer::turnOn() {
  if (!cards_.empty()) turnTo(current_ + 1 < cards_.size() ? current_ + 1 : 0);
}

// Hides the details of the boss in front. They come back when the carousel rests.
void GreenTrainingLayer::hideDetails() {
  for (const char* part : {"shadow", "state", "gift"}) root_->get(part)->setVisible(false);
  challenge_->setVisible(false);
  review_->setVisible(false);
}

void GreenTrainingLayer::showDetails(size_t index) {
  // Swipes reach current_ only through here, so the gift, ranking and match buttons act on the
  // boss that came to rest.
  current_ = index;
  const GreenTrainBossVo* boss = front();
  if (!boss) return;
  const int state = boss->getBossState();
  root_->get("shadow")->setVisible(true);
  auto* sign = root_->get<ImageView>("state");
  sign->setVisible(state != OpenBoss);
  sign->load(formatted("GreenTrain_state_%d.png", state));
  challenge_->setVisible(state != BeatenBoss);
  // A locked boss still shows the challenge button, but it can't be pressed.
  challenge_->setEnabled(state != LockedBoss);
  review_->setVisible(state == BeatenBoss);
  showProgress(*boss);
  showGift(*boss);
}

void GreenTrainingLayer::showProgress(const GreenTrainBossVo& boss) {
  const int most = boss.getMaxProgress();
  // A boss without a maximum counts as 0 percent, which avoids a division by zero.
  const float percent = most > 0 ? 100 * static_cast<float>(boss.getCurProgress()) / static_cast<float>(most) : 0;
  auto* bar = root_->get<LoadingBar>("progress");
  bar->setPercent(percent);
  Widget* ball = root_->get("ball");
  // The ball follows the end of the bar but never leaves it. For a bar 400 wide with its middle at
  // 320, 75 percent puts the ball at 120 + 300 = 420.
  ball->setX(bar->position().x - bar->width() / 2 + bar->width() * std::clamp(percent, 0.0f, 100.0f) / 100);
  // The cast cuts off decimals: 2 of 3 gives 66%.
  write(*root_, "percent", formatted("%d%%", static_cast<int>(percent)));
  for (const char* text : {"percent", "percentShadow"}) root_->get(text)->setX(ball->position().x + 20);
  write(*root_, "value", formatted("%d/%d", boss.getCurProgress(), most));
  const Widget* value = root_->get("value");
  root_->get("caption")->setX(value->position().x - value->width());
}

void GreenTrainingLayer::showGift(const GreenTrainBossVo& boss) {
  const ClaimState state = kGifts.stateOf(boss.getHadGift());
  Widget* gift = root_->get("gift");
  gift->setVisible(true);
  // One gift serves all bosses, so a shake left from the previous boss is stopped and its tilt is
  // undone.
  gift->stopActions();
  gift->setRotation(0);
  gift->setEnabled(state != ClaimState::Taken);
  gift->get("taken")->setVisible(state == ClaimState::Taken);
  if (state != ClaimState::Ready) return;
  const auto shake = [](float degrees) { return act::rotateBy(0.2f, degrees); };
  // The turns add up to zero: the gift passes 10, 0, -10 and 0 degrees in 0.8 seconds, so
  // repeating them doesn't make it drift.
  gift->run(act::forEver(act::sequence({shake(10), shake(-10), shake(-10), shake(10)})));
}

// A locked gift only shows its contents. A taken one doesn't get here by a tap, because showGift
// disables it, so the request is left for gifts that are ready.
void GreenTrainingLayer::giftCallback() {
  const GreenTrainBossVo* boss = front();
  if (!boss) return;
  if (kGifts.stateOf(boss->getHadGift()) == ClaimState::Locked)
    ItemPopNode::show(texts::activity("prizeContent"), boss->awardDic, this);
  else
    request_.ask(this, &GreenTrainingLayer::onPrizeCb, &GreenTrainModel::getPrize, boss->getId());
}

void GreenTrainingLayer::onPrizeCb(GreenTrainModel& model) {
  if (model.hasInfo) info_ = model.info;
  // Copies only the gift status, because the states that placeBosses worked out would be lost if
  // the bosses were replaced.
  for (auto [place, loaded] : model.bossDic)
    if (GreenTrainBossVo* boss = bosses_.at(place)) boss->setHadGift(loaded.getHadGift());
  gainAndShow(model.prizeDic);
  showDetails(current_);
  updateTips();
}

void GreenTrainingLayer::rankCallback() {
  if (const GreenTrainBossVo* boss = front()) Pop::over(this, make<GreenTrainingRank>(boss->getId()), 100);
}

void GreenTrainingLayer::startMatch(GreenMatch type) {
  // Reviews need a remaining attempt too; without one the player is offered more.
  if (info_.getCurTimes() <= 0) return offerTimes("green_train_noChallenge");
  const GreenTrainBossVo* boss = front();
  if (!boss) return;
  // After a challenge, the next load turns to the boss that is open by then; after a review the
  // carousel stays where it was.
  seeksBoss_ = type == GreenMatch::Challenge;
  startGreenPveMatch(this, boss->getId(), type, {this, &GreenTrainingLayer::onMatchRefused});
}

void GreenTrainingLayer::onMatchRefused(MatchesChampionComeModel& model) {
  // Only this code means that the bosses shown are out of date; other refusals leave the page as
  // it is.
  if (model.getCode() == kMatchOutdated) requestMainInfo();
}

void GreenTrainingLayer::offerTimes(const char* soldOut) {
  if (bosses_.empty()) return;  // the price is not loaded yet
  // 0 means that attempts can be bought. Any other value shows the caller's text instead of the
  // question with the price.
  if (info_.getIsCanBuy() != 0)
    CommonTip::show(texts::match(soldOut));
  else
    CsCommonPop::show("", texts::match("green_train_sureBuy", info_.getZuanCost()),
                      {this, &GreenTrainingLayer::buyTimes});
}

void GreenTrainingLayer::buyTimes() { request_.ask(this, &GreenTrainingLayer::onBuyCb, &GreenTrainModel::buyTimes); }

void GreenTrainingLayer::onBuyCb(GreenTrainModel& model) {
  // Buying changes only the attempts, so the bosses and the carousel are left alone.
  info_ = model.info;
  updateTimes();
}
