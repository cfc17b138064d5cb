/*
 * Gives the routes to three office layers, each through the stadium scene, the office and jinru.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ClerkCardInfoLayer", "StadiumSceneModify, office, jinru, department 1, position 1/head, clerk 30001"},
    {"ManagerTeamLayer", "StadiumSceneModify, office, jinru, jltd"},
    {"ManagerRecruitLayer", "StadiumSceneModify, office, jinru, recruit"},
}};
