#pragma once
#include <string>

#include "engine/base/object.h"

// What the phone does for screens.
class SystemUtil : public Object {
 public:
  static SystemUtil* getInstance();

  int getNetWorkStatus() const;  // 1: mobile data that costs
  int getBattery() const;        // percent
  std::string getDeviceId() const;
  int getDeviceNotchHeight() const { return 0; }
  void copyText(const std::string& text);
  void openURL(const std::string& url);  // in the phone's browser
  // 0 user agreement, 1 privacy, 2 children's privacy, 3 partners, 4 personal data, 99 filing site; others open
  // nothing.
  void openCDNURL(int page);
  // An address may come from an answer, and a phone opens other kinds with whatever program has asked for them.
  static bool isWebPage(const std::string& url);
};
