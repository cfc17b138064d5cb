/*
 * Holds the kit requests whose command depends on the squad's state and the readers of the
 * answers, which put lists of kits into one shared clothDic and a worn kit into the data of the
 * squad concerned.
 */
#include "Model/Squads/Cloth/ClothModel.h"

#include "Model/Squads/Shared/SquadReader.h"
#include "Util/Team/BwcUserData.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/NationUserData.h"
#include "engine/base/json.h"

void ClothModel::bagCb(const Json::Value& data) { readList(clothDic, member(data, "jerseysList"), kClothInfo); }

void ClothModel::useCb(const Json::Value& data) { readWornKit(data, *ClanUserData::getInstance()); }
void ClothModel::bwcUseCb(const Json::Value& data) { readWornKit(data, *BwcUserData::getInstance()); }

namespace {

bool inMelee() { return NationUserData::getInstance()->inMelee(); }

}  // namespace

// The command is chosen when the request is sent: 2043 in the melee, otherwise 1913.
bool ClothModel::nationBag(Call<> done) { return post(inMelee() ? 2043 : 1913, &ClothModel::bagCb, done); }
bool ClothModel::nationUse(int debrisId, Call<> done) {
  return post(inMelee() ? 2041 : 1911, {{"debrisId", debrisId}}, done);
}

void ClothModel::evloveCb(const Json::Value& data) {
  setNum(integer(data, "num"));
  setLevel(integer(data, "level"));
}
