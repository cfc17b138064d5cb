/*
 * Keeps settings in memory as one JSON object, and passwords and tokens in a separate store. The
 * settings file is read at the first access, so the writable directory must be set before; changes
 * reach the disk only through flush() or flushAside(). Secrets are served from memory first and
 * then from the store, and adopt() moves a value from the open settings to the store.
 */
#include "engine/base/settings.h"

#include <json/json.h>

#include <filesystem>
#include <future>
#include <map>
#include <set>

#include "engine/base/disk.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"

namespace settings {
namespace {

Json::Value values{Json::objectValue};
bool loaded = false, changed = false;
bool unread = false;  // the file exists, but could not be read
// The last write, as long as its result was not looked at. get() makes it invalid again.
std::future<bool> writing;

std::string path() { return files::writableDirectory() + kFile; }

// Removes temporary files that are left if the program was ended while it was writing.
void removeUnfinished() {
  std::error_code error;
  for (const auto& entry : std::filesystem::directory_iterator(files::writableDirectory(), error)) {
    const std::string name = entry.path().filename();
    // This is the pattern by which writeToDisk() names its temporary file: the path, a dot, the
    // process id and ".new".
    if (name.starts_with(std::string(kFile) + ".") && name.ends_with(".new")) files::removeTree(entry.path());
  }
}

// Reads the file. Values that were set before win over those in the file.
void read() {
  std::error_code error;
  const auto bytes = files::readPath(path());
  // A missing file is normal and means no settings yet. A file that exists but gives no content
  // must not be overwritten, which write() checks.
  unread = !bytes && std::filesystem::status(path(), error).type() != std::filesystem::file_type::not_found;
  Json::Value kept = parseJson(bytes.value_or("{}"));
  if (!kept.isObject()) return;
  // Matters when write() reads the file again after a failure: values that were set in between are
  // kept.
  for (const std::string& key : values.getMemberNames()) kept[key] = values[key];
  values = std::move(kept);
}

Json::Value& all() {
  if (!loaded) {
    loaded = true;
    removeUnfinished();
    read();
  }
  return values;
}

const Json::Value* find(std::string_view key) { return all().find(key.data(), key.data() + key.size()); }

void set(std::string_view key, Json::Value value) {
  Json::Value& place = all()[std::string(key)];
  // An equal value does not mark the settings as changed, so it causes no write.
  if (place == value) return;
  place = std::move(value);
  changed = true;
}

void warn() { logWarnOnce("settings cannot be written: " + path()); }

void finishWriting() {
  // get() waits for the thread, or does the work here if it was deferred. After a failure
  // "changed" is set again, so that the next write retries.
  if (!writing.valid() || writing.get()) return;
  changed = true;
  warn();
}

void write(std::launch when) {
  finishWriting();  // an unfinished write uses the same file
  if (!changed) return;
  // The file may be readable by now. If not, nothing is written, because that would destroy the
  // settings in it.
  if (unread) read();
  if (unread) return warn();
  changed = false;
  // The path and the text are made here and owned by the task, so a worker thread does not touch
  // the shared values.
  writing = std::async(when, [file = path(), bytes = compactJson(all())] { return files::writeToDisk(file, bytes); });
}

}  // namespace

// The default is for a missing key. A present value of a wrong type gives 0 instead.
int getInt(std::string_view key, int otherwise) {
  const Json::Value* value = find(key);
  return value ? integer(*value) : otherwise;
}
bool getBool(std::string_view key, bool otherwise) {
  const Json::Value* value = find(key);
  return value ? (value->isBool() ? value->asBool() : number(*value) != 0) : otherwise;
}
std::string getText(std::string_view key, const std::string& otherwise) {
  const Json::Value* value = find(key);
  return value ? text(*value) : otherwise;
}

void setInt(std::string_view key, int value) { set(key, value); }
void setBool(std::string_view key, bool value) { set(key, value); }
void setText(std::string_view key, const std::string& value) { set(key, value); }
void remove(std::string_view key) {
  if (!find(key)) return;
  all().removeMember(std::string(key));
  changed = true;
}

// The deferred write runs inside finishWriting(), so it is done when this returns.
void flush() {
  write(std::launch::deferred);
  finishWriting();
}

// If no thread can be started, the next call of write() does the work.
void flushAside() { write(std::launch::async | std::launch::deferred); }

void reload() {
  // Must come before the reset, since a failed write sets "changed" again. Changes that were not
  // flushed are dropped.
  finishWriting();
  loaded = changed = false;
  values = Json::objectValue;
}

}  // namespace settings

namespace secrets {
namespace {

Store* store = nullptr;
std::map<std::string, std::string, std::less<>> memory;
std::set<std::string, std::less<>> unkept;  // keys of values that are only in memory

}  // namespace

std::string get(std::string_view key) {
  if (auto found = memory.find(key); found != memory.end()) return found->second;
  std::string value = store ? store->get(std::string(key)) : "";
  // An empty result is not remembered, so the store is asked again next time.
  if (!value.empty()) memory[std::string(key)] = value;
  return value;
}

bool set(std::string_view key, const std::string& value) {
  // A known value is not stored again, unless the store refused it before; then it is tried once
  // more.
  if (get(key) == value && !unkept.contains(key)) return true;
  const std::string name(key);
  // Stored in memory first, so that the value can be used even if the store refuses it.
  memory[name] = value;
  if (store && store->set(name, value)) {
    unkept.erase(name);
    return true;
  }
  // insert() reports true only for a key that was not yet in the set, so repeated failures with
  // one key are logged once.
  if (unkept.insert(name).second)
    logInfo(
        "the protected storage for passwords and tokens cannot be written: they are forgotten when the program ends");
  return false;
}

void remove(std::string_view key) {
  memory.erase(std::string(key));
  unkept.erase(std::string(key));
  if (store) store->remove(std::string(key));
}

std::string adopt(std::string_view key) {
  std::string value = get(key);
  const std::string open = settings::getText(key);
  if (open.empty()) return value;
  // A value that is already among the secrets wins over the open one.
  if (value.empty()) value = open;
  // The open copy is deleted only after the store has accepted the value; otherwise it would be
  // lost when the program ends. The flush removes it from the file at once.
  if (set(key, value)) {
    settings::remove(key);
    settings::flush();
  }
  return value;
}

// The store is not owned and must outlive its use here. What is in memory came from or was meant
// for the previous store, so it is forgotten.
void setStore(Store* next) {
  store = next;
  unkept.clear();
  memory.clear();
}

}  // namespace secrets
