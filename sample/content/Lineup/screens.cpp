/*
 * Registers one screen that shows the lineup's player list over a background picture, with no
 * places filled.
 */
#include "Scenes/Lineup/NewLineupList.h"
#include "engine/draw/sprite.h"
#include "sample/world/screen.h"

namespace {

struct Players : Layer {
  Players() {
    add(make<Sprite>("bkg003.jpg"), size().middle());
    add(make<NewLineupList>(places));
  }
  // Members are built before the constructor's body runs, so the list can already be given this
  // dictionary, which stays empty.
  const Dictionary<SubPosVo> places;
};

Ref<Players> players() { return make<Players>(); }

const Screen screens[] = {{"lineup players", &players}};

}  // namespace
