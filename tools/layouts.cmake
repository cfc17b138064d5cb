# Puts the game's own layouts, Classes/**/*.layout, into one source file of the game. The build runs this file again, as
# a script, to write it.
if(NOT CMAKE_SCRIPT_MODE_FILE)
  file(GLOB_RECURSE layouts CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/Classes/*.layout)
  file(CONFIGURE OUTPUT layouts.list CONTENT "${layouts}")  # also changes when a layout is removed
  set(output ${CMAKE_BINARY_DIR}/layouts.cpp)
  add_custom_command(OUTPUT ${output}
                     COMMAND ${CMAKE_COMMAND} -DROOT=${CMAKE_SOURCE_DIR} -DOUTPUT=${output} -P ${CMAKE_CURRENT_LIST_FILE}
                     DEPENDS ${layouts} ${CMAKE_BINARY_DIR}/layouts.list ${CMAKE_CURRENT_LIST_FILE}
                     COMMENT "Gathering the game's own layouts")
  target_sources(game PRIVATE ${output})
  set_source_files_properties(${output} PROPERTIES SKIP_PRECOMPILE_HEADERS ON)
  return()
endif()

file(GLOB_RECURSE layouts RELATIVE ${ROOT} ${ROOT}/Classes/*.layout)
foreach(layout IN LISTS layouts)
  cmake_path(GET layout STEM LAST_ONLY name)
  if(DEFINED place_of_${name})
    message(FATAL_ERROR "Two layouts are named ${name}: ${place_of_${name}} and ${layout}")
  endif()
  set(place_of_${name} ${layout})
  file(READ ${ROOT}/${layout} text)
  string(APPEND rows "    {\"${name}.json\", \"${layout}\", R\"layout(${text})layout\"},\n")
endforeach()
file(WRITE ${OUTPUT} "// Written by tools/layouts.cmake.
#include \"engine/ui/builtinlayout.h\"

static constexpr BuiltInLayout kLayouts[] = {
${rows}};
[[maybe_unused]] static const bool used = (BuiltInLayout::use(kLayouts), true);
")
