#pragma once
#include <string>

#include "engine/base/object.h"

// The store that this build is for.
class ChannelManager : public Object {
 public:
  static ChannelManager* getInstance();
  int getChannelId() const { return 4; }
};

// Fixed answers about the device; the id in use comes from SystemUtil.
struct IDevice {
  static void GetOS(std::string&) {}
  static void GetMAC(std::string& text) { text = "00:0C:29:01:98:27"; }
  static void GetAndroidID(std::string& text) { text.clear(); }
  static void GetIMSI(std::string& text) { text.clear(); }
  static void GetIMEI(std::string& text) { text.clear(); }
  static void GetDeviceID(std::string& text) { text.clear(); }
  static void GetDeviceName(std::string& text) { text.clear(); }
  static void GetSerialno(std::string& text) { text.clear(); }
  static void GetIosID(std::string& text) { text = "newiiiiii"; }
};
