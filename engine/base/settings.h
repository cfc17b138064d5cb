#pragma once
#include <string>
#include <string_view>

// Small values that outlive the program, in one file of the writable directory.
namespace settings {

constexpr const char* kFile = "settings.json";

int getInt(std::string_view key, int otherwise = 0);
bool getBool(std::string_view key, bool otherwise = false);
std::string getText(std::string_view key, const std::string& otherwise = "");

void setInt(std::string_view key, int value);
void setBool(std::string_view key, bool value);
void setText(std::string_view key, const std::string& value);
void remove(std::string_view key);

void flush();       // writes what has changed; also called when the program leaves the foreground and ends
void flushAside();  // the same, without waiting for the disk
void reload();      // drops what is in memory and reads the file anew

}  // namespace settings

// Session tokens and passwords. They go to the system's secret service; without one they live for this run only.
namespace secrets {

std::string get(std::string_view key);
bool set(std::string_view key, const std::string& value);  // false: it will be gone after this run
void remove(std::string_view key);
// Earlier versions kept secrets among the settings. This gives the secret, else the setting of the same key, and
// removes the setting once the protected storage has it.
std::string adopt(std::string_view key);

class Store {
 public:
  virtual ~Store() = default;
  virtual std::string get(const std::string& key) = 0;
  virtual bool set(const std::string& key, const std::string& value) = 0;
  virtual void remove(const std::string& key) = 0;
};
void setStore(Store* store);  // none: memory only

}  // namespace secrets
