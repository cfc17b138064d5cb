#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/call.h"
#include "engine/draw/sprite.h"

// What a skeletal animation tells while it plays.
struct MovementEvent {
  enum Kind { Start = 0, Complete = 1, LoopComplete = 2 };
  class Armature* armature;
  Kind kind;
  std::string movement;
};
struct FrameEvent {
  std::string bone, name;
  int origin, current;
};

class Bone : public Node {
 public:
  // Puts a node in place of one of the bone's displays; none takes it away.
  void setDisplay(Ref<Node> node, int index = 0);
  Node* display(int index = 0) const;
  void show(int index);  // -1: nothing

 private:
  friend class Armature;
  std::vector<Ref<Node>> displays_;
  int shown_ = 0;
};

// A skeleton that plays named movements. With a missing file or movement it draws nothing and reports complete on the
// next frame, then loop complete every half second, since screens open, close and unlock on these.
class Armature : public Node {
 public:
  explicit Armature(std::string_view name);
  bool hasMovement(std::string_view movement) const;
  void play(std::string_view movement, int loop = -1);  // loop: -1 as in the file, 0 once, 1 for ever
  void play(int index);
  void stop();
  bool isPlaying() const;
  void setSpeed(float factor);
  Bone* bone(std::string_view name) const;  // none when absent
  void onMovement(Call<const MovementEvent&> call) { movementCall_ = call; }
  void onFrame(Call<const FrameEvent&> call) { frameCall_ = call; }
  void onEnter() override;

  // ---- the data, by file ("folder/name.ExportJson"); the armature has the file's name
  static void addFile(std::string_view file);
  static void removeFile(std::string_view file);

 private:
  struct Data;
  void step(float seconds);
  Call<const MovementEvent&> movementCall_;
  Call<const FrameEvent&> frameCall_;
  Ref<Object> playing_;
};

// Named frame animations from small XML files (frames, delay each).
namespace frameAnimations {
void addFile(std::string_view file);
void removeFile(std::string_view file);
Ref<Action> action(std::string_view name);  // none when absent; runs on a Sprite
Ref<Action> of(std::vector<Ref<Picture>> frames, float delay);
}  // namespace frameAnimations

// Particles from a ".plist".
class Particles : public Node {
 public:
  explicit Particles(std::string_view plist);
  // The built-in burst: gravity mode, speed 200.
  static Ref<Particles> explosion(std::string_view picture, int count = 200);
  void restart();
  void stop();
  bool isOver() const;
  void removeWhenOver();
  void onEnter() override;
  void draw(Canvas& canvas) override;

 private:
  void step(float seconds);
  Ref<Object> state_;
};
