// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {ServerSigned} from "./ServerSigned.sol";

/// Pays out the rewards that players claim.
contract Distributor is ServerSigned {
    IERC20 public immutable token;

    event Collected(address indexed receiver, uint256 amount, uint256 nonce);

    constructor(address server, IERC20 token_) ServerSigned(server) {
        token = token_;
    }

    function singer() external view returns (address) {
        return server;
    }

    function collect(
        address receiver,
        uint256 amount,
        uint256 nonce,
        bytes calldata signature
    ) external {
        checkCall(nonce, type(uint256).max, signature);
        token.transfer(receiver, amount);
        emit Collected(receiver, amount, nonce);
    }
}
