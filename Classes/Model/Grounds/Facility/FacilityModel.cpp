/*
 * Turns facility responses into records with a derived status and, after an operation, into the
 * figures that concern one facility. A derived class sends the requests and may override
 * isLocked(). It has to set FacilityId before the operation's response is read, since that id
 * picks the entry whose countdown is kept.
 */
#include "Model/Grounds/Facility/FacilityModel.h"

#include "Model/Readers/Balances.h"

namespace {

constexpr FieldOf<InfimaryPkgVo> kFacility[] = {{"centerId", &InfimaryPkgVo::mFacId},
                                                {"countDown", &InfimaryPkgVo::mMakeTime},
                                                {"produceTime", &InfimaryPkgVo::mMakePropTime},
                                                FIELDS(InfimaryPkgVo, OpenLevel, CurNum, MaxNum)};

}  // namespace

void FacilityModel::onGetListCb(const Json::Value& data) {
  using Vo = InfimaryPkgVo;
  for (const Json::Value& entry : list(data, "centerList")) {
    const auto facility = make<Vo>();
    read(*facility, entry, kFacility);
    const int made = facility->getCurNum();
    // A lock wins over the item count. Otherwise curNum -1 gives kIdle, 0 gives kProducing and 3
    // gives kReady, whatever the countdown says.
    facility->setFacStatus(isLocked(entry) ? Vo::kLocked
                           : made < 0      ? Vo::kIdle
                           : made == 0     ? Vo::kProducing
                                           : Vo::kReady);
    facilities.set(facility->getFacId(), facility);
  }
}

void FacilityModel::onfacilityOperateCb(const Json::Value& data) {
  storeBalances(data, {FIELDS(TeamInfoVo, Diamond)});
  for (const Json::Value& entry : list(data, "centerList")) {
    if (integer(entry, "centerId") == getFacilityId()) setMakeTime(integer(entry, "countDown"));
    if (integer(entry, "curNum") > 0) ++mReadyCount;
  }
  if (const Json::Value& held = member(member(data, "prop"), "num"); !held.isNull()) propNum = integer(held);
}
