/*
 * Gives the way to ClanCreatePop, emptying club.clan beforehand.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{{"ClanCreatePop", "audit_stadium001, chuangjian", "club.clan = {}"}}};
