#pragma once
#include <string>

#include "engine/base/object.h"

// Functions of the phone that screens use.
class SystemUtil : public Object {
 public:
  static SystemUtil* getInstance();

  int getNetWorkStatus() const;  // 1: paid mobile data
  int getBattery() const;        // percent
  std::string getDeviceId() const;
  int getDeviceNotchHeight() const { return 0; }
  void copyText(const std::string& text);
  void openURL(const std::string& url);  // in the phone's browser
  // Opens a web page: 0 user agreement, 1 privacy, 2 children's privacy, 3 partners, 4 personal data, 99 filing site.
  void openCDNURL(int page);
  // Returns whether an address belongs to a web page. It may come from the server, and other kinds of addresses can
  // start any program on the phone.
  static bool isWebPage(const std::string& url);
};
