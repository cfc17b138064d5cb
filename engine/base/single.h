#pragma once
#include "engine/base/object.h"

namespace singles {
using Purge = void (*)(Object&);
void keep(Ref<Object> object, void (*forget)(), Purge purge);
void purge();  // called when the user logs out: each object drops the user's data
void drop();   // destroys all objects, the newest first; called at the end of the program and of each test
}  // namespace singles

template <class T>
struct Single {
  static inline T* object = nullptr;
};

// Returns the only object of a class. It is created at the first call and destroyed when the program ends. If the class
// stores anything that belongs to the logged-in user, it has a purgeSelf(), which resets the object.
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

// While an instance exists, single<T>() returns another, new object, so that the same code works on other data.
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
