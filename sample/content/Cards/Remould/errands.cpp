#include "sample/tour/errands.h"

// These screens need a player of level 70 with seven stars.
static const sample::Errands kErrands{{
    {"PlayerRemouldLayer", "lineup001, 罗西奥, infoSheet>remould",
     "merge(club.cards[9000000009], {star = 7, level = 70, reformLevel = 3, reformCount = 2})"},
    {"PlayerRemouldSelectPop", "lineup001, 罗西奥, infoSheet>remould, select",
     "merge(club.cards[9000000009], {star = 7, level = 70, reformLevel = 6, reformCount = 2, "
     "reformSenior = '6-2-0#0-0-0#0-0-0#0-0-0#0-0-0#0-0-0'})"},
    {"NewRemouldSelectPop", "lineup001, 博格丹诺, infoSheet>newRemould, gz, gz, btn_select",
     "club.cards[9000000002].position = 0 merge(club.cards[9000000027], {position = 2, star = 7, level = 70})"},
}};
