/*
 * Builds the clips and the trigger table that Rig.Create gives to a figure's Animator. Private
 * methods make the clips from keys of time and degrees, and Gather puts them into one
 * AnimationSet, kept in All and shared by the rigs. Swing spaces its beats evenly between rest and
 * rest: odd beats take the first angle, even ones the second. The extensions at the end turn
 * joints into paths and mirror paired limbs. Clips find their targets by path, so names must match
 * those in Joint and Rig.Create.
 */
using Key = (float Time, float Degrees);

namespace Tembra.Art.Characters;

/// <summary>Everything a figure on the <see cref="Rig"/> can do. A clip's name is also its trigger.</summary>
public static class Gestures
{
    public const string Wave = "Wave";
    public const string Cheer = "Cheer";
    public const string Clap = "Clap";
    public const string Giggle = "WrenliGiggles";
    public const string Flutter = "Flutter";
    public const string Startled = "Av_F_startled";
    public const string Flip = "FrontFlip";
    public const string Sit = "StandToSit";

    /// <summary>
    /// Gather picks from these lists by index (0 cheer, 1 dance, 2 leap), so reordering changes
    /// what triggers play. Both lists must stay above All and Joyful: static initialisers run in
    /// textual order, and Gather would otherwise spread a null list and throw.
    /// </summary>
    public static IReadOnlyList<AnimationClip> Celebrations { get; } = [CheerClip(), DanceClip(), LeapClip()];

    public static IReadOnlyList<AnimationClip> Achievements { get; } = [ClapClip(), StarJumpClip()];

    public static AnimationSet All { get; } = Gather();

    private static readonly HashSet<string?> Joyful =
    [
        Giggle,
        .. Celebrations.Concat(Achievements).Select(clip => clip.Name),
    ];

    public static bool IsJoyful(string? state) => Joyful.Contains(state);

    internal static AnimationSet Gather()
    {
        // Has no keys, only a cue that starts Rig.Seat's 0.3 second move. The posture outlasts the
        // clip; of the clips here only the flip gets the figure up again.
        var sit = new AnimationClip(Sit, 0.4f).Cue(0, figure => figure.Require<Rig>().Seat(true));
        var (flip, wave, startled) = (FlipClip(), WaveClip(), StartledClip());
        // Idle goes to the constructor, the other clips to With. The OnTrigger lines give further
        // names to the same clips, so CorrectAns plays the cheer; null ties a trigger to no clip.
        return new AnimationSet(IdleClip())
            .With([
                .. Talking(),
                wave,
                GiggleClip(),
                FlutterClip(),
                startled,
                flip,
                sit,
                .. Celebrations,
                .. Achievements,
            ])
            .OnTrigger("Idle", null)
            .OnTrigger("F_HandWave 1", wave)
            .OnTrigger("WaveR", wave)
            .OnTrigger("CorrectAns", Celebrations[0])
            .OnTrigger("GoldButtonIn", wave)
            .OnTrigger("GoldButtonOut", null)
            .OnTrigger("Tazlo_FlagWave", wave)
            .OnTrigger("SittingIdle", sit)
            .OnTrigger("Sovi_Sitting_Idle", sit)
            .OnTrigger("Borro_Sitting_Idle", sit)
            .OnTrigger("Borro_Celebration_1", Celebrations[0])
            .OnTrigger("DP_Celebration_1", Celebrations[0])
            .OnTrigger("Tazlo_Celebration_2", Celebrations[1])
            .OnTrigger("Tazlo_Celebration_1", Celebrations[0])
            .OnTrigger("L_Celebration_3", Celebrations[2])
            .OnTrigger("ZU_Celebration_1", Celebrations[0])
            .OnTrigger("Sovi_RockDance", Celebrations[1])
            .OnTrigger("Sovi_Table_celebration", Achievements[0])
            .OnTrigger("F_Celebrate", Celebrations[0])
            .OnTrigger("WrenliFun", Celebrations[1])
            .OnTrigger("WrenliConcerned", startled)
            .OnTrigger("G310_TableIdle", sit)
            .OnTrigger("Sovi_TableIdle_3", sit)
            .OnTrigger("Table_Idle", sit)
            .OnTrigger("Table_Cheers", Celebrations[0])
            .OnTrigger("GroundStop", startled)
            .OnTrigger("Av_F_Sitting_Idle", sit)
            .OnTrigger("Av_S_Front_Flip 2", flip);
    }

    /// <summary>
    /// First and last values agree on each joint so that the loop closes without a jump, as with
    /// the head's -1.5 at 0 and 3.6. The ears rest until 2.5, then flick once.
    /// </summary>
    private static AnimationClip IdleClip() =>
        new AnimationClip("Idle", 3.6f, ClipEnd.Loop) { PosesPerSecond = AnimationClip.SlowPace }
            .Stretch(Joint.Body.Path, (0, 1, 1), (1.8f, 0.99f, 1.02f), (3.6f, 1, 1))
            .Turn(Joint.Head, (0, -1.5f), (1.8f, 2), (3.6f, -1.5f))
            .Turn(Joint.Tail, (0, 0), (0.9f, 7), (1.8f, -2), (2.7f, 7), (3.6f, 0))
            .Arms((0, 0), (1.8f, 5), (3.6f, 0))
            .Ears((0, 0), (2.5f, 0), (2.65f, -9), (2.8f, 2), (3, 0));

    /// <summary>
    /// Presenting, explaining, pointing up, speaking from the heart and weighing one thing against another.
    /// </summary>
    private static AnimationClip[] Talking() =>
        [
            new AnimationClip("Ges1", 1.7f).Hold(Joint.RightArm, 62).Hold(Joint.Head, -6).Hold(Joint.Body, -3),
            new AnimationClip("Ges2", 1.6f)
                .Arms((0, 0), (0.35f, 58), (0.7f, 44), (1.05f, 58), (1.6f, 0))
                .Hold(Joint.Head, 5),
            new AnimationClip("Ges3", 1.6f)
                .Turn(Joint.RightArm, (0, 0), (0.3f, 108), (0.6f, 96), (0.9f, 108), (1.2f, 100), (1.6f, 0))
                .Hold(Joint.Head, 7)
                .Ears((0, 0), (0.3f, 8), (1.6f, 0)),
            new AnimationClip("Ges4", 1.7f)
                .Hold(Joint.LeftArm, 82)
                .Hold(Joint.RightArm, 26)
                .Move(Joint.Head.Path, (0, 0, 0), (0.45f, 0, -0.06f), (0.7f, 0, 0), (0.95f, 0, -0.06f), (1.3f, 0, 0)),
            new AnimationClip("Ges5", 1.9f)
                .Turn(Joint.LeftArm, (0, 0), (0.4f, -64), (0.75f, -64), (1.2f, -14), (1.9f, 0))
                .Turn(Joint.RightArm, (0, 0), (0.6f, 14), (1.1f, 64), (1.45f, 64), (1.9f, 0))
                .Turn(Joint.Head, (0, 0), (0.5f, 7), (1.25f, -7), (1.9f, 0)),
        ];

    private static AnimationClip WaveClip() =>
        new AnimationClip(Wave, 1.8f)
            .Turn(Joint.RightArm, Swing(1.8f, 118, 78, 7))
            .Hold(Joint.Head, 8)
            .Hold(Joint.Body, 3)
            .Turn(Joint.Tail, Swing(1.8f, 10, -4, 5));

    /// <summary>
    /// Two hops make three beats, as many as the limbs have. Arms and legs are flung out at the
    /// peaks, 0.375 and 1.125, and ease on landing at 0.75.
    /// </summary>
    private static AnimationClip CheerClip() =>
        new AnimationClip(Cheer, 1.5f)
            .Arms(Swing(1.5f, 112, 84, 3))
            .Legs(Swing(1.5f, 16, 0, 3))
            .Ears(Swing(1.5f, -12, 8, 3))
            .Hops(2, 0.6f);

    /// <summary>
    /// The arms are keyed one by one because Arms would mirror them: on odd beats the right is at
    /// 104 while the left is at -16, then they swap.
    /// </summary>
    private static AnimationClip DanceClip() =>
        new AnimationClip("Dance", 1.9f)
            .Turn(Joint.Body, Swing(1.9f, 9, -9, 5))
            .Turn(Joint.Head, Swing(1.9f, 6, -6, 5))
            .Turn(Joint.RightArm, Swing(1.9f, 104, 16, 5))
            .Turn(Joint.LeftArm, Swing(1.9f, -16, -104, 5))
            .Turn(Joint.Tail, Swing(1.9f, 14, -8, 5))
            .Hops(5, 0.13f);

    /// <summary>From a crouch as high as they can, with arms and legs flung out.</summary>
    private static AnimationClip LeapClip() =>
        new AnimationClip("Leap", 1.4f)
            .Arms((0, 0), (0.2f, -18), (0.45f, 124), (0.85f, 108), (1.05f, 20), (1.4f, 0))
            .Legs((0, 0), (0.2f, 0), (0.55f, 34), (0.95f, 0))
            .Ears((0, 0), (0.2f, 6), (0.6f, -14), (1.1f, 8), (1.4f, 0))
            .Stretch(
                Joint.Whole.Path,
                (0, 1, 1),
                (0.2f, 1.05f, 0.9f),
                (0.4f, 0.97f, 1.05f),
                (0.9f, 1, 1),
                (1, 1.05f, 0.92f),
                (1.25f, 1, 1)
            )
            .Move(
                Joint.Whole.Path,
                (0, 0, 0),
                (0.2f, 0, -0.16f),
                (0.58f, 0, 0.95f),
                (0.95f, 0, 0),
                (1, 0, -0.13f),
                (1.25f, 0, 0)
            );

    private static AnimationClip ClapClip() =>
        new AnimationClip(Clap, 1.6f).Arms(Swing(1.6f, -88, -40, 7)).Hold(Joint.Head, 5).Hops(4, 0.08f);

    /// <summary>
    /// Equal angles make Swing hold a pose: arms and legs stay out from 0.37 to 0.73, around the
    /// peak of the hop at 0.55.
    /// </summary>
    private static AnimationClip StarJumpClip() =>
        new AnimationClip("StarJump", 1.1f).Arms(Swing(1.1f, 100, 100, 2)).Legs(Swing(1.1f, 30, 30, 2)).Hops(1, 0.85f);

    private static AnimationClip GiggleClip() =>
        new AnimationClip(Giggle, 1.3f)
            .Arms(Swing(1.3f, 70, 20, 7))
            .Turn(Joint.Head, Swing(1.3f, 7, -7, 5))
            .Hops(4, 0.2f);

    /// <summary>Spreads its wings and beats them.</summary>
    private static AnimationClip FlutterClip()
    {
        (float, float, float)[] spread = [(0, 1, 1), (0.1f, 1.3f, 1.3f), (0.6f, 1.3f, 1.3f), (0.8f, 1, 1)];
        // Both arms take the same spread because a scale, unlike a turn, needs no mirroring.
        return new AnimationClip(Flutter, 0.8f)
            .Arms(Swing(0.8f, 95, 5, 6))
            .Stretch(Joint.LeftArm.Path, spread)
            .Stretch(Joint.RightArm.Path, spread);
    }

    private static AnimationClip StartledClip() =>
        new AnimationClip(Startled, 1.1f)
            .Arms((0, 0), (0.12f, 104), (0.7f, 90), (1.1f, 0))
            .Turn(Joint.Head, (0, 0), (0.4f, -8), (0.55f, 8), (0.7f, -8), (1.1f, 0))
            .Move(Joint.Whole.Path, (0, 0, 0), (0.18f, 0, 0.55f), (0.42f, 0, 0));

    /// <summary>
    /// Gets a seated figure up first. The shadow hangs on the root and wouldn't turn with the body,
    /// so it fades out meanwhile. The two keys at 0.8 jump from 360 to 0, which look alike, so the
    /// turn ends at rest without spinning back.
    /// </summary>
    private static AnimationClip FlipClip() =>
        new AnimationClip(Flip, 0.9f)
            .Cue(0, figure => figure.Require<Rig>().Seat(false))
            .Arms(Swing(0.9f, 96, 96, 2))
            .Fade("shadow", (0, 1), (0.15f, 0), (0.8f, 0), (0.9f, 1))
            .Turn(Joint.Whole, (0.05f, 0), (0.8f, 360), (0.8f, 0));

    /// <summary>From rest to and fro between two angles, and back to rest.</summary>
    private static Key[] Swing(float duration, float first, float second, int beats) =>
        [
            (0, 0),
            .. Enumerable
                .Range(1, beats)
                .Select(beat => (duration * beat / (beats + 1), beat % 2 == 1 ? first : second)),
            (duration, 0),
        ];

    private static AnimationClip Turn(this AnimationClip clip, Joint joint, params Key[] keys) =>
        clip.Rotate(joint.Path, keys);

    /// <summary>
    /// Reaches the angle in 0.35 seconds, sags to nine tenths and lets go over the last 0.45. The
    /// clip must last longer than 0.8 seconds to keep the keys in order: 1.6 gives 0, 0.35, 1.15
    /// and 1.6.
    /// </summary>
    private static AnimationClip Hold(this AnimationClip clip, Joint joint, float degrees) =>
        clip.Turn(joint, (0, 0), (0.35f, degrees), (clip.Duration - 0.45f, degrees * 0.9f), (clip.Duration, 0));

    private static AnimationClip Arms(this AnimationClip clip, params Key[] keys) =>
        clip.Both(Joint.LeftArm, Joint.RightArm, keys);

    private static AnimationClip Legs(this AnimationClip clip, params Key[] keys) =>
        clip.Both(Joint.LeftLeg, Joint.RightLeg, keys);

    private static AnimationClip Ears(this AnimationClip clip, params Key[] keys) =>
        clip.Both(Joint.LeftEar, Joint.RightEar, keys);

    /// <summary>
    /// Keys are written for the right side; the left gets the same times with opposite degrees, so
    /// 112 becomes -112 and the limbs move as mirror images.
    /// </summary>
    private static AnimationClip Both(this AnimationClip clip, Joint left, Joint right, Key[] keys) =>
        clip.Turn(right, keys).Turn(left, [.. keys.Select(key => (key.Time, -key.Degrees))]);

    /// <summary>
    /// Borrows Swing, with heights in place of degrees. Odd beats are peaks and even ones landings,
    /// hence 2 * count - 1: five hops make nine beats. Count must be at least 1, since
    /// Enumerable.Range throws on a negative count.
    /// </summary>
    private static AnimationClip Hops(this AnimationClip clip, int count, float height) =>
        clip.Move(
            Joint.Whole.Path,
            [.. Swing(clip.Duration, height, 0, 2 * count - 1).Select(key => (key.Time, 0f, key.Degrees))]
        );
}
