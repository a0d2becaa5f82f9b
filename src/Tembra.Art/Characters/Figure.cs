using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Characters;

/// <summary>
/// The drawing of a host, piece by piece, in pixels from between its feet. Of legs, arms and ears the one on the
/// right is drawn; the rig mirrors it.
/// </summary>
internal abstract class Figure
{
    /// <summary>
    /// How far the face lies to the right of the head's middle, so that the host looks towards the play.
    /// </summary>
    public const float Gaze = 6;

    protected static readonly Ink Cream = 0xFFF4DF;
    protected static readonly Ink Nose = 0x43293A;

    public abstract Ink Iris { get; }

    public virtual float EyeLevel => -186;

    public virtual float MouthLevel => -156;

    /// <summary>Where somebody small can sit on its head.</summary>
    public virtual float SeatLevel => -246;

    /// <summary>How large it is beside the hosts.</summary>
    public virtual float Size => 1;

    protected static Form Torso => Curve("M-30-138C-48-112-56-70-45-48C-34-26 34-26 45-48C56-70 48-112 30-138Z");

    protected static Form Limb => Tube("M36-114Q54-102 60-76", 25);

    protected static Form Hand => Disc(62, -68, 15) + Oval(49, -72, 7, 6);

    protected static Form Shank => Tube("M22-48L23-16", 29);

    protected static Form Foot => Curve("M8-8C6-28 30-28 42-20C54-13 52-2 42-2H15Q8-2 8-8Z");

    /// <summary>What hangs behind the body and sways: a tail, a shell.</summary>
    public abstract void Tail(Sketch s);

    public abstract void Leg(Sketch s);

    public abstract void Body(Sketch s);

    public abstract void Arm(Sketch s);

    public abstract void Ear(Sketch s);

    /// <summary>The head without eyes and mouth.</summary>
    public abstract void Head(Sketch s);

    /// <summary>
    /// What lies over eyes and mouth: a nose, a beak, spectacles. Drawn about the middle of the face.
    /// </summary>
    public abstract void Snout(Sketch s);

    protected static void Cheeks(Sketch s, float level = -163, float apart = 45) =>
        s.Flat(Oval(apart, level, 9.5f, 6).Paired.Moved(Gaze, 0), 0xFFA3B1);

    protected static void Brows(Sketch s, Ink ink, float level = -210) =>
        s.Flat(Tube("M20 0Q28-5 36 1", 4).Paired.Moved(Gaze, level), ink);

    protected static void Sheen(Sketch s, float x, float y) =>
        s.Flat(Oval(x, y, 17, 7).Turned(-32), Ink.White.Alpha(0.3f));

    protected static void ButtonNose(Sketch s, float level, float size = 1)
    {
        using var _ = s.At(0, level, size);
        s.Flat(Curve("M-9-3Q0-8 9-3Q9 4 0 7Q-9 4-9-3Z"), Nose);
        s.Flat(Oval(-2, -2.5f, 3.5f, 1.6f), Ink.White.Alpha(0.6f));
    }

    protected static void Paw(Sketch s, Ink ink)
    {
        s.Bold(Shank + Foot, ink, 5);
        s.Line("M33-4V-10M42-4V-10", ink.Dark(0.4f), 2.2f);
    }
}
