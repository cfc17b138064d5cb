/*
 * Reads animations from XML files and plays them as actions that exchange a sprite's picture.
 * addFile() collects the file's contents with a Reader, adds the picture sheets, then loads the
 * pictures and stores each animation by name in a table shared by all files. What a file brought
 * is noted, so that removeFile() can take it out again. find() and action() look names up in that
 * table.
 */
#include <tinyxml2.h>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/text.h"
#include "engine/draw/armature.h"

// The file names picture sheets and animations, inside elements of any name:
//   <any><plist>sheet.plist</plist>
//     <animation><name>run</name><delay>0.1</delay><flipX>true</flipX><spriteFrame>run1.png</spriteFrame>...</animation>
//   </any>
namespace frameAnimations {
namespace {

// Joins the plain data to Object, so that a Ref can hold it.
struct Entry : Frames, Object {};
struct File {
  std::vector<std::string> sheets, names;
};
// std::less<> allows a search by string_view without building a string.
struct State {
  std::map<std::string, Ref<Entry>, std::less<>> animations;
  std::map<std::string, File, std::less<>> files;
};
State& state() {
  // Never deleted, so it can still be used while other static objects are destroyed at the end of
  // the program.
  static State& one = *new State;
  return one;
}

class FrameAction : public Action {
 public:
  // The action lasts as long as all pictures together: 8 pictures at 0.1 take 0.8 seconds. The
  // base is initialised first, so the pictures are counted before they are moved away.
  FrameAction(std::vector<Ref<Picture>> pictures, float delay)
      : Action(delay * static_cast<float>(pictures.size())), pictures_(std::move(pictures)) {}
  void update(float part) override {
    auto* sprite = as<Sprite>(&target());
    if (!sprite || pictures_.empty()) return;
    const auto count = static_cast<float>(pictures_.size());
    // The small addition keeps a rounding error from showing the previous picture at a border.
    // With 4 pictures, part 0.5 gives 2.001 and so index 2; part 1 gives 4.001, which is limited
    // to 3.
    const auto now = static_cast<size_t>(std::clamp(part * count + 0.001f, 0.0f, count - 1));
    if (sprite->picture() != pictures_[now].get()) sprite->setPictureAndSize(pictures_[now]);
  }
  Ref<Action> copy() const override { return make<FrameAction>(pictures_, delay()); }
  Ref<Action> reverse() const override {
    return make<FrameAction>(std::vector<Ref<Picture>>(pictures_.rbegin(), pictures_.rend()), delay());
  }

 private:
  // Derived from the total time, with no division by zero for an empty list.
  float delay() const { return pictures_.empty() ? 0 : seconds() / static_cast<float>(pictures_.size()); }
  std::vector<Ref<Picture>> pictures_;
};

// Elements are visited in the order of the file, parents before their children. `names` grows
// together with `animations`, so equal indices belong together. It holds names instead of
// pictures, since the sheets must be added before pictures are loaded.
struct Reader : tinyxml2::XMLVisitor {
  std::vector<std::string> sheets;
  std::vector<std::pair<std::string, Frames>> animations;
  std::vector<std::vector<std::string>> names;

  bool VisitEnter(const tinyxml2::XMLElement& element, const tinyxml2::XMLAttribute*) override {
    const std::string_view kind = element.Name();
    // GetText() returns null for an element that does not begin with text.
    const std::string text = element.GetText() ? element.GetText() : "";
    if (kind == "plist") sheets.push_back(text);
    if (kind == "animation") animations.emplace_back(), names.emplace_back();
    // The elements below belong to the animation that began last; before the first one they are
    // ignored.
    if (animations.empty()) return true;
    Frames& frames = animations.back().second;
    if (kind == "name") animations.back().first = text;
    if (kind == "delay") frames.delay = static_cast<float>(std::clamp(toDouble(text), 0.0, 1000.0));
    if (kind == "flipX") frames.flipX = text == "true";
    if (kind == "flipY") frames.flipY = text == "true";
    if (kind == "spriteFrame") names.back().push_back(text);
    return true;
  }
};

}  // namespace

void addFile(std::string_view file) {
  const auto bytes = files::read(file);
  tinyxml2::XMLDocument document;
  if (!bytes || document.Parse(bytes->data(), bytes->size()) != tinyxml2::XML_SUCCESS)
    return logWarnOnce((bytes ? "broken animations: " : "no animations: ") + std::string(file));
  Reader reader;
  document.Accept(&reader);
  // References into a std::map stay valid when other elements are added.
  File& kept = state().files[std::string(file)] = {};
  for (const std::string& sheet : reader.sheets) {
    kept.sheets.push_back(files::find(sheet, file));
    pictures::addSheet(kept.sheets.back().empty() ? sheet : kept.sheets.back());
  }
  for (size_t i = 0; i < reader.animations.size(); ++i) {
    auto& [name, frames] = reader.animations[i];
    // A picture that cannot be loaded is left out, which makes the animation shorter but keeps the
    // delay of the others.
    for (const std::string& picture : reader.names[i])
      if (auto loaded = pictures::load(picture)) frames.pictures.push_back(loaded);
    auto entry = make<Entry>();
    // Moves just the Frames part, and leaves the Object part of the new entry alone.
    static_cast<Frames&>(*entry) = std::move(frames);
    // A later animation with the same name takes the place of the earlier one.
    state().animations[name] = entry;
    kept.names.push_back(name);
  }
}

// An unknown file changes nothing. Actions that were already created hold their own references to
// the pictures and can go on.
void removeFile(std::string_view file) {
  const auto known = state().files.find(file);
  if (known == state().files.end()) return;
  for (const std::string& sheet : known->second.sheets) pictures::removeSheet(sheet);
  for (const std::string& name : known->second.names) state().animations.erase(name);
  state().files.erase(known);
}

// Returns null for an unknown name. The table owns the result, so the pointer must not be kept
// after the name is removed or replaced.
const Frames* find(std::string_view name) {
  const auto known = state().animations.find(name);
  return known == state().animations.end() ? nullptr : known->second.get();
}

// The action contains pictures and delay but not the flips, which a caller has to take from
// find().
Ref<Action> action(std::string_view name) {
  const Frames* frames = find(name);
  return frames ? of(frames->pictures, frames->delay) : Ref<Action>();
}

Ref<Action> of(std::vector<Ref<Picture>> pictures, float delay) {
  return make<FrameAction>(std::move(pictures), delay);
}

}  // namespace frameAnimations
