/*
 * Keeps a list of observers for each name and calls them when that name is posted. The functions
 * that change a list also drop empty observers on the way, except the removal of a single
 * observer. Lists stay in the map even when they become empty.
 */
#include "engine/base/notifications.h"

#include <algorithm>
#include <unordered_map>
#include <vector>

#include "engine/base/dictionary.h"

namespace notifications {
namespace {

std::unordered_map<std::string, std::vector<Observer>, TextHash, std::equal_to<>> lists;
void (*spy)(std::string_view, Object*) = nullptr;

}  // namespace

void add(std::string_view name, Observer observer) {
  auto& list = lists[std::string(name)];
  std::erase_if(list, [](const Observer& o) { return !o; });
  if (std::find(list.begin(), list.end(), observer) == list.end()) list.push_back(std::move(observer));
}

void remove(std::string_view name, const Observer& observer) {
  if (auto found = lists.find(name); found != lists.end()) std::erase(found->second, observer);
}

void removeAll(const Object* target) {
  for (auto& [name, list] : lists) std::erase_if(list, [&](const Observer& o) { return !o || o.target() == target; });
}

void removeAll(std::string_view name, const Object* target) {
  if (auto found = lists.find(name); found != lists.end())
    std::erase_if(found->second, [&](const Observer& o) { return !o || o.target() == target; });
}

void post(std::string_view name, Object* object) {
  if (spy) spy(name, object);
  auto found = lists.find(name);
  if (found == lists.end()) return;
  // Keeps the object alive if an observer drops the last other Ref. An object without any Ref is
  // left alone, since releasing the first one would delete it.
  Ref<Object> held(object && object->kept() ? object : nullptr);
  const std::string own(name);  // a copy, since the caller's text may be destroyed during a call
  // The loop needs a copy, because observers may change the list. Those added meanwhile are not
  // called until the next post.
  const std::vector<Observer> now = found->second;
  for (const Observer& observer : now) {
    auto& list = lists[own];
    // An observer that an earlier one has just removed is skipped.
    if (std::find(list.begin(), list.end(), observer) != list.end()) observer(object);
  }
}

void setSpy(void (*next)(std::string_view, Object*)) { spy = next; }

}  // namespace notifications
