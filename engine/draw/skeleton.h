#pragma once
#include <string>
#include <vector>

#include "engine/base/object.h"
#include "engine/scene/geometry.h"

// What an ".ExportJson" file says: a skeleton and how it moves. Lengths are points, angles degrees clockwise, places in
// time whole frames; what is left out has the value given here.
//   {
//     "rate": 60,                         frames a second
//     "bones": [{"name": "card",
//                "parent": "",            a bone named before; moves with it
//                "z": 0,                  drawing order below one parent
//                "displays": ["a.png"],   pictures; the first one shows. The game can put nodes in their places
//                POSE}],                  as it stands when no movement says otherwise
//     "movements": [{"name": "anim", "frames": 60, "loop": false,
//                    "keys": {"card": [{"at": 0, POSE, "display": 0, "ease": "in" | "out" | "both" | "jump"}]},
//                    "events": [{"at": 30, "name": "frameEvent", "bone": ""}]}]
//   }
// POSE is "x": 0, "y": 0, "scale": 1 or [1, 1], "rotation": 0, "opacity": 255. A key that leaves out part of it keeps
// the key before; "display" -1 hides; "ease" shapes the way to the next key.
struct Skeleton : Object {
  struct Pose {
    Vec place, scale{1, 1};
    float rotation = 0, opacity = 255;
  };
  struct BoneData {
    std::string name;
    int parent = -1, z = 0;
    std::vector<std::string> displays;
    Pose pose;
  };
  enum class Ease { Even, In, Out, Both, Jump };
  struct Key {
    float at = 0;
    Pose pose;
    int display = kSame;
    Ease ease = Ease::Even;
  };
  static constexpr int kSame = -2;  // the display stays as it is
  struct Event {
    int at = 0;
    std::string name, bone;
  };
  struct Movement {
    std::string name;
    int frames = 1;
    bool loop = false;
    std::vector<std::vector<Key>> keys;  // for each bone, in order of time
    std::vector<Event> events;           // in order of time
  };

  float rate = 60;
  std::vector<BoneData> bones;
  std::vector<Movement> movements;

  const Movement* movement(std::string_view name) const;
  static Ref<Skeleton> parse(std::string_view json);  // none when it is broken
  static Pose at(const std::vector<Key>& keys, float frame);
};
