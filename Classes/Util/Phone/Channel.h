#pragma once
#include <string>

#include "engine/base/object.h"

// The store that this build is for.
class ChannelManager : public Object {
 public:
  static ChannelManager* getInstance();
  int getChannelId() const { return 4; }
};

// Reports the player to the store channel's own service. Only the channel of this build has one.
class SdkUtil : public Object {
 public:
  static SdkUtil* getInstance();
  void jniUcSubmitExtendData();
  void submitSdkExtendDataLvUp() { jniUcSubmitExtendData(); }  // after a team level-up
  // For other channels, which are not connected:
  void jniKekeSumbitExtendData() {}
  void jniVivoSumbitExtendData() {}
  void jniHwSubitExtendData() {}
  void jniQihooSubmitExtendData(int) {}
  void jniTecentSubmitExtendData() {}
  void jniMiSubmitExtendData() {}
};

// Would count players and payments for an advertising service, but none is connected.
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

// Fixed values about the device. The id that the game uses comes from SystemUtil.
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
