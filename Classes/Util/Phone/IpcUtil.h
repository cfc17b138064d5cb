#pragma once
#include <mutex>
#include <string>
#include <vector>

#include "engine/base/object.h"

// An event of the app around the game. It is posted as the notification "name", with itself as the object, and
// destroyed afterwards.
struct IpcMsg : Object {
  std::string name, param1, param2, param3, param4, param5, param6;
};

// Passes events from the app's threads into the game. Any thread can add one; the game clock posts them in each frame.
class IpcUtil {
 public:
  static IpcUtil* getInstance();

  // These two can be called by any thread.
  void pushMessageToQueue(const IpcMsg& message);
  static void tell(std::string name, std::string param1 = "", std::string param2 = "", std::string param3 = "");
  void clearAllMessages();  // can be called by any thread
  void pushAllMessages();   // posts them as notifications, in their order

 private:
  std::mutex guard_;
  std::vector<IpcMsg> messages_;
};
