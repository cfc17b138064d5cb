#include "Scenes/Matches/Show/WonCards.h"

#include <algorithm>

#include "Data/Growth/PlayerLevel.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Data/Players/PlayerData.h"
#include "Model/Readers/Gained.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "Util/Phone/Channel.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"

void addWonCard(int kind, long long id, int tableId, int level) {
  if (kind == 1) {
    auto card = make<PlayerInstanceVo>();
    PlayerData::getInstance()->getPlayerInfoById(tableId, *card);
    card->setPlayerId(tableId);
    card->setLevel(level);
    PlayerUtil::getInstance()->calcPlayerDataItem(*card);
    user().calcPlayerZhanli(*card, true);
    PlayerUtil::calcLineRatings(*card);
    card->setZhuangTai(1);
    card->setExp(PlayerLevel::getInstance()->getLevelMinExp(level));
    card->setId(id);
    user().playerDic.set(id, card);
  } else if (kind == 2) {
    GoodsVo piece(goods::kEquipment, tableId, 1);
    piece.setId(id);
    piece.setLevel(level);
    ownGainedEquipment(piece);
  }
}

void addWonDrops(const std::vector<Ref<GoodsExVo>>& drops) {
  for (const Ref<GoodsExVo>& goods : drops) {
    const int type = goods->getGoodsType(), id = goods->getGoodsId();
    if (type == goods::kItem && (id == item::kCoin || id == item::kStamina))
      continue;  // their totals were in the response
    if (goods->getId() > 0 && (type == goods::kPlayer || type == goods::kEquipment))
      addWonCard(type, goods->getId(), id, std::max(static_cast<int>(goods->getLevel()), 1));
    else  // a card without an id of its own comes with the next list
      PropertyUtil::updateProperty(type, id, goods->getGoodsNum());
  }
}

void noteWinnings(const MatchModel& match, const MatchKind& kind) {
  const MatchGains& gains = match.gains;
  // The club has got one of the cards, even if the user turned none over.
  if (!gains.cards.empty()) user().setPlayerSyncFlag(1);
  if (match.getLuaMatchStatus() == 1) {  // only the scripts know which cards were won, so the list is loaded again
    user().setPlayerSyncFlag(1);
  } else if (kind.goods == MatchKind::Everybody) {
    gainGoods(gains.drops);
  } else if (kind.goods == MatchKind::Winners && match.hasWon()) {
    addWonDrops(gains.drops);
  }
  if (gains.newLevel <= gains.oldLevel || gains.oldLevel <= 0) return;
  showLevelupTips(gains.oldLevel, gains.newLevel);
  SdkUtil::getInstance()->submitSdkExtendDataLvUp();
}
