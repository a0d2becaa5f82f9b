using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Crossings;

namespace Tembra.Games.Challenge.Game305;

/// <summary>A drive over the ice, past two places where the seals cross.</summary>
public sealed class Game305Scene()
    : CrossingScene(305, Setting.Ice.Cleared, level: 3, Pictures.Seal, Hue.Purple, isLong: true)
{
    protected override Line Story =>
        new("The road is icy, and the seals are out!", "¡Hay hielo en el camino y salieron las focas!");

    protected override Ink Paving => 0xD6F0FF;

    protected override Bather Bather => base.Bather with { Afloat = -0.05f };

    protected override bool IsIcy => true;
}
