namespace Tembra.Games.Kit.Footings;

/// <summary>Beside the picture of a shelf that stands on legs, to draw it anew where answers would hide them.</summary>
internal sealed class StandingShelf : Component
{
    public required Setting Setting { get; init; }

    /// <summary>In pixels.</summary>
    public required int Width { get; init; }

    public void MakeRoomFor(IEnumerable<Bounds> answers)
    {
        var (top, scale) = (Owner.Position, Screen.PixelsPerUnit);
        var foot = top - Vector2.UnitY * Setting.DownToGround(top.Y) / scale;
        float[] usual = [.. Setting.Furniture.LegsOf(Width).Select(x => x / scale)];
        if (Legroom.Find(answers, foot, Width / scale, Setting.Furniture.LegWidthOf(Width) / scale, usual) is { } apart)
            Owner.Picture().Sprite = Setting.Shelf(Width, top.Y, (int)(apart * scale));
    }
}
