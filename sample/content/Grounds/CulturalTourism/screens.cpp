/*
 * Registers the tourism layer, its stories, one story in two states and two pops. The pops are
 * opened by a lambda handed to a PopStage, which is the layer returned.
 */
#include "Scenes/Grounds/CulturalTourism/CulturalTourismAddPop.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismLayer.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismStoriesInfoLayer.h"
#include "Scenes/Grounds/CulturalTourism/CulturalTourismStoriesLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

template <bool isActive>
Ref<CulturalTourismStoriesInfoLayer> story() {
  // Copies the record, so the status set below does not change the one held by the singleton. The
  // result of at() is dereferenced unchecked, so both "2-1" and "1-3" must exist in the stories
  // data.
  CulturalTourismStoriseVo record = *CulturalTourismData::getInstance()->getStoriesData().at(isActive ? "2-1" : "1-3");
  record.setActiveStatus(isActive);
  return make<CulturalTourismStoriesInfoLayer>(record, StoryCosts{40, 50, 10});
}

const Screen tourismScreens[] = {
    {"tourism", +[] { return make<CulturalTourismLayer>(); }},
    {"tourism stories", +[] { return make<CulturalTourismStoriesLayer>(); }},
    {"tourism story", &story<false>},
    {"tourism story told", &story<true>},
    {"tourism additions", +[] { return make<PopStage>([] { Pop::show<CulturalTourismAddPop>(); }); }},
    {"tourism ranking", +[] { return make<PopStage>([] { Pop::show<CulturalTourismStoriesRankPop>(); }); }}};

}  // namespace
