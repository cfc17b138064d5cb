/*
 * Pairs names of pops with a comma-separated string of steps and, for three of the four,
 * statements that set fields of the club; two further names get a reason instead of steps.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"OutOfMoneyPop", "zhaomu_icon, draw 3, Button_3", "club.diamond, club.bag[1135] = 0, nil"},
    {"OutOfResPop", "match001, wr001, spar", "club.jingli = 0"},
    {"PackagePreviewPop", "vip, 自选材料包", "club.vipGifts[9000] = true"},
    {"ActivityPop", "mail, 系统, mail 2/open"},
}};

static const sample::NoWay kOfEvents{{"SampleClaims"}, "it only shows the shared list of awards"};
static const sample::NoWay kFrames{{"Pitch"}, "it only frames the pitch of the lineups"};
