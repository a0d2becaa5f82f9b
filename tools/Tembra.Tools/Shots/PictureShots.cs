using SkiaSharp;
using Tembra.Art.Things;

namespace Tembra.Tools.Shots;

/// <summary>Every thing of the catalogue.</summary>
public sealed class PictureShots() : ShotSource("pictures")
{
    public override IEnumerable<Shot> Shots() => Pictures.All.Select(thing => Of(thing.English.Name, thing, 128));

    /// <summary>A sprite in the middle of a square shot.</summary>
    public static Shot Of(string name, Sprite sprite, int side) =>
        Shot.Drawn(name.Replace(' ', '-'), side, side, canvas => canvas.DrawFitted(sprite, SKRect.Create(side, side)));
}
