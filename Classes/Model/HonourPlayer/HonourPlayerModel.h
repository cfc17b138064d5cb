#pragma once
#include "Net/BaseModel.h"

// Requests about the club's honour players. What their answers tell is in the team state when they call back.
class HonourPlayerModel : public BaseModel {
 public:
  FIELD(long long, HonorId)  // whom the answer was about

  bool focusHonourPlayer(long long honourId, Call<> done) {
    return post(2198, {{"id", honourId}}, done);
  }  // or no more
  // He takes over what the player whom he is bound to has learnt since.
  bool getTongBuData(long long honourId, Call<> done) {
    return post(2201, {{"honorId", honourId}}, &HonourPlayerModel::onGetTongBuDataCb, done);
  }

 private:
  void onGetTongBuDataCb(const Json::Value& data);
};
