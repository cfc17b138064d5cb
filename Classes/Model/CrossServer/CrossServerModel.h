/*
 * Requests the championship's teams; the handler stores them in UserData, not in this model.
 */
#pragma once
#include "Net/BaseModel.h"

// The cross-server championship.
class CrossServerModel : public BaseModel {
 public:
  bool getKuafuChamList(Call<> done) { return post(1340, &CrossServerModel::onGetKuafuChamList, done); }

 private:
  void onGetKuafuChamList(const Json::Value& data);
};
