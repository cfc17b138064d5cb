/*
 * Turns the responses about the business game's mascot into the model's fields, records and
 * dictionaries. The table of level fields serves both loading the mascot and raising it, and the
 * attribute table serves loading, resetting and distributing points. Distribution finds its entry
 * in attDic by the attribute's type, so the calls that fill the whole list have to use the same
 * key.
 */
#include "Model/Grounds/Business/BusinessPetModel.h"

#include "Model/Readers/Balances.h"
#include "Model/Readers/Lists.h"

namespace {

constexpr FieldOf<BusinessPetModel> kPetLevel[] = {
    FIELDS(BusinessPetModel, Level, NeedProp, NewProp, LastAddAtt, RemainAtt)};
constexpr FieldOf<BusinessPetVo> kPetAttribute[] = {FIELDS(BusinessPetVo, Type, Name, Att, LastAtt, AttStatus)};

}  // namespace

void BusinessPetModel::onPageInfoCb(const Json::Value& data) {
  static constexpr FieldOf<BusinessPageVo> kPage[] = {FIELDS(BusinessPageVo, Level, MasCotType, ActivityStatus, Time,
                                                             AwardStatus1, AwardStatus2, AwardStatus3, AmericaStatus,
                                                             EuropeStatus, AdventureStatus, MasCotLevelStatus)};
  read(page, data, kPage);
}

void BusinessPetModel::onPetInfoCb(const Json::Value& data) {
  read(*this, data, kPetLevel);
  setMasCotType(integer(data, "masCotType"));
  readList(attDic, list(data, "attList"), kPetAttribute, &BusinessPetVo::mType);
}

void BusinessPetModel::onPetUpgreadeCb(const Json::Value& data) { read(*this, data, kPetLevel); }

void BusinessPetModel::onPetDistributeCb(const Json::Value& data) {
  setRemainAtt(integer(data, "remainAtt"));
  // The type selects the entry, and the table then writes to that entry alone.
  read(attDic.need(integer(data, "type")), data, kPetAttribute);
}

void BusinessPetModel::onPetResetCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  setRemainAtt(integer(data, "remainAtt"));
  readList(attDic, list(data, "attList"), kPetAttribute, &BusinessPetVo::mType);
}

void BusinessPetModel::onPetListCb(const Json::Value& data) {
  static constexpr FieldOf<BusinessPetInfoVo> kMascot[] = {FIELDS(BusinessPetInfoVo, Type, Name, Road),
                                                           {"masStatus", &BusinessPetInfoVo::mStatus}};
  // Both petList() and changePet() end here. A response without the list counts as a failure, and
  // mascotDic is not touched.
  if (!hasList(data, "mascotList")) return void(fail());
  readList(mascotDic, list(data, "mascotList"), kMascot);
}
