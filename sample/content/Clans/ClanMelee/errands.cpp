/*
 * Gives the ways to three melee screens. The result also needs club.clan.melee set to phase 2 and
 * status 2 beforehand.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"PromoteMeleeSYPop", "audit_stadium001, btn_promote, chufa, 12"},
    {"PromoteMeleeTGMemberPop", "audit_stadium001, btn_promote, chufa, tgxx, btn_view"},
    {"PromoteMeleeResultLayer", "audit_stadium001, btn_promote, chufa",
     "club.clan.melee = {phase = 2, status = 2, challenges = 0, score = 420, place = 22, taken = {}}"},
}};
