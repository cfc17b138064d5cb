#pragma once
#include "engine/draw/sprite.h"

// Base of everything that is tapped as a whole: cards, goods, posters, marks. The handler gets the item, or nothing.
// Touches begin with the first handler and go through the node's own priority.
class TapItem : public Sprite {
 public:
  struct TouchOptions {
    int priority = 0;
    bool swallows = true;
    bool refusesHidden = false;  // else a hidden one still takes the touch, and does nothing with it
    bool needsHandler = false;   // else it goes on taking touches when its handler is taken away
  };
  using Sprite::Sprite;

  using Handler = Call<Node*>;
  void setSelectorWithTarget(const Handler& handler);
  template <class U, class T, class... P>
  void onTap(U* to, void (T::*method)(P...)) {
    setSelectorWithTarget(Handler(to, method));
  }
  void setTouchEnabled(bool enabled);
  void setSwallows(bool swallows);
  void setRefusesHidden(bool refuses) { options_.refusesHidden = refuses; }

  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;

 protected:
  void setTouchOptions(const TouchOptions& options);
  virtual bool isTouchInside(Vec world) const;  // its own area, where it is not clipped away
  virtual void tapped();

 private:
  TouchOptions options_;
  Handler tap_;
};
