#include <gtest/gtest.h>

#include "Data/CommonBallParkTrialPosition.h"
#include "Data/CommonGlobalLeagueBuff.h"
#include "Data/CommonQualifyingData.h"
#include "Data/CsEuroCupHistoryCategory.h"
#include "Data/EuroCupPvePlayer.h"
#include "Data/Formation.h"
#include "Data/GloryRoadAwardDesc.h"
#include "Data/LegendReviewData.h"
#include "Data/LegendStartData.h"
#include "Data/LegendStoryData.h"
#include "Data/MatchLogInfo.h"
#include "Data/MatchesLegendMatch.h"
#include "Data/MatchesWorldCup.h"
#include "Data/PlayerAppointData.h"
#include "Data/PlayerCareerCategory.h"
#include "Data/PlayerCareerMatch.h"
#include "Data/PveCategory.h"
#include "Data/PveMatch.h"
#include "Data/PvePlayer.h"
#include "Data/RichFamilyPveMatch.h"
#include "Data/SubPos.h"
#include "Data/TactialAdvanceData.h"
#include "Data/TacticsAttInfo.h"
#include "Data/TacticsAttInfoTwo.h"
#include "Data/TacticsInfo.h"
#include "Data/WorldCupTourSpot.h"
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
    READS(CommonGlobalLeagueBuff::getAllBuffInfo),
    READS(PlayerAppointData::getTaskDetailById),
    READS(PlayerAppointData::getTaskaAditionVoById),
    READS(GloryRoadAwardDesc::getGloryRoadAwardDesc),
    READS(WorldCupTourSpot::getCitySpotDic),
    READS(LegendStartData::getLegendStartData),
    READS(LegendStoryData::getCategoryData),
    READS(LegendStoryData::getStoryPlotData),
    READS(LegendReviewData::getLRNodeData),
    READS(LegendReviewData::getLRNodeBuffData),
    READS(MatchesLegendMatch::getMatchesLegendInfoById),
    READS(MatchesLegendMatch::getMatchPlayerId),
    READS(MatchLogInfo::getAllInfo),
    READS(MatchLogInfo::getMatchLogInfoById),
    READS(CsEuroCupHistoryCategory::getCsEuroCupHistoryCategoryDic),
    READS(MatchesWorldCup::getWorldCupDicByType),
    READS(MatchesWorldCup::getWorldCupMatchInfo),
    READS(MatchesWorldCup::getWorldCupMatchInfoByPveId),
    READS(MatchesWorldCup::getMatchPlayerById),
    READS(TacticsInfo::getTacticsInfoById),
    READS(TacticsInfo::getTacticsListByType),
    READS(TacticsAttInfoTwo::getTacticsAttInfos),
    READS(TacticsAttInfoTwo::getTacticsAttInfoById),
    READS(TacticsAttInfo::getTacticsAttInfoById),
    READS(TacticsAttInfo::getTacticsAttInfos),
    READS(LuaTacticsAttInfo::getLuaTacticsAttInfoById),
    READS(LuaTacticsAttInfo::getLuaTacticsAttInfos),
    READS(EuroCupPvePlayer::getCountryWithType),
    READS(EuroCupPvePlayer::getCountryInfoWithType),
    READS(TactialAdvanceData::getAllBlockByMapId),
    READS(TactialAdvanceData::getAllEventData),
    READS(TactialAdvanceData::getBuffDataBuyStr),
    READS(TactialAdvanceData::getBuffDataByPlayerType),
    READS(TactialAdvanceData::getAllRecruitPlayerData),
    READS(TactialAdvanceData::getTacticalPlayerInfoById),
    READS(TactialAdvanceData::getAllHonourPlayerGrowType),
    READS(TactialAdvanceData::getReformItemName),
    READS(TactialAdvanceData::getRobotInfoById),
    READS(TactialAdvanceData::getRobotDescByIcon),
    READS(CommonQualifyingData::getQualifyingInfo),
    READS(CommonQualifyingData::getRelationDataById),
    READS(CommonQualifyingData::getRelationData),
};

TEST(CompetitionReaders, ReadTheirTablesAndBearTheirAbsence) { checkReaders(kOperations); }

}  // namespace
