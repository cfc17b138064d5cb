#include <gtest/gtest.h>

#include "Data/PlayerData.h"
#include "Data/PlayerDataItem.h"
#include "Data/PlayerGrowBase.h"
#include "Data/SelfPlayerRelationAddData.h"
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
};

TEST(PlayerReaders, ReadTheirTablesAndBearTheirAbsence) { checkReaders(kOperations); }

}  // namespace
