/*
 * Builds a card for each given player and remembers its place in the formation next to the node.
 * The movements work on this list: hideBeside() shifts the cards out sideways, flyIn() brings them
 * back one after another, and putInPlace() sets them there at once.
 */
#include "Scenes/Common/PitchView.h"

#include "Data/LineupHelp.h"
#include "Scenes/Common/CardSmallItem.h"
#include "engine/draw/label.h"
#include "engine/scene/actions.h"

namespace {

constexpr Size kPitch{640, 760};

// An unknown id falls back to the first formation in the dictionary. The result is null if the
// dictionary is empty, so callers have to check it.
const FormationData* formationOf(int id) {
  LineupHelp& known = *LineupHelp::getInstance();
  if (const FormationData* formation = known.getFormationById(id)) return formation;
  for (auto [key, any] : known.formationDic) return known.getFormationById(any.getFormationId());
  return nullptr;
}

}  // namespace

PitchView::PitchView(int formationId, const Dictionary<PlayerInstanceVo>& players) {
  setSize(kPitch);
  add(make<Sprite>("lineupBG2.png"), kPitch.middle(), -1);
  const FormationData* formation = formationOf(formationId);
  for (auto [position, player] : players) {
    auto item = make<ConfigCardItem>();
    item->playerVo = player;
    auto card = make<CardSmallItem>();
    card->setConfigData(item);
    card->setPositionEnabled(true);
    card->setAnchor(0.5f, 0.5f);
    card->add(make<Sprite>("namepanel.png"), card->width() / 2, -16);
    auto* name = card->add(make<Label>(player.getName(), 18.0f), card->width() / 2, -16);
    name->setAnchor(0.5f, 0.5f);
    const PositionData* spot = formation ? formation->positionDic.at(position) : nullptr;
    // Without a formation, or without a spot for this position, the card goes to the middle of the
    // pitch.
    const Vec place = spot ? spot->getPosPoint() : kPitch.middle();
    cards_.push_back({add(card, place), place});
  }
}

void PitchView::hideBeside(bool left) {
  // Changes x only, to -200 or 840, so each card keeps its height and flies in horizontally if it
  // was in place before.
  for (const Card& card : cards_) card.node->setX(left ? -200 : kPitch.width + 200);
}

void PitchView::flyIn() {
  float wait = 0;
  for (const Card& card : cards_) {
    card.node->run(act::sequence({act::delay(wait), act::exponentialOut(act::moveTo(0.5f, card.place))}));
    // Each card starts 0.12 seconds after the one before. With eleven cards the last starts after
    // 1.2 seconds and arrives after 1.7.
    wait += 0.12f;
  }
}

void PitchView::putInPlace() {
  for (const Card& card : cards_) {
    // A move still running would pull the card away from the place set next.
    card.node->stopActions();
    card.node->setPosition(card.place);
  }
}
