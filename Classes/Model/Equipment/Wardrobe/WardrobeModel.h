#pragma once
#include "Net/BaseModel.h"

// The saved sets of equipment. It writes nothing into team state.
class WardrobeModel : public BaseModel {
 public:
  FIELD(int, PlanId)  // of the set that was saved

  // A new set has the id 0; a stored one is sent without its name.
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
