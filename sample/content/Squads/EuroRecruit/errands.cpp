/*
 * Lists the routes to five euro recruiting layers, all of which begin at the cup layer's
 * preparation.
 */
#include "sample/tour/errands.h"

// A script statement that puts the cup into its teams phase; every errand below passes it.
static const char kTeams[] = "club.euroCup.phase = 'teams'";
static const sample::Errands kErrands{{
    {"CsPrepareCoachRecruitGuide", "@CsEuroCupLayer, preparation, cseu_pre_btn7, recruit", kTeams},
    {"CsPrePareProvideList", "@CsEuroCupLayer, preparation, cseu_pre_btn7, event 1/view", kTeams},
    {"CseuPreCardInfoLayer", "@CsEuroCupLayer, preparation, cseu_pre_btn7, event 1/view, lent 1/head", kTeams},
    {"CsPrepareRecruitList", "@CsEuroCupLayer, preparation, cseu_pre_btn2, recruited", kTeams,
     sample::Account::Manager},
    {"CsPrePareList", "@CsEuroCupLayer, preparation, cseu_pre_btn2, event 1/provide", kTeams, sample::Account::Manager},
}};
