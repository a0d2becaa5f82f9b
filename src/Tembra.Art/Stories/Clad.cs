using Tembra.Art.Characters;
using Tembra.Art.Sketching;

namespace Tembra.Art.Stories;

/// <summary>Somebody from a story who has put something on, with nothing behind them.</summary>
public static class Clad
{
    public static Sprite InCoat(Actor actor) =>
        Drawn
            .Sprite($"{actor.Name} in a coat", s => actor.Paint(s, Stance.Stands, StoryProps.Coat))
            .WithPivot(0.5f, 0.5f);
}
