# Covers, banners and loading pictures of all books, composed of people and places. content/covers/README.md tells how.

file(GLOB covers_files CONFIGURE_DEPENDS ${content_dir}/covers/* ${content_dir}/covers/books/*)
list(FILTER covers_files EXCLUDE REGEX "/books$|__pycache__")
file(GLOB catalogue CONFIGURE_DEPENDS ${content_dir}/bundles/lobby_book_lists/*/*.json)
list(FILTER catalogue EXCLUDE REGEX "_(manifest|chapter_info)_")
file(GLOB heroines CONFIGURE_DEPENDS ${content_dir}/stories/*/looks.json)
list(TRANSFORM drawn_places REPLACE "(.+)" "${drawn}/\\1.drawn" OUTPUT_VARIABLE covered_places)
set(covers_list ${CMAKE_BINARY_DIR}/covers.json) # The folders that were drawn.
add_custom_command(OUTPUT ${covers_list}
	COMMAND ${content_dir}/covers/build covers ${drawn} ${pictures_dir}
	DEPENDS ${covers_files} ${catalogue} ${heroines} ${people_files} ${covered_places} ${places}/hours.py ${places}/items.py ${places}/view.py
		${content_dir}/pen.py ${CMAKE_SOURCE_DIR}/resources/pictures/splash/waltz.svg ${CMAKE_SOURCE_DIR}/resources/pictures/splash/starlight.svg
	COMMENT "Drawing the covers of the books (a minute the first time)" VERBATIM)
list(APPEND pictures ${covers_list})
