// The five plain activities, each on a screen of its own.
#include "Control/Doors.h"
#include "engine/base/text.h"
#include "sample/world/screen.h"

namespace {

// The type makes both the door's name and its number: 4 gives "ActivityCommonLayer4" with 5204,
// and 12 gives "ActivityCommonLayer12" with 5212. As a template argument it leaves a function
// without parameters, which the table can point to.
template <int type>
Ref<Layer> plainActivity() {
  return makeScreen(formatted("ActivityCommonLayer%d", type), 5200 + type);
}

const Screen plainActivities[] = {{"activity recharge", &plainActivity<4>},
                                  {"activity consumption", &plainActivity<5>},
                                  {"activity exchange", &plainActivity<6>},
                                  {"activity level sprint", &plainActivity<12>},
                                  {"activity login", &plainActivity<13>}};

}  // namespace
