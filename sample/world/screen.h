#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/scene/layer.h"
#include "sample/world/account.h"

// A screen that can be opened directly, with the sample content. The tests open all of them, and the tour compares them
// with those that it has reached.
//   const Screen hub{"kit hub", +[] { return make<ClothLayer>(); }};
//   const Screen locked{"kit locked", &lockedKit, sample::Account::Manager};  // Ref<ClothInfoLayer> lockedKit()
// The function returns the screen with its content, or a whole scene. The veteran is logged in, for whom all features
// are open, unless the screen names another account.
class Screen {
 public:
  template <class T>
  Screen(const char* name, Ref<T> (*make)(), sample::Account account = sample::Account::Veteran,
         const char* file = __builtin_FILE())
      : name_(name), account_(account), make_([make] { return make(); }) {
    enrol(file);
  }

  const std::string& name() const { return name_; }
  const std::string& feature() const { return feature_; }  // name of the folder in which the screen is registered
  const std::string& area() const { return area_; }        // name of the folder that contains that one
  sample::Account account() const { return account_; }
  Ref<Node> alone() const { return make_(); }
  Ref<Scene> open() const;  // returns a new scene with the screen

  static const std::vector<const Screen*>& all();  // sorted by name

 private:
  void enrol(const char* file);
  std::string name_, feature_, area_;
  sample::Account account_;
  std::function<Ref<Node>()> make_;
};
