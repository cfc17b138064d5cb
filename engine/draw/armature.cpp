/*
 * Plays skeletal animations on a tree of nodes. addFile() puts parsed skeletons into a shared
 * dictionary; an Armature looks its own up by name and builds one Bone per entry, each with its
 * possible displays. play() chooses a movement and schedules step(), which advances the frame,
 * lets pose() move the bones and reports events to the handlers. A handler may call play() or
 * stop() in the middle of a step, so the code checks after such calls whether it may go on.
 */
#include "engine/draw/armature.h"

#include <cmath>
#include <utility>

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/whole.h"
#include "engine/draw/skeleton.h"

namespace {

// Created on first use and never destroyed, so it can still be used while other static objects are
// destroyed.
TextDictionary<Skeleton>& skeletons() {
  static auto& all = *new TextDictionary<Skeleton>;
  return all;
}

// "folder/hero.ExportJson" gives "hero". Without a slash, rfind() returns npos, and npos + 1 is 0,
// so nothing is removed.
std::string_view nameOf(std::string_view file) {
  file.remove_prefix(file.rfind('/') + 1);
  return file.substr(0, file.rfind('.'));
}

constexpr float kMissingLoop = 0.5f;  // seconds; a missing movement is reported as a completed loop at this interval

}  // namespace

void Bone::setDisplay(Ref<Node> node, int index) {
  if (index < 0 || index > 1000) return;
  if (static_cast<size_t>(index) >= displays_.size()) displays_.resize(static_cast<size_t>(index) + 1);
  Ref<Node>& place = displays_[static_cast<size_t>(index)];
  if (place == node) return;
  // The node may have been given another parent in the meantime; then it is left there.
  if (place && place->parent() == this) place->remove();
  place = std::move(node);
  if (index == shown_) add(place);
}

Node* Bone::display(int index) const {
  return index >= 0 && static_cast<size_t>(index) < displays_.size() ? displays_[static_cast<size_t>(index)].get()
                                                                     : nullptr;
}

// Hidden displays stay alive through displays_. An index without a display, such as -1, is still
// stored, so setDisplay() can fill it later if it is not negative.
void Bone::show(int index) {
  if (index == shown_) return;
  if (Node* before = display(shown_); before && before->parent() == this) before->remove();
  shown_ = index;
  if (Node* now = display(index)) add(Ref<Node>(now));
}

void Armature::addFile(std::string_view file) {
  const std::string_view name = nameOf(file);
  static int version = 0;
  // Changed files empty the whole dictionary, so each skeleton must be added again. Armatures that
  // exist keep their data through their own Ref.
  if (files::changedSince(version)) skeletons().clear();
  // Folders are not compared: of two files with the same name, the first one added stays.
  if (skeletons().has(name)) return;
  const auto bytes = files::read(file);
  const Ref<Skeleton> skeleton = bytes ? Skeleton::parse(*bytes) : Ref<Skeleton>();
  if (skeleton)
    skeletons().set(std::string(name), skeleton);
  else
    logWarnOnce((bytes ? "broken skeleton: " : "no skeleton: ") + std::string(file));
}
void Armature::removeFile(std::string_view file) { skeletons().remove(nameOf(file)); }

Armature::Armature(std::string_view name) : skeleton_(skeletons().at(name)) {
  setName(std::string(name));
  if (!skeleton_) return;
  for (const Skeleton::BoneData& data : skeleton_->bones) {
    auto bone = make<Bone>();
    bone->setName(data.name);
    bone->setZ(data.z);
    bone->setPassesOpacity(true);
    for (size_t i = 0; i < data.displays.size(); ++i)
      if (!data.displays[i].empty()) bone->setDisplay(make<Sprite>(data.displays[i]), static_cast<int>(i));
    // The parent is looked up among the bones made so far, so it must come before its children in
    // the file. bones_ keeps the order of skeleton_->bones, on which pose() relies.
    bones_.push_back(
        (data.parent < 0 ? static_cast<Node*>(this) : bones_[static_cast<size_t>(data.parent)])->add(bone));
  }
  pose();
}

bool Armature::hasMovement(std::string_view movement) const { return skeleton_ && skeleton_->movement(movement); }

Bone* Armature::bone(std::string_view name) const {
  for (Bone* bone : bones_)
    if (bone->name() == name) return bone;
  return nullptr;
}

// An index out of range is passed on as text, such as "7", and then normally treated as a missing
// movement.
void Armature::play(int index) {
  const bool there = skeleton_ && index >= 0 && static_cast<size_t>(index) < skeleton_->movements.size();
  play(there ? skeleton_->movements[static_cast<size_t>(index)].name : std::to_string(index));
}

void Armature::play(std::string_view name, int loop) {
  const Skeleton::Movement* found = skeleton_ ? skeleton_->movement(name) : nullptr;
  if (skeleton_ && !found) logWarnOnce("no animation " + std::string(name) + " in skeleton " + this->name());
  movementName_ = name;
  movement_ = found ? static_cast<int>(found - skeleton_->movements.data()) : -1;
  loops_ = loop > 0 || (loop < 0 && found && found->loop);
  // The new number tells a tell() or passEvents() that is still running that its movement was
  // replaced. Start is reported only in the first step, so handlers set right after play() still
  // get it.
  frame_ = 0, started_ = false, playing_ = true, ++number_;
  if (found) pose();
  schedule(&Armature::step);
}

void Armature::stop() {
  playing_ = false;
  unschedule(&Armature::step);
}

// tell() and passEvents() return whether the movement goes on: a handler may start another one, or remove the armature.
bool Armature::tell(MovementEvent::Kind kind) {
  const int number = number_;
  movementCall_({this, kind, movementName_});
  return number == number_ && playing_;
}

// Passes events from "from" up to but not including "to", so that successive steps pass each event
// once.
bool Armature::passEvents(float from, float to) {
  const int number = number_;
  // Keeps the events alive while handlers run.
  const Ref<Skeleton> held = skeleton_;
  for (const Skeleton::Event& event : held->movements[static_cast<size_t>(movement_)].events) {
    const auto at = static_cast<float>(event.at);
    if (at < from || at >= to) continue;
    frameCall_({event.bone, event.name, event.at, static_cast<int>(std::min(frame_, to))});
    if (number != number_ || !playing_) return false;
  }
  return true;
}

// Here frame_ counts seconds, not frames. A long step reports a single loop: 1.3 seconds leave
// 0.3.
void Armature::stepMissing(float seconds) {
  if (!started_) {
    started_ = true;
    if (tell(MovementEvent::Start)) tell(MovementEvent::Complete);
    return;
  }
  frame_ += seconds;
  if (frame_ < kMissingLoop) return;
  frame_ = std::fmod(frame_, kMissingLoop);
  tell(MovementEvent::LoopComplete);
}

void Armature::step(float seconds) {
  if (movement_ < 0) return stepMissing(seconds);
  if (!started_) {
    started_ = true;
    if (!tell(MovementEvent::Start)) return;
  }
  const auto length = static_cast<float>(skeleton_->movements[static_cast<size_t>(movement_)].frames);
  const float before = frame_;
  // The rate is in frames per second: 0.5 seconds at speed 2 and rate 24 are 24 frames. A negative
  // speed holds the movement still.
  frame_ += std::max(0.0f, seconds * speed_ * skeleton_->rate);
  if (frame_ < length) {
    pose();
    passEvents(before, frame_);
    return;
  }
  // At the end, the last frame is shown and its events are passed on ("length + 1" includes them) before the end itself
  // is reported. A movement that loops then goes on with the time that was left over.
  const float over = frame_ - length;
  frame_ = length;
  pose();
  if (!passEvents(before, length + 1)) return;
  if (!loops_) {
    // Stopping comes before the report; otherwise it would end a movement that the handler starts.
    stop();
    ++number_;
    movementCall_({this, MovementEvent::Complete, movementName_});
    return;
  }
  // With 10 frames, a step from 8 to 12 passes the events at 8, 9 and 10, leaves 2 and then passes
  // those at 0 and 1. The event at 2 is left for the next step.
  frame_ = std::fmod(over, length);
  if (!tell(MovementEvent::LoopComplete)) return;
  pose();
  passEvents(0, frame_);
}

void Armature::pose() {
  for (size_t i = 0; i < bones_.size(); ++i) {
    Skeleton::Pose pose = skeleton_->bones[i].pose;
    if (movement_ >= 0) {
      const auto& keys = skeleton_->movements[static_cast<size_t>(movement_)].keys[i];
      if (!keys.empty()) pose = Skeleton::at(keys, frame_);
      int display = Skeleton::kSame;
      // The last key that is due and names a display wins, so keys must be sorted by time. With
      // display 0 at frame 0, kSame at 5 and display 1 at 10, frame 7 shows 0. If no key names
      // one, the present display stays.
      for (const Skeleton::Key& key : keys)
        if (key.at <= frame_ && key.display != Skeleton::kSame) display = key.display;
      if (display != Skeleton::kSame) bones_[i]->show(display);
    }
    bones_[i]->setPosition(pose.place);
    bones_[i]->setScale(pose.scale.x, pose.scale.y);
    bones_[i]->setRotation(pose.rotation);
    bones_[i]->setOpacity(toWhole(pose.opacity));
  }
}

// A missing movement hides the bones, but an armature that has not played anything yet is drawn in
// its basic pose.
void Armature::visit(Canvas& canvas) {
  if (movement_ >= 0 || movementName_.empty()) Node::visit(canvas);
}
