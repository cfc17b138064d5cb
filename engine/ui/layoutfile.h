#pragma once
#include <functional>
#include <memory>
#include <optional>

#include "engine/ui/scroll.h"

// A layout file as it was read. Trees are built from it without looking at the file again.
struct LayoutFile {
  enum class Kind {
    Widget,
    Panel,
    Image,
    Button,
    CheckBox,
    Text,
    Digits,
    FontText,
    Field,
    Bar,
    Slider,
    Scroll,
    List,
    Pages,
    Own
  };
  struct Item {
    Kind kind = Kind::Widget;
    int tag = -1, z = 0, opacity = 255;
    std::string ownKind, name;
    Vec place, anchor, scale{1, 1};
    Size size, cell, inner;
    Rect slice, part;
    Color color, textColor, background{0, 0, 0, 0};
    float rotation = 0, fontSize = 20, percent = 100, margin = 0;
    bool anchored = false, colored = false, visible = true, bright = true, sliced = false, keepSize = false;
    bool flipX = false, flipY = false, clip = false, fromRight = false, bounce = true;
    std::optional<bool> touch;
    char first = '0';
    Align align = Align::Left;
    VAlign valign = VAlign::Top;
    ScrollView::Direction direction = ScrollView::Direction::Vertical;
    std::string picture, pressed, disabled, cross, crossDisabled, fill, thumb, strip, font, text, key, placeholder;
    std::vector<Item> children;
  };
  Item root;

  // How one property of one widget goes over time, in straight lines between its points.
  enum class Property { X, Y, ScaleX, ScaleY, Rotation, Opacity };
  struct Track {
    std::string widget;  // "": the outermost one
    Property property;
    std::vector<std::pair<float, float>> points;  // seconds, value
  };
  struct Animation {
    std::string name;
    bool loops = false;
    float seconds = 0;
    std::vector<Track> tracks;
  };
  std::vector<Animation> animations;

  static bool hasKey(std::string_view key);  // whether widgets have it

  // None, and one line in the log, when the file is missing or broken.
  static std::shared_ptr<const LayoutFile> find(std::string_view file);

  // For tests: is told each file that find() is asked for, with what it has, and gives what the asker gets.
  using Found = std::shared_ptr<const LayoutFile>;
  using Spy = std::function<Found(std::string_view file, const Found& found)>;
  static void setSpy(Spy spy);
};
