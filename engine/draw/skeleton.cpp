/*
 * Reads a skeleton from JSON and works out poses between its keys. parse first reads the bones,
 * whose order gives them their index, and then the movements, whose key lists use that same index.
 * Numbers are brought into fixed ranges while they are read, and too many bones or keys make the
 * whole file fail. at needs each list sorted by time, which parse ensures.
 */
#include "engine/draw/skeleton.h"

#include <unordered_map>

#include "engine/base/json.h"

namespace {

constexpr int kMostFrames = 100000;
constexpr size_t kMostBones = 1000;      // the largest scene has some hundred
constexpr size_t kMostKeys = 1'000'000;  // each bone counts as one more key in each movement

// NaN fails both comparisons and becomes 0, so it can't get into a pose. Infinite values end at
// the nearer limit.
float within(double value, double least, double most) {
  return static_cast<float>(value >= least ? std::min(value, most) : value < least ? least : 0);
}
// Clamps before narrowing, so that a huge number can't wrap. Whole numbers up to this limit are
// also exact in the float of Key::at.
int frame(const Json::Value& value) { return static_cast<int>(std::clamp(number(value), 0LL, 1LL * kMostFrames)); }

// Changes only the members that are present. What the caller put into the pose shows through: the
// defaults for a bone, or the values so far for a key.
void readPose(const Json::Value& from, Skeleton::Pose& pose) {
  const auto length = [&](const char* name, float& value) {
    if (from.isMember(name)) value = within(real(from[name]), -1e5, 1e5);
  };
  length("x", pose.place.x);
  length("y", pose.place.y);
  length("rotation", pose.rotation);
  if (from.isMember("opacity")) pose.opacity = within(real(from["opacity"]), 0, 255);
  if (const Json::Value& scale = member(from, "scale"); scale.isArray() && scale.size() == 2)
    pose.scale = {within(real(scale[0]), -1e3, 1e3), within(real(scale[1]), -1e3, 1e3)};
  else if (!scale.isNull())
    pose.scale.x = pose.scale.y = within(real(scale), -1e3, 1e3);
}

Skeleton::Ease easeNamed(const std::string& name) {
  return name == "in"     ? Skeleton::Ease::In
         : name == "out"  ? Skeleton::Ease::Out
         : name == "both" ? Skeleton::Ease::Both
         : name == "jump" ? Skeleton::Ease::Jump
                          : Skeleton::Ease::Even;
}

// At t = 0.5, In gives 0.25, Out 0.75, Both 0.5 and Jump 0. Jump therefore holds the old pose
// until the next key is reached.
float eased(float t, Skeleton::Ease ease) {
  switch (ease) {
    case Skeleton::Ease::In:
      return t * t;
    case Skeleton::Ease::Out:
      return t * (2 - t);
    case Skeleton::Ease::Both:
      return t * t * (3 - 2 * t);
    case Skeleton::Ease::Jump:
      return 0;
    default:
      return t;
  }
}

}  // namespace

// The pointer leads into the movements vector, so it is valid only while the skeleton lives and
// that vector stays unchanged.
const Skeleton::Movement* Skeleton::movement(std::string_view name) const {
  for (const Movement& movement : movements)
    if (movement.name == name) return &movement;
  return nullptr;
}

Ref<Skeleton> Skeleton::parse(std::string_view json) {
  const Json::Value file = parseJson(json);
  if (member(file, "bones").isNull()) return {};
  auto skeleton = make<Skeleton>();
  if (file.isMember("rate")) skeleton->rate = within(real(file["rate"]), 1, 240);

  if (list(file, "bones").size() > kMostBones) return {};
  std::unordered_map<std::string, int> places;  // index of each bone, by name
  for (const Json::Value& from : list(file, "bones")) {
    if (!from.isObject()) continue;
    BoneData bone;
    bone.name = text(from, "name");
    // The bone's own name is added only further down, so a parent has a lower index than its child
    // and no cycle can form. An unknown parent leaves -1.
    const auto parent = places.find(text(from, "parent"));
    if (parent != places.end()) bone.parent = parent->second;
    bone.z = static_cast<int>(std::clamp(number(from, "z"), -10000LL, 10000LL));
    for (const Json::Value& display : list(from, "displays")) bone.displays.push_back(text(display));
    readPose(from, bone.pose);
    // If two bones share a name, the first keeps it, and children that name it as their parent get
    // that one.
    places.try_emplace(bone.name, static_cast<int>(skeleton->bones.size()));
    skeleton->bones.push_back(std::move(bone));
  }

  size_t keyCount = 0;
  for (const Json::Value& from : list(file, "movements")) {
    if (!from.isObject()) continue;
    // Each movement allocates a key list for every bone, even without keys, so the bones count
    // too: with 1000 bones, 1000 movements reach the limit.
    if ((keyCount += skeleton->bones.size()) > kMostKeys) return {};
    Movement movement;
    movement.name = text(from, "name");
    movement.frames = std::max(1, frame(member(from, "frames")));
    movement.loop = member(from, "loop").isBool() && from["loop"].asBool();
    movement.keys.resize(skeleton->bones.size());
    const Json::Value& keys = member(from, "keys");
    for (size_t i = 0; keys.isObject() && i < skeleton->bones.size(); ++i) {
      // This pose is carried from key to key in the order of the file, before sorting. A key
      // inherits from the one listed before it, whatever their times.
      Pose pose = skeleton->bones[i].pose;
      for (const Json::Value& one : list(keys, skeleton->bones[i].name)) {
        if (!one.isObject()) continue;
        if (++keyCount > kMostKeys) return {};
        readPose(one, pose);
        Key key{static_cast<float>(frame(member(one, "at"))), pose, kSame, easeNamed(text(one, "ease"))};
        if (one.isMember("display")) key.display = static_cast<int>(std::clamp(number(one["display"]), -1LL, 1000LL));
        movement.keys[i].push_back(key);
      }
      // Stable sorting keeps keys with equal times in the order of the file, so at uses the last
      // of them from that time on.
      std::stable_sort(movement.keys[i].begin(), movement.keys[i].end(),
                       [](const Key& a, const Key& b) { return a.at < b.at; });
    }
    for (const Json::Value& event : list(from, "events"))
      movement.events.push_back(
          {std::min(frame(member(event, "at")), movement.frames), text(event, "name"), text(event, "bone")});
    std::stable_sort(movement.events.begin(), movement.events.end(),
                     [](const Event& a, const Event& b) { return a.at < b.at; });
    skeleton->movements.push_back(std::move(movement));
  }
  return skeleton;
}

// The list must not be empty, since front is read without a check; parse leaves an empty list for
// a bone without keys.
Skeleton::Pose Skeleton::at(const std::vector<Key>& keys, float frame) {
  size_t next = 0;
  while (next < keys.size() && keys[next].at <= frame) ++next;
  if (next == 0) return keys.front().pose;
  const Key& from = keys[next - 1];
  if (next == keys.size()) return from.pose;
  const Key& to = keys[next];
  // The next key is later than the frame and this one is not, so the divisor is above 0. From x 0
  // at frame 0 to x 100 at frame 10, frame 2.5 gives 25 with Even and 6.25 with In.
  const float t = eased((frame - from.at) / (to.at - from.at), from.ease);
  const auto between = [t](float a, float b) { return a + (b - a) * t; };
  return {from.pose.place + (to.pose.place - from.pose.place) * t,
          from.pose.scale + (to.pose.scale - from.pose.scale) * t, between(from.pose.rotation, to.pose.rotation),
          between(from.pose.opacity, to.pose.opacity)};
}
