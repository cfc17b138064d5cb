/*
 * Queues functions under a lock, and runs them in the order in which they came.
 */
#include "engine/base/mainthread.h"

#include <mutex>
#include <vector>

namespace {

std::mutex guard;
std::vector<std::function<void()>> waiting;

}  // namespace

void runOnMain(std::function<void()> function) {
  std::lock_guard lock(guard);
  waiting.push_back(std::move(function));
}

void runWaitingOnMain() {
  // The functions run without the lock, so they may call runOnMain() themselves. What they add
  // waits for the next call.
  std::vector<std::function<void()>> now;
  {
    std::lock_guard lock(guard);
    now.swap(waiting);
  }
  for (auto& function : now) function();
}
