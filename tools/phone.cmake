# Builds the game as a library for the app's Java part, without the desktop's files and the sample content.
include(CheckIncludeFileCXX)
check_include_file_cxx(jni.h JNI)  # a phone's toolchain contains it
find_program(JAVAC javac)
if(JAVAC AND NOT JNI)
  file(REAL_PATH ${JAVAC} javac)
  cmake_path(GET javac PARENT_PATH jdk)
  cmake_path(GET jdk PARENT_PATH jdk)
  if(EXISTS ${jdk}/include/jni.h)
    set(jdk_headers ${jdk}/include ${jdk}/include/linux)
  endif()
endif()
if(NOT JNI AND NOT jdk_headers)
  if(PHONE)
    message(FATAL_ERROR "There is no jni.h, neither in the toolchain nor in a Java development kit.")
  endif()
  return()
endif()

add_folder(jni host/jni/*.cpp)
target_include_directories(jni SYSTEM PUBLIC ${jdk_headers})

function(add_phone_library name)
  set(exports ${CMAKE_SOURCE_DIR}/host/jni/exports.map)
  add_library(${name} MODULE ${ARGN})
  target_link_libraries(${name} PRIVATE engine game runtime jni)
  # Phones with memory pages of 16 KB (Android 15 and later) refuse a library that was linked for smaller ones.
  target_link_options(${name} PRIVATE LINKER:--version-script=${exports} LINKER:--as-needed
                      LINKER:-z,max-page-size=16384)
  set_target_properties(${name} PROPERTIES LINK_DEPENDS ${exports} SKIP_BUILD_RPATH ON)
endfunction()

add_phone_library(goalmere-jni)
set_target_properties(goalmere-jni PROPERTIES OUTPUT_NAME goalmere)
if(PHONE)
  return()
endif()

# The same library for the tests, with a listener inside.
add_phone_library(jni-echo tests/jni/echo.cpp)
add_dependencies(jni-echo goalmere-jni)
execute_process(COMMAND ${CMAKE_CXX_COMPILER} -print-file-name=libclang_rt.asan-${CMAKE_SYSTEM_PROCESSOR}.so
                OUTPUT_VARIABLE asan_runtime OUTPUT_STRIP_TRAILING_WHITESPACE)
set_source_files_properties(tests/host/jni_test.cpp PROPERTIES COMPILE_DEFINITIONS
      "JNI_LIBRARY=\"$<TARGET_FILE:goalmere-jni>\";JNI_ECHO=\"$<TARGET_FILE:jni-echo>\";\
ASAN_RUNTIME=\"${asan_runtime}\";JNI_SOURCES=\"${CMAKE_SOURCE_DIR}/tests/jni\";SOURCE_FOLDER=\"${CMAKE_SOURCE_DIR}\"")
