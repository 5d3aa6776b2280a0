// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {Address} from "@openzeppelin/contracts/utils/Address.sol";
import {WrappedBnb} from "./WrappedBnb.sol";

/// Two coins that can be exchanged for one another.
contract Pair {
    address public immutable token0;
    address public immutable token1;
    address private immutable router = msg.sender;

    constructor(address a, address b) {
        (token0, token1) = a < b ? (a, b) : (b, a);
    }

    function getReserves() external view returns (uint112, uint112, uint32) {
        return (
            uint112(IERC20(token0).balanceOf(address(this))),
            uint112(IERC20(token1).balanceOf(address(this))),
            uint32(block.timestamp)
        );
    }

    function pay(address token, address to, uint256 amount) external {
        require(msg.sender == router, "Only the router pays");
        IERC20(token).transfer(to, amount);
    }
}

/// Exchanges coins at the rates of their pairs, less 0.3 %. It is its own factory of pairs.
contract Router {
    WrappedBnb private immutable wbnb;
    mapping(address => mapping(address => Pair)) public getPair;

    constructor(WrappedBnb wbnb_) {
        wbnb = wbnb_;
    }

    receive() external payable {}

    modifier until(uint256 deadline) {
        require(block.timestamp <= deadline, "Router: EXPIRED");
        _;
    }

    function WETH() external view returns (address) {
        return address(wbnb);
    }

    function factory() external view returns (address) {
        return address(this);
    }

    function createPair(address a, address b) external {
        getPair[a][b] = getPair[b][a] = new Pair(a, b);
    }

    function getAmountsOut(uint256 amountIn, address[] memory path) public view returns (uint256[] memory amounts) {
        amounts = new uint256[](path.length);
        amounts[0] = amountIn;
        for (uint256 i = 1; i < path.length; i++) {
            (uint256 reserveIn, uint256 reserveOut) = reserves(path[i - 1], path[i]);
            uint256 paid = amounts[i - 1] * 997;
            amounts[i] = (paid * reserveOut) / (reserveIn * 1000 + paid);
        }
    }

    function getAmountsIn(uint256 amountOut, address[] memory path) public view returns (uint256[] memory amounts) {
        amounts = new uint256[](path.length);
        amounts[path.length - 1] = amountOut;
        for (uint256 i = path.length - 1; i > 0; i--) {
            (uint256 reserveIn, uint256 reserveOut) = reserves(path[i - 1], path[i]);
            require(amounts[i] < reserveOut, "ds-math-sub-underflow");
            amounts[i - 1] = (reserveIn * amounts[i] * 1000) / ((reserveOut - amounts[i]) * 997) + 1;
        }
    }

    function swapExactTokensForTokens(
        uint256 amountIn,
        uint256 amountOutMin,
        address[] calldata path,
        address to,
        uint256 deadline
    ) external until(deadline) returns (uint256[] memory amounts) {
        amounts = getAmountsOut(amountIn, path);
        IERC20(path[0]).transferFrom(msg.sender, address(getPair[path[0]][path[1]]), amountIn);
        exchange(amounts, amountOutMin, path, to);
    }

    function swapExactETHForTokens(
        uint256 amountOutMin,
        address[] calldata path,
        address to,
        uint256 deadline
    ) external payable until(deadline) returns (uint256[] memory amounts) {
        require(path[0] == address(wbnb), "Router: INVALID_PATH");
        amounts = getAmountsOut(msg.value, path);
        wbnb.deposit{value: msg.value}();
        wbnb.transfer(address(getPair[path[0]][path[1]]), msg.value);
        exchange(amounts, amountOutMin, path, to);
    }

    function swapExactTokensForETH(
        uint256 amountIn,
        uint256 amountOutMin,
        address[] calldata path,
        address to,
        uint256 deadline
    ) external until(deadline) returns (uint256[] memory amounts) {
        require(path[path.length - 1] == address(wbnb), "Router: INVALID_PATH");
        amounts = getAmountsOut(amountIn, path);
        IERC20(path[0]).transferFrom(msg.sender, address(getPair[path[0]][path[1]]), amountIn);
        exchange(amounts, amountOutMin, path, address(this));
        wbnb.withdraw(amounts[path.length - 1]);
        Address.sendValue(payable(to), amounts[path.length - 1]);
    }

    function swapTokensForExactTokens(
        uint256 amountOut,
        uint256 amountInMax,
        address[] calldata path,
        address to,
        uint256 deadline
    ) external until(deadline) returns (uint256[] memory amounts) {
        amounts = amountsWithin(amountOut, amountInMax, path);
        IERC20(path[0]).transferFrom(msg.sender, address(getPair[path[0]][path[1]]), amounts[0]);
        exchange(amounts, amountOut, path, to);
    }

    /// Gives back what it doesn't need.
    function swapETHForExactTokens(
        uint256 amountOut,
        address[] calldata path,
        address to,
        uint256 deadline
    ) external payable until(deadline) returns (uint256[] memory amounts) {
        require(path[0] == address(wbnb), "Router: INVALID_PATH");
        amounts = amountsWithin(amountOut, msg.value, path);
        wbnb.deposit{value: amounts[0]}();
        wbnb.transfer(address(getPair[path[0]][path[1]]), amounts[0]);
        exchange(amounts, amountOut, path, to);
        if (msg.value > amounts[0]) Address.sendValue(payable(msg.sender), msg.value - amounts[0]);
    }

    function swapTokensForExactETH(
        uint256 amountOut,
        uint256 amountInMax,
        address[] calldata path,
        address to,
        uint256 deadline
    ) external until(deadline) returns (uint256[] memory amounts) {
        require(path[path.length - 1] == address(wbnb), "Router: INVALID_PATH");
        amounts = amountsWithin(amountOut, amountInMax, path);
        IERC20(path[0]).transferFrom(msg.sender, address(getPair[path[0]][path[1]]), amounts[0]);
        exchange(amounts, amountOut, path, address(this));
        wbnb.withdraw(amountOut);
        Address.sendValue(payable(to), amountOut);
    }

    function amountsWithin(
        uint256 amountOut,
        uint256 amountInMax,
        address[] calldata path
    ) private view returns (uint256[] memory amounts) {
        amounts = getAmountsIn(amountOut, path);
        require(amounts[0] <= amountInMax, "Router: EXCESSIVE_INPUT_AMOUNT");
    }

    function reserves(address tokenIn, address tokenOut) private view returns (uint256, uint256) {
        address pair = address(getPair[tokenIn][tokenOut]);
        return (IERC20(tokenIn).balanceOf(pair), IERC20(tokenOut).balanceOf(pair));
    }

    /// The first pair has been paid already; each pays the next one, and the last the receiver.
    function exchange(
        uint256[] memory amounts,
        uint256 amountOutMin,
        address[] calldata path,
        address to
    ) private {
        uint256 last = path.length - 1;
        require(amounts[last] >= amountOutMin, "Router: INSUFFICIENT_OUTPUT_AMOUNT");
        for (uint256 i = 1; i <= last; i++) {
            address receiver = i == last ? to : address(getPair[path[i]][path[i + 1]]);
            getPair[path[i - 1]][path[i]].pay(path[i], receiver, amounts[i]);
        }
    }
}
