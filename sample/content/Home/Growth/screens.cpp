/*
 * Makes the growth guide, which needs no data prepared here.
 */
#include "Scenes/Home/Growth/GuidePop.h"
#include "sample/world/screen.h"

namespace {

const Screen growthGuide{"growth guide", +[] { return make<GuidePop>(); }};

}  // namespace
