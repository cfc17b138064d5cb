#pragma once
#include "engine/ui/widget.h"

// An area that contains other widgets. Their positions count from its lower-left corner.
class Panel : public Widget {
 public:
  Panel() = default;
  Panel(float width, float height) { setSize(width, height); }
  void setBackground(Color color) { background_ = color; }  // drawn with the opacity of the colour
  void setBackground(std::string_view picture, bool nineSlice = false, const Rect& middle = {});
  void setClipping(bool clips) { clips_ = clips; }
  bool clips() const override { return clips_; }
  bool hasPicture() const override { return bool(picture_); }
  void draw(Canvas& canvas) override;

 private:
  Color background_{0, 0, 0, 0};
  Ref<Node> picture_;
  bool clips_ = false;
};

// Base of the other widgets in this file: the positions of their children count from the widget's anchor point.
class PointWidget : public Widget {
 public:
  PointWidget() { setAnchor(0.5f, 0.5f); }

 protected:
  Vec childOrigin() const override { return {anchor().x * size().width, anchor().y * size().height}; }
};

class ImageView : public PointWidget {
 public:
  explicit ImageView(std::string_view picture = "");
  bool load(std::string_view picture);  // also takes the picture's size, unless setKeepsSize(true) was called
  void setKeepsSize(bool keeps) { keepsSize_ = keeps; }
  void setNineSlice(const Rect& middle = {});
  void setPart(const Rect& part);
  void setFlip(bool x, bool y);
  void setGrey(bool grey) override;
  bool hasPicture() const override { return bool(picture_); }
  const std::string& pictureName() const { return name_; }
  void draw(Canvas& canvas) override;

 private:
  std::string name_;
  Ref<Picture> picture_;
  Rect part_, middle_;
  bool keepsSize_ = false, nineSlice_ = false, flipX_ = false, flipY_ = false;
  Canvas::Shade shade_ = Canvas::Shade::Tinted;
};

class Button : public PointWidget {
 public:
  explicit Button(std::string_view normal = "", std::string_view pressed = "", std::string_view disabled = "");
  void load(std::string_view normal, std::string_view pressed = "", std::string_view disabled = "");
  void setNineSlice(const Rect& middle = {});
  void setCaption(const std::string& text, float fontSize = 22, Color color = colors::white);
  std::string caption() const;
  void setZooms(bool zooms) { zooms_ = zooms; }  // whether the button grows a little while it is pressed; on by default
  void setHighlighted(bool highlighted);         // keeps the pressed look, for example for the chosen tab
  void setBright(bool bright) override;
  void setGrey(bool grey) override { grey_ = grey; }
  bool hasPicture() const override { return bool(pictures_[0]); }
  std::string shownText() const override { return caption(); }
  void draw(Canvas& canvas) override;

 protected:
  void look(bool pressed) override;

 private:
  std::string names_[3];
  Ref<Picture> pictures_[3];
  Ref<Label> caption_;
  Rect middle_;
  bool nineSlice_ = false, zooms_ = true, pressed_ = false, highlighted_ = false, grey_ = false;
};

class CheckBox : public PointWidget {
 public:
  enum class Event { Selected = 0, Unselected = 1 };
  CheckBox() { setTouchable(true); }
  CheckBox(std::string_view box, std::string_view cross);
  void load(std::string_view box, std::string_view boxPressed, std::string_view cross,
            std::string_view boxDisabled = "", std::string_view crossDisabled = "");
  void setSelected(bool selected) { selected_ = selected; }  // does not call the function of onChange()
  bool isSelected() const { return selected_; }
  template <class U, class T, class... P>
  void onChange(U* to, void (T::*method)(P...)) {
    change_ = Call<Widget*, Event>(to, method);
    setTouchable(true);
  }
  void released(const Touch& touch, bool inside) override;
  void draw(Canvas& canvas) override;

 protected:
  void look(bool pressed) override { pressed_ = pressed; }

 private:
  Ref<Picture> pictures_[5];
  bool selected_ = false, pressed_ = false;
  Call<Widget*, Event> change_;
};

// A text. With an area it is laid out inside that; otherwise the widget is as large as the text.
class TextView : public PointWidget, public TextTarget {
 public:
  explicit TextView(const std::string& text = "", float fontSize = 20, Color color = colors::white);
  void setText(const std::string& text) override;
  void setText(long long number) { setText(std::to_string(number)); }
  const std::string& text() const override { return label_->text(); }
  void setFontSize(float size);
  void setArea(Size area);  // (0, 0): no area
  void setAlign(Align align, VAlign valign = VAlign::Top);
  void setColor(Color color) override;
  void setOpacity(int opacity) override;
  void setOutline(Color color, float width) { label_->setOutline(color, width); }
  void setGrey(bool grey) override { label_->setGrey(grey); }
  Label& label() { return *label_; }
  Size size() const override { return label_->size(); }
  void draw(Canvas& canvas) override;
  std::string shownText() const override { return text(); }

 private:
  Ref<Label> label_;
};

// A text in a picture font (setFont), or digits from a strip of pictures (setStrip).
class PictureTextView : public PointWidget, public TextTarget {
 public:
  PictureTextView() = default;
  PictureTextView(const std::string& text, std::string_view font);
  PictureTextView(const std::string& text, std::string_view strip, float cellWidth, float cellHeight, char first);
  void setText(const std::string& text) override;
  void setText(long long number) { setText(std::to_string(number)); }
  const std::string& text() const override { return text_; }
  void setStrip(std::string_view strip, float cellWidth, float cellHeight, char first);
  void setFont(std::string_view font);
  void setGrey(bool grey) override;
  Size size() const override;
  void draw(Canvas& canvas) override;
  std::string shownText() const override { return text_; }

 private:
  std::string text_;
  Ref<BitmapLabel> bitmap_;
  Ref<AtlasLabel> atlas_;
};

class LoadingBar : public PointWidget {
 public:
  explicit LoadingBar(std::string_view picture = "");
  void load(std::string_view picture);
  void setPercent(float percent);  // 0 to 100; the bar grows from left to right
  float percent() const { return percent_; }
  void setFromRight(bool fromRight) { fromRight_ = fromRight; }
  void draw(Canvas& canvas) override;

 private:
  Ref<Picture> picture_;
  float percent_ = 100;
  bool fromRight_ = false;
};

// A track, its filled part and a thumb. Code can set the value, and the player can if the widget is touchable.
class SliderView : public PointWidget {
 public:
  SliderView() = default;
  SliderView(std::string_view track, std::string_view fill, std::string_view thumb);
  void load(std::string_view track, std::string_view fill, std::string_view thumb);
  void setPercent(int percent);
  int percent() const { return percent_; }
  template <class U, class T, class... P>
  void onChange(U* to, void (T::*method)(P...)) {
    change_ = Call<Widget*>(to, method);
  }
  void pressed(const Touch& touch) override;
  void dragged(const Touch& touch) override;
  void draw(Canvas& canvas) override;

 private:
  void follow(Vec world);
  Ref<Picture> pictures_[3];
  int percent_ = 0;
  Call<Widget*> change_;
};
