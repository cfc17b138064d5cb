/*
 * Makes the honour hall and the badges; the hall is told whose honours to show before it is
 * returned.
 */
#include "Scenes/Honour/BadgeHonourLayer.h"
#include "Scenes/Honour/CommonHonourLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<CommonHonourLayer> hall() {
  auto made = make<CommonHonourLayer>();
  made->setFriendUidOrSelf("", true);
  return made;
}
Ref<BadgeHonourLayer> badges() { return make<BadgeHonourLayer>(); }

const Screen screens[] = {{"honour hall", &hall}, {"badges", &badges}};

}  // namespace
