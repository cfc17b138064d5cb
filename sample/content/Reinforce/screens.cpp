#include "Control/Doors.h"
#include "Scenes/Reinforce/ReinforceListLayer.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> hub() { return makeScreen("ReinforceLayer"); }
Ref<Layer> levelUp() { return makeScreen("NewReinforceLayer"); }
Ref<Layer> choice() { return make<ReinforceListLayer>(Call<PlayerInstanceVo*>()); }

const Screen screens[] = {{"training", &hub}, {"training level up", &levelUp}, {"training choice", &choice}};

}  // namespace
