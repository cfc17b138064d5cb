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
};
