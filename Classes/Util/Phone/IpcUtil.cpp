/*
 * Collects events under a mutex and posts them later, on the thread that calls pushAllMessages().
 */
#include "Util/Phone/IpcUtil.h"

#include "engine/base/notifications.h"

IpcUtil* IpcUtil::getInstance() {
  static IpcUtil* const instance = new IpcUtil;  // never deleted, since the app's threads may outlive the game
  return instance;
}

void IpcUtil::pushMessageToQueue(const IpcMsg& message) {
  std::lock_guard lock(guard_);
  messages_.push_back(message);
}

void IpcUtil::tell(std::string name, std::string param1, std::string param2, std::string param3) {
  IpcMsg message;
  message.name = std::move(name);
  message.param1 = std::move(param1);
  message.param2 = std::move(param2);
  message.param3 = std::move(param3);
  getInstance()->pushMessageToQueue(message);
}

void IpcUtil::clearAllMessages() {
  std::lock_guard lock(guard_);
  messages_.clear();
}

void IpcUtil::pushAllMessages() {
  std::vector<IpcMsg> now;
  {
    std::lock_guard lock(guard_);
    // Emptying the queue by a swap lets the posts run without the lock. A receiver may therefore
    // call tell(), which would otherwise lock the same std::mutex twice; its event waits for the
    // next round.
    now.swap(messages_);
  }
  for (IpcMsg& message : now) notifications::post(message.name, &message);
}
