// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {ECDSA} from "@openzeppelin/contracts/utils/cryptography/ECDSA.sol";
import {MessageHashUtils} from "@openzeppelin/contracts/utils/cryptography/MessageHashUtils.sol";

/// Calls that the game server has priced and signed for one player.
abstract contract ServerSigned {
    address internal immutable server;
    mapping(uint256 => bool) public isNonceUsed;

    constructor(address server_) {
        server = server_;
    }

    /// Lets a call pass that the server has signed for this caller, until its deadline, once.
    /// The signature is the last argument: its length and 65 bytes fill the last 128. All before them is signed.
    function checkCall(uint256 nonce, uint256 deadline, bytes memory signature) internal {
        bytes memory call = msg.data[:msg.data.length - 128];
        bytes32 hash = keccak256(abi.encode(block.chainid, address(this), msg.sender, call));
        address signer = ECDSA.recover(MessageHashUtils.toEthSignedMessageHash(hash), signature);
        require(signer == server, "Not signed by the server for this caller");
        require(block.timestamp <= deadline, "Deadline is over");
        require(!isNonceUsed[nonce], "Nonce is used");
        isNonceUsed[nonce] = true;
    }

    /// Where a call has no nonce of its own, its signature counts once.
    function nonceOf(bytes memory signature) internal pure returns (uint256) {
        return uint256(keccak256(signature));
    }
}
