#pragma once
#include <string>
#include <string_view>

// Small values that are kept from one run to the next, in one file of the writable directory.
namespace settings {

constexpr const char* kFile = "settings.json";

int getInt(std::string_view key, int otherwise = 0);
bool getBool(std::string_view key, bool otherwise = false);
std::string getText(std::string_view key, const std::string& otherwise = "");

void setInt(std::string_view key, int value);
void setBool(std::string_view key, bool value);
void setText(std::string_view key, const std::string& value);
void remove(std::string_view key);

void flush();       // writes all changes; also called when the program goes to the background and when it ends
void flushAside();  // does not wait for the disk
void reload();      // drops the values in memory, so that the file is read again

}  // namespace settings

// Session tokens and passwords. The system's secret service stores them (setStore); without one they are lost when the
// program ends.
namespace secrets {

std::string get(std::string_view key);
bool set(std::string_view key, const std::string& value);  // false: the value will be lost when the program ends
void remove(std::string_view key);
// Earlier versions stored secrets in the settings. Returns the secret or, if there is none, the setting with this key.
// Removes the setting once the secret is stored safely.
std::string adopt(std::string_view key);

class Store {
 public:
  virtual ~Store() = default;
  virtual std::string get(const std::string& key) = 0;
  virtual bool set(const std::string& key, const std::string& value) = 0;
  virtual void remove(const std::string& key) = 0;
};
void setStore(Store* store);  // null: secrets are kept in memory only

}  // namespace secrets
