#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/base/call.h"
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

struct Skeleton;

// What a skeletal animation reports while it plays.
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
  // Replaces one of the bone's displays by a node; null removes it.
  void setDisplay(Ref<Node> node, int index = 0);
  Node* display(int index = 0) const;  // null if there is none
  void show(int index);                // -1: shows nothing

 private:
  std::vector<Ref<Node>> displays_;
  int shown_ = 0;
};

// An animated skeleton that plays named movements; skeleton.h describes its file. Screens open, close and unlock when a
// movement ends. So a missing file or movement draws nothing, but is reported as complete in the next frame, and then
// as a completed loop every half second.
class Armature : public Node {
 public:
  explicit Armature(std::string_view name);
  bool hasMovement(std::string_view movement) const;
  void play(std::string_view movement, int loop = -1);  // loop: -1 as in the file, 0 once, 1 for ever
  void play(int index);
  void stop();  // keeps the present pose
  bool isPlaying() const { return playing_; }
  const std::string& movement() const { return movementName_; }
  void setSpeed(float factor) { speed_ = factor; }
  void step(float seconds);                 // called automatically while the armature is on stage
  Bone* bone(std::string_view name) const;  // null if there is none
  void onMovement(Call<const MovementEvent&> call) { movementCall_ = call; }
  void onFrame(Call<const FrameEvent&> call) { frameCall_ = call; }
  void visit(Canvas& canvas) override;

  // ---- data files ("folder/name.ExportJson"). An armature finds its data by the file's name without folder and
  // ending; after removeFile() existing armatures keep theirs.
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
  int movement_ = -1;  // -1: the skeleton has no such movement
  float frame_ = 0, speed_ = 1;
  int number_ = 0;  // number of movements that were started so far
  bool playing_ = false, loops_ = false, started_ = false;
  Call<const MovementEvent&> movementCall_;
  Call<const FrameEvent&> frameCall_;
};

// Named animations that show one picture after the other. They come from small XML files, which frameanimations.cpp
// describes.
namespace frameAnimations {
struct Frames {
  std::vector<Ref<Picture>> pictures;
  float delay = 0;
  bool flipX = false, flipY = false;
};
void addFile(std::string_view file);
void removeFile(std::string_view file);
const Frames* find(std::string_view name);  // null if there is none
Ref<Action> action(std::string_view name);  // for a Sprite; null if there is none
Ref<Action> of(std::vector<Ref<Picture>> pictures, float delay);
}  // namespace frameAnimations

// Particles from a ".plist" file, whose format is in particles.cpp. They move with their node, which stays when they
// are gone.
class Particles : public Node {
 public:
  explicit Particles(std::string_view plist);
  // Makes an explosion that needs no file: the particles fly in all directions, at about 200 points per second.
  static Ref<Particles> explosion(std::string_view picture, int count = 200);
  void restart();
  void stop();  // ends the supply of new particles; the others fly on
  bool isOver() const;
  void step(float seconds);  // called automatically while the node is on stage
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
  float time_ = 0, owed_ = 0;  // seconds since the start; number of particles that are due
  unsigned chance_;
  bool stopped_ = false;
};
