/*
 * Tabulates routes into the puzzle that start with btn5 on WorldCupLayer. The publish popup's row
 * also puts an offer in place beforehand.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"WorldPuzzleScreen", "@WorldCupLayer, btn5, piece 3"},
    {"WorldPuzzleExchangeLayer", "@WorldCupLayer, btn5, jiaohuan"},
    {"WorldPuzzlePublishPop", "@WorldCupLayer, btn5, jiaohuan, btn_text_jiaohuanhuishou",
     "club.puzzle.offer = {give = 3, get = 8, taken = true}"},
    {"WorldPuzzleChoosePop", "@WorldCupLayer, btn5, jiaohuan, fabujiaohuan, addmy"},
}};
