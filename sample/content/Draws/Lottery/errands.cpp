/*
 * Routes to the lottery's results, records and bets, all through icon 1003 on EveryDayLayer.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"ActivityLotteryResultLayer", "EveryDayLayer, icons>activityicon 1003, lottery_end"},
    {"ActivityLotteryRecordPop", "EveryDayLayer, icons>activityicon 1003, record 101"},
    {"LotteryBetPop", "EveryDayLayer, icons>activityicon 1003, bet 101"},
}};
