#include <gtest/gtest.h>

#include <array>
#include <cstdio>
#include <string>

#include "engine/base/files.h"

namespace {

TEST(JavaHost, TheGameRunsInsideAJavaProgram) {
#ifdef JNI_LIBRARY
  const std::string classes = files::writableDirectory() + "/classes", data = files::writableDirectory() + "/java";
  files::makeFolder(data);
  const std::string source = JNI_SOURCES "/com/kestrom/goalmere/";
  std::string command = "javac -encoding UTF-8 -d " + classes + " " + source + "*.java 2>&1 && ";
#if __has_feature(address_sanitizer)
  // The virtual machine handles its own segmentation faults and never gives everything back.
  command += "ASAN_OPTIONS=handle_segv=0:detect_leaks=0 LD_PRELOAD=\"" ASAN_RUNTIME
             " $(clang++ -print-file-name=libstdc++.so)\" ";
#endif
  command += "java -Dfile.encoding=UTF-8 -cp " + classes +
             " com.kestrom.goalmere.BothWays " JNI_LIBRARY " " JNI_ECHO " " + data + " " SOURCE_FOLDER " 2>&1";
  FILE* run = popen(command.c_str(), "r");
  ASSERT_TRUE(run);
  std::string output;
  std::array<char, 4096> block;
  while (const size_t count = fread(block.data(), 1, block.size(), run)) output.append(block.data(), count);
  EXPECT_EQ(pclose(run), 0) << output.substr(0, 4000);
  EXPECT_TRUE(output.ends_with("both ways\n")) << output.substr(0, 4000);
#else
  GTEST_SKIP() << "built without a Java development kit";
#endif
}

}  // namespace
