#include "Model/Start/Update/UpdateModel.h"

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Util/Team/UserData.h"
#include "engine/base/log.h"
#include "engine/base/text.h"

namespace {

using M = UpdateModel;
constexpr FieldOf<M> kUpdate[] = {FIELDS(M, Way, WayDesc, NoticeDesc, Has, Share, Delta, UpdateSize),
                                  {"url", &M::mCdnUrl},
                                  {"updateDesc", &M::mCdnUpdateDesc}};
constexpr FieldOf<M> kAddresses[] = {FIELDS(M, AccountUrl, StaticUrl, CosUrl, DcUrl, PayUrl)};
constexpr FieldOf<ServerListVo> kServer[] = {FIELDS(ServerListVo, ServerNo, Name, Desc, Url, Flag)};
constexpr FieldOf<UserServerInfoVo> kClub[] = {
    FIELDS(UserServerInfoVo, Channel, Level, ServerNo, TeamName, Uid, VipLevel)};
constexpr int kAgreementSwitch = 2, kRealNameSwitch = 5;

// Returns the number, or "otherwise" if the member is missing.
int integerOr(const Json::Value& data, const char* name, int otherwise) {
  return member(data, name).isNull() ? otherwise : integer(data, name);
}

Ref<Box<std::string>> boxed(std::string value) { return make<Box<std::string>>(std::move(value)); }

}  // namespace

bool UpdateModel::ask(const char* operation, const Parameters& parameters,
                      void (UpdateModel::*handler)(const Json::Value&), Call<> done) {
  return postTo(keys().updateBaseUrl + operation, parameters, {this, handler}, std::move(done));
}

bool UpdateModel::getUpdateInfo(int channelId, const std::string& version, const std::string& md5, Call<> done) {
  return ask("getUpdateInfo", {{"channelId", channelId}, {"version", version}, {"md5", md5}}, &M::onGetUpdateInfoCb,
             done);
}
bool UpdateModel::getServerList(int channelId, const std::string& version, Call<> done) {
  return ask("getServerList", {{"channelId", channelId}, {"version", version}, {"md5", ""}}, &M::onGetServerListCb,
             done);
}
bool UpdateModel::getResourceVer(int channelId, Call<> done) {
  return ask("getResourceVer", {{"channelId", channelId}}, &M::onGetResourceVerCb, done);
}
bool UpdateModel::getEngineResVer(int channelId, Call<> done) {
  return ask("getEngineVer", {{"channelId", channelId}}, &M::onGetEngineResVerCb, done);
}
bool UpdateModel::getUserServerInfo(int uid, bool showLoading, Call<> done) {
  bare_ = true;
  return postTo(formatted("%sgetUserCharList?uid=%d&gameId=1", user().getDcUrl(), uid), {},
                {this, &M::userServerInfoCb}, done, showLoading ? Loading : Quiet);
}
bool UpdateModel::addDeviceInfo(int channel, const std::string& imei, bool showLoading, Call<> done) {
  // The session is left out, since this service must not get it.
  const Parameters parameters{{"channel", channel}, {"imei", imei}, {"token", ""}};
  return postTo(keys().clickReportBaseUrl + "/addata/addata/click", parameters, {}, done,
                showLoading ? Loading : Quiet);
}

bool UpdateModel::baseParser(const Json::Value& answer) {
  if (!bare_) return BaseModel::baseParser(answer);
  if (!answer.isArray()) logInfo("%s: the response is not a list of clubs", HttpManager::nameOf(address()));
  setCode(answer.isArray() ? 200 : 0);
  return answer.isArray();
}

void UpdateModel::onGetUpdateInfoCb(const Json::Value& data) {
  read(*this, data, kUpdate);
  setServerSatus(integerOr(data, "serverStatus", 1));
  setCdnThreadNum(integerOr(data, "threadNum", 1));
  for (const Json::Value& line : list(data, "icpList"))
    user().updateInfoDic.set(integer(line, "order"), boxed(text(line, "value")));
  for (const Json::Value& one : list(data, "switchList")) {
    const int item = integer(one, "item");
    const std::string value = text(one, "value");
    user().switchDic.set(item, boxed(value));
    if (item == kRealNameSwitch) ConfigInfo::getInstance()->setRealNameOpen(toInt(value));
  }
  user().switchDic.set(kAgreementSwitch, boxed("1"));  // always on, whatever the response says
}

void UpdateModel::onGetServerListCb(const Json::Value& data) {
  read(*this, data, kAddresses);
  readList(serverDic, list(data, "serverList"), kServer, &ServerListVo::mServerNo);
}

void UpdateModel::userServerInfoCb() { readList(clubDic, answer(), kClub); }
