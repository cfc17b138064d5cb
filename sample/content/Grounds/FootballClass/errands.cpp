#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"FootballClassPKAni", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "", sample::Account::Manager},
    {"FootballClassPKLayer", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "",
     sample::Account::Manager},
    {"FootballClassResultLayer", "StadiumSceneModify, club, football_class, btn_zsdj, duijue", "",
     sample::Account::Manager},
}};
