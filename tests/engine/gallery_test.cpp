// Draws one picture for each kind of node, control, label and list on sheets in build/gallery, which a person has to
// judge. The tests only check that each of them shows something.
#include <filesystem>

#include "engine/draw/sprite.h"
#include "engine/ui/controls.h"
#include "engine/ui/editbox.h"
#include "engine/ui/richtext.h"
#include "engine/ui/scroll.h"
#include "engine/ui/table.h"
#include "sample/painter/pictures.h"
#include "tests/engine/glframe.h"

namespace {

// build/gallery, wherever the tests are run from.
const std::string& folder() {
  // The path is worked out once from the running executable: two steps up from its own location,
  // then "gallery". An executable at build/tests/run gives build/gallery, whatever the working
  // directory is. /proc/self/exe ties this to Linux.
  static const std::string path =
      std::filesystem::read_symlink("/proc/self/exe").parent_path().parent_path() / "gallery";
  return path;
}

// check() compares pixels with this exact colour, so something drawn in it would count as nothing.
constexpr Color kGround{16, 44, 60};
// Three columns of 210 plus a left margin of 10 fill the frame's width of 640, and five rows of
// 190 take 950 of its 960, so a sheet has room for 15 cells.
constexpr float kCell = 210, kHigh = 190;

// Three cells in a row, each with a caption below.
class Sheet {
 public:
  // frame_ is already constructed when this body runs, so graphics and the stage are open before
  // the layer is made.
  Sheet() {
    pictures_ = std::make_unique<PaintedPictures>(folder() + "/painted");
    files::setStandIns(pictures_.get());
    layer_ = make<WidgetLayer>();
  }
  ~Sheet() {
    layer_ = {};
    files::setStandIns(nullptr);
  }

  // Puts the node's anchor into the middle of the next cell, or at "at".
  template <class T>
  T* put(const std::string& caption, const Ref<T>& node, Vec at = {100, 100}) {
    // Taken before the caption is appended, so the size is the index of the new cell: the first
    // call gets place 0.
    const Vec corner = cornerOf(captions_.size());
    captions_.push_back(caption);
    // The ground is 200 x 180 in a grid of 210 x 190, which leaves a gap of 10 between neighbours.
    layer_->add(make<ColorLayer>(kGround, kCell - 10, kHigh - 10), corner.x, corner.y);
    layer_->add(make<Label>(caption, 14, colors::yellow), corner.x + 4, corner.y + 2)->setAnchor(0, 0);
    // "at" counts from the cell's lower left corner. The returned pointer does not own the node,
    // it is for further changes while the layer holds it.
    return layer_->add(node, corner.x + at.x, corner.y + at.y);
  }
  // Adds a node to the last cell.
  template <class T>
  T* also(const Ref<T>& node, Vec at) {
    // Needs an earlier put(): without a caption the index would wrap around.
    const Vec corner = cornerOf(captions_.size() - 1);
    return layer_->add(node, corner.x + at.x, corner.y + at.y);
  }

  // Call this once, after the cells are filled. It draws the layer, saves the sheet and then
  // samples each cell, so the picture is written even if a cell turns out to be empty.
  void check(const std::string& name) {
    frame_.show(layer_);
    // Three short steps let nodes that change over time settle. show() has drawn before them,
    // hence the redraw that follows.
    for (int i = 0; i < 3; ++i) stage::step(1 / 60.0f);
    frame_.redraw();
    EXPECT_TRUE(savePng(folder() + "/" + name + ".png"));
    for (size_t i = 0; i < captions_.size(); ++i) {
      const Vec corner = cornerOf(i);
      int shown = 0;
      // Looks at each second pixel in both directions, 97 x 76 = 7372 samples for a cell. Starting
      // at y = 24 keeps the caption at the bottom out of the count, otherwise an empty cell would
      // pass.
      for (int x = 2; x < 196; x += 2)
        for (int y = 24; y < 176; y += 2)
          shown += frame_.at(static_cast<int>(corner.x) + x, static_cast<int>(corner.y) + y) != kGround;
      // One sample stands for about four pixels, so a node has to change roughly 80 pixels of the
      // ground. Where several nodes share a cell, one visible node is enough to pass.
      EXPECT_GT(shown, 20) << captions_[i];
    }
  }
  GlFrame& frame() { return frame_; }

 private:
  // Places run from left to right and from the top down, while y grows upwards. Place 4 is column
  // 1 of row 1: x = 10 + 210 = 220, y = 960 - 190 * 2 = 580.
  static Vec cornerOf(size_t place) {
    return {10 + kCell * static_cast<float>(place % 3), 960 - kHigh * static_cast<float>(place / 3 + 1)};
  }
  // Declared first and so destroyed last: the painted pictures and the layer go while graphics is
  // still open.
  GlFrame frame_;
  std::unique_ptr<PaintedPictures> pictures_;
  Ref<WidgetLayer> layer_;
  std::vector<std::string> captions_;
};

// Applies a change to a new object and hands the same object back, so that it can be set up inside
// an argument list.
template <class T, class F>
Ref<T> with(Ref<T> made, F change) {
  change(*made);
  return made;
}

TEST(Gallery, EachKindOfNodeIsVisible) {
  Sheet sheet;
  // Makes a new sprite on each call, so the changes of one cell cannot show in another.
  const auto head = [](auto change) { return with(make<Sprite>("head_new_3.png"), change); };
  sheet.put("sprite", make<Sprite>("head_new_3.png"));
  sheet.put("flipped, half turned", head([](Sprite& s) { s.setFlip(true, false), s.setRotation(30); }));
  sheet.put("grey", head([](Sprite& s) { s.setGrey(true); }));
  sheet.put("tinted, half opaque", head([](Sprite& s) { s.setColor(colors::orange), s.setOpacity(128); }));
  sheet.put("a part of it", head([](Sprite& s) { s.setPart({0, 0, 102, 50}); }));
  sheet.put("mirrored by scale", head([](Sprite& s) { s.setScale(-1.4f, 1.4f); }));
  sheet.put("nine-slice", with(make<NineSlice>("commonpop.png"), [](NineSlice& s) { s.setSize(190, 120); }));
  auto bar = make<ProgressBar>(make<Sprite>("progress001_1t.png"));
  bar->setPercent(60);
  // put() places the anchor, so the bar is centred in its cell only with its anchor in its own
  // middle.
  bar->setAnchor(0.5f, 0.5f);
  sheet.put("progress bar, 60", bar);
  auto lines = make<DrawNode>();
  // The points are cell coordinates, because the node itself is put at the cell's corner, {0, 0}.
  lines->polygon({{20, 40}, {100, 160}, {180, 40}}, colors::green, 4, colors::white);
  lines->segment({20, 30}, {180, 30}, 3, colors::orange);
  lines->dot({100, 80}, 14, colors::red);
  sheet.put("free drawing", lines, {0, 0});
  // Placed by its lower left corner: 50 + 100 / 2 and 60 + 80 / 2 bring its middle to {100, 100}.
  sheet.put("colour layer", make<ColorLayer>(Color{200, 40, 40, 128}, 100.0f, 80.0f), {50, 60});
  sheet.check("nodes");
}

TEST(Gallery, EachKindOfLabelIsVisible) {
  Sheet sheet;
  // Chinese and Latin text, digits and full-width punctuation in one string, so the cells below
  // show how mixed text is broken into lines.
  const std::string words = "今晚的比赛 kick-off 20:45，主队先开球。";
  sheet.put("label", make<Label>("足球经理 Ag 123", 22.0f));
  sheet.put("wrapped at 180", make<Label>(words, 20.0f, Size{180, 0}));
  sheet.put("centred in 180 x 120", make<Label>(words, 20.0f, Size{180, 120}, Align::Center, VAlign::Center));
  sheet.put("right, bottom", make<Label>(words, 20.0f, Size{180, 120}, Align::Right, VAlign::Bottom));
  sheet.put("outline",
            with(make<Label>("进球!", 48.0f, colors::yellow), [](Label& l) { l.setOutline(colors::red, 3); }));
  // Cells are 35 x 62 and the strip begins with '0', so a '2' is the third cell, 70 from the left.
  sheet.put("digits from a strip", make<AtlasLabel>("2048", "num003.png", 35.0f, 62.0f, '0'));
  // Without this font the cell is left out, and the later ones each move up one place.
  if (files::exists("title_font.fnt")) sheet.put("picture font", make<BitmapLabel>("12345", "title_font.fnt"));
  auto rich = make<RichTextView>(184.0f);
  rich->addText("罗纳 ", {252, 72, 71});
  rich->addText("passes the ball to ");
  rich->addText("席尔瓦", {90, 245, 222});
  rich->addText("，射门！ ");
  rich->addPicture("coin.png");
  rich->addText(" +500", colors::green, 28);
  sheet.put("coloured text, 184 wide", rich, {100, 170});
  sheet.put("text view", make<TextView>("三连胜", 30.0f, colors::orange));
  sheet.check("labels");
}

TEST(Gallery, EachKindOfControlIsVisible) {
  Sheet sheet;
  const auto button = [](auto change) {
    return with(make<ControlButton>("quding001_1t.png", "quding001_2t.png", "quxiao001_2t.png"), change);
  };
  sheet.put("control button", button([](ControlButton&) {}));
  sheet.put("highlighted", button([](ControlButton& b) { b.setHighlighted(true); }));
  sheet.put("disabled", button([](ControlButton& b) { b.setEnabled(false); }));
  sheet.put("titled, 180 x 90", with(make<ControlButton>("btn_normal.png"), [](ControlButton& b) {
              b.setSize({180, 90});
              b.setTitle("开始比赛");
              b.setTitleOffset({0, 6});
            }));
  auto ring = make<RingBar>("progress002_3t.png", "progress002_1t.png", "progress002_5t.png");
  ring->setValue(0.35f);
  ring->setScale(1.6f);
  sheet.put("ring, 0.35 empty", ring);
  auto slider = make<Slider>("sale_slider_bkg_002.png", "sale_slider_bkg_001.png", "sale_slider_thumb.png");
  slider->setValue(0.4f);
  // Shrinks a wide slider to 180 and leaves a narrow one as it is: a width of 240 gives 0.75, a
  // width of 150 gives 1.
  slider->setScale(180 / std::max(180.0f, slider->width()));
  sheet.put("slider, 0.4", slider);
  // The inner lambda may capture by reference, since with() calls it before "text" goes out of
  // scope. An empty text leaves the placeholder to be seen.
  const auto box = [](const char* text) {
    return with(make<EditBox>(Size{180, 40}, "editbkg2.png"), [&](EditBox& b) {
      b.setText(text);
      b.setPlaceholder("请输入名字", 16);
    });
  };
  sheet.put("edit boxes: text, empty, secret", box("席尔瓦"), {100, 150});
  sheet.also(box(""), {100, 100});
  sheet.also(box("secret"), {100, 50})->setHides(EditBox::Hides::Text);
  EditBox* typed = sheet.put("typing a long text", box("abcdefghijklmnopqrstuvw"));
  // Stands in for a tap, so that the box is drawn while it is being edited.
  typed->send(ControlEvent::TouchUpInside);
  sheet.check("controls");
  // Ends the editing only after the sheet is saved, and before the box is destroyed, so that no
  // later test starts with an open keyboard.
  keyboard::dismiss();
}

TEST(Gallery, EachKindOfWidgetIsVisible) {
  Sheet sheet;
  auto panel = make<Panel>(180.0f, 120.0f);
  panel->setBackground(Color{200, 120, 20, 200});
  panel->add(make<ImageView>("head_new_5.png"), 10, 60);
  panel->setClipping(true);
  sheet.put("clipping panel", panel, {10, 40});
  sheet.put("image", make<ImageView>("head_new_5.png"));
  sheet.put("image, nine-slice", with(make<ImageView>("commonpop.png"), [](ImageView& i) {
              i.setNineSlice();
              i.setSize(180, 100);
            }));
  auto badge = make<ImageView>("headbkg.png");
  // No position is given here. The caption says where the coin has to appear.
  badge->add(make<ImageView>("coin.png"));
  sheet.put("a child in the middle", badge);
  sheet.put("button", make<Button>("quding001_1t.png", "quding001_2t.png"));
  auto chosen = make<Button>("btn_normal.png", "btn_highlight.png", "btn_gray_normal.png");
  chosen->setScale(0.8f);
  chosen->setCaption("选中");
  chosen->setHighlighted(true);
  sheet.put("highlighted, and not bright", chosen, {100, 130});
  auto off = make<Button>("btn_normal.png", "btn_highlight.png", "btn_gray_normal.png");
  off->setScale(0.8f);
  off->setCaption("关闭");
  off->setEnabled(false);
  sheet.also(off, {100, 65});
  sheet.put("check boxes", make<CheckBox>("checkbox_1t.png", "checkbox_2t.png"), {60, 100});
  sheet.also(make<CheckBox>("checkbox_1t.png", "checkbox_2t.png"), {140, 100})->setSelected(true);
  sheet.put("digits", make<PictureTextView>("1986", "num003.png", 35.0f, 62.0f, '0'));
  sheet.put("loading bars", with(make<LoadingBar>("progress001_1t.png"), [](LoadingBar& b) { b.setPercent(70); }),
            {100, 130});
  // Filled from the other end, so that both directions can be compared in one cell.
  sheet.also(
      with(make<LoadingBar>("progress001_1t.png"), [](LoadingBar& b) { b.setPercent(30), b.setFromRight(true); }),
      {100, 70});
  auto slider = make<SliderView>("sale_slider_bkg_002.png", "sale_slider_bkg_001.png", "sale_slider_thumb.png");
  slider->setPercent(50);
  slider->setScale(180 / std::max(180.0f, slider->width()));
  sheet.put("slider widget", slider);
  sheet.check("widgets");
}

Ref<Panel> row(float width, float height, const std::string& text) {
  auto made = make<Panel>(width, height);
  made->setBackground(Color{35, 92, 120});
  // Anchored at the middle of its left edge, the text starts 16 from the left and is centred
  // vertically at any row height.
  made->addNode(make<Label>(text, 18.0f), 16, height / 2)->setAnchor(0, 0.5f);
  return made;
}

// Serves 40 numbered cells of one size to a table. It builds a new cell on each request and does
// not reuse old ones.
struct Numbers : Object, TableSource {
  Size cell;
  explicit Numbers(Size size) : cell(size) {}
  int numberOfCellsInTableView(TableView*) override { return 40; }
  Size cellSizeForTable(TableView*) override { return cell; }
  Ref<TableCell> tableCellAtIndex(TableView*, int index) override {
    auto made = make<TableCell>();
    // The row is 4 smaller than its cell and moved by 2, which leaves a border of 2 on each side:
    // a cell of 180 x 46 holds a row of 176 x 42.
    made->add(row(cell.width - 4, cell.height - 4, std::to_string(index + 1)), 2, 2);
    return made;
  }
};

TEST(Gallery, EachKindOfListIsVisible) {
  Sheet sheet;
  Numbers rows({180, 46}), cells({60, 60});
  const auto fill = [](ListView& list, Size size, bool across) {
    list.setSize(size);
    list.setMargin(4);
    if (across) list.setDirection(ScrollView::Direction::Horizontal);
    // Twelve rows are more than the view holds: 12 * 46 + 11 * 4 = 596 against a height of 140.
    // Across, the heights alternate between 65, 70 and 60, which shows how unequal rows are lined
    // up.
    for (int i = 1; i <= 12; ++i)
      list.append(row(across ? 70 : 180, across ? 60 + 5 * (i % 3) : 46, std::to_string(i)));
  };
  sheet.put("list at its top", with(make<ListView>(), [&](ListView& l) { fill(l, {180, 140}, false); }), {10, 30});
  sheet.put("list at 50",
            with(make<ListView>(),
                 [&](ListView& l) {
                   fill(l, {180, 140}, false);
                   // Comes after fill(), because an empty list has nothing to scroll.
                   l.scrollTo(50);
                 }),
            {10, 30});
  sheet.put("horizontal list at 30",
            with(make<ListView>(),
                 [&](ListView& l) {
                   fill(l, {180, 100}, true);
                   l.scrollTo(30);
                 }),
            {10, 50});
  auto scroll = make<ScrollView>();
  scroll->setSize(180, 140);
  scroll->setDirection(ScrollView::Direction::Both);
  scroll->setInnerSize({640, 677});
  // Half of 640 and of 677: an image anchored in its middle is centred in the inner area.
  scroll->add(make<ImageView>("lineupBG2.png"), 320, 338);
  scroll->scrollTo(Vec{50, 50}, 0);
  sheet.put("scroll view, both ways", scroll, {10, 30});
  auto pages = make<PageView>();
  pages->setSize(180, 140);
  for (int i = 1; i < 4; ++i) pages->addPage(row(180, 140, "page " + std::to_string(i)));
  pages->jumpToPage(1);
  sheet.put("pages", pages, {10, 30});
  sheet.put("table", make<TableView>(&rows, Size{180, 140}), {10, 30});
  auto grid = make<TableView>(&cells, Size{180, 140});
  // Three cells of 60 fill the width of 180 exactly. The 40 cells make 14 lines, the last with a
  // single cell.
  grid->setAcross(3);
  sheet.put("grid of three", grid, {10, 30});
  sheet.check("lists");
}

}  // namespace
