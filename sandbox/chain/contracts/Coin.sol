// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {ERC20} from "@openzeppelin/contracts/token/ERC20/ERC20.sol";

/// ZLV, ZLVP and BUSD. Whoever makes a coin holds all of it.
contract Coin is ERC20 {
    constructor(string memory name, uint256 supply) ERC20(name, name) {
        _mint(msg.sender, supply);
    }
}
