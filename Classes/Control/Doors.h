#pragma once
#include <functional>
#include <string>

#include "engine/scene/layer.h"

// Opens screens by name: from tables of jumps, from hubs, and where one feature must not know another. A feature says
// in one of its source files what its name opens, with a number or with a record:
//   const Door bag{"PackageLayer", [](int tab) { return make<PackageLayer>(tab); }};
//   const Door duel{"DuelPop", [](const Duel& duel) { return make<DuelPop>(duel); }};
//   openScreen("PackageLayer", 2);
//   openScreen("DuelPop", Duel{.rival = uid, .free = true});
// A record is a plain struct or an Object; a maker that takes several kinds asks for "Object*". A name has at most one
// maker for a number and one for a record: a second stops the program at its start. Asking for none is a warning.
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

// Makes the screen and lays it over the present one; a pop lies over the running scene, and a hub's page comes in its
// hub (Control/Hubs.h).
bool openScreen(const std::string& name, int argument = 0, bool flagged = false);
bool openScreen(const std::string& name, const Ref<Object>& shown, bool flagged = false);

template <class T>
concept PlainRecord = std::is_class_v<T> && !std::derived_from<T, Object> && !std::convertible_to<T, Ref<Object>>;

template <PlainRecord T>
Ref<Layer> makeScreen(const std::string& name, T record) {
  return makeScreen(name, Ref<Object>(new Box<T>(std::move(record))));
}
template <PlainRecord T>
bool openScreen(const std::string& name, T record, bool flagged = false) {
  return openScreen(name, Ref<Object>(new Box<T>(std::move(record))), flagged);
}
