/*
 * Makes the handbook for the Manager account, and its search pop from a default Search, so no
 * condition is filled in beforehand.
 */
#include "Scenes/Common/Pops/GuidePlayerSearchPop.h"
#include "Scenes/Guide/GuideMainLayer.h"
#include "sample/world/screen.h"

namespace {

const Screen handbook{"handbook", +[] { return make<GuideMainLayer>(); }, sample::Account::Manager};
const Screen handbookSearch{"handbook search",
                            +[] { return make<GuidePlayerSearchPop>(GuidePlayerSearchPop::Search{}); }};

}  // namespace
