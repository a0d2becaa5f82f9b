/*
 * Over hangs a hidden rainbow under the option's own parent, not under the option, and returns its
 * holder, whose clip shows, grows, lifts and fades it.
 */
namespace Tembra.Games.Mechanics;

/// <summary>A rainbow that springs out of a puff of cloud and melts away.</summary>
public static class RainbowPoof
{
    public const string Trigger = "RainbowPoof";

    private const string Bow = "Rainbow";

    private static readonly AnimationClip Burst = new AnimationClip(Trigger, 1.3f)
        .Show(Bow, (0, true), (1.2f, false))
        .Scale(Bow, (0, 0.2f), (0.4f, 1), (1.2f, 1.2f))
        .Move(Bow, (0, 0, 0), (1.2f, 0, 1.4f))
        .Fade(Bow, (0, 1), (0.7f, 1), (1.2f, 0))
        .Cue(0.05f, poof => Fx.Poof.PlayAt(poof.Position, 1.4f));

    public static SceneObject Over(Stage stage, StagedOption option)
    {
        var holder = option.Object.Parent!;
        var poof = new SceneObject("Rainbow poof", holder).Animated(null, Burst);
        // The clip's tracks look for their target by this name, so under another the rainbow would
        // stay hidden.
        stage.Prop(Pictures.Rainbow, poof.Position, size: 2.2f, poof, order: 35).Hidden().Name = Bow;
        return poof;
    }
}
