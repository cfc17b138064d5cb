#include <gtest/gtest.h>

#include "Data/ClubAdd.h"
#include "Data/PlayerClub.h"
#include "Data/PlayerCountry.h"
#include "Data/PlayerData.h"
#include "Data/PlayerDataItem.h"
#include "Data/PlayerGrowBase.h"
#include "Data/PlayerSkillProp.h"
#include "Data/PlayerSkin.h"
#include "Data/SelfPlayerRelationAddData.h"
#include "Data/SkillData.h"
#include "Data/TeamClub.h"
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
};

TEST(PlayerReaders, ReadTheirTablesAndBearTheirAbsence) { checkReaders(kOperations); }

}  // namespace
