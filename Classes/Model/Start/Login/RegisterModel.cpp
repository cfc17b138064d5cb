/*
 * Registers, logs in and binds the game's own accounts, and marks them for deletion. Requests go
 * through ask() to the account server, each with its own handler. Login and normal registration
 * store uid, token and guest status, whereas a guest registration stores only the generated name
 * and password. Most handlers also update the deletion mark in ConfigInfo, which is shared with
 * the channel logins.
 */
#include "Model/Start/Login/RegisterModel.h"

#include "Base/ConfigInfo.h"
#include "Util/Team/UserData.h"

namespace {

using M = RegisterModel;
// The status key is written out because it differs from the name of its field.
constexpr FieldOf<M> kAccount[] = {FIELDS(M, Uid, Token), {"status", &M::mTouristStatus}};
constexpr FieldOf<M> kGuest[] = {FIELDS(M, Username, Password)};

void markForDeletion(int marked) { ConfigInfo::getInstance()->setLogoutState(marked); }

}  // namespace

bool RegisterModel::ask(const char* path, const Parameters& parameters,
                        void (RegisterModel::*handler)(const Json::Value&), Call<> done) {
  return postTo(user().getAccountUrl() + path, parameters, {this, handler}, std::move(done));
}

bool RegisterModel::accLogin(const std::string& email, const std::string& password, Call<> done) {
  return ask("login/", {{"email", email}, {"password", password}}, &M::loginCallback, done);
}
bool RegisterModel::accReg(const std::string& email, const std::string& password, int channel, Call<> done) {
  return ask("register/", {{"email", email}, {"password", password}, {"channel", channel}}, &M::regCallback, done);
}
bool RegisterModel::accTouristReg(int channel, const std::string& device, Call<> done) {
  return ask("oneKeyRegister", {{"channel", channel}, {"device", device}}, &M::touristRegCallBack, done);
}
// The handler stores nothing, so TouristStatus keeps its value after the binding.
bool RegisterModel::accTouristBind(const std::string& email, const std::string& password, const std::string& device,
                                   Call<> done) {
  return ask("guestBind", {{"email", email}, {"password", password}, {"device", device}}, &M::touristBindCallBack,
             done);
}
// Shares its path with accUndoLogout(); only the type tells them apart, 1 to set the mark and 2 to
// remove it.
bool RegisterModel::accLogout(int uid, Call<> done) {
  return ask("accountLogout/", {{"uid", uid}, {"type", 1}}, &M::logoutCallback, done);
}
bool RegisterModel::accUndoLogout(int uid, Call<> done) {
  return ask("accountLogout/", {{"uid", uid}, {"type", 2}}, &M::undoLogoutCallback, done);
}

void RegisterModel::loginCallback(const Json::Value& data) {
  read(*this, data, kAccount);
  markForDeletion(integer(data, "logout"));
}
void RegisterModel::regCallback(const Json::Value& data) {
  read(*this, data, kAccount);
  // A new account starts unmarked, and this also clears a mark left by an account used before.
  markForDeletion(0);
}
void RegisterModel::touristRegCallBack(const Json::Value& data) {
  read(*this, data, kGuest);
  markForDeletion(0);
}
// The mark is set without reading the response, as the request itself determines the new state.
void RegisterModel::logoutCallback(const Json::Value&) { markForDeletion(1); }
void RegisterModel::undoLogoutCallback(const Json::Value&) { markForDeletion(0); }
