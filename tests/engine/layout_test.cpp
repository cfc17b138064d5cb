/*
 * Writes small JSON layouts to a temporary folder and checks the widget trees, the caching, the
 * warnings and the animations that come from them. The fixture puts that folder first in the
 * search path and counts logged warnings, and most tests go through its load(), which reuses one
 * file name and therefore clears the file cache each time. Search paths, log sink and text lookup
 * are global, so the fixture puts them back or resets them after each test.
 */
#include "engine/ui/layout.h"

#include <filesystem>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/ui/scroll.h"
#include "tests/engine/ui.h"

namespace {

// The process id in the folder's name keeps test processes that run side by side out of each
// other's files.
class LayoutExports : public UiKit {
 protected:
  LayoutExports() {
    folder_ = std::filesystem::temp_directory_path() / ("layouts-" + std::to_string(getpid()));
    files::makeFolder(folder_);
    files::addSearchPathFirst(folder_);
    // Adds 1 for a warning and 0 for other levels. The sink captures this object, so the
    // destructor has to remove it.
    setLogSink([this](LogLevel level, const std::string&) { warnings_ += level == LogLevel::Warn; });
  }
  ~LayoutExports() override {
    setLogSink({});
    setLayoutTexts(texts_);
    auto paths = files::searchPaths();
    // Takes out only the folder of this test and keeps the other search paths.
    std::erase(paths, folder_);
    files::setSearchPaths(paths);
    files::removeTree(folder_);
  }
  Ref<Widget> load(std::string_view json) {
    files::writePath(folder_ + "/test.json", json);
    // Without this, a second load() in one test would get the layout that was read before.
    files::forgetFound();
    return loadLayout("test.json");
  }
  std::string folder_;
  // Switches the text lookup off and keeps the previous one for the destructor.
  LayoutTexts texts_ = setLayoutTexts(nullptr);
  int warnings_ = 0;
};

TEST_F(LayoutExports, ALayoutHasTheWidgetsThatItsFileDescribes) {
  setLayoutTexts([](const std::string& key) { return "<" + key + ">"; });
  auto root = load(R"({"kind": "panel", "w": 640, "h": 300, "children": [
    {"kind": "text", "name": "title", "tag": 3, "x": 320, "y": 250, "key": "cloth.xml/title", "fontSize": 28,
     "color": "#FF7F00", "anchor": [0.5, 1]},
    {"kind": "button", "name": "ok", "text": "确定", "w": 168, "h": 64, "slice": true, "touch": false, "scale": 2},
    {"kind": "list", "name": "rows", "w": 600, "h": 200, "margin": 4, "bounce": false, "children": [
      {"kind": "panel", "name": "row", "w": 600, "h": 150}, {"kind": "panel", "w": 600, "h": 150}]},
    {"kind": "text", "name": "desc", "text": "一二三四五六七八", "w": 60, "z": -2, "visible": false}]})");
  EXPECT_EQ(root->size(), (Size{640, 300}));
  auto* title = root->get<TextView>(3);
  EXPECT_EQ(title->text(), "<cloth.xml/title>");
  EXPECT_EQ(title->color(), colors::orange);
  EXPECT_EQ(title->anchor(), (Vec{0.5f, 1}));
  auto* ok = root->get<Button>("ok");
  EXPECT_EQ(ok->caption(), "确定");
  EXPECT_EQ(ok->size(), (Size{168, 64}));
  EXPECT_EQ(ok->scaleX(), 2);
  EXPECT_FALSE(ok->isTouchable());
  auto* rows = root->get<ListView>("rows");
  EXPECT_EQ(rows->count(), 2);
  // Two rows of 150 and one margin of 4 between them.
  EXPECT_EQ(rows->innerSize().height, 304);
  EXPECT_EQ(root->find("row"), rows->row(0));
  auto* desc = root->get<TextView>("desc");
  // Eight characters of equal width break into 3 + 3 + 2.
  EXPECT_EQ(desc->label().lineCount(), 3);
  EXPECT_FALSE(desc->isVisible());
  // Last in the file, but z = -2 sorts it before its siblings.
  EXPECT_EQ(root->children()[0].get(), desc);
  EXPECT_EQ(warnings_, 0);
}

TEST_F(LayoutExports, ALayoutIsReadOnceAndAgainAfterNewFilesWereInstalled) {
  load(R"({"name": "old"})");
  // Written directly, because load() would clear the cache that is tested here.
  files::writePath(folder_ + "/test.json", R"({"name": "new"})");
  EXPECT_EQ(loadLayout("test.json")->name(), "old");
  files::forgetFound();
  EXPECT_EQ(loadLayout("test.json")->name(), "new");
}

TEST_F(LayoutExports, ABrokenLayoutGivesAnEmptyRootAndOneWarning) {
  std::string deep, wide = R"({"children": [)";
  // Nested 5000 deep and never closed, which a reader that recurses without a limit would not
  // survive.
  for (int i = 0; i < 5000; ++i) deep += R"({"children": [)";
  for (int i = 0; i < 30000; ++i) wide += "{},";
  const std::string cases[] = {"", "[]", "{", "null", "\xff\xfe", deep};
  int number = 0;
  for (const std::string& broken : cases) {
    const std::string file = "broken" + std::to_string(number++) + ".json";
    files::writePath(folder_ + "/" + file, broken);
    files::forgetFound();
    warnings_ = 0;
    EXPECT_TRUE(loadLayout(file)->children().empty());
    // The second call must not warn again, so a failure is remembered like a layout.
    EXPECT_TRUE(loadLayout(file)->children().empty());
    EXPECT_EQ(warnings_, 1) << number;
  }
  // Neither the layout nor the button exists, yet the chain of calls must not crash.
  loadLayout("missing.json")->get<Button>("ok")->setCaption("x");
  // Of 30001 children at most 20000 may be created.
  EXPECT_LE(load(wide + "{}]}")->children().size(), 20000u);
  // Wrong types and extreme numbers throughout. Of the four children only the object becomes a
  // widget, hence the 1.
  EXPECT_EQ(load(R"({"kind": 5, "name": [], "w": -3, "h": 1e300, "anchor": {"a": 1}, "children": [1, null, "x",
    {"kind": "list", "margin": -1e99, "children": {"a": {"kind": "digits", "cell": "x", "first": ""}}}]})")
                ->children()
                .size(),
            1u);
}

TEST_F(LayoutExports, EachUnknownKeyInALayoutCausesOneWarning) {
  load(R"({"animations": {}, "children": [{"kind": "text", "colour": "#FF7F00"}, {"colour": 1, "fontsize": 9}]})");
  // "colour" occurs twice and "fontsize" once, which makes two different unknown keys.
  EXPECT_EQ(warnings_, 2) << "each key once";
}

struct Badge : ImageView {
  static Ref<Widget> create() { return make<Badge>(); }
};

TEST_F(LayoutExports, ALayoutCanCreateWidgetClassesOfTheGame) {
  registerWidget("Badge", &Badge::create);
  EXPECT_NE(as<Badge>(load(R"({"kind": "Badge", "tag": 4})").operator->()), nullptr);
}

struct LayoutWatcher : Object {
  int done = 0;
  void over() { ++done; }
};

TEST_F(LayoutExports, ALayoutPlaysItsAnimations) {
  LayoutWatcher watcher;
  const Ref<Widget> root = load(R"({"children": [{"name": "a", "x": 5}], "animations": {
    "startAnim": {"parts": [{"widget": "a", "frames": [{"t": 0, "x": 100, "opacity": 0}, {"t": 1, "x": 0},
                                                       {"t": 2, "x": 50, "opacity": 200}]}]},
    "stop1": {"loop": true, "parts": [{"frames": [{"t": 0, "rotation": 0}, {"t": 1, "rotation": 90}]}]}}})");
  layer_->add(root);
  Node* a = root->find("a");
  playLayoutAnimation("test.json", *root, "startAnim", {&watcher, &LayoutWatcher::over});
  // The first key frame applies at once, before any time has passed.
  EXPECT_EQ(a->position().x, 100);
  frames(1);  // begins
  frames(1, 0.5f);
  // Half way from 100 at t = 0 to 0 at t = 1. Opacity has no key at t = 1, so it runs from 0 to
  // 200 over two seconds and has reached a quarter, 50.
  EXPECT_NEAR(a->position().x, 50, 2);
  EXPECT_NEAR(a->opacity(), 50, 2);
  EXPECT_EQ(watcher.done, 0);
  frames(2, 1);
  EXPECT_EQ(a->position().x, 50);
  EXPECT_EQ(watcher.done, 1);
  playLayoutAnimation("test.json", *root, "missing", {&watcher, &LayoutWatcher::over});
  // An unknown animation still reports its end, so a caller that waits for it does not hang.
  EXPECT_EQ(watcher.done, 2);

  playLayoutAnimation("test.json", *root, "stop1");
  frames(1);
  // 1.5 seconds in all, longer than one round, so only a loop is still running.
  frames(5, 0.3f);
  EXPECT_TRUE(root->hasActions());
  stopLayoutAnimation("test.json", *root, "stop1");
  EXPECT_FALSE(root->hasActions());
}

TEST_F(LayoutExports, TheShownAreaOfALayoutIgnoresItsRootAndBareContainers) {
  const auto root = load(R"({"kind": "panel", "w": 640, "h": 960, "children": [
    {"kind": "panel", "w": 640, "h": 960, "children": [
      {"kind": "panel", "x": 20, "y": 300, "w": 100, "h": 50, "scale": 2},
      {"kind": "panel", "x": 10, "y": 100, "w": 50, "h": 50, "visible": false}]},
    {"kind": "list", "x": 100, "y": 250, "w": 400, "h": 100, "children": [{"kind": "panel", "w": 400, "h": 900}]}]})");
  // The scaled panel covers x 20 to 220 and y 300 to 400, the list x 100 to 500 and y 250 to 350.
  // Together that is 480 x 150 from {20, 250}. The hidden panel and the list's 900 high content do
  // not count.
  EXPECT_EQ(root->shownBox(), (Rect{20, 250, 480, 150}));
}

TEST_F(LayoutExports, OfTwoWidgetsWithTheSameNameTheNearerOneIsFound) {
  const auto root = load(R"({"kind": "panel", "children": [
    {"kind": "panel", "name": "pop", "children": [{"kind": "image", "name": "icon", "tag": 1}]},
    {"kind": "image", "name": "icon", "tag": 2}]})");
  // The direct child wins although the one inside "pop" comes first in the file.
  EXPECT_EQ(root->get("icon")->tag(), 2);
  EXPECT_EQ(root->get("pop")->get("icon")->tag(), 1);
}

}  // namespace
