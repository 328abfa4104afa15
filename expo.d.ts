// Not under the name that Expo gives such a file: its development server deletes that one.
/// <reference types="expo/types" />
