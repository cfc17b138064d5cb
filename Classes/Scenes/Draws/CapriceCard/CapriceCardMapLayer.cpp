/*
 * Shows the whole deck in a grid and lets the player combine missing cards for souls. The deck is
 * read once, while the lit cards, souls and progress come from replies. Each reply updates those
 * fields first and then rebuilds the items from them, which refills the grid and the counters. A
 * tap on a missing card leads through a confirmation to a request, whose reply lights the card and
 * shows it.
 */
#include "Scenes/Draws/CapriceCard/CapriceCardMapLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Draws/CapriceCard/CapriceCardShow.h"

namespace {

enum MapStatus { Drawing = 0, Over = 1 };
// Tags by which fillCard finds its own nodes again in a slot that was filled before.
constexpr int kCardTag = 1, kCostTag = 2;

}  // namespace

bool CapriceCardMapLayer::init() {
  constexpr float kFoot = 35;
  constexpr Size kSlot{182, 252};
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("cc_bg.jpg"), layout.getMidCenterPoint(), -1);
  addBackBar(*this);
  auto* title = add(make<Sprite>("cc_title2.png"));
  title->setPosition(320, layout.getMidLayoutTop() - title->height() / 2 - 30);
  auto* plate = addFromLeft(*this, make<Sprite>("cc_collect_bg.png"), {0, title->position().y - 60});
  const Node* caption = addText(*this, texts::activity("cc_shoujidu"), {5, plate->position().y});
  degree_ = addText(*this, "", behind(*caption, 2), {.color = colors::yellow});
  degree_->setName("degree");
  addCounts();

  const float low = layout.getMidLayoutBottom();
  // Three slots are centred in the window: at a width of 640 they take 546 and start at x 47.
  grid_ = add(make<RowList>("capriceSlot.json", RowList::Fill(this, &CapriceCardMapLayer::fillCard)),
              Vec{(width() - 3 * kSlot.width) / 2, low + kFoot});
  grid_->setName("cards");
  grid_->setSize(3 * kSlot.width, plate->position().y - plate->height() - low - 15);
  grid_->setAcross(3);
  grid_->setHasCards(true);
  return true;
}

void CapriceCardMapLayer::addCounts() {
  const TextLook small{.size = 18, .color = colors::yellow};
  addBarStrip(*this);
  const Node* caption = addText(*this, texts::activity("cc_soul"), {5, barLineY()}, small);
  soulLabel_ = add(make<LabelCoin>("0", 18.0f, Currency::CapriceSoul), behind(*caption, 2));
  soulLabel_->setName("souls");
  soulLabel_->setColor(colors::yellow);
  lights_ = addText(*this, "", {width() - 5, barLineY()}, {.size = 18, .color = colors::yellow, .anchor = 1});
  lights_->setName("lit cards");
  lightsCaption_ = addText(*this, texts::activity("cc_card_collect_des"), {0, barLineY()}, {.size = 18, .anchor = 1});
  draw_ = add(GmControl::createTextButton("chouka", {this, &CapriceCardMapLayer::choukaBtCallback}),
              Vec{320, barButtonY()}, 2);
  // Stays hidden until a reply says that the drawing phase is on.
  draw_->setVisible(false);
  updateLab();
}

// The deck is loaded only while it is empty, but the player's state is asked for on every entry,
// so it is fresh after a return to this layer.
void CapriceCardMapLayer::onEnter() {
  SubLayer::onEnter();
  if (deck_.empty()) CapriciousCardInfo::getInstance()->getAllCapriciousCardMap(deck_);
  requestEnter();
}

void CapriceCardMapLayer::requestEnter() {
  request_.ask(this, &CapriceCardMapLayer::enterCb, &ActivityCapriceCardModel::getMapInfo, activityId_);
}

void CapriceCardMapLayer::enterCb(ActivityCapriceCardModel& model) {
  status_ = model.getActivityStatus();
  collected_ = model.getFinishPer();
  souls_ = model.getSoulMun();
  lit_ = model.cardDic;
  draw_->setVisible(status_ == Drawing);
  updateCards();
}

void CapriceCardMapLayer::updateCards() {
  items_.clear();
  for (auto [id, card] : deck_) {
    const auto& item = items_.emplace_back(make<CapriceCardConfigItem>());
    item->card = card;
    item->setSelected(lit_.has(id));
    // Having exactly the cost is enough: for a card that costs 30, 30 souls allow it and 29 do
    // not. Since this depends on souls_, the items have to be rebuilt whenever the souls change.
    item->setCombine(!item->getSelected() && status_ == Drawing && souls_ >= card.getComposeNum());
  }
  grid_->setCount(items_.size());
  updateLab();
}

void CapriceCardMapLayer::updateLab() {
  degree_->setText(std::to_string(collected_));
  soulLabel_->setText(std::to_string(souls_));
  lights_->setText(formatted("%d/%d", static_cast<int>(lit_.count()), static_cast<int>(deck_.count())));
  // Needs the new text first, as the caption ends where the count begins.
  lightsCaption_->setX(lights_->position().x - lights_->width());
}

// A slot gets its card and cost label once and is then reused for other indexes. Everything that
// depends on the item therefore has to be set below the creation block, including visibility.
void CapriceCardMapLayer::fillCard(Widget& slot, size_t index) {
  constexpr float kWidth = 145;
  const Ref<CapriceCardConfigItem>& item = items_[index];
  auto* card = slot.child<CapriceCardCardItem>(kCardTag);
  if (!card) {
    card = slot.addNode(make<CapriceCardCardItem>(), 91, 137, 1, kCardTag);
    card->setScale(kWidth / card->width());
    // Lets touches pass on, so that a drag which begins on a card can reach the list.
    card->setSwallows(false);
    card->onTap(this, &CapriceCardMapLayer::duihuanCardCallback);
    // The plate lies between the card at depth 1 and the cost at depth 3.
    slot.get("plate")->setZ(2);
    auto* cost = slot.addNode(make<LabelCoin>("0", 18.0f, Currency::CapriceSoul), 66, 26, 3, kCostTag);
    cost->setColor(colors::yellow);
  }
  card->setName(formatted("card %d", item->card.getId()));
  card->setConfigData(item);
  slot.get("plate")->setVisible(!item->getSelected());
  auto* cost = slot.child<LabelCoin>(kCostTag);
  cost->setVisible(!item->getSelected());
  cost->setText(std::to_string(item->card.getComposeNum()));
}

void CapriceCardMapLayer::duihuanCardCallback(Node* tapped) {
  const auto* card = as<CapriceCardCardItem>(tapped);
  if (!card || !card->item() || card->item()->getSelected() || status_ == Over) return;
  if (!card->item()->getCombine()) return void(CommonTip::show(texts::activity("cc_not_enoght_soul")));
  // The confirmation calls back without an argument, so the card is kept here.
  chosen_ = card->item()->card.getId();
  CsCommonPop::show("", texts::activity("cc_combine_tip", card->item()->card.getComposeNum()),
                    {this, &CapriceCardMapLayer::confirmDuiHuan});
}

void CapriceCardMapLayer::confirmDuiHuan() {
  // combining_ changes only when the request was really sent. Otherwise the reply to an earlier
  // request would light the wrong card.
  if (request_.ask(this, &CapriceCardMapLayer::combineCb, &ActivityCapriceCardModel::getCombineCard, activityId_,
                   chosen_))
    combining_ = chosen_;
}

// The card is taken from combining_ and not from the reply. Souls and lit cards are updated before
// updateCards, which derives from them what can still be combined.
void CapriceCardMapLayer::combineCb(ActivityCapriceCardModel& model) {
  constexpr int kNew = 1;
  souls_ = model.getSoulMun();
  collected_ = model.getFinishPer();
  lit_.set(combining_, make<Box<int>>(combining_));
  updateCards();
  const CapriciousCardMapVo* known = deck_.at(combining_);
  if (!known) return;
  // A copy is marked as new, so the card in the deck keeps its status.
  CapriciousCardMapVo card = *known;
  card.setCardStatus(kNew);
  CapriceCardShow::show(this, {CapriceCardShow::cardOf(card)}, nullptr);
}
