/*
 * Names the World Cup hub, its popup, the gift list and the golden eggs as screens. The hub
 * appears twice, the second time with the Manager account, so one class can be shown for two
 * states of the club.
 */
#include "Scenes/Countries/WorldCup/WorldCupGetCupPop.h"
#include "Scenes/Countries/WorldCup/WorldCupGiftListLayer.h"
#include "Scenes/Countries/WorldCup/WorldCupLayer.h"
#include "Scenes/Countries/WorldCup/WorldGoldenEgg.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

// The over template takes a function without arguments, so the popup's number is fixed here: 0 for
// tasks, 4 for levels.
void openCupTasks() { Pop::show<WorldCupGetCupPop>(0); }
void openCupLevels() { Pop::show<WorldCupGetCupPop>(4); }

const Screen worldCupScreens[] = {{"world cup", +[] { return make<WorldCupLayer>(); }},
                                  {"world cup begins", +[] { return make<WorldCupLayer>(); }, sample::Account::Manager},
                                  {"world cup tasks", &over<openCupTasks>, sample::Account::Manager},
                                  {"world cup levels", &over<openCupLevels>},
                                  {"world cup gifts", +[] { return overHomeGround(make<WorldCupGiftListLayer>()); }},
                                  {"golden eggs", +[] { return make<WorldGoldenEgg>(); }}};

}  // namespace
