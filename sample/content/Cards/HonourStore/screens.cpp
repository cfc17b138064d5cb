/*
 * Opens the honour store and the honour exchange, each made directly, without arguments and with
 * no ground laid beneath.
 */
#include "Scenes/Cards/HonourStore/HonorScoreLayer.h"
#include "Scenes/Cards/HonourStore/HonorStoreLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<HonorStoreLayer> honourStore() { return make<HonorStoreLayer>(); }
Ref<HonorScoreLayer> honourExchange() { return make<HonorScoreLayer>(); }

const Screen honourStoreScreens[] = {{"honour store", &honourStore}, {"honour exchange", &honourExchange}};

}  // namespace
