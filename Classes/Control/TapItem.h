#pragma once
#include "engine/draw/sprite.h"

// Base of pictures that are tapped as a whole: cards, goods, posters. The handler takes the item, or no argument. The
// item takes touches as soon as it has a handler.
class TapItem : public Sprite {
 public:
  struct TouchOptions {
    int priority = 0;
    bool swallows = true;
    bool refusesHidden = false;  // whether a hidden item lets touches through; otherwise it takes and ignores them
    bool needsHandler = false;   // whether the item stops taking touches when its handler is removed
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
  virtual bool isTouchInside(Vec world) const;  // whether the point lies in the visible part of the item
  virtual void tapped();

 private:
  TouchOptions options_;
  Handler tap_;
};
