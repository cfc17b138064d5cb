#pragma once
#include "Net/BaseModel.h"

// The state of one building of the grounds, as the server sends it.
struct BuildingState {
  int status = 0;  // which code means "being upgraded" depends on the building
  int level = 0;   // 0: not built
  int time = 0;    // seconds until the upgrade ends
};

// Three requests that every building has: load its state, start an upgrade, finish the upgrade for diamonds.
//   struct CoachHallModel : BuildingModel {
//     CoachHallModel() : BuildingModel({.info = 1202, .upgrade = 1203, .finish = 1204}) {}
//   };
class BuildingModel : public BaseModel {
 public:
  BuildingState state;

  bool getInfo(Call<> done) { return post(commands_.info, &BuildingModel::onGetInfoCb, done, Asking); }
  bool upgreade(Call<> done) { return post(commands_.upgrade, &BuildingModel::onUpgreadeCb, done); }
  bool finish(Call<> done) { return post(commands_.finish, &BuildingModel::onFinishCb, done); }

 protected:
  struct Commands {
    int info, upgrade, finish;
  };
  explicit BuildingModel(const Commands& commands) : commands_(commands) {}
  static BuildingState readState(const Json::Value& building, const char* status = "status",
                                 const char* time = "levelTime");
  virtual void readInfo(const Json::Value& data) { state = readState(data); }

 private:
  void onGetInfoCb(const Json::Value& data) { readInfo(data); }
  void onUpgreadeCb(const Json::Value& data);
  void onFinishCb(const Json::Value& data);

  Commands commands_;
};
