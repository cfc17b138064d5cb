/*
 * Gives the route to the player list in the manager's room.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"StadiumPlayerListLayer", "StadiumSceneModify, office, jinru, manager's room, btn1, player"},
}};
