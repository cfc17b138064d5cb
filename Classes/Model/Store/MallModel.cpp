#include "Model/Store/MallModel.h"

#include "Util/Team/UserData.h"

void MallModel::onSomethingBought(const Json::Value& data) {
  static constexpr Field kLeft[] = {FIELDS(MallModel, Coin, Score), {"diamond", &MallModel::mDiamond}};
  read(*this, data, kLeft);
  UserData::getInstance()->teamInfo.setYinji(getScore());
}
