/*
 * Runs the readers of equipment, coaches, club, grounds and competition data through one common
 * check. Each reader is an entry in a constant table, and the single test at the end hands that
 * table to checkReaders. Nothing here states what a particular reader should return: exact results
 * for chosen rows are expected in itemrules_test.cpp and fightspirit_test.cpp. A reader takes part
 * only if it has an entry, so a new one needs its line in the table and, for a new class, the
 * include of its header.
 */
#include <gtest/gtest.h>

#include "Data/Club/ClanData.h"
#include "Data/Club/CommonNews.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Club/CommonRule.h"
#include "Data/Club/HelpInfo.h"
#include "Data/Club/ManagerData.h"
#include "Data/Club/ProtoData.h"
#include "Data/Club/UserLevel.h"
#include "Data/Club/UserVip.h"
#include "Data/Coaches/CoachData.h"
#include "Data/Coaches/CoachGrow.h"
#include "Data/Coaches/CoachHallBit.h"
#include "Data/Coaches/CoachHallData.h"
#include "Data/Coaches/CoachLevel.h"
#include "Data/Coaches/CoachStudy.h"
#include "Data/Competitions/BusinessExtend.h"
#include "Data/Competitions/CulturalTourismData.h"
#include "Data/Competitions/FootballClassRank.h"
#include "Data/Competitions/FormationStudyData.h"
#include "Data/Grounds/AdvertiseData.h"
#include "Data/Grounds/BallfanStoreData.h"
#include "Data/Grounds/ClubSkill.h"
#include "Data/Grounds/CommonCheerleadingData.h"
#include "Data/Grounds/FitnessCenterData.h"
#include "Data/Grounds/InfirmaryData.h"
#include "Data/Grounds/ManagerBuildingData.h"
#include "Data/Grounds/PreTrainData.h"
#include "Data/Grounds/StadiumCheerData.h"
#include "Data/Grounds/StadiumData.h"
#include "Data/Grounds/TaCenterData.h"
#include "Data/Items/BadgeInfo.h"
#include "Data/Items/CapriciousCardInfo.h"
#include "Data/Items/CommonEquipCollectData.h"
#include "Data/Items/CommonEquipUpgradeInfo.h"
#include "Data/Items/CommonEquipmentAuthCost.h"
#include "Data/Items/CommonEquipmentReformProp.h"
#include "Data/Items/CommonEquipmentSoul.h"
#include "Data/Items/CommonHonorMallData.h"
#include "Data/Items/DebrisData.h"
#include "Data/Items/Equipment.h"
#include "Data/Items/EquipmentLevel.h"
#include "Data/Items/FightSpiritData.h"
#include "Data/Items/PosterData.h"
#include "Data/Items/Property.h"
#include "Data/Items/SouvenirData.h"
#include "Data/Items/TeamClothData.h"
#include "tests/Data/probe.h"

namespace {

// An entry is just a qualified method name, without arguments or an expected result, although the
// readers differ in shape: CommonCheerleadingData::getCheerLeadingInfo fills an object passed to
// it, while SouvenirData::getMaxLevel returns a number. Spell a name as its class declares it,
// including forms such as getEvolveCoinBySatr. The array takes its length from the list, so no
// count has to be kept in step. PosterData::addPropNum is the odd one out, as it changes a count
// held by PosterData; the poster test in itemrules_test.cpp therefore clears those counts before
// it adds. Entries of one class stand together, which makes a forgotten method easier to spot.
const Operation kItemOperations[] = {
    READS(Equipment::getEquipInfoById),
    READS(Equipment::getEquioUpgradeInfoById),
    READS(Equipment::getEquipInfoByIcon),
    READS(Equipment::getAllEquipInfo),
    READS(Equipment::getEquipInitStarById),
    READS(EquipmentLevel::getCoinByLevelAndStar),
    READS(EquipmentLevel::getEvolveCoinBySatr),
    READS(EquipmentLevel::getTupoPropsByStar),
    READS(CommonEquipCollectData::getEquipCollectBigList),
    READS(CommonEquipCollectData::getEquipAchieveDic),
    READS(CommonEquipCollectData::getAllCheckDic),
    READS(CommonEquipUpgradeInfo::getAllEquipUpgradeInfo),
    READS(CommonEquipUpgradeInfo::getAllEquipBackDic),
    READS(CommonEquipmentAuthCost::getAllEquipAuthCost),
    READS(CommonEquipmentReformProp::getEquipmentReformProp),
    READS(CommonEquipmentSoul::getEquipSoulAddValue),
    READS(CommonEquipmentSoul::getEquipSoulActiveValue),
    READS(DebrisData::getDebrisInfoById),
    READS(DebrisData::getEquipInfoByDebrisId),
    READS(Property::getPropertyByType),
    READS(Property::getPropertyName),
    READS(Property::getPropertysPrice),
    READS(CoachData::getCoachInfoById),
    READS(CoachData::getAllCoachIds),
    READS(CoachData::getCoachesWithType),
    READS(CoachGrow::getAllCoachGrow),
    READS(CoachGrow::getCoachGrowByStar),
    READS(CoachGrow::getAllCoachAwake),
    READS(CoachGrow::getCoachAwakenByLevel),
    READS(CoachLevel::getCoachLevelDic),
    READS(CoachLevel::getLevelByLevelTime),
    READS(CoachStudy::getCoachStudyInfoByLevel),
    READS(CoachStudy::getCoachStudyValue),
    READS(CoachHallData::getCoachHallDataByLevel),
    READS(CoachHallData::getAllCoachHallData),
    READS(CoachHallData::getCoachHallMaxLevel),
    READS(CoachHallData::getCoachHallBitDataByType),
    READS(CoachHallBit::getAllCoachHallBit),
    READS(CoachHallBit::getCoachPosOpen),
    READS(CoachHallBit::getCoachPosOpenLevel),
    READS(ManagerBuildingData::getManagerBuildingDataByLevel),
    READS(ManagerBuildingData::getAllManagerBuildingData),
    READS(ManagerBuildingData::getManagerBuildingMaxLevel),
    READS(ManagerBuildingData::getOpenLevel),
    READS(ManagerData::getClerkInfoById),
    READS(ManagerData::getClerkInfoByDepartment),
    READS(ManagerData::getAllClerkInfo),
    READS(ManagerData::getManageAssistantTypeById),
    READS(ManagerData::getOpenLevelByPosAndDepartment),
    READS(ManagerData::getNeedNumByLevel),
    READS(FightSpiritData::getFightSpiritInfoById),
    READS(FightSpiritData::getFightSpiritBigIdByType),
    READS(FightSpiritData::getNeedExpByStar),
    READS(FightSpiritData::getProvideExpByStar),
    READS(FightSpiritData::getSuitInfo),
    READS(FightSpiritData::getAllNpcList),
    READS(BadgeInfo::getBadgeInfoById),
    READS(BadgeInfo::getAllBadges),
    READS(BadgeInfo::getAllNewBadges),
    READS(PosterData::getAllData),
    READS(PosterData::getAllPartData),
    READS(PosterData::getPosterDataById),
    READS(PosterData::getPosterDataByPartId),
    READS(PosterData::getPropIds),
    READS(PosterData::getAllQualityUpData),
    READS(PosterData::getQualityUpData),
    READS(PosterData::addPropNum),
    READS(SouvenirData::souvenirDic),
    READS(SouvenirData::getSouvenirComInfo),
    READS(SouvenirData::getSouvenirInfo),
    READS(SouvenirData::getMaxLevel),
    READS(AdvertiseData::getAdvertiseDataByLevel),
    READS(AdvertiseData::getAllAdvertiseData),
    READS(AdvertiseData::getAdvertiseMaxLevel),
    READS(AdvertiseData::getLevelTimeByLevel),
    READS(BallfanStoreData::getBallfanStoreDataByLevel),
    READS(BallfanStoreData::getAllBallfanStoreData),
    READS(BallfanStoreData::getAdvertiseMaxLevel),
    READS(BallfanStoreData::getLevelTimeByLevel),
    READS(InfirmaryData::getInfirmaryDataByLevel),
    READS(InfirmaryData::getAllInfirmaryData),
    READS(InfirmaryData::getInfirmaryMaxLevel),
    READS(InfirmaryData::getMakeTimeByLevel),
    READS(StadiumData::getStadiumInfoById),
    READS(StadiumData::getStadiumMaxLevel),
    READS(StadiumData::getStadiumAddValue),
    READS(ClubSkill::getClubSkillDic),
    READS(ClubSkill::getClubSkillLevelDic),
    READS(CommonCheerleadingData::getAllUpgradeDic),
    READS(CommonCheerleadingData::getAllUnlockDic),
    READS(CommonCheerleadingData::getMaxGrade),
    READS(CommonCheerleadingData::getCheerLeadingInfo),
    READS(FootballClassRank::getAllDanRankInfo),
    READS(FootballClassRank::getLevelCostCoinById),
    READS(PreTrainData::getPreTrainConInfo),
    READS(PreTrainData::getPreTrainAwardInfo),
    READS(TeamClothData::getTeamClothInfo),
    READS(TeamClothData::getClothNeedCount),
    READS(TeamClothData::getClubClothId),
    READS(TeamClothData::getClubClothIcon),
    READS(FitnessCenterData::getFcActiveData),
    READS(FitnessCenterData::getActiveDataById),
    READS(FitnessCenterData::getAllFitnessCenterData),
    READS(FitnessCenterData::getFCInfoByTypeAndLevel),
    READS(TaCenterData::getAllTaCenterData),
    READS(StadiumCheerData::getSCAddInfo),
    READS(StadiumCheerData::getSCAddInfoById),
    READS(CommonOpenLevel::getAllLevelOpenDic),
    READS(CommonOpenLevel::getOpenLevelByType),
    READS(CommonOpenLevel::getNextHelpStep),
    READS(CommonOpenLevel::getLevelDesc),
    READS(UserLevel::getLevelMinExp),
    READS(UserLevel::getMaxUserLevel),
    READS(UserLevel::getTongyuByLevel),
    READS(UserVip::getMinDiamondWithLevel),
    READS(UserVip::getMaxVip),
    READS(UserVip::getVipInfoDic),
    READS(UserVip::getDiamondWithResetCount),
    READS(CommonNews::getCommonNewsList),
    READS(CommonRule::getRuleById),
    READS(HelpInfo::getHelpInfoByType),
    READS(HelpInfo::getAllHelpInfo),
    READS(ProtoData::getProtoInfo),
    READS(CommonHonorMallData::getHonorMallList),
    READS(BusinessExtend::getExtendDic),
    READS(CapriciousCardInfo::getAllCapriciousCardMap),
    READS(CapriciousCardInfo::getCapriciousCardInfoById),
    READS(ClanData::getClanIconDic),
    READS(ClanData::getPlayerInfoById),
    READS(CulturalTourismData::getAllCulturalTourismData),
    READS(CulturalTourismData::getCTAddeData),
    READS(CulturalTourismData::getStoriesData),
    READS(CulturalTourismData::maxLevel),
    READS(CulturalTourismData::getNeedExp),
    READS(FormationStudyData::getSectionInfoById),
    READS(FormationStudyData::getSectionList),
    READS(FormationStudyData::getPlotInfo),
    READS(FormationStudyData::getFootballSectionInfoById),
    READS(FormationStudyData::getFootballPlotInfo),
};

// No Databases is built here, unlike in the tests with fixed rows, so the table must not rely on
// particular rows being present at this point. gtest selects and reports by test name, which means
// that --gtest_filter can run the whole table but can't pick one entry out of it. To try a single
// reader, shorten the table or write a test with its own rows.
TEST(ItemReaders, ItemReadersFindTheirRowsAndSurviveMissingTables) { checkReaders(kItemOperations); }

}  // namespace
