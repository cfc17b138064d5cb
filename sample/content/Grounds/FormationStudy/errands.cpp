/*
 * Three routes through football_class and formation with the Manager account. The badge route
 * takes speaker four times, then a step given by its Chinese text, then speaker again; the tasks
 * route has an assignment that sets done to 12.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FormationPlotLayer", "StadiumSceneModify, club, football_class, btn_zqzs, formation, jinru", "",
     sample::Account::Manager},
    {"BadgeGetAnim",
     "StadiumSceneModify, club, football_class, btn_zqzs, formation, jinru, speaker, speaker, speaker, speaker, "
     "收紧阵型，控制节奏, speaker",
     "", sample::Account::Manager},
    {"FormationTaskPop", "StadiumSceneModify, club, football_class, btn_zqzs, formation, tasks, claim",
     "club.study.books[1].done = 12", sample::Account::Manager},
}};
