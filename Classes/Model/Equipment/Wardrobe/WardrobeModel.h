#pragma once
#include "Net/BaseModel.h"

// Requests about the saved sets of equipment. The caller updates the team state.
class WardrobeModel : public BaseModel {
 public:
  FIELD(int, PlanId)  // id of the saved set

  // For a new set "wardrobeId" is 0. For a stored set "name" is empty.
  bool saveWardrobe(const std::string& name, int wardrobeId, const std::string& eqStr, Call<> done) {
    return post(2210, {{"name", name}, {"eqStr", eqStr}, {"wardrobeId", wardrobeId}}, &WardrobeModel::onSaveWardrobeCb,
                done);
  }
  bool modifyName(const std::string& name, int wardrobeId, Call<> done) {
    return post(2211, {{"name", name}, {"wardrobeId", wardrobeId}}, &WardrobeModel::onSaveWardrobeCb, done);
  }
  bool applyWardrobe(int wardrobeId, long long playerId, Call<> done) {
    return post(2212, {{"playerId", playerId}, {"wardrobeId", wardrobeId}}, done);
  }
  bool deleteWardrobe(int wardrobeId, Call<> done) { return post(2213, {{"wardrobeId", wardrobeId}}, done); }
  bool bestApplyWardrobe(int wardrobeId, long long playerId, Call<> done) {
    return post(2214, {{"playerId", playerId}, {"wardrobeId", wardrobeId}}, done);
  }

 private:
  void onSaveWardrobeCb(const Json::Value& data) { mPlanId = integer(data, "wardrobeId"); }
};
