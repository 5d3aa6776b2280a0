// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {IERC721} from "@openzeppelin/contracts/token/ERC721/IERC721.sol";
import {ECDSA} from "@openzeppelin/contracts/utils/cryptography/ECDSA.sol";
import {EIP712} from "@openzeppelin/contracts/utils/cryptography/EIP712.sol";

/// Sells pets for ZLV, by orders that their sellers have signed.
contract Marketplace is EIP712("Marketplace", "1") {
    bytes32 private constant ORDER =
        keccak256("Order(address seller,address collection,uint256 tokenId,uint256 price,uint256 deadline)");

    address public immutable treasuryAddress;
    IERC20 public immutable zlvToken;
    uint256 public immutable tradingFeePercentage;
    mapping(bytes32 => bool) public isSignatureUsed;

    event Trade(
        bytes32 indexed signature,
        address indexed collection,
        uint256 indexed tokenId,
        address seller,
        address buyer,
        uint256 askPrice,
        uint256 netPrice
    );
    event AskCancel(bytes32 signature);

    constructor(address treasury, IERC20 zlv, uint256 tradingFee) {
        treasuryAddress = treasury;
        zlvToken = zlv;
        tradingFeePercentage = tradingFee;
    }

    function buyToken(
        address seller,
        address collection,
        uint256 tokenId,
        uint256 price,
        uint256 deadline,
        bytes calldata _signature
    ) external {
        bytes32 order = takeOrder(seller, collection, tokenId, price, deadline, _signature);
        uint256 fee = (price * tradingFeePercentage) / 100;
        zlvToken.transferFrom(msg.sender, treasuryAddress, fee);
        zlvToken.transferFrom(msg.sender, seller, price - fee);
        IERC721(collection).transferFrom(seller, msg.sender, tokenId);
        emit Trade(order, collection, tokenId, seller, msg.sender, price, price - fee);
    }

    function cancelAskOrder(
        address seller,
        address collection,
        uint256 tokenId,
        uint256 price,
        uint256 deadline,
        bytes calldata _signature
    ) external {
        require(msg.sender == seller, "Not the seller");
        emit AskCancel(takeOrder(seller, collection, tokenId, price, deadline, _signature));
    }

    /// An order ends with its first use.
    function takeOrder(
        address seller,
        address collection,
        uint256 tokenId,
        uint256 price,
        uint256 deadline,
        bytes calldata signature
    ) private returns (bytes32 order) {
        order = _hashTypedDataV4(keccak256(abi.encode(ORDER, seller, collection, tokenId, price, deadline)));
        require(ECDSA.recover(order, signature) == seller, "Not signed by the seller");
        require(block.timestamp <= deadline, "Deadline is over");
        require(!isSignatureUsed[order], "Order is used");
        isSignatureUsed[order] = true;
    }
}
