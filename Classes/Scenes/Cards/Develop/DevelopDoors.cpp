// Doors to the training screens, from tables of jumps and from a player's card.
#include "Control/Doors.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Cards/Develop/BreachLayer.h"
#include "Scenes/Cards/Develop/NewDevelopLayer.h"

namespace {

const Door developDoors[] = {{"NewDevelopLayer", [](int) { return Ref<Layer>(make<NewDevelopLayer>()); }},
                             {"NewDevelopLayer", [](const PlayerWish& wish) { return make<NewDevelopLayer>(wish.id); }},
                             {"BreachLayer", [](const PlayerWish& wish) { return make<BreachLayer>(wish.id); }}};

}  // namespace
