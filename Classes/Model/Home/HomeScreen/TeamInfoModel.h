#pragma once
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

// A title that the team can show (status 2: gained, 3: shown), and the progress to its next level.
struct HonourInfoExVo : HonourInfoVo {
  FIELD(int, CurNum)
  FIELD(int, NextNum)  // needed for the next level
};

// Creates and names the team, and chooses the titles that it shows.
class TeamInfoModel : public BaseModel {
 public:
  Dictionary<HonourInfoExVo> honourInfoDic;  // by id

  bool createNewTeam(const std::string& name, int channel, Call<> done) {
    return post(1002, {{"teamName", name}, {"channel", channel}}, done);
  }
  bool modifyName(const std::string& name, Call<> done) { return post(1291, {{"teamName", name}}, done); }
  bool skipGuide(Call<> done) { return post(1670, {}, done); }
  bool getHonorInfoList(Call<> done) { return post(1702, &TeamInfoModel::onGetHonorInfoListCb, done); }
  bool setHonorInfo(const std::string& ids, Call<> done) {  // ids of the titles to show, such as "3-12"
    return post(1703, {{"honorId", ids}}, done);
  }

 private:
  void onGetHonorInfoListCb(const Json::Value& data);
};
