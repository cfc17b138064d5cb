#pragma once
#include "engine/base/object.h"

namespace singles {
using Purge = void (*)(Object&);
void keep(Ref<Object> object, void (*forget)(), Purge purge);
void purge();  // the user has left: what was kept for him is given up
void drop();   // all of them, the last made first; the program's end, and the end of each test
}  // namespace singles

template <class T>
struct Single {
  static inline T* object = nullptr;
};

// The one object of a class: made when it is first asked for, gone when the program ends. If it keeps anything for the
// user who is logged in, the class has a purgeSelf(), which leaves the object as a new one would be.
//   UserData* UserData::getInstance() { return single<UserData>(); }
template <class T>
T* single() {
  T*& object = Single<T>::object;
  if (!object) {
    Ref<T> made(new T);
    object = made.get();
    if constexpr (requires { made->init(); }) made->init();
    singles::Purge purge = nullptr;
    if constexpr (requires { made->purgeSelf(); }) purge = [](Object& one) { static_cast<T&>(one).purgeSelf(); };
    singles::keep(
        std::move(made), [] { Single<T>::object = nullptr; }, purge);
  }
  return object;
}

// A fresh object in the place of the class's one while this lasts: the same code then works on another state.
template <class T>
class StandIn {
 public:
  StandIn() : made_(new T), before_(std::exchange(Single<T>::object, made_.get())) {
    if constexpr (requires { made_->init(); }) made_->init();
  }
  ~StandIn() { Single<T>::object = before_; }
  StandIn(const StandIn&) = delete;
  T* operator->() const { return made_.get(); }

 private:
  const Ref<T> made_;
  T* const before_;
};
