/*
 * Checks how widgets receive touches and lay out text, by building small trees on the layer of the
 * fixture and tapping, dragging or typing. Touches run from the frontmost widget backwards, and
 * the record of each listener shows who got them. The later tests measure scrolled and wrapped
 * text and the states of a button. Several checks depend on the state left by those before them,
 * so their order matters.
 */
#include <gtest/gtest.h>

#include "engine/base/log.h"
#include "engine/ui/controls.h"
#include "engine/ui/richtext.h"
#include "engine/ui/scroll.h"
#include "engine/ui/textarea.h"
#include "tests/engine/ui.h"

namespace {

TEST_F(UiKit, TheFrontmostTouchableWidgetGetsTheTouch) {
  Listener back, front;
  Panel* below = layer_->add(panel(400, 400));
  // The holder has no size of its own, so clipping it hides all it contains. The front panel
  // covers 100 to 200 in both directions: a tap at 150 lies on both panels, one at 50 only on the
  // rear one.
  Panel* holder = layer_->add(panel(0, 0, 100, 100));
  Panel* above = holder->add(panel(100, 100));
  below->onTap(&back, &Listener::tap);
  above->onTouch(&front, &Listener::touch);

  tap({150, 150});
  EXPECT_EQ(front.take(), "02");
  EXPECT_EQ(back.take(), "");
  tap({50, 50});
  EXPECT_EQ(back.take(), "t");

  touches::press({150, 150});
  // The finger lifts over the rear panel, but the touch stays with the widget on which it began. A
  // tap wrongly passed on would show up as a second letter in the first case below.
  touches::lift({350, 350});
  EXPECT_EQ(front.take(), "03");

  struct Case {
    const char* name;
    void (*change)(Panel&, Panel&);
    void (*undo)(Panel&, Panel&);
  };
  // Each change is undone before the next case, so that every case starts from the same tree.
  for (const Case& c :
       {Case{"hidden", [](Panel&a, Panel&) { a.setVisible(false); }, [](Panel&a, Panel&) { a.setVisible(true); }},
        Case{"below a hidden one", [](Panel&, Panel&h) { h.setVisible(false); },
             [](Panel&, Panel&h) { h.setVisible(true); }},
        Case{"clipped away", [](Panel&, Panel&h) { h.setClipping(true); },
             [](Panel&, Panel&h) { h.setClipping(false); }},
        Case{"untouchable", [](Panel&a, Panel&) { a.setTouchable(false); },
             [](Panel&a, Panel&) { a.setTouchable(true); }},
        Case{"behind", [](Panel&, Panel&h) { h.setZ(-1); }, [](Panel&, Panel&h) { h.setZ(0); }}}) {
    c.change(*above, *holder);
    tap({150, 150});
    EXPECT_EQ(front.take(), "") << c.name;
    EXPECT_EQ(back.take(), "t") << c.name;
    c.undo(*above, *holder);
  }
  // A transparent widget still takes touches, unlike a hidden one.
  above->setOpacity(0);
  tap({150, 150});
  EXPECT_EQ(front.take(), "02");
}

TEST_F(UiKit, ANestedLayerGetsTouchesFirstAndPassesOnThoseBesideItsWidgets) {
  Listener outer, inner;
  layer_->add(panel(640, 1000))->onTap(&outer, &Listener::tap);
  WidgetLayer* nested = layer_->add(make<WidgetLayer>());
  nested->setPosition(100, 100);
  Panel* button = nested->add(panel(50, 50));
  button->onTap(&inner, &Listener::tap);
  tap({120, 120});
  EXPECT_EQ(inner.take(), "t");
  EXPECT_EQ(outer.take(), "");
  // The inner button ends at 150, so this tap misses it, and the nested layer lets the touch
  // through.
  tap({300, 300});
  EXPECT_EQ(outer.take(), "t");
  nested->refuseTouches();
  tap({120, 120});
  EXPECT_EQ(inner.take(), "");
}

struct Leaver : Widget {
  void leave() { remove(); }
};

TEST_F(UiKit, AWidgetMayRemoveItselfWhileItIsTouched) {
  auto widget = make<Leaver>();
  widget->setSize(100, 100);
  widget->onTap(widget.get(), &Leaver::leave);
  layer_->add(widget);
  // Drops the test's own reference, so that only the layer still holds the widget when its handler
  // removes it.
  widget = {};
  tap({50, 50});
  EXPECT_TRUE(layer_->children().empty());
}

TEST_F(UiKit, TagsAndRemoveAllTreatWidgetsAndPlainNodesSeparately) {
  auto root = make<Panel>(100, 100);
  // It is the way of adding that counts, not the type: this panel is added as a plain node and so
  // survives removeAll(). Of the three children two remain.
  Node* plain = root->addNode(make<Panel>(1, 1), 0, 0, 0, 7);
  root->addNode(make<Node>(), 0, 0, 0, 7);
  Panel* widget = root->add(make<Panel>(1, 1), Vec{}, 0, 7);
  EXPECT_EQ(root->widgetByTag(7), widget);
  EXPECT_EQ(root->child(7), plain);
  root->removeAll();
  EXPECT_EQ(root->children().size(), 2u);
  EXPECT_EQ(root->widgetByTag(7), nullptr);
}

TEST_F(UiKit, AMissingWidgetGivesOneHiddenStandInOfItsKind) {
  int warnings = 0;
  setLogSink([&](LogLevel level, const std::string&) { warnings += level == LogLevel::Warn; });
  auto root = make<Panel>();
  root->add(make<ImageView>())->setName("icon");
  auto* text = root->get<TextView>("icon");  // exists, but is no text
  text->setText("x");
  EXPECT_EQ(root->get<TextView>("icon"), text);
  EXPECT_FALSE(text->isVisible());
  EXPECT_NE(static_cast<Widget*>(root->get<ImageView>("icon")), text);
  EXPECT_EQ(warnings, 1);
  // The sink refers to a local counter and must go before that does.
  setLogSink({});
}

// ---------------------------------------------------------------- scrolled widgets

TEST_F(UiKit, ATextAreaShowsItsPlaceholderOnlyWhileItIsEmpty) {
  auto field = make<TextArea>(Size{200, 100}, "公告");
  EXPECT_EQ(field->shownText(), "公告");
  EXPECT_EQ(field->text(), "");
  field->setText("a");
  EXPECT_EQ(field->shownText(), "a");
  EXPECT_EQ(field->size(), (Size{200, 100}));
}

TEST_F(UiKit, ATextAreaFollowsTypedTextAndCanBeScrolledByTheReader) {
  struct Writer : Object {
    void write() { ++taps; }
    int taps = 0;
  } writer;
  auto* field = layer_->add(make<TextArea>(Size{200, 100}), 200, 200);
  field->onTap(&writer, &Writer::write);
  std::string text;
  for (int i = 0; i < 10; ++i) {
    field->showTyped(text += "十个汉字就是一行了吧");  // 200 points
    // The position 0 shows the end of the text, and minus the hidden height shows its start. Typed
    // text stays at the end, while setText() goes back to the start.
    EXPECT_NEAR(field->innerPosition().y, 0, 0.5f) << i;
  }
  const float below = field->innerSize().height - 100;
  EXPECT_GT(below, 100);
  field->setText(text);
  EXPECT_NEAR(field->innerPosition().y, -below, 0.5f);
  drag({200, 180}, {200, 240});
  // The drag is 60 points long, and at least 40 of them must have moved the text. It must not
  // count as a tap either.
  EXPECT_GT(field->innerPosition().y, 40 - below);
  EXPECT_EQ(writer.taps, 0);
  tap({200, 200});
  EXPECT_EQ(writer.taps, 1);

  field->setText("短");
  drag({200, 180}, {200, 240});
  EXPECT_EQ(field->innerPosition().y, 0);
}

TEST_F(UiKit, ColouredTextIsWrappedToAFixedWidth) {
  auto text = make<RichTextView>(100.0f);
  text->addText("一二三", colors::red, 20);
  // Five characters of 20 points fill the width of 100. The green text is therefore split into two
  // and two, which makes three runs on two rows.
  text->addText("四五六七", colors::green, 20);  // two of them fit beside the first three
  const float line = measureText("一", 20).height;
  EXPECT_EQ(text->size(), (Size{100, 2 * line}));
  ASSERT_EQ(text->children().size(), 3u);
  EXPECT_EQ(text->children()[1]->shownText(), "四五");
  EXPECT_EQ(text->children()[2]->color(), colors::green);
  EXPECT_FLOAT_EQ(text->children()[2]->box().x, 0);
  // The origin is at the bottom, so the last row lies at 0.
  EXPECT_FLOAT_EQ(text->children()[2]->box().y, 0);
  text->addText("\nabcdefghijklmnopqrstuvwxyz and", {}, 20);  // longer than a row: broken inside
  for (const auto& run : text->children()) EXPECT_LE(run->width(), 100.5f);
  EXPECT_GE(text->height(), 5 * line);
  // A width of 0 turns wrapping off, and only the explicit line break still makes a second row.
  text->setWidth(0);
  EXPECT_GT(text->width(), 200);
  EXPECT_EQ(text->height(), 2 * line);
  text->clear();
  EXPECT_EQ(text->size(), Size{});
}

// ---------------------------------------------------------------- tables and controls

TEST_F(UiKit, AButtonShowsItsStateAndAcceptsEventsSentByCode) {
  Listener listener;
  auto button = make<ControlButton>();
  button->setSize({100, 100});
  button->setTitle("one");
  button->setTitle("two", "", ControlState::Highlighted);
  button->onTap(&listener, &Listener::control);
  button->onTap(&listener, &Listener::control);  // the same again: still once
  scene_->add(button, 200, 200);
  tap({200, 200});
  EXPECT_EQ(listener.take(), "c");
  touches::press({200, 200});
  EXPECT_EQ(button->title(), "two");
  touches::move({400, 400});
  EXPECT_EQ(button->title(), "one");
  touches::lift({400, 400});
  EXPECT_EQ(listener.take(), "");
  button->setEnabled(false);
  tap({200, 200});
  EXPECT_EQ(listener.take(), "");
  // An event sent by code is delivered although the button is disabled and no longer reacts to the
  // finger.
  button->send(ControlEvent::TouchUpInside);
  EXPECT_EQ(listener.take(), "c");
  button->setHighlighted(true);  // the chosen tab
  // The button is still disabled at this point, but the highlight set by code decides the state.
  EXPECT_EQ(button->state(), ControlState::Highlighted);
  button->removeHandlers();
  button->send(ControlEvent::TouchUpInside);
  EXPECT_EQ(listener.take(), "");
}

}  // namespace
