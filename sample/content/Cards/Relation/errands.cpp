/*
 * Gives routes to three relation pop-ups. The last also sets the positions of two players to 0 and
 * 9, and uses the manager's account.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"RelationWashPop", "ReinforceLayer, entry 5, gxpy, bigCard, player 1/tick, queding, gbjc 1"},
    {"RelationModifyNamePop", "ReinforceLayer, entry 5, gxcz, place 1, player 1/tick, queding, rename"},
    {"RelationActivePop", "lineup001, md, players>player 9, players>player 23/swap",
     "club.cards[9000000009].position, club.cards[9000000019].position = 0, 9", sample::Account::Manager},
}};
