#pragma once
#include "Control/GmControl.h"
#include "Model/Shops/Store/StoreScoutModel.h"

// Returns the card of one of the scout's offers, centred on its position. The offer is the user object of the card's
// button.
Ref<Node> scoutOffer(const Ref<ScoutGoodsVo>& offer, const Tap& buy);
Ref<Node> hiddenScoutOffer();
