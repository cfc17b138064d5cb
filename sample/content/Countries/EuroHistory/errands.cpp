/*
 * Gives the routes into the euro history, with the open flag or score that two of them need
 * beforehand.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CsHistoryLayer", "@CsHistoryLayer, enter", "club.euroHistory.open = 1"},
    {"CsHistoryResultPop", "@CsHistoryLayer, enter, play, tiaoguo000, result jieshu000",
     "club.euroHistory.open = 1 club.euroHistory.score = '1:2'"},
    {"PropertyPop", "@CsHistoryLayer, lottery, draw"},
}};
