#pragma once
#include "engine/base/object.h"

#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wcast-function-type"

// A call back: a target and one of its member functions. It can be compared, keeps nobody alive, and does nothing
// once its target is gone. The method may take fewer arguments than are passed: the rest is left out. Where an object
// is passed, it may ask for the number in it: an int.
template <class... A>
class Call {
  using Method = void (Object::*)();
  using Run = void (*)(Object*, Method, A...);

 public:
  Call() = default;
  Call(std::nullptr_t) {}

  template <class T, std::derived_from<T> U, class... P>
  Call(U* to, void (T::*method)(P...)) : to_(to), method_(reinterpret_cast<Method>(method)), run_(&run<T, P...>) {}

  // The target is held during the call, since it may let go of itself in it.
  void operator()(A... a) const {
    Object* to = to_.get();
    if (!to) return;
    Ref<Object> held(to->kept() ? to : nullptr);
    Method method = method_;
    Run run = run_;
    run(to, method, a...);
  }

  explicit operator bool() const { return bool(to_); }
  Object* target() const { return to_.get(); }
  bool operator==(const Call& other) const { return to_ == other.to_ && method_ == other.method_; }

 private:
  template <class T, class... P>
  static void run(Object* to, Method method, A... a) {
    auto real = reinterpret_cast<void (T::*)(P...)>(method);
    T* target = static_cast<T*>(to);
    if constexpr (sizeof...(P) == 0)
      (target->*real)();
    else if constexpr (std::is_invocable_v<decltype(real), T*, A...>)
      (target->*real)(a...);
    else
      firstOf(target, real, a...);
  }
  template <class T, class P, class First, class... Rest>
  static void firstOf(T* target, void (T::*method)(P), First first, Rest...) {
    if constexpr (std::is_same_v<P, int> && std::is_convertible_v<First, const Object*>)
      (target->*method)(numberIn(first));
    else
      (target->*method)(first);
  }

  Weak<Object> to_;
  Method method_ = nullptr;
  Run run_ = nullptr;
};

#pragma GCC diagnostic pop
