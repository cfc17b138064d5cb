/*
 * Names the caprice card pages, card reveals and popups as screens. The pages and the two popups
 * share one activity number, while both reveals go through one helper that builds cards from a
 * list of ids.
 */
#include "Control/Doors.h"
#include "Scenes/Draws/CapriceCard/CapriceCardMapLayer.h"
#include "Scenes/Draws/CapriceCard/CapriceCardPops.h"
#include "Scenes/Draws/CapriceCard/CapriceCardShow.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kCapriceActivity = 5284;

void showCapriceCards(std::initializer_list<int> ids, const Call<>& again = {}) {
  CapriceCardShow::Cards cards;
  for (const int id : ids) {
    CapriciousCardMapVo card;
    // The lookup fills the card by id, so the status is set after it. The status follows the id's
    // parity: 315 gives 1, and the ten-card list gives five of each.
    CapriciousCardInfo::getInstance()->getCapriciousCardInfoById(id, card);
    card.setCardStatus(id % 2);
    cards.push_back(CapriceCardShow::cardOf(card));
  }
  // This object lives on the stack, so its address holds only until the function returns.
  const GoodsVo souls(3, 570001, 12);
  CapriceCardShow::show(nullptr, cards, &souls, again);
}
void showOneCard() { showCapriceCards({315}); }
void showTenCards() {
  // The callback stops the actions of the node that is running when the popup opens.
  showCapriceCards({103, 204, 305, 406, 107, 208, 309, 410, 212, 517}, {stage::running(), &Node::stopActions});
}
void showCapriceAwards() { Pop::show<CapriceCardAwardPop>(kCapriceActivity); }
void showCapriceRanks() { Pop::show<CapriceCardRankPop>(kCapriceActivity); }

const Screen capriceScreens[] = {
    {"caprice draws", +[] { return makeScreen("CapriceCardLayer", kCapriceActivity); }},
    {"caprice deck", +[] { return make<CapriceCardMapLayer>(kCapriceActivity); }},
    {"caprice card", &over<showOneCard>},
    {"caprice ten cards", &over<showTenCards>},
    {"caprice awards", &over<showCapriceAwards>},
    {"caprice ranking", &over<showCapriceRanks>},
};

}  // namespace
