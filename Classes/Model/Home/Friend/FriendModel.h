/*
 * Sends the requests about friends and other clubs, and keeps what their responses bring.
 * Suggested clubs, search results, friends and shielded clubs go through readClubs into the same
 * friendDic, so the dictionary alone doesn't tell which list a club came from. Requests that pass
 * no callback of the model change nothing in it when they succeed.
 */
#pragma once
#include "Data/Records/FriendVo.h"
#include "Model/Home/Chat/ChatMessageVo.h"
#include "Model/Readers/ShownLineup.h"
#include "Net/BaseModel.h"

class FriendModel : public BaseModel {
 public:
  // ---- from the lists
  FIELD(int, InspireCount)  // number of stamina gifts given today
  FIELD(int, FriendCount)
  FIELD(int, FriendMaxCount)
  TextDictionary<FriendVo> friendDic;  // by uid
  // Set anew by each stamina response as the difference to the team's stamina before it. It is 0
  // if the response brought no change.
  FIELD(int, GainedTili)               // stamina that a gift has brought

  // ---- about the club that the player looks at
  FIELD(int, FormationId)
  FIELD(int, CoachId)
  FIELD(int, JerseysId)
  Dictionary<PlayerInstanceVo> playerDic;  // by position

  // ---- the chat, after a club was shielded or reported
  FIELD(int, PropNum)
  ChatMessages worldNewsDic, clubNewsDic;

  // These clubs come without a status, unlike those of the other three lists.
  bool getRefreshList(Call<> done) { return post(1110, &FriendModel::onGetRefreshListCb, done, Asking); }
  bool getFriendFind(const std::string& name, Call<> done) {
    return post(1111, {{"name", name}}, &FriendModel::onGetFriendFindCb, done, Asking);
  }
  bool getFriendApply(const std::string& uid, Call<> done) { return post(1112, {{"friendUid", uid}}, done); }
  // The uids are joined by "#".
  bool getOneKeyFriendApply(const std::string& uids, Call<> done) { return post(1682, {{"friendUid", uids}}, done); }

  bool getFriendList(Call<> done) { return post(1113, &FriendModel::onGetFriendListCb, done); }
  // The response has the stamina total of the player's own team and not the size of the gift, so
  // onStaminaCb works the gain out.
  bool getFriendEnhance(const std::string& uid, Call<> done) {
    return post(1114, {{"friendUid", uid}}, &FriendModel::onStaminaCb, done);
  }
  bool getFriendOneKey(Call<> done) { return post(1646, &FriendModel::onStaminaCb, done); }
  // The club stays in friendDic afterwards, so the caller has to remove it or to rebuild the list.
  bool getFriendDelete(const std::string& uid, Call<> done) { return post(1115, {{"friendUid", uid}}, done); }
  bool getFriendView(const std::string& uid, Call<> done) {
    return post(1120, {{"friendUid", uid}}, &FriendModel::onGetFriendViewCb, done);
  }
  bool sendFriendMessage(const std::string& uid, const std::string& desc, Call<> done) {
    return post(1299, {{"friendUid", uid}, {"desc", desc}}, done);
  }

  // The response brings the chat channels again, and onChatCb reads them into this model.
  // friendDic is not touched.
  bool getFriendShield(const std::string& uid, Call<> done) {
    return post(1622, {{"toId", uid}}, &FriendModel::onChatCb, done);
  }
  bool getFriendReport(int newsId, Call<> done) { return post(1623, {{"id", newsId}}, &FriendModel::onChatCb, done); }
  bool getFriendBlackList(Call<> done) { return post(1965, &FriendModel::onGetFriendBlackListCb, done); }
  bool getFriendJieJin(const std::string& uid, Call<> done) { return post(1966, {{"friendUid", uid}}, done); }

 private:
  void onGetRefreshListCb(const Json::Value& data) { readClubs(data, "teamList", nullptr); }
  void onGetFriendFindCb(const Json::Value& data) { readClubs(data, "teamList", "status"); }
  void onGetFriendListCb(const Json::Value& data);
  void onGetFriendBlackListCb(const Json::Value& data) { readClubs(data, "shieldFriendList", "inspireStatus"); }
  void onStaminaCb(const Json::Value& data);
  void onGetFriendViewCb(const Json::Value& data);
  void onChatCb(const Json::Value& data);
  // "listName" is the member that holds the clubs; the request fails if it is missing.
  // "statusName" is the member of a club that becomes its status, or null if the list has none.
  void readClubs(const Json::Value& data, const char* listName, const char* statusName);
};
