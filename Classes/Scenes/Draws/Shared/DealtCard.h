#pragma once
#include "engine/ui/widgets.h"

// A card of a hand, face down or face up. While touches are allowed, a tap turns it over. The subclass draws the face.
class DealtCard : public Widget {
 public:
  enum State { FaceDown, FaceUp, Turning };
  DealtCard(int place, const char* back, const char* front);

  int place() const { return place_; }  // 1 to 5
  int face() const { return face_; }    // 0: the card has no face yet
  State state() const { return state_; }

  void deal(int face, bool canTouch);   // only a card that is face down gets the new face
  void reset(bool animated);            // turns the card face down and removes its face
  virtual void setSame(bool same) = 0;  // whether another card of the hand has the same face

 protected:
  virtual void showFace(int face) = 0;
  virtual void showTouchable(bool) {}
  ImageView* back() const { return back_; }
  ImageView* front() const { return front_; }

 private:
  void setCanTouch(bool can);
  void touchCallBack();
  void turn(Widget& from, Widget& to, void (DealtCard::*done)());
  void turnToFront() { turn(*back_, *front_, &DealtCard::toFrontCb); }
  void turnToBack() { turn(*front_, *back_, &DealtCard::toBackCb); }
  void toFrontCb() { state_ = FaceUp; }
  void toBackCb() { state_ = FaceDown; }

  int place_, face_ = 0;
  State state_ = FaceDown;
  bool canTouch_ = false;
  ImageView *back_, *front_;
};
