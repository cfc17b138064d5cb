/*
 * Draws a person as a head with shoulders and derives the looks from the person's number. The
 * constructor of Portrait settles the traits through choose(), and draw() then only paints them
 * from back to front: back hair, neck, clothes and finally the enlarged head. Coordinates are
 * fixed in a box 100 wide, so a caller places and scales a person by opening a group on the canvas
 * first, as drawPortrait does for its round frame.
 */
#include "sample/painter/drawing/people.h"

#include <algorithm>

#include "sample/painter/drawing/shapes.h"
#include "sample/painter/families/crests.h"
#include "sample/painter/picture.h"

namespace painter {
namespace {

// The order matters: skinIndex picks from the first three and adds 3 to reach the others.
constexpr Tone kSkins[] = {{0xF7CFA8, 0xD99A6C}, {0xEDBB8D, 0xC58455}, {0xD99E6B, 0xA96B3F},
                           {0xB97A4A, 0x84502C}, {0x8A5634, 0x5A3319}, {0x6A4029, 0x3F2313}};
// The first two are the common colours and the last is grey, which young people must not get.
// drawFeatures recognises the fair entry by its dark colour.
constexpr Tone kHairs[] = {{0x4A4650, 0x1D1A1E}, {0x5D4030, 0x2A1C16}, {0x80553A, 0x4A2E1B}, {0xB27C43, 0x7A4A22},
                           {0xEFCB82, 0xC99A4B}, {0xC76A3C, 0x8E3B1E}, {0x9AA4AE, 0x5E6670}};
// Here the two members are the main and the second colour, so "light" is often the darker one.
constexpr Tone kShirts[] = {{0xD8352E, 0xFFFFFF}, {0x1E63C4, 0xFFFFFF}, {0xF4F6F8, 0x17324A}, {0xF6B81E, 0x12324F},
                            {0x149A59, 0xFFFFFF}, {0x6B3FB5, 0xFFD34D}, {0x18222E, 0xF2762A}, {0xF2762A, 0xFFFFFF},
                            {0x3FB5E8, 0xFFFFFF}, {0x8E1F3C, 0xF5C86A}};
// Jacket and tie.
constexpr Tone kSuits[] = {{0x2F4A6B, 0xD8322C}, {0x39424E, 0xF2A72C}, {0x4A5A70, 0x1E63C4},
                           {0x5A4638, 0xB23A2E}, {0x24507A, 0xF0A81C}, {0x6B7683, 0x17324A}};
constexpr Colour kInk = 0x06121C;

// Players from Africa, Brazil and France. All other people have one of the three lighter skins.
constexpr unsigned kDarkSkinned[] = {10030107, 10030310, 10030406, 10030706, 10030902, 10030909, 10031102,
                                     10031104, 10031107, 10031204, 10031206, 10031209, 10031307, 10160107};
// The pick is 0 to 2, and a listed number adds 3: a pick of 1 becomes 4. Portrait and skinOf both
// go through here, so their skins agree.
unsigned skinIndex(unsigned number) {
  return choose(number, 3, 1) + (std::ranges::find(kDarkSkinned, number) != std::end(kDarkSkinned) ? 3 : 0);
}

// Only the styles that need special treatment have names. The values are part of the shape names
// "hair-0", "hair-1" and so on, so they can't be renumbered alone. Men get 0 to 8 and women 10 to
// 12.
enum Style { kCurls = 4, kBand = 5, kShaved = 6, kBald = 7, kMohawk = 8, kTied = 12 };
enum Beard { kNone, kStubble, kFull, kGoatee };

class Portrait {
 public:
  Portrait(Canvas& canvas, const Person& person) : canvas_(canvas), person_(person) {
    // Each trait has its own salt, so that one doesn't follow from another. A changed salt or
    // count gives existing people a new look.
    const auto pick = [&](unsigned count, unsigned salt) { return choose(person.number, count, salt); };
    const unsigned skin = skinIndex(person.number);
    skin_ = kSkins[skin];
    // Skins above 2 have the first hair colour. For the others, one of three picks opens the whole
    // table, unless the person is young; otherwise the choice is between the first two.
    hair_ = kHairs[skin > 2 ? 0 : pick(pick(3, 9) == 0 && !person.young ? 7 : 2, 2)];
    woman_ = person.woman < 0 ? pick(9, 3) == 0 : person.woman > 0;
    style_ = static_cast<int>(woman_ ? pick(3, 4) + 10 : pick(9, 4));
    if (person.young && style_ == kBald) style_ = kCurls;
    // Repeated entries are weights: of eight picks four give no beard, two stubble, one a full
    // beard and one a goatee. The count in pick(8, 5) has to match the length.
    static constexpr int kBeards[] = {kNone, kNone, kStubble, kNone, kFull, kGoatee, kNone, kStubble};
    beard_ = woman_ || person.young ? kNone : kBeards[pick(8, 5)];
    static constexpr double kJaws[] = {0, 1.6, -1.2};
    jaw_ = woman_ ? 0 : kJaws[pick(3, 6)];
    shirt_ = person.shirt                  ? *person.shirt
             : person.dress == Dress::Suit ? kSuits[pick(std::size(kSuits), 7)]
                                           : kShirts[pick(std::size(kShirts), 7)];
    // Given colours also decide the pattern, so people who wear the same colours wear the same
    // shirt. 0 is plain; drawShirt has the other three.
    pattern_ = choose(person.shirt ? person.shirt->light : person.number, 4, 8);
  }

  // The back hair comes first because neck and clothes have to cover it. The shape is looked up
  // for every style, even for those that drawHair paints without it.
  void draw() {
    for (const Part& part : hairParts())
      if (part.tone == 'b') canvas_.fill(part.path, dark(hair_.dark, .25));
    drawNeck();
    drawClothes();
    // Enlarges the head around (50, 28), which stays in place: 50 * 1.1 - 5 = 50 and 28 * 1.1 -
    // 2.8 = 28. The group lasts until the end of draw(), so the headset and the light on the cheek
    // grow with the face.
    const auto larger = canvas_.move(-5, -2.8, 1.1);
    drawFace();
    drawFeatures();
    drawHair();
    if (person_.dress == Dress::Headset) drawHeadset();
    // Follows the left edge of the outline in drawFace, slightly further inside; change both
    // together.
    canvas_.line(path("M", left() + .7, 40., "C", left() + .7, 50.5, 34.8 - jaw_, 57.3, 40 - jaw_, 63.), kWhite, 1, .3);
  }

 private:
  // The cheeks move by a fifth of the jaw: with 1.6 the left edge goes from 32 to 31.68, while the
  // corners of the jaw move by the full 1.6.
  double left() const { return 32 - jaw_ * .2; }
  double right() const { return 68 + jaw_ * .2; }
  const Shape& hairParts() const { return shape("hair-" + std::to_string(style_)); }

  void drawNeck() {
    // Reaches down to 86, just below the deepest point of the neckline at 85.5, so no gap opens
    // above the clothes.
    canvas_.fill("M39.6 56V86H60.4V56Z", canvas_.down(60, 84, {skin_.dark, mix(skin_.light, skin_.dark, .45)}));
    canvas_.fill("M39.6 66C45 77.5 55 77.5 60.4 66V72C55 81 45 81 39.6 72Z", dark(skin_.dark, .3), .5);
  }

  void drawClothes() {
    const double low = 102 + person_.below;
    const std::string body = path("M1", low, "C2 95.5 9 89.5 23 85.5L38.4 79.5C43 87.5 57 87.5 61.6 79.5L77 85.5",
                                  "C91 89.5 98 95.5 99", low, "Z");
    {
      // Stripes, lapels and shadows are drawn larger than the body and cut off here. The light on
      // the shoulder comes after the block, so that its full width shows.
      const auto inside = canvas_.clip(body);
      canvas_.fill(body, canvas_.down(80, low, {lite(shirt_.light, .12), shirt_.light, dark(shirt_.light, .28)}));
      if (person_.dress == Dress::Suit)
        drawSuit(low);
      else
        drawShirt(low);
      // Shadow on the side away from the light.
      canvas_.fill(path("M100", low, "V70H66C74 80 78 90 78", low, "Z"), kInk, .2);
      canvas_.fill("M31 80C40 95 61 95 69 80L61 79C57 87 43 87 39 79Z", kInk, .15);
    }
    canvas_.line(path("M2", low, "C3.2 96.2 9.6 90.3 23.5 86.3L36.6 81.2"), 0xDDF4FF, 1.1, .5);
  }

  void drawSuit(double low) {
    canvas_.fill(path("M38 79L50", low - 4, "L62 79Z"), 0xF4F6F8);
    canvas_.fill(path("M47.5 88H52.5L54", low, "H46Z"), shirt_.dark);
    canvas_.fill(path("M38 79L50", low - 2, "L44", low + 2, "L30 86Z"), lite(shirt_.light, .1));
    canvas_.fill(path("M62 79L50", low - 2, "L56", low + 2, "L70 86Z"), dark(shirt_.light, .2));
  }

  void drawShirt(double low) {
    if (pattern_ == 1)
      for (int x : {14, 34, 54, 74}) canvas_.fill(box(x, 70, 9, low - 70), shirt_.dark, .92);
    if (pattern_ == 2) canvas_.fill(path("M6", low, "L44 74H60L26", low, "Z"), shirt_.dark, .92);
    if (pattern_ == 3)
      canvas_.fill(path("M0", low, "V70H22L14", low, "ZM100", low, "V70H78L86", low, "Z"), shirt_.dark, .92);
    // The collar comes after the pattern in order to cover its upper ends.
    canvas_.line("M36.6 78C42 89.6 58 89.6 63.4 78", shirt_.dark, 3.8);
    canvas_.line("M36.6 78C42 89.6 58 89.6 63.4 78", kInk, 3.8, .12);
    canvas_.line(path("M19", low, "C19 99 20 96 22 93M81", low, "C81 99 80 96 78 93"), kInk, 1.1, .35);
  }

  void drawFace() {
    // The ears come before the face, which hides their inner halves. The right one is darker
    // because the light comes from the left.
    canvas_.fill(oval(31.9, 44.5, 3.1, 5.6), mix(skin_.light, skin_.dark, .35));
    canvas_.fill(oval(68.1, 44.5, 3.1, 5.6), mix(skin_.light, skin_.dark, .8));
    const double l = left(), r = right(), j = jaw_;
    const std::string face = path("M50 14C62 14", r, 23., r, 37., "C", r, 50.5, 66 + j, 57.5, 60.6 + j, 63.4, "C",
                                  57 + j, "66.8 54 68.4 50 68.4C46 68.4", 43 - j, 66.8, 39.4 - j, 63.4, "C", 34 - j,
                                  57.5, l, 50.5, l, 37., "C", l, "23 38 14 50 14Z");
    canvas_.fill(
        face, canvas_.across(
                  32, 68, {{0, lite(skin_.light, .16)}, {.45, skin_.light}, {1, mix(skin_.light, skin_.dark, .55)}}));
    // Stays open for the shadows and for drawBeard, whose paths reach beyond the chin.
    const auto inside = canvas_.clip(face);
    canvas_.fill("M72 20C64 30 63.5 44 60 52C57.5 58 56.5 64 52 72H76Z", skin_.dark, .5);
    // Leaves out the shaved, bald and mohawk styles, 6 to 8, whose foreheads have no hair to cast
    // a shadow.
    if (style_ < kShaved || style_ > kMohawk)  // shadow of the hair
      canvas_.fill("M31 33C40 27.5 60 27.5 69 33V14H31Z", dark(skin_.dark, .2), .38);
    drawBeard();
  }

  void drawBeard() {
    if (beard_ == kNone) return;
    // Stubble and full beard share a path. Stubble has more of the skin's colour and an opacity of
    // .42, so the face shows through.
    const bool stubble = beard_ == kStubble;
    canvas_.fill(beard_ == kGoatee
                     ? "M43.5 55C46 53 54 53 56.5 55C58 58 57.5 64 56 70H44C42.5 64 42 58 43.5 55ZM46 57.3C48 56.4 52 "
                       "56.4 54 57.3C54.5 59 53 60.5 50 60.5C47 60.5 45.5 59 46 57.3Z"
                     : "M31 43C34 50 37 54 42.5 54.6C46 53.2 54 53.2 57.5 54.6C63 54 66 50 69 43V72H31ZM45.6 57C48 56 "
                       "52 56 54.4 57C55.4 59.6 53 61 50 61C47 61 44.6 59.6 45.6 57Z",
                 mix(hair_.dark, skin_.dark, stubble ? .35 : .1), stubble ? .42 : .92);
  }

  void drawFeatures() {
    // Recognises the fair entry of kHairs by its dark colour, which has to be the same in both
    // places.
    const bool fair = hair_.dark == 0xC99A4B;
    canvas_.line("M37.2 38.6C39.6 36.4 43.4 36.2 46.4 37.6M53.6 37.6C56.6 36.2 60.4 36.4 62.8 38.6",
                 fair ? 0x8E6A2E : dark(hair_.dark, .2), woman_ ? 1.5 : 2.2);
    for (double x : {42., 58.}) {
      canvas_.fill(path("M", x - 3.9, 43.4, "C", x - 2, 40.9, x + 2, 40.9, x + 3.9, 43.4, "C", x + 2, 45.3, x - 2, 45.3,
                        x - 3.9, 43.4, "Z"),
                   0xF3F1EC);
      canvas_.fill(disc(x + .1, 43, 1.75), 0x2B1B13);
      canvas_.fill(disc(x - .5, 42.4, .55), kWhite);
      canvas_.line(path("M", x - 4.1, 43.2, "C", x - 2, 40.6, x + 2, 40.6, x + 4.1, 43.2), 0x20130E,
                   woman_ ? 1.5 : 1.15);
    }
    canvas_.line("M51.6 44.5L53.6 51C53.4 53 50.6 53.6 47.6 52.6", dark(skin_.dark, .15), 1.25, .8);
    canvas_.fill("M45.3 58.2C48 57.2 52 57.2 54.7 58.2C52.5 61.2 47.5 61.2 45.3 58.2Z",
                 woman_ ? 0xB4403E : mix(skin_.dark, 0x8E3B36, .45), woman_ ? .95 : .6);
    canvas_.line("M44.9 58.2C48 59.2 52 59.2 55.1 58.2", dark(skin_.dark, .45), 1.1);
  }

  void drawHair() {
    // One gradient across the whole head, so that separate curls and strands look lit as one
    // piece.
    const Paint shine = canvas_.linear(36, 4, 66, 40, {lite(hair_.light, .08), hair_.dark, dark(hair_.dark, .3)});
    if (style_ == kBald) {
      canvas_.line("M38 21C41 17.5 45 16.2 49 16.2", kWhite, 2.2, .4);
      return;
    }
    if (style_ == kCurls) {
      std::string curls;
      // Thirteen discs from 200 to 340 degrees. As 90 is below, 270 is the crown, which i = 6
      // reaches.
      for (int i = 0; i < 13; ++i) {
        const Point p = around(50, 30, 18.5, 200 + i * 140. / 12);
        curls += disc(p.x, p.y, 5.6);
      }
      for (const Point p : {Point{40, 20}, {47, 16}, {55, 16.5}, {61, 21}, {51, 21}}) curls += disc(p.x, p.y, 5.6);
      canvas_.fill(curls, shine);
      canvas_.line("M35.6 16a2.6 2.6 0 0 1 4.4 -2.4M43.6 12a2.6 2.6 0 0 1 4.4 -2.4M52.6 12.5a2.6 2.6 0 0 1 4.4 -2.4",
                   hair_.light, 1.1, .8);
      return;
    }
    if (style_ == kTied) canvas_.fill(disc(50, 8, 7), shine);
    if (style_ == kMohawk)
      canvas_.fill("M66.8 35C66 28.5 62 25.4 50 25C38 25.4 34 28.5 33.2 35C31 22 38 13 50 13C62 13 69 22 66.8 35Z",
                   hair_.dark, .45);
    for (const Part& part : hairParts())
      if (part.tone == 'a') canvas_.fill(part.path, shine, style_ == kShaved ? .78 : 1);
    if (style_ != kShaved && style_ != kMohawk)
      canvas_.line("M36.5 21C39 15 44 11.8 50 11.4", lite(hair_.light, .25), 2, .5);
    // A white second colour is replaced by orange.
    if (style_ == kBand)
      canvas_.line("M31.4 29C40 21 60 21 68.6 29", shirt_.dark == kWhite ? 0xF2762A : shirt_.dark, 3.2, 1, Ends::Flat);
  }

  void drawHeadset() {
    canvas_.line("M30.5 42C27 14 73 14 69.5 42", 0x22343F, 3.4);
    canvas_.line("M30.5 41C28 16 60 8 69 30", 0x8FB9CC, 1, .8);
    for (double x : {26.6, 66.4}) canvas_.fill(box(x, 38, 7, 13, 3), canvas_.down(38, 51, {0x46616F, 0x1B2B36}));
    canvas_.line("M30 50C31 60 36 62.5 43 62", 0x22343F, 1.8);
    canvas_.fill(disc(44, 62, 2.1), 0xF2762A);
  }

  // Both are references, so canvas and person have to outlive the Portrait.
  Canvas& canvas_;
  const Person& person_;
  Tone skin_, hair_, shirt_;  // shirt_: main and second colour
  bool woman_;
  int style_, beard_;
  double jaw_;  // above 0: a wider jaw; below: a narrower one
  unsigned pattern_;
};

}  // namespace

Tone skinOf(unsigned number) { return kSkins[skinIndex(number)]; }

// The result points to its colours instead of holding them. kOwn is static so that the pointer
// stays valid after the return.
Person guide(unsigned club) {
  static constexpr Tone kOwn{0x184158, 0xFFA53A};
  return {.number = 41, .dress = Dress::Headset, .woman = 1, .shirt = club ? &clubColours(club) : &kOwn};
}

void drawPerson(Canvas& canvas, const Person& person) { Portrait(canvas, person).draw(); }

void drawPortrait(Canvas& canvas, double x, double y, double radius, const Person& person, const Tone& ground,
                  Colour ring) {
  canvas.fill(disc(x, y + 1.5, radius + 1), kNight, .5);
  canvas.edged(disc(x, y, radius),
               canvas.radial(x - radius * .2, y - radius * .4, radius * 1.4, {ground.light, ground.dark}), 3);
  {
    const auto inside = canvas.clip(disc(x, y, radius - 1));
    // The scale makes the box of 100 as wide as the circle. With radius 100 it is 2, and the shirt
    // ends at 102 * 2 - 90 = 114 below the centre, so the circle cuts it off without a gap. The
    // clip is opened first because its circle is in the caller's coordinates.
    const auto head = canvas.move(x - radius, y - radius * .9, radius / 50);
    drawPerson(canvas, person);
  }
  canvas.line(disc(x, y, radius - 1), canvas.down(y - radius, y + radius, {lite(ring, .5), ring}), 3.5);
}

}  // namespace painter
