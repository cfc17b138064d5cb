/*
 * Shows what a player wears on a board of slots, with a list of the resulting bonuses below it.
 * init() builds the board, the hints and the list sections once; refresh() then fills them from
 * the store, which is fetched again at each use. The relation panels are made from the card's own
 * copy of the player, and showRelations() later updates them from the store's record. Sections
 * that don't apply leave their pointers null, and the methods that fill them return early.
 */
#include "Scenes/Cards/CardInfo/EquipPage.h"

#include <set>

#include "Base/Texts.h"
#include "Data/Names/Features.h"
#include "Scenes/Cards/CardInfo/EquipRelationPanel.h"
#include "Scenes/Cards/FightSpirit/FightSpiriteEquipLittle.h"
#include "Scenes/Cards/FightSpirit/WornSpirits.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Equipment/Gear/GearTexts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Players/PlayerUtil.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kSpareHint = 300, kEquipRelation = 2;
constexpr int kTapSlotStage = 4, kGoBackStage = 7;

std::vector<const PlayerRelationVo*> equipRelationsOf(PlayerInstanceVo& player) {
  // An empty table is the only sign that relations haven't been built, so a player who has none is
  // looked up again on each call. The result is written into the record, which is why it isn't
  // const.
  if (player.relationDic.empty()) PlayerUtil::getInstance()->getPlayerRelation(player.getPlayerId(), player);
  std::vector<const PlayerRelationVo*> relations;
  for (auto [id, relation] : player.relationDic)
    if (relation.getType() == kEquipRelation) relations.push_back(&relation);
  return relations;
}

// An honour player's card in the squad is always bound, even though its record doesn't say so.
bool isUnboundHonour(const CardScreen& screen) {
  return screen.isHonour() && screen.card().playerVo.getBindStatus() == 0 && !screen.player();
}

ImageView* addSection(ListView& list, const char* picture, const char* name) {
  auto section = make<ImageView>(picture);
  // The callers count from the top middle: x starts at minus half the width, and y runs down below
  // zero.
  section->setAnchor(0.5f, 1);
  section->setName(name);
  return list.append(section);
}

}  // namespace

bool EquipPage::init() {
  board_ = add(make<SlotBoard>(kind_.store));
  board_->setPosition(width() / 2, height() - board_->height() / 2);
  // Virtual, so a derived page can choose its own mark; this works because init() runs after
  // construction. Hints start hidden until refresh() knows which pieces are unused.
  const SlotMark mark = slotMark();
  for (int category = 1; category <= SlotBoard::kSlots; ++category) {
    EquipSmallItem& slot = board_->slot(category);
    if (mark == SlotMark::Spare)
      slot.add(make<Sprite>("equipmark.png"), slot.size().middle(), 0, kSpareHint)->setVisible(false);
    if (mark == SlotMark::Lock) slot.add(make<Sprite>("tibusuo.png"), slot.size().middle())->setName("locked");
  }

  const LayoutHelp& layout = *LayoutHelp::getInstance();
  auto* list = add(make<ListView>(), 0, layout.getOffsetBottom());
  list->setName("equipment bonuses");
  list->setSize(width(), height() - board_->height() - layout.getOffsetBottom());
  addRelations(*list);
  if (isOpen() && kind_.identification) identification_ = addSection(*list, "info_panel8.png", "identification");
  // The leading :: is needed, since the member isOpen() would hide the function that checks
  // features.
  if (isOpen() && kind_.spirits && ::isOpen(Feature::FightSpirit)) addSpirits(*list);
  // Must follow addSpirits(), which sets strip_. The list bounces only with that section and on a
  // screen less than twice as high as wide: 640 x 1136 qualifies, 640 x 1386 doesn't.
  list->setBounces(strip_ && layout.getWinSize().height < 2 * layout.getWinSize().width);
  showIdentification();
  return true;
}

void EquipPage::addRelations(ListView& list) {
  PlayerInstanceVo& player = screen().card().playerVo;
  constexpr float kOverlap = 35, kStep = 141;
  const auto section = make<ImageView>("info_panel2.png");
  const Size whole = section->size();
  // The holder is shorter than the picture, which is moved down by the same amount, so its lower
  // edge hangs into the next section. A picture 600 high gets a holder of 565 and reaches from 565
  // down to -35.
  list.append(make<Panel>(whole.width, whole.height - kOverlap))->add(section, whole.middle() - Vec{0, kOverlap});
  Vec place{-whole.width / 2, -5};
  for (const PlayerRelationVo* relation : equipRelationsOf(player)) {
    EquipRelationPanel* panel = relations_.emplace_back(section->add(make<EquipRelationPanel>(), place));
    panel->setName(formatted("relation %d", static_cast<int>(relations_.size())));
    panel->setRelationVo(*relation, isUnboundHonour(screen()));
    place.y -= kStep;
  }
}

void EquipPage::addSpirits(ListView& list) {
  ImageView* section = addSection(list, "info_panel9.png", "spirit suits");
  suits_ =
      addText<TextView>(*section, texts::reinforce("ei_add_pro_no"), {30 - section->width() / 2, -50}, {.size = 24});
  suits_->setAnchor(0, 1);
  suits_->setAlign(Align::Left);
  const auto strip = make<FightSpiriteEquipLittle>(kind_.dataType);
  // The strip itself sits on the slot board; only the text about its suits is in the list.
  strip_ = board_->addNode(strip, -strip->width() / 2, -strip->height() / 2 - 120);
  strip_->setScale(0.7f);
}

void EquipPage::refresh() {
  const GearStore store = kind_.store();
  for (int category = 1; category <= SlotBoard::kSlots; ++category) board_->clear(category);
  std::set<int> spare;
  for (auto [id, piece] : store.pieces) {
    // Unused pieces have wearer 0, and so does a card without an id. Testing for 0 first keeps
    // them from being put on such a card's board.
    if (wearerOf(piece) == 0)
      spare.insert(piece.getCategory());
    else if (wearerOf(piece) == cardId())
      board_->put(piece, store.power(), kind_.largestBonuses);
  }
  // A hint needs both an unused piece of that category and an empty slot. Slots that were given no
  // hint are skipped.
  for (int category = 1; category <= SlotBoard::kSlots; ++category)
    if (Node* hint = board_->slot(category).child(kSpareHint))
      hint->setVisible(spare.contains(category) && !board_->pieceIn(category));
  // Has to run after the pieces are on the board, since it reads them back from the slots.
  lightRelations();
  showIdentification();
  showSpirits();
}

void EquipPage::guideToSlot() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (!guide.checkCurHelper(lesson::kWear)) return;
  screen().scrollTo(*this);
  // The slot's position once the page has scrolled into view.
  const Vec middle{320, LayoutHelp::getInstance()->getMidLayoutTop() - 65 - board().height() / 2};
  guide.checkSubHelpStep(lesson::kWear, kTapSlotStage, middle + board().slot(kGuideSlot).position());
}

void EquipPage::guideBack(Vec button) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(lesson::kWear)) guide.checkSubHelpStep(lesson::kWear, kGoBackStage, button);
}

// Reads the store's record, because the card's copy doesn't follow a remould or a bind. Only
// panels made in init() are updated, matched by getEquipRelationId(); a relation without a panel
// isn't added.
void EquipPage::showRelations() {
  PlayerInstanceVo* player = kind_.store().players.at(cardId());
  if (!player) return;
  for (const PlayerRelationVo* relation : equipRelationsOf(*player))
    for (EquipRelationPanel* panel : relations_)
      if (panel->getEquipRelationId() == relation->getRelationId())
        panel->setRelationVo(*relation, isUnboundHonour(screen()));
  lightRelations();
}

void EquipPage::lightRelations() {
  // Start from dark, so that a relation goes out when its piece has been taken off.
  for (EquipRelationPanel* panel : relations_) panel->setActive(false);
  for (int category = 1; category <= SlotBoard::kSlots; ++category) {
    const EquipmentInstanceVo* piece = board_->pieceIn(category);
    bool suits = false;
    for (EquipRelationPanel* panel : relations_) {
      // This compares getRelationId() of the panel, not the id used in showRelations(). The loop
      // doesn't stop at a match, as one piece may light several panels.
      if (!piece || piece->getRelationId() != panel->getRelationId()) continue;
      panel->setActive(true);
      suits = true;
    }
    board_->slot(category).setAnim(suits);
  }
}

void EquipPage::showIdentification() {
  if (!identification_) return;
  // The number of lines can change with the equipment, so they are built again from the top, at
  // -67, -112 and so on.
  identification_->removeAll();
  Vec place{30 - identification_->width() / 2, -67};
  for (const std::string& line : identifyLines(kind_.store().power().identifySets(cardId()))) {
    addText<TextView>(*identification_, line, place, {.size = 24});
    place.y -= 45;
  }
}

void EquipPage::showSpirits() {
  if (!strip_) return;
  // The strip is filled first, because the suits are worked out from what it then reports as worn.
  strip_->setCofigInfo(cardId(), kind_.store().spirits);
  const std::string text = suitTextOf(strip_->wearDic());
  suits_->setText(text.empty() ? texts::fightSpirit("no_suit_add") : text);
  suits_->setX((text.empty() ? 30.0f : 20.0f) - suits_->parent()->width() / 2);
}
