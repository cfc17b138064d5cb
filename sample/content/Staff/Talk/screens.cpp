// The manager's talks.
#include "Scenes/Staff/Talk/StadiumNewManagerOffice.h"
#include "Scenes/Staff/Talk/StadiumPlayerListLayer.h"
#include "sample/world/screen.h"

namespace {

// One list layer serves two screens: a number and an empty callback make it the picker, and a
// TalkGroup makes it the results.
const Screen talkScreens[] = {{"talk office", +[] { return make<StadiumNewManagerOffice>(); }},
                              {"talk picker", +[] { return make<StadiumPlayerListLayer>(0, Call<long long>()); }},
                              {"talk results", +[] { return make<StadiumPlayerListLayer>(TalkGroup::None); }}};

}  // namespace
