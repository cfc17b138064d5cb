/*
 * Three routes through club and tourism; the two for stories and ranking go on by jw.
 */
#include "sample/tour/errands.h"

static const sample::Errands kErrands{{
    {"CulturalTourismAddPop", "StadiumSceneModify, club, tourism, btn_text_jc"},
    {"CulturalTourismStoriesInfoLayer", "StadiumSceneModify, club, tourism, jw, story 1-3/holder, btn"},
    {"CulturalTourismStoriesRankPop", "StadiumSceneModify, club, tourism, jw, btn_text_phb"},
}};
