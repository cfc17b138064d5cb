/*
 * Turns touches into control events, and draws buttons. A touch that hits an enabled control
 * highlights it and sends TouchDown. While the finger moves, the highlight follows whether it is
 * inside, and the end of the touch sends TouchUpInside or TouchUpOutside to the handlers
 * registered with on(). A button keeps its pictures and titles in one slot for each state, and
 * chooses by state() at each draw.
 */
#include "engine/ui/controls.h"

#include "engine/scene/taps.h"

Control::Control() = default;

bool Control::init() {
  takeTouches();
  return Node::init();
}

void Control::setEnabled(bool enabled) {
  enabled_ = enabled;
  changedLook();
}

void Control::setHighlighted(bool highlighted) {
  highlighted_ = highlighted;
  changedLook();
}

ControlState Control::state() const {
  // Highlighted comes first: a control that is disabled while a finger is on it still reports
  // Highlighted until the highlight is cleared.
  return highlighted_ ? ControlState::Highlighted : enabled_ ? ControlState::Normal : ControlState::Disabled;
}

void Control::on(ControlEvent event, const Handler& handler) {
  const std::pair<ControlEvent, Handler> entry{event, handler};
  // The same handler is stored once for each event, so that registering it twice doesn't call it
  // twice.
  if (std::find(handlers_.begin(), handlers_.end(), entry) == handlers_.end()) handlers_.push_back(entry);
}

void Control::removeHandlers(ControlEvent event) {
  std::erase_if(handlers_, [&](const auto& entry) { return entry.first == event; });
}

bool Control::calls(const Handler& handler) const {
  return std::ranges::any_of(handlers_, [&](const auto& entry) { return entry.second == handler; });
}

void Control::send(ControlEvent event) {
  const Ref<Control> held(kept() ? this : nullptr);
  // Handlers may add or remove handlers, which would invalidate a loop over handlers_ itself. Such
  // changes count from the next send(); a handler removed during this one is still called.
  const auto now = handlers_;
  for (const auto& [on, handler] : now)
    if (on == event) handler(this, event);
}

bool Control::hit(Vec world) const { return isShown() && contains(world) && visibleWindow().contains(world); }

bool Control::touchBegan(const Touch& touch) {
  if (!enabled_ || !hit(touch.now)) return false;
  taps::beganOn(*this);
  setHighlighted(true);
  send(ControlEvent::TouchDown);
  return true;
}

void Control::touchMoved(const Touch& touch) {
  const bool inside = hit(touch.now);
  // Only a change of side counts, so changedLook() isn't called for each move.
  if (inside != highlighted_) setHighlighted(inside);
}

void Control::touchEnded(const Touch& touch) {
  const Ref<Control> held(this);
  // Cleared before send(), so that handlers see the control in its released state.
  setHighlighted(false);
  send(hit(touch.now) ? ControlEvent::TouchUpInside : ControlEvent::TouchUpOutside);
}

void Control::touchCancelled(const Touch&) { setHighlighted(false); }

// ---------------------------------------------------------------- button

ControlButton::ControlButton(std::string_view normal, std::string_view highlighted, std::string_view disabled) {
  setAnchor(0.5f, 0.5f);
  if (!normal.empty()) setPicture(normal);
  if (!highlighted.empty()) setPicture(highlighted, ControlState::Highlighted);
  if (!disabled.empty()) setPicture(disabled, ControlState::Disabled);
}

void ControlButton::setPicture(std::string_view picture, ControlState state) {
  setBackground(make<NineSlice>(picture), state);
}

void ControlButton::setBackground(Ref<NineSlice> background, ControlState state) {
  Ref<NineSlice>& old = backgrounds_[slot(state)];
  // The first picture gives the button its size.
  if (state == ControlState::Normal && background && !old && width() <= 0 && height() <= 0)
    setSize(background->naturalSize());
  old = std::move(background);
}

void ControlButton::setTitle(const std::string& text, std::string_view font, ControlState state) {
  Ref<Node>& title = titles_[slot(state)];
  if (font.empty())
    title = make<Label>(text, 22);
  else
    title = make<BitmapLabel>(text, font);
}

void ControlButton::setGrey(bool grey) {
  for (const Ref<NineSlice>& background : backgrounds_)
    if (background) background->setGrey(grey);
  for (const Ref<Node>& title : titles_)
    if (title) title->setGrey(grey);
}

std::string ControlButton::title() const {
  const Ref<Node>& own = titles_[slot(state())];
  const Ref<Node>& shown = own ? own : titles_[0];
  return shown ? shown->shownText() : "";
}

void ControlButton::draw(Canvas& canvas) {
  const Transform own = canvas.transform();
  const int now = slot(state());
  const float zoom = zooms_ && isEnabled() && isHighlighted() ? 1.1f : 1;
  // Moves the origin so that the zoom keeps the middle in place. With a width of 100 and zoom 1.1
  // the shift is 50 * -0.1 = -5: the button reaches from -5 to 105, and 50 stays at 50.
  const Vec middle = size().middle(), shift = middle * (1 - zoom);
  const Transform zoomed = own * Transform{zoom, 0, 0, zoom, shift.x, shift.y};
  const auto show = [&](Node& node, Vec corner) {
    canvas.setTransform(zoomed * Transform{1, 0, 0, 1, corner.x, corner.y});
    // Pictures and titles aren't added as children, so the button hands them its opacity and
    // position itself.
    node.setOpacity(drawnOpacity());
    node.draw(canvas);
  };
  if (NineSlice* background = (backgrounds_[now] ? backgrounds_[now] : backgrounds_[0]).get()) {
    background->setSize(size());
    background->setColor(color());
    show(*background, {});
  }
  // Centres the title: one 40 wide in a button 100 wide starts at 50 - 20 = 30, plus the offset.
  if (Node* title = (titles_[now] ? titles_[now] : titles_[0]).get())
    show(*title, middle - title->size().middle() + titleOffset_);
  canvas.setTransform(own);
}
