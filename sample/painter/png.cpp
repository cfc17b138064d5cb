#include "sample/painter/png.h"

#include <zlib.h>

#include <cstdint>
#include <cstring>
#include <vector>

namespace painter {
namespace {

using Bytes = std::vector<std::uint8_t>;

// Packs row by row, since a second copy of a large picture costs more than the packing itself.
class Packer {
 public:
  Packer() { deflateInit2(&stream_, 1, Z_DEFLATED, 15, 8, Z_RLE); }
  ~Packer() { deflateEnd(&stream_); }
  Packer(const Packer&) = delete;
  Packer& operator=(const Packer&) = delete;

  void add(Bytes& bytes) { pack(bytes.data(), bytes.size(), Z_NO_FLUSH); }
  std::string finish() {
    pack(nullptr, 0, Z_FINISH);
    return std::move(packed_);
  }

 private:
  void pack(std::uint8_t* bytes, size_t count, int flush) {
    stream_.next_in = bytes;
    stream_.avail_in = static_cast<uInt>(count);
    do {
      char out[1 << 14];
      stream_.next_out = reinterpret_cast<Bytef*>(out);
      stream_.avail_out = sizeof out;
      deflate(&stream_, flush);
      packed_.append(out, sizeof out - stream_.avail_out);
    } while (stream_.avail_out == 0);
  }

  z_stream stream_{};
  std::string packed_;
};

void appendNumber(std::string& out, std::uint32_t number) {
  for (int shift : {24, 16, 8, 0}) out += static_cast<char>(number >> shift);
}

void appendChunk(std::string& out, const char* type, const std::string& data) {
  appendNumber(out, static_cast<std::uint32_t>(data.size()));
  const size_t start = out.size();
  out += type;
  out += data;
  const auto* content = reinterpret_cast<const Bytef*>(out.data() + start);
  appendNumber(out, static_cast<std::uint32_t>(crc32(0, content, static_cast<uInt>(out.size() - start))));
}

void readRow(const unsigned char* pixels, Bytes& row) {  // to red, green, blue and alpha, no longer premultiplied
  for (size_t at = 0; at < row.size(); at += 4) {
    std::uint32_t pixel;
    std::memcpy(&pixel, pixels + at, 4);
    const std::uint32_t alpha = pixel >> 24;
    for (size_t i = 0; i < 3; ++i) {
      const std::uint32_t part = pixel >> (16 - 8 * i) & 0xFF;
      row[at + i] = static_cast<std::uint8_t>(alpha == 0 ? 0 : alpha == 255 ? part : (part * 255 + alpha / 2) / alpha);
    }
    row[at + 3] = static_cast<std::uint8_t>(alpha);
  }
}

}  // namespace

std::string png(const unsigned char* pixels, int width, int height, int stride) {
  const size_t size = static_cast<size_t>(width) * 4;
  Bytes above(size), row(size), filtered(size + 1);
  Packer packer;
  for (int y = 0; y < height; ++y) {
    readRow(pixels + static_cast<ptrdiff_t>(y) * stride, row);
    // As the difference to the row above: most pictures are gradients downwards and plain surfaces.
    filtered[0] = 2;
    for (size_t i = 0; i < size; ++i) filtered[i + 1] = static_cast<std::uint8_t>(row[i] - above[i]);
    packer.add(filtered);
    above.swap(row);
  }
  std::string head;
  appendNumber(head, static_cast<std::uint32_t>(width));
  appendNumber(head, static_cast<std::uint32_t>(height));
  head += {8, 6, 0, 0, 0};  // eight bits for each part of a pixel, with alpha
  std::string out = "\x89PNG\r\n\x1a\n";
  appendChunk(out, "IHDR", head);
  appendChunk(out, "IDAT", packer.finish());
  appendChunk(out, "IEND", "");
  return out;
}

}  // namespace painter
