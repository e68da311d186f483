namespace Tarnwick.Game.Features.Shop;

/// <summary>Whether a product can be bought. A running subscription can't; a covered one waits for the player's progress.</summary>
public enum ProductState { ForSale, SoldOut, Running, Covered }
