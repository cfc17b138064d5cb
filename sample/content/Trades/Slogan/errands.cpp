/*
 * Describes the ways to four pops, all through activity icon 1051. The last two continue through
 * jiaohuan, the others through a mission.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"WordTradePop", "ActivityLayer, icons>activityicon 1051, mission 4, word 1502, sure"},
    {"WordAwardPop", "ActivityLayer, icons>activityicon 1051, mission 2"},
    {"OwnOffersPop", "ActivityLayer, icons>activityicon 1051, jiaohuan, btn_text_jiaohuanhuishou"},
    {"AsianCupBusChoosePop", "ActivityLayer, icons>activityicon 1051, jiaohuan, fabujiaohuan, left/add"},
}};
