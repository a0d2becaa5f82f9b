namespace Tembra.Games.Sets.FruitBags;

/// <summary>What a fruit from the cart asks of its controller.</summary>
public interface IOrderGame : ITrayGame
{
    /// <summary>The fruit on the tray, if the row is as it was ordered.</summary>
    IEnumerable<TrayItem> RightRow { get; }
}
