// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {ServerSigned} from "./ServerSigned.sol";

/// Holds the ZLV that players have moved into the game.
contract GamingWallet is ServerSigned {
    IERC20 public immutable token;
    address public immutable treasury;

    event Deposited(address indexed walletAddress, uint256 amount);
    event Withdrawn(address indexed walletAddress, uint256 amount, uint256 fee, uint256 nonce);

    constructor(IERC20 token_, address server, address treasury_) ServerSigned(server) {
        token = token_;
        treasury = treasury_;
    }

    function signer() external view returns (address) {
        return server;
    }

    function deposit(uint256 amount) external {
        token.transferFrom(msg.sender, address(this), amount);
        emit Deposited(msg.sender, amount);
    }

    /// Takes `amount` out: the treasury keeps `fee` of it.
    function withdraw(
        address walletAddress,
        uint256 amount,
        uint256 fee,
        uint256 nonce,
        uint256 deadline,
        bytes calldata signature
    ) external {
        checkCall(nonce, deadline, signature);
        token.transfer(walletAddress, amount - fee);
        token.transfer(treasury, fee);
        emit Withdrawn(walletAddress, amount, fee, nonce);
    }
}
