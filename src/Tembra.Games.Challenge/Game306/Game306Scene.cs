using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Crossings;

namespace Tembra.Games.Challenge.Game306;

/// <summary>An evening drive by the lagoon, past two places where the turtles cross.</summary>
public sealed class Game306Scene()
    : CrossingScene(
        306,
        Setting.Lagoon.Cleared.WithoutLookalikes([Pictures.Bird]),
        level: 3,
        Pictures.Turtle,
        Hue.Pink,
        isLong: true
    )
{
    protected override Line Story =>
        new("The turtles are swimming home tonight!", "¡Esta noche las tortugas vuelven nadando a su casa!");

    protected override Ink Paving => 0xF2B8A0;
}
