#pragma once
#include "Net/BaseModel.h"

// A background of the home screen.
struct SkinVo : BaseObject {
  FIELD(int, Type)
  FIELD(int, SkinStatus)  // 1: the player may choose it
  FIELD(std::string, Name)
};

// The player's settings that the server keeps.
class SettingModel : public BaseModel {
 public:
  FIELD(int, NewSkinType)      // the one in use
  Dictionary<SkinVo> skinDic;  // by type

  bool getSkinSelect(int type, Call<> done) { return post(1562, {{"type", type}}, &SettingModel::readSkins, done); }

 private:
  void readSkins(const Json::Value& data);
};
