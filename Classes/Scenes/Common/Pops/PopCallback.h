#pragma once
#include "engine/base/call.h"

// What a button of a pop does: it calls a method of the screen that has opened the pop. An argument is copied when the
// pop opens. If the screen is gone, nothing happens. A plain function works as well.
//   {this, &PeakLayer::buyChallenge}    {this, &PeakLayer::join, side}    +[] { openScreen("VipLayer", 1); }
class PopCallback {
 public:
  PopCallback() = default;
  PopCallback(const Call<>& call) : call_(call) {}
  template <class A>
  PopCallback(const Call<A>& call, std::decay_t<A> about) : PopCallback(make<About<A>>(call, std::move(about))) {}

  template <class T, std::derived_from<T> U>
  PopCallback(U* asker, void (T::*method)()) : call_(asker, method) {}
  // Pass an object as a Ref, not as a pointer.
  template <class T, std::derived_from<T> U, class P>
  requires(!std::is_pointer_v<P>)
      PopCallback(U* asker, void (T::*method)(P), std::type_identity_t<std::decay_t<P>> about)
      : PopCallback(Call<const std::decay_t<P>&>(asker, method), std::move(about)) {}

  PopCallback(void (*function)()) : PopCallback(make<Plain>(function)) {}

  void operator()() const { call_(); }

 private:
  template <class A>
  struct About : Object {
    About(const Call<A>& to, std::decay_t<A> what) : call(to), about(std::move(what)) {}
    void run() { call(about); }
    Call<A> call;
    std::decay_t<A> about;
  };
  struct Plain : Object {
    explicit Plain(void (*what)()) : function(what) {}
    void run() { function(); }
    void (*function)();
  };
  template <class Step>
  explicit PopCallback(const Ref<Step>& step) : step_(step), call_(step.get(), &Step::run) {}

  Ref<Object> step_;  // keeps the object alive that call_ calls; null if that is the screen
  Call<> call_;
};
