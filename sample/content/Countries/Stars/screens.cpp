#include "Scenes/Countries/Stars/StarsLayer.h"
#include "Scenes/Countries/Stars/StarsPrepareLayer.h"
#include "Scenes/Countries/Stars/StarsPreparePops.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

void searchInPreparation() { Pop::show<StarsPreparePop>(); }

const Screen starsScreens[] = {
    {"stars hub", +[] { return make<StarsLayer>(); }},
    {"stars preparation", +[] { return make<StarsPrepareLayer>(); }, sample::Account::Manager},
    {"stars preparation results", +[] { return make<StarsPrepareLayer>(); }},
    {"stars preparation awards", +[] { return make<StarsPrepareAwardLayer>(); }},
    {"stars search", &over<&searchInPreparation>}};

}  // namespace
