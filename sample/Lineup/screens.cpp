/*
 * Declares the lineup's player list, made from an empty dictionary that is static and so outlives
 * the call.
 */
#include "Scenes/Lineup/NewLineupList.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> players() {
  static const Dictionary<SubPosVo> places;
  return make<NewLineupList>(places);
}

const Screen screens[] = {{"lineup players", &players}};

}  // namespace
