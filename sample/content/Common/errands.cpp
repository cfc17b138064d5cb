/*
 * Pairs names of pops with comma-separated steps and, for three of the six, statements that set
 * the club's money, stamina or sign-in first. Names that no errand reaches are listed below with
 * the reason, grouped so that names with the same reason share one object.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CommonConfirmPop",
     "CardLayer, rooms>SouvenirLayer, jnps, jnp_cr, slot 1, souvenir 3/tick, queding, decompose"},
    {"CommonJumpPop", "sign, day 4", "club.signIn.late = 2 club.signIn.last = today()"},
    {"OutOfMoneyPop", "zhaomu_icon, draw 3", "club.diamond = 0"},
    {"OutOfResPop", "match001, wr001, spar", "club.jingli = 0"},
    {"PackagePreviewPop", "vip, 会员特权, 自选材料包"},
    {"ActivityPop", "mail, 系统, open"},
}};

static const sample::NoWay kOfEvents{{"DescriptionScrollPop", "ItemPopNode", "LotteryBetPop", "RioGoldPop"},
                                     "only events and campaigns that the game does not have open it"};
// Kept apart from the group above because its reason differs, and each object holds a single
// reason for all its names.
static const sample::NoWay kOfPreTraining{{"TiliAllPop"}, "only the pre-season training opens it"};
static const sample::NoWay kFrames{{"Pitch"}, "it only frames the pitch of the lineups"};
