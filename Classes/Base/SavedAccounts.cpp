/*
 * Keeps the list of saved accounts, the login used last, and the Base64 conversion for its
 * password. The setting "AccountList" contains the names, while each password is in the protected
 * storage under a key made from its name. getAllAccountInfo() converts lists of earlier versions
 * while loading; the methods that change the list work on accountList_ and then write it with
 * saveAccountInfo().
 */
#include <array>

#include "Base/ConfigInfo.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"

namespace {

constexpr size_t kMostAccounts = 5;
// Set if the saved list contains only names. Earlier versions saved the password with the name, as "name-Base64".
constexpr const char* kNamesOnly = "AccountListNames";

std::string secretOf(const std::string& account) { return "account/" + account; }
// Returns the setting that keeps the Base64 password of an earlier version's list until the protected storage accepts
// it.
std::string oldCopyOf(const std::string& account) { return "AccountOld/" + account; }

// A password in the protected storage wins over the old copy. The old copy is removed only after
// the storage has accepted the password, so a failed attempt is repeated at the next load.
std::string passwordOf(const std::string& account) {
  std::string password = secrets::get(secretOf(account));
  const std::string old = settings::getText(oldCopyOf(account));
  if (old.empty()) return password;
  if (password.empty()) password = ConfigInfo::decodeData(old);
  if (secrets::set(secretOf(account), password)) settings::remove(oldCopyOf(account));
  return password;
}

Ref<UserAccountInfo> accountOf(const std::string& name, const std::string& password) {
  auto account = make<UserAccountInfo>();
  account->setName(name);
  account->setPassword(password);
  return account;
}

// The position of a character is its six-bit value: "A" is 0, "a" is 26, "0" is 52. Both
// conversions depend on this order.
constexpr std::string_view kAlphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

}  // namespace

const ConfigInfo::Accounts& ConfigInfo::getAllAccountInfo() {
  if (!accountList_.empty()) return accountList_;
  const std::string saved = settings::getText("AccountList");
  if (saved.empty()) {
    // "state" lets the last login be taken over into an empty list only once. Otherwise an account
    // could come back after the user had deleted it.
    if (settings::getText("state", "true") != "true") return accountList_;
    settings::setText("state", "false");
    settings::flush();
    if (!getAccount().empty() && !getPassword().empty())
      accountList_.push_back(accountOf(getAccount(), decodeData(getPassword())));
    return accountList_;
  }
  const bool namesOnly = settings::getBool(kNamesOnly);
  for (const std::string& piece : splitText(saved, "|")) {
    // A list of names is not split at "-", so there a name may contain one. An older piece such as
    // "guest7-cHc=" gives the name and its Base64 password.
    const auto parts = namesOnly ? std::vector{piece} : splitText(piece, "-");
    // The copy must be stored before passwordOf() runs below, which reads it, decodes it and moves
    // it to the protected storage.
    if (parts.size() == 2) settings::setText(oldCopyOf(parts[0]), parts[1]);
    const bool isWhole = parts.size() == 1 || parts.size() == 2;
    accountList_.push_back(isWhole ? accountOf(parts[0], passwordOf(parts[0])) : accountOf("", ""));
  }
  // Rewrites an older list with names only. By now each password that was found is in the
  // protected storage or in its old copy, so the list can lose it.
  if (!namesOnly) saveAccountInfo();
  settings::flush();
  return accountList_;
}

// The stored password goes as well. Its key is made from the name, so the entry is erased last.
// The saved list is unchanged until the caller calls saveAccountInfo().
void ConfigInfo::drop(size_t account) {
  const auto place = accountList_.begin() + static_cast<std::ptrdiff_t>(account);
  secrets::remove(secretOf((*place)->getName()));
  settings::remove(oldCopyOf((*place)->getName()));
  accountList_.erase(place);
}

void ConfigInfo::addAccountInfo(const Ref<UserAccountInfo>& account) {
  // A copy of the reference, since "account" may be an entry of accountList_ that drop() erases.
  const Ref<UserAccountInfo> added = account;
  // Going backwards keeps the remaining indexes right after an erasure.
  for (size_t i = accountList_.size(); i-- > 0;)
    if (accountList_[i]->getName() == added->getName()) drop(i);
  if (accountList_.size() >= kMostAccounts) drop(accountList_.size() - 1);
  accountList_.insert(accountList_.begin(), added);
  // This also stores the password again, which drop() has removed if the name was already in the
  // list.
  saveAccountInfo();
}

void ConfigInfo::deleteAccountInfo(const UserAccountInfo& account) {
  for (size_t i = 0; i < accountList_.size(); ++i)
    if (accountList_[i]->getName() == account.getName()) {
      drop(i);
      // After drop(), "account" may refer to a record that no longer exists, so the loop must not
      // compare with it again.
      break;
    }
  saveAccountInfo();
}

void ConfigInfo::saveAccountInfo() const {
  std::string names;
  for (const auto& account : accountList_) {
    names += account->getName() + "|";
    // An empty password is not written, so one that is already stored under this name is kept.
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
}

void ConfigInfo::savePasswordToFile(const std::string& password) {
  secrets::set("password", password);
  settings::remove("password");
  settings::flush();
}

std::string ConfigInfo::getAccount() const { return settings::getText("account"); }

std::string ConfigInfo::getPassword() const {
  const std::string kept = secrets::get("password");
  return kept.empty() ? settings::getText("password") : kept;  // earlier versions kept it in the settings
}

std::string ConfigInfo::encodeData(std::string_view bytes) {
  std::string text;
  for (size_t i = 0; i < bytes.size(); i += 3) {
    unsigned group = 0;
    for (size_t j = 0; j < 3; ++j)
      group = group << 8 | (i + j < bytes.size() ? static_cast<unsigned char>(bytes[i + j]) : 0u);
    // A character is real only if it holds bits of an existing byte. The two bytes "pw" give "cHc"
    // for j up to 2, and j = 3 gives "=".
    for (size_t j = 0; j < 4; ++j) text += i + j <= bytes.size() ? kAlphabet[group >> (18 - 6 * j) & 63] : '=';
  }
  return text;
}

// "bits" counts the bits of "group" not yet written. For "cHc=", two characters make 12 bits,
// which give "p" and leave 4; the third makes 10, which give "w" and leave 2. Then "=" ends the
// loop, and the leftover bits are dropped.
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
