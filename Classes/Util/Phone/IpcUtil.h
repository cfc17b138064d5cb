#pragma once
#include <mutex>
#include <string>
#include <vector>

#include "engine/base/object.h"

// An event of the app around the game. It becomes the object of the notification "name" and lives only that long.
struct IpcMsg : Object {
  std::string name, param1, param2, param3, param4, param5, param6;
};

// The only way from the app's threads into the game: anybody pushes, the game clock posts in each frame.
class IpcUtil {
 public:
  static IpcUtil* getInstance();

  // Any thread.
  void pushMessageToQueue(const IpcMsg& message);
  static void tell(std::string name, std::string param1 = "", std::string param2 = "", std::string param3 = "");
  void clearAllMessages();  // any thread
  void pushAllMessages();   // as notifications, in their order

 private:
  std::mutex guard_;
  std::vector<IpcMsg> messages_;
};
