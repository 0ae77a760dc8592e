# Draws everybody and everything that the chapters name, each as a bundle. content/people/README.md tells how.

file(GLOB people_files CONFIGURE_DEPENDS ${content_dir}/people/*)
set(people_list ${CMAKE_BINARY_DIR}/people.json) # The bundles that were drawn.
add_custom_command(OUTPUT ${people_list}
	COMMAND ${content_dir}/people/build ${content_dir} ${pictures_dir}
	DEPENDS ${people_files} ${content_dir}/pen.py ${manifests}
	COMMENT "Drawing the people of the stories (a few minutes the first time)")
list(APPEND pictures ${people_list})
