"""The sea off the lighthouse, from a rowing boat. The shore once more, at an hour when nobody should be out there."""
from shore import picture

PICTURES = {("reef",): picture}
