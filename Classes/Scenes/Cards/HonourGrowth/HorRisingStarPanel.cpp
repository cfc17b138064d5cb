/*
 * Raises an honour player by one star in exchange for cards and goods. showPrice turns the star
 * row's condition into needs_: goods go to the cost board, and cards get slots whose choices are
 * kept in chosen_ by kind. The slots are filled by hand from a list or by onekeyHandler.
 * startupCallback checks coins, goods and cards and asks for confirmation before the request is
 * sent; the reply raises the star and uses up the materials that were sent.
 */
#include "Scenes/Cards/HonourGrowth/HorRisingStarPanel.h"

#include <algorithm>
#include <set>

#include "Base/Texts.h"
#include "Scenes/Cards/HonourGrowth/GrowthPops.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/scene/actions.h"

using namespace honourGrowth;

namespace {

constexpr int kStarRule = 139;
constexpr size_t kOneKeySlots = 2;

class BlinkingStar : public Sprite {
 public:
  using Sprite::Sprite;
  void onEnter() override {
    Sprite::onEnter();
    // onEnter can run again for the same star. Without this a second endless fade would run beside
    // the first.
    stopActions();
    run(act::forEver(act::sequence({act::fadeIn(1), act::fadeOut(1)})));
  }
};

}  // namespace

bool HorRisingStarPanel::init() {
  setUp({HorReinforceList::Step::Star, "hp_ref_sxTitle2.png", "hp_ref_star", "hp_ref_level_limit",
         "hp_ref_sxTitle1.png"});
  costs_ = price_->add(make<CostBoard>());
  slots_ = price_->add(make<Node>());
  oneKey_ = sheet_->add(make<Button>(), 320, priceHeading_->position().y - 230);
  oneKey_->load("hp_ref_yjxzBtn1.png", "hp_ref_yjxzBtn2.png", "hp_ref_yjxzBtn3.png");
  oneKey_->setName("onekey");
  oneKey_->onTap(this, &HorRisingStarPanel::onekeyBtnCallback);
  addBarButtons(*this, GmControl::createTextButton("shengxin", {this, &HorRisingStarPanel::startupCallback}),
                kStarRule);
  // Must come last, because showPrice and showSlots use the nodes made above.
  updateView();
  return true;
}

void HorRisingStarPanel::updateViewByPlayerId(long long id) {
  // The materials were chosen for the former player. They are cleared before the base call, so
  // that they are gone when the page is shown again.
  chosen_.clear();
  GrowthPage::updateViewByPlayerId(id);
}

// A star without a table row also counts as the top, so callers may use the row of any card that
// is not at the top.
bool HorRisingStarPanel::isAtTop(const Card& card) const {
  const auto row = starRow(card.getStar());
  return !row || row->getNextStar() == 0;
}

void HorRisingStarPanel::showFacts(const Card& card) {
  auto* limit = board_->get<TextView>("lower");
  const auto row = starRow(card.getStar());
  if (!row) return limit->setText("");
  // Each star moves the place on by 36. After 3 stars x is -185 + 108 = -77, where the blinking
  // star for the next step goes.
  Vec place{-185, 45};
  for (int i = 0; i < row->getStar(); ++i, place.x += 36) marks_->add(make<Sprite>("hp_ref_star1.png"), place);
  if (isAtTop(card)) return limit->setText(texts::reinforce("hp_ref_maxLevel", row->getMaxLevel()));
  marks_->add(make<BlinkingStar>("hp_ref_star1.png"), place);
  limit->setText(row->getMaxLevel());
  addNext("lower", std::to_string(row->getNextMaxLevel()), false);
}

// Centres the entries on 0, 150 apart. Three entries start at 75 * (1 - 3) = -150 and stand at
// -150, 0 and 150.
float HorRisingStarPanel::placeOf(size_t entry) const {
  return 75 * (1 - static_cast<float>(needs_.size())) + 150 * static_cast<float>(entry);
}

void HorRisingStarPanel::showPrice(const Card* card) {
  const bool live = card && !isAtTop(*card);
  // Without a player who can rise, a fixed condition of three entries keeps the layout filled, and
  // the labels show MAX or 0/0 instead of counts.
  needs_ = needsOf(live ? starRow(card->getStar())->getCondition() : "1-1-2#2-1-2#4-713-0");
  oneKey_->setEnabled(card);
  costs_->clear(live ? "" : card ? "MAX" : "0/0");
  for (size_t i = 0; i < needs_.size(); ++i)
    if (needs_[i].kind == kGoods) costs_->addCost(needs_[i].what, needs_[i].count, placeOf(i), 60);
  costs_->askCounts();
  showSlots();
}

void HorRisingStarPanel::showSlots() {
  slots_->removeAll();
  for (size_t i = 0; i < needs_.size(); ++i) {
    const Need& need = needs_[i];
    if (!need.isCards()) continue;
    Ids& ids = chosen_[need.kind];
    // Drops cards that have gone since they were chosen, so that they don't count towards the
    // need.
    std::erase_if(ids, [](long long id) { return !cardOf(id); });
    const float x = placeOf(i);
    addSlot(*slots_, static_cast<int>(i), {x, 65}, kHeadScale, {this, &HorRisingStarPanel::newCardBtnCallback})
        ->show(ids.empty() ? nullptr : cardOf(ids[0]));
    addText(*slots_, formatted(numberedText("hp_ref_chooseDesc%d", need.kind), need.what), {x, 5},
            {.size = 18, .anchor = 0.5f});
    Label* count =
        addText(*slots_, card() ? "MAX" : "0/0", {x, -15}, {.size = 18, .color = colors::green, .anchor = 0.5f});
    count->setName(formatted("chosen %d", need.kind));
    if (card() && !isAtTop(*card())) showHeld(*count, std::ssize(ids), need.count);
  }
}

bool HorRisingStarPanel::mayRise() const {
  if (card() && !isAtTop(*card())) return true;
  reinforceTip(card() ? "hp_ref_starMaxTip" : "hp_ref_noplayer");
  return false;
}

// Takes each kind once, even if several needs share it. exceptKind counts as passed from the start
// and is thus left out; newCardBtnCallback uses this so that the tapped kind's own cards are not
// excluded from its list.
Ids HorRisingStarPanel::chosenCards(int exceptKind) const {
  Ids all;
  std::set<int> passed{exceptKind};
  for (const Need& need : needs_)
    if (chosen_.contains(need.kind) && passed.insert(need.kind).second)
      std::ranges::copy(chosen_.at(need.kind), std::back_inserter(all));
  return all;
}

// Returns the ids of the chosen cards in groups, in the order of the slots, as the server expects them.
std::string HorRisingStarPanel::conditionText() {
  std::string text;
  std::set<int> passed;
  // The separator is written even if a group is empty, so the groups after it keep their position.
  for (const Need& need : needs_)
    if (need.isCards() && passed.insert(need.kind).second)
      text += (passed.size() > 1 ? "#" : "") + joined(chosen_[need.kind]);
  return text;
}

void HorRisingStarPanel::newCardBtnCallback(Node* head) {
  if (!mayRise()) return;
  const Need need = needs_[static_cast<size_t>(head->tag())];
  // upDateSmallCard gets only the ids, so the kind has to be remembered here.
  tappedKind_ = need.kind;
  HorReinforceList::chooseMaterials(playerId_, need, chosen_[need.kind], chosenCards(need.kind),
                                    {this, &HorRisingStarPanel::upDateSmallCard});
}

void HorRisingStarPanel::upDateSmallCard(const Ids& ids) {
  chosen_[tappedKind_] = ids;
  showSlots();
}

void HorRisingStarPanel::onekeyBtnCallback() {
  if (mayRise()) fresh_.need(this, &HorRisingStarPanel::onekeyHandler);
}

void HorRisingStarPanel::onekeyHandler() {
  // Checked again, because the player may have changed while the cards were being fetched.
  if (!mayRise()) return;
  std::map<int, Ids> picks;
  Ids taken;
  std::vector<float> bubbles;
  for (size_t i = 0; i < std::min(needs_.size(), kOneKeySlots); ++i) {
    if (!needs_[i].isCards()) continue;
    // taken grows from need to need, so that a card picked for the first is known when the second
    // is served.
    const AutoPick pick = pickFor(*card(), needs_[i], taken);
    for (Ids* into : {&taken, &picks[needs_[i].kind]}) into->insert(into->end(), pick.ids.begin(), pick.ids.end());
    // With three needs a bubble stands 37 to the right of its slot: at -113 for the slot at -150,
    // and at 37 for the one at 0.
    if (pick.moreByHand) bubbles.push_back(-113 + 150 * static_cast<float>(i));
  }
  // If nothing was found, the cards chosen by hand stay. Otherwise the picks replace the whole
  // choice, including kinds that got none.
  if (!taken.empty()) chosen_ = picks;
  reinforceTip(taken.empty() ? "hp_no_player_select" : "hp_select_succeed");
  showSlots();
  // The bubbles are children of slots_, so they can be added only after showSlots has emptied and
  // refilled it.
  for (const float x : bubbles) {
    slots_->add(make<Sprite>("hp_ref_tipBg.png"), x, 110);
    addText(*slots_, texts::reinforce("hp_can_select_tip"), {x, 110},
            {.size = 16, .color = {255, 198, 0}, .anchor = 0.5f});
  }
}

void HorRisingStarPanel::startupCallback() {
  if (!mayRise()) return;
  if (!costs_->hasCoins()) return offerCoins();
  if (!costs_->hasGoods()) return reinforceTip("notEnoughProperty");
  for (const Need& need : needs_)
    if (need.isCards() && std::ssize(chosen_[need.kind]) < need.count) return reinforceTip("hp_ref_tjbz");
  Pop::overScreen(parent(),
                  make<HorRisingStarSurePop>(chosenCards(), Call<>(this, &HorRisingStarPanel::horPlayerRisingStar)));
}

void HorRisingStarPanel::horPlayerRisingStar() {
  if (!request_.ask(this, &HorRisingStarPanel::onHorPlayerRisingStarCb, &ReinforceModel::horPlayerRisingStar, playerId_,
                    conditionText()))
    return;
  // Kept for the reply, by which time the page may show another player or other materials.
  sentId_ = playerId_;
  sentMaterials_ = chosenCards();
}

void HorRisingStarPanel::onHorPlayerRisingStarCb(ReinforceModel& model) {
  takeBalances(model);
  returned_ = model.returnPropDic;
  if (const Card* grown = cardOf(sentId_)) raiseStar(sentId_, grown->getStar() + 1);
  playSuccess("equipUpgrade_shen.png", "hp_ref_xing.png", true, {this, &HorRisingStarPanel::showBackProp});
  useUp(sentMaterials_);
  // Refreshes the player shown now, who need not be the one who rose, and clears chosen_, whose
  // cards may just have been used up.
  updateViewByPlayerId(playerId_);
  changed(nullptr);
}

void HorRisingStarPanel::showBackProp() {
  if (!returned_.empty()) PropertyPop::show(returned_);
}
