/*
 * Collects textured quads and draws as many as possible with one call, either through OpenGL ES
 * or, without it, by filling pixels in memory. addQuad() hands out room for four corners and gives
 * the quad's page a texture unit; flush() sends what is waiting and starts a new batch. Mode, view
 * and target apply to a whole batch, so their setters flush before they change anything. The GL
 * objects are made when first needed, which lets lost() simply forget them.
 */
#include "engine/draw/batch.h"

#include <GLES2/gl2.h>

#include <memory>
#include <string>

#include "engine/base/log.h"
#include "engine/draw/pages.h"
#include "engine/draw/softfill.h"

namespace batch {
namespace {

// "view" holds a scale in xy and a shift in zw. "mode" carries the texture unit and the grey
// share, which the pixel shader reads as at.z and at.w.
constexpr char kVertexShader[] = R"(
attribute vec2 place;
attribute vec4 color;
attribute vec2 spot;
attribute vec2 mode;
uniform vec4 view;
varying vec4 tint;
varying vec4 at;  // place on the page, which page, grey or not
void main() {
  gl_Position = vec4(place * view.xy + view.zw, 0.0, 1.0);
  tint = color;
  at = vec4(spot, mode);
})";

// UNITS is the number of pages that can be used at once; a program for few pages is much faster than one for eight.
constexpr char kPixelShader[] = R"(
#ifdef GL_FRAGMENT_PRECISION_HIGH
precision highp float;
#else
precision mediump float;
#endif
uniform sampler2D page0, page1, page2, page3, page4, page5, page6, page7;
varying vec4 tint;
varying vec4 at;
#ifdef CUT
uniform float cut;
#endif
void main() {
  vec4 c = vec4(1.0);
  if (at.z < 0.5) c = texture2D(page0, at.xy);
#if UNITS > 1
  else if (at.z < 1.5) c = texture2D(page1, at.xy);
#endif
#if UNITS > 2
  else if (at.z < 2.5) c = texture2D(page2, at.xy);
  else if (at.z < 3.5) c = texture2D(page3, at.xy);
#endif
#if UNITS > 4
  else if (at.z < 4.5) c = texture2D(page4, at.xy);
  else if (at.z < 5.5) c = texture2D(page5, at.xy);
  else if (at.z < 6.5) c = texture2D(page6, at.xy);
  else if (at.z < 7.5) c = texture2D(page7, at.xy);
#endif
  c *= tint;
#ifdef CUT
  if (c.a < cut) discard;
#endif
  gl_FragColor = vec4(mix(c.rgb, vec3(dot(c.rgb, vec3(0.299, 0.587, 0.114))), at.w), c.a);
})";

// The location -1 means that the program has no such uniform; GL ignores values that are set
// there.
struct Program {
  GLuint id = 0;
  GLint view = -1, cut = -1;
};

bool hardware = false;
Program programs[5];  // for 1, 2, 4 and 8 pages; the last one leaves out pixels that are too transparent
GLuint indices = 0, corners = 0;
float view[4] = {1, 1, 0, 0};
Mode now;
GLuint frameBuffer = 0, framePage = 0;  // framebuffers: that of the frame, and one for drawing into pages
GLint frameArea[4] = {};
Pixels* soft = nullptr;
bool silent = false;

std::unique_ptr<Vertex[]> waiting;
size_t count = 0;
int bound[kUnits], units = 0, mostUnits = kUnits;
// A page whose "batch" equals this number already has a unit. Raising the number therefore takes
// the units from all pages at once, without visiting them.
unsigned number = 1;  // of the current batch
int calls = 0, sent = 0;

GLuint compile(GLenum kind, const std::string& source) {
  const GLuint shader = glCreateShader(kind);
  const char* text = source.c_str();
  glShaderSource(shader, 1, &text, nullptr);
  glCompileShader(shader);
  GLint fine = 0;
  glGetShaderiv(shader, GL_COMPILE_STATUS, &fine);
  if (!fine) {
    char message[512] = "";
    glGetShaderInfoLog(shader, sizeof message, nullptr, message);
    logWarnOnce(std::string("a shader cannot be compiled: ") + message);
  }
  return shader;
}

// Builds the program for a number of pages, which is put in front of the shader text as UNITS.
Program link(int pages, bool cuts) {
  Program program;
  program.id = glCreateProgram();
  const GLuint vertex = compile(GL_VERTEX_SHADER, kVertexShader);
  const GLuint pixel = compile(
      GL_FRAGMENT_SHADER, "#define UNITS " + std::to_string(pages) + (cuts ? "\n#define CUT\n" : "\n") + kPixelShader);
  glAttachShader(program.id, vertex);
  glAttachShader(program.id, pixel);
  const char* names[] = {"place", "color", "spot", "mode"};
  // The fixed locations 0 to 3 are those that send() uses. They take effect only if they are bound
  // before linking.
  for (GLuint i = 0; i < 4; ++i) glBindAttribLocation(program.id, i, names[i]);
  glLinkProgram(program.id);
  // GL keeps attached shaders until their program is deleted, so they can be released here.
  glDeleteShader(vertex);
  glDeleteShader(pixel);
  glUseProgram(program.id);
  // Sampler values belong to the program in use and stay with it, so they are set just once. Pages
  // that this program leaves out have the location -1.
  for (int i = 0; i < kUnits; ++i)
    glUniform1i(glGetUniformLocation(program.id, ("page" + std::to_string(i)).c_str()), i);
  program.view = glGetUniformLocation(program.id, "view");
  program.cut = glGetUniformLocation(program.id, "cut");
  return program;
}

// Every quad is two triangles with a shared diagonal; quad 1 gets the indices 4, 5, 6 and 4, 6, 7.
// The indices have 16 bits, so kMostQuads must not exceed 16384. They never change and serve all
// batches.
void prepare() {
  glGenBuffers(1, &indices);
  glGenBuffers(1, &corners);
  std::vector<uint16_t> order;
  order.reserve(kMostQuads * 6);
  for (size_t quad = 0; quad < kMostQuads; ++quad)
    for (int corner : {0, 1, 2, 0, 2, 3}) order.push_back(static_cast<uint16_t>(quad * 4 + corner));
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices);
  glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(order.size() * 2), order.data(), GL_STATIC_DRAW);
}

// Returns whether the processor does the drawing. Then every page that a draw call can use costs time at each pixel, so
// more draw calls with fewer pages are faster.
bool drawsInSoftware() {
  const auto* name = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
  const std::string_view renderer = name ? name : "";
  return renderer.find("llvmpipe") != renderer.npos || renderer.find("softpipe") != renderer.npos;
}

void applyMode() {
  glEnable(GL_BLEND);
  // Colors are expected to be multiplied by their alpha already, hence GL_ONE for the source.
  // Erase adds nothing and scales the target by 1 - alpha, so an opaque pixel clears it.
  glBlendFunc(now.blend == Mode::Blend::Erase ? GL_ZERO : GL_ONE,
              now.blend == Mode::Blend::Add ? GL_ONE : GL_ONE_MINUS_SRC_ALPHA);
  glColorMask(now.paints, now.paints, now.paints, now.paints);
  const bool marks = now.mask > 0 || now.change != 0;
  (marks ? glEnable : glDisable)(GL_STENCIL_TEST);
  if (!marks) return;
  // Draws only where the stencil equals "mask", and then changes it there. Mask 0 with change 1
  // marks a shape as 1, mask 1 draws inside it, and mask 1 with change -1 removes the mark.
  glStencilFunc(GL_EQUAL, now.mask, 0xFF);
  glStencilOp(GL_KEEP, GL_KEEP, now.change > 0 ? GL_INCR : now.change < 0 ? GL_DECR : GL_KEEP);
}

void send() {
  if (!indices) prepare();
  const bool cuts = now.cut > 0;
  // Chooses the smallest program that has enough units: 3 pages give size 2, which is linked for 1
  // << 2 = 4 pages. Cutting has one program only, for all units.
  const int size = cuts ? 4 : units > 4 ? 3 : units > 2 ? 2 : units > 1 ? 1 : 0;
  Program& program = programs[size];
  if (!program.id) program = link(cuts ? kUnits : 1 << size, cuts);
  glUseProgram(program.id);
  glUniform4fv(program.view, 1, view);
  if (cuts) glUniform1f(program.cut, now.cut);
  for (int i = 0; i < units; ++i) {
    glActiveTexture(GL_TEXTURE0 + static_cast<GLenum>(i));
    glBindTexture(GL_TEXTURE_2D, pages::at(bound[i]).texture);
  }
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indices);
  glBindBuffer(GL_ARRAY_BUFFER, corners);
  // Replaces the whole buffer, so no data of an earlier batch has to be kept.
  glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(count * 4 * sizeof(Vertex)), waiting.get(), GL_STREAM_DRAW);
  const auto attribute = [](GLuint index, GLint size, GLenum type, bool normal, size_t offset) {
    glEnableVertexAttribArray(index);
    // With a buffer bound, the last parameter is a byte offset into it, not an address.
    glVertexAttribPointer(index, size, type, normal, sizeof(Vertex), reinterpret_cast<const void*>(offset));
  };
  attribute(0, 2, GL_FLOAT, false, offsetof(Vertex, x));
  // Normalized: the bytes 0 to 255 arrive in the shader as 0 to 1.
  attribute(1, 4, GL_UNSIGNED_BYTE, true, offsetof(Vertex, color));
  attribute(2, 2, GL_FLOAT, false, offsetof(Vertex, u));
  // Not normalized, so that unit 3 arrives as 3.0. The second value is the byte that follows
  // "unit" in Vertex.
  attribute(3, 2, GL_UNSIGNED_BYTE, false, offsetof(Vertex, unit));
  glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(count * 6), GL_UNSIGNED_SHORT, nullptr);
}

}  // namespace

void open(bool real) {
  hardware = real;
  // The memory is not cleared, so whoever calls addQuad() must write all fields of the four
  // corners.
  waiting = std::make_unique_for_overwrite<Vertex[]>(kMostQuads * 4);
  mostUnits = hardware && drawsInSoftware() ? 2 : kUnits;
  if (hardware) applyMode();
}

// Needs the GL context to be still current. Objects that were never made have the name 0, which GL
// skips when deleting.
void close() {
  if (hardware) {
    for (Program& program : programs) glDeleteProgram(program.id);
    glDeleteBuffers(1, &indices);
    glDeleteBuffers(1, &corners);
    glDeleteFramebuffers(1, &framePage);
  }
  lost();
  hardware = false;
}

// Deletes nothing, since the names mean nothing without their context. Waiting quads are dropped
// undrawn, and the mode returns to its default; open() passes it to GL again.
void lost() {
  for (Program& program : programs) program = {};
  indices = corners = framePage = 0;
  now = {};
  count = 0, units = 0, ++number;
}

void setMode(const Mode& mode) {
  // Setting the same mode again costs nothing and does not split the batch.
  if (mode == now) return;
  flush();
  now = mode;
  if (hardware) applyMode();
}
const Mode& mode() { return now; }

// Directs drawing into a page until leaveTarget(). Calls must not be nested: a second one would
// store the page's framebuffer as that of the frame. Without hardware, "pixels" must live until
// then, since only its address is kept.
void setTarget(unsigned texture, Pixels& pixels) {
  flush();
  soft = hardware ? nullptr : &pixels;
  if (!hardware) return;
  GLint before;
  glGetIntegerv(GL_FRAMEBUFFER_BINDING, &before);
  frameBuffer = static_cast<GLuint>(before);
  glGetIntegerv(GL_VIEWPORT, frameArea);
  if (!framePage) glGenFramebuffers(1, &framePage);
  glBindFramebuffer(GL_FRAMEBUFFER, framePage);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture, 0);
  glViewport(0, 0, pixels.width, pixels.height);
}

void leaveTarget() {
  // The waiting quads belong to the page, so they must go out before the frame's framebuffer
  // returns.
  flush();
  soft = nullptr;
  if (!hardware) return;
  glBindFramebuffer(GL_FRAMEBUFFER, frameBuffer);
  glViewport(frameArea[0], frameArea[1], frameArea[2], frameArea[3]);
}

// A place x is drawn at x * scaleX + x0, where -1 to 1 spans the target. For a width of 800,
// 0.0025 and -1 put x = 400 at 0. Only send() uses the view; fillQuads() does not get it.
void setView(float scaleX, float scaleY, float x0, float y0) {
  flush();
  view[0] = scaleX, view[1] = scaleY, view[2] = x0, view[3] = y0;
}

// Returns four corners to fill in, which must be done before the next flush, and sets the unit to
// store in them. If open() was not called, it works without hardware.
Vertex* addQuad(int page, uint8_t& unit) {
  if (!waiting) open(false);
  if (count == kMostQuads) flush();
  if (page < 0) {
    unit = kNoPage;
  } else {
    pages::Page& one = pages::at(page);
    if (one.batch != number) {
      // flush() raises the number, so it must run before the number is stored in the page. With
      // two units and the pages A, B, A, C, the second A reuses unit 0, while C sends three quads
      // and then gets unit 0 itself.
      if (units == mostUnits) flush();
      one.batch = number, one.unit = units;
      bound[units++] = page;
    }
    unit = static_cast<uint8_t>(one.unit);
  }
  return &waiting[count++ * 4];
}

// Takes effect at the next flush, so quads that are already waiting are dropped as well if it is
// still on then.
void setSilent(bool on) { silent = on; }
void dropWaiting() { count = 0, units = 0, ++number; }

void flush() {
  if (count > 0 && !silent) {
    if (hardware)
      send();
    else if (soft)
      fillQuads(*soft, {waiting.get(), count * 4}, now.blend);
    // Counts batches even if there is neither hardware nor a target, so the numbers can also be
    // read without a screen.
    ++calls;
    sent += static_cast<int>(count);
  }
  // Also done for an empty or silent batch, so that units and page numbers always start afresh.
  count = 0, units = 0, ++number;
}

// Both totals only grow; the use of one frame is the difference between two readings.
int drawCalls() { return calls; }
int quads() { return sent; }

}  // namespace batch
