using Tembra.Art.Characters;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Art.Children;

/// <summary>What the avatar can do: every gesture of the hosts, and the moves that scenes ask of it by name.</summary>
public static class ChildMoves
{
    public const string Idle = "Av_F_IdleCP";
    public const string Happy = "Av_F_Happy";
    public const string LookUp = "LookUp";

    /// <summary>A leap on the spot, from the front.</summary>
    public const string FrontJump = "Av_F_Jump_DR";

    /// <summary>A run of hops, from the side.</summary>
    public const string SideJump = "Av_S_Jump_DR";

    private static readonly Sprite Tube = Drawn.Sprite(
        "swimming tube",
        s =>
        {
            var tube = Oval(0, -14, 84, 32) - Oval(0, -20, 40, 11);
            s.Bold(tube, new Ink(Palette.Red), 8);
            foreach (var x in (int[])[-66, 0, 66])
                s.Flat(tube & Box(x - 14, -50, 28, 72), Ink.White);
        }
    );

    /// <summary>The triggers to choose from after a right answer.</summary>
    public static IReadOnlyList<string> Celebrations { get; } = [.. Gestures.Celebrations.Select(clip => clip.Name)];

    /// <summary>The triggers to choose from at the end of a game.</summary>
    public static IReadOnlyList<string> Achievements { get; } = [.. Gestures.Achievements.Select(clip => clip.Name)];

    public static AnimationSet All { get; } =
        Gather(Gestures.Celebrations[0], Gestures.Celebrations[2], Gestures.Achievements[1]);

    /// <summary>For where something hangs over the child, who then dances and claps in place of leaping.</summary>
    public static AnimationSet Low { get; } =
        Gather(Gestures.Achievements[0], Gestures.Celebrations[1], Gestures.Achievements[0]);

    /// <summary>Whether the eyes smile in that state.</summary>
    public static bool IsJoyful(string? state) => Gestures.IsJoyful(state);

    private static AnimationSet Gather(AnimationClip cheer, AnimationClip leap, AnimationClip starJump)
    {
        var moves = Gestures.Gather().With(LookUpClip());
        var (dance, clap) = (Gestures.Celebrations[1], Gestures.Achievements[0]);
        var sit = moves.State(Gestures.Sit);
        return moves
            .OnTrigger(Celebrations[0], cheer)
            .OnTrigger(Celebrations[2], leap)
            .OnTrigger(Achievements[1], starJump)
            .OnTrigger(Idle, null)
            .OnTrigger(Happy, clap)
            .OnTrigger(FrontJump, starJump)
            .OnTrigger(SideJump, cheer)
            .OnTrigger("Av_F_Celebration_1", cheer)
            .OnTrigger("Av_F_Celebration_2", leap)
            .OnTrigger("Av_F_Celebration_3", starJump)
            .OnTrigger("S_Idle", null)
            .OnTrigger("Incorrect_Exlaim", moves.State(LookUp))
            .OnTrigger("S_Celebration", cheer)
            .OnTrigger("Smile_Wave", moves.State(Gestures.Wave))
            .OnTrigger("WaveB", moves.State(Gestures.Wave))
            .OnTrigger("Table_Correct", clap)
            .OnTrigger("Table_Incorrect", moves.State(LookUp))
            .OnTrigger("G310_TableCorrect", clap)
            .OnTrigger("Default", null)
            .OnTrigger("Av_F_RockDance", dance)
            .OnTrigger("Av_Loop", dance)
            .OnTrigger("Av_F_SittingIdle_2", sit)
            .OnTrigger("SittingIdle1", sit)
            .OnTrigger("Av_F_Sitting_Idle_WIthout_Grinning", sit)
            .OnTrigger("Av_F_Sitting_Celeb", clap)
            .OnTrigger("AvatarSittingCleb", clap)
            .OnTrigger("Av_F_SittingCelebration_01", clap)
            .OnTrigger("Av_F_Tube_Idle", TubeClip())
            .OnTrigger("Av_F_Tube_Happy", clap);
    }

    /// <summary>She sits down on a tube, which stays under her.</summary>
    private static AnimationClip TubeClip() =>
        new AnimationClip("SitOnTube", 0.4f).Cue(
            0,
            figure =>
            {
                figure.Require<Rig>().Seat(true);
                new SceneObject("tube", figure).Add(new SpriteRenderer { Sprite = Tube, Order = int.MinValue + 1 });
            }
        );

    private static AnimationClip LookUpClip() =>
        new AnimationClip(LookUp, 2)
            .Rotate(Joint.Head.Path, (0, 0), (0.3f, 15), (1.6f, 13), (2, 0))
            .Rotate(Joint.Body.Path, (0, 0), (0.3f, 4), (1.6f, 4), (2, 0));
}
