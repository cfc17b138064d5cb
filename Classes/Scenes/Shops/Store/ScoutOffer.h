#pragma once
#include "Control/GmControl.h"
#include "Model/Shops/Store/StoreScoutModel.h"

// The card of one of the scout's offers, round its place. The button carries the offer as its user object.
Ref<Node> scoutOffer(const Ref<ScoutGoodsVo>& offer, const Tap& buy);
Ref<Node> hiddenScoutOffer();
