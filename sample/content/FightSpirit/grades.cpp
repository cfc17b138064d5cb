/*
 * Builds one sample screen, a row of seven cards centred over a background picture.
 */
#include "Scenes/FightSpirit/FightSpiritLevelNode.h"
#include "engine/draw/sprite.h"
#include "sample/world/screen.h"

namespace {

const Screen grades{"fight spirit grades", +[] {
                      auto screen = make<Layer>();
                      screen->add(make<Sprite>("bkg000.jpg"), screen->size().middle());
                      // add hands back a raw pointer to the new node, so the row can still be set
                      // up after the screen holds it.
                      auto* row = screen->add(make<FightSpiritLevelNode>(), screen->size().middle());
                      row->setCardList({1, 2, 3, 4, 5, 6, 7}, 4);
                      // Comes after setCardList, so the row already has its cards when it glides.
                      row->glideTo(2);
                      return screen;
                    }};

}  // namespace
