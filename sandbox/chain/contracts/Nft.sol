// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {ERC721Enumerable} from "@openzeppelin/contracts/token/ERC721/extensions/ERC721Enumerable.sol";
import {Address} from "@openzeppelin/contracts/utils/Address.sol";
import {ServerSigned} from "./ServerSigned.sol";

/// Tokens that players buy at the server's prices.
abstract contract Nft is ERC721Enumerable, ServerSigned {
    uint256 private nextTokenId = 1;

    function signerRole() external view returns (address) {
        return server;
    }

    function tokensOfOwner(address owner) external view returns (uint256[] memory tokens) {
        tokens = new uint256[](balanceOf(owner));
        for (uint256 i = 0; i < tokens.length; i++) tokens[i] = tokenOfOwnerByIndex(owner, i);
    }

    function mint(address to, uint256 quantity) internal returns (uint256 firstTokenId) {
        firstTokenId = nextTokenId;
        nextTokenId += quantity;
        for (uint256 i = 0; i < quantity; i++) _mint(to, firstTokenId + i);
    }

    /// Takes a price from the caller: an approved coin, or without one the BNB that came with the call.
    function takePayment(address coin, address[] memory receivers, uint256[] memory amounts) internal {
        uint256 bnb = 0;
        for (uint256 i = 0; i < receivers.length; i++) {
            if (coin == address(0)) {
                bnb += amounts[i];
                Address.sendValue(payable(receivers[i]), amounts[i]);
            } else {
                IERC20(coin).transferFrom(msg.sender, receivers[i], amounts[i]);
            }
        }
        require(msg.value == bnb, "Wrong amount of BNB");
    }
}
