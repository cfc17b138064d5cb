#pragma once
#include "Control/GmControl.h"
#include "Control/TapItem.h"

// A picture that can be tapped; onTap() sets its handler.
class GmTouchSprite : public TapItem {
 public:
  explicit GmTouchSprite(std::string_view picture) : TapItem(picture) {}
};

// A check box with a single picture, which grows when the box is selected. Layouts call it "GmCheckBox".
class GmCheckBox : public ImageView {
 public:
  using ImageView::ImageView;
  bool init() override;
  void setSelectedState(bool selected);
  bool getSelectedState() const { return selected_; }
  // Adds a child that grows with the picture. "place" is relative to the picture's lower left corner.
  template <class T>
  T* addSubChild(const Ref<T>& child, Vec place, int tag = -1) {
    const Vec own = place - childOrigin();
    return addNode(child, own.x, own.y, 0, tag);
  }
  Node* getSubChildByTag(int tag) const { return child(tag); }
  template <class U, class T, class... P>
  void onChange(U* to, void (T::*method)(P...)) {
    change_ = Call<Widget*, CheckBox::Event>(to, method);
  }

 protected:
  void released(const Touch& touch, bool inside) override;

 private:
  bool selected_ = false;
  Call<Widget*, CheckBox::Event> change_;
};

// A text that blinks as long as it is on stage.
class BlinkLabel : public TextView {
 public:
  using TextView::TextView;
  void onEnter() override;
  void onExit() override;
};

// A switch with one picture for on and one for off. A tap changes it.
class GmSwitchButton : public Node {
 public:
  GmSwitchButton(std::string_view on, std::string_view off);
  void setButtonStatus(bool on);  // does not call the handler
  bool getButtonStatus() const { return status_; }
  void setSelectorWithTarget(const Call<GmSwitchButton*>& handler) { changed_ = handler; }

 private:
  void flip();
  ControlButton *on_, *off_;
  bool status_ = true;
  Call<GmSwitchButton*> changed_;
};
