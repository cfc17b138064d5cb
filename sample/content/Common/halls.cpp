// Full screens of the kit: the honour hall, badges and the pieces of kits.
#include "Scenes/Cloth/ClothDebrisListLayer.h"
#include "Scenes/Honour/BadgeHonourLayer.h"
#include "Scenes/Honour/CommonHonourLayer.h"
#include "Util/Team/UserData.h"
#include "sample/world/screen.h"

namespace {

Ref<CommonHonourLayer> hall() {
  auto made = make<CommonHonourLayer>();
  made->setFriendUidOrSelf("", true);
  return made;
}
Ref<BadgeHonourLayer> badges() { return make<BadgeHonourLayer>(); }
Ref<ClothDebrisListLayer> kits() {
  auto made = make<ClothDebrisListLayer>();
  made->setClothId(6102);
  return made;
}

const Screen hallScreens[] = {{"honour hall", &hall}, {"badges", &badges}, {"kit pieces", &kits}};

}  // namespace
