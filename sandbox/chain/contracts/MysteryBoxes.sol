// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {ERC721} from "@openzeppelin/contracts/token/ERC721/ERC721.sol";
import {Nft} from "./Nft.sol";
import {ServerSigned} from "./ServerSigned.sol";

contract MysteryBoxes is Nft {
    mapping(uint256 => uint256) public tokenIdResult;
    mapping(uint256 => address) public tokenBurner;

    event FundsTransfer(
        uint256 indexed nonce,
        address indexed executor,
        address indexed tokenAddress,
        address[] receivers,
        uint256[] amounts
    );
    event TokensMinted(
        uint256 indexed nonce,
        address indexed executor,
        address indexed mintReceiver,
        uint256 tokenId,
        uint256 tokensToMint
    );
    event NumberRequested(uint256 indexed requestId, uint256 indexed tokenId);
    event NumberLanded(
        uint256 indexed requestId,
        address indexed tokenOwner,
        uint256 indexed result,
        uint256 tokenId
    );

    constructor(address server) ERC721("Mystery boxes", "BOX") ServerSigned(server) {}

    function getToken(
        address mintReceiver,
        uint256 tokensToMint,
        address ptFromAccount,
        address[] memory ptFromAccountReceivers,
        uint256[] memory fromAccountAmounts,
        uint256 nonce,
        uint256 deadline,
        bytes memory signature
    ) external payable {
        checkCall(nonce, deadline, signature);
        takePayment(ptFromAccount, ptFromAccountReceivers, fromAccountAmounts);
        emit FundsTransfer(nonce, msg.sender, ptFromAccount, ptFromAccountReceivers, fromAccountAmounts);
        mintBoxes(nonce, mintReceiver, tokensToMint);
    }

    /// Burns a box for a number from `minNum` to `maxNum`, drawn at once: there is no oracle to wait for.
    function requestRandomForToken(
        uint256 tokenId,
        uint256 minNum,
        uint256 maxNum,
        address ptFromAccount,
        address[] memory ptFromAccountReceivers,
        uint256[] memory fromAccountAmounts,
        uint256 deadline,
        bytes memory signature
    ) external {
        checkCall(nonceOf(signature), deadline, signature);
        takePayment(ptFromAccount, ptFromAccountReceivers, fromAccountAmounts);
        openBox(tokenId, minNum, maxNum);
    }

    function mintBoxes(uint256 nonce, address receiver, uint256 quantity) private {
        emit TokensMinted(nonce, msg.sender, receiver, mint(receiver, quantity), quantity);
    }

    function openBox(uint256 tokenId, uint256 minNum, uint256 maxNum) private {
        require(ownerOf(tokenId) == msg.sender, "Not the caller's box");
        _burn(tokenId);
        uint256 random = uint256(keccak256(abi.encode(block.prevrandao, tokenId)));
        uint256 result = minNum + (random % (maxNum - minNum + 1));
        tokenIdResult[tokenId] = result;
        tokenBurner[tokenId] = msg.sender;
        emit NumberRequested(tokenId, tokenId);
        emit NumberLanded(tokenId, msg.sender, result, tokenId);
    }
}
