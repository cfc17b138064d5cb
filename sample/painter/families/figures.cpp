/*
 * Draws single figures, from a club house or a footballer to a fake QR code, as vector shapes on a
 * canvas. paintFigure is the way in: it walks a table of names, hands the picture to the first
 * painter whose name fits and falls back to a plain symbol. Painters such as paintPerson,
 * paintRunner and paintWolf scale a fixed grid to the picture by the smaller of two ratios, so
 * nothing is distorted or cut off. Later shapes cover earlier ones, so the order of the drawing
 * calls is part of each figure. The results of move, stretch and clip are held in locals, and
 * inner blocks limit how long they last.
 */
#include <algorithm>

#include "sample/painter/drawing/elements.h"
#include "sample/painter/drawing/people.h"
#include "sample/painter/drawing/shapes.h"
#include "sample/painter/guess.h"
#include "sample/painter/painters.h"

namespace painter {
namespace {

// A house on the club's grounds. Higher levels have more storeys; from level 4 on there are flags.
void paintBuilding(Canvas& canvas, const Picture& picture) {
  // Width and height are scaled separately here, so the house fills the picture and is distorted
  // if the picture is not 240 to 220.
  const auto scaled = canvas.stretch(picture.width / 240., picture.height / 220.);
  const Tone tone = tileTone(picture.value("tone", "blue"));
  // The division is one of whole numbers: 1 and 2 give one storey, 3 to 5 two, 6 to 8 three and 9
  // four. The clamp makes 0 count as 1 and keeps larger numbers at four storeys.
  const int storeys = 1 + static_cast<int>(std::clamp(picture.number, 1u, 9u)) / 3;
  canvas.edged("M120 216L12 168L120 122L228 168Z", canvas.down(122, 216, {0x6FB58A, 0x2E7A50}), 3);
  // The height of the roof's left and right corners. It moves up by 28 for a storey, from 106 with
  // one to 22 with four, and the walls, windows, symbol and flags are all placed relative to it.
  const double roof = 134 - storeys * 28.;
  canvas.edged(path("M40 166V", roof, "L120", roof + 34, "V200Z"),
               canvas.down(roof, 200, {lite(tone.light, .35), tone.light}), 3);
  canvas.edged(path("M200 166V", roof, "L120", roof + 34, "V200Z"),
               canvas.down(roof, 200, {tone.dark, dark(tone.dark, .4)}), 3);
  canvas.edged(path("M120", roof - 34, "L204", roof, "L120", roof + 36, "L36", roof, "Z"),
               canvas.down(roof - 34, roof + 36, {0xF4FCFF, 0xB6CFDB}), 3);
  // The windows are gathered in one path and filled at once.
  std::string windows;
  for (int i = 0; i < storeys; ++i)
    for (int j = 0; j < 3; ++j) {
      // Windows further in are 9 lower for 23 to the side, which follows the slope of the wall's
      // upper edge (34 down over 80). The second half of the path mirrors the first about x = 120:
      // 48 and 192, 71 and 169, 94 and 146.
      const double y = roof + 30 + i * 28 + j * 9.;
      windows += path("M", 48 + j * 23, y, "l15 6v12l-15 -6Z", "M", 192 - j * 23, y, "l-15 6v12l15 -6Z");
    }
  canvas.fill(windows, 0xFFE9A6, .95);
  drawSymbol(canvas, picture.value("symbol", "house"), 120, roof - 8, 66, "pale", 5);
  // This tests the number as it came, not the clamped one, so levels above 9 have flags too.
  if (picture.number > 3) {
    canvas.line(path("M42", roof, "v-44M198", roof, "v-44"), kDusk, 4);
    canvas.edged(path("M42", roof - 44, "l26 8l-26 9ZM198", roof - 44, "l26 8l-26 9Z"), 0xFFA53A);
  }
}

// A pointing hand with its fingertip in the middle of the picture. With a plate it comes from above, otherwise from
// below.
void paintHand(Canvas& canvas, const Picture& picture) {
  // The plate is drawn before the move below, so its measures are those of the picture and not of
  // the hand.
  if (picture.is("plate")) drawPlate(canvas, 0, 16, picture.width, 44, 14);
  const bool plate = picture.is("plate");
  // The outline has its fingertip at 0, 0 and the wrist above it at negative y. Without a turn the
  // hand thus comes from above, and 180 degrees bring it in from below while the fingertip stays
  // in the middle.
  const auto placed = canvas.move(picture.width / 2., picture.height / 2., plate ? .66 : 1, plate ? 0 : 180);
  const Paint skin = canvas.down(-90, 0, {0xFFFFFF, 0xD3E6EF});
  const std::string hand =  // outline from the wrist over the thumb, the forefinger and three bent fingers
      "M-7 -82L-13 -71L-30 -54C-37 -46 -28 -37 -20 -43L-9 -52V-9a8.5 8.5 0 0 0 17 0V-35a5.5 5.5 0 0 0 11 0"
      "V-38a5.5 5.5 0 0 0 11 0V-42a5.5 5.5 0 0 0 11 0V-62Q41 -75 33 -82Z";
  // The shadow has to come before the hand, or it would lie on top of it.
  canvas.shadow(hand, 2, 4, .3, 3);
  canvas.edged(hand, skin, 4);
  canvas.line("M8 -35v-13M19 -35v-15M30 -38v-14", kNight, 2.5);
  // The cuff comes last, since it covers the open end of the wrist at y = -82.
  canvas.edged(box(-12, -96, 50, 17, 6), canvas.down(-96, -79, {0xFFB648, 0xE25F12}), 4);
}

void paintPerson(Canvas& canvas, const Picture& picture) {  // from the waist up
  // The person is laid out 100 units wide. "below" lengthens the body so that it reaches the lower
  // edge in tall pictures: 104 x 112 gives scale 1 and 8 units more, 104 x 224 gives scale 1 and
  // 120 more. It is never less than 8, since h / scale is at least 112.
  const double w = picture.width, h = picture.height, scale = std::min(w / 104, h / 112), below = h / scale - 104;
  // The y value comes down to 4 * scale, a small margin over the head whatever the height is. Half
  // of the 100 units is taken off the middle to centre the person.
  const auto placed = canvas.move(w / 2 - 50 * scale, h - (100 + below) * scale, scale);
  // The number reaches the guide only together with "club"; otherwise the guide is asked for with
  // 0.
  Person person = picture.is("guide") ? guide(picture.is("club") ? picture.number : 0)
                                      : Person{.number = picture.number, .woman = 0};
  // Set after the choice, so that it applies to the guide as well as to a numbered person.
  person.below = below;
  drawPerson(canvas, person);
  if (picture.is("gloves"))
    for (const double side : {17., 83.}) drawSymbol(canvas, "glove", side, 98, 32, "green", 5);
}

void paintDancer(Canvas& canvas, const Picture& picture) {  // the whole figure with pompoms
  // The figure's grid is 200 x 560 with x = 0 in its middle, which is why the move goes to w / 2
  // without an offset. The soles are near 540 and the shadow is under them.
  const double w = picture.width, h = picture.height, scale = std::min(w / 200, h / 560);
  static constexpr const char* kTones[] = {"pink", "blue", "violet", "red", "gold"};
  const auto placed = canvas.move(w / 2, h - 560 * scale, scale);
  const Tone tone = picture.is("dark") ? tileTone("dark") : tileTone(kTones[picture.number % 5]);
  // The person depends on "first" and the dress on "number", so one woman can appear in several
  // colours. paintPhoto and paintHost use the same formula, so equal values of "first" give the
  // same person there; 3 gives 23.
  const unsigned dancer = picture.first * 7 + 2;
  const Colour skin = picture.is("dark") ? 0x14303F : skinOf(dancer).light, edge = kNight;
  canvas.fill(oval(0, 544, 86, 13), kNight, .45);
  canvas.edged("M-30 330L-26 520H-8L-3 340ZM30 330L26 520H8L3 340Z", canvas.down(330, 520, {skin, dark(skin, .2)}), 4,
               edge);
  canvas.edged("M-28 486H-6V540H-34C-34 528 -28 524 -28 516ZM28 486H6V540H34C34 528 28 524 28 516Z", kWhite, 4, edge);
  constexpr const char* kArms = "M-36 190L-60 240L-46 282M36 190L60 240L46 282";
  // The same line is drawn twice, first wide and dark, then narrower in the skin's colour. What
  // remains visible of the first is a rim of 4 on both sides. paintRunner and paintWolf draw limbs
  // in the same way.
  canvas.line(kArms, edge, 25);
  canvas.line(kArms, skin, 17);
  canvas.edged("M-40 176C-20 186 20 186 40 176L34 270L60 356C20 372 -20 372 -60 356L-34 270Z",
               canvas.down(176, 366, {tone.light, tone.dark}), 4, edge);
  canvas.line("M-34 270H34M-55 344C-20 358 20 358 55 344", kWhite, 6, .9);
  // The pompoms come after the arms and the dress, so that they cover the ends of the arms at
  // about 46, 282.
  for (const double side : {-43., 43.}) {
    canvas.edged(star(side, 288, 31, .72, 15), canvas.radial(side, 282, 31, {kWhite, 0xFFC24A}), 4);
    canvas.line(star(side, 288, 19, .6, 11), kWhite, 2, .5);
  }
  // The dark figure ends here with a plain head and a lock on it, so no face is drawn that would
  // show who it is.
  if (picture.is("dark")) {
    canvas.edged("M0 60C34 60 40 92 36 128C30 156 16 170 0 170C-16 170 -30 156 -36 128C-40 92 -34 60 0 60Z", skin, 4);
    return drawSymbol(canvas, "lock", 0, 260, 70, "steel", 4);
  }
  // The clip is given in the figure's units and must come before the move that follows. It cuts
  // the person off at y = 186, so that only the head and the neckline are added to the body drawn
  // above.
  const auto inside = canvas.clip("M-80 20H80V186H-80Z");
  // 50 units of the person times 1.44 are 72, so the face is centred on x = 0.
  const auto head = canvas.move(-72, 46, 1.44);
  drawPerson(canvas, {.number = dancer, .woman = 1, .shirt = &tone});
}

// A person behind something that covers the lower part of the picture, so only the upper "seen" points are drawn.
// "face:7" selects the person.
void paintSpeaker(Canvas& canvas, const Picture& picture) {
  static constexpr Tone kSuit{0x2C4658, 0xC2322B};
  // 102 units of the person fit into the seen height, so the scale depends on this height alone
  // and not on the width.
  const double seen = picture.amount("seen", picture.height), scale = seen / 102;
  // The clip is in units of the picture, so it has to precede the move. The 10 units below let the
  // body run past the edge of the clip instead of ending above it.
  const auto inside = canvas.clip(box(0, 0, picture.width, seen));
  const auto larger = canvas.move(picture.width / 2 - 50 * scale, 0, scale);
  drawPerson(canvas, {.number = static_cast<unsigned>(picture.amount("face", 1)),
                      .dress = picture.is("suit") ? Dress::Suit : Dress::Shirt,
                      .woman = picture.is("woman"),
                      .below = 10,
                      .shirt = picture.is("suit") ? &kSuit : nullptr});
}

// A whole footballer who runs to the right. "stride" 1 and 2 are two steps of the movement.
void paintRunner(Canvas& canvas, const Picture& picture) {
  // The grid is 220 x 400, and the runner stands on the lower edge of the picture in its middle.
  const double w = picture.width, h = picture.height, scale = std::min(w / 220, h / 400);
  const auto placed = canvas.move(w / 2 - 110 * scale, h - 400 * scale, scale);
  // Only 2 selects the second step, in which the legs pass each other. Other values give the long
  // stride.
  const bool passes = picture.amount("stride") == 2;
  const Tone kit{0xD8352E, 0xFFFFFF};
  const auto face = static_cast<unsigned>(picture.amount("face", 45));
  const Colour skin = skinOf(face).light;
  // Draws a line with a dark rim of 5 on both sides.
  const auto limb = [&](const std::string& path, Colour colour, double width) {
    canvas.line(path, kNight, width + 10);
    canvas.line(path, colour, width);
  };
  // Both legs start at the hip at 110, 286. The lower leg covers the end of the thigh at the knee,
  // and the boot is drawn around 0, 0 and then moved to the foot and turned there.
  const auto leg = [&](Point knee, Point foot, double turn) {
    limb(path("M110 286L", knee.x, knee.y), skin, 26);
    limb(path("M", knee.x, knee.y, "L", foot.x, foot.y), kWhite, 22);
    const auto boot = canvas.move(foot.x, foot.y, 1, turn);
    canvas.edged("M-17 -10H10C24 -8 38 0 38 14H-17Z", canvas.down(-10, 14, {0xFFB648, 0xE25F12}), 5);
  };
  // The forearm comes first, so that the sleeve covers its upper end.
  const auto arm = [&](double shoulder, Point elbow, Point hand) {
    limb(path("M", elbow.x, elbow.y, "L", hand.x, hand.y), skin, 18);
    limb(path("M", shoulder, 172., "L", elbow.x, elbow.y), kit.light, 24);
  };
  // From here on the order runs from back to front: the far arm, the legs, the shorts, the upper
  // body and at last the near arm. The shorts hide the point where the two legs meet.
  arm(150, {passes ? 168. : 186., 214}, {passes ? 196. : 206., passes ? 238. : 176.});
  if (passes) {
    leg({86, 330}, {52, 352}, 40);
    leg({134, 332}, {116, 378}, 0);
  } else {
    leg({72, 322}, {30, 316}, 70);
    leg({156, 314}, {166, 368}, -12);
  }
  canvas.edged("M66 238H154L164 306L116 312L110 292L100 312L56 304Z", canvas.down(238, 310, {0xF4FCFF, 0xB6CFDB}), 5);
  {
    // The clip narrows the shirt towards the waist, from the full width at y = 160 to 62 to 158 at
    // y = 262. With 80 units below, the person reaches 18 + 180 * 1.36 = 262.8, just past this
    // edge, so there is no gap above the shorts.
    const std::string torso = "M0 0H220V160L158 262H62L0 160Z";
    const auto inside = canvas.clip(torso);
    const auto larger = canvas.move(42, 18, 1.36);
    drawPerson(canvas, {.number = face, .woman = 0, .below = 80, .shirt = &kit, .young = true});
  }
  // Drawn after the clip has ended, so that the arm can reach beyond the shirt and lie in front of
  // it.
  arm(68, {passes ? 50. : 34., 216}, {passes ? 84. : 66., passes ? 234. : 240.});
}

void paintWolf(Canvas& canvas, const Picture& picture) {  // runs to the right and looks at the viewer
  const double w = picture.width, h = picture.height, scale = std::min(w / 230, h / 240);
  const auto placed = canvas.move(w / 2 - 115 * scale, h - 240 * scale, scale);
  const Paint fur = canvas.down(20, 220, {0x9FB4C4, 0x4C6275}), pale = canvas.down(70, 160, {0xF4FCFF, 0xC6D6E0});
  // The tail and the legs are drawn before the body, which covers their upper ends; the head then
  // covers the front of the body.
  canvas.edged("M52 150C20 150 4 124 10 92C26 112 44 112 70 124Z", fur, 5);
  for (const auto& leg : {"M62 176L40 220", "M84 184L96 224", "M126 184L112 224", "M146 176L172 216"}) {
    canvas.line(leg, kNight, 30);
    canvas.line(leg, 0x5D7488, 20);
  }
  canvas.edged(oval(100, 156, 66, 40), fur, 5);
  canvas.edged("M92 74L94 10L130 44H172L208 10L210 74C222 112 196 146 151 164C106 146 80 112 92 74Z", fur, 5);
  canvas.fill("M102 52L103 28L120 45ZM200 52L199 28L182 45Z", 0xE98A8A);
  canvas.fill("M151 156C112 142 108 108 151 96C194 108 190 142 151 156Z", pale);
  // The face is mirrored about x = 151, except that the pupils sit 2 and 4 units right of the
  // middle of their eyes, the way the wolf runs. The inner ends of the brows are lower (74 against
  // 62), which makes it look fierce.
  for (const double side : {-1., 1.}) {
    canvas.fill(oval(151 + side * 27, 82, 13, 12), kWhite);
    canvas.fill(disc(154 + side * 26, 84, 6), kNight);
    canvas.line(path("M", 151 + side * 12, 74., "L", 151 + side * 44, 62.), kNight, 7);
  }
  canvas.fill(oval(151, 108, 13, 9), kNight);
  canvas.line("M126 128C140 142 162 142 176 128", kNight, 5);
  canvas.fill("M134 134L140 146L146 138ZM168 134L162 146L156 138Z", kWhite);
}

// A mole that looks out of its hole, with a symbol on its headband. The picture with the number 2 shows it when it was
// hit.
void paintMole(Canvas& canvas, const Picture& picture) {
  // The head is placed at the top edge of the picture, unlike the figures that stand on the lower
  // edge.
  const double scale = std::min(picture.width / 150., picture.height / 170.);
  const auto placed = canvas.move(picture.width / 2. - 75 * scale, 0, scale);
  const bool isHit = picture.number == 2;
  const Tone band = tileTone(picture.value("tone", "blue"));
  const std::string head = "M14 170V76C14 24 42 6 75 6C108 6 136 24 136 76V170Z";
  canvas.edged(head, canvas.down(6, 170, {0xB98A62, 0x6E4A2E}), 5);
  {
    // The band is drawn as a strip over the full width of 150 and trimmed to the head. The block
    // ends the clip before the symbol is drawn.
    const auto inside = canvas.clip(head);
    canvas.edged("M0 26C50 42 100 42 150 26V52C100 66 50 66 0 52Z", canvas.down(26, 60, {band.light, band.dark}), 3);
  }
  drawSymbol(canvas, symbolOf(picture), 75, 42, 40, picture.value("ink", "pale"), 5);
  for (const double side : {-1., 1.}) {
    // The eyes are at x = 48 and 102. A cross replaces the eye after a hit and has the same middle
    // at y = 77; otherwise the pupils are 3 units towards the nose.
    const double x = 75 + side * 27;
    if (isHit) {
      canvas.line(path("M", x - 8, 70., "l16 14m0 -14l-16 14"), kNight, 5);
    } else {
      canvas.fill(disc(x, 77, 12), kWhite);
      canvas.fill(disc(x - side * 3, 79, 6), kNight);
    }
    canvas.edged(oval(75 + side * 50, 146, 17, 14), 0xF0B8A0, 4);
  }
  // The teeth begin at 112 and the muzzle reaches down to 118, so it has to be drawn after them to
  // cover their upper edge.
  canvas.edged("M66 112H84V128H66Z", kWhite, 3);
  canvas.fill(oval(75, 104, 30, 14), 0xE8C9A8);
  canvas.edged(oval(75, 95, 12, 8), 0xE86A6A, 3);
}

void paintPhoto(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  static constexpr const char* kTones[] = {"pink", "violet", "teal", "orange", "blue"};
  const Tone tone = tileTone(kTones[picture.number % 5]);
  canvas.edged(box(4, 4, w - 8, h - 8, 18), 0xF6F1E2, 4);
  // The margin is 22 at the top and the sides and 68 at the bottom, like an instant photo. The
  // picture must be wider than 44 and higher than 90, or nothing is left for the inside.
  const std::string inner = box(22, 22, w - 44, h - 90, 8);
  canvas.fill(inner, canvas.down(0, h, {lite(tone.light, .4), tone.dark}));
  // Keeps the rays and the person within the inner picture.
  const auto inside = canvas.clip(inner);
  drawRays(canvas, w / 2, h * .4, h * .5, 18, kWhite, .4);
  // 100 units take up .88 of the width, which leaves .06 on either side.
  const auto placed = canvas.move(w * .06, h * .2, w * .0088);
  drawPerson(canvas, {.number = picture.first * 7 + 2, .woman = 1, .below = 40, .shirt = &tone});
}

// A woman in a studio.
void paintHost(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, h = picture.height;
  static constexpr const char* kTones[] = {"violet", "teal", "blue", "pink", "orange"};
  // The tone and the person both come from "first", so a host keeps her colours.
  const Tone tone = tileTone(kTones[picture.first % 5]);
  canvas.fill(box(0, 0, w, h), canvas.down(0, h, {dark(tone.dark, .3), tone.light, dark(tone.dark, .5)}));
  drawRays(canvas, w / 2, h * .3, h * .6, 18, kWhite, .18);
  for (const double x : {.12, .88}) canvas.fill(oval(w * x, h * .1, w * .3, h * .05), kWhite, .12);
  {
    // The middle of the person is at .19 + 50 * .0062 = .5 of the width. "from" replaces the
    // height at which she begins. The block ends the move, since the hearts are placed in
    // fractions of the whole picture.
    const auto placed = canvas.move(w * .19, picture.amount("from", h * .36), w * .0062);
    drawPerson(canvas, {.number = picture.first * 7 + 2, .woman = 1, .below = 130, .shirt = &tone});
  }
  if (!picture.is("hearts")) return;
  constexpr Point kHearts[] = {{.14, .2}, {.3, .12}, {.72, .13}, {.88, .22}, {.1, .36}, {.92, .38}};
  for (const auto& [x, y] : kHearts) drawSymbol(canvas, "heart", w * x, h * y, w * .1, "red", 4);
}

void paintCode(Canvas& canvas, const Picture& picture) {  // looks like a QR code, but contains nothing
  // 21 cells and a quiet margin of 4 on both sides make 29.
  const double size = picture.width, cell = size / 29;
  canvas.fill(box(0, 0, size, size, 12), kWhite);
  // The corner marks are 7 cells wide. One more cell towards the middle stays empty, hence 8 at
  // the start and 13 at the end.
  const auto isFinder = [](int x, int y) { return (x < 8 && y < 8) || (x > 12 && y < 8) || (x < 8 && y > 12); };
  std::string cells;
  for (int y = 0; y < 21; ++y)
    for (int x = 0; x < 21; ++x)
      if (!isFinder(x, y) && choose(static_cast<unsigned>(y * 21 + x), 2, 80))
        cells += box((x + 4) * cell, (y + 4) * cell, cell, cell);
  for (const Point p : {Point{4, 4}, {18, 4}, {4, 18}}) {
    // A line one cell wide around a box of 6 covers 7 cells from outer edge to outer edge, and the
    // half cell of offset puts that edge on the grid. Mitred ends keep the corners square.
    canvas.line(box((p.x + .5) * cell, (p.y + .5) * cell, 6 * cell, 6 * cell), 0x102C3A, cell, 1, Ends::Mitred);
    cells += box((p.x + 2) * cell, (p.y + 2) * cell, 3 * cell, 3 * cell);
  }
  canvas.fill(cells, 0x102C3A);
}

void paintPennants(Canvas& canvas, const Picture& picture) {
  const double w = picture.width, count = 12;
  canvas.line(path("M0 10Q", w / 2, 64, w, 10.), 0x5A2E05, 4);
  for (int i = 0; i < count; ++i) {
    // This is the cord's own curve: its control point is 54 below the ends, and 2 * 54 = 108. In
    // the middle, at t = .5, y is 37. If the cord above changes, this must change with it, or the
    // pennants no longer hang on it.
    const double t = (i + .5) / count, x = w * t, y = 10 + 108 * t * (1 - t);
    canvas.edged(path("M", x - 18, y, "h36l-18 42Z"),
                 canvas.down(y, y + 42, {i % 2 ? 0xFFD55Eu : 0xFF7B66u, i % 2 ? 0xD98A10u : 0xC22823u}));
  }
}

void paintPompom(Canvas& canvas, const Picture& picture) {
  constexpr int kStrands = 26;
  const double radius = picture.width * .22;
  // The second pompom is drawn over the first.
  for (const Point middle :
       {Point{picture.width * .62, picture.height * .6}, {picture.width * .36, picture.height * .72}}) {
    const auto strands = [&](double length, int turn) {
      std::string all;
      for (int i = 0; i < kStrands; ++i) {
        const double angle = turn + 360. * i / kStrands;
        // The bend is 14 degrees behind the end, so that all strands curl in one direction.
        const Point bend = around(middle.x, middle.y, length * .6, angle - 14);
        // The lengths repeat in threes as 1, .93 and .86, which makes the edge uneven.
        const Point end = around(middle.x, middle.y, length * (1 - i % 3 * .07), angle);
        all += path("M", middle.x, middle.y, "Q", bend.x, bend.y, end.x, end.y);
      }
      return all;
    };
    // From wide and dark at the back to thin and light at the front. The 26 strands are about 13.8
    // degrees apart, so the turn of 7 puts the third layer between those of the second.
    canvas.line(strands(radius, 0), kNight, 9);
    canvas.line(strands(radius, 0), 0xE84A90, 5);
    canvas.line(strands(radius * .8, 7), 0xFF9ED2, 3);
    canvas.line(strands(radius * .45, 0), 0xFFE3F0, 2);
  }
}

// A bow in the lower half, since the title is above it in a short window.
void paintBow(Canvas& canvas, const Picture& picture) {
  const auto placed = canvas.move(picture.width * .2, picture.height * .44, picture.height * .55 / 120);
  // The ribbon's ends come first, then the loops and the knot, which hides where they meet.
  canvas.edged("M50 52L24 112L44 104L56 116L62 60L88 108L96 90L112 92Z", canvas.down(50, 116, {0xE84A90, 0xA82460}), 3);
  canvas.edged("M54 50C30 14 8 16 8 40C8 66 34 66 54 50C80 18 104 22 102 46C100 66 74 64 54 50Z",
               canvas.down(14, 66, {0xFF9ED2, 0xE84A90}), 3);
  canvas.edged(disc(54, 50, 11), 0xFFC9E2, 3);
}

using Painter = void (*)(Canvas&, const Picture&);
// A picture can answer to several words, such as "speaker" and "suit", and the first entry that
// fits wins. A new name should therefore not be a word that the painters use as an option, such as
// "plate", "dark" or "hearts".
constexpr std::pair<std::string_view, Painter> kFigures[] = {
    {"building", paintBuilding}, {"hand", paintHand},     {"person", paintPerson}, {"dancer", paintDancer},
    {"speaker", paintSpeaker},   {"photo", paintPhoto},   {"host", paintHost},     {"code", paintCode},
    {"pennants", paintPennants}, {"pompom", paintPompom}, {"bow", paintBow},       {"runner", paintRunner},
    {"wolf", paintWolf},         {"mole", paintMole}};

}  // namespace

void paintFigure(Canvas& canvas, const Picture& picture) {
  for (const auto& [name, painter] : kFigures)
    if (picture.is(name)) return painter(canvas, picture);
  drawSymbol(canvas, symbolOf(picture), picture.width / 2., picture.height / 2.,
             std::min(picture.width, picture.height) * .9, "pale", 4);
}

}  // namespace painter
