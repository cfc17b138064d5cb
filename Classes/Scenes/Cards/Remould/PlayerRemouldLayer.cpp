/*
 * Lets the player remould one card on up to two pages in a list, and sends the steps to the
 * server. showPlayer builds the pages anew for a card, while showCard refreshes the existing ones;
 * both end in showStage, which fills the cost panel, coin cost and button from the shown page, its
 * selected stage and the choice. A successful reply goes through advance, which moves the card on
 * and then calls showCard. Page, stage and card are held still while a request waits, because the
 * reply is applied to whatever is selected then.
 */
#include "Scenes/Cards/Remould/PlayerRemouldLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Cards/Remould/PlayerRemouldItem.h"
#include "Scenes/Cards/Remould/RemouldCostPanel.h"
#include "Scenes/Cards/Remould/RemouldTexts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Players/RemouldSteps.h"
#include "Util/Team/UserData.h"

namespace {

const Door stagesDoor{"PlayerRemouldLayer", [](const PlayerWish& wish) { return make<PlayerRemouldLayer>(wish.id); }};

constexpr int kStageItems[] = {
    item::kRemouldBasic, item::kRemouldMiddle, item::kRemouldSenior, item::kRemouldDrawing, 1107, 1097, 1126};
// This strip under the list is left for the cost panel, which is placed 100 above the same bottom
// line.
constexpr float kBelowList = 160;

}  // namespace

// The card is looked up on each call and no pointer to it is kept. Null stands for no card;
// showCard and advance rely on their callers to have checked that.
PlayerInstanceVo* PlayerRemouldLayer::player() const { return user().playerDic.at(cardId_); }

bool PlayerRemouldLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float low = layout.getMidLayoutBottom(), high = layout.getMidLayoutTop(), offset = layout.getOffsetBottom();
  add(make<Sprite>("p_remo_bkg.jpg"), Vec{width() / 2, low}, -2)->setAnchor(0.5f, 0);
  addBackBar(*this);
  button_ = add(GmControl::createTextButton("jingjin", {this, &PlayerRemouldLayer::remouldBtnCallback}),
                Vec{320, offset + 32}, 10);

  list_ = add(make<ListView>(), 0, low + kBelowList);
  list_->setName("pages");
  list_->setSize(width(), layout.getMidLayoutSize().height - kBelowList);
  list_->onTouch(this, &PlayerRemouldLayer::onListTouch);
  arrow_ = add(make<Button>("ad_arrow1.png", "ad_arrow2.png"), Vec{}, 10);
  arrow_->setName("page arrow");
  arrow_->onTap(this, &PlayerRemouldLayer::onArrow);

  // Beside a tree that has shrunk, the head only fits into the corner.
  const bool isShort = list_->height() < RemouldPage::kFullHeight;
  head_ = add(make<CardSmallItem>(), 100, high - (isShort ? 70 : 130));
  head_->setName("head");
  head_->onTap(this, &PlayerRemouldLayer::chooseCardCallback);
  emptyHead_ = add(make<Node>(), 100, high - (isShort ? 70 : 100));
  emptyHead_->add(make<Sprite>("re_head.png"));
  emptyHead_->add(make<Sprite>("add.png"));

  panel_ = add(make<RemouldCostPanel>(width()), width() / 2, low + 100);
  panel_->selectButton().onTap(this, &PlayerRemouldLayer::selectBtnCallback);
  coinCost_ = add(make<LabelCoin>("", 18.0f, Currency::Coin, true), 10, offset + 95);
  coinCost_->setName("coin cost");
  LabelCoin* owned =
      add(make<BalanceLabel>(texts::reinforce("tr_own_coin"), 18.0f, Currency::Coin, false), width() - 10, offset + 95);
  for (LabelCoin* label : {coinCost_, owned}) label->setColor(colors::green);
  // This comes last because it writes to the list, arrow, head, panel, coin cost and button
  // created above.
  showPlayer();
  return true;
}

void PlayerRemouldLayer::onEnter() {
  SubLayer::onEnter();
  panel_->items().askCounts(kStageItems);
  // A full rebuild is needed if the card is gone or its senior page has opened in the meantime.
  // Otherwise the pages are refreshed and keep their selected stages.
  if (!player() || (!senior_ && RemouldTree::isSeniorOpen(*player())))
    showPlayer();
  else
    showCard();
  turnTo(shown_, 0);
}

// ---- the card

void PlayerRemouldLayer::chooseCardCallback() {
  if (request_.waiting()) return;
  const auto list = make<ReinforceListLayer>();
  list->setPlayerRemouldCardList(cardId_);
  list->chooseOne({this, &PlayerRemouldLayer::setRemoldPlayer});
}

void PlayerRemouldLayer::setRemoldPlayer(long long cardId) {
  // Picking the same card again changes nothing, so its page, stage and choice stay as they are.
  if (std::exchange(cardId_, cardId) != cardId) showPlayer();
}

void PlayerRemouldLayer::showHead() {
  head_->setConfigData(player() ? make<ConfigCardItem>(*player()) : Ref<ConfigCardItem>());
  emptyHead_->setVisible(!player());
}

void PlayerRemouldLayer::showPlayer() {
  list_->removeAll();
  // The pages have just been removed from the list, so the pointers to them must go too.
  normal_ = senior_ = shown_ = nullptr;
  choice_ = {};
  showHead();
  if (PlayerInstanceVo* card = player()) {
    relationsOf(*card);
    const auto addPage = [&](RemouldTree::Kind kind, const char* name) {
      auto* page =
          list_->append(make<RemouldPage>(list_->size(), Call<RemouldPage&, int>(this, &PlayerRemouldLayer::onStage)));
      page->setName(name);
      page->open(kind, *card);
      // The page added last becomes the shown one, so a card with both pages starts on the senior
      // page.
      return shown_ = page;
    };
    if (PlayerUtil::getInstance()->isRemouldPlayer(card->getPlayerId()))
      normal_ = addPage(RemouldTree::kNormal, "remoPanel");
    if (RemouldTree::isSeniorOpen(*card)) senior_ = addPage(RemouldTree::kSenior, "m_heiRomoPanel");
  }
  arrow_->setVisible(normal_ && senior_);
  list_->scrollToTop();
  // The page is already the shown one, so this just places the arrow and scrolls. The stage
  // therefore has to be shown separately below.
  turnTo(shown_, isOnStage() ? 0.1f : 0);
  showStage();
}

// ---- pages and stages

void PlayerRemouldLayer::onListTouch(Widget*, TouchEvent event) {
  // Any further touch cancels the pending turn, and the end of a touch starts the one-second wait
  // again.
  unschedule(&PlayerRemouldLayer::settle);
  if (normal_ && senior_ && (event == TouchEvent::Ended || event == TouchEvent::Cancelled))
    scheduleOnce(&PlayerRemouldLayer::settle, 1);
}

// Turns the page if the list was dragged at least a third of the distance.
void PlayerRemouldLayer::settle() {
  // The pages may have been rebuilt during the wait, so both are checked again.
  if (!normal_ || !senior_) return;
  // The normal page is at 0 percent and the senior one at 100. A list left at 40 turns to the
  // senior page if it came from the normal one; left at 60, it goes back to the normal page if it
  // came from the senior one.
  const float threshold = shown_ == normal_ ? 33 : 67;
  turnTo(list_->percent() > threshold ? senior_ : normal_, 0.2f);
}

void PlayerRemouldLayer::onArrow() {
  // A pending settle would otherwise judge by the list's position and could undo this turn.
  unschedule(&PlayerRemouldLayer::settle);
  turnTo(shown_ == normal_ ? senior_ : normal_, 0.5f);
}

// With the page already shown, or while a request waits, shown_ stays and the list scrolls back to
// it. This is how a drag is reverted.
void PlayerRemouldLayer::turnTo(RemouldPage* page, float seconds) {
  if (page != shown_ && !request_.waiting()) {
    shown_ = page;
    // A choice belongs to one stage and must not be sent for a stage on the other page.
    choice_ = {};
    showStage();
  }
  const bool below = shown_ == senior_;
  arrow_->setRotation(below ? -90 : 90);
  arrow_->setPosition(100, LayoutHelp::getInstance()->getMidLayoutBottom() + (below ? 180 : 200));
  list_->scrollTo(below ? 100.0f : 0.0f, seconds);
}

void PlayerRemouldLayer::onStage(RemouldPage& page, int position) {
  if (&page != shown_ || position == page.selected() || request_.waiting()) return;
  page.select(position);
  choice_ = {};
  showStage();
}

// Without a card or a page there is no stage: the coin cost is hidden, the button disabled and the
// panel cleared.
void PlayerRemouldLayer::showStage() {
  const PlayerReformAddVo* stage = shown_ && player() ? shown_->stage() : nullptr;
  coinCost_->setVisible(stage && stage->getCoin() > 0);
  button_->setEnabled(stage && stage->getOpenStatus() && RemouldTree::hasMore(*stage));
  if (!stage) return panel_->clear();
  coinCost_->setText(texts::reinforce("tr_cost_coin", stage->getCoin()));
  panel_->show(*stage, changeOf(shown_->tree(), *stage, *player(), choice_),
               shown_ == senior_ && stage->getType() != RemouldTree::kMainType);
}

// ---- a step

void PlayerRemouldLayer::selectBtnCallback() {
  const PlayerReformAddVo* stage = shown_ && player() ? shown_->stage() : nullptr;
  if (stage && !request_.waiting())
    Pop::show<PlayerRemouldSelectPop>(*stage, heldAt(shown_->tree(), *stage, *player()),
                                      RemouldSelectPop::Picked(this, &PlayerRemouldLayer::onChoice));
}

void PlayerRemouldLayer::onChoice(const RemouldChoice& choice) {
  const PlayerReformAddVo* stage = shown_ && player() ? shown_->stage() : nullptr;
  if (!stage) return;
  choice_ = choice;
  // Remembered so that showCard can tell whether the card's value has changed since the choice was
  // made.
  held_ = heldAt(shown_->tree(), *stage, *player());
  showStage();
}

// Only the server checks whether the club has enough items and coins.
void PlayerRemouldLayer::remouldBtnCallback() {
  if (!shown_ || !shown_->stage()) return;
  const int position = shown_->selected();
  // The normal page needs no choice. On the senior page, stages after kMain are refused while the
  // choice's value is 0, which means nothing has been picked; stages up to kMain are sent without
  // that check.
  if (shown_ == normal_)
    request_.ask(this, &PlayerRemouldLayer::onRemould, &ReinforceModel::remouldPlayer, std::to_string(cardId_),
                 position);
  else if (position > remouldSteps::kMain && choice_.value == 0)
    CommonTip::show(texts::reinforce("remould_tip"));
  else
    request_.send(this, &PlayerRemouldLayer::onSeniorRemould, &ReinforceModel::seniorRemouldPlayer,
                  std::to_string(cardId_), position, choice_.value, choice_.value2);
}

void PlayerRemouldLayer::onRemould(ReinforceModel& model) {
  if (!player()) return;
  // The counts are stored before the card advances, because the stage may name other items for its
  // next step.
  panel_->items().setCount(shown_->stage()->getPropId1(), model.getPropNum1());
  panel_->items().setCount(shown_->stage()->getPropId2(), model.getPropNum2());
  advance();
  if (shown_->selected() != remouldSteps::kMain || !RemouldTree::isSeniorOpen(*player())) return;
  // This must be read before showPlayer, which removes the page. At level 2 of 5 the layer returns
  // to the normal page; at 5 of 5 it stays on the senior page that showPlayer has opened.
  const bool goesOn = shown_->stage()->getCurLevel() < shown_->stage()->getMaxLevel();
  showPlayer();
  if (goesOn) turnTo(normal_, 0);
}

void PlayerRemouldLayer::onSeniorRemould(ReinforceModel& model) {
  // A lack of coins gets its own pop, so it has to be caught before the general failure tip.
  if (model.getCode() == code::kNoCoins) return void(OutOfMoneyPop::show(code::kNoCoins, "", OutOfMoneyPop::Training));
  if (CommonTip::showFailure(model) || !player()) return;
  for (auto [index, item] : model.awardDic) panel_->items().setCount(item.getGoodsId(), item.getGoodsNum());
  advance();
}

void PlayerRemouldLayer::advance() {
  // The choice is used up by this step: it is handed to the tree and cleared at once, so the
  // refreshed stage is shown without it.
  shown_->tree().advance(*player(), shown_->selected(), std::exchange(choice_, {}));
  showCard();
  if (player()->getPosition() > 0)
    notifications::post("updateRemouldPlayerItem", make<Box<std::string>>(std::to_string(cardId_)));
}

// Shows the stages that the card has reached by now. If the card's value at the selected stage has changed, the choice
// made for it is dropped.
void PlayerRemouldLayer::showCard() {
  PlayerInstanceVo& card = *player();
  relationsOf(card);  // the senior page needs them
  for (RemouldPage* page : {normal_, senior_})
    if (page) page->update(card);
  const PlayerReformAddVo* stage = shown_ ? shown_->stage() : nullptr;
  // If no choice was made, held_ may belong to another stage, but then clearing the choice has no
  // effect.
  if (stage && heldAt(shown_->tree(), *stage, card) != held_) choice_ = {};
  showHead();
  showStage();
}
