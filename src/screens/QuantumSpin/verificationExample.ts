/** Checks ten rounds, in Python. */
export const VERIFICATION_EXAMPLE_CODE = `import math
from hashlib import blake2b

# The global seed: the hash of a Bitcoin block that was announced before it was mined
global_seed = bytes.fromhex("40132abeddb52b0f478d28c82296996729d2854ff9bc40fa0c876b640bfe5cc7")

# The example starts with this round and works backwards, ten rounds in all
first_round = 369862

# The hash that was published for the starting round; any other round will do as well
round_hash = bytes.fromhex("bc2145e882c849819d575a7f12f8de245d09423936c9295adc0e7fc1ca9a42e6")

for round_number in range(first_round, first_round - 10, -1):
    # The hash of the round, followed by the global seed, is hashed once more, which gives the 32 bytes that decide its outcome
    final_hash = blake2b(round_hash + global_seed, digest_size=32).digest()
    # The first 8 bytes of that, the lowest one first, make a number between 0 and 1
    x = float(int.from_bytes(final_hash[:8], "little")) / float(2**64 - 1)
    # The house has an edge of 5 %, which is the 0.05 in here; rounding down and dividing by 100 leaves an outcome with two decimals
    outcome = min(1000000, max(1.0, math.floor(100 * (1 - 0.05) / x) / 100))

    print("Round:", round_number)
    print("Hash:", round_hash.hex())
    print("Outcome:", outcome)

    # The chain runs backwards: the hash of this round's hash is the hash of the round before it
    round_hash = blake2b(round_hash, digest_size=32).digest()`;
