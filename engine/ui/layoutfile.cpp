/*
 * Turns layout descriptions into trees of items with their animations and keeps them by file name.
 * find() asks the store first; on a miss the description comes from the built-in layouts or,
 * failing that, from a JSON file. read() then walks the objects and lets a table choose, by
 * property name, the small function that fills the matching field. Values of the wrong type or out
 * of range are clamped or replaced by defaults, so one bad property doesn't cost the whole layout.
 * Only a description that isn't an object gives null.
 */
#include "engine/ui/layoutfile.h"

#include <unordered_map>
#include <utility>

#include "engine/base/dictionary.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/base/log.h"
#include "engine/ui/builtinlayout.h"
#include "engine/ui/shortlayout.h"

namespace {

using Item = LayoutFile::Item;
using Kind = LayoutFile::Kind;

// Limits for broken files; no real layout reaches them.
constexpr int kMostWidgets = 20000;
constexpr double kFarthest = 100000;

// Clamps while the value is still a double, because converting one that is too large for a float
// is undefined. -250000 becomes -100000.
float length(const Json::Value& value) { return static_cast<float>(std::clamp(real(value), -kFarthest, kFarthest)); }

// An element that is missing, or a value that isn't a list, counts as 0: [5] read by vec() gives
// {5, 0}.
float at(const Json::Value& list, unsigned index) {
  return list.isArray() && index < list.size() ? length(list[index]) : 0;
}
Vec vec(const Json::Value& list) { return {at(list, 0), at(list, 1)}; }
// Negative sizes become 0, so [-3, 8] gives {0, 8}. rect() has no such limit.
Size area(const Json::Value& list) { return {std::max(0.0f, at(list, 0)), std::max(0.0f, at(list, 1))}; }
Rect rect(const Json::Value& list) { return {at(list, 0), at(list, 1), at(list, 2), at(list, 3)}; }

// Takes a list of numbers or a text with one leading character and two hexadecimal digits for each
// part. Parts that aren't given stay 255, so "#ff8000" gives {255, 128, 0, 255}, which is opaque.
Color readColor(const Json::Value& value) {
  uint8_t parts[4] = {255, 255, 255, 255};
  if (value.isArray()) {
    for (unsigned i = 0; i < 4 && i < value.size(); ++i)
      parts[i] = static_cast<uint8_t>(std::clamp(number(value[i]), 0LL, 255LL));
  } else {
    const std::string digits = text(value);
    // Pair i begins at 2 * i + 1 and needs 2 * i + 3 characters. With 7 characters the third pair
    // still fits, while the fourth would need 9. The leading character is skipped whatever it is,
    // and a pair such as "zz" gives 0.
    for (size_t i = 0; i < 4 && digits.size() >= 2 * i + 3; ++i)
      parts[i] = static_cast<uint8_t>(std::strtoul(digits.substr(2 * i + 1, 2).c_str(), nullptr, 16));
  }
  return {parts[0], parts[1], parts[2], parts[3]};
}

// T is deduced from the last argument alone, since the nested braces take no part in deduction. A
// name that isn't among the choices gives that argument too, without a line in the log.
template <class T>
T choose(const Json::Value& value, std::initializer_list<std::pair<std::string_view, T>> choices, T otherwise) {
  const std::string name = text(value);
  for (const auto& [known, meaning] : choices)
    if (name == known) return meaning;
  return otherwise;
}

// The empty name stands for a plain widget. The keys are views of literals, which live as long as
// the program; a key made at run time would dangle.
const std::unordered_map<std::string_view, Kind>& kinds() {
  static const std::unordered_map<std::string_view, Kind> all{
      {"", Kind::Widget},           {"widget", Kind::Widget},     {"panel", Kind::Panel}, {"image", Kind::Image},
      {"button", Kind::Button},     {"checkBox", Kind::CheckBox}, {"text", Kind::Text},   {"digits", Kind::Digits},
      {"fontText", Kind::FontText}, {"field", Kind::Field},       {"bar", Kind::Bar},     {"slider", Kind::Slider},
      {"scroll", Kind::Scroll},     {"list", Kind::List},         {"pages", Kind::Pages}};
  return all;
}

using Reader = void (*)(Item&, const Json::Value&);

// Lambdas without captures convert to plain function pointers, so an entry can't carry state of
// its own. hasKey() asks this same table, so a property added here is both read and accepted as
// known.
const std::unordered_map<std::string_view, Reader>& readers() {
  using J = const Json::Value&;
  static const std::unordered_map<std::string_view, Reader> all{
      {"kind",
       [](Item& i, J v) {
         // The name is kept for the known kinds too. For a name that kinds() lacks, it is all that
         // tells one Kind::Own item from another.
         i.ownKind = text(v);
         const auto known = kinds().find(i.ownKind);
         i.kind = known == kinds().end() ? Kind::Own : known->second;
       }},
      {"name", [](Item& i, J v) { i.name = text(v); }},
      {"tag", [](Item& i, J v) { i.tag = static_cast<int>(number(v)); }},
      {"x", [](Item& i, J v) { i.place.x = length(v); }},
      {"y", [](Item& i, J v) { i.place.y = length(v); }},
      {"w", [](Item& i, J v) { i.size.width = std::max(0.0f, length(v)); }},
      {"h", [](Item& i, J v) { i.size.height = std::max(0.0f, length(v)); }},
      {"anchor", [](Item& i, J v) { i.anchor = vec(v), i.anchored = true; }},
      {"scale",
       [](Item& i, J v) {
         // A single number scales both axes. A list needs both numbers, because a missing second
         // one reads as 0.
         i.scale = v.isArray() ? vec(v) : Vec{length(v), length(v)};
       }},
      {"rotation", [](Item& i, J v) { i.rotation = length(v); }},
      {"flip", [](Item& i, J v) { i.flipX = at(v, 0) != 0, i.flipY = at(v, 1) != 0; }},
      {"z", [](Item& i, J v) { i.z = static_cast<int>(length(v)); }},
      {"visible", [](Item& i, J v) { i.visible = number(v) != 0; }},
      {"touch", [](Item& i, J v) { i.touch = number(v) != 0; }},
      {"bright", [](Item& i, J v) { i.bright = number(v) != 0; }},
      {"color", [](Item& i, J v) { i.color = readColor(v), i.colored = true; }},
      {"opacity", [](Item& i, J v) { i.opacity = static_cast<int>(std::clamp(number(v), 0LL, 255LL)); }},
      {"picture", [](Item& i, J v) { i.picture = text(v); }},
      {"pressed", [](Item& i, J v) { i.pressed = text(v); }},
      {"disabled", [](Item& i, J v) { i.disabled = text(v); }},
      {"cross", [](Item& i, J v) { i.cross = text(v); }},
      {"crossDisabled", [](Item& i, J v) { i.crossDisabled = text(v); }},
      {"fill", [](Item& i, J v) { i.fill = text(v); }},
      {"thumb", [](Item& i, J v) { i.thumb = text(v); }},
      {"slice", [](Item& i, J v) { i.slice = rect(v), i.sliced = v.isArray() || number(v) != 0; }},
      {"part", [](Item& i, J v) { i.part = rect(v); }},
      {"keepSize", [](Item& i, J v) { i.keepSize = number(v) != 0; }},
      {"text", [](Item& i, J v) { i.text = text(v); }},
      {"key", [](Item& i, J v) { i.key = text(v); }},
      {"placeholder", [](Item& i, J v) { i.placeholder = text(v); }},
      {"fontSize", [](Item& i, J v) { i.fontSize = std::clamp(length(v), 0.0f, 500.0f); }},
      {"textColor", [](Item& i, J v) { i.textColor = readColor(v); }},
      {"align",
       [](Item& i, J v) {
         i.align = choose(v, {{"center", Align::Center}, {"right", Align::Right}}, Align::Left);
       }},
      {"valign",
       [](Item& i, J v) {
         i.valign = choose(v, {{"center", VAlign::Center}, {"bottom", VAlign::Bottom}}, VAlign::Top);
       }},
      {"font", [](Item& i, J v) { i.font = text(v); }},
      {"strip", [](Item& i, J v) { i.strip = text(v); }},
      {"cell", [](Item& i, J v) { i.cell = area(v); }},
      {"first",
       [](Item& i, J v) {
         // An empty text has no first character to take, so the default '0' stays. Only one byte
         // is kept.
         const std::string first = text(v);
         if (!first.empty()) i.first = first[0];
       }},
      {"background", [](Item& i, J v) { i.background = readColor(v); }},
      {"clip", [](Item& i, J v) { i.clip = number(v) != 0; }},
      {"percent", [](Item& i, J v) { i.percent = length(v); }},
      {"fromRight", [](Item& i, J v) { i.fromRight = number(v) != 0; }},
      {"direction",
       [](Item& i, J v) {
         using D = ScrollView::Direction;
         i.direction = choose(v, {{"horizontal", D::Horizontal}, {"both", D::Both}, {"none", D::None}}, D::Vertical);
       }},
      {"bounce", [](Item& i, J v) { i.bounce = number(v) != 0; }},
      {"margin", [](Item& i, J v) { i.margin = length(v); }},
      {"inner", [](Item& i, J v) { i.inner = area(v); }},
  };
  return all;
}

// Fills the item from an object and goes on with its children. The budget is passed by reference
// through the whole recursion, so it limits the tree and not each level; the outermost item isn't
// counted. Anything but an object leaves the item with its defaults.
void read(Item& item, const Json::Value& from, std::string_view file, int& left) {
  if (!from.isObject()) return;
  for (auto member = from.begin(); member != from.end(); ++member) {
    // The name comes as a pair of pointers, so the key is a view into the JSON value and needs no
    // copy.
    const char* end = nullptr;
    const char* name = member.memberName(&end);
    const std::string_view key(name, static_cast<size_t>(end - name));
    // An unknown property is logged and passed over. The two names excepted here are read
    // elsewhere: the children below, the animations by findLayout(), which looks for them in the
    // outermost object.
    if (const auto reader = readers().find(key); reader != readers().end())
      reader->second(item, *member);
    else if (key != "children" && key != "animations")
      logWarnOnce(formatted("%s: unknown property \"%s\"", file, key));
  }
  // Children that aren't objects are passed over before the budget is touched. The reference from
  // emplace_back() stays valid during the call, because the recursion adds to the child's own list
  // and not to this one.
  for (const Json::Value& child : list(from, "children"))
    if (child.isObject() && left-- > 0) read(item.children.emplace_back(), child, file, left);
}

// Tries each part with each known key and makes a track where at least one frame has that key.
// Frames at 0 and 1 with "scale" 1 and 2 give two tracks, ScaleX and ScaleY, both with the points
// (0, 1) and (1, 2), and a duration of 1 second.
LayoutFile::Animation readAnimation(const std::string& name, const Json::Value& from) {
  using Property = LayoutFile::Property;
  // "scale" is listed twice on purpose: each entry makes a track of its own from the same values.
  static const std::pair<const char*, Property> kNames[] = {{"x", Property::X},
                                                            {"y", Property::Y},
                                                            {"scale", Property::ScaleX},
                                                            {"scale", Property::ScaleY},
                                                            {"scaleX", Property::ScaleX},
                                                            {"scaleY", Property::ScaleY},
                                                            {"rotation", Property::Rotation},
                                                            {"opacity", Property::Opacity}};
  LayoutFile::Animation animation;
  animation.name = name;
  animation.loops = number(from, "loop") != 0;
  for (const Json::Value& part : list(from, "parts"))
    for (const auto& [key, property] : kNames) {
      LayoutFile::Track track{text(part, "widget"), property, {}};
      for (const Json::Value& frame : list(part, "frames"))
        if (const Json::Value& value = member(frame, key); !value.isNull())
          track.points.emplace_back(std::max(0.0f, length(member(frame, "t"))), length(value));
      // Frames may come in any order, but the duration below relies on the last point being the
      // latest. A stable sort keeps points with equal times in the order of the file, which
      // matters where a value jumps.
      std::stable_sort(track.points.begin(), track.points.end(), [](auto& a, auto& b) { return a.first < b.first; });
      if (track.points.empty()) continue;
      // The longest track sets the duration. This has to come before the track is moved away.
      animation.seconds = std::max(animation.seconds, track.points.back().first);
      animation.tracks.push_back(std::move(track));
    }
  return animation;
}

// A built-in layout wins over a file of the same name. Its faults are logged, but what could be
// read is still returned. For files, the log tells a missing one from one whose content isn't an
// object.
Json::Value readDescription(std::string_view file) {
  if (const BuiltInLayout* own = BuiltInLayout::find(file)) {
    std::vector<std::string> faults;
    Json::Value json = readShortLayout(own->text, own->source, faults);
    for (const std::string& fault : faults) logWarnOnce(fault);
    return json;
  }
  const std::optional<std::string> bytes = files::read(file);
  Json::Value json = bytes ? parseJson(*bytes) : Json::Value();
  if (!json.isObject()) logWarnOnce(formatted(bytes ? "Broken layout \"%s\"" : "No layout \"%s\"", file));
  return json;
}

}  // namespace

// "animations" isn't in the table because it belongs to the layout as a whole and fills no field
// of an item.
bool LayoutFile::hasKey(std::string_view key) { return readers().contains(key) || key == "animations"; }

namespace {

LayoutFile::Spy layoutSpy;

// Callers share the layout, so one that they still hold outlives the clearing of the store.
std::shared_ptr<const LayoutFile> findLayout(std::string_view file) {
  // With these two function types the map can be searched by a string_view, without building a
  // string for each lookup.
  static std::unordered_map<std::string, std::shared_ptr<const LayoutFile>, TextHash, std::equal_to<>> kept;
  static int version = 0;
  // This must come before the search, or a layout from before the change would be returned.
  if (files::changedSince(version)) kept.clear();
  if (const auto known = kept.find(file); known != kept.end()) return known->second;

  const Json::Value json = readDescription(file);
  std::shared_ptr<LayoutFile> layout;
  if (json.isObject()) {
    layout = std::make_shared<LayoutFile>();
    int left = kMostWidgets;
    read(layout->root, json, file, left);
    const Json::Value& animations = member(json, "animations");
    if (animations.isObject())
      for (const std::string& name : animations.getMemberNames())
        layout->animations.push_back(readAnimation(name, animations[name]));
  }
  // Null is stored as well, so a missing or broken file isn't read again at each lookup until
  // files change.
  kept.emplace(file, layout);
  return layout;
}

}  // namespace

std::shared_ptr<const LayoutFile> LayoutFile::find(std::string_view file) {
  // The spy gets the finished result, so the file is looked up even if the spy replaces it. The
  // replacement isn't stored.
  return layoutSpy ? layoutSpy(file, findLayout(file)) : findLayout(file);
}

void LayoutFile::setSpy(Spy spy) { layoutSpy = std::move(spy); }
