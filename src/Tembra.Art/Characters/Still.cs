/*
 * Builds a still picture of a figure back to front: tail, legs, body, arms, whatever the caller
 * passes as front, then the head, so later layers cover the roots of earlier ones. The shapes come
 * from the Figure, while the stance picks the arm angles, eyes, mouth and seat. Paired limbs and
 * ears are drawn as the right one and painted again mirrored. PaintHead also works without Paint,
 * for a head alone.
 */
using Tembra.Art.Sketching;

namespace Tembra.Art.Characters;

/// <summary>Paints a figure in one piece, for a picture in which it need not move.</summary>
internal static class Still
{
    private const float SeatDrop = 24;
    private const float SeatedLegs = -62;

    /// <param name="front">Painted over the body, below the chin: what it holds or has on.</param>
    public static void Paint(Sketch s, Figure figure, Stance stance, Action<Sketch>? front = null)
    {
        // Sitting lowers the whole figure by 24 and swings both legs by -62 degrees about the hip.
        var seated = stance == Stance.Sits;
        using var _ = s.At(0, seated ? SeatDrop : 0);
        figure.Tail(s);
        Both(s, figure.Leg, Joint.RightLeg, seated ? SeatedLegs : 0);
        figure.Body(s);
        var (left, right) = Arms(stance);
        Turned(s, figure.Arm, Joint.RightArm, right);
        // Under the flip the same sign turns the left arm the mirrored way, so -104 on both sides
        // lifts both arms.
        using (s.At(0, 0, -1))
            Turned(s, figure.Arm, Joint.RightArm, left);
        front?.Invoke(s);
        PaintHead(s, figure, stance);
    }

    public static void PaintHead(Sketch s, Figure figure, Stance stance)
    {
        Both(s, figure.Ear, Joint.RightEar, 0);
        figure.Head(s);
        s.Put(Eyes(figure, stance), Figure.Gaze, figure.EyeLevel);
        s.Put(Mouth(stance), Figure.Gaze, figure.MouthLevel);
        s.Put(figure.Snout, Figure.Gaze, 0);
    }

    private static (float Left, float Right) Arms(Stance stance) =>
        stance switch
        {
            Stance.Holds or Stance.Shivers => (14, 14),
            Stance.Gives => (4, -52),
            Stance.Cheers => (-104, -104),
            Stance.Gasps => (-50, -50),
            _ => (0, 0),
        };

    private static Action<Sketch> Eyes(Figure figure, Stance stance) =>
        stance switch
        {
            Stance.Dozes => Face.ShutEyes,
            Stance.Cheers => Face.HappyEyes,
            _ => s => Face.OpenEyes(s, figure.Iris),
        };

    private static Action<Sketch> Mouth(Stance stance)
    {
        if (stance == Stance.Shivers)
            return Face.ChatteringMouth;
        // The text must equal a label in Face.Mouths: Array.Find returns a default element when
        // none matches.
        var label =
            stance is Stance.Cheers or Stance.Gives ? "Ha"
            : stance == Stance.Gasps ? "Oh"
            : "Closed";
        return Array.Find(Face.Mouths, mouth => mouth.Label == label).Draw;
    }

    private static void Both(Sketch s, Action<Sketch> piece, Joint joint, float degrees)
    {
        Turned(s, piece, joint, degrees);
        using (s.At(0, 0, -1))
            Turned(s, piece, joint, degrees);
    }

    private static void Turned(Sketch s, Action<Sketch> piece, Joint joint, float degrees)
    {
        // Moves the origin to the joint, turns, then shifts the piece back, so it pivots on the
        // joint and zero degrees leaves it in place.
        using (s.At(joint.X, joint.Y, 1, degrees))
            s.Put(piece, -joint.X, -joint.Y);
    }
}
