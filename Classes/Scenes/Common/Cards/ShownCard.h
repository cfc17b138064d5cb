#pragma once
#include "Data/Records/DisplayRecords.h"
#include "engine/base/call.h"

// A card with everything that its screen can be told; a bare ConfigCardItem means these defaults: only to look at.
//   auto card = ShownCard::owned(player);
//   card->showSkinEnable = card->tiliBtEnabled = true;
//   openScreen("NewCardInfoLayer", card);
struct ShownCard : ConfigCardItem {
  using ConfigCardItem::ConfigCardItem;
  explicit ShownCard(const ConfigCardItem& card) : ConfigCardItem(card) {}
  static Ref<ShownCard> withClubBonus(const PlayerInstanceVo& player);  // that of the saved lineup
  static Ref<ShownCard> owned(const PlayerInstanceVo& player);          // with that bonus, and to be managed

  bool canManage = false;  // training, equipment and the like can be changed
  int addClubId = 0;       // the set bonus that his values are shown with
  int addClubValue = 0;    // 1/10000
  int formationId = 0;     // 0: the club's
  int slotPosition = 0;    // the place that the card stands for; 0: the player's own
  bool tiliBtEnabled = false;
  bool equipSelectEnable = true;
  bool showSkinEnable = false;
  bool isHandbook = false;
  bool isClickRelation = true;  // a tap on a related player opens his card
  int fromPage = 0;             // kFromHonourList, or 0
  Call<> ownerCallback;         // an honour player has changed

  static constexpr int kFromHonourList = 1;
};
