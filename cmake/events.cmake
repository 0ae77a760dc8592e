# Draws the scenes and things of the events and of the daily rewards. They join the program's resources.

file(GLOB events_files CONFIGURE_DEPENDS ${content_dir}/events/*)
list(FILTER events_files EXCLUDE REGEX "__pycache__")
set(events ${CMAKE_BINARY_DIR}/events)
add_custom_command(OUTPUT ${events}.cpp
	COMMAND ${content_dir}/events/build ${events}
	COMMAND Qt6::rcc --name events --no-compress -o ${events}.cpp ${events}/events.qrc
	DEPENDS ${events_files} ${people_files} ${content_dir}/covers/stage.py ${content_dir}/covers/things.py ${content_dir}/places/view.py
		${content_dir}/pen.py ${CMAKE_SOURCE_DIR}/cmake/draw.py ${CMAKE_SOURCE_DIR}/resources/pictures/rewards/key.svg
		${CMAKE_SOURCE_DIR}/resources/pictures/rewards/token.svg ${CMAKE_SOURCE_DIR}/resources/pictures/rewards/choice_ticket.svg
	COMMENT "Drawing the events" VERBATIM)
target_sources(resources PRIVATE ${events}.cpp)
