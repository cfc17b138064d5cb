#include <gtest/gtest.h>

#include "Data/BindHonorPlayerCost.h"
#include "Data/ClubAdd.h"
#include "Data/CommonBreachInfo.h"
#include "Data/CommonHallHonorLevel.h"
#include "Data/CommonHonorJackpot.h"
#include "Data/CommonPlayerCollectData.h"
#include "Data/CommonSuperTrain.h"
#include "Data/FetterGiftData.h"
#include "Data/PlayerClub.h"
#include "Data/PlayerCountry.h"
#include "Data/PlayerData.h"
#include "Data/PlayerDataItem.h"
#include "Data/PlayerDataReform.h"
#include "Data/PlayerDataReformAdd.h"
#include "Data/PlayerDataReformSenior.h"
#include "Data/PlayerGrowBase.h"
#include "Data/PlayerGrowType.h"
#include "Data/PlayerLevel.h"
#include "Data/PlayerLevelExp.h"
#include "Data/PlayerSkillProp.h"
#include "Data/PlayerSkin.h"
#include "Data/PlayerStarupCost.h"
#include "Data/PlayerSublimeData.h"
#include "Data/SelfPlayerRelationAddData.h"
#include "Data/SkillData.h"
#include "Data/TeamClub.h"
#include "Data/TeensData.h"
#include "tests/Data/databases.h"
#include "tests/Data/probe.h"

namespace {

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

TEST(PlayerReaders, ReadTheirTablesAndBearTheirAbsence) { checkReaders(kOperations); }

}  // namespace
