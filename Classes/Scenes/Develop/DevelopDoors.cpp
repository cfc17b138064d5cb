// The ways in from tables of jumps and from a player's card.
#include "Control/Doors.h"
#include "Scenes/CardInfo/CardDoors.h"
#include "Scenes/Develop/AwakenLayer.h"
#include "Scenes/Develop/BreachLayer.h"
#include "Scenes/Develop/NewDevelopLayer.h"
#include "Scenes/Develop/SkillBreakLayer.h"

namespace {

// NewDevelopLayer is listed twice because the two ways in bring different arguments: a jump gives
// a number, which is ignored here, while a card gives a PlayerWish with the player's id. The other
// screens can only be entered with a player.
const Door developDoors[] = {
    {"NewDevelopLayer", [](int) { return Ref<Layer>(make<NewDevelopLayer>()); }},
    {"NewDevelopLayer", [](const PlayerWish& wish) { return make<NewDevelopLayer>(wish.id); }},
    {"AwakenLayer", [](const PlayerWish& wish) { return make<AwakenLayer>(wish.id, wish.changed); }},
    {"BreachLayer", [](const PlayerWish& wish) { return make<BreachLayer>(wish.id); }},
    {"SkillBreakLayer", [](const PlayerWish& wish) { return make<SkillBreakLayer>(wish.id); }}};

}  // namespace
