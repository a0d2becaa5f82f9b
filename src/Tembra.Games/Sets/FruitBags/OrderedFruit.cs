namespace Tembra.Games.Sets.FruitBags;

/// <summary>A fruit from the cart. Where it is put on its twin in the order, it goes to the same place on the tray.</summary>
public abstract class OrderedFruit : TrayItem
{
    /// <summary>Where the whole row is shown.</summary>
    public required Bounds Order { get; init; }

    /// <summary>The places on the tray for the whole row.</summary>
    public required IReadOnlyList<Vector2> Places { get; init; }

    protected override bool Deliver()
    {
        if (Order.Contains(Owner.Position))
        {
            var place = (int)((Owner.Position.X - Order.Min.X) / Order.Width * Places.Count);
            Owner.Position = Places[Math.Min(place, Places.Count - 1)];
        }
        return base.Deliver();
    }
}
