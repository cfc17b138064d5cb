#pragma once
#include <string>
#include <string_view>

#include "engine/base/call.h"

// Named events between screens. A post runs all observers at once, in the order in which they registered; they may
// come, go and post again meanwhile. Nodes use Node::observe, which ends with the stage.
namespace notifications {

using Observer = Call<Object*>;

void add(std::string_view name, Observer observer);  // the same observer twice under one name: kept once
void remove(std::string_view name, const Observer& observer);
void removeAll(const Object* target);
void removeAll(std::string_view name, const Object* target);
void post(std::string_view name, Object* object = nullptr);

template <class T>
void post(std::string_view name, const Ref<T>& object) {
  post(name, object.get());
}
// An observer can take the number as it is: void goTo(int tab).
inline void post(std::string_view name, int number) { post(name, make<Box<int>>(number)); }

// Tests read what was posted: called before the observers of each post.
void setSpy(void (*spy)(std::string_view name, Object* object));

}  // namespace notifications
