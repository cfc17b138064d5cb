#include "sample/tour/errands.h"

#define LOST_IN_THE_GROUP                            \
  "club.euroCampaign.lost = 3 ask(1256, {type = 5})" \
  " ask(1257, {playerId = 4}) for match = 1, 3 do ask(1258, {param = match}) end"

static const sample::Errands kErrands{{
    {"EuroCupHistoryLayer", "match001, modes>ue001, history", LOST_IN_THE_GROUP},
    {"EuroCupPlayerPop", "match001, modes>ue001, kaishi, countries>西班牙"},
    {"EuroCupResetPop", "match001, modes>ue001, reset", "club.euroCampaign.left = 0"},
    {"EuroCupAnimation",
     "match001, modes>ue001, kaishi, countries>西班牙, challenge, kaishibisai, tiaoguo000, result jieshu000, "
     "kaishibisai, tiaoguo000, result jieshu000, kaishibisai, tiaoguo000, result jieshu000"},
}};
