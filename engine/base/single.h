#pragma once
#include "engine/base/object.h"

namespace singles {
void keep(Ref<Object> object, void (*forget)());
void drop();  // all of them, the last made first; the program's end, and the end of each test
}  // namespace singles

// The one object of a class: made when it is first asked for, gone when the program ends.
//   UserData* UserData::getInstance() { return single<UserData>(); }
template <class T>
T* single() {
  static T* object = nullptr;
  if (!object) {
    Ref<T> made(new T);
    object = made.get();
    if constexpr (requires { made->init(); }) made->init();
    singles::keep(std::move(made), [] { object = nullptr; });
  }
  return object;
}
