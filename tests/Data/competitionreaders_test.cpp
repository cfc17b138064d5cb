#include <gtest/gtest.h>

#include "Data/CommonBallParkTrialPosition.h"
#include "Data/Formation.h"
#include "Data/PlayerCareerCategory.h"
#include "Data/PlayerCareerMatch.h"
#include "Data/PveCategory.h"
#include "Data/PveMatch.h"
#include "Data/PvePlayer.h"
#include "Data/RichFamilyPveMatch.h"
#include "Data/SubPos.h"
#include "tests/Data/databases.h"
#include "tests/Data/probe.h"

namespace {

const Operation kOperations[] = {
    READS(PveCategory::getPveCategoryDicByState),
    READS(PveCategory::getPveCategoryByState),
    READS(PveCategory::getAreaIdByCategoryId),
    READS(PveMatch::getPveMatchByCountry),
    READS(RichFamilyPveMatch::getPveMatchByLeagueId),
    READS(PvePlayer::getPvePlayers),
    READS(PlayerCareerCategory::getPlayerCareerCategoryDic),
    READS(PlayerCareerCategory::getCategoryMatchInfo),
    READS(PlayerCareerCategory::getMatchIcon),
    READS(PlayerCareerCategory::getNameCareerCategoryDic),
    READS(PlayerCareerMatch::getPlayerCareerMatchInfoDicById),
    READS(PlayerCareerMatch::getCareerMatchInfoById),
    READS(PlayerCareerMatch::getMatchPlayerId),
    READS(PlayerCareerMatch::getPlayerCareerMatchInfoDicById2),
    READS(Formation::getFormationList),
    READS(Formation::getFormationInfoById),
    READS(SubPos::getAllSubPos),
    READS(SubPos::getAllClanSubPos),
    READS(SubPos::getSubPosByLevel),
    READS(CommonBallParkTrialPosition::getSeatOpenStatus),
};

TEST(CompetitionReaders, ReadTheirTablesAndBearTheirAbsence) { checkReaders(kOperations); }

}  // namespace
