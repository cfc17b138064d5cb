/*
 * Shows the drawn cards over a screen, each inside an AnimCardItem. init() builds the field, the
 * holders and the buttons, and the first onEnter() starts two timers: one removes the cover and
 * shows the goods, the other plays the first card. From then on, the notification of each finished
 * holder plays the next one, until endReveal() hides the skip button. The visibility of that
 * button is the state that tells whether several cards are still being revealed.
 */
#include "Scenes/Shops/Recruit/RecruitShow.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/EquipItems.h"
#include "Scenes/Common/Cards/PosterItems.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Shops/Recruit/AnimCardItem.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kDrawnIconWidth = 62;
constexpr TextKey kDrawnGoods{texts::recruit, "recruit"}, kDrawnGoodsTitle{texts::recruit, "getGoodTitle"};

// Returns a card's position, counted from the middle of the screen. A single card is in the middle; ten cards form rows
// of three, four and three.
Vec placeOf(int card, int count) {
  if (count == 1) return {};
  // Cards count from 0. Card 4 of 5 is in column 4 % 3 - 1 = 0 of the second row, thus at {0,
  // -90}.
  if (count <= 6) return {static_cast<float>(card % 3 - 1) * 188, card < 3 ? 223.0f : -90.0f};
  constexpr float kRows[] = {323, 65, -190};
  if (count < 10) return {static_cast<float>(card % 3 - 1) * 188, kRows[card / 3]};
  // The row of four is centred: card 3 is at x = -243 and card 6 at 3 * 162 - 243 = 243.
  if (card >= 3 && card < 7) return {static_cast<float>(card - 3) * 162 - 243, kRows[1]};
  // Cards 7 to 9 count as 0 to 2 again, so card 7 is at x = -188 in the last row.
  return {static_cast<float>((card < 3 ? card : card - 7) - 1) * 188, kRows[card < 3 ? 0 : 2]};
}

}  // namespace

RecruitShow* RecruitShow::show(Node* screen, const Cards& cards, const Call<>& again, const GoodsVo* goods) {
  RecruitShow* shown = overScreen(screen, make<RecruitShow>(cards, again));
  // The goods go into a node that init() creates, so they can't be added in the constructor.
  if (shown && goods) shown->addGoods(*goods);
  return shown;
}

RecruitShow* RecruitShow::show2(Node* screen, const Cards& cards, const Call<>& again, const GoodsList& goods) {
  RecruitShow* shown = show(screen, cards, again);
  if (shown) shown->addGoodsRow(goods);
  return shown;
}

RecruitShow::RecruitShow(const Cards& cards, const Call<>& again) : cards_(cards), again_(again) {
  // Further cards are dropped, because placeOf() has places for ten.
  if (cards_.size() > kMostCards) cards_.resize(kMostCards);
}

bool RecruitShow::init() {
  if (!setUp({.board = ""})) return false;
  setOpacity(255);
  add(make<Sprite>("recruit_bg.jpg"), size().middle());
  // The field must exist before addCards() fills it. That method also calls the virtual
  // qualityOf(), which would not reach a derived class from the constructor.
  addField();
  addCards();
  addButtons();
  cover_ = add(make<TouchCover>());
  const float middle = height() / 2 + 50;
  for (const Vec place : {Vec{140, 220}, Vec{480, 220}, Vec{80, middle}, Vec{580, middle}})
    add(make<Particles>("particle1.plist"), place);
  return true;
}

// In a short window the cards are made smaller, so that the notice bar and the back bar cover nothing.
void RecruitShow::addField() {
  constexpr float kGoodsRowBelow = 60 + kDrawnIconWidth / 2;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  field_ = add(make<Node>());
  heading_ = field_->add(make<ProgressBar>(make<Sprite>("gxnhd.png")), 0, isSeveral() ? 462 : 370);
  heading_->setName("heading");
  heading_->setAnchor(0.5f, 0.5f);
  heading_->setScale(isSeveral() ? 0.5f : 1);
  heading_->setGrowth({0.5f, 0.5f}, {0, 1});
  goods_ = field_->add(make<Node>());
  goods_->setVisible(false);

  const float above = heading_->position().y + heading_->height() * heading_->scaleY() / 2;
  // This is how far the field reaches below its middle. With ten cards it is 60 + 31 + 340 = 431,
  // with fewer 381.
  const float below = kGoodsRowBelow - goodsLine();
  const float top = layout.getMidLayoutTop() - 1, bottom = layout.getMidLayoutBottom();
  // The field only ever shrinks: a space of 600 for a height of 800 gives 0.75, and a space of 900
  // gives 1.
  const float scale = std::min(1.0f, (top - bottom) / (above + below));
  field_->setScale(scale);
  // The middle of the window is preferred. The inner limit lifts the field off the lower edge, and
  // the outer one, applied last, keeps it under the upper edge.
  field_->setPosition(width() / 2, std::min(std::max(height() / 2, bottom + below * scale), top - above * scale));
}

// A card of another type, or one without its item, gives 0 and so counts as less than purple.
int RecruitShow::qualityOf(TapItem* card) const {
  if (const auto* player = as<CardItem>(card); player && player->item()) return player->item()->playerVo.getStar();
  if (const auto* piece = as<EquipBigItem>(card); piece && piece->item()) return piece->item()->equipVo.getStar();
  const auto* poster = as<PosterRecruitItem>(card);
  return poster ? poster->getQuality() : 0;
}

void RecruitShow::addCards() {
  const int count = static_cast<int>(cards_.size());
  // Needed before the first holder is set up, because a single lower card makes the orange ones
  // play their effect in the middle.
  const bool allOrange =
      std::ranges::all_of(cards_, [this](const auto& card) { return qualityOf(card.get()) > AnimCardItem::kPurple; });
  for (const Ref<TapItem>& card : cards_) {
    card->setTouchPriority(buttonPriority());
    card->setRefusesHidden(true);
    // The number of holders so far is the index of this card. The empty vector is the middle of
    // the field, where an orange card starts.
    const auto holder = make<AnimCardItem>(card, placeOf(static_cast<int>(holders_.size()), count), Vec{});
    holder->setName(formatted("card %d", std::ssize(holders_) + 1));
    // The holder reads these fields when it plays or skips, so they can be set after its creation.
    holder->setQuality(qualityOf(card.get()));
    holder->setIsTen(isSeveral());
    holder->setIsAllTen(allOrange);
    if (as<PosterRecruitItem>(card.get())) {
      card->setScale(1.42f);
      holder->setScaleOne(1.7f);
      holder->setScaleTen(1);
    }
    holders_.push_back(field_->add(holder, holder->position()));
  }
}

void RecruitShow::addButtons() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const int priority = buttonPriority() - 1;  // touches reach the buttons before the cards
  auto* bar = addBackBar(*this, 2);
  bar->find<Control>("back")->setTouchPriority(priority);
  if (const auto* drawer = as<Node>(again_.target()); drawer && drawer->isOnStage())
    add(GmControl::createTextButton("zaichou", {this, &RecruitShow::okBtnCallback}),
        Vec{width() / 2, layout.getOffsetBottom() + 32}, 3)
        ->setTouchPriority(priority);
  // For a single card skip_ stays null, so isRevealing() is false from the start.
  if (!isSeveral()) return;
  skip_ = add(GmControl::createButton("legendstart_skip_bt.png", "", "", {this, &RecruitShow::skipCallback}, priority),
              Vec{560, height() - 90 - layout.getOffsetTop()}, 3);
  skip_->setName("skip");
}

void RecruitShow::addIcon(const GoodsVo& goods, bool showNum, Vec place) {
  const Ref<TapItem> icon = goodsIcon(goods, {.counts = showNum});
  // An icon 124 wide is scaled by 0.5 to reach 62. One without a width is left out, since it can't
  // be scaled.
  if (icon && icon->width() > 0) goods_->add(icon, place)->setScale(kDrawnIconWidth / icon->width());
}

void RecruitShow::addGoods(const GoodsVo& goods) {
  addIcon(goods, false, {-100, goodsLine()});
  goods_->add(make<Label>(textOf(goods), 20.0f, Color{255, 255, 0}), -59, goodsLine())->setAnchor(0, 0.5f);
}

std::string RecruitShow::textOf(const GoodsVo& goods) const {
  return kDrawnGoods.text(goods.getGoodsNum()) + goodsName(goods);
}

void RecruitShow::addGoodsRow(const GoodsList& goods) {
  constexpr float kStep = 100;
  goods_->add(make<Label>(kDrawnGoodsTitle.text(), 20.0f), 0, goodsLine())->setAnchor(0.5f, 0.5f);
  // Centres the row: three goods start at (1 - 3) * 100 / 2 = -100, followed by 0 and 100.
  float x = (1 - static_cast<float>(goods.size())) * kStep / 2;
  for (const Ref<GoodsVo>& one : goods) {
    addIcon(*one, true, {x, goodsLine() - 60});
    x += kStep;
  }
}

void RecruitShow::onEnter() {
  Pop::onEnter();
  observe("ShowNextCard", &RecruitShow::playNext);
  observe("recruitshow", &RecruitShow::close);
  // A later return to the stage must not start the reveal again.
  if (std::exchange(entered_, true)) return;
  cover_->show();
  // With several cards the cover goes early, so that the skip button can be tapped during the
  // reveal.
  scheduleOnce(&RecruitShow::showEffectEnd, isSeveral() ? 0.2f : 0.8f);
  scheduleOnce(&RecruitShow::playFirst, 0.2f);
}

void RecruitShow::showEffectEnd() {
  cover_->hide();
  heading_->run(act::progressTo(0.5f, 100));
  goods_->setVisible(true);
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kRecruit)) guide.checkHelpStep(lesson::kRecruit, 5, NewbieHelper::backButton());
}

void RecruitShow::playFirst() {
  if (!holders_.empty()) holders_.front()->playAnim();
}

// playing_ is the index of the card started last. With three holders the first two notifications
// start cards 1 and 2, and the third ends the reveal. For a single card nothing is left to do.
void RecruitShow::playNext() {
  if (playing_ + 1 < holders_.size())
    holders_[++playing_]->playAnim();
  else if (isRevealing())
    endReveal();
}

void RecruitShow::skipCallback() {
  // skipAnim() sends no notification, so playNext() won't end the reveal in this case. Holders
  // that have already finished ignore the call below.
  endReveal();
  for (AnimCardItem* holder : holders_) holder->skipAnim();
}

bool RecruitShow::isRevealing() const { return skip_ && skip_->isVisible(); }

// Requires skip_, which exists only for several cards; playNext() checks this through
// isRevealing().
void RecruitShow::endReveal() {
  skip_->setVisible(false);
  restAgain();
}

// Lets the button "draw again" ignore taps for a moment: the next draw may cost diamonds, and the player should first
// see all cards of this one. A tap during the pause starts it again, so a player who taps in a steady rhythm has to
// stop once.
void RecruitShow::restAgain() {
  constexpr float kPause = 0.7f;  // seconds
  againRests_ = true;
  scheduleOnce(&RecruitShow::endPause, kPause);
}

// During the reveal a tap only uncovers the cards. For a new draw Pop::close() is called directly,
// because close() would also end the step of the lesson.
void RecruitShow::okBtnCallback() {
  if (isRevealing()) return skipCallback();
  if (againRests_) return restAgain();
  Pop::close();
  again_();
}

bool RecruitShow::backKey() {
  // While the cover is up the key does nothing, but it still counts as handled.
  if (!cover_->isUp()) close();
  return true;
}

// The lesson about drawing players ends here, if it is active.
void RecruitShow::close() {
  Pop::close();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kRecruit)) guide.endCurHelpStep();
}
