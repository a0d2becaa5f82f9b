using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Yawns;

/// <summary>For faces that are seen small: there, a yawn behind a hand would look like a giggle.</summary>
public static class OpenYawn
{
    private static readonly Sprite Yawning = Composed.Painted(
        "yawning face",
        Thing.Size,
        Thing.Size,
        canvas =>
        {
            canvas.Scale(Thing.Size / 170f);
            canvas.DrawFitted(Pictures.SleepyFace, Composed.Around(0, 0, 170, 170));
            var (s, mouth) = (new Sketch(canvas), Oval(0, 39, 23, 27));
            s.Flat(mouth, 0x5B2E12);
            s.Flat(mouth & Disc(0, 68, 20), 0xF0717F);
        }
    );

    /// <summary>The same round, in which no hand hides the tired face.</summary>
    public static Round WithOpenYawn(this Round round) =>
        round.Right[0].Value.Equals(Pictures.TiredFace)
            ? round with
            {
                Right = [round.Right[0] with { Picture = Yawning }],
            }
            : round;
}
