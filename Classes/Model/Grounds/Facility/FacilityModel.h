#pragma once
#include <optional>

#include "Net/BaseModel.h"

// A facility that makes one unit in each run, and keeps them until they are claimed.
struct InfimaryPkgVo : BaseObject {
  enum Status { kLocked, kIdle, kProducing, kReady };

  FIELD(int, FacId)
  FIELD(Status, FacStatus)
  FIELD(int, OpenLevel)
  FIELD(long long, MakeTime)      // seconds left of the run
  FIELD(long long, MakePropTime)  // of a whole one
  FIELD(int, CurNum)              // below 0: it was never started
  FIELD(int, MaxNum)              // at which it stops
};

// What the medical facilities and the assistant coach centres answer alike.
class FacilityModel : public BaseModel {
 public:
  enum Operation { kStart = 1, kSpeedUp = 2, kClaim = 3 };

  Dictionary<InfimaryPkgVo> facilities;  // by id

  // ---- after an operation
  FIELD(int, FacilityId)
  FIELD(long long, MakeTime)   // of its new run
  FIELD(int, ReadyCount)       // facilities with units to be claimed
  std::optional<int> propNum;  // what the club holds of the goods, if the answer tells

 protected:
  void onGetListCb(const Json::Value& data);
  void onfacilityOperateCb(const Json::Value& data);
  virtual bool isLocked(const Json::Value& /*facility*/) const { return false; }
};
