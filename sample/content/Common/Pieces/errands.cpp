#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CommonConfirmPop", "CardLayer, rooms>SouvenirLayer, jnps, jnp_cr, slot 1, souvenir 1/tick, queding, decompose",
     "club.souvenirs.owned = {{id = 1, commonId = 14, level = 1, position = 0}}"},
    {"CommonJumpPop", "sign, day 3", "club.signIn.late = 1 club.signIn.last = today()"},
    {"OutOfMoneyPop", "zhaomu_icon, draw 3, Button_3", "club.diamond = 0"},
    {"OutOfResPop", "match001, wr001, spar", "club.jingli = 0"},
    {"PackagePreviewPop", "vip, 自选材料包", "club.vipGifts[9000] = true"},
    {"ActivityPop", "mail, 系统, mail 2/open"},
}};

static const sample::NoWay kOfEvents{{"SampleClaims"}, "it only shows the shared list of awards"};
static const sample::NoWay kFrames{{"Pitch"}, "it only frames the pitch of the lineups"};
