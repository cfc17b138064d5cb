/*
 * Runs a page about one honour player, whose id in playerId_ decides all that is shown. A derived
 * page calls setUp() first, since it builds the nodes that updateView() fills. updateView() then
 * looks the card up anew and leaves the parts that differ, such as facts and price, to the derived
 * page's overrides.
 */
#include "Scenes/Cards/HonourGrowth/GrowthPage.h"

#include "Base/Texts.h"
#include "Scenes/Cards/HonourGrowth/GrowthPops.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Util/Team/UserData.h"

using namespace honourGrowth;

void GrowthPage::setUp(const Look& look) {
  step_ = look.step;
  const auto slot = make<CardSlot<CardItem>>(TapItem::Handler(this, &GrowthPage::bigCardCallback),
                                             CardSlotLook{.sign = "hp_select2.png", .pulses = false});
  const float areaTop = LayoutHelp::getInstance()->getMidLayoutTop(), cardHeight = slot->card().height();
  // Heights are counted down from the top of the area. With areaTop 1000, a card 400 high and
  // priceBelow 170, the card's middle is at 715, boardY at 365 and the heading at 195.
  const float boardY = areaTop - 85 - cardHeight - 150, headingY = boardY - look.priceBelow;
  sheet_ = addSheet(*this, 85 + cardHeight + 625);
  slot_ = sheet_->add(slot, 320, areaTop - 85 - cardHeight / 2);
  slot_->card().setName("honour card");

  board_ = sheet_->add(loadLayout("honourBoard.json"), 0, boardY - 120);
  board_->get<ImageView>("heading")->load(look.boardHeading);
  board_->get<TextView>("upperCaption")->setText(texts::reinforce(look.upperCaption));
  board_->get<TextView>("lowerCaption")->setText(texts::reinforce(look.lowerCaption));
  board_->get("details")->onTap(this, &GrowthPage::attrBtnCallback);
  marks_ = sheet_->add(make<Node>(), 320, boardY);

  const Node* band = sheet_->add(make<ImageView>("hp_ref_title.png"), 320, headingY);
  priceHeading_ = sheet_->add(make<ImageView>(look.priceHeading), 65, headingY);
  price_ = sheet_->add(make<Node>(), 320, headingY - band->height() / 2 - 145);
}

void GrowthPage::onEnter() {
  ScreenPage::onEnter();
  // With the flag set, drawing is left to the callback given to fresh_.
  user().getHpSyncFlag() ? fresh_.need(this, &GrowthPage::updateView) : updateView();
}

void GrowthPage::updateViewByPlayerId(long long id) {
  playerId_ = id;
  updateView();
}

void GrowthPage::updateView() {
  const Card* shown = card();
  // addNext() only appends, so without this the arrows of earlier views would pile up.
  marks_->removeAll();
  board_->get("facts")->setVisible(shown);
  board_->get("nobody")->setVisible(!shown);
  board_->get("details")->setVisible(shown && !isAtTop(*shown));
  if (shown) {
    slot_->show(make<ConfigCardItem>(*shown));
    showFacts(*shown);
    showAttributes(*shown);
  } else {
    slot_->clear();
  }
  // Also called with null, so each override has to cope with a missing card.
  showPrice(shown);
}

// Takes the card by value, so the step doesn't touch the club's card. The additions are worked out
// after the step and therefore include it.
PlayerInstanceVo GrowthPage::afterStep(Card card) const {
  stepUp(card);
  return withAdditions(card);
}

void GrowthPage::showAttributes(const Card& card) {
  constexpr size_t kLines = 3;
  const bool top = isAtTop(card);
  const Card now = withAdditions(card), next = top ? now : afterStep(card);
  const std::vector<int> types = shownAttributes(card);
  for (size_t i = 0; i < kLines; ++i) {
    std::string name, value;
    // Lines beyond the known types get empty texts, which wipes what the previous card left there.
    if (i < types.size()) {
      const int has = addition(now, types[i]);
      name = numberedText("honor_proptype%d", types[i]);
      // An addition of 12 that grows to 15 reads "12(+3)"; at the top it is just "12".
      value = top ? std::to_string(has) : formatted("%d(+%d)", has, addition(next, types[i]) - has);
    }
    board_->get<TextView>("name" + std::to_string(i))->setText(name);
    board_->get<TextView>("value" + std::to_string(i))->setText(value);
  }
}

Vec GrowthPage::endOf(const char* line) const {
  const Widget* text = board_->get(line);
  return text->position() + Vec{text->width(), 0};
}

void GrowthPage::addNext(const char* line, const std::string& text, bool fades) {
  // For a line that ends at x 180, the arrow stands at 215 and the text begins at 250.
  marks_->add(make<Sprite>("hp_arrow.png"), endOf(line) + Vec{35, 0});
  const Ref<Label> label = fades ? Ref<Label>(make<FadeLabel>(text, 20.0f)) : make<Label>(text, 20.0f);
  label->setColor(colors::green);
  label->setAnchor(0, 0.5f);
  marks_->add(label, endOf(line) + Vec{70, 0});
}

void GrowthPage::bigCardCallback() {
  HorReinforceList::chooseFor(step_, playerId_, {this, &GrowthPage::upDateBigCard});
}

void GrowthPage::upDateBigCard(long long id) {
  // Runs before the page switches, so playerId() still returns the former player during this call.
  picked(id);
  updateViewByPlayerId(id);
}

void GrowthPage::attrBtnCallback() {
  if (card()) Pop::overScreen(parent(), make<HorReinforceAttrPop>(withAdditions(*card()), afterStep(*card())));
}
