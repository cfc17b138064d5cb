#pragma once
#include <string>
#include <string_view>

#include "engine/base/call.h"

// Named events, by which screens learn of changes. post() calls all observers immediately, in the order in which they
// were added. Observers may add and remove others meanwhile, and post again. Nodes use Node::observe(), which ends when
// the node leaves the stage.
namespace notifications {

using Observer = Call<Object*>;

void add(std::string_view name, Observer observer);  // has no effect if this observer is already there under this name
void remove(std::string_view name, const Observer& observer);
void removeAll(const Object* target);
void removeAll(std::string_view name, const Object* target);
void post(std::string_view name, Object* object = nullptr);

template <class T>
void post(std::string_view name, const Ref<T>& object) {
  post(name, object.get());
}
// Posts a number. An observer can take it as an int: void goTo(int tab).
inline void post(std::string_view name, int number) { post(name, make<Box<int>>(number)); }

// For tests: the function is called for each post, before the observers.
void setSpy(void (*spy)(std::string_view name, Object* object));

}  // namespace notifications
