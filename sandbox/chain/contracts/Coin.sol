// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {ERC20} from "@openzeppelin/contracts/token/ERC20/ERC20.sol";

/// ZLV, ZLVP and BUSD. Whoever makes a coin holds all of it.
contract Coin is ERC20 {
    constructor(string memory name, uint256 supply) ERC20(name, name) {
        _mint(msg.sender, supply);
    }

    /// Refusals speak as those of most coins do; players are told by these words.
    function _update(address from, address to, uint256 amount) internal override {
        require(from == address(0) || balanceOf(from) >= amount, "ERC20: transfer amount exceeds balance");
        super._update(from, to, amount);
    }

    function _spendAllowance(address owner, address spender, uint256 amount) internal override {
        require(allowance(owner, spender) >= amount, "ERC20: insufficient allowance");
        super._spendAllowance(owner, spender, amount);
    }
}
