// SPDX-License-Identifier: UNLICENSED
pragma solidity ^0.8.28;

import {IERC20} from "@openzeppelin/contracts/token/ERC20/IERC20.sol";
import {ERC721} from "@openzeppelin/contracts/token/ERC721/ERC721.sol";
import {Nft} from "./Nft.sol";
import {ServerSigned} from "./ServerSigned.sol";

contract Pets is Nft {
    event FundsTransfer(
        uint256 indexed nonce,
        address indexed executor,
        address indexed tokenAddress,
        bool isFromContract,
        address[] receivers,
        uint256[] amounts
    );
    event TokensBurned(uint256 indexed nonce, address indexed executor, uint256[] tokensToBurn);
    event TokensMinted(
        uint256 indexed nonce,
        address indexed executor,
        uint256 startTokenId,
        uint256 tokensToMint
    );

    constructor(address server) ERC721("Pets", "PET") ServerSigned(server) {}

    receive() external payable {}

    /// Mints and burns pets and moves money both ways, whatever the server's operation asks for.
    function execTransaction(
        uint256[] memory tokensToBurn,
        uint256 tokensToMint,
        address mintReceiver,
        address ptFromAccount,
        address[] memory ptFromAccountReceivers,
        uint256[] memory fromAccountAmounts,
        address ptFromContract,
        address[] memory ptFromContractReceivers,
        uint256[] memory fromContractAmounts,
        uint256 nonce,
        uint256 deadline,
        bytes memory signature
    ) external payable {
        checkCall(nonce, deadline, signature);
        payIn(nonce, ptFromAccount, ptFromAccountReceivers, fromAccountAmounts);
        payOut(nonce, ptFromContract, ptFromContractReceivers, fromContractAmounts);
        burnPets(nonce, tokensToBurn);
        mintPets(nonce, mintReceiver, tokensToMint);
    }

    function payIn(uint256 nonce, address coin, address[] memory receivers, uint256[] memory amounts) private {
        takePayment(coin, receivers, amounts);
        if (receivers.length > 0) emit FundsTransfer(nonce, msg.sender, coin, false, receivers, amounts);
    }

    function payOut(uint256 nonce, address coin, address[] memory receivers, uint256[] memory amounts) private {
        for (uint256 i = 0; i < receivers.length; i++) IERC20(coin).transfer(receivers[i], amounts[i]);
        if (receivers.length > 0) emit FundsTransfer(nonce, msg.sender, coin, true, receivers, amounts);
    }

    function burnPets(uint256 nonce, uint256[] memory tokens) private {
        for (uint256 i = 0; i < tokens.length; i++) {
            require(ownerOf(tokens[i]) == msg.sender, "Not the caller's pet");
            _burn(tokens[i]);
        }
        if (tokens.length > 0) emit TokensBurned(nonce, msg.sender, tokens);
    }

    function mintPets(uint256 nonce, address receiver, uint256 quantity) private {
        if (quantity > 0) emit TokensMinted(nonce, msg.sender, mint(receiver, quantity), quantity);
    }
}
