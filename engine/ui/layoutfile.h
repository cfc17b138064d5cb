#pragma once
#include <functional>
#include <memory>
#include <optional>

#include "engine/ui/scroll.h"

// The content of a layout file. It is read once, and loadLayout() builds widget trees from it.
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

  // An animated property of a widget. Between the points its value changes linearly.
  enum class Property { X, Y, ScaleX, ScaleY, Rotation, Opacity };
  struct Track {
    std::string widget;  // "": the outermost widget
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

  static bool hasKey(std::string_view key);  // whether widgets can have it

  // Returns null if the file is missing or broken; the log then has a line about it.
  static std::shared_ptr<const LayoutFile> find(std::string_view file);

  // For tests: the function is called with each file that find() looks up, and with the result, which it may replace.
  using Found = std::shared_ptr<const LayoutFile>;
  using Spy = std::function<Found(std::string_view file, const Found& found)>;
  static void setSpy(Spy spy);
};
