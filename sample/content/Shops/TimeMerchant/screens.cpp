/*
 * Declares the time merchant, a pop that is made directly as a screen.
 */
#include "Scenes/Shops/TimeMerchant/TimeMerchantPop.h"
#include "sample/world/screen.h"

namespace {

Ref<TimeMerchantPop> merchant() { return make<TimeMerchantPop>(); }

const Screen screens[] = {{"merchant", &merchant}};

}  // namespace
