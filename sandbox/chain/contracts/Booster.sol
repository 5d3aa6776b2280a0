// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {ServerSigned} from "./ServerSigned.sol";

/// Holds the ZLVP that players have staked. A new stake adds to the old one and starts its time anew.
contract Booster is ServerSigned {
    struct Stake {
        uint256 amount;
        uint256 duration;
        uint256 endDate;
    }

    IERC20 public immutable token;
    mapping(address => Stake) private stakes;

    event Staked(
        address indexed staker,
        uint256 amount,
        uint256 duration,
        uint256 endDate,
        uint256 oldAmount,
        uint256 oldDuration
    );
    event Unstaked(address indexed staker, uint256 amount);

    constructor(IERC20 token_, address server) ServerSigned(server) {
        token = token_;
    }

    function signer() external view returns (address) {
        return server;
    }

    function stakeOf(address staker) external view returns (Stake memory) {
        return stakes[staker];
    }

    function stake(
        uint256 amount,
        uint256 durationDays,
        uint256 deadline,
        bytes calldata signature
    ) external {
        checkCall(nonceOf(signature), deadline, signature);
        Stake memory old = stakes[msg.sender];
        uint256 endDate = block.timestamp + durationDays * 1 days;
        token.transferFrom(msg.sender, address(this), amount);
        stakes[msg.sender] = Stake(old.amount + amount, durationDays, endDate);
        emit Staked(msg.sender, old.amount + amount, durationDays, endDate, old.amount, old.duration);
    }

    function unstake() external {
        Stake memory ended = stakes[msg.sender];
        require(ended.amount > 0 && block.timestamp >= ended.endDate, "No ended stake");
        delete stakes[msg.sender];
        token.transfer(msg.sender, ended.amount);
        emit Unstaked(msg.sender, ended.amount);
    }
}
