#pragma once
#include <string>

#include "engine/base/object.h"

// The store that this build is for.
class ChannelManager : public Object {
 public:
  static ChannelManager* getInstance();
  int getChannelId() const { return 4; }
};

// Tells the store's own service who plays. Only the channel of this build has one.
class SdkUtil : public Object {
 public:
  static SdkUtil* getInstance();
  void jniUcSubmitExtendData();
  void submitSdkExtendDataLvUp() { jniUcSubmitExtendData(); }  // after a team level-up
  // Those of the other channels:
  void jniKekeSumbitExtendData() {}
  void jniVivoSumbitExtendData() {}
  void jniHwSubitExtendData() {}
  void jniQihooSubmitExtendData(int) {}
  void jniTecentSubmitExtendData() {}
  void jniMiSubmitExtendData() {}
};

// Counts players and payments for an advertising service: none is connected.
struct TalkingDataUtil {
  static TalkingDataUtil* getInstance() {
    static TalkingDataUtil instance;
    return &instance;
  }
  void adTalkingRegister(const std::string&) {}
  void adTalkingCreateRole(const std::string&) {}
  void adTalkingLogin(const std::string&) {}
  void adTalkingPay(const std::string&, const std::string&, int) {}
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
