#pragma once
#include "engine/base/object.h"

#pragma GCC diagnostic push
#pragma GCC diagnostic ignored "-Wcast-function-type"

// A callback: a target object and one of its member functions, as in Call<int>(this, &Shop::buy). It can be compared.
// It does not keep the target alive, and does nothing once the target is destroyed. The function may take fewer
// arguments than the call passes; the rest is left out. If the call passes a Box<int> object, the function may take its
// int.
template <class... A>
class Call {
  using Method = void (Object::*)();
  using Run = void (*)(Object*, Method, A...);

 public:
  Call() = default;
  Call(std::nullptr_t) {}

  template <class T, std::derived_from<T> U, class... P>
  Call(U* to, void (T::*method)(P...)) : to_(to), method_(reinterpret_cast<Method>(method)), run_(&run<T, P...>) {}

  // Keeps the target alive during the call, since the function may drop the last reference to it.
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
