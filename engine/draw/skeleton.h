#pragma once
#include <string>
#include <vector>

#include "engine/base/object.h"
#include "engine/scene/geometry.h"

// The content of an ".ExportJson" file: a skeleton and its movements. Lengths are in points, angles in degrees
// clockwise, times in whole frames. Members that are left out have the values given here.
//   {
//     "rate": 60,                         frames per second
//     "bones": [{"name": "card",
//                "parent": "",            a bone listed before, with which this one moves
//                "z": 0,                  drawing order among bones with the same parent
//                "displays": ["a.png"],   pictures, of which the first is shown; the game can replace them by nodes
//                POSE}],                  the bone's pose when no movement changes it
//     "movements": [{"name": "anim", "frames": 60, "loop": false,
//                    "keys": {"card": [{"at": 0, POSE, "display": 0, "ease": "in" | "out" | "both" | "jump"}]},
//                    "events": [{"at": 30, "name": "frameEvent", "bone": ""}]}]
//   }
// POSE is "x": 0, "y": 0, "scale": 1 or [1, 1], "rotation": 0, "opacity": 255. Values that a key leaves out stay as in
// the key before. "display" -1 hides the bone. "ease" shapes the movement to the next key.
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
  static constexpr int kSame = -2;  // keeps the display of the key before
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
  static Ref<Skeleton> parse(std::string_view json);  // null if the file is broken
  static Pose at(const std::vector<Key>& keys, float frame);
};
