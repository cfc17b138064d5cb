#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Net/BaseModel.h"

// One kind of draw. Type 1 draws a star, 2 a top star, 3 ten top stars, 4 a player of the user's own club.
struct RecruitVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Diamond)  // price of a draw
  FIELD(int, Count)
  FIELD(long long, RemainingTime)  // seconds until the free draw
  FIELD(long long, CdTime)
  FIELD(int, OneStatus)  // 0 or 1: which of two pictures the title has
  // The next three fields are the goods that come with a draw.
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(std::string, PropDesc)
  FIELD(int, DayCount)
};

// Draws new players.
class RecruitModel : public BaseModel {
 public:
  FIELD(int, MaxRp)
  FIELD(int, UserRp)
  FIELD(int, CdTime)       // seconds until the next free draw of the kind that was just drawn
  FIELD(int, CountStatus)  // 1: the number of the day's draws is shown
  FIELD(long long, RemainingTime)
  FIELD(int, DayCount)
  FIELD(int, PropType)
  FIELD(int, PropId)
  FIELD(int, PropNum)
  Dictionary<RecruitVo> recruitDic;    // by id
  Dictionary<PlayerInstanceVo> drawn;  // by index in the response

  bool getUserRecruitStatus(Call<> done) { return post(1035, &RecruitModel::onGetUserRecruitStatusCb, done); }
  bool recruit(int type, bool paid, Call<> done) {
    return post(1036, {{"type", type}, {"recruitType", int(paid)}}, &RecruitModel::onRecruitCb, done);
  }

 private:
  void onGetUserRecruitStatusCb(const Json::Value& data);
  void onRecruitCb(const Json::Value& data);
};
