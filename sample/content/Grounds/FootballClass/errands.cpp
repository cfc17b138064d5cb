/*
 * Six routes through football_class. The four duel entries have the same route, ending at duijue,
 * and use the Manager account; their third field has to be written out because the account comes
 * after it.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FootBallClassRankLayer", "StadiumSceneModify, club, football_class, btn_phb"},
    {"FootBallClassDayTaskPop", "StadiumSceneModify, club, football_class, btn_mrzy"},
    {"FootballClassStartPop", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "",
     sample::Account::Manager},
    {"FootballClassPKAni", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "", sample::Account::Manager},
    {"FootballClassPKLayer", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "",
     sample::Account::Manager},
    {"FootballClassResultLayer", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "",
     sample::Account::Manager},
}};
