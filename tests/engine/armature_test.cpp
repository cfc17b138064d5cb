/*
 * Checks how skeletons are parsed and how armatures, particles and frame animations play. The
 * fixture writes a small skeleton file to a temporary folder, loads it and runs an empty scene. A
 * test adds an armature through watched(), starts a movement and advances the stage with after(),
 * which returns the events of these steps as one text. Times follow from the data: at a rate of
 * 10, a movement of 10 frames takes one second.
 */
#include "engine/draw/armature.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/draw/skeleton.h"
#include "engine/scene/stage.h"

namespace {

// Each movement has "keys" keys for each bone. The names of the bones repeat after "names" bones.
Ref<Skeleton> skeletonOf(int bones, int movements, int keys, int names) {
  // "text" becomes the whole file, while "moved" collects the keys that each movement repeats.
  std::string text = R"({"bones": [)", moved;
  for (int i = 0; i < bones; ++i) {
    const std::string name = "\"b" + std::to_string(i % names) + "\"";
    text += (i ? ",{\"name\":" : "{\"name\":") + name + ",\"parent\":\"b0\"}";
    // Only the first bone of each name gets keys, as a second entry would repeat a key of the JSON
    // object. Bones of the same name thus share them.
    if (i >= names || keys == 0) continue;
    moved += (i ? "," : "") + name + ":[{}";
    for (int key = 1; key < keys; ++key) moved += ",{}";
    moved += "]";
  }
  text += R"(], "movements": [)";
  for (int i = 0; i < movements; ++i) text += (i ? ",{\"keys\":{" : "{\"keys\":{") + moved + "}}";
  return Skeleton::parse(text + "]}");
}

TEST(Skeletons, SkeletonsOfUnreasonableSizeAreRejected) {
  // 300 * 40 * 20 = 240,000 keys are still accepted.
  const Ref<Skeleton> scene = skeletonOf(300, 40, 20, 300);
  ASSERT_TRUE(scene);
  // Each bone names b0 as its parent, even b0 itself.
  EXPECT_EQ(scene->bones.back().parent, 0);
  EXPECT_EQ(scene->movements.back().keys.back().size(), 20u);
  EXPECT_FALSE(skeletonOf(200000, 0, 0, 200000)) << "bones";
  // No keys at all, but 1000 bones times 2000 movements.
  EXPECT_FALSE(skeletonOf(1000, 2000, 0, 1000)) << "movements";
  // The text holds just 2000 keys, but 1000 bones use them, which makes 2,000,000.
  EXPECT_FALSE(skeletonOf(1000, 1, 2000, 1)) << "keys that many bones share";
}

// The events of "open" are not in the order of time, yet the tests expect them as go, half, end.
constexpr char kChest[] = R"({
  "rate": 10,
  "bones": [{"name": "lid", "x": 10, "displays": ["", ""]}, {"name": "gem", "parent": "lid", "y": 5}],
  "movements": [
    {"name": "open", "frames": 10,
     "keys": {"lid": [{"at": 0, "x": 0}, {"at": 10, "x": 100, "opacity": 0, "display": 1}]},
     "events": [{"at": 5, "name": "half", "bone": "lid"}, {"at": 10, "name": "end"}, {"at": 0, "name": "go"}]},
    {"name": "wait", "frames": 10, "loop": true, "events": [{"at": 1, "name": "tick"}]}]})";

struct Watcher : Object {
  std::string seen;
  Weak<Armature> next;  // plays "wait" when a movement is complete
  void moved(const MovementEvent& event) {
    // The number is the event's kind: "open0" is a start, "open1" the end, and "wait2" the end of
    // a round in a loop.
    seen += event.movement + std::to_string(event.kind) + " ";
    if (event.kind == MovementEvent::Complete && next) next->play("wait");
  }
  void framed(const FrameEvent& event) { seen += event.name + " "; }
};

class Armatures : public ::testing::Test {
 protected:
  // The file and its search path must exist before addFile(), and the log sink is set before it,
  // so that warnings during loading are counted, too.
  Armatures() {
    files::makeFolder(folder_ + "chest");
    files::writePath(folder_ + "chest/chest.ExportJson", kChest);
    files::addSearchPathFirst(folder_);
    setLogSink([this](LogLevel level, const std::string&) { warnings_ += level == LogLevel::Warn; });
    Armature::addFile("chest/chest.ExportJson");
    stage::open(640, 960);
    stage::run(scene_);
    stage::step(0);
  }
  ~Armatures() override {
    Armature::removeFile("chest/chest.ExportJson");
    stage::close();
    // The sink refers to this fixture and must not outlive it.
    setLogSink({});
    files::setSearchPaths({});
    files::removeTree(folder_);
  }
  Armature* watched(const char* name) {
    auto* armature = scene_->add(make<Armature>(name));
    armature->onMovement({watcher_.get(), &Watcher::moved});
    armature->onFrame({watcher_.get(), &Watcher::framed});
    return armature;
  }
  std::string after(int steps, float seconds) {
    for (int i = 0; i < steps; ++i) stage::step(seconds);
    // Empties the record, so that each expectation sees only the events since the last call.
    return std::exchange(watcher_->seen, "");
  }
  // The process number keeps test processes that run at the same time out of each other's folder.
  std::string folder_ = testing::TempDir() + "armatures-" + std::to_string(getpid()) + "/";
  Ref<Scene> scene_ = make<Scene>();
  Ref<Watcher> watcher_ = make<Watcher>();
  int warnings_ = 0;
};

}  // namespace

TEST_F(Armatures, AMovementMovesTheBonesAndReportsItsEvents) {
  Armature* chest = watched("chest");
  EXPECT_EQ(chest->bone("lid")->position(), (Vec{10, 0}));
  chest->play("open");
  EXPECT_EQ(after(5, 0.1f), "open0 go ");
  // Five steps reach frame 5, halfway between the keys 0 and 100. The key's value replaces the
  // bone's own x of 10 and is not added to it.
  EXPECT_EQ(chest->bone("lid")->position(), (Vec{50, 0}));
  EXPECT_EQ(after(4, 0.1f), "half ");
  EXPECT_EQ(after(3, 0.1f), "end open1 ");
  EXPECT_FALSE(chest->isPlaying());
  // The values of the last key stay after the end.
  EXPECT_EQ(chest->bone("lid")->opacity(), 0);

  // One second now covers 25 frames, two and a half rounds of "wait", but only one end of a round
  // is reported.
  chest->setSpeed(2.5f);
  chest->play("wait");
  EXPECT_EQ(after(1, 1), "wait0 tick wait2 tick ");  // a slow frame reports once
  // The 0 turns off the loop that the data asks for, so the movement ends with kind 1.
  chest->play("wait", 0);
  EXPECT_EQ(after(2, 1), "wait0 tick wait1 ");
}

TEST_F(Armatures, AHandlerCanStartTheNextMovement) {
  Armature* chest = watched("chest");
  // The watcher now calls play() from within the report that "open" is complete. The first step
  // plays "open" to its end, and the second plays one round of "wait".
  watcher_->next = chest;
  chest->play("open");
  EXPECT_EQ(after(2, 1), "open0 go half end open1 wait0 tick wait2 ");
}

TEST_F(Armatures, AMissingMovementStillReportsItsStartAndEnd) {
  // The first armature has data without this movement, the second has no data at all. Both must
  // behave alike, so that code waiting for an end goes on.
  for (Armature* armature : {watched("chest"), watched("nothing")}) {
    EXPECT_FALSE(armature->hasMovement("fly"));
    EXPECT_EQ(armature->bone("wing"), nullptr);
    armature->play("fly");
    EXPECT_EQ(after(1, 0.01f), "fly0 fly1 ");
    EXPECT_EQ(after(11, 0.1f), "fly2 fly2 ");
    armature->remove();
  }
  EXPECT_EQ(warnings_, 1);  // the file has no such movement
}

TEST_F(Armatures, ABoneShowsOneOfItsDisplays) {
  Bone* lid = watched("chest")->bone("lid");
  const auto first = make<Node>(), second = make<Node>();
  lid->setDisplay(first, 0);
  lid->setDisplay(second, 1);
  EXPECT_TRUE(first->isOnStage());
  EXPECT_FALSE(second->isOnStage());
  lid->show(1);
  EXPECT_FALSE(first->isOnStage());
  EXPECT_TRUE(second->isOnStage());
  // Empties the place that is being shown.
  lid->setDisplay({}, 1);
  EXPECT_FALSE(second->isOnStage());
  EXPECT_NE(lid->child(-1), nullptr);  // its child bones stay
}

TEST_F(Armatures, AnArmatureKeepsItsDataAfterItsFileWasRemoved) {
  Armature* chest = watched("chest");
  // The destructor of the fixture removes the same file once more, so a repeated removal must do
  // no harm, nor that of a file never added.
  Armature::removeFile("chest/chest.ExportJson");
  Armature::removeFile("unknown.ExportJson");
  chest->play("open");
  EXPECT_EQ(after(1, 1), "open0 go half end open1 ");
}

TEST_F(Armatures, AParticleEffectEndsAfterItsLastParticle) {
  // Particles appear for 1 second and live for 0.5, so the effect ends after 1.5 seconds: not yet
  // at 0.5, but at 1.7.
  files::writePath(folder_ + "fire.plist",
                   "<plist><dict><key>count</key><string>20</string><key>seconds</key><string>1</string>"
                   "<key>life</key><string>0.5</string></dict></plist>");
  auto* fire = scene_->add(make<Particles>("fire.plist"));
  after(5, 0.1f);
  EXPECT_FALSE(fire->isOver());
  after(12, 0.1f);
  EXPECT_TRUE(fire->isOver());
  // Without its file an effect is over at once, so nothing waits for it forever.
  EXPECT_TRUE(make<Particles>("missing.plist")->isOver());
}

TEST_F(Armatures, FrameAnimationsAreReadFromAFile) {
  // The two spellings differ on purpose: only "true" in small letters sets a flip.
  files::writePath(folder_ + "run.xml",
                   "<a><plist>run.plist</plist><animation><name>run</name><delay>0.1</delay><flipX>True</flipX>"
                   "<flipY>true</flipY><spriteFrame>r1</spriteFrame><spriteFrame>r2</spriteFrame></animation></a>");
  files::writePath(folder_ + "run.plist",
                   "<plist><dict><key>frames</key><dict><key>r1</key><string>0 0 4 4</string>"
                   "<key>r2</key><string>4 0 8 4</string></dict></dict></plist>");
  // The length must be given, since the bytes contain zeros, at which a plain C string would end.
  files::writePath(folder_ + "run.png", std::string("\x89PNG\r\n\x1a\n\0\0\0\rIHDR\0\0\0\x10\0\0\0\x04", 24));
  frameAnimations::addFile("run.xml");
  ASSERT_NE(frameAnimations::find("run"), nullptr);
  EXPECT_FALSE(frameAnimations::find("run")->flipX);
  EXPECT_TRUE(frameAnimations::find("run")->flipY);
  auto* sprite = scene_->add(make<Sprite>());
  sprite->run(frameAnimations::action("run"));
  after(1, 0);
  EXPECT_EQ(sprite->width(), 4);
  // 0.12 seconds exceed the delay of 0.1, so the second picture is shown, which is 8 wide.
  after(2, 0.06f);
  EXPECT_EQ(sprite->width(), 8);
  frameAnimations::removeFile("run.xml");
  EXPECT_FALSE(frameAnimations::action("run"));
  // Removing the animation also removes the pictures that came with it.
  EXPECT_FALSE(pictures::load("r1"));
}
