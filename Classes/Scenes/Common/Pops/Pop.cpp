/*
 * Places pops in front of each other, orders their touches and decides what closes them. setUp()
 * comes first, since it fixes the touch priority that buttons and widget layers build on, and
 * lay() then adds the pop to the node tree. A touch is judged by where it began: touchBegan()
 * stores that, and touchEnded() and isClosedBy() rely on it. backKey() works without a touch and
 * searches the pop's nodes for a button to press.
 */
#include "Scenes/Common/Pops/Pop.h"

#include "Control/TouchLevel.h"
#include "Net/ResponseToTap.h"
#include "engine/scene/actions.h"
#include "engine/scene/taps.h"

namespace {

// The header writes the default priority as a number; this keeps it equal to the shared constant.
static_assert(Pop::Kind{}.priority == touchlevel::kPops);

// Returns the touch priority of a new pop: before all visible pops, their buttons, and what is on these.
int aheadOfPops(Node& node, int priority) {
  if (!node.isVisible()) return priority;
  constexpr int kOnAPop = 5;
  // A visible pop at -129 has its buttons at -130. The new pop gets -134, which comes before both.
  if (as<Pop>(&node) && node.takesTouches()) priority = std::min(priority, node.touchPriority() - kOnAPop);
  for (const Ref<Node>& child : node.children()) priority = aheadOfPops(*child, priority);
  return priority;
}

// Collects all visible controls and widgets that react to a tap.
void gatherAnswers(const Node& node, std::vector<Ref<Node>>& all) {
  for (const Ref<Node>& child : node.children()) {
    // What is inside a hidden node can't be seen either, so its children are skipped too. Those of
    // a disabled control are still searched.
    if (!child->isVisible()) continue;
    const auto* control = as<Control>(child.get());
    const auto* widget = as<Widget>(child.get());
    if ((control && control->isEnabled()) || (widget && widget->isTouchable())) all.push_back(child);
    gatherAnswers(*child, all);
  }
}

// Whether this is the button that closes the pop. Such buttons are known by their names.
bool isCloser(const Ref<Node>& answer) {
  constexpr const char* kWords[] = {"close", "cancel", "quxiao"};
  return std::ranges::any_of(kWords, [&](const char* word) { return answer->name().find(word) != std::string::npos; });
}

void tap(Node& answer) {
  if (auto* control = as<Control>(&answer)) return control->send(ControlEvent::TouchUpInside);
  if (auto* widget = as<Widget>(&answer)) widget->sendTouch(TouchEvent::Ended);
}

// Whether something visible or touchable is at this point. Plain containers do not count: a layout's root may be as
// large as the window.
bool showsAt(const Node& node, Vec place) {
  if (!node.isVisible()) return false;
  const bool inside = node.contains(place);
  const auto* widget = as<Widget>(&node);
  if (inside && (node.hasPicture() || (widget && widget->isTouchable()))) return true;
  // A node that clips shows nothing beyond its edges. Children of other nodes may stick out, so
  // they are tested even if the point is outside their parent.
  return (inside || !node.clips()) &&
         std::ranges::any_of(node.children(), [&](const Ref<Node>& child) { return showsAt(*child, place); });
}

}  // namespace

void Pop::lay(Node& parent, const Ref<Pop>& pop, int z) {
  // Noted now, because both flags describe only what is running at this moment.
  pop->isByTap_ = taps::CausedByTap::now || isInResponseToTap;
  const auto isOther = [&](const Ref<Node>& node) {
    return node->isVisible() && as<Pop>(node.get()) && !parent.isBelow(node.get());
  };
  // Ends as the highest node that directly holds another visible pop. If "parent" is in a screen
  // and a pop lies directly in the scene, the new pop goes into the scene too. Pops that contain
  // "parent" don't count.
  Node* place = &parent;
  for (Node* above = &parent; above; above = above->parent())
    if (std::ranges::any_of(above->children(), isOther)) place = above;
  for (const Ref<Node>& node : place->children())
    if (isOther(node)) z = std::max(z, node->z());
  place->add(pop, Vec{}, as<Scene>(place) ? 0 : z);
}

bool Pop::setUp(const Kind& kind) {
  kind_ = kind;
  if (Scene* scene = stage::running()) kind_.priority = aheadOfPops(*scene, kind.priority);
  takeTouches(kind_.priority);
  // Without a picture, board_ stays null until addLayout() or setBoard(). addText() and the button
  // methods need a board, so they must come later.
  if (!kind.board.empty()) board_ = add(make<Sprite>(kind.board), size().middle());
  return true;
}

void Pop::closeThen(const Call<>& call) {
  // remove() may drop the last other reference to the pop, and "call" may be one of its members.
  const Ref<Pop> held(this);
  const taps::CausedByTap byItself(false);
  remove();
  call();
}

void Pop::closeThen(std::string_view notification) {
  const taps::CausedByTap byItself(false);
  remove();
  notifications::post(notification);
}

void Pop::closeAfter(float seconds) { run(act::sequence({act::delay(seconds), act::call(this, &Pop::close)})); }

bool Pop::touchBegan(const Touch& touch) {
  // A drag from the board onto the shade therefore doesn't close a pop with closesOutside, while
  // one from the shade onto the board does.
  beganInside_ = board_ && showsAt(*board_, touch.now);
  if (kind_.closesAnywhere || (kind_.closesOutside && !beganInside_)) taps::beganOn(*this);
  // Takes the touch even if it closes nothing, so that nothing behind the pop reacts.
  return true;
}

void Pop::touchEnded(const Touch&) {
  if (kind_.closesAnywhere || (kind_.closesOutside && !beganInside_)) close();
}

bool Pop::backKey() {
  // The button pressed below may close the pop while this method is still running.
  const Ref<Pop> held(this);
  std::vector<Ref<Node>> answers;
  gatherAnswers(*this, answers);
  // With "ok" and "cancel", this presses "cancel". A lone "ok" is pressed by the last branch, so
  // its callback runs as after a tap.
  if (const auto closer = std::ranges::find_if(answers, isCloser); closer != answers.end())
    tap(**closer);
  else if (kind_.closesAnywhere || kind_.closesOutside || answers.size() > 1)
    close();
  else if (!answers.empty())
    tap(*answers.front());
  return true;
}

bool Pop::isClosedBy(Node& touched) const {
  if (&touched == this) return kind_.closesAnywhere || (kind_.closesOutside && !beganInside_);
  auto* self = const_cast<Pop*>(this);
  const auto* widget = as<Widget>(&touched);
  const auto* control = as<Control>(&touched);
  // A button is recognised by its name or by calling Pop::close directly. One that closes the pop
  // within its own callback, such as "ok" in CsCommonPop, gives false.
  return isCloser(Ref(&touched)) || (widget && widget->calls({self, &Pop::close})) ||
         (control && control->calls({self, &Pop::close}));
}

Label* Pop::addText(const std::string& text, float fontSize, float x, float y, float width, Align align) {
  Label* label = board_->add(make<Label>(text, fontSize, Size{width, 0}, align), x, y);
  label->setAnchor(0.5f, 0.5f);
  return label;
}

void Pop::fitMessage(Label& text) const {
  constexpr float kTitle = 80, kButtons = 92, kSmallest = 13;
  // A board 300 high leaves 300 - 80 - 92 = 128 for the text. At size 13 the shrinking stops, even
  // if the text is still higher.
  const float room = board_->height() - kTitle - kButtons;
  while (text.height() > room && text.fontSize() > kSmallest) text.setFontSize(text.fontSize() - 1);
}

ControlButton* Pop::addButton(std::string_view normal, std::string_view pressed, float x, float y, Tap tap) {
  // One step before the pop, which takes every touch that reaches it; otherwise the button would
  // never get any.
  return board_->add(GmControl::createButton(normal, pressed, "", tap, kind_.priority - 1), x, y);
}

void Pop::addOkAndCancel(Tap ok, Tap cancel) {
  addOk(ok, {board_->width() * 0.25f, 55});
  addCancel(cancel, {board_->width() * 0.75f, 55});
}

void Pop::addOk(Tap tap, Vec place) {
  addButton("quding001_1t.png", "quding001_2t.png", place.x, place.y, tap)->setName("ok");
}

void Pop::addCancel(Tap tap, Vec place) {
  addButton("quxiao001_1t.png", "quxiao001_2t.png", place.x, place.y, tap)->setName("cancel");
}

Widget* Pop::addLayout(std::string_view file) {
  auto* root = addWidgets(*this)->add(loadLayout(file), size().middle());
  root->setAnchor(0.5f, 0.5f);
  // An earlier board stays, so texts and buttons keep counting from its corner.
  if (!board_) board_ = root;
  return root;
}
