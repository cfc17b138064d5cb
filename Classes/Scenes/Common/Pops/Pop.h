#pragma once
#include "Base/Page.h"
#include "Control/GmControl.h"
#include "Scenes/Common/Labels/InLine.h"
#include "engine/scene/stage.h"
#include "engine/ui/layout.h"

// Base of all pops: a shade over the window that blocks all touches, with a board in its middle. Positions of texts and
// buttons count from the board's lower left corner. Pops are added to the running scene, and call back the screen that
// has opened them.
//   bool RenamePop::init() { return setUp({.board = "emailpop001.png"}) && ...; }
//   Pop::show<RenamePop>(name);
class Pop : public ColorLayer, public PageOrPop {
 public:
  struct Kind {
    std::string_view board = "emailpop001.png";  // "": no board
    int priority = -129;         // touch priority: the smallest comes first. setUp() lowers it if other pops are open
    bool closesOutside = false;  // a tap beside the board closes it
    bool closesAnywhere = false;
  };

  // Creates a pop and shows it over the running scene. Returns null if there is no scene or if init() fails.
  template <class P, class... A>
  static P* show(A&&... arguments) {
    return over(stage::running(), make<P>(std::forward<A>(arguments)...));
  }
  // Shows the pop in front of all others, and before them in the order of touches. If a node above "parent" holds other
  // pops, the pop is added there.
  template <class P>
  static P* over(Node* parent, const Ref<P>& pop, int z = 0) {
    if (!parent || !pop) return nullptr;
    lay(*parent, pop, z);
    return pop.get();
  }

  // Adds the pop to a screen, so that both disappear together. Without a screen, it is added to the running scene.
  template <class P>
  static P* overScreen(Node* screen, const Ref<P>& pop) {
    return screen ? over(screen, pop, 100) : over(stage::running(), pop);
  }

  virtual void close() { remove(); }
  // Closes the pop and calls back. Requests sent by the callback count as the screen's own questions, not as orders by
  // the tap: they are repeated after a failure.
  void closeThen(const Call<>& call);
  void closeThen(std::string_view notification);
  void closeAfter(float seconds);

  Node* board() const { return board_; }
  bool touchBegan(const Touch& touch) override;
  void touchEnded(const Touch& touch) override;
  // Presses the closing button if there is one. Otherwise closes the pop if a tap could close it, or if it has several
  // buttons. Else presses its only button; without any, the pop stays open.
  bool backKey() override;
  bool isClosedBy(Node& touched) const;  // whether the present touch, on this node, will close the pop
  // Whether a tap has opened the pop, directly or through the response to a question that the tap has sent. What such a
  // pop offers may become outdated.
  bool isByTap() const { return isByTap_; }

 protected:
  bool setUp(const Kind& kind);
  int buttonPriority() const { return kind_.priority - 1; }
  void closesOutside(bool closes) { kind_.closesOutside = closes; }
  // Uses this node as the board, if a picture is not enough.
  void setBoard(const Ref<Node>& board) { board_ = add(board, size().middle()); }

  // Long texts get smaller until they fit between title and buttons.
  void fitMessage(Label& text) const;

  // Adds a text to the board, wrapped to "width" and centred on the position.
  Label* addText(const std::string& text, float fontSize, float x, float y, float width = 340,
                 Align align = Align::Center);
  template <class T = Label>
  static T* addText(Node& on, const std::string& text, Vec place, const TextLook& look = {}) {
    return ::addText<T>(on, text, place, look);
  }
  ControlButton* addButton(std::string_view normal, std::string_view pressed, float x, float y, Tap tap);
  // The usual buttons. Two of them are at a quarter and three quarters of the board's width, a single one is in the
  // middle.
  void addOkAndCancel(Tap ok, Tap cancel);
  void addOk(Tap tap) { addOk(tap, {board_->width() / 2, 55}); }
  void addOk(Tap tap, Vec place);
  void addCancel(Tap tap, Vec place);
  // Adds a layer for widgets, which get touches before the pop.
  WidgetLayer* addWidgets(Node& on) { return on.add(make<WidgetLayer>(kind_.priority - 1, false)); }
  // Shows a layout file in the middle of the window. It becomes the board if there is none.
  Widget* addLayout(std::string_view file);

 private:
  static void lay(Node& parent, const Ref<Pop>& pop, int z);

  Kind kind_;
  Node* board_ = nullptr;
  bool beganInside_ = false, isByTap_ = false;
};
