#pragma once
#include "Data/Records/TeamRecords.h"
#include "Net/BaseModel.h"

struct SocietyMemberVo : BaseObject {
  enum Post { kChairman = 1, kViceChairman = 2, kMember = 3 };  // other values count as members, too

  FIELD(int, Number)
  FIELD(std::string, Uid)
  FIELD(std::string, TeamName)
  FIELD(int, Icon)
  FIELD(int, Level)
  FIELD(int, Type)  // the post
  FIELD(int, Vip)
  FIELD(int, Con)  // contribution
  FIELD(int, Privilege)
  FIELD(int, Zhanli)
  FIELD(int, GuildStatus)
  FIELD(int, Front)
  FIELD(int, Middle)
  FIELD(int, Back)
  Dictionary<HonourInfoVo> honourDic;
};

// The members of the society: page by page for everybody, or with their posts.
class SocietyMemberModel : public BaseModel {
 public:
  enum Appointment { kAppoint = 1, kDismiss = 2 };

  FIELD(int, ZPage)                           // number of pages
  FIELD(int, AppointStatus)                   // 1: the player may appoint and dismiss
  TextDictionary<SocietyMemberVo> memberDic;  // by uid

  // An empty name lists everybody; pages count from 1.
  bool view(const std::string& teamName, int page, Call<> done) {
    return post(1274, {{"teamName", teamName}, {"page", page}}, &SocietyMemberModel::onViewCb, done, Asking);
  }
  bool manager(Call<> done) { return post(1275, &SocietyMemberModel::onManagerCb, done); }
  bool appoint(const std::string& appointUid, int type, Call<> done) {
    return post(1276, {{"appointUid", appointUid}, {"type", type}}, done);
  }

 private:
  void onViewCb(const Json::Value& data);
  void onManagerCb(const Json::Value& data);
  void readMembers(const Json::Value& data, Fields<SocietyMemberVo> fields);
};
