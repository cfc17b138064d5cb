/*
 * Holds the account, the session and the chosen server, mirroring many of them in the settings or
 * the protected storage. The constructor loads what an earlier run saved, and the save methods
 * then write the stored value and the member together, so that both agree. Server history and
 * clubs are each packed into one text, with "|" between records and "_" between fields. Both lists
 * are parsed when they are asked for while empty, and are served from memory after that. The club
 * list depends on the current uid and has to be dropped when that changes.
 */
#include "Base/ConfigInfo.h"

#include <algorithm>

#include "engine/base/files.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

ConfigInfo::ConfigInfo() {
  mUid = settings::getInt("uid");
  mToken = secrets::adopt("token");
  secrets::adopt("password");
  mTouristStatus = settings::getInt("tourist");
  mAutoLoginStatus = settings::getInt("autoLogin");
  // Both calls are made for their side effect of filling serverHistory_ and accountList_.
  // addServerInfo() and addAccountInfo() change these lists without loading them, so without this
  // the next save would replace the stored lists with just the new entry.
  getLatestServerInfo();
  getAllAccountInfo();
  const int id = getLatestServerId();
  const std::string name = getLatestServerName(), url = settings::getText("serverUrl");
  // Without a saved history, the last chosen server becomes its first entry. This changes only
  // memory; the history is written by the next saveLatestServerInfo().
  if (serverHistory_.empty() && id > 0 && !name.empty() && !url.empty()) {
    auto server = make<ServerListVo>();
    server->setServerNo(id);
    server->setName(name);
    server->setUrl(url);
    addServerInfo(server);
  }
}

ConfigInfo* ConfigInfo::getInstance() { return single<ConfigInfo>(); }

// Without a saved server the first number is 1, so uid 42 gives "1-42".
std::string ConfigInfo::getPlayerUid() const { return formatted("%d-%d", settings::getInt("serverId", 1), mUid); }

void ConfigInfo::saveUidAndTokenToFile(int uid, const std::string& token) {
  settings::setInt("uid", uid);
  secrets::set("token", token);
  settings::remove("token");
  settings::flush();
  // The comparison needs the old mUid, so it comes before the assignment. getUserServerInfo()
  // returns a filled list without reading the settings, so the old user's clubs would otherwise
  // stay.
  if (mUid != uid) userServerInfoList_.clear();  // these are the clubs of another user
  mUid = uid;
  mToken = token;
}

void ConfigInfo::saveTouristStatusToFile(int status) {
  settings::setInt("tourist", status);
  settings::flush();
  mTouristStatus = status;
}

void ConfigInfo::saveAutoLoginStatusToFile(int status) {
  settings::setInt("autoLogin", status);
  settings::flush();
  mAutoLoginStatus = status;
}

// The default folder is filled in at the first call, unless setWorkingDir() has set another one
// before. The reference is to the member, so a later setWorkingDir() changes the text it refers
// to.
const std::string& ConfigInfo::getWorkingDir() {
  if (mWorkingDir.empty()) mWorkingDir = files::writableDirectory();
  return mWorkingDir;
}
std::string ConfigInfo::getDownloadDir() const { return files::writableDirectory(); }

void ConfigInfo::updateRealNameTime() {
  mRealNameTotlteTime += 0.5f;
  mRealNameDayTime += 0.5f;
}

int ConfigInfo::getHomeEffect() const { return settings::getInt("HomeEffect"); }
void ConfigInfo::setHomeEffect(int effect) { settings::setInt("HomeEffect", effect); }

// The key contains server and uid, for example "NewsCenterShowStatus-3-42", so each club has its
// own status.
int ConfigInfo::getNewsCenterShowStatus() const {
  return settings::getInt(formatted("NewsCenterShowStatus-%d-%d", getLatestServerId(), mUid), 1);
}
void ConfigInfo::setNewsCenterShowStatus(int status) {
  settings::setInt(formatted("NewsCenterShowStatus-%d-%d", getLatestServerId(), mUid), status);
}

int ConfigInfo::getHelperStatus(std::string_view key) const { return settings::getInt(key, 1); }
void ConfigInfo::setHelperStatus(std::string_view key, int status) { settings::setInt(key, status); }

int ConfigInfo::getLatestServerId() const { return settings::getInt("serverId"); }
std::string ConfigInfo::getLatestServerName() const { return settings::getText("serverName"); }
// Returns "" until a server is chosen from the list: a saved address may have been tampered with.
std::string ConfigInfo::getLatestServerUrl() const { return latestServerUrl_; }

void ConfigInfo::saveLatestServerInfo(int id, const std::string& name, const std::string& url) {
  auto server = make<ServerListVo>();
  server->setServerNo(id);
  server->setName(name);
  server->setUrl(url);
  saveLatestServerInfo(server);
}

void ConfigInfo::saveLatestServerInfo(const Ref<ServerListVo>& server) {
  settings::setInt("serverId", server->getServerNo());
  settings::setText("serverName", server->getName());
  // The assignment inside the call is what makes getLatestServerUrl() return an address in this
  // run.
  settings::setText("serverUrl", latestServerUrl_ = server->getUrl());
  // The history has to contain the server before it is written as text, and the flush comes last
  // to cover all four settings.
  addServerInfo(server);
  saveLatestServerInfo();
  settings::flush();
}

// Writes number, name, address and flag of each server in the order of the history, so the oldest
// stays first after loading.
void ConfigInfo::saveLatestServerInfo() const {
  std::string all;
  for (const auto& server : serverHistory_)
    all += formatted("%s%d_%s_%s_%d", all.empty() ? "" : "|", server->getServerNo(), server->getName(),
                     server->getUrl(), server->getFlag());
  settings::setText("serverInfo", all);
}

// Keeps at most three servers, the newest last. From 1, 2, 3, adding 2 again gives 1, 3, 2, while
// adding 4 drops the oldest and gives 2, 3, 4. Two entries are the same only if both number and
// address match.
void ConfigInfo::addServerInfo(const Ref<ServerListVo>& server) {
  const auto same = std::find_if(serverHistory_.begin(), serverHistory_.end(), [&](const Ref<ServerListVo>& known) {
    return known->getServerNo() == server->getServerNo() && known->getUrl() == server->getUrl();
  });
  const Ref<ServerListVo> added = server;  // a copy, since "server" may refer to the entry that is erased below
  if (same != serverHistory_.end())
    serverHistory_.erase(same);
  else if (serverHistory_.size() > 2)
    serverHistory_.erase(serverHistory_.begin());
  serverHistory_.push_back(added);
}

const ConfigInfo::Servers& ConfigInfo::getLatestServerInfo() {
  if (!serverHistory_.empty()) return serverHistory_;
  for (const std::string& piece : splitText(settings::getText("serverInfo"), "|")) {
    const auto parts = splitText(piece, "_");
    // A piece with another number of fields is skipped, and the rest of the history still loads.
    if (parts.size() != 4) continue;
    auto server = make<ServerListVo>();
    server->setServerNo(toInt(parts[0]));
    server->setName(parts[1]);
    server->setUrl(parts[2]);
    server->setFlag(toInt(parts[3]));
    serverHistory_.push_back(server);
  }
  return serverHistory_;
}

const ConfigInfo::Clubs& ConfigInfo::getUserServerInfo() {
  if (!userServerInfoList_.empty()) return userServerInfoList_;
  for (const std::string& piece : splitText(settings::getText(formatted("%d-serverinfo", mUid)), "|")) {
    auto parts = splitText(piece, "_");
    // The team name may contain "_" as well.
    for (; parts.size() > 6; parts.erase(parts.begin() + 4)) parts[3] += "_" + parts[4];
    // Surplus parts have been joined to the name by now, so only pieces with too few fields are
    // skipped. For example, "1_20_3_FC_Red_42_0" has seven parts; joining "FC" and "Red" leaves
    // six, with uid 42 and VIP level 0.
    if (parts.size() != 6) continue;
    auto club = make<UserServerInfoVo>();
    club->setChannel(toInt(parts[0]));
    club->setLevel(toInt(parts[1]));
    club->setServerNo(toInt(parts[2]));
    club->setTeamName(parts[3]);
    club->setUid(toInt(parts[4]));
    club->setVipLevel(toInt(parts[5]));
    userServerInfoList_.push_back(club);
  }
  return userServerInfoList_;
}

void ConfigInfo::setUserServerInfo(const Clubs& clubs) {
  std::string all;
  for (const auto& club : clubs) {
    std::string name = club->getTeamName();
    // "|" separates the clubs and would cut the record in two. "_" may stay, since
    // getUserServerInfo() joins such names again.
    std::ranges::replace(name, '|', ' ');
    all += formatted("%s%d_%d_%d_%s_%d_%d", all.empty() ? "" : "|", club->getChannel(), club->getLevel(),
                     club->getServerNo(), name, club->getUid(), club->getVipLevel());
  }
  // Makes the next getUserServerInfo() parse the new text. It must come after the loop, because
  // "clubs" may be the reference to this same list that getUserServerInfo() returned.
  userServerInfoList_.clear();
  settings::setText(formatted("%d-serverinfo", mUid), all);
}
