using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.NumberMonsters;

/// <summary>The farewell of two monsters that have held up numbers on balloons.</summary>
public static class FoundNumbers
{
    /// <summary>
    /// They hold up those that the child has found, and the greatest flies above the others, on a long string.
    /// </summary>
    /// <param name="apart">How far each monster is from the middle.</param>
    /// <param name="reach">How far its hands are from its own middle.</param>
    /// <param name="hands">How high up they are.</param>
    public static void HoldsFoundNumbers(this Stage stage, float apart, float reach, float hands)
    {
        const float Size = 3;
        Sprite[] found = [.. stage.Found()];
        var way = new Vector2(apart - reach, Size) * Screen.PixelsPerUnit;
        // It passes beside the next balloon, and ends where the balloon's own string does.
        var longString = stage
            .Prop(
                Drawn.Sprite(
                    "long string of a balloon",
                    s =>
                        s.Line(
                            $"M0 0Q{(int)(1.15f * way.X)} {(int)(-0.45f * way.Y)} {(int)way.X - 2} {(int)-way.Y - 4}",
                            Ink.Dusk.Light(0.35f),
                            3
                        )
                ),
                new Vector2(reach - apart, hands),
                parent: stage.Backdrop,
                order: -1
            )
            .Hidden();
        stage.Ending.Before.Show(longString).Play(longString, Motions.PopIn);
        stage.Reunites(found[..2], hands, step: 2 * reach, Size, middle: -apart);
        stage.Reunites(found[2..4], hands, step: 2 * reach, Size, middle: apart);
        stage.Reunites(found[4..], hands + Size, size: Size);
    }
}
