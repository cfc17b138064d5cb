/*
 * Sends the infirmary's requests, leaves their responses to the readers of the base class, and
 * adds the rule for a locked facility.
 */
#pragma once
#include "Model/Grounds/Facility/FacilityModel.h"

// The infirmary's facilities, which make medical packs.
class InfirmaryFacilityModel : public FacilityModel {
 public:
  bool getList(Call<> done) { return post(1234, &InfirmaryFacilityModel::onGetListCb, done); }
  bool facilityOperate(Operation operation, int id, Call<> done) {
    // Needed before the response arrives, because its reader compares each "centerId" with this
    // id.
    setFacilityId(id);
    return post(1235, {{"type", static_cast<int>(operation)}, {"facId", id}},
                &InfirmaryFacilityModel::onfacilityOperateCb, done);
  }

 private:
  bool isLocked(const Json::Value& facility) const override { return integer(facility, "status") != 1; }
};
