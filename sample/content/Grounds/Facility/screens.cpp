/*
 * Registers the medical facilities and the coach centres, the latter with a set VIP level.
 */
#include "Scenes/Grounds/Facility/StadiumInfirmaryFacilityLayer.h"
#include "Scenes/Grounds/Facility/TaFacilityLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

Ref<TaFacilityLayer> someCoachCentres() {
  // Written before the layer is made, so its constructor already reads VIP 2.
  user().teamInfo.setVip(2);
  return make<TaFacilityLayer>();
}

const Screen facilityScreens[] = {{"medical facilities", +[] { return make<StadiumInfirmaryFacilityLayer>(); }},
                                  {"coach centres", &someCoachCentres}};

}  // namespace
