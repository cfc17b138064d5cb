#include <array>

#include "Base/ConfigInfo.h"
#include "Util/Helpers/Util.h"
#include "engine/base/settings.h"

namespace {

constexpr size_t kMostAccounts = 5;
// Set once the list holds names alone; before that a piece may be a name, "-" and the Base64 text of its password.
constexpr const char* kNamesOnly = "AccountListNames";

std::string secretOf(const std::string& account) { return "account/" + account; }

Ref<UserAccountInfo> accountOf(const std::string& name, const std::string& password) {
  auto account = make<UserAccountInfo>();
  account->setName(name);
  account->setPassword(password);
  return account;
}

constexpr std::string_view kAlphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

}  // namespace

const ConfigInfo::Accounts& ConfigInfo::getAllAccountInfo() {
  if (!accountList_.empty()) return accountList_;
  const std::string saved = settings::getText("AccountList");
  if (saved.empty()) {
    if (settings::getText("state", "true") != "true") return accountList_;
    settings::setText("state", "false");
    settings::flush();
    if (!getAccount().empty() && !getPassword().empty())
      accountList_.push_back(accountOf(getAccount(), decodeData(getPassword())));
    return accountList_;
  }
  const bool namesOnly = settings::getBool(kNamesOnly);
  for (const std::string& piece : Util::split(saved, "|")) {
    const auto parts = namesOnly ? std::vector{piece} : Util::split(piece, "-");
    if (parts.size() == 1)
      accountList_.push_back(accountOf(parts[0], secrets::get(secretOf(parts[0]))));
    else
      accountList_.push_back(parts.size() == 2 ? accountOf(parts[0], decodeData(parts[1])) : accountOf("", ""));
  }
  if (!namesOnly) saveAccountInfo();
  return accountList_;
}

void ConfigInfo::drop(size_t account) {
  const auto place = accountList_.begin() + static_cast<std::ptrdiff_t>(account);
  secrets::remove(secretOf((*place)->getName()));
  accountList_.erase(place);
}

void ConfigInfo::addAccountInfo(const Ref<UserAccountInfo>& account) {
  const Ref<UserAccountInfo> added = account;
  for (size_t i = accountList_.size(); i-- > 0;)
    if (accountList_[i]->getName() == added->getName()) drop(i);
  if (accountList_.size() >= kMostAccounts) drop(accountList_.size() - 1);
  accountList_.insert(accountList_.begin(), added);
  saveAccountInfo();
}

void ConfigInfo::deleteAccountInfo(const UserAccountInfo& account) {
  for (size_t i = 0; i < accountList_.size(); ++i)
    if (accountList_[i]->getName() == account.getName()) {
      drop(i);
      break;
    }
  saveAccountInfo();
}

void ConfigInfo::saveAccountInfo() const {
  std::string names;
  for (const auto& account : accountList_) {
    names += account->getName() + "|";
    if (!account->getPassword().empty()) secrets::set(secretOf(account->getName()), account->getPassword());
  }
  settings::setText("AccountList", names);
  settings::setBool(kNamesOnly, true);
  settings::flush();
}

Ref<UserAccountInfo> ConfigInfo::getLatestAccountInfo() const {
  return accountList_.empty() ? make<UserAccountInfo>() : accountList_.front();
}

void ConfigInfo::saveAccountToFile(const std::string& name) {
  settings::setText("account", name);
  settings::flush();
  accountName_ = name;
}

void ConfigInfo::savePasswordToFile(const std::string& password) {
  secrets::set("password", password);
  settings::remove("password");
  settings::flush();
  accountPassword_ = password;
}

std::string ConfigInfo::getAccount() const {
  return accountName_.empty() ? settings::getText("account") : accountName_;
}

std::string ConfigInfo::getPassword() const {
  if (!accountPassword_.empty()) return accountPassword_;
  const std::string kept = secrets::get("password");
  return kept.empty() ? settings::getText("password") : kept;  // the latter of an earlier version
}

std::string ConfigInfo::encodeData(std::string_view bytes) {
  std::string text;
  for (size_t i = 0; i < bytes.size(); i += 3) {
    unsigned group = 0;
    for (size_t j = 0; j < 3; ++j)
      group = group << 8 | (i + j < bytes.size() ? static_cast<unsigned char>(bytes[i + j]) : 0u);
    for (size_t j = 0; j < 4; ++j) text += i + j <= bytes.size() ? kAlphabet[group >> (18 - 6 * j) & 63] : '=';
  }
  return text;
}

std::string ConfigInfo::decodeData(std::string_view base64) {
  std::string bytes;
  unsigned group = 0;
  int bits = 0;
  for (char c : base64) {
    const size_t value = kAlphabet.find(c);
    if (value == std::string_view::npos) break;
    group = group << 6 | static_cast<unsigned>(value);
    bits += 6;
    if (bits >= 8) {
      bits -= 8;
      bytes += static_cast<char>(group >> bits & 255);
    }
  }
  return bytes;
}
