#pragma once
#include "Net/BaseModel.h"

// The requests to the account server about the game's own accounts.
class RegisterModel : public BaseModel {
 public:
  // The next two fields are those of a new guest account.
  FIELD(std::string, Username)
  FIELD(std::string, Password)
  FIELD(int, TouristStatus)  // 1: a guest account

  bool accLogin(const std::string& email, const std::string& password, Call<> done);
  bool accReg(const std::string& email, const std::string& password, int channel, Call<> done);
  bool accTouristReg(int channel, const std::string& device, Call<> done);
  bool accTouristBind(const std::string& email, const std::string& password, const std::string& device, Call<> done);
  // Marks the account for deletion, or takes the mark back.
  bool accLogout(int uid, Call<> done);
  bool accUndoLogout(int uid, Call<> done);

 private:
  bool ask(const char* path, const Parameters& parameters, void (RegisterModel::*handler)(const Json::Value&),
           Call<> done);
  void loginCallback(const Json::Value& data);
  void regCallback(const Json::Value& data);
  void touristRegCallBack(const Json::Value& data);
  void touristBindCallBack(const Json::Value&) {}
  void logoutCallback(const Json::Value&);
  void undoLogoutCallback(const Json::Value&);
};
