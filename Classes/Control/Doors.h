#pragma once
#include <functional>
#include <string>

#include "engine/scene/layer.h"

// Registers a screen under a name, so that tables of jumps, hubs and other features can open it without its header. The
// screen takes a number or a record:
//   const Door bag{"PackageLayer", [](int tab) { return make<PackageLayer>(tab); }};
//   const Door duel{"DuelPop", [](const Duel& duel) { return make<DuelPop>(duel); }};
//   openScreen("PackageLayer", 2);
//   openScreen("DuelPop", Duel{.rival = uid, .free = true});
// A record is a plain struct or an Object; a function that accepts several types takes an "Object*". A name can have
// one function for a number and one for a record. A second of the same kind stops the program at its start. Opening an
// unknown name logs a warning.
class Door {
  template <class F>
  struct TakesRecord : std::false_type {};
  template <class S, class T>
  struct TakesRecord<Ref<S> (*)(const T&)> : std::true_type {};

 public:
  using Maker = std::function<Ref<Layer>(int argument)>;
  using ShownMaker = std::function<Ref<Layer>(Object* shown)>;

  Door(const char* name, Maker maker);
  Door(const char* name, ShownMaker maker);
  template <class F>
  requires TakesRecord<decltype(+std::declval<F>())>::value Door(const char* name, F maker)
      : Door(name, typed(name, +maker)) {}

 private:
  template <class S, class T>
  static ShownMaker typed(const char* name, Ref<S> (*maker)(const T&)) {
    return [name, maker](Object* shown) -> Ref<Layer> {
      if constexpr (std::derived_from<T, Object>) {
        if (const T* record = as<T>(shown)) return maker(*record);
      } else {
        if (const Box<T>* box = as<Box<T>>(shown)) return maker(box->value);
      }
      return refuseRecord(name);
    };
  }
  static Ref<Layer> refuseRecord(const char* name);
};

Ref<Layer> makeScreen(const std::string& name, int argument = 0);
Ref<Layer> makeScreen(const std::string& name, const Ref<Object>& shown);

// Creates the screen and opens it over the present one. A pop opens over the running scene. A page of a hub opens
// inside its hub (Control/Hubs.h), unless a record is passed. "isJump": the player comes from another feature. If
// several such jumps are open, closing the screen leads straight to the home tab.
bool openScreen(const std::string& name, int argument = 0, bool isJump = false);
bool openScreen(const std::string& name, const Ref<Object>& shown, bool isJump = false);

template <class T>
concept PlainRecord = std::is_class_v<T> && !std::derived_from<T, Object> && !std::convertible_to<T, Ref<Object>>;

template <PlainRecord T>
Ref<Layer> makeScreen(const std::string& name, T record) {
  return makeScreen(name, Ref<Object>(new Box<T>(std::move(record))));
}
template <PlainRecord T>
bool openScreen(const std::string& name, T record, bool isJump = false) {
  return openScreen(name, Ref<Object>(new Box<T>(std::move(record))), isJump);
}
