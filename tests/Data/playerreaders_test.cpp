/*
 * Puts the readers of player data through checkReaders: players and their skills, skins, relations
 * and clubs, then reforms, levels, training, fetters and youth players. The methods are listed in
 * one constant table, and the test below passes it on as a whole. The file has no rows or expected
 * values of its own, so what is demanded of a reader is the same for every entry and is decided by
 * checkReaders. To cover another reader, add its entry, and its header if the class is new.
 */
#include <gtest/gtest.h>

#include "Data/Club/CommonHallHonorLevel.h"
#include "Data/Club/TeamClub.h"
#include "Data/Growth/BindHonorPlayerCost.h"
#include "Data/Growth/CommonBreachInfo.h"
#include "Data/Growth/CommonSuperTrain.h"
#include "Data/Growth/PlayerDataReform.h"
#include "Data/Growth/PlayerDataReformAdd.h"
#include "Data/Growth/PlayerDataReformSenior.h"
#include "Data/Growth/PlayerGrowBase.h"
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Growth/PlayerLevel.h"
#include "Data/Growth/PlayerLevelExp.h"
#include "Data/Growth/PlayerStarupCost.h"
#include "Data/Growth/PlayerSublimeData.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Items/TeensData.h"
#include "Data/Lineup/ClubAdd.h"
#include "Data/Players/CommonHonorJackpot.h"
#include "Data/Players/CommonPlayerCollectData.h"
#include "Data/Players/PlayerClub.h"
#include "Data/Players/PlayerCountry.h"
#include "Data/Players/PlayerData.h"
#include "Data/Players/PlayerDataItem.h"
#include "Data/Players/PlayerRelation.h"
#include "Data/Players/PlayerSkillProp.h"
#include "Data/Players/PlayerSkin.h"
#include "Data/Players/SelfPlayerRelationAddData.h"
#include "Data/Players/SkillData.h"
#include "tests/Data/probe.h"

namespace {

// The class name is a needed part of an entry, since several classes use the same method name:
// getReformItemName exists in PlayerDataReform and in TeensData, and getMaxLevel here belongs to
// CommonPlayerCollectData. Close relatives within a class are separate entries as well, such as
// getPlayerInfoById and getBwcPlayerInfoById, so covering one says nothing about the other. When a
// method is renamed, its entry has to follow. The unnamed namespace keeps the array local to this
// file, so another test file may use the same name for its own table.
const Operation kOperations[] = {
    READS(PlayerData::getPlayerInfoById),
    READS(PlayerData::getBwcPlayerInfoById),
    READS(PlayerData::getAllPlayerIds),
    READS(PlayerData::getAllGloryPlayers),
    READS(PlayerData::getAllPlayersNoLimit),
    READS(PlayerData::getPlayerListByCommonBase),
    READS(PlayerData::getAllRemouldPlayerIds),
    READS(PlayerData::getRemouldPlayerId),
    READS(PlayerData::getHighRemouldPlayerId),
    READS(PlayerData::getPlayerRelations),
    READS(PlayerData::getPlayerRelationIdbyIndex),
    READS(PlayerData::getOriginalStar),
    READS(PlayerData::getPlayerProduceStatus),
    READS(PlayerData::getGrowTypeByIdStr),
    READS(PlayerData::getPlayerTypeById),
    READS(PlayerData::getPlayerGradationConst),
    READS(PlayerData::getPlayerSellGradePropNum),
    READS(PlayerDataItem::getDataItemById),
    READS(PlayerDataItem::getAllDataItem),
    READS(PlayerDataItem::getDataListByParentId),
    READS(PlayerGrowBase::getAllPlayerGrowBase),
    READS(PlayerGrowBase::getAllHonourPlayerStarBase),
    READS(PlayerGrowBase::getAllHonourPlayerLevel),
    READS(PlayerGrowBase::getHonourPlayerLevelData),
    READS(PlayerGrowBase::getAllHonourPlayerStar),
    READS(PlayerGrowBase::getAllHonourPlayerAdvanced),
    READS(PlayerGrowBase::getHonourPlayerByLevel),
    READS(PlayerGrowBase::getHonourPlayerByStar),
    READS(PlayerGrowBase::getHonourPlayerByAdv),
    READS(PlayerRelation::getInfoByRelationId),
    READS(PlayerRelation::getNameByRelationId1),
    READS(SelfPlayerRelationAddData::getAllSelfPlayerRelationAddDataDic),
    READS(SelfPlayerRelationAddData::getShowSelfPlayerRelationAddDataDic),
    READS(SkillData::getSkillDataById),
    READS(SkillData::getSkillQualityById),
    READS(SkillData::getSkillAddTypeById),
    READS(SkillData::getAllSkillAddType),
    READS(SkillData::getSkillDataByAddTypeAndQuality),
    READS(PlayerSkillProp::getPlayerSkillBreakPropByLevel),
    READS(PlayerSkin::getPlayerSkinByPlayerId),
    READS(PlayerSkin::getPlayerSkinByType),
    READS(PlayerSkin::getPlayerSkinCountByPlayerId),
    READS(PlayerSkin::getPlayerSkinByPlayerIdAndType),
    READS(PlayerSkin::getPlayerSkinTypeById),
    READS(PlayerSkin::getPlayerSkinInfoById),
    READS(ClubAdd::getClubAddDic),
    READS(ClubAdd::getAllClubAddDic),
    READS(ClubAdd::getAllClubAddIdDic),
    READS(PlayerCountry::getPlayerCountryIconById),
    READS(PlayerCountry::getAllPlayerCountryIcon),
    READS(PlayerCountry::getSomePlayerCountryIcon),
    READS(PlayerCountry::getAllPlayerCountryDic),
    READS(PlayerCountry::getCountryAddDic),
    READS(PlayerCountry::getAllCountryAddDic),
    READS(PlayerClub::getPlayerClubById),
    READS(TeamClub::getTeamClubById),
    READS(TeamClub::getAllPlayerClubName),
    READS(PlayerDataReform::getPlayerReformDataByPlayerId),
    READS(PlayerDataReform::getPlayerNewReformDataByPlayerId),
    READS(PlayerDataReform::getReformItemName),
    READS(PlayerDataReform::getAllReformPlayerIds),
    READS(PlayerDataReformAdd::getPlayerReformAddDataById),
    READS(PlayerDataReformSenior::getAllSeniorPlayerDic),
    READS(PlayerDataReformSenior::getIsSeniorPlayer),
    READS(PlayerDataReformSenior::getSeniorPlayerType),
    READS(PlayerDataReformSenior::getReformSeniorDataByType),
    READS(PlayerGrowType::getAllPlayerGrowType),
    READS(PlayerGrowType::getNameByType),
    READS(PlayerLevel::getLevelMinExp),
    READS(PlayerLevel::getLevelByExp),
    READS(PlayerLevelExp::getExpByLevelAndStar),
    READS(PlayerLevelExp::getPriceByLevelAndStar),
    READS(PlayerLevelExp::getProvideList),
    READS(PlayerStarupCost::getPlayerStarupCost),
    READS(PlayerSublimeData::getPlayerSublimeData),
    READS(PlayerSublimeData::getPlayerCostRiseGem),
    READS(CommonBreachInfo::getAllBreachInfo),
    READS(CommonBreachInfo::getIsBreachPlayer),
    READS(CommonBreachInfo::getIsMaxBreach),
    READS(CommonBreachInfo::getBreachStrByLevel),
    READS(CommonBreachInfo::getAllBreachPropByLevel),
    READS(CommonBreachInfo::getBreachDecomposeStr),
    READS(CommonSuperTrain::getCommonSuperTrain),
    READS(CommonSuperTrain::getTotleCosat),
    READS(CommonSuperTrain::getMaxTrainLevel),
    READS(FetterGiftData::getFetterAdd),
    READS(FetterGiftData::getAllFetterGiftData),
    READS(FetterGiftData::getCurExpByLevel),
    READS(FetterGiftData::getPlayerFetterDataByLevel),
    READS(FetterGiftData::getNextExpByFetterLevel),
    READS(FetterGiftData::getNextFetterNameByFetterLevel),
    READS(FetterGiftData::getCurFetterDataByLevel),
    READS(FetterGiftData::getCanMaxLevelExpByExp),
    READS(CommonPlayerCollectData::getMaxLevel),
    READS(CommonPlayerCollectData::getAllCollPlayerData),
    READS(CommonPlayerCollectData::getPlayerCollAddInfoById),
    READS(CommonPlayerCollectData::getPlayerCollAddInfoByIdAndStar),
    READS(CommonPlayerCollectData::getAllPlayerColLevelDic),
    READS(CommonPlayerCollectData::getMaxColLevel),
    READS(CommonPlayerCollectData::getColNumByLevel),
    READS(TeensData::getTrainPropDic),
    READS(TeensData::getTeensContract),
    READS(TeensData::getPlayrAssesssData),
    READS(TeensData::getPlayerAssessDataById),
    READS(TeensData::getPlayerAssessDataByPos),
    READS(TeensData::getReformItemName),
    READS(BindHonorPlayerCost::getCostDicByGrowType),
    READS(CommonHonorJackpot::getAllJackpotInfo),
    READS(CommonHallHonorLevel::getAllHonorLevelData),
    READS(CommonHallHonorLevel::getAllHonorLevelById),
};

// This is the same checkReaders that the ItemReaders test calls with its own table, so a change to
// that function affects both suites and both should be run after it. All entries share this one
// test, and a failure in any of them marks the whole test as failed. Expectations about particular
// rows don't fit in here; they need a test that builds a Databases with those rows, as
// itemrules_test.cpp does.
TEST(PlayerReaders, PlayerReadersFindTheirRowsAndSurviveMissingTables) { checkReaders(kOperations); }

}  // namespace
