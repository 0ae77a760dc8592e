# Draws everybody and everything that the chapters name, each as a bundle. content/people/README.md tells how.

file(GLOB people_files CONFIGURE_DEPENDS ${content_dir}/people/* ${CMAKE_SOURCE_DIR}/cmake/draw.py)
set(people_list ${CMAKE_BINARY_DIR}/people.json) # The bundles that were drawn.
add_custom_command(OUTPUT ${people_list}
	COMMAND ${content_dir}/people/build ${content_dir} ${pictures_dir}
	DEPENDS ${people_files} ${content_dir}/pen.py ${manifests}
	COMMENT "Drawing the people of the stories (a minute the first time)" VERBATIM)
list(APPEND pictures ${people_list})

# The hostess of the game and the stories of the first launch. They join the program's resources.
set(welcome ${CMAKE_BINARY_DIR}/welcome)
add_custom_command(OUTPUT ${welcome}.cpp
	COMMAND ${content_dir}/people/welcome ${welcome}
	COMMAND Qt6::rcc --name welcome --no-compress -o ${welcome}.cpp ${welcome}/welcome.qrc
	DEPENDS ${people_files} ${content_dir}/pen.py
	COMMENT "Drawing the hostess of the game" VERBATIM)
# And the pictures that players choose for themselves.
set(portraits ${CMAKE_BINARY_DIR}/portraits)
add_custom_command(OUTPUT ${portraits}.cpp
	COMMAND ${content_dir}/people/portraits ${portraits}
	COMMAND Qt6::rcc --name portraits --no-compress -o ${portraits}.cpp ${portraits}/portraits.qrc
	DEPENDS ${people_files} ${content_dir}/places/items.py ${content_dir}/pen.py
	COMMENT "Drawing the players' portraits" VERBATIM)
target_sources(resources PRIVATE ${welcome}.cpp ${portraits}.cpp)
