/*
 * Copies conditions and injuries from the responses into the cards of the team state. An entry
 * whose card is not in the team is skipped, so no card is created here, and the members outside
 * the field tables keep their values.
 */
#include "Model/Card/PlayerListModel.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"
#include "engine/base/json.h"

namespace {

constexpr Field kCondition[] = {{"status", &PlayerInstanceVo::mZhuangTai},
                                FIELDS(PlayerInstanceVo, Wound, Day),
                                {"power", &PlayerInstanceVo::mTili},
                                FIELDS(PlayerInstanceVo, InjuryTime)};

}  // namespace

void PlayerListModel::onGetPlayerZhuangtaiCb(const Json::Value& data) {
  for (const Json::Value& entry : list(data, "list"))
    if (PlayerInstanceVo* player = UserData::getInstance()->playerDic.at(number(entry, "id")))
      read(*player, entry, kCondition);
}

// This response has the card's id as "pid" instead of "id", and also brings CardType and CardNum.
void PlayerListModel::onGetNewWoundListCb(const Json::Value& data) {
  constexpr Field kInjury[] = {FIELDS(PlayerInstanceVo, Wound, Day, CardType, CardNum, InjuryTime),
                               {"power", &PlayerInstanceVo::mTili}};
  for (const Json::Value& entry : list(data, "list"))
    if (PlayerInstanceVo* player = UserData::getInstance()->playerDic.at(number(entry, "pid")))
      read(*player, entry, kInjury);
}
