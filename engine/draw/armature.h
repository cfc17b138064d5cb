#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/call.h"
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

struct Skeleton;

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
  Node* display(int index = 0) const;  // none when there is none
  void show(int index);                // -1: nothing

 private:
  std::vector<Ref<Node>> displays_;
  int shown_ = 0;
};

// A skeleton that plays named movements; skeleton.h describes its file. With a missing file or movement it draws
// nothing and reports complete on the next frame, then loop complete every half second, since screens open, close and
// unlock on these.
class Armature : public Node {
 public:
  explicit Armature(std::string_view name);
  bool hasMovement(std::string_view movement) const;
  void play(std::string_view movement, int loop = -1);  // loop: -1 as in the file, 0 once, 1 for ever
  void play(int index);
  void stop();  // where it stands
  bool isPlaying() const { return playing_; }
  const std::string& movement() const { return movementName_; }
  void setSpeed(float factor) { speed_ = factor; }
  void step(float seconds);                 // on stage it goes by itself
  Bone* bone(std::string_view name) const;  // none when absent
  void onMovement(Call<const MovementEvent&> call) { movementCall_ = call; }
  void onFrame(Call<const FrameEvent&> call) { frameCall_ = call; }
  void visit(Canvas& canvas) override;

  // ---- the data, by file ("folder/name.ExportJson"); the armature has the file's name. Living ones keep theirs.
  static void addFile(std::string_view file);
  static void removeFile(std::string_view file);

 private:
  void stepMissing(float seconds);
  void pose();
  bool passEvents(float from, float to);
  bool tell(MovementEvent::Kind kind);

  Ref<Skeleton> skeleton_;
  std::vector<Bone*> bones_;
  std::string movementName_;
  int movement_ = -1;  // none of the skeleton's
  float frame_ = 0, speed_ = 1;
  int number_ = 0;  // grows with each movement that is started
  bool playing_ = false, loops_ = false, started_ = false;
  Call<const MovementEvent&> movementCall_;
  Call<const FrameEvent&> frameCall_;
};

// Named frame animations from small XML files (frames, delay each).
namespace frameAnimations {
struct Frames {
  std::vector<Ref<Picture>> pictures;
  float delay = 0;
  bool flipX = false, flipY = false;
};
void addFile(std::string_view file);
void removeFile(std::string_view file);
const Frames* find(std::string_view name);  // none when absent
Ref<Action> action(std::string_view name);  // none when absent; runs on a Sprite
Ref<Action> of(std::vector<Ref<Picture>> pictures, float delay);
}  // namespace frameAnimations

// Particles from a ".plist"; particles.cpp describes it. They follow their node, which stays when they are over.
class Particles : public Node {
 public:
  explicit Particles(std::string_view plist);
  // The built-in burst: it flies apart evenly at 200 points a second.
  static Ref<Particles> explosion(std::string_view picture, int count = 200);
  void restart();
  void stop();  // no new ones; those that fly go on
  bool isOver() const;
  void step(float seconds);  // on stage they go by themselves
  void draw(Canvas& canvas) override;

 private:
  struct Looks;
  struct Particle {
    Vec place, speed;
    float age, life, size;
  };
  Particles();
  void emit(float age);

  std::shared_ptr<const Looks> looks_;
  std::vector<Particle> flying_;
  float time_ = 0, owed_ = 0;  // since the start; particles that are due
  unsigned chance_;
  bool stopped_ = false;
};
