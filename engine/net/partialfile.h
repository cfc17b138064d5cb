#pragma once
#include <cstdio>
#include <string>
#include <vector>

// A file that is being downloaded. If the download is interrupted, the part that has arrived stays on the disk. A note
// beside it has its address and version, so that the next request of this address continues the file. Parts of
// different versions are never mixed.
class PartialFile {
 public:
  // The headers of a response.
  struct Head {
    int status = 0;
    std::string tag, modified, date;  // "ETag", "Last-Modified", "Date"
    std::string range;                // "Content-Range"
    long long size = -1;              // bytes that follow; -1: unknown
  };

  PartialFile(std::string path, std::string address) : path_(std::move(path)), address_(std::move(address)) {}
  ~PartialFile() { close(); }
  PartialFile(const PartialFile&) = delete;

  std::vector<std::string> ask();  // begins an attempt; returns the headers that request the missing part
  bool accept(const Head& head);   // false: the response does not fit the part that is there
  bool write(const char* bytes, size_t count);
  bool close();  // false: not everything could be written

  bool isWhole() const { return all_ < 0 || there_ == all_; }
  bool hasRoom() const;  // whether the disk has room for the rest
  bool canGoOn() const;  // whether a later request can continue the file
  long long size() const { return there_; }
  int percent() const { return all_ > 0 ? static_cast<int>(at_ * 100 / all_) : 0; }

  static void remove(const std::string& path);  // also removes its note

 private:
  std::string path_, address_;
  std::string version_;           // the server's mark for this version; "": it gives none that is reliable
  FILE* file_ = nullptr;          // open during a response
  long long there_ = 0, at_ = 0;  // bytes on the disk; position of the next byte
  long long from_ = -1;           // first byte that was requested; -1: the whole file
  long long all_ = -1;            // size of the whole file; -1: unknown
};
