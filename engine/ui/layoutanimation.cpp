// Animations of a layout file, by name, beside its outermost widget:
//
//   "animations": {"startAnim": {"loop": false, "parts": [
//     {"widget": "title", "frames": [{"t": 0, "y": 900, "opacity": 0}, {"t": 0.3, "y": 700, "opacity": 255}]}]}}
//
// "t" is in seconds; the other keys are x, y, scale, scaleX, scaleY, rotation and opacity. Between two frames that have
// a key, its value changes linearly. Without "widget" the outermost widget moves.
#include "engine/base/whole.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"
#include "engine/ui/layoutfile.h"

namespace {

class PlayedLayout : public Action {
 public:
  PlayedLayout(std::shared_ptr<const LayoutFile> file, const LayoutFile::Animation& animation, Widget& root,
               Call<> done)
      : Action(animation.seconds), file_(std::move(file)), animation_(animation), root_(&root), done_(done) {
    for (const LayoutFile::Track& track : animation.tracks)
      widgets_.emplace_back(track.widget.empty() ? &root : root.find(track.widget));
  }

  void update(float part) override {
    const float now = part * seconds();
    for (size_t i = 0; i < widgets_.size(); ++i)
      if (Node* widget = widgets_[i].get()) set(*widget, animation_.tracks[i], now);
    if (part >= 1) done_();
  }
  Ref<Action> copy() const override { return make<PlayedLayout>(file_, animation_, *root_.get(), done_); }

 private:
  static float valueAt(const LayoutFile::Track& track, float now) {
    const auto& points = track.points;
    size_t next = 0;
    while (next < points.size() && points[next].first <= now) ++next;
    if (next == 0) return points.front().second;
    if (next == points.size()) return points.back().second;
    const auto& [from, before] = points[next - 1];
    const auto& [to, after] = points[next];
    return before + (after - before) * (now - from) / (to - from);
  }
  static void set(Node& widget, const LayoutFile::Track& track, float now) {
    using Property = LayoutFile::Property;
    const float value = valueAt(track, now);
    switch (track.property) {
      case Property::X:
        return widget.setX(value);
      case Property::Y:
        return widget.setY(value);
      case Property::ScaleX:
        return widget.setScale(value, widget.scaleY());
      case Property::ScaleY:
        return widget.setScale(widget.scaleX(), value);
      case Property::Rotation:
        return widget.setRotation(value);
      case Property::Opacity:
        return widget.setOpacity(toWhole(value));
    }
  }

  std::shared_ptr<const LayoutFile> file_;  // owns animation_
  const LayoutFile::Animation& animation_;
  Weak<Widget> root_;
  std::vector<Weak<Node>> widgets_;
  Call<> done_;
};

int tagOf(std::string_view name) { return static_cast<int>(std::hash<std::string_view>{}(name) | 0x40000000); }

}  // namespace

void playLayoutAnimation(std::string_view file, Widget& root, std::string_view name, Call<> done) {
  stopLayoutAnimation(file, root, name);
  const std::shared_ptr<const LayoutFile> layout = LayoutFile::find(file);
  if (layout)
    for (const LayoutFile::Animation& animation : layout->animations)
      if (animation.name == name) {
        const Ref<PlayedLayout> motion(make<PlayedLayout>(layout, animation, root, animation.loops ? Call<>() : done));
        motion->update(0);  // shows the first frame at once instead of at the next step
        root.run(animation.loops ? act::forEver(motion) : Ref<Action>(motion), tagOf(name));
        return;
      }
  done();
}

void stopLayoutAnimation(std::string_view, Widget& root, std::string_view name) { root.stopAction(tagOf(name)); }
