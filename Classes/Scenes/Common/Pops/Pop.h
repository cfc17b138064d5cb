#pragma once
#include "Base/Page.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/scene/stage.h"
#include "engine/ui/layout.h"

// Base of all pops: a shade over the window that lets no touch through, and a board in its middle. Texts and buttons
// stand on the board, counted from its lower-left corner. Pops are no screens: they lie over the running scene,
// and call back who has opened them.
//   bool RenamePop::init() { return setUp({.board = "emailpop001.png"}) && ...; }
//   Pop::show<RenamePop>(name);
class Pop : public ColorLayer, public PageOrPop {
 public:
  struct Kind {
    std::string_view board = "emailpop001.png";  // "": no board
    int priority = -129;                         // its buttons come one before it
    bool closesOutside = false;                  // a tap beside the board closes it
    bool closesAnywhere = false;
  };

  // Makes a pop and lays it over the running scene; none when its init() fails. Without a scene it is not shown.
  template <class P, class... A>
  static P* show(A&&... arguments) {
    return over(stage::running(), make<P>(std::forward<A>(arguments)...));
  }
  // The newest lies over all others, wherever those are: it takes their touches, too.
  template <class P>
  static P* over(Node* parent, const Ref<P>& pop, int z = 0) {
    if (!parent || !pop) return nullptr;
    lay(*parent, pop, z);
    return pop.get();
  }

  // Over a screen, so that it goes with the screen; none given: over the running scene.
  template <class P>
  static P* overScreen(Node* screen, const Ref<P>& pop) {
    return screen ? over(screen, pop, 100) : over(stage::running(), pop);
  }

  virtual void close() { remove(); }
  // Closes it, and what it lay over goes on. The tap has only closed the pop: what the screen asks now, it asks by
  // itself, and again when it gets no answer.
  void closeThen(const Call<>& call);
  void closeThen(std::string_view notification);
  void closeAfter(float seconds);

  Node* board() const { return board_; }
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  // As a tap on what closes it, or on its only button. Several buttons are all left alone; without any the pop stays.
  bool backKey() override;
  bool isClosedBy(Node& touched) const;  // by the touch that is down
  // A tap has opened it, or the answer to what that has asked: it offers what was known then.
  bool isByTap() const { return isByTap_; }

 protected:
  bool setUp(const Kind& kind);
  int buttonPriority() const { return kind_.priority - 1; }
  void closesOutside(bool closes) { kind_.closesOutside = closes; }
  void setBoard(const Ref<Node>& board) { board_ = add(board, size().middle()); }  // another kind of board

  // Long texts get smaller until they fit between title and buttons.
  void fitMessage(Label& text) const;

  // In lines of this width, around the place.
  Label* addText(const std::string& text, float fontSize, float x, float y, float width = 340,
                 Align align = Align::Center);
  template <class T = Label>
  static T* addText(Node& on, const std::string& text, Vec place, const TextLook& look = {}) {
    return ::addText<T>(on, text, place, look);
  }
  ControlButton* addButton(std::string_view normal, std::string_view pressed, float x, float y, Tap tap);
  // The usual answers. Both stand at a quarter and three quarters of the board's width; one by itself in the middle.
  void addOkAndCancel(Tap ok, Tap cancel);
  void addOk(Tap tap) { addOk(tap, {board_->width() / 2, 55}); }
  void addOk(Tap tap, Vec place);
  void addCancel(Tap tap, Vec place);
  // For widgets, with their touches before the pop's.
  WidgetLayer* addWidgets(Node& on) { return on.add(make<WidgetLayer>(kind_.priority - 1, false)); }
  // A layout export in the middle of the window.
  Widget* addLayout(std::string_view file);

 private:
  static void lay(Node& parent, const Ref<Pop>& pop, int z);

  Kind kind_;
  Node* board_ = nullptr;
  bool beganInside_ = false, isByTap_ = false;
};
