/*
 * Lists readers of the campaign, competition and lineup tables and runs them against several
 * states of the databases. The array only names the operations, while checkReaders runs them and
 * judges each by its row count and by what it brought. The states are tables full of ones, a wrong
 * key, empty tables and a folder without databases. A reader passes when it finds something in the
 * first state without a logged warning and brings nothing in the others.
 */
#include <gtest/gtest.h>

#include "Data/Campaigns/CsEuroCupHistoryCategory.h"
#include "Data/Campaigns/EuroCupPvePlayer.h"
#include "Data/Campaigns/GloryRoadAwardDesc.h"
#include "Data/Campaigns/LegendReviewData.h"
#include "Data/Campaigns/LegendStartData.h"
#include "Data/Campaigns/LegendStoryData.h"
#include "Data/Campaigns/MatchesLegendMatch.h"
#include "Data/Campaigns/PlayerCareerCategory.h"
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Data/Campaigns/PveCategory.h"
#include "Data/Campaigns/PveMatch.h"
#include "Data/Campaigns/PvePlayer.h"
#include "Data/Campaigns/RichFamilyPveMatch.h"
#include "Data/Competitions/CommonBallParkTrialPosition.h"
#include "Data/Competitions/CommonGlobalLeagueBuff.h"
#include "Data/Competitions/CommonQualifyingData.h"
#include "Data/Competitions/MatchLogInfo.h"
#include "Data/Competitions/MatchesWorldCup.h"
#include "Data/Competitions/TactialAdvanceData.h"
#include "Data/Competitions/WorldCupTourSpot.h"
#include "Data/Grounds/PlayerAppointData.h"
#include "Data/Lineup/Formation.h"
#include "Data/Lineup/SubPos.h"
#include "Data/Lineup/TacticsAttInfo.h"
#include "Data/Lineup/TacticsAttInfoTwo.h"
#include "Data/Lineup/TacticsInfo.h"
#include "tests/Data/probe.h"

namespace {

// A reader listed here has to find a result in rows whose columns all hold 1, with 1 as the key.
// One that needs a different value in some column brings no rows and fails. The array turns into a
// span that knows its length, so a new line is enough to add a reader. The databases are reopened
// before each run over the ones, but not between the readers in the states without data.
const Operation kCompetitionOperations[] = {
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

// A failed expectation names the operation and, in the states without data, also the state, so one
// test can cover the whole list. checkReaders changes the log sink, the key and the writable
// directory for the whole process and puts them back at its end, so nothing else may use the
// databases meanwhile.
TEST(CompetitionReaders, CompetitionReadersFindTheirRowsAndSurviveMissingTables) {
  checkReaders(kCompetitionOperations);
}

}  // namespace
