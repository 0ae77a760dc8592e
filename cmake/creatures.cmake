# Makes the animated creatures of the windows, and still pictures of some. All join the program's resources.

file(GLOB creatures_files CONFIGURE_DEPENDS ${content_dir}/creatures/*)
list(FILTER creatures_files EXCLUDE REGEX "__pycache__")
set(creatures ${CMAKE_BINARY_DIR}/creatures)
set(living_pictures offers/letter offers/envelope_back offers/envelope_open offers/envelope_front offers/envelope_closed window/seal icons/quill flowers/999)
list(TRANSFORM living_pictures REPLACE "(.+)" "${CMAKE_SOURCE_DIR}/resources/pictures/\\1.svg")
add_custom_command(OUTPUT ${creatures}.cpp
	COMMAND ${content_dir}/creatures/build ${creatures}
	COMMAND Qt6::rcc --name creatures -o ${creatures}.cpp ${creatures}/creatures.qrc
	DEPENDS ${creatures_files} ${living_pictures} ${events_files} ${content_dir}/pen.py ${content_dir}/covers/stage.py ${content_dir}/covers/things.py ${content_dir}/places/view.py ${CMAKE_SOURCE_DIR}/cmake/draw.py
	COMMENT "Giving life to the creatures" VERBATIM)
target_sources(resources PRIVATE ${creatures}.cpp)
