#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "engine/base/call.h"

// A card with all options of the card's screen. A plain ConfigCardItem has the defaults, with which the card can only
// be looked at.
//   auto card = ShownCard::owned(player);
//   card->showSkinEnable = card->tiliBtEnabled = true;
//   openScreen("NewCardInfoLayer", card);
struct ShownCard : ConfigCardItem {
  using ConfigCardItem::ConfigCardItem;
  explicit ShownCard(const ConfigCardItem& card) : ConfigCardItem(card) {}
  // Returns a card whose values include the set bonus (SetBonus.h) of the saved lineup.
  static Ref<ShownCard> withClubBonus(const PlayerInstanceVo& player);
  static Ref<ShownCard> owned(const PlayerInstanceVo& player);  // the same, with canManage

  bool canManage = false;  // training, equipment and the like can be changed
  int addClubId = 0;       // the club of the set bonus that is included in the shown values
  int addClubValue = 0;    // in 1/10000
  int formationId = 0;     // 0: the club's formation
  int slotPosition = 0;    // the position for which the card is shown; 0: the player's own
  bool tiliBtEnabled = false;
  bool equipSelectEnable = true;
  bool showSkinEnable = false;
  bool isHandbook = false;
  bool isClickRelation = true;  // a tap on a related player opens that player's card
  int fromPage = 0;             // kFromHonourList: the list of honour players has opened the card; 0: any other screen
  Call<> ownerCallback;         // called when an honour player has changed

  static constexpr int kFromHonourList = 1;
};
